using System.Collections.Immutable;

namespace Playhouse.Game.Hub;

/// <summary>All games that the hub can start. Page buttons, preferences and other games know them by their numbers.</summary>
public static class GameTable
{
    public const int AirHockey = 1, Dots = 3, FindFace = 5, Fruit = 6, Gems = 7, Parking = 10, Boxes = 17;
    public const int Painting = 28, Island = 31, Runner = 32, GamesPage = 33, SecondBoard = 34;

    /// <summary>By number: the scene that begins the game, and its picture in content/pictures/games.</summary>
    public static readonly ImmutableArray<(string Scene, string Picture)> All =
    [
        ("2048", "number_friends"),
        ("Air Hockey", "air_hockey"),
        ("Rovuzo Zazarere Start", "forest"),
        ("CD_Main", "dots"),
        ("Rore Zazid Start", "darts"),
        ("FindFace", "find_face"),
        ("Vuved Arere", "fruit"),
        ("Zeru Zozer", "gems"),
        ("LumaBrix_Game", "colour_blocks"),
        ("Radided Azir", "traffic"),
        ("InApp_Entry_Page", "parking"),
        ("Bix Bounce", "bounce"),
        ("Main Menu SCN", "space_shooter"),
        ("Propeller Bix", "jetpack"),
        ("Pemmo Cross", "road"),
        ("Rotator", "rotator"),
        ("Sliding Puzzle", "sliding_puzzle"),
        ("PokeCrate_InApp_Entry_Page", "boxes"),
        ("PokeSweet_InApp_Entry_Page", "candy"),
        ("PokeFluff_InApp_Entry_Page", "fluffies"),
        ("PokeGuppy_InApp_Entry_Page", "fish"),
        ("PokeChatter_InApp_Entry_Page", "chatter"),
        ("PokeSaucer_InApp_Entry_Page", "saucers"),
        ("Zuved Aravu", "space_racer"),
        ("Pairs", "pairs"),
        ("2048 Colour", "colour_friends"),
        ("Vivazazu Dariv", "squirrel"),
        ("Boat Race", "boats"),
        ("PaintScene", "painting"),
        ("BasketGame_0", "basketball"),
        ("ReactionGame", "reaction"),
        ("Island", "island"),
        ("Game", "runner"),
        ("Page_Games", "games"),
        ("Page_SBoard", "sound_board"),
    ];

    /// <summary>The order on the games page: what small children love most stands first. The page does not offer itself.</summary>
    public static readonly ImmutableArray<int> BestFirst =
    [
        Boxes, Runner, Painting, Fruit, 24, AirHockey, 18, 0, 27, 29, 20, Island, Parking, 13, FindFace, 2, 30, 9, 26, Dots,
        Gems, 19, 11, 23, 8, 14, 25, 16, 22, 4, 15, 21, 12, SecondBoard,
    ];
}
