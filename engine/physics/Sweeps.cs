using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>Looking back along the straight way on which shapes came to where they are.</summary>
static class Sweeps
{
    /// <summary>The middle of a shape, as a part of its size.</summary>
    const float Heart = 0.01f;

    /// <summary>The box around all places that a shape has passed, and a margin.</summary>
    public static JBoundingBox Around(RigidBodyShape shape, Vector3 way, float margin)
    {
        var (min, max) = (shape.WorldBoundingBox.Min.ToNumerics(), shape.WorldBoundingBox.Max.ToNumerics());
        return new((Vector3.Min(min, min - way) - new Vector3(margin)).ToJitter(), (Vector3.Max(max, max - way) + new Vector3(margin)).ToJitter());
    }

    /// <summary>The time of impact: the part of their ways after which the two met; 0 when they touched from the start, more than 1 when never.</summary>
    public static float Meeting<T>(in T form, RigidBody body, Vector3 way, RigidBodyShape other, Vector3 otherWay) where T : ISupportMappable
    {
        var (back, otherBack) = (way.ToJitter(), otherWay.ToJitter());
        var met = NarrowPhase.Sweep(form, other, body.Orientation, other.RigidBody!.Orientation, body.Position - back, other.RigidBody.Position - otherBack,
            back, otherBack, out _, out _, out _, out var moment);
        return met ? moment : float.PositiveInfinity;
    }

    /// <summary>Whether a shape that began its way sunk into another has gone so much deeper that its middle met it.</summary>
    public static bool PressesOn(RigidBodyShape shape, Vector3 way, RigidBodyShape other, Vector3 otherWay) =>
        Meeting(new Core(shape, Heart), shape.RigidBody!, way, other, otherWay) is > 0 and <= 1;
}
