using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>Bodies that were put into each other slide apart instead of bursting apart.</summary>
sealed class GentlePush : INarrowPhaseFilter
{
    /// <summary>Overlap that is worked off at once; it sets the speed at which bodies part.</summary>
    const float Deepest = 0.25f;

    readonly TriangleEdgeCollisionFilter edges = new();

    public bool Filter(RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        if (!edges.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration)) return false;
        if (penetration <= Deepest) return true;
        var shift = normal * ((penetration - Deepest) / 2);
        pointA -= shift;
        pointB += shift;
        penetration = Deepest;
        return true;
    }
}
