using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>The song of a game: it plays on through all the game's scenes, as loudly as the player wants it.</summary>
public sealed class GlobalMusic(FramedGame game) : Component
{
    /// <summary>Preference: how loud the song is, 0 to 1. The games share it.</summary>
    const string PlayerPref = "SoundVolume";

    readonly Clip song = Run.Content.Get<Clip>("music/" + game.Song);

    public static float Volume
    {
        get => Run.Prefs.GetFloat(PlayerPref, 1) is >= 0 and <= 1 and var known ? known : 1;
        set
        {
            Run.Prefs.SetFloat(PlayerPref, value);
            Run.Sound.Music.Volume = SceneMusic.Volume * value;
        }
    }

    public static SceneObject Make(FramedGame game) => new("MusicSource") { Components = { new GlobalMusic(game) } };

    protected override void Wake()
    {
        if (Scenes.All<GlobalMusic>().Exists(other => other != this && other.song == song))
        {
            Object.Remove();
            return;
        }
        Run.Sound.Music.Play(song);
        Volume = Volume;
    }

    protected override void Start() => Object.Keep();

    protected override void Update()
    {
        if (Scenes.Active.Name.Contains(game.Words, StringComparison.Ordinal)) return;
        if (Run.Sound.Music.Clip == song) SceneMusic.Stop();
        Object.Remove();
    }
}
