/*
 * Tests a ray against one side of a mesh triangle by solving for the hit's position along two
 * edges (u, v) and along the ray (lambda), all in the mesh's own space.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Playhouse.Engine.Physics;

/// <summary>A triangle whose edges count for rays too: else a ray slips through where two of them meet.</summary>
sealed class Facet(TriangleMesh mesh, int index) : TriangleShape(mesh, index)
{
    /// <summary>
    /// A share of the edges, not a length: on an edge of 50 units it reaches 0.005 beyond.
    /// </summary>
    const float Seam = 1e-4f;

    /// <summary>A triangle stops nothing that comes from behind.</summary>
    public bool LetsPass(Vector3 way) => Vector3.Dot(way, JVector.Transform(Mesh.Indices[Index].Normal, RigidBody!.Orientation).ToNumerics()) > 0;

    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda)
    {
        (normal, lambda) = (JVector.Zero, 0);
        ref readonly var corners = ref Mesh.Indices[Index];
        var a = Mesh.Vertices[corners.IndexA];
        var (ab, ac) = (Mesh.Vertices[corners.IndexB] - a, Mesh.Vertices[corners.IndexC] - a);
        var across = JVector.Cross(direction, ac);
        var slope = JVector.Dot(ab, across);
        // Zero means the ray runs parallel to the triangle, negative that it comes from behind;
        // this also keeps the divisions below from dividing by zero.
        if (slope <= 0) return false;
        var start = origin - a;
        var u = JVector.Dot(start, across) / slope;
        var turned = JVector.Cross(start, ab);
        var v = JVector.Dot(direction, turned) / slope;
        if (u < -Seam || v < -Seam || u + v > 1 + Seam) return false;
        (normal, lambda) = (corners.Normal, JVector.Dot(ac, turned) / slope);
        return lambda >= 0;
    }
}
