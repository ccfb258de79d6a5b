using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A flat sheet in space that is drawn on: its first corner, and one unit to the right and one down.</summary>
public readonly record struct Sheet(Vector3 Origin, Vector3 Right, Vector3 Down)
{
    /// <summary>A sheet that stands in the world like an object: its middle is the origin, y down.</summary>
    public static Sheet In(in Matrix4x4 world) => new(world.Translation, new(world.M11, world.M12, world.M13), -new Vector3(world.M21, world.M22, world.M23));

    /// <summary>The screen in picture pixels from its top left, moved, turned and scaled.</summary>
    public static Sheet OnScreen(in Matrix3x2 placed) => new(new(placed.Translation, 0), new(placed.M11, placed.M12, 0), new(placed.M21, placed.M22, 0));

    public Vector3 At(float x, float y) => Origin + Right * x + Down * y;
    public Vector3 At(Vector2 point) => Origin + Right * point.X + Down * point.Y;

    /// <summary>The same sheet with its corner elsewhere.</summary>
    public Sheet Moved(Vector2 by) => this with { Origin = At(by) };
}
