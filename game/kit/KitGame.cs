using System.Collections.Immutable;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>
/// How a mini-game of levels describes itself; the kit puts the pages around it. Keys, scenes and progress carry the
/// game's own word, so no game ever touches another's. This file holds what a game brings; the others, how games differ.
/// </summary>
public sealed partial class KitGame
{
    readonly string keyPrefix, scenePrefix;

    public KitGame(string word) : this(word + "_", word + "_InApp_") { }

    /// <summary>For a game whose keys and scenes do not begin with one word.</summary>
    public KitGame(string keyPrefix, string scenePrefix) => (this.keyPrefix, this.scenePrefix) = (keyPrefix, scenePrefix);

    /// <summary>The little worlds, in the order in which they open.</summary>
    public required ImmutableArray<Group> Groups { get; init; }

    /// <summary>Makes the scene in which the current level is played.</summary>
    public required Func<Scene> Play { get; init; }

    /// <summary>The picture that stands for the game on its first page.</summary>
    public required string Title { get; init; }

    /// <summary>The name written above the worlds and levels.</summary>
    public string Banner { get; init; } = "Title";

    public required Theme Theme { get; init; }
    public string MenuMusic { get; init; } = "music/menu_0";

    /// <summary>Empty for a game that plays music of its own.</summary>
    public string PlayMusic { get; init; } = "music/play_0";

    /// <summary>Pictures of two kinds of pieces: they hop when a level was won, and the lesson is played with them.</summary>
    public ImmutableArray<string> Toys { get; init; } = [];

    /// <summary>How the game's own keys begin, where it has no prefix to tell them by.</summary>
    public ImmutableArray<string> OwnKeys { get; init; } = [];

    public KitPreferences KitPreferences => field ??= new(keyPrefix, [.. LevelManager.KeyStems, .. OwnKeys]);

    /// <summary>What the player has reached.</summary>
    public LevelManager LevelManager => field ??= new(this);

    public string EntryScene { get => field ??= scenePrefix + "Entry_Page"; init; }

    /// <summary>May be the same as <see cref="EntryScene"/>: then that scene holds both pages.</summary>
    public string LevelsScene { get => field ??= scenePrefix + "Level_Manager"; init; }

    /// <summary>Empty: every level has a scene of its own, named by its number through all groups.</summary>
    public string GameScene { get => field ??= scenePrefix + "Game"; init; }

    public string HowToPlayScene => field ??= scenePrefix + "HowToPlay";
    public string FinishScene => field ??= scenePrefix + "Game_Finish_Scene";

    /// <summary>Where a touch on the party after the last level leads.</summary>
    public string SceneAfterFinish { get => field ?? EntryScene; init; }

    public string SceneOf(int group, int level) => GameScene != "" ? GameScene : $"{LevelManager.GetGlobalLevelNumber(group, level)}";

    /// <summary>All scenes of the game, for the list of scenes; they take five build indices, or one more for each further game scene.</summary>
    public SceneList Scenes(int firstIndex)
    {
        var list = new SceneList();
        Add(EntryScene, () => new EntryPage(this));
        if (!HasOneMenuScene) Add(LevelsScene, () => new LevelPages(this));
        if (HasHowToPlay) Add(HowToPlayScene, () => new HowToPlayPage(this));
        foreach (var name in GameScenes()) Add(name, () => new PlayPage(this));
        Add(FinishScene, () => new FinishPage(this));
        return list;

        void Add(string name, Func<Scene> make) => list.Add(name, firstIndex++, "Games/Kit/" + name, make);
    }

    public IEnumerable<string> GameScenes() =>
        GameScene != "" ? [GameScene] : Enumerable.Range(1, Groups.Sum(static group => group.LevelsCount)).Select(static number => $"{number}");
}
