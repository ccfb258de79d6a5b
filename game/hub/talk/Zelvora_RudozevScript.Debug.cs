/*
 * Shows and logs for a developer what the microphone hears and the baby plays. BeginDebug tints
 * the labels and logs the chosen rates, ShowDebug refreshes labels and lamp. From debugLog 1 on,
 * ShowDebug also measures the playback and writes to the log. Say, Voice and Fps each compare
 * debugLog with a level of their own before they log.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>What a developer may watch while the baby listens.</summary>
public sealed partial class Zelvora_RudozevScript
{
    static readonly Color red = Palette.Red, green = Palette.Green, blue = Palette.Blue;

    readonly float[] spectrum = new float[Signal.Bins];
    float rmsValue, dbValuePlay, pitchValue;

    /// <summary>1 logs what the baby hears and says; up to 5 more and more in every frame.</summary>
    public int debugLog;

    /// <summary>Texts for the state, the level and the frame rate.</summary>
    public Label? resultDisplay, dbListener, fps;

    /// <summary>A lamp: red while it records.</summary>
    public Image? RecordingFeedBack;

    /// <summary>Logs <see cref="outputRate"/> at the start.</summary>
    public bool outputDynamicFrequency;

    public int outputRate = 22050;

    void BeginDebug()
    {
        if (DynamicFrequency) Say("Dynamic Frequency Mic: " + FREQUENCY);
        if (outputDynamicFrequency) Say("Dynamic Frequency Output File: " + outputRate);
        dbListener?.Tint = green;
        fps?.Tint = red;
        resultDisplay?.Tint = blue;
    }

    void ShowDebug()
    {
        Fps();
        RecordingFeedBack?.Tint = recOutput ? red : green;
        dbListener?.Text = "db " + dbValue;
        // Labels and lamp are up to date by now; the playback is measured only when something is
        // logged.
        if (debugLog < 1) return;
        AnalyzeSoundPlayOutput();
        if (recOutput) Say("############ writing clip");
        if (isRudozev) Voice("talk");
        Say($"RMS: {rmsValue:F2} ({dbValue:F1} dB)\n", 2);
        Say($"Silence time: {heard} stop: {stopRecording}", 3);
        // There is no loop until StartMicListener has run once.
        if (loop == null) return;
        Say("audio clip samples: " + loop.Samples, 4);
        Say($"MicPosition: {lastPosition} Offset: {lastPosition / Window} Samples: {loop.Samples} Channels: {loop.Channels} timer: {Time.Now}"
            + $" cliplength: {Window}offset 0", 4);
    }

    void Fps()
    {
        // A tenth of the frame rate on top of 27: 30 frames a second show as 30, but 60 as 33.
        var smooth = 27 + 0.1f / Time.FrameTime;
        fps?.Text = smooth.ToString("F0");
        if (debugLog >= 5) Log.Info("smoothFPS: " + smooth);
    }

    void AnalyzeSoundPlayOutput()
    {
        if (voxOutput == null) return;
        // Overwrites the buffer that AnalyzeSoundMic also uses; that method reads the microphone
        // into it anew before it measures.
        voxOutput.LastSamples(samples);
        rmsValue = Signal.Rms(samples);
        dbValuePlay = Signal.Decibels(rmsValue);
        voxOutput.Spectrum(spectrum);
        pitchValue = Signal.Pitch(spectrum);
    }

    void Voice(string command)
    {
        if (debugLog >= 1) Log.Info($"Talk movement:{command} pitch: {pitchValue} dbvalue: {dbValuePlay}");
    }

    void Show(string state) => resultDisplay?.Text = state;

    void Say(string what, int level = 1)
    {
        // With debugLog 3, levels 1 to 3 are logged and level 4 is not.
        if (debugLog >= level) Log.Info(what);
    }
}
