/*
 * Fills three lists in step, one entry for each moved corner, while Add runs once per primitive;
 * Build then copies them into a Morph.
 */
using System.Numerics;
using SharpGLTF.Schema2;

namespace Playhouse.Engine.Graphics;

/// <summary>Collects one shape over all parts of a mesh, leaving out the corners that it doesn't move.</summary>
sealed class MorphBuilder(int name)
{
    readonly List<int> corners = [];
    readonly List<Vector3> moves = [], normals = [];

    public void Add(IReadOnlyDictionary<string, Accessor> shape, int first)
    {
        if (!shape.TryGetValue("POSITION", out var positions)) return;
        var moved = positions.AsVector3Array();
        var turned = shape.TryGetValue("NORMAL", out var found) ? found.AsVector3Array() : null;
        for (var i = 0; i < moved.Count; i++)
        {
            // Compares the squared length: moves shorter than 0.00001 are dropped, along with any
            // change of their normal.
            if (moved[i].LengthSquared() < 1e-10f) continue;
            // Counts from the start of the whole mesh, not of the primitive.
            corners.Add(first + i);
            moves.Add(ModelReader.Flip(moved[i]));
            normals.Add(turned == null ? default : ModelReader.Flip(turned[i]));
        }
    }

    public Morph Build() => new(name, [.. corners], [.. moves], [.. normals]);
}
