/*
 * Gives its body a capsule, or in flat physics a hull drawn around the capsule's outline and given
 * depth.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

/// <summary>A rod with round ends, upright unless <see cref="Axis"/> says otherwise.</summary>
public sealed class CapsuleCollider : Collider
{
    const float Smallest = 0.001f;
    const int Corners = 12;

    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    /// <summary>From end to end, with both round ends.</summary>
    public float Height { get; set { field = value; Reshape(); } } = 2;

    /// <summary>The axis along which the rod lies: 0 x, 1 y, 2 z.</summary>
    public int Axis { get; set { field = value; Reshape(); } } = 1;

    internal override void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves, float depth)
    {
        TakeApart(toBody, out var scale, out var rotation);
        // An Axis outside 0 to 2 throws here; Shapes catches that, refuses the collider and leaves
        // it without shapes.
        var along = scale[Axis];
        var across = MathF.Max(scale[(Axis + 1) % 3], scale[(Axis + 2) % 3]);
        var radius = MathF.Max(Smallest, Radius * across);
        // The capsule shape stands along y. This turn acts before the object's own, as the right
        // factor of a product does.
        rotation *= Axis switch
        {
            0 => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.PI / 2),
            2 => Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2),
            _ => Quaternion.Identity,
        };
        // The shape wants the length between the round ends: height 2 and radius 0.5 leave 1. A
        // height below twice the radius leaves 0, a ball.
        var straight = MathF.Max(0, Height * along - 2 * radius);
        var at = Vector3.Transform(Offset, toBody);
        if (depth > 0)
            shapes.Add(HullCollider.Around(Outline(radius, straight), Vector3.Zero,
                Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(at), depth));
        else shapes.Add(Placed(new CapsuleShape(radius, straight), at, rotation));
    }

    /// <summary>
    /// Walks once around in 24 steps of 15 degrees. The half step at the start keeps the sine off
    /// 0, so each point moves up or down with its end.
    /// </summary>
    static Vector3[] Outline(float radius, float straight)
    {
        var points = new Vector3[2 * Corners];
        for (var i = 0; i < points.Length; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + 0.5f) * MathF.PI / Corners);
            points[i] = new(radius * cosine, radius * sine + straight / 2 * MathF.Sign(sine), 0);
        }
        return points;
    }
}
