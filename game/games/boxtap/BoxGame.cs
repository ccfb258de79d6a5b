/*
 * Holds the two fixed descriptions from which the box game is set up: Kit for the frame around it,
 * with titles, music and flow, and Rules for the play itself. BoxTapScenes takes the scene list
 * from Kit, Kit makes a BoxScene when play begins, and BoxScene passes Rules to its base.
 */
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.BoxTap;

/// <summary>Boxes with faces tumble into a crate, and bombs, presents and hungry monsters among them. The first levels teach one thing each.</summary>
public static class BoxGame
{
    /// <summary>
    /// Static fields are set in the order they are written, so Rules is still null while Kit is
    /// being made. Play is therefore a function: BoxScene reads Rules only when it is called.
    /// </summary>
    public static readonly KitGame Kit = new("PokeCrate")
    {
        Groups = Group.Seasons,
        Play = static () => new BoxScene(),
        Title = "boxtap/title", Banner = "Tumble Boxes", Theme = new("boxes"),
        Toys = ["boxtap/toy_a", "boxtap/toy_b"],
        MenuMusic = "music/menu_1", PlayMusic = "music/play_0",
        StartsPlaying = true, GoesOnAfter = 6.5f, LevelsWithoutBreak = 4, BreakBeforeReload = true, SkipsLessons = true,
        HasLevelsOnEntryPage = true, NextCountsAsReturn = true, LeavesSpotsAlone = true, QuitRules = QuitRules.Boxes,
        LastShow = new("Container", MostSeconds: 4),
    };

    /// <summary>
    /// The functions ease the beginning: a wrong touch is free up to level 20 of group 1 and costs
    /// 50 from level 21, and lives go from 10 to 7 in groups 2 to 5, then to 3.
    /// </summary>
    public static readonly Skin Rules = new()
    {
        Kit = static () => Kit,
        Art = new("crate", Bits: "tapgame/crumb", Lamps: 0xFFD45E),
        DropHeight = 7.3f,
        Awards =
        [
            new(3, 30, "effects/combo_3"), new(4, 50, "effects/combo_4"), new(5, 100, "effects/combo_5"), new(6, 150, "effects/combo_6"),
            new(7, 150, "effects/combo_7"), new(8, 300, "effects/combo_8"), new(10, 500, "effects/combo_10"),
        ],
        ComboShare = static streak => streak - 1,
        WrongTouchCost = static (group, level) => group == 1 && level <= 20 ? 0 : 50,
        KindOf = Boxes.KindOf,
        ReachOf = Boxes.Reach,
        Goals = new(
            (2, new(30, 30)), (3, new(50, 30)), (6, new(30, 30)), (10, new(50, 30)), (24, new(100, 30)), (60, new(250, 30)),
            (89, new(700)), (119, new(750)), (int.MaxValue, new(800))),
        Lives = static group => group == 1 ? 10 : group <= 5 ? 7 : 3,
        Spares = static (_, _) => false,
        LeastStars = static (group, level) => group == 1 && level <= 3 ? 3 : 1,
        ShowsPlainScore = true,
        Ending = new() { WinPause = 0.5f, AfterWin = 0.8f, AfterLoss = 2.5f, ClearEvery = 0.5f, ClearsAll = true, WinCountUp = 5, LossCountUp = 0 },
    };
}
