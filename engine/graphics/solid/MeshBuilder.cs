using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Puts a mesh together from points and other meshes.</summary>
public sealed class MeshBuilder
{
    readonly Growing<MeshVertex> vertices = new();
    readonly List<Growing<uint>> slots = [new()];

    /// <summary>Adds a corner and answers its number.</summary>
    public uint Corner(Vector3 position, Vector3 normal, Vector2 uv = default, Color? color = null)
    {
        vertices.Add(new(position, normal, uv, (color ?? Color.White).Packed));
        return (uint)vertices.Count - 1;
    }

    /// <summary>Adds a triangle; its corners run clockwise as seen from outside.</summary>
    public void Triangle(uint a, uint b, uint c, int slot = 0)
    {
        while (slots.Count <= slot) slots.Add(new());
        var corners = slots[slot].More(3);
        (corners[0], corners[1], corners[2]) = (a, b, c);
    }

    /// <summary>Adds a copy of another mesh, moved and coloured.</summary>
    public MeshBuilder Add(Mesh mesh, Matrix4x4? place = null, Color? color = null)
    {
        var (first, matrix) = ((uint)vertices.Count, place ?? Matrix4x4.Identity);
        Matrix4x4.Invert(matrix, out var back);
        var forNormals = Matrix4x4.Transpose(back);
        var corners = mesh.Vertices;
        var copies = vertices.More(corners.Length);
        for (var i = 0; i < copies.Length; i++)
        {
            ref readonly var corner = ref corners[i];
            copies[i] = corner with
            {
                Position = Vector3.Transform(corner.Position, matrix),
                Normal = Vector3.Normalize(Vector3.TransformNormal(corner.Normal, forNormals)),
                Color = color?.Packed ?? corner.Color,
            };
        }
        var triangles = mesh.Triangles;
        foreach (var part in mesh.Parts)
            for (var i = part.First; i < part.First + part.Count; i += 3)
                Triangle(first + triangles[i], first + triangles[i + 1], first + triangles[i + 2], part.Slot);
        return this;
    }

    /// <summary>Ends the work: the builder is empty afterwards.</summary>
    /// <param name="isOnlySeen"><see cref="Mesh.IsOnlySeen"/>: for landscapes, which are large.</param>
    public Mesh Build(bool isOnlySeen = false)
    {
        var (corners, triangles) = (new MeshVertex[vertices.Count], new uint[slots.Sum(static s => s.Count)]);
        var parts = new List<MeshPart>();
        vertices.MoveTo(corners);
        var first = 0;
        for (var slot = 0; slot < slots.Count; slot++)
        {
            var count = slots[slot].Count;
            if (count > 0) parts.Add(new(first, count, slot));
            slots[slot].MoveTo(triangles.AsSpan(first));
            first += count;
        }
        return new(corners, triangles, [.. parts]) { IsOnlySeen = isOnlySeen };
    }
}
