/*
 * Gives its body one box, scaled and turned as its object is within the body.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

public sealed class BoxCollider : Collider
{
    const float Thinnest = 0.001f;

    public Vector3 Size { get; set { field = value; Reshape(); } } = Vector3.One;

    internal override void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves, float depth)
    {
        TakeApart(toBody, out var scale, out var rotation);
        // Negative sizes are mirrored and zero becomes 0.001, so each side stays positive; a flat
        // box then takes its z from depth alone.
        var size = Vector3.Max(Vector3.Abs(Size * scale), new(Thinnest));
        if (depth > 0) size.Z = depth;
        shapes.Add(Placed(new BoxShape(size.ToJitter()), Vector3.Transform(Offset, toBody), rotation));
    }
}
