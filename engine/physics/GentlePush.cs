using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>
/// Makes contacts kind: what was put into each other slides apart instead of bursting apart, and what rolls over
/// a floor of many pieces does not stumble over their seams.
/// </summary>
sealed class GentlePush : INarrowPhaseFilter
{
    /// <summary>Overlap that is worked off at once; it sets the speed at which bodies part.</summary>
    const float Deepest = 0.25f;

    const float Trace = 1e-4f;

    readonly TriangleEdgeCollisionFilter edges = new();

    public bool Filter(RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        var (a, b) = (shapeA.RigidBody!, shapeB.RigidBody!);
        if (IsSeam(a, shapeB, pointB, -normal) || IsSeam(b, shapeA, pointA, normal)) return false;
        if (!edges.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration)) return false;
        // A trace of depth in a flat contact becomes endless friction between bodies that cannot move there.
        if (MathF.Abs(normal.Z) < Trace) normal.Z = 0;
        if (penetration <= Deepest) return true;
        var shift = normal * ((penetration - Deepest) / 2);
        pointA -= shift;
        pointB += shift;
        penetration = Deepest;
        return true;
    }

    static bool IsSeam(RigidBody moving, RigidBodyShape ground, JVector point, JVector up) =>
        moving.MotionType == MotionType.Dynamic && ground.RigidBody!.MotionType != MotionType.Dynamic
        && !((SimulatedBody)moving.Tag!).StandsOn(point.ToNumerics(), up.ToNumerics(), ground.ShapeId);
}
