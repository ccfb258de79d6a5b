using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// The baby's ears and its funny voice. It records who speaks to it, and when they have been quiet for a second it says all of it
/// again, higher. What the game itself plays is never recorded. Levels are in dB, where 0 is clear speech.
/// </summary>
public sealed partial class Zelvora_RudozevScript : Component
{
    const int Window = 1024; // samples
    const int MostRequests = 2;
    const int SpeakerFrequency = 48000;
    const float OwnSound = -50; // the level at which the game's own sound counts: as silence
    const float Inaudible = 0.001f; // the last echo of a sound
    const float Settling = 0.2f; // seconds in which a microphone that has just opened tells nothing about the room
    const string micName = "Built-in Microphone";

    static readonly Engine.PerRun<int[]> askedForMicrophone = new(static () => [0]);

    /// <summary>Told "IsListen", "IsRudozev" and "RudozevIndex".</summary>
    public Animator? characterAnim;

    /// <summary>Says what was recorded.</summary>
    public AudioSource? voxOutput;

    /// <summary>Records as many samples a second as the speakers play.</summary>
    public bool DynamicFrequency;

    public int FREQUENCY = 22050;
    public int maxRecordLength = 50; // seconds

    /// <summary>Above this level somebody speaks, unless the room is nearly as loud.</summary>
    public int dbSwitchHigh = -30;

    /// <summary>Below this level nobody speaks.</summary>
    public int dbSwitchLow = -38;

    public float silenceSecondsToRecord = 1;
    public float preRecordSeconds = 0.3f;
    public float pastRecordSeconds = 0.09f; // half of what is kept of the quiet at the end
    public float waitAfterResetToRecord = 0.3f;
    public float pitchVoice = 1.5f;

    /// <summary>Somebody speaks and is recorded.</summary>
    public bool isLisen;

    /// <summary>The baby repeats what it heard.</summary>
    public bool isRudozev;

    /// <summary>Set it to drop all that was heard and to listen anew.</summary>
    public bool restartExternMic;

    /// <summary>The game's own sound was heard: what was recorded meanwhile is dropped when the room can be heard again.</summary>
    public bool doNotRecord;

    readonly float[] samples = new float[Window];
    [NotCopied] VoiceGate gate = null!;
    [NotCopied] Clip? loop;
    long heard, startPosition, stopRecording; // samples since the microphone started; 0: not yet quiet
    int lastPosition;
    bool recOutput, plays, hadMicrophone;
    float waitAfterResetToRecordTime;

    /// <summary>What the microphone hears now.</summary>
    public float dbValue { get; private set; } = -160;

    protected override void Wake()
    {
        gate = new() { Switches = (dbSwitchHigh, dbSwitchLow) };
        if (DynamicFrequency) FREQUENCY = SpeakerFrequency;
        askPermission();
        BeginDebug();
    }

    protected override void SwitchedOn() => restartExternMic = true;

    protected override void SwitchedOff()
    {
        Reset();
        StopMicListener();
    }

    protected override void Paused(bool away)
    {
        if (away) StopMicListener();
        else restartExternMic = true;
    }

    /// <summary>At most twice in a run, however often the page is opened.</summary>
    public void askPermission()
    {
        if (askedForMicrophone.Value[0]++ < MostRequests) ZVPermission.askPermission("RECORD_AUDIO");
    }

    public void StartMicListener()
    {
        Say("start mic");
        var device = Run.Microphone.Devices.Contains(micName) ? micName : null; // else the one that the system prefers
        loop = Run.Microphone.Start(device, maxRecordLength + (int)pastRecordSeconds, FREQUENCY);
        (heard, lastPosition, dbValue) = (0, 0, -160);
        gate.Hear(dbValue, 0, isRoom: false);
    }

    public void StopMicListener()
    {
        Say("stop mic");
        Run.Microphone.End();
    }

