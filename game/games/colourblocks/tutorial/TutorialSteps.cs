/*
 * Scripts the lessons as arrays of Step, which Tutorial plays in order. Levels 1 and 2 have
 * scripts of their own, and the later ones share a pattern of two steps around a picture. Cells
 * are numbered row by row, ten to a row, so a stroke has to agree with its move: 15 to 155 is 140
 * cells, the 14 rows of GestureDown(14). A move meets the piece where earlier moves and its fall
 * have left it, so changing one time or move shifts what comes after.
 */
using static Playhouse.Game.Games.ColourBlocks.LevelTutorialText;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What the hand shows in the levels that teach.</summary>
static class TutorialSteps
{
    /// <summary>
    /// Static fields are set in the order they are written, so these and Row must stand above the
    /// script that uses them; further down, the steps would copy them while they are still empty.
    /// </summary>
    static readonly (string, float) inside = (INSIDE_GRID, 0.5f), collect = (COLLECT_3_AND_MORE, 0.5f), equal = (EQUAL_COLORS, 1);

    /// <summary>Seconds in which a piece falls by a row: after such a breath all lies where it would have lain without.</summary>
    static readonly float Row = Levels.DelayMovement(1);

    /// <summary>Every move with its button, then a row, a column and a diagonal.</summary>
    static readonly Step[] first =
    [
        new(1, 102, 72, static grid => grid.ButtonRotate(), 0.5f) { Button = static of => of.buttonRotate, Says = "up", Texts = [(MOVE_UP, 1), inside] },
        new(2, 122, 122, static grid => grid.ButtonChangeColor(), 0.5f)
        {
            Button = static of => of.buttonChangeColor, Off = 0.1f, Says = "click", Texts = [(CLICK, 1), inside],
        },
        new(2, 127, 120, static grid => grid.GestureLeft(7), 0.5f)
        {
            Button = static of => of.buttonLeft, Breath = Row, Says = "left", Texts = [(LONG_LEFT_MOVE, 1), inside with { Item2 = 2.5f }],
        },
        new(4, 122, 129, static grid => grid.GestureRight(7), 0.5f)
        {
            Button = static of => of.buttonRight, Says = "right", Texts = [(LONG_RIGHT_MOVE, 1), inside],
        },
        new(2, 15, 155, static grid => grid.GestureDown(14), 1)
        {
            Button = static of => of.buttonDown, Says = "down", Texts = [(LONG_DOWN_MOVE, 1), inside],
        },
        new(2, 15, 155, static grid => grid.GestureDown(14), 1)
        {
            Button = static _ => null, Says = "collect", Texts = [collect, equal, (HORIZONTALLY, 0.5f)],
        },
        new(2, 125, 85, static grid => grid.ButtonRotate(), 0.75f) { Says = "equal", Texts = [collect, equal, (VERTICALLY, 0.5f)] },
        new(2, 125, 124, static grid => grid.GestureLeft(1), 0.75f),
        new(2, 125, 85, static grid => grid.ButtonRotate(), 0.75f),
        new(2, 125, 121, static grid => grid.GestureLeft(4), 0.75f)
        {
            Says = "diagonal", Texts = [collect, equal, (DIAGONALLY_RIGHT, 0.5f)],
        },
        new(2, 15, 155, static grid => grid.GestureDown(14), 0.75f),
        new(2, 125, 85, static grid => grid.ButtonRotate(), 0.5f) { Counts = [171, 172, 173] },
        new(2, 125, 122, static grid => grid.GestureLeft(3), 0.85f),
        new(1, 15, 65, static grid => grid.GestureDown(5)),
    ];

    /// <summary>
    /// Times follow the Next of the step before, or the full pause of 0.8 seconds at the start:
    /// Brick_1 is seen for 0.8 * 3.5 = 2.8 seconds, Brick_2 for 0.8 * 0.5 * 3.5 = 1.4 and Brick_3
    /// for 0.8 * 1.5 * 3.1 = 3.72. The last step has no Next, which ends the lesson.
    /// </summary>
    static readonly Step[] second =
    [
        new(0, 102, 72, static grid => grid.ButtonRotate(), 0.5f) { Picture = ("Brick_1", 3.5f, 1.5f) },
        new(1.5f, 11, 121, static grid => grid.GestureDown(11), 0.5f),
        new(1.5f, 102, 72, static grid => grid.ButtonRotate(), 0.5f) { Picture = ("Brick_2", 3.5f, 1.5f) },
        new(1.5f, 11, 121, static grid => grid.GestureDown(11), 1.5f),
        new(1.5f, 11, 151, static grid => grid.GestureDown(14)) { Picture = ("Brick_3", 3.1f, 0.75f) },
    ];

    /// <summary>
    /// Picked by level - 3, so level 3 gets TNT and level 7 RandomColor. The names have to be keys
    /// of the table in HowToShowImage.
    /// </summary>
    static readonly string[] pictures = ["TNT", "TNT-Timer", "Electric", "Ice", "RandomColor"]; // from level 3 on

    /// <summary>Seconds: as short as the pieces have time to fall where the next step finds them.</summary>
    public static float PauseOf(int level) => level == 1 ? 0.13f : 0.8f;

    /// <summary>
    /// Takes levels 1 to 7; outside them the index into pictures is out of range. Levels 1 and 2
    /// hand out the shared arrays themselves, so a caller must not change them.
    /// </summary>
    public static Step[] Of(int level) => level switch
    {
        1 => first,
        2 => second,
        _ =>
        [
            new(0, 100, 70, static grid => grid.ButtonRotate(), 0.5f) { Picture = (pictures[level - 3], 3.5f, 1.5f) },
            new(1.5f, 10, 120, static grid => grid.GestureDown(11)),
        ],
    };
}
