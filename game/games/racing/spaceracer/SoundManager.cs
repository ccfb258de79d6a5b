using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Plays the game's effects and songs by their names.</summary>
public sealed class SoundManager : OnePerScene<SoundManager>
{
    public required Dictionary<string, Clip> sounds, music;

    public static void PlaySfx(string name) => PlaySfx(Instance.sounds[name]);

    public static void PlaySfx(Clip clip) => Run.Sound.PlayOnce(clip);

    /// <summary>From its beginning.</summary>
    public static void PlayMusic(string trackName)
    {
        Run.Sound.Music.Stop(0);
        Run.Sound.Music.Volume = SceneMusic.Volume;
        Run.Sound.Music.Play(Instance.music[trackName]);
    }

    /// <summary>Fades it out first, in real time.</summary>
    public static void PauseMusic(float fadeTime) => Run.Sound.Music.Pause(fadeTime);

    public static void UnpauseMusic() => Run.Sound.Music.GoOn();

    protected override void SwitchedOff() => SceneMusic.Stop();
}
