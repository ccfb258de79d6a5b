/*
 * Builds the picture cards that explain the game, keyed by the tip they belong to. Card makes
 * pages with an FDGPause, which the tick button or the space key resumes; Stars makes the streak's
 * card, which has no pause and removes itself. Picture lays items out on a grid counted from the
 * upper left, and Shifted then moves them so that the grid is centred on its panel.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Explains the game in pictures. The game waits meanwhile, but for the stars of a streak.</summary>
static class TipCards
{
    const int Depth = 115;
    const float Cell = 230, Near = 150; // canvas units
    const float StarsTime = 1.8f; // seconds

    /// <summary>
    /// Rows 0 and 1 hold the pairs; a fraction such as 0.52 puts a small mark between them.
    /// </summary>
    public static Dictionary<string, SceneObject> All() => new()
    {
        [Tips.Start] = Card("Who eats what", ToyAnimal.Kinds.Length,
        [
            .. ToyAnimal.Kinds.Select(static (animal, kind) => Picture($"forest/{animal}", kind, 0)),
            .. Food.Kinds.Select(static (food, kind) => Picture($"forest/{food}", kind, 1)),
            .. Food.Kinds.Select(static (_, kind) => Picture("ui/heart", kind, 0.52f, 0.34f)),
        ]),
        [Tips.Streak] = Stars(),
        [Tips.Miss] = Card("Not this one", 2,
        [
            Picture("forest/bunny", 0, 0), Picture("forest/fish", 0, 1), Picture("ui/close", 0, 0.55f, 0.5f),
            Picture("forest/cat", 1, 0), Picture("forest/fish", 1, 1), Picture("ui/tick", 1, 0.55f, 0.5f),
        ]),
        [Tips.Lose] = Card("Feed them before they are here", 2,
        [
            Picture("forest/monkey", 0, 0, 0.7f), Picture("forest/banana", 0, 1), Picture("ui/tick", 0, 0.5f, 0.45f),
            Picture("forest/monkey", 1, 0, 1.1f), Picture("kit/oops", 1, 1, 1.1f), Picture("ui/close", 1, 0.5f, 0.45f),
        ]),
    };

    /// <summary>
    /// The number of columns must fit the content, as width and centring follow from it: two
    /// columns make a panel 681 wide, three make 911.
    /// </summary>
    static SceneObject Card(string name, int columns, SceneObject[] content)
    {
        // One instance is shared: the button resumes the very pause that sits on the page.
        var pause = new FDGPause();
        var panel = new SceneObject("Panel")
        {
            Components =
            {
                new Place(Anchor.Center, (columns + 0.7f) * Cell + 60, 2.75f * Cell, 0, -60),
                new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.4f },
                new PopIn(),
            },
        };
        foreach (var item in content) panel.Children.Add(Shifted(item, columns));
        var resume = new Button(pause.Resume) { Key = Engine.Input.Key.Space, Reach = Near };
        SceneObject tick = new PictureButton("Go on", "ui/tick", new Place(Anchor.Bottom, 220, 220, 0, 90), resume); // copies of the page hold a plain object
        panel.Children.Add(tick);
        return new(name)
        {
            Components = { new Canvas { Depth = Depth }, PageVeil.Make(), pause },
            Children = { panel, new("Hand") { Components = { new PointingHand(() => tick) } } },
        };
    }

    /// <param name="row">0 is the upper one.</param>
    static SceneObject Picture(string picture, int column, float row, float size = 0.9f) => new("Picture")
    {
        Components =
        {
            new Place(Anchor.Center, Cell * size, Cell * size, column * Cell, row * Cell),
            new Image(picture),
            new PopIn { Delay = 0.12f * (column + row) },
        },
    };

    /// <summary>Each is larger than the last, as is the prize for each animal in a row. They come and go while the game goes on.</summary>
    static SceneObject Stars()
    {
        var stars = new SceneObject("One after the other") { Components = { new Canvas { TakesTouches = false }, new RemoveAfterTime(StarsTime) } };
        for (var i = 0; i < 3; i++)
        {
            // The sizes are 115, 184 and 253. Because they grow to the right, the row starts at
            // -1.1 cells instead of -1, which brings its outer edges nearer to an even distance
            // from the middle.
            var place = new Place(Anchor.Center, Cell * (0.5f + 0.3f * i), Cell * (0.5f + 0.3f * i), (i - 1.1f) * Cell, -Cell);
            var entry = new PopIn { Delay = 0.2f * i };
            // However late a star came, all are told to leave at the same moment, two leave times
            // before the canvas is removed, so that the exit can finish.
            stars.Children.Add(new("Star") { Components = { place, new Image("ui/star"), entry, new Leaves(entry, StarsTime - 2 * PopIn.LeaveTime) } });
        }
        return stars;
    }

    /// <summary>The first column stands left, so that all are in the middle.</summary>
    static SceneObject Shifted(SceneObject item, int columns)
    {
        // Two columns move left by 115 and end at -115 and 115; three move by 230 and end at -230,
        // 0 and 230. The item itself is changed, so shift it only once.
        item.Get<Place>().Offset -= new System.Numerics.Vector2((columns - 1) * Cell / 2, 0.62f * Cell);
        return item;
    }
}
