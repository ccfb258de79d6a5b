/*
 * Watches the baby's ears and voice and turns what changes into log lines and labels. Start finds
 * both components; from then on LateUpdate compares the present state and stop mark with those of
 * the frame before, and tells only the changes. Every message goes through Say, which drops it
 * when the log level is too low. The labels, the image and the two switches are public for the
 * scene that lays them out.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;

namespace Playhouse.Stage.Helpers;

/// <summary>Shows and logs what the baby hears and says.</summary>
sealed class EarsWindow : Component
{
    const int Window = 1024; // samples
    const int outputRate = 22050;

    static readonly Color red = Palette.Red, green = Palette.Green, blue = Palette.Blue;

    Zelvora_RudozevScript ears = null!;
    AudioToTalk voice = null!;
    /// <summary>
    /// State in the last frame. It starts at the enum's default value, so a first state equal to
    /// that is not told.
    /// </summary>
    Ears shown;
    long stop;

    const int MostLog = 5;

    /// <summary>1 logs what happens; up to 5 more and more in every frame.</summary>
    int debugLog = 1;

    /// <summary>State, level and frame rate.</summary>
    public Label resultDisplay { get; } = Text(blue);
    public Label dbListener { get; } = Text(green);
    public Label fps { get; } = Text(red);

    /// <summary>Red while the baby records.</summary>
    public Image RecordingFeedBack { get; } = new("ui/round_cream");

    protected override void Start()
    {
        ears = Scenes.Get<Zelvora_RudozevScript>();
        voice = ears.voxOutput!.Get<AudioToTalk>();
        Say("Dynamic Frequency Output File: " + outputRate);
    }

    /// <summary>Listens with the speakers' frequency, or with the usual one again.</summary>
    public void SwitchFrequency()
    {
        // Switched before the microphone restarts, and the frequency is read for the log only
        // after that.
        ears.DynamicFrequency = !ears.DynamicFrequency;
        ears.restartExternMic();
        Say("Dynamic Frequency Mic: " + ears.FREQUENCY);
    }

    /// <summary>Logs more, and after the most the least again.</summary>
    public void SwitchLog()
    {
        // Goes 1, 2, 3, 4, 5 and then 1 again, since 5 % 5 + 1 is 1; it never reaches 0, so
        // messages of level 1 are always logged.
        debugLog = debugLog % MostLog + 1;
        Log.Info("log level " + debugLog);
    }

    protected override void LateUpdate()
    {
        // Must run before shown is renewed: Tell needs the old state in it to know what has just
        // ended.
        if (ears.State != shown) Tell(ears.State);
        shown = ears.State;
        if (ears.isLisen && ears.stopRecording != stop) Say(ears.stopRecording == 0 ? "stoprecording reset" : "stoprecording");
        // Renewed in every frame, also when the baby does not listen, so a change made meanwhile
        // is not told later.
        stop = ears.stopRecording;

        // Not the plain frame rate: a frame of 1/60 s gives 27 + 6 = 33.
        var smooth = 27 + 0.1f / Time.FrameTime;
        fps.Text = smooth.ToString("F0");
        dbListener.Text = "db " + ears.dbValue;
        RecordingFeedBack.Tint = ears.isLisen ? red : green;
        if (debugLog > 1) TellFrame(smooth);
    }

    void Tell(Ears state)
    {
        if (shown == Ears.Repeating) Voice("stop");
        switch (state)
        {
            case Ears.Deaf:
                Say(Run.Microphone.Devices.Count == 0 ? "NO MIC FOUND !!!!!!!" : "stop mic");
                break;
            case Ears.Waiting:
                Say("start mic");
                if (shown == Ears.Repeating) Say(resultDisplay.Text = "Mic restarted");
                break;
            case Ears.Listening:
                Say("Start Record Sound");
                Say("############ writing clip");
                resultDisplay.Text = "Writing Clip";
                break;
            case Ears.Repeating:
                // Needs a clip on the voice output by the time the state is Repeating.
                var clip = ears.voxOutput!.Clip!;
                Say("Stop Record Sound");
                Say($"Length: {clip.Samples} {ears.maxRecordLength * ears.FREQUENCY} {ears.startPosition} {ears.Heard}");
                Say("playtime: " + clip.Length);
                Voice("talk");
                resultDisplay.Text = "Playing CLip";
                break;
        }
    }

    void TellFrame(float smooth)
    {
        if (ears.isRudozev) Say("is playing", 2);
        Say($"RMS: {0.1f * MathF.Pow(10, voice.dbValuePlay / 20):F2} ({ears.dbValue:F1} dB)\n", 2);
        Say($"Silence time: {ears.Heard} stop: {ears.stopRecording}", 3);
        var (position, loop) = (Run.Microphone.Position, ears.maxRecordLength * ears.FREQUENCY);
        Say("audio clip samples: " + loop, 4);
        Say($"MicPosition: {position} Offset: {position / Window} Samples: {loop} Channels: 1 timer: {Time.Now} cliplength: {Window}offset 0", 4);
        Say("smoothFPS: " + smooth, 5);
    }

    void Voice(string command) => Say($"Talk movement:{command} pitch: {voice.pitchValue} dbvalue: {voice.dbValuePlay}");

    void Say(string what, int level = 1)
    {
        // A message of level 3 appears at log levels 3, 4 and 5.
        if (debugLog >= level) Log.Info(what);
    }

    static Label Text(Color color) => new("", new(56) { Color = 0xFFFFFF }) { Tint = color };
}
