using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Puts a mesh together from points and other meshes.</summary>
public sealed class MeshBuilder
{
    readonly List<MeshVertex> vertices = [];
    readonly List<List<uint>> slots = [[]];

    /// <summary>Adds a corner and answers its number.</summary>
    public uint Corner(Vector3 position, Vector3 normal, Vector2 uv = default, Color? color = null)
    {
        vertices.Add(new(position, normal, uv, (color ?? Color.White).Packed));
        return (uint)vertices.Count - 1;
    }

    /// <summary>Adds a triangle; its corners run clockwise as seen from outside.</summary>
    public void Triangle(uint a, uint b, uint c, int slot = 0)
    {
        while (slots.Count <= slot) slots.Add([]);
        slots[slot].AddRange([a, b, c]);
    }

    /// <summary>Adds a copy of another mesh, moved and coloured.</summary>
    public MeshBuilder Add(Mesh mesh, Matrix4x4? place = null, Color? color = null)
    {
        var (first, matrix) = ((uint)vertices.Count, place ?? Matrix4x4.Identity);
        Matrix4x4.Invert(matrix, out var back);
        var forNormals = Matrix4x4.Transpose(back);
        foreach (var v in mesh.Vertices)
            vertices.Add(v with
            {
                Position = Vector3.Transform(v.Position, matrix),
                Normal = Vector3.Normalize(Vector3.TransformNormal(v.Normal, forNormals)),
                Color = color?.Packed ?? v.Color,
            });
        foreach (var part in mesh.Parts)
            for (var i = part.First; i < part.First + part.Count; i += 3)
                Triangle(first + mesh.Triangles[i], first + mesh.Triangles[i + 1], first + mesh.Triangles[i + 2], part.Slot);
        return this;
    }

    public Mesh Build()
    {
        var triangles = new List<uint>();
        var parts = new List<MeshPart>();
        for (var slot = 0; slot < slots.Count; slot++)
        {
            if (slots[slot].Count > 0) parts.Add(new(triangles.Count, slots[slot].Count, slot));
            triangles.AddRange(slots[slot]);
        }
        return new([.. vertices], [.. triangles], [.. parts]);
    }
}
