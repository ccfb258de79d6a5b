/*
 * Looks up effects and songs by name in two dictionaries and hands the clips to the engine's
 * sound. The static methods reach the dictionaries through Instance, so the scene must hold a
 * SoundManager before a name is played. An unknown name is logged and otherwise ignored.
 */
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Plays the game's effects and songs by their names.</summary>
public sealed class SoundManager : OnePerScene<SoundManager>
{
    public required Dictionary<string, Clip> sounds, music;

    public static void PlaySfx(string name)
    {
        if (Find(Instance.sounds, name) is { } clip) PlaySfx(clip);
    }

    public static void PlaySfx(Clip clip) => Run.Sound.PlayOnce(clip);

    /// <summary>From its beginning.</summary>
    public static void PlayMusic(string trackName)
    {
        if (Find(Instance.music, trackName) is not { } track) return;
        // Comes after the lookup, so an unknown name leaves the present song playing.
        Run.Sound.Music.Stop(0);
        Run.Sound.Music.Play(track, MusicPlayer.SceneVolume);
    }

    /// <summary>Fades it out first, in real time.</summary>
    public static void PauseMusic(float fadeTime) => Run.Sound.Music.Pause(fadeTime);

    public static void UnpauseMusic() => Run.Sound.Music.GoOn();

    protected override void SwitchedOff() => SceneMusic.Stop();

    static Clip? Find(Dictionary<string, Clip> pool, string name)
    {
        if (pool.TryGetValue(name, out var clip)) return clip;
        Log.Warning($"No sound clip found with name {name}");
        return null;
    }
}
