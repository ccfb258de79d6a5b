using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Playhouse.Engine.Physics;

/// <summary>
/// The triangles of a landscape. Their front is where the corners run clockwise.
/// On a dynamic body it acts as the hull around them.
/// </summary>
public sealed class MeshCollider(Vector3[] points, int[] triangles) : Collider
{
    internal override void Build(List<RigidBodyShape> shapes, Matrix4x4 toBody, bool moves, float depth)
    {
        if (moves)
        {
            shapes.Add(HullCollider.Around(points, Offset, toBody, depth));
            return;
        }
        var placed = new Vector3[points.Length];
        for (var i = 0; i < placed.Length; i++) placed[i] = Vector3.Transform(points[i] + Offset, toBody);
        var corners = (int[])triangles.Clone();
        if (toBody.GetDeterminant() < 0)
            for (var i = 0; i < corners.Length; i += 3) (corners[i], corners[i + 1]) = (corners[i + 1], corners[i]);
        var mesh = TriangleMesh.Create<Vector3>(placed, corners, ignoreDegenerated: true);
        for (var i = 0; i < mesh.Indices.Length; i++) shapes.Add(new Facet(mesh, i));
    }
}
