/*
 * Maps each game number to the scene, picture and rank with which the hub offers and starts that
 * game. GameManager.GoToGame looks the number up, runs the row's Prepare and then loads the scene;
 * the small second button of a tile runs the row's Menu ahead of all that. Both leave their wishes
 * in preferences or StartFlags, so they have to run before the scene loads. BestFirst is derived
 * from the same rows and gives the games page its order.
 */
using System.Collections.Immutable;
using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>All games that the hub can start, a row each. Page buttons, preferences and other games know them by their numbers.</summary>
public static class GameTable
{
    /// <summary>
    /// PaintGame indexes the table with Painting, so that row must exist; it takes only the scene
    /// from it and would skip a Prepare.
    /// </summary>
    public const int Painting = 28, GamesPage = 33;

    /// <summary>
    /// Must stand above the table: static fields are filled from top to bottom, and the rows would
    /// otherwise take null.
    /// </summary>
    static readonly Action<LoadLevelDirectly> menu = static next => next.SetUp(), map = static next => next.SubFunction();

    /// <summary>
    /// A number given twice raises no error, the later row just replaces the earlier one. Rank, not
    /// number, decides the place on the page: 17 has rank 1, 32 rank 2 and 28 rank 3, so BestFirst
    /// begins 17, 32, 28.
    /// </summary>
    public static IReadOnlyDictionary<int, HubGame> All { get; } = new Dictionary<int, HubGame>
    {
        [0] = new("2048", "number_friends", 8),
        [1] = new("Air Hockey", "air_hockey", 6) { Menu = menu },
        [2] = new("Rovuzo Zazarere Start", "forest", 16),
        [3] = new("CD_Main", "dots", 20) { Prepare = ForgetMenu },
        [4] = new("Rore Zazid Start", "darts", 30),
        [5] = new("FindFace", "find_face", 15) { Menu = menu },
        [6] = new("Vuved Arere", "fruit", 4) { Menu = map },
        [7] = new("Zeru Zozer", "gems", 21) { Menu = map },
        [8] = new("LumaBrix_Game", "colour_blocks", 25),
        [9] = new("Radided Azir", "traffic", 18),
        [10] = new("InApp_Entry_Page", "parking", 13) { Menu = menu, Prepare = PlayAtOnce },
        [11] = new("Bix Bounce", "bounce", 23),
        [12] = new("Main Menu SCN", "space_shooter", 33),
        [13] = new("Propeller Bix", "jetpack", 14),
        [14] = new("Pemmo Cross", "road", 26),
        [15] = new("Rotator", "rotator", 31),
        [16] = new("Sliding Puzzle", "sliding_puzzle", 28),
        [17] = new("PokeCrate_InApp_Entry_Page", "boxes", 1) { Menu = menu, Prepare = PlayAtOnce },
        [18] = new("PokeSweet_InApp_Entry_Page", "candy", 7),
        [19] = new("PokeFluff_InApp_Entry_Page", "fluffies", 22),
        [20] = new("PokeGuppy_InApp_Entry_Page", "fish", 11),
        [21] = new("PokeChatter_InApp_Entry_Page", "chatter", 32),
        [22] = new("PokeSaucer_InApp_Entry_Page", "saucers", 29),
        [23] = new("Zuved Aravu", "space_racer", 24),
        [24] = new("Pairs", "pairs", 5),
        [25] = new("2048 Colour", "colour_friends", 27),
        [26] = new("Vivazazu Dariv", "squirrel", 19),
        [27] = new("Boat Race", "boats", 9),
        [Painting] = new("PaintScene", "painting", 3),
        [29] = new("BasketGame_0", "basketball", 10),
        [30] = new("ReactionGame", "reaction", 17),
        [31] = new("Island", "island", 12) { Prepare = static () => LeadBackTo(HubPages.SecondBoard) },
        [32] = new("Game", "runner", 2) { Prepare = RunForever },
        [GamesPage] = new("Page_Games", "games", null) { Prepare = static () => LeadBackTo(HubPages.StartedAsGame) },
        [34] = new("Page_SBoard", "sound_board", 34) { Prepare = static () => LeadBackTo(HubPages.SecondBoard) },
    };

    /// <summary>The numbers of the games on their page, in its order: what small children love most stands first.</summary>
    public static ImmutableArray<int> BestFirst { get; } =
        [.. All.Where(static row => row.Value.Rank != null).OrderBy(static row => (row.Value.Rank, row.Key)).Select(static row => row.Key)];

    /// <summary>
    /// A 1 that LoadLevelDirectly.SetUp left in the preferences could otherwise still count for the
    /// game that starts now.
    /// </summary>
    static void ForgetMenu() => Run.Current.Prefs.SetInt(StartFlags.StartGDirectly, 0);

    /// <summary>
    /// After the small button the preference is 1, written by SetUp, and isLoadAutoEntryPage is
    /// left alone; with the preference at 0 it becomes true.
    /// </summary>
    static void PlayAtOnce()
    {
        if (Run.Current.Prefs.GetInt(StartFlags.StartGDirectly) != 1) StartFlags.isLoadAutoEntryPage = true;
        // Only after the test, which needs the old value; the wish for the menu then holds for a
        // single start.
        ForgetMenu();
    }

    /// <summary>
    /// Writes all three at every start, so that values stored earlier do not carry over.
    /// </summary>
    static void RunForever()
    {
        Run.Current.Prefs.SetInt(StartFlags.IsInfinity, 1);
        Run.Current.Prefs.SetInt(StartFlags.IsFirstPersonView, 0);
        Run.Current.Prefs.SetInt(StartFlags.CityID, -1);
    }

    /// <summary>
    /// PlayGame has stored the open page just before Prepare runs, so the number written here wins.
    /// For the games page it is StartedAsGame, which QuitQuestion looks for when the back key is
    /// pressed.
    /// </summary>
    static void LeadBackTo(int page) => Run.Current.Prefs.SetInt(HubPages.LastPage, page);
}
