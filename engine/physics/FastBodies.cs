using System.Numerics;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// Continuous collision detection. A fast body whose step took it into or through something is set back to where it met it, with all its
/// speed: the next step then finds an ordinary contact, bounce and all. (The library's own way takes the speed, and the bounce with it.)
/// </summary>
sealed class FastBodies(PairFilter pairs)
{
    readonly List<IDynamicTreeProxy> near = [];

    public void HoldBack(List<SimulatedBody> bodies, DynamicTree tree)
    {
        var longestWay = 0f;
        foreach (var body in bodies) longestWay = MathF.Max(longestWay, body.StepWay.Length());
        foreach (var body in bodies)
            if (body.IsFast) HoldBack(body, tree, longestWay);
    }

    void HoldBack(SimulatedBody body, DynamicTree tree, float longestWay)
    {
        var (first, otherWay) = (1f, Vector3.Zero);
        foreach (var shape in body.Rigid.Shapes)
        {
            var collider = body.ColliderOf(shape.ShapeId);
            if (collider.IsTrigger) continue;
            var core = new Core(shape);
            near.Clear();
            tree.Query(near, Sweeps.Around(shape, body.StepWay, longestWay));
            foreach (var proxy in near)
            {
                var otherShape = (RigidBodyShape)proxy;
                var other = PhysicsWorld.ColliderOf(otherShape);
                if (ReferenceEquals(other.Simulated, body) || other.IsTrigger || !pairs.Meet(collider, other)) continue;
                var way = other.Simulated!.StepWay;
                var moment = Sweeps.Meeting(core, body.Rigid, body.StepWay, otherShape, way);
                if (moment > 0 && moment < first) (first, otherWay) = (moment, way);
            }
        }
        if (first < 1) body.HoldBack(1 - first, otherWay);
    }
}
