using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

/// <summary>A convex hull: the tightest shape without dents around some points, as of a boat or a gem.</summary>
public sealed class HullCollider(IReadOnlyList<Vector3> points) : Collider
{
    const int ManyPoints = 100;
    const int Directions = 3; // how finely a large hull is sampled

    /// <param name="model">A file of the models folder.</param>
    /// <param name="node">Only what hangs on this node of it, seen from there.</param>
    public HullCollider(string model, string? node = null) : this(Outermost(ModelPoints.Of(model, node))) { }

    internal override void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves, float depth) =>
        shapes.Add(Around(points, Offset, toBody, depth));

    internal static RigidBodyShape Around(IReadOnlyList<Vector3> points, Vector3 offset, Matrix4x4 toBody, float depth)
    {
        var placed = new Jitter2.LinearMath.JVector[points.Count];
        for (var i = 0; i < placed.Length; i++) placed[i] = Vector3.Transform(points[i] + offset, toBody).ToJitter();
        if (depth > 0) placed = [.. placed.Select(p => p with { Z = -depth / 2 }), .. placed.Select(p => p with { Z = depth / 2 })];
        return new PointCloudShape(placed.Length > ManyPoints ? [.. ShapeHelper.SampleHull(placed.AsSpan(), Directions)] : placed);
    }

    /// <summary>Most points of a model lie within its hull. Sorted out now, they cost nothing when the collider is switched on.</summary>
    static Vector3[] Outermost(Vector3[] points) =>
        points.Length <= ManyPoints ? points
        : [.. ShapeHelper.SampleHull([.. points.Select(static p => p.ToJitter())], Directions).Select(static p => p.ToNumerics())];
}