    protected override void Update()
    {
        if (Run.Microphone.Devices.Count == 0)
        {
            // The baby waits until somebody plugs one in.
            if (!hadMicrophone) return;
            Say("NO MIC FOUND !!!!!!!");
            Reset();
            hadMicrophone = false;
            return;
        }
        if (!hadMicrophone) hadMicrophone = restartExternMic = true;
        if (plays && voxOutput is not { IsPlaying: true })
        {
            Say("Mic restarted");
            Show("Mic restarted");
            restartExternMic = true;
        }
        if (restartExternMic)
        {
            StartMicListener();
            Reset();
        }
        ShowDebug();
        if (plays) return;
        var isOwnSound = PlaysOwnSound();
        AnalyzeSoundMic(isOwnSound);
        if (doNotRecord && !isOwnSound)
        {
            Reset();
            waitAfterResetToRecordTime = Time.RealNow + waitAfterResetToRecord;
        }
        doNotRecord = isOwnSound;
        if (waitAfterResetToRecordTime < Time.RealNow) RecordAndPlaySound();
    }

    void AnalyzeSoundMic(bool isOwnSound)
    {
        if (loop == null) return;
        var position = Run.Microphone.Position;
        var fresh = (position - lastPosition + loop.Samples) % loop.Samples;
        heard += fresh;
        lastPosition = position;
        if (heard < Window) return;
        loop.Read(position - Window, samples);
        VoiceFilter.CutRumble(samples);
        dbValue = isOwnSound ? OwnSound : Signal.Decibels(Signal.Rms(samples));
        gate.Hear(dbValue, fresh / (float)FREQUENCY, isRoom: !isOwnSound && heard > Settling * FREQUENCY);
    }

    bool PlaysOwnSound()
    {
        Run.Sound.LastSamples(samples);
        foreach (var sample in samples)
            if (sample > Inaudible) return true;
        return false;
    }

    void RecordAndPlaySound()
    {
        if (!recOutput)
        {
            if (gate.Begins) StartRecording();
            return;
        }
        if (gate.GoesOn && stopRecording != 0)
        {
            Say("stoprecording reset");
            stopRecording = 0;
        }
        else if (gate.Pauses && stopRecording == 0)
        {
            Say("stoprecording");
            stopRecording = heard + (int)(silenceSecondsToRecord * FREQUENCY);
        }
        var isFull = heard - startPosition > loop!.Samples - FREQUENCY;
        var isOver = gate.Pauses && heard > stopRecording;
        if (!isFull && !isOver) return;
        if (gate.WasVoice) PlayBack();
        else Reset();
    }

    void StartRecording()
    {
        Say("Start Record Sound");
        startPosition = Math.Max(0, heard - (int)(preRecordSeconds * FREQUENCY));
        recOutput = true;
        gate.BeginUtterance();
        Show("Writing Clip");
        Listen();
    }

    void Listen()
    {
        isLisen = true;
        characterAnim?.Set("RudozevIndex", (float)Random.Next(BabyMoves.Gestures));
        characterAnim?.Set("IsRudozev", false);
        characterAnim?.Set("IsListen", true);
    }

    void Speak()
    {
        (isRudozev, isLisen) = (true, false);
        characterAnim?.Set("RudozevIndex", (float)Random.Next(BabyMoves.Gestures));
        characterAnim?.Set("IsListen", false);
        characterAnim?.Set("IsRudozev", true);
    }

    void Hush()
    {
        (isRudozev, isLisen) = (false, false);
        characterAnim?.Set("IsRudozev", false);
        characterAnim?.Set("IsListen", false);
    }

    /// <summary>Says what was recorded, from a little before the first sound to a little after the last.</summary>
    void PlayBack()
    {
        Say("Stop Record Sound");
        Show("PLAY");
        var isCut = !gate.Pauses; // the loop is full and somebody still speaks
        (recOutput, stopRecording) = (false, 0);
        var quiet = isCut ? 0 : silenceSecondsToRecord - 2 * pastRecordSeconds;
        var length = heard - startPosition - (int)(quiet * FREQUENCY);
        Say($"Length: {length} {loop!.Samples} {startPosition} {heard}");
        var spoken = new float[length > 0 ? length : Window];
        loop.Read((int)(startPosition % loop.Samples), spoken);
        VoiceFilter.Polish(spoken);
        var clip = new Clip("VoxOutput", spoken, 1, loop.Frequency);

        StopMicListener();
        plays = true;
        Show("Playing CLip");
        Say("playtime: " + clip.Length);
        Speak();
        if (voxOutput == null) return;
        voxOutput.Pitch = pitchVoice;
        voxOutput.Play(clip);
    }

    void Reset()
    {
        (recOutput, restartExternMic, plays) = (false, false, false);
        stopRecording = 0;
        voxOutput?.Stop();
        Voice("stop");
        Hush();
    }
}
