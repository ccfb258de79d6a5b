using Jitter2.Collision;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

/// <summary>The collision matrix: which colliders push each other, and how slippery and bouncy the two are together.</summary>
sealed class PairFilter : IBroadPhaseFilter
{
    readonly int[] ignored = new int[32];

    public void Ignore(int layer, int other)
    {
        ignored[layer] |= 1 << other;
        ignored[other] |= 1 << layer;
    }

    public void Clear() => Array.Clear(ignored);

    /// <summary>A bit for each layer that the objects of a layer touch.</summary>
    public int MetBy(int layer) => ~ignored[layer];

    public bool Meet(Collider a, Collider b) => (MetBy(a.Object.Layer) & 1 << b.Object.Layer) != 0;

    /// <summary>Asked right before two shapes are compared. A new contact takes its friction from the bodies, so they get that of this pair.</summary>
    public bool Filter(IDynamicTreeProxy first, IDynamicTreeProxy second)
    {
        var (shapeA, shapeB) = ((RigidBodyShape)first, (RigidBodyShape)second);
        var (a, b) = (PhysicsWorld.ColliderOf(shapeA), PhysicsWorld.ColliderOf(shapeB));
        if (a.IsTrigger || b.IsTrigger || !Meet(a, b)) return false;
        shapeA.RigidBody!.Friction = shapeB.RigidBody!.Friction = MathF.Max(0, (a.Friction + b.Friction) / 2);
        shapeA.RigidBody.Restitution = shapeB.RigidBody.Restitution = Math.Clamp((a.Bounce + b.Bounce) / 2, 0, 1);
        return true;
    }
}
