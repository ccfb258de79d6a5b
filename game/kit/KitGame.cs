using System.Collections.Immutable;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>
/// How a mini-game of levels describes itself; the kit puts the pages around it. Keys, scenes and progress carry the
/// game's own word, so no game ever touches another's.
/// </summary>
public sealed class KitGame
{
    public KitGame(string word) : this(word + "_", word + "_InApp_") { }

    /// <summary>For a game whose keys and scenes do not begin with one word.</summary>
    public KitGame(string keyPrefix, string scenePrefix) => (KitPreferences, ScenePrefix) = (new(keyPrefix), scenePrefix);

    /// <summary>The little worlds, in the order in which they open.</summary>
    public required ImmutableArray<Group> Groups { get; init; }

    /// <summary>Makes the scene in which the current level is played.</summary>
    public required Func<Scene> Play { get; init; }

    /// <summary>The picture that stands for the game on its first page.</summary>
    public required string Title { get; init; }

    public required string Background { get; init; }
    public string MenuMusic { get; init; } = "music/menu_0";
    public string PlayMusic { get; init; } = "music/play_0";

    /// <summary>Pictures of two kinds of pieces, for the lesson that shows where to tap.</summary>
    public ImmutableArray<string> Toys { get; init; } = ["kit/box_a", "kit/box_b"];

    /// <summary>A lesson of the game's own: an object for the middle of a page, 900 x 900, that shows without a word how to play.</summary>
    public Func<SceneObject>? HowToPlay { get; init; }

    /// <summary>The hub may start the game straight into play.</summary>
    public bool StartsPlaying { get; init; }

    /// <summary>Seconds after which the next level begins by itself; 0: it waits for the player.</summary>
    public float GoesOnAfter { get; init; }

    /// <summary>Levels of the first group that are followed by another without a break.</summary>
    public int LevelsWithoutBreak { get; init; }

    /// <summary>A break may also come before the same level is played again.</summary>
    public bool BreakBeforeReload { get; init; }

    /// <summary>Who played the first level goes on with the fourth; the two between are there for who wants them.</summary>
    public bool SkipsLessons { get; init; }

    public KitPreferences KitPreferences { get; }

    /// <summary>What the player has reached.</summary>
    public LevelManager LevelManager => field ??= new(this);

    string ScenePrefix { get; }

    public string EntryScene => ScenePrefix + "Entry_Page";
    public string LevelsScene => ScenePrefix + "Level_Manager";
    public string HowToPlayScene => ScenePrefix + "HowToPlay";
    public string GameScene => ScenePrefix + "Game";
    public string FinishScene => ScenePrefix + "Game_Finish_Scene";

    /// <summary>All scenes of the game, for the list of scenes; they take five build indices.</summary>
    public SceneList Scenes(int firstIndex)
    {
        var list = new SceneList();
        (string Name, Func<Scene> Make)[] all =
        [
            (EntryScene, () => new EntryPage(this)), (LevelsScene, () => new LevelPages(this)), (HowToPlayScene, () => new HowToPlayPage(this)),
            (GameScene, () => new PlayPage(this)), (FinishScene, () => new FinishPage(this)),
        ];
        foreach (var (name, make) in all) list.Add(name, firstIndex++, "Games/Kit/" + name, make);
        return list;
    }
}
