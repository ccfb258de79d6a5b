using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Interface;

/// <summary>
/// Where an object of a canvas lies within its parent: x right, y down, in canvas units. An object without a place fills its
/// parent. The object's own position, turn and scale come on top, about the <see cref="Pivot"/>: for movement.
/// </summary>
public sealed class Place : Component
{
    public Place() { }

    /// <summary>A rectangle hung on one of nine points of the parent; x and y move it from there.</summary>
    public Place(Anchor at, float width, float height, float x = 0, float y = 0)
    {
        Anchor = at;
        Size = new(width, height);
        Offset = new(x, y);
    }

    /// <summary>Hangs the place by one of its nine points on the same point of the parent.</summary>
    public Anchor Anchor { init => Min = Max = Pivot = value.Fraction(); }

    /// <summary>Top left of the part of the parent that the place stretches with, in fractions.</summary>
    public Vector2 Min { get; set; } = new(0.5f);

    /// <summary>Bottom right of that part; where it equals <see cref="Min"/>, nothing stretches.</summary>
    public Vector2 Max { get; set; } = new(0.5f);

    /// <summary>The point of the place that hangs on the parent, and about which it turns.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    public Vector2 Offset { get; set; }

    /// <summary>Width and height; what is added to the stretched size where the place stretches.</summary>
    public Vector2 Size { get; set; }

    /// <summary>The middle stands at a point of the parent, given in fractions from its top left.</summary>
    public static Place At(float x, float y, float width, float height) =>
        new() { Min = new(x, y), Max = new(x, y), Size = new(width, height) };

    /// <summary>Stretches over the whole parent but for a margin.</summary>
    public static Place Fill(float margin = 0) => Between(0, 0, 1, 1, margin);

    /// <summary>Stretches over a part of the parent, given in fractions, but for a margin.</summary>
    public static Place Between(float left, float top, float right, float bottom, float margin = 0) =>
        new() { Min = new(left, top), Max = new(right, bottom), Size = new(-2 * margin) };

    internal void Arrange(ref Pane pane, Vector2 parent)
    {
        pane.Size = Vector2.Max(Vector2.Zero, (Max - Min) * parent + Size);
        pane.Corner = Vector2.Lerp(Min, Max, Pivot) * parent + Offset - Pivot * pane.Size;
    }
}
