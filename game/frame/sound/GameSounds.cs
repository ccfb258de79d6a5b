using Playhouse.Engine.Sound;

namespace Playhouse.Game.Frame;

/// <summary>The effects of a game, and its music, whose pieces flow into each other.</summary>
public abstract class GameSounds<T> : OnePerScene<T> where T : GameSounds<T>
{
    const float MasterVolume = 0.5f, MusicFade = 0.25f; // volume a second

    readonly AudioSource effects = new();
    Clip? music;

    /// <summary>How loud an effect of volume 1 is, beside its clip.</summary>
    public float EffectsVolume { get; init; } = MasterVolume;

    /// <summary>Clips that are known by their numbers.</summary>
    public Clip[] AudioClips { get; init; } = [];

    /// <param name="pan">-1 is left, 1 is right.</param>
    public void Play(Clip clip, float volume, float pitch, float pan = 0) => effects.PlayOneShot(clip, EffectsVolume * volume, pitch, pan);

    /// <summary>A number without a clip is silent.</summary>
    public void Play(int audioClipIndex, float volume, float pitch)
    {
        if (audioClipIndex < AudioClips.Length) Play(AudioClips[audioClipIndex], volume, pitch);
    }

    public void PlayMusic(Clip clip, float volume, bool fade)
    {
        Run.Sound.Music.Play(music = clip, MasterVolume * volume, fade ? MasterVolume * volume / MusicFade : 0);
    }

    public void StopMusic(bool fade)
    {
        if (music != null && Run.Sound.Music.Clip == music) Run.Sound.Music.Stop(fade ? Run.Sound.Music.Volume / MusicFade : 0);
    }

    /// <summary>Silences all effects; the music plays on.</summary>
    public void StopAll() => effects.Stop();

    protected override void Wake()
    {
        base.Wake();
        if (!Object.Removed) Object.Add(effects);
    }

    protected override void SwitchedOff() => StopMusic(fade: false);
}
