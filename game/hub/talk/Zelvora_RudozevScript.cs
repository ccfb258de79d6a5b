using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// The baby's ears and its funny voice. It records who speaks to it, and when they have been quiet for a second it says all of it
/// again, higher. What the game itself plays is never recorded. Levels are in dB, where 0 is clear speech.
/// </summary>
public sealed class Zelvora_RudozevScript : Component
{
    const int Window = 1024; // samples
    const int MostRequests = 2;
    const float OwnSound = -50; // the level at which the game's own sound counts: as silence
    const float AboveRoom = 8.5f, NearRoom = 5;

    static readonly Engine.PerRun<int[]> askedForMicrophone = new(static () => [0]);

    /// <summary>Told "IsListen", "IsRudozev" and "RudozevIndex".</summary>
    public Animator? characterAnim;

    /// <summary>Says what was recorded.</summary>
    public AudioSource? voxOutput;

    public int FREQUENCY = 22050;
    public int maxRecordLength = 50; // seconds

    /// <summary>Above this level somebody speaks.</summary>
    public int dbSwitchHigh = -8;

    /// <summary>Below this level nobody speaks.</summary>
    public int dbSwitchLow = -16;

    public float silenceSecondsToRecord = 1;
    public float preRecordSeconds = 0.3f;
    public float pastRecordSeconds = 0.09f; // half of what is kept of the quiet at the end
    public float waitAfterResetToRecord = 0.3f;
    public float pitchVoice = 1.5f;

    /// <summary>1 logs what the baby hears and says.</summary>
    public int debugLog;

    /// <summary>Somebody speaks and is recorded.</summary>
    public bool isLisen;

    /// <summary>The baby repeats what it heard.</summary>
    public bool isRudozev;

    /// <summary>Set it to drop all that was heard and to listen anew.</summary>
    public bool restartExternMic;

    /// <summary>The game's own sound was heard: what was recorded meanwhile is dropped when the room can be heard again.</summary>
    public bool doNotRecord;

    readonly float[] samples = new float[Window];
    [NotCopied] RoomNoise room = null!;
    [NotCopied] Clip? loop;
    long heard, startPosition, stopRecording; // samples since the microphone started; 0: not yet quiet
    int lastPosition;
    bool recOutput, plays, hadMicrophone;
    float waitAfterResetToRecordTime;

    /// <summary>What the microphone hears now.</summary>
    public float dbValue { get; private set; } = -160;

    float Loud => MathF.Max(dbSwitchHigh, room.Level + AboveRoom);
    float Quiet => MathF.Max(dbSwitchLow, room.Level + NearRoom);

    protected override void Wake()
    {
        room = new();
        askPermission();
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
        loop = Run.Microphone.Start(seconds: maxRecordLength + (int)pastRecordSeconds, frequency: FREQUENCY);
        (heard, lastPosition, dbValue) = (0, 0, -160);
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
            if (hadMicrophone) Reset();
            hadMicrophone = false;
            return;
        }
        if (!hadMicrophone) hadMicrophone = restartExternMic = true;
        if (plays && voxOutput is not { IsPlaying: true }) restartExternMic = true;
        if (restartExternMic)
        {
            StartMicListener();
            Reset();
        }
        if (plays) return;
        AnalyzeSoundMic();
        HearOwnSound();
        if (doNotRecord && dbValue > OwnSound)
        {
            doNotRecord = false;
            Reset();
            waitAfterResetToRecordTime = Time.RealNow + waitAfterResetToRecord;
        }
        else if (waitAfterResetToRecordTime < Time.RealNow)
        {
            RecordAndPlaySound();
        }
    }

    void AnalyzeSoundMic()
    {
        if (loop == null) return;
        var position = Run.Microphone.Position;
        var fresh = (position - lastPosition + loop.Samples) % loop.Samples;
        heard += fresh;
        lastPosition = position;
        if (heard < Window) return;
        loop.Read(position - Window, samples);
        VoiceFilter.CutRumble(samples);
        dbValue = Signal.Decibels(Signal.Rms(samples));
        if (!doNotRecord) room.Hear(dbValue, fresh / (float)FREQUENCY);
    }

    void HearOwnSound()
    {
        Run.Sound.LastSamples(samples);
        if (!samples.AsSpan().ContainsAnyExcept(0)) return;
        dbValue = OwnSound;
        doNotRecord = true;
    }

    void RecordAndPlaySound()
    {
        if (!room.IsKnown) return;
        if (!recOutput)
        {
            if (dbValue > Loud) StartRecording();
            return;
        }
        // Who pauses and goes on more softly is still speaking.
        if (dbValue > (Loud + Quiet) / 2) stopRecording = 0;
        else if (dbValue < Quiet && stopRecording == 0) stopRecording = heard + (int)(silenceSecondsToRecord * FREQUENCY);
        var isFull = heard - startPosition > loop!.Samples - FREQUENCY;
        if (isFull || dbValue < Quiet && heard > stopRecording) PlayBack();
    }

    void StartRecording()
    {
        Say("Start Record Sound");
        startPosition = Math.Max(0, heard - (int)(preRecordSeconds * FREQUENCY));
        recOutput = true;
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
        var isCut = dbValue >= Quiet; // the loop is full and somebody still speaks
        (recOutput, stopRecording) = (false, 0);
        var quiet = isCut ? 0 : silenceSecondsToRecord - 2 * pastRecordSeconds;
        var length = heard - startPosition - (int)(quiet * FREQUENCY);
        var spoken = new float[length > 0 ? length : Window];
        loop!.Read((int)(startPosition % loop.Samples), spoken);
        VoiceFilter.Polish(spoken);
        var clip = new Clip("VoxOutput", spoken, 1, loop.Frequency);

        StopMicListener();
        plays = true;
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
        Hush();
    }

    void Say(string what)
    {
        if (debugLog > 0) Log.Info(what);
    }
}
