using System.Numerics;

namespace Playhouse.Engine.Interface;

/// <summary>The nine points of a rectangle that things are hung on.</summary>
public enum Anchor
{
    TopLeft, Top, TopRight,
    Left, Center, Right,
    BottomLeft, Bottom, BottomRight,
}

public static class Anchors
{
    /// <summary>The point as a part of width and height, from the top left.</summary>
    public static Vector2 Fraction(this Anchor anchor) => new((int)anchor % 3 / 2f, (int)anchor / 3 / 2f);
}
