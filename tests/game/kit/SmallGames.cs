/*
 * Builds a running program with four small games, a hub, a start scene and one scene elsewhere,
 * and steers it for the kit tests. The constructor lists the scenes, starts the Player in the
 * wanted one, places the advertisement player and lets a second pass, so tests find their objects
 * ready. Tap, Open, End and BackToHub each act and then wait, and Page and Shows read what is
 * there. Puzzles that stay in one scene get a Board, which ties itself to LevelCompleted and
 * counts changes of level. Dispose ends the Player.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Kit;

/// <summary>Games on the kit whose levels end when the test says so, and a hub page to come from.</summary>
sealed class SmallGames : IDisposable
{
    /// <summary>
    /// Key of a saved board in the preferences; set to 1 it makes Resume appear on the entry page
    /// of Blocks.
    /// </summary>
    public const string SavedBoard = "InApp_LumaBricks.ControlButtons.ButtonHome";

    /// <summary>
    /// Its sizes matter to the tests: two groups of two and three levels can be played, and the
    /// third is closed, so the party comes after (2, 3).
    /// </summary>
    public static readonly KitGame Candy = new("PokeSweet")
    {
        Groups = [new(2), new(3, Season.Winter), new(3, Season.Autumn, IsComingSoon: true)],
        Play = Empty, Title = "boxtap/title", Theme = new("candy"), Toys = BoxGame.Kit.Toys,
    };

    /// <summary>The box game's own ways around an empty scene.</summary>
    public static readonly KitGame Boxes = new("PokeCrate")
    {
        Groups = BoxGame.Kit.Groups, Play = Empty, Title = "boxtap/title", Theme = new("boxes"), Toys = BoxGame.Kit.Toys,
        StartsPlaying = BoxGame.Kit.StartsPlaying, HasLevelsOnEntryPage = BoxGame.Kit.HasLevelsOnEntryPage, GoesOnAfter = BoxGame.Kit.GoesOnAfter,
        LevelsWithoutBreak = BoxGame.Kit.LevelsWithoutBreak, BreakBeforeReload = BoxGame.Kit.BreakBeforeReload, SkipsLessons = BoxGame.Kit.SkipsLessons,
        NextCountsAsReturn = BoxGame.Kit.NextCountsAsReturn, LeavesSpotsAlone = BoxGame.Kit.LeavesSpotsAlone,
    };

    /// <summary>As the sliding-vehicle puzzle describes itself.</summary>
    public static readonly KitGame Vehicles = new(keyPrefix: "ClearPath_", scenePrefix: "InApp_")
    {
        Groups = [new(), new(Season: Season.Autumn), new(Season: Season.Winter), new(Season: Season.Spring)],
        Play = static () => WithBoard("LoadLevelEvent", keepsOwnRecords: true), Title = "boxtap/title", Theme = new("fish"),
        GameScene = "InApp_Clear_Path", SceneAfterFinish = "Page_Games", PlayMusic = "",
        StartsPlaying = true, HasHowToPlay = false, QuitRules = null, LevelsWithoutBreak = 3,
    };

    /// <summary>The colour-block puzzle's own ways around an empty board.</summary>
    public static readonly KitGame Blocks = new(keyPrefix: "", scenePrefix: "LumaBrix_")
    {
        Groups = [new(5, Season: null), new(5, Season: null)],
        Play = static () => WithBoard("Init", keepsOwnRecords: false), Title = "boxtap/title", Theme = new("saucer"),
        OwnKeys = ColourBlocksGame.Kit.OwnKeys, SavedGameKey = ColourBlocksGame.Kit.SavedGameKey, SceneAfterFinish = ColourBlocksGame.Kit.SceneAfterFinish,
        HasLevelsOnEntryPage = ColourBlocksGame.Kit.HasLevelsOnEntryPage, HasHowToPlay = ColourBlocksGame.Kit.HasHowToPlay,
        PageLabel = ColourBlocksGame.Kit.PageLabel, GoesBackAtOnce = ColourBlocksGame.Kit.GoesBackAtOnce, ButtonsFadeIn = ColourBlocksGame.Kit.ButtonsFadeIn,
        LogsOutcome = ColourBlocksGame.Kit.LogsOutcome, QuitRules = ColourBlocksGame.Kit.QuitRules,
    };

    /// <summary>
    /// Answers at once unless a test turns that off, which it must do before the tap that asks for
    /// an advertisement.
    /// </summary>
    public readonly AdPlayer Ads = new() { AnswersAtOnce = true };

    /// <param name="other">One more game, for a way that none of the four goes.</param>
    public SmallGames(string scene, string? data = null, KitGame? other = null, bool isWide = false)
    {
        // The games get starting numbers ten apart, so that they keep clear of each other and of 1
        // to 3, which the scenes added below use. Without another game an empty list is added.
        var scenes = new SceneList { Candy.Scenes(10), Boxes.Scenes(20), Vehicles.Scenes(30), Blocks.Scenes(40), other?.Scenes(50) ?? [] };
        scenes.Add("Page_Games", 1, "Hub/Page_Games", static () => new TestScene(static () => [House.Controller()]));
        scenes.Add("PreAd", 2, "Start/PreAd", Empty);
        scenes.Add("Elsewhere", 3, "Games/Elsewhere", static () => new TestScene(static () => [new("Thing")]));
        Player = new(scene, new() { Scenes = scenes, DataFolder = data, Width = isWide ? 960 : 540, Height = isWide ? 540 : 960 });
        // Placed before the first second passes, so that it is there when the opened scene begins
        // to run.
        Player.Run.Scenes.Place(AdPlayer.Make(Ads));
        Player.Seconds(1);
    }

    public Player Player { get; }

    /// <summary>The page that is seen: "entry", "options", "groups", "levels", or else the scene's name.</summary>
    public string Page
    {
        get
        {
            // The level screen is asked first, so it decides where a game shows its levels on the
            // entry page.
            if (Player.Run.Scenes.Find<LevelScreen>() is { } screen) return screen.mode == Mode.ShowGroups ? "groups" : "levels";
            // Options and entry belong to the same tree; the object "Options" tells which of them
            // is seen.
            if (EntryPageTool.Tree.IsShown) return Shows("Options") ? "options" : "entry";
            return Player.Scene;
        }
    }

    public static Scene Empty() => new TestScene(static () => []);

    public bool Shows(string name) => Player.Run.Scenes.Find(name) != null;

    public void Open(string scene)
    {
        Player.Run.Scenes.Load(scene);
        Player.Seconds(1);
    }

    /// <summary>Presses a button and waits until a scene is open and its buttons are there.</summary>
    public void Tap(string button, string? thenScene = null)
    {
        // The button must be there already. The wait afterwards lets the new page or scene settle;
        // a test that wants to look at once calls Player.Tap itself.
        Player.Tap(Player.Object(button));
        if (thenScene != null) Player.UntilScene(thenScene);
        Player.Seconds(1.2);
    }

    /// <summary>Presses the back key again and again, and tells the pages that follow.</summary>
    public string[] BackToHub()
    {
        var pages = new List<string>();
        // Six pages are the limit, so a way that runs in circles ends in a wrong list and not in
        // an endless test. At the hub the list stays empty.
        while (Player.Scene != "Page_Games" && pages.Count < 6)
        {
            Player.Key(Key.Escape);
            Player.Seconds(4);
            pages.Add(Page);
        }
        return [.. pages];
    }

    public void End(KitGame game, bool success, int stars = 0, int score = 0, float counting = 3)
    {
        // The wait is part of what tests reckon with: with the usual count of three seconds, two
        // are left when End returns.
        LevelCompleted.Show(game, success, stars, score, counting);
        Player.Seconds(1);
    }

    public void Dispose() => Player.Dispose();

    /// <summary>
    /// A new Board is made whenever the scene is built, so a loaded scene starts again with zero
    /// changes.
    /// </summary>
    static TestScene WithBoard(string callback, bool keepsOwnRecords) => new(() => [new("Board") { Components = { new Board(callback, keepsOwnRecords) } }]);

    /// <summary>Changes its level without loading a scene.</summary>
    public sealed class Board(string callback, bool keepsOwnRecords) : Component
    {
        public int Changes;

        /// <summary>
        /// Reached by the name handed over in Start: Vehicles name this method and Blocks name
        /// Init. A new name for either must be changed in WithBoard's callers as well.
        /// </summary>
        public void LoadLevelEvent() => Changes++;

        public void Init() => Changes++;

        protected internal override void Start()
        {
            // Hands LevelCompleted the object and the method to call for a new level. The kit
            // checks for records only where the game does not keep its own.
            var end = LevelCompleted.OfScene;
            (end.eventListener, end.loadLevelCallbackName, end.needToCheckNewRecord) = (Object, callback, !keepsOwnRecords);
        }
    }
}
