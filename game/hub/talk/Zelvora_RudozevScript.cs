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
    const int UsualFrequency = 22050, SpeakerFrequency = 48000;
    const float OwnSound = -50; // the level at which the game's own sound counts: as silence
    const float Inaudible = 0.001f; // the last echo of a sound
    const float Settling = 0.2f; // seconds in which a microphone that has just opened tells nothing about the room
    const string micName = "Built-in Microphone";

    /// <summary>Above the first level somebody speaks, unless the room is nearly as loud; below the second nobody does.</summary>
    public const int dbSwitchHigh = -30, dbSwitchLow = -38;

    public const float preRecordSeconds = 0.3f;

    const float silenceSecondsToRecord = 1;
    const float pastRecordSeconds = 0.09f; // half of what is kept of the quiet at the end
    const float waitAfterResetToRecord = 0.3f; // the room still rings with what the game played
    const float pitchVoice = 1.5f;

    static readonly Engine.PerRun<int[]> askedForMicrophone = new(static () => [0]);

    /// <summary>Told "IsListen", "IsRudozev" and "RudozevIndex".</summary>
    public Animator? characterAnim;

    /// <summary>Says what was recorded.</summary>
    public AudioSource? voxOutput;

    /// <summary>Records as many samples a second as the speakers play, from the next start on.</summary>
    public bool DynamicFrequency;

    public int maxRecordLength = 50; // seconds

    readonly float[] samples = new float[Window];
    readonly VoiceGate gate = new((dbSwitchHigh, dbSwitchLow));
    Clip? loop;
    int lastPosition;
    float waitAfterResetToRecordTime;
    bool doNotRecord; // the game itself sounds

    public Ears State { get; private set; }

    /// <summary>Samples that the microphone takes a second.</summary>
    public int FREQUENCY => DynamicFrequency ? SpeakerFrequency : UsualFrequency;

    /// <summary>Somebody speaks and is recorded.</summary>
    public bool isLisen => State == Ears.Listening;

    /// <summary>The baby repeats what it heard.</summary>
    public bool isRudozev => State == Ears.Repeating;

    /// <summary>What the microphone hears now.</summary>
    public float dbValue { get; private set; } = -160;

    /// <summary>In samples since the microphone started: now, where the recording begins, and where it ends if nobody goes on (0: somebody speaks).</summary>
    public long Heard { get; private set; }
    public long startPosition { get; private set; }
    public long stopRecording { get; private set; }

    protected override void Wake() => askPermission();

    protected override void SwitchedOff() => Rest();

    protected override void Paused(bool away)
    {
        if (away) Rest();
    }

    /// <summary>At most twice in a run, however often the page is opened.</summary>
    public void askPermission()
    {
        if (askedForMicrophone.Value[0]++ < MostRequests) ZVPermission.askPermission("RECORD_AUDIO");
    }

    /// <summary>Drops all that was heard and listens anew.</summary>
    public void restartExternMic()
    {
        Forget();
        StartMicListener();
    }

    public void StartMicListener()
    {
        var device = Run.Microphone.Devices.Contains(micName) ? micName : null; // else the one that the system prefers
        loop = Run.Microphone.Start(device, maxRecordLength, FREQUENCY);
        (Heard, lastPosition, dbValue) = (0, 0, -160);
        gate.Hear(dbValue, 0, isRoom: false);
    }

    public void StopMicListener() => Run.Microphone.End();

    protected override void Update()
    {
        if (isRudozev && voxOutput is { IsPlaying: true })
        {
            doNotRecord = true;
            if (!Run.Input.HasFocus) StopMicListener();
            return;
        }
        // Who talks in another window or during an advertisement does not talk to the baby. Without a microphone it waits for one.
        if (!Run.Input.HasFocus || Time.Stands || Run.Microphone.Devices.Count == 0)
        {
            if (State != Ears.Deaf) Rest();
            return;
        }
        if (State is Ears.Deaf or Ears.Repeating) restartExternMic();
        CheckOwnSound();
        AnalyzeSoundMic();
        if (!IsPausing) RecordAndPlaySound();
    }

    bool IsPausing => Time.RealNow < waitAfterResetToRecordTime;

    void Rest()
    {
        Forget();
        StopMicListener();
        State = Ears.Deaf;
    }

    void Forget()
    {
        State = Ears.Waiting;
        stopRecording = 0;
        voxOutput?.Stop();
        characterAnim?.Set("IsRudozev", false);
        characterAnim?.Set("IsListen", false);
    }

    /// <summary>While the game sounds, the baby is deaf. What it still records when the room can be heard again is dropped.</summary>
    void CheckOwnSound()
    {
        var plays = Run.Sound.WasHeard(Inaudible);
        if (doNotRecord && !plays)
        {
            if (isLisen) Forget();
            waitAfterResetToRecordTime = Time.RealNow + waitAfterResetToRecord;
        }
        doNotRecord = plays;
    }

    void AnalyzeSoundMic()
    {
        var position = Run.Microphone.Position;
        var fresh = (position - lastPosition + loop!.Samples) % loop.Samples;
        Heard += fresh;
        lastPosition = position;
        if (Heard < Window) return;
        loop.Read(position - Window, samples);
        VoiceFilter.CutRumble(samples);
        dbValue = doNotRecord ? OwnSound : Signal.Decibels(Signal.Rms(samples));
        gate.Hear(dbValue, fresh / (float)FREQUENCY, isRoom: !doNotRecord && !IsPausing && Heard > Settling * FREQUENCY, Run.Microphone.Gain);
    }

    void RecordAndPlaySound()
    {
        if (!isLisen)
        {
            if (gate.Begins) StartRecording();
            return;
        }
        if (gate.GoesOn) stopRecording = 0;
        else if (gate.Pauses && stopRecording == 0) stopRecording = Heard + (int)(silenceSecondsToRecord * FREQUENCY);
        var isFull = Heard - startPosition > loop!.Samples - FREQUENCY;
        var isOver = gate.Pauses && Heard > stopRecording;
        if (!isFull && !isOver) return;
        if (gate.WasVoice) PlayBack();
        else Forget();
    }

    void StartRecording()
    {
        startPosition = Math.Max(0, Heard - (int)(preRecordSeconds * FREQUENCY));
        State = Ears.Listening;
        gate.BeginUtterance();
        Gesture("IsListen", "IsRudozev");
    }

    void Gesture(string begins, string ends)
    {
        characterAnim?.Set("RudozevIndex", (float)Random.Next(BabyMoves.Gestures));
        characterAnim?.Set(ends, false);
        characterAnim?.Set(begins, true);
    }

    /// <summary>Says what was recorded, from a little before the first sound to a little after the last.</summary>
    void PlayBack()
    {
        var isCut = !gate.Pauses; // the loop is full and somebody still speaks
        var quiet = isCut ? 0 : silenceSecondsToRecord - 2 * pastRecordSeconds;
        var length = Heard - startPosition - (int)(quiet * FREQUENCY);
        var spoken = new float[length > 0 ? length : Window];
        loop!.Read((int)(startPosition % loop.Samples), spoken);
        VoiceFilter.Polish(spoken);

        Run.Microphone.Rest(); // it will listen again when it has finished
        (State, stopRecording) = (Ears.Repeating, 0);
        Gesture("IsRudozev", "IsListen");
        if (voxOutput == null) return;
        voxOutput.Pitch = pitchVoice;
        voxOutput.Play(new("VoxOutput", spoken, loop.Frequency));
    }
}
