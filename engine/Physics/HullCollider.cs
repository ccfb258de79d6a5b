/*
 * Builds a convex shape from points, for the collider here and, through Around, for other callers
 * that have points of their own.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

/// <summary>The tightest shape without dents around some points, as of a boat or a gem.</summary>
public sealed class HullCollider(IReadOnlyList<Vector3> points) : Collider
{
    const int ManyPoints = 100;

    /// <summary>
    /// Only a new list causes a rebuild; changing points inside the old one does not.
    /// </summary>
    public IReadOnlyList<Vector3> Points { get; set { field = value; Reshape(); } } = points;

    internal override void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves) =>
        shapes.Add(Around(Points, Offset, toBody));

    internal static RigidBodyShape Around(IReadOnlyList<Vector3> points, Vector3 offset, Matrix4x4 toBody)
    {
        var placed = new Jitter2.LinearMath.JVector[points.Count];
        // The offset is added before the transform, so it scales and turns with the points.
        for (var i = 0; i < placed.Length; i++) placed[i] = Vector3.Transform(points[i] + offset, toBody).ToJitter();
        return new PointCloudShape(placed.Length > ManyPoints ? [.. ShapeHelper.SampleHull(placed.AsSpan(), 3)] : placed);
    }
}
