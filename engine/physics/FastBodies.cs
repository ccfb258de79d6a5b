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
            if (body.IsFast && HoldBack(body, tree, longestWay, onlyByWalls: false)) HoldBack(body, tree, longestWay, onlyByWalls: true);
    }

    /// <returns>True when what it met has taken it along: that is a new way, which may lead through a wall.</returns>
    bool HoldBack(SimulatedBody body, DynamicTree tree, float longestWay, bool onlyByWalls)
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
                var isWall = other.Body is not { Motion: Motion.Dynamic };
                if (onlyByWalls && !isWall) continue;
                var way = other.Simulated!.StepWay;
                if (otherShape is Facet facet && facet.LetsPass(body.StepWay - way)) continue;
                var moment = Sweeps.Meeting(core, body.Rigid, body.StepWay, otherShape, way);
                var counts = moment > 0 || (isWall && Sweeps.PressesOn(shape, body.StepWay, otherShape, way));
                if (counts && moment < first) (first, otherWay) = (moment, way);
            }
        }
        if (first < 1) body.HoldBack(1 - first, otherWay);
        return otherWay != Vector3.Zero;
    }
}
