using System.Numerics;

namespace Playhouse.Engine.Physics;

/// <summary>What a body stands on: a floor of tiles or triangles has edges that it must not stumble over.</summary>
sealed partial class SimulatedBody
{
    /// <summary>How far an edge may stand out of the ground and still belong to it.</summary>
    const float Flush = 0.015f;

    /// <summary>Nearly the same direction, and still the same side (as cosines).</summary>
    const float Same = 0.9998f, Similar = 0.5f;

    (Vector3 Point, Vector3 Up, ulong Shape)? ground, nextGround;

    /// <summary>Takes a contact with something that doesn't give way; false for an edge that lies within the ground.</summary>
    public bool StandsOn(Vector3 point, Vector3 up, ulong shape)
    {
        if (ground is { } known && Vector3.Dot(up, known.Up) is > Similar and < Same && MathF.Abs(Vector3.Dot(point - known.Point, known.Up)) < Flush)
            return false;
        var against = -Body!.GravityNow;
        var rises = nextGround is { } other ? Vector3.Dot(up - other.Up, against) : 1;
        if (rises > 0 || (rises == 0 && shape < nextGround!.Value.Shape)) nextGround = (point, up, shape); // the library asks in any order
        return true;
    }

    void TakeGround() => (ground, nextGround) = (nextGround, null);
}
