/*
 * Builds the page as one tree of objects on a Canvas; what changes during play is left to the
 * components set here. ScoreBar sits above the bar and the stars, Clock above the dial and its
 * text, Hearts above the row of hearts. The three labels start empty, and each has a
 * canvasTextManager beside it, which is given the skin.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Games.TapGame;

/// <summary>What a player sees in front of the toys: how full the score is, how much time is left, and a heart for each life.</summary>
static class TapPage
{
    /// <summary>
    /// Hearts shows no more lives than it has children, so this is also the most that the row can
    /// show.
    /// </summary>
    const int MostHearts = 10;

    static readonly TextStyle small = new(34, Color.White) { Outline = 5, OutlineColor = 0x4A2C2A };

    public static SceneObject Make(Skin skin) => new("Page")
    {
        Components = { new Canvas() },
        Children =
        {
            new("Board") { Components = { new Place(Anchor.TopLeft, 850, 236, 205, 24), new Box(Color.White.Fade(0.6f)) { Radius = 64 } } },
            new("Score")
            {
                Components = { new Place(Anchor.TopLeft, 800, 110, 228, 34), new ScoreBar() },
                Children =
                {
                    new("Frame") { Components = { new Place(Anchor.Left, 500, 92), new Image("ui/bar_frame") { Edge = 39, EdgeScale = 1.15f } } },
                    new("Full") { Active = false, Components = { new Place(Anchor.Left, 462, 54, 19), new Image("ui/bar_fill") { Fit = Fit.Stretch, Tint = 0xFFA070 } } },
                    new("Fill") { Components = { new Place(Anchor.Left, 462, 54, 19), new Image("ui/bar_fill") { Fit = Fit.Stretch, Filled = 0 } } },
                    new("ScoreText") { Components = { new Place(Anchor.Left, 440, 60, 30), new Label("", small), new canvasTextManager(skin) } },
                    Star(0, 504), Star(1, 601), Star(2, 698),
                },
            },
            new("Clock")
            {
                Components = { new Place(Anchor.TopLeft, 116, 116, 916, 138), new Clock() },
                Children =
                {
                    new("Dial") { Components = { new Image("ui/round_cream") } },
                    new("Cake") { Components = { Place.At(0.5f, 0.49f, 88, 88), new Image("ui/round_cream") { Filling = Filling.Clockwise } } },
                    new("TimeText") { Components = { new Place(Anchor.Left, 180, 40, -196), new Label("", small) { Anchor = Anchor.Right }, new canvasTextManager(skin) } },
                },
            },
            HeartRow(),
            new("LevelText") { Components = { new Place(Anchor.TopLeft, 190, 40, 10, 186), new Label("", small), new canvasTextManager(skin) } },
        },
    };

    /// <summary>
    /// Gives an empty star and a full one at the same x. The full one starts inactive, so only the
    /// empty one is seen until the other is turned on.
    /// </summary>
    static IEnumerable<SceneObject> Star(int number, float x) =>
    [
        new("Place " + number) { Components = { new Place(Anchor.Left, 104, 104, x), new Image("ui/star_empty") } },
        new("Star " + number) { Active = false, Components = { new Place(Anchor.Left, 104, 104, x), new Image("ui/star") } },
    ];

    static SceneObject HeartRow()
    {
        var row = new SceneObject("Lives") { Components = { new Place(Anchor.TopLeft, 600, 90, 238, 152), new Hearts() } };
        // Step leaves a gap of 6 between hearts 80 wide. Ten would reach 9 * 86 + 80 = 854, beyond
        // the row's 600, which is why Hearts draws more than five together. The order of adding is
        // the order in which Hearts counts them.
        for (var i = 0; i < MostHearts; i++) row.Children.Add(new SceneObject($"lives{i + 1}") { Components = { new Place(Anchor.Left, 80, 80, i * Hearts.Step), new Image("ui/heart") } });
        return row;
    }
}
