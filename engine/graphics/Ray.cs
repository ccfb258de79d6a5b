using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>A line from a point in a direction of length 1.</summary>
public readonly record struct Ray(Vector3 Start, Vector3 Direction)
{
    public Vector3 At(float distance) => Start + Direction * distance;

    /// <summary>Where the line meets a plane, given by a point of it and its direction; null when it never does.</summary>
    public Vector3? Meets(Vector3 point, Vector3 normal)
    {
        var speed = Vector3.Dot(Direction, normal);
        if (MathF.Abs(speed) < 1e-6f) return null;
        var distance = Vector3.Dot(point - Start, normal) / speed;
        return distance < 0 ? null : At(distance);
    }
}
