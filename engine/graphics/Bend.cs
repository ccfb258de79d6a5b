using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// A curved world (vertex bend): what lies far ahead of a camera is drawn aside, by the square of its distance, so that a straight road winds
/// out of sight. Only the picture bends, with its light and shadows; physics stays straight. A long mesh needs corners all along its way.
/// </summary>
/// <param name="Offset">How far to the right and upwards things are drawn that lie <paramref name="Distance"/> beyond the start.</param>
/// <param name="Start">Up to this distance from the camera nothing bends.</param>
public readonly record struct Bend(Vector2 Offset, float Distance, float Start = 0)
{
    /// <summary>The shift one unit beyond the start.</summary>
    internal Vector2 Curvature => Distance > 0 ? Offset / (Distance * Distance) : Vector2.Zero;

    /// <summary>How far to the right and upwards something is drawn at a distance in front of the camera.</summary>
    public Vector2 At(float depth)
    {
        var beyond = MathF.Max(0, depth - Start);
        return Curvature * (beyond * beyond);
    }
}
