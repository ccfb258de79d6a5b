/*
 * Describes a rectangle by corner and size, as Camera does its viewport.
 */
using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>An upright rectangle: its first corner and its size.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public static readonly Area Whole = new(0, 0, 1, 1);

    public Vector2 Corner => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => Corner + Size / 2;

    /// <summary>
    /// The far edges are left out: Whole contains (0, 0) but not (1, 1).
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= X && point.Y >= Y && point.X < X + Width && point.Y < Y + Height;
}
