using Playhouse.Engine.Routines;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Plays the game's effects and songs by their names, one of each at a time.</summary>
public sealed class SoundManager : OnePerScene<SoundManager>
{
    public required Dictionary<string, Clip> sounds, music;

    readonly AudioSource sfxAudio = new(), musicAudio = new() { Loop = true };
    Routine? fade;

    public static void PlaySfx(string name) => Instance.PlaySound(name, Instance.sounds, Instance.sfxAudio);

    public static void PlaySfx(Clip clip) => Instance.sfxAudio.Play(clip);

    /// <summary>From its beginning.</summary>
    public static void PlayMusic(string trackName)
    {
        Instance.EndFade();
        Instance.PlaySound(trackName, Instance.music, Instance.musicAudio);
    }

    /// <summary>Fades it out first, in real time.</summary>
    public static void PauseMusic(float fadeTime)
    {
        Instance.EndFade();
        Instance.fade = Instance.Begin(Instance.FadeMusicOut(fadeTime));
    }

    public static void UnpauseMusic()
    {
        Instance.EndFade();
        Instance.musicAudio.Play();
    }

    protected override void Wake()
    {
        base.Wake();
        Object.Add(sfxAudio);
        Object.Add(musicAudio);
    }

    void PlaySound(string name, Dictionary<string, Clip> pool, AudioSource source)
    {
        if (pool.TryGetValue(name, out var clip)) source.Play(clip);
        else Log.Warning($"No sound clip found with name {name}");
    }

    IEnumerator<Wait> FadeMusicOut(float time)
    {
        var began = Time.RealNow;
        for (var part = 0f; part < 1; part = (Time.RealNow - began) / time)
        {
            musicAudio.Volume = (1 - part) * SceneMusic.Volume;
            yield return Wait.Frame;
        }
        musicAudio.Pause();
    }

    /// <summary>A fade that is still under way must not silence what plays from now on.</summary>
    void EndFade()
    {
        fade?.Stop();
        musicAudio.Volume = SceneMusic.Volume;
    }
}
