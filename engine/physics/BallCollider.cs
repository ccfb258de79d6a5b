/*
 * Gives its body a sphere, or in flat physics a cylinder along z, whose round side does the same
 * in the plane.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

public sealed class BallCollider : Collider
{
    const float Smallest = 0.001f;
    static readonly Quaternion Lying = Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);

    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    internal override void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves, float depth)
    {
        TakeApart(toBody, out var scale, out _);
        // A sphere can't be stretched, so the largest scale counts: radius 0.5 under scale (1, 2,
        // 1) becomes 1.
        var radius = MathF.Max(Smallest, Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
        var at = Vector3.Transform(Offset, toBody);
        shapes.Add(depth > 0 ? Placed(new CylinderShape(depth, radius), at, Lying) : Placed(new SphereShape(radius), at, Quaternion.Identity));
    }
}
