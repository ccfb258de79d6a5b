/*
 * Gives the physics library a sphere, rebuilt whenever the radius changes.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

public sealed class BallCollider : Collider
{
    const float Smallest = 0.001f;

    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    internal override void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves)
    {
        TakeApart(toBody, out var scale, out _);
        // A sphere can't be stretched, so the largest scale counts: radius 0.5 at scale (1, 2, 3)
        // gives 1.5.
        var radius = MathF.Max(Smallest, Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
        shapes.Add(Placed(new SphereShape(radius), Vector3.Transform(Offset, toBody), Quaternion.Identity));
    }
}
