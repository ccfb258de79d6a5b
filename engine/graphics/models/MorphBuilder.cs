using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Collects one shape over all parts of a mesh, leaving out the corners that it doesn't move.</summary>
sealed class MorphBuilder(int name)
{
    readonly List<int> corners = [];
    readonly List<Vector3> moves = [], normals = [];

    public void Add(Vector3[] moved, Vector3[]? turned, int first)
    {
        for (var i = 0; i < moved.Length; i++)
        {
            if (moved[i].LengthSquared() < 1e-10f) continue;
            corners.Add(first + i);
            moves.Add(ModelReader.Flip(moved[i]));
            normals.Add(turned == null ? default : ModelReader.Flip(turned[i]));
        }
    }

    public Morph Build() => new(name, [.. corners], [.. moves], [.. normals]);
}
