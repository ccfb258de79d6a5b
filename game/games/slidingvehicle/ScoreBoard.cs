/*
 * Builds the boards with the level, moves and times, and refreshes them after each update from the
 * grid and the constructor. PlayDisplay adds this component to its canvas and places there what
 * Make returns. Make has to run before the first LateUpdate, which switches the board of best
 * results that Make stores.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Tells the level's number, the moves and the time, and the best result so far.</summary>
public sealed class ScoreBoard : Component
{
    static readonly TextStyle style = KitPage.Number with { Size = 72 };

    readonly Label level = new("", style with { Size = 110 });
    readonly Label moves = new("", style), time = new("", style), bestMoves = new("", style), bestTime = new("", style);
    SceneObject best = null!;
    /// <summary>
    /// No time is negative, so the first call of Show writes its text even at zero seconds.
    /// </summary>
    int shownTime = -1, shownBest = -1;

    public SceneObject Make(bool isWide)
    {
        // In the upright picture both boards stand at the top right: the first ends at 36 + 210 =
        // 246, and the second begins at 262.
        var (now, before) = isWide
            ? (new Place(Anchor.TopLeft, 290, 200, 204, 216), new Place(Anchor.BottomLeft, 290, 200, 40, -200))
            : (new(Anchor.TopRight, 300, 210, -40, 36), new(Anchor.TopRight, 300, 210, -40, 262));
        best = Board("Best", before, ("kit/record", bestMoves), ("vehicles/clock", bestTime));
        return new("Numbers")
        {
            Children =
            {
                new("Level")
                {
                    Components = { new Place(Anchor.TopLeft, 170, 170, 214, 32), new Image("ui/round_yellow") },
                    Children = { new("Number") { Components = { Place.Fill(24), level } } },
                },
                Board("Now", now, ("vehicles/moves", moves), ("vehicles/clock", time)),
                best,
            },
        };
    }

    protected override void LateUpdate()
    {
        var grid = Grid.Instance;
        // While the constructor is enabled its own level number counts, otherwise the place of the
        // level being played.
        level.Set(Constructor.Instance.isEnabled ? Constructor.Instance.levelNumber : Constructor.Instance.Place.Level);
        moves.Set(grid.moves.Count);
        Show(time, grid.gameTimeDuration, ref shownTime);
        // Without an earlier result the whole board is hidden, and its labels are left alone.
        best.Active = grid.Best.Exists;
        if (!best.Active) return;
        bestMoves.Set(grid.Best.Moves);
        Show(bestTime, grid.Best.Seconds, ref shownBest);
    }

    /// <summary>As in 1:15. The text is made anew only when it changes.</summary>
    static void Show(Label label, float seconds, ref int shown)
    {
        // Fractions are cut off: 75.9 seconds give 1:15, and 5 give 0:05. There are no hours, so
        // 3600 give 60:00.
        var whole = (int)seconds;
        if (whole == shown) return;
        shown = whole;
        label.Text = $"{whole / 60}:{whole % 60:00}";
    }

    /// <summary>
    /// The rows share the height equally: of two, the first takes 0 to 0.5 and the second 0.5 to 1.
    /// The labels passed in become part of the tree, so LateUpdate can go on setting them through
    /// the fields.
    /// </summary>
    static SceneObject Board(string name, Place place, params (string Picture, Label Number)[] rows) => new(name)
    {
        Components = { place, new Box(Palette.Ink.Fade(0.25f)) { Radius = 50 } },
        Children =
        {
            rows.Select((row, i) => new SceneObject("Row")
            {
                Components = { Place.Between(0, i / (float)rows.Length, 1, (i + 1f) / rows.Length, 8) },
                Children =
                {
                    new("Picture") { Components = { new Place(Anchor.Left, 88, 88, 12), new Image(row.Picture) } },
                    new("Number") { Components = { Place.Between(0.36f, 0, 1, 1), row.Number } },
                },
            }),
        },
    };
}
