using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>Listens to one source and lets the mouth follow the voice in it.</summary>
public sealed class AudioToTalk : Component
{
    const float LowestVoice = 50; // Hz

    readonly float[] samples = new float[1024], spectrum = new float[Signal.Bins];
    bool talks;

    /// <summary>The source that speaks; that of the main camera unless given.</summary>
    public AudioSource? audioOutput;

    public required MouthControl MouthHandler;

    /// <summary>Last level in dB, and last pitch in Hz.</summary>
    public float dbValuePlay, pitchValue;

    protected override void Start() => audioOutput ??= Scenes.Find("Main Camera")?.Find<AudioSource>();

    protected override void Update()
    {
        if (audioOutput is not { } output || output == null) return;
        if (!output.IsPlaying)
        {
            if (!talks) return;
            Voice("stop");
            output.Clip = null;
            return;
        }
        // The baby does not sing along with a whole band.
        if (output.Clip!.Name.StartsWith("music/", StringComparison.Ordinal)) return;
        output.LastSamples(samples);
        // A mouth opens as wide when it is heard from afar.
        dbValuePlay = Signal.Decibels(Signal.Rms(samples) / MathF.Max(0.01f, output.Volume));
        output.Spectrum(spectrum);
        pitchValue = Signal.Pitch(spectrum);
        Voice("talk");
    }

    void Voice(string command)
    {
        talks = command == "talk";
        if (!talks) MouthHandler.dbValue = 0;
        // What is quieter than speech is a pause: there the mouth closes.
        else if (pitchValue > LowestVoice) MouthHandler.dbValue = MathF.Max(0, dbValuePlay);
    }
}
