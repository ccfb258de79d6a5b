using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Sound;

/// <summary>Plays sounds for an object and falls silent with it. Changes are heard at once.</summary>
public sealed class AudioSource : Component
{
    OutputTap? tap;
    Voice? main;
    Clip? clip;

    public AudioSource() { }

    /// <summary>A source of a clip by its name, as "effects/engine".</summary>
    public AudioSource(string clip) => this.clip = Run.Content.Get<Clip>(clip);

    /// <summary>Another clip ends the one that plays.</summary>
    public Clip? Clip
    {
        get => clip;
        set
        {
            if (ReferenceEquals(clip, value)) return;
            EndMain();
            clip = value;
        }
    }

    public bool Loop { get; set; }

    /// <summary>1 is normal, 2 an octave higher and twice as fast.</summary>
    public float Pitch { get; set; } = 1;

    public float Volume { get; set; } = 1;

    /// <summary>-1 is left, 1 is right.</summary>
    public float Pan { get; set; }

    public bool Mute { get; set; }

    /// <summary>Plays whenever the source is switched on.</summary>
    public bool PlayOnStart { get; set; }

    /// <summary>The clip plays; false while paused. One-shots do not count.</summary>
    public bool IsPlaying => main is { IsPlaying: true, IsPaused: false };

    /// <summary>Seconds into the clip.</summary>
    public new float Time
    {
        get => main is { IsPlaying: true } ? (float)(main.Position % main.Clip.Samples / main.Clip.Frequency) : 0;
        set
        {
            if (main is { IsPlaying: true }) Begin(value, main.IsPaused);
        }
    }

    internal OutputTap Tap => tap ??= new();

    /// <summary>Plays from the start, or goes on after <see cref="Pause"/>.</summary>
    public void Play()
    {
        if (main is { IsPlaying: true, IsPaused: true }) main.IsPaused = false;
        else Begin(0);
    }

    public void Play(Clip clip)
    {
        EndMain();
        this.clip = clip;
        Begin(0);
    }

    public void Pause()
    {
        if (main != null) main.IsPaused = true;
    }

    /// <summary>Ends the clip and all one-shots.</summary>
    public void Stop()
    {
        EndMain();
        foreach (var voice in Run.Sound.Mixer.Voices)
            if (voice?.Source is { } source && ReferenceEquals(source, this)) voice.Stop();
    }

    /// <summary>Plays a clip over whatever sounds already.</summary>
    /// <param name="pitch">Times that of the source.</param>
    /// <param name="pan">Beside that of the source.</param>
    public void PlayOneShot(Clip clip, float volume = 1, float pitch = 1, float pan = 0)
    {
        if (CanSound && !Run.Sound.IsCrowded(clip)) Run.Sound.Start(new(clip, this) { ShotVolume = volume, ShotPitch = pitch, ShotPan = pan });
    }

    public void PlayOneShot(string clip, float volume = 1) => PlayOneShot(Run.Content.Get<Clip>(clip), volume);

    /// <summary>The last output of this source at 48 kHz, before the player's own volume settings.</summary>
    public void LastSamples(Span<float> samples) => Tap.Read(Run.Sound.Mixer.Clock, samples);

    /// <summary>How strong each tone was just now; <see cref="Signal.Bins"/> bins up to 24 kHz.</summary>
    public void Spectrum(Span<float> bins)
    {
        Span<float> samples = stackalloc float[2 * Signal.Bins];
        LastSamples(samples);
        Signal.Spectrum(samples, bins);
    }

    protected internal override void SwitchedOn()
    {
        if (PlayOnStart) Play();
    }

    protected internal override void SwitchedOff() => Stop();

    /// <summary>Gives a voice the present settings.</summary>
    internal void Shape(Voice voice)
    {
        voice.Volume = Mute ? 0 : Volume * voice.ShotVolume;
        voice.Pitch = Pitch * voice.ShotPitch;
        voice.Pan = Math.Clamp(Pan + voice.ShotPan, -1, 1);
        if (ReferenceEquals(voice, main)) voice.Loops = Loop;
    }

    /// <summary>Also true while the object wakes, before this component had its turn.</summary>
    bool CanSound => Enabled && Object is { ActiveInTree: true };

    void Begin(float seconds, bool paused = false)
    {
        EndMain();
        if (clip == null || !CanSound) return;
        main = new(clip, this) { IsPaused = paused };
        main.StartAt(Math.Clamp(seconds, 0, clip.Length) * clip.Frequency);
        Run.Sound.Start(main);
    }

    void EndMain()
    {
        main?.Stop();
        main = null;
    }
}
