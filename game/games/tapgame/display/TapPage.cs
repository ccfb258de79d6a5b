/*
 * Builds the page of the tap game as one tree of objects, laid out by one of two plans. Make picks
 * the plan and passes its areas to the helpers, which turn them into Places. The numbers stay
 * empty here: ScoreBar, Clock and canvasTextManager, added to the objects, fill them in while the
 * level runs. They find their parts by name, so names such as "Fill", "Cake", "Star 0" or
 * "TimeText" must change on both sides together.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// What a player sees in front of the toys: level, score and stars, time and lives. An upright picture has them on one board above
/// the vessel, a wide one on two boards beside it.
/// </summary>
public static class TapPage
{
    /// <summary>
    /// Divides the width of the star area into steps. It is a little over 3, so that three stars
    /// fit with a small gap at the end.
    /// </summary>
    const float StarsWidth = 3.05f, ClockSize = 92;

    static readonly TextStyle plain = new(62), small = new(48);

    /// <summary>Where everything lies, from the top left of the page.</summary>
    sealed record Plan(Area[] Boards, Area Bar, Area Score, Area Stars, Area Level, Area Time, Area Lives);

    /// <summary>
    /// Areas are measured from the page and not from their board, so moving a board means moving
    /// what lies on it too.
    /// </summary>
    static readonly Plan upright = new(
        [new(216, 20, 848, 270)], Bar: new(238, 40, 520, 68), Score: new(238, 106, 520, 50), Stars: new(768, 48, 280, 92),
        Level: new(236, 164, 226, 100), Time: new(756, 164, 292, 100), Lives: new(470, 164, 270, 100));

    /// <summary>
    /// The left board holds level, time and lives, the right one score and stars.
    /// </summary>
    static readonly Plan sideways = new(
        [new(186, 26, 288, 290), new(1446, 26, 462, 266)], Bar: new(1462, 40, 430, 68), Score: new(1462, 106, 430, 50), Stars: new(1494, 154, 366, 120),
        Level: new(202, 36, 252, 84), Time: new(204, 120, 252, 90), Lives: new(200, 210, 260, 92));

    /// <summary>
    /// The lives come from the caller and become children of "Lives", so hearts in rows and a
    /// counted number both fit.
    /// </summary>
    public static SceneObject Make(Skin skin, bool wide, IEnumerable<SceneObject> lives)
    {
        var plan = wide ? sideways : upright;
        return new("Page")
        {
            Components = { new Canvas() },
            Children =
            {
                plan.Boards.Select(Board),
                Score(skin, plan),
                Text(skin, "LevelText", At(plan.Level)),
                new("Timer") { Components = { At(plan.Time) }, Children = { Clock(), Text(skin, "TimeText", Beside(ClockSize)) } },
                new("Lives") { Components = { At(plan.Lives) }, Children = { lives } },
            },
        };
    }

    /// <summary>Lives as a number, for games with many.</summary>
    public static SceneObject[] CountedLives(Skin skin) =>
    [
        new("Heart") { Components = { new Place(Anchor.Left, 76, 76, 4), new Image("ui/heart") } },
        Text(skin, "LivesText", Beside(76)),
    ];

    public static SceneObject Board(Area area) => new("Board") { Components = { At(area), new Box(Palette.Cream) { Radius = 56, Rim = 10 } } };

    /// <summary>
    /// "Full" and "Fill" share one area: ScoreBar switches "Full" on once the score passes the
    /// goal, and "Fill" then starts again from empty for the second round.
    /// </summary>
    static SceneObject Score(Skin skin, Plan plan)
    {
        var score = new SceneObject("Score")
        {
            Components = { new ScoreBar() },
            Children =
            {
                new("Frame") { Components = { At(plan.Bar), new Image("ui/bar_frame") { Edge = 39, EdgeScale = 0.87f } } },
                new("Full") { Active = false, Components = { At(plan.Bar, 14), new Image("ui/bar_fill") { Fit = Fit.Stretch, Tint = 0xFFA070 } } },
                new("Fill") { Components = { At(plan.Bar, 14), new Image("ui/bar_fill") { Fit = Fit.Stretch, Filled = 0 } } },
                Text(skin, "ScoreText", At(plan.Score), small),
            },
        };
        for (var i = 0; i < 3; i++)
        {
            // Upright, the step is 280 / 3.05, about 91.8, so the stars begin at 768, 859.8 and
            // 951.6, each a square of 92.
            var area = plan.Stars with { X = plan.Stars.X + i * plan.Stars.Width / StarsWidth, Width = plan.Stars.Height };
            score.Children.Add(new SceneObject($"Place {i}") { Components = { At(area), new Image("ui/star_empty") } });
            // Lies on the same area as its empty place and stays hidden until ScoreBar lights it.
            score.Children.Add(new SceneObject($"Star {i}") { Active = false, Components = { At(area), new Image("ui/star") } });
        }
        return score;
    }

    /// <summary>
    /// With the pivot in the middle, an offset of half its size puts its left edge at the start of
    /// the row, and the jump in Clock grows evenly to all sides.
    /// </summary>
    static SceneObject Clock() => new("Clock")
    {
        Components = { new Place(Anchor.Left, ClockSize, ClockSize) { Pivot = new(0.5f), Offset = new(ClockSize / 2, 0) }, new Clock() },
        Children =
        {
            new("Dial") { Components = { new Image("ui/round_grey") } },
            new("Cake") { Components = { Place.At(0.5f, 0.49f, 76, 76), new Image("ui/round_cream") { Filling = Filling.Clockwise } } },
        },
    };

    /// <summary>
    /// The name is more than a label: canvasTextManager reads it to choose what to write.
    /// </summary>
    static SceneObject Text(Skin skin, string name, Place place, TextStyle? style = null) => new(name)
    {
        Components = { place, new Label("", style ?? plain), new canvasTextManager(skin) },
    };

    /// <summary>The rest of a row that begins with a picture.</summary>
    static Place Beside(float picture) => new() { Min = Vector2.Zero, Max = Vector2.One, Size = new(-picture - 8, 0), Offset = new(picture / 2 + 4, 0) };

    /// <summary>
    /// Both anchors lie in one corner, so Size is the real size. The margin comes off each side:
    /// the bar of 520 by 68 with 14 leaves 492 by 40.
    /// </summary>
    static Place At(Area area, float margin = 0) =>
        new() { Min = Vector2.Zero, Max = Vector2.Zero, Offset = area.Center, Size = area.Size - new Vector2(2 * margin) };
}
