using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>A game's music. It goes on without a break from page to page, and leaves when the player leaves the game.</summary>
public sealed class MusicController : Component
{
    const float Fade = 0.6f; // seconds

    readonly KitGame game;

    /// <summary>The song of each scene that is listed; none where the game plays its own.</summary>
    readonly Dictionary<string, Clip?> LevelSceneName = [];

    Clip? song, playing;

    MusicController(KitGame game)
    {
        this.game = game;
        var (menu, play) = (Load(game.MenuMusic), Load(game.PlayMusic));
        LevelSceneName[game.EntryScene] = LevelSceneName[game.LevelsScene] = LevelSceneName[game.HowToPlayScene] = song = menu;
        foreach (var scene in game.GameScenes()) LevelSceneName[scene] = play ?? (game.CanPlayInAnyScene ? menu : null);
        if (game.CanPlayInAnyScene) LevelSceneName[game.FinishScene] = menu;
    }

    public static bool stopMusicFromOptions => !KitSounds.Music.IsOn;

    public static SceneObject Make(KitGame game) => new("Zelvora Music") { Tag = "ZelvoraMusic", Components = { new MusicController(game) } };

    protected override void Wake()
    {
        var older = Scenes.All<MusicController>().Find(other => other != this);
        if (older?.game == game)
        {
            Enabled = false;
            Object.Remove();
            return;
        }
        older?.Object.RemoveNow();
        if (game.KeepsMusicAcrossScenes) Object.Keep();
    }

    /// <summary>The party after the last level is not listed: there the music stays as it was.</summary>
    protected override void Update()
    {
        var scene = Scenes.Active.Name;
        if (LevelSceneName.TryGetValue(scene, out var listed)) song = listed;
        else if (scene != game.FinishScene) Object.Remove();
        Play(stopMusicFromOptions ? null : song);
    }

    protected override void WhenRemoved() => Play(null);

    void Play(Clip? wanted)
    {
        if (wanted == playing) return;
        var music = Run.Sound.Music;
        if (wanted != null)
        {
            music.Volume = SceneMusic.Volume;
            music.Play(wanted);
        }
        else if (music.Clip == playing)
        {
            music.Stop(Fade);
        }
        playing = wanted;
    }

    static Clip? Load(string name) => name == "" ? null : Run.Content.Get<Clip>(name);
}
