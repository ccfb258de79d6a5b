using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A row of tiles that is longer than its window: an arrow at either end pushes it, while there is more on that side.</summary>
public sealed class ScrollBackAndForwerd : Component
{
    const float Step = 0.1f, Speed = 0.5f; // of the whole way: a press, and a second of holding

    public required ScrollView SRec;

    /// <summary>To the tiles on the left, and to those on the right.</summary>
    public required Button LeftButton, RightButton;

    public void Scroll(float part) => SRec.Offset = Math.Clamp(SRec.Offset + part * SRec.Most, 0, SRec.Most);

    protected override void Update()
    {
        var held = (RightButton.Held ? 1 : 0) - (LeftButton.Held ? 1 : 0);
        if (held != 0)
        {
            Scroll(held * Speed * Time.RealDelta);
            return;
        }
        LeftButton.Object.Active = SRec.Offset > 1;
        RightButton.Object.Active = SRec.Offset < SRec.Most - 1;
    }

    /// <param name="place">Of the row with its arrows.</param>
    public static SceneObject Make(Place place, IEnumerable<SceneObject> tiles, Vector2 cell)
    {
        const float arrow = 130, gap = 24;
        var row = new ScrollBackAndForwerd { SRec = new ScrollView { Horizontal = true, Margin = gap }, LeftButton = new(), RightButton = new() };
        row.LeftButton.Pressed = () => row.Scroll(-Step);
        row.RightButton.Pressed = () => row.Scroll(Step);
        var list = new SceneObject("List") { Components = { Place.Fill(), row.SRec } };
        list.Get<Place>().Size = new(-2 * (arrow + 10), 0);
        var x = gap;
        foreach (var tile in tiles)
        {
            tile.Components.Add(new Place(Anchor.Left, cell.X, cell.Y, x));
            list.Children.Add(tile);
            x += cell.X + gap;
        }
        return new("Row")
        {
            Components = { place, row },
            Children =
            {
                list,
                new("To the left") { Components = { new Place(Anchor.Left, arrow, arrow), new Image("ui/previous"), row.LeftButton } },
                new("To the right") { Components = { new Place(Anchor.Right, arrow, arrow), new Image("ui/next"), row.RightButton } },
            },
        };
    }
}
