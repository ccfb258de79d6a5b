using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Some triangles of a mesh that share one material.</summary>
/// <param name="First">First corner in the mesh's triangles.</param>
/// <param name="Slot">Which of the visual's materials covers it.</param>
public readonly record struct MeshPart(int First, int Count, int Slot);

/// <summary>The form of a solid thing. It never changes and may be shared by any number of visuals.</summary>
public sealed class Mesh
{
    Corners? corners;
    GpuMesh? onCard;
    Gpu? card;

    public Mesh(MeshVertex[] vertices, uint[] triangles, MeshPart[]? parts = null) : this(vertices, triangles, parts, []) { }

    /// <param name="bones">For each corner; none without a skeleton.</param>
    internal Mesh(MeshVertex[] vertices, uint[] triangles, MeshPart[]? parts, BoneShares[] bones)
    {
        corners = new(vertices, triangles, bones);
        CornerCount = vertices.Length;
        Parts = parts ?? [new(0, triangles.Length, 0)];
        (Least, Most) = Measure(vertices);
        Bounds = Sphere.Around(Least, Most);
    }

    public MeshVertex[] Vertices => Held.Vertices;

    /// <summary>Three corners each; clockwise as seen from outside.</summary>
    public uint[] Triangles => Held.Triangles;

    internal int CornerCount { get; }

    /// <summary>Nobody reads its corners once the card has them: they leave memory then.</summary>
    public bool IsOnlySeen { get; init; }

    /// <summary>Makes the same mesh once more. With it the corners leave memory too, until somebody reads them.</summary>
    internal Func<Mesh>? Again { get; set; }

    public MeshPart[] Parts { get; }

    /// <summary>The lowest corner of the box around it.</summary>
    public Vector3 Least { get; }

    /// <summary>The highest corner of the box around it.</summary>
    public Vector3 Most { get; }

    public Sphere Bounds { get; }

    /// <summary>A ground without thickness, which throws no shadow.</summary>
    internal bool IsFloor => Most.Y - Least.Y < 1e-4f;

    internal GpuMesh OnCard(Gpu gpu)
    {
        if (onCard != null && ReferenceEquals(card, gpu)) return onCard;
        card = gpu;
        onCard = new(gpu, MeshVertex.Layout);
        onCard.SetVertices<MeshVertex>(Vertices);
        if (Held.Bones.Length > 0) onCard.AddVertices<BoneShares>(Held.Bones, BoneShares.Layout);
        onCard.SetTriangles(Triangles);
        gpu.SentCorners += CornerCount;
        LetGo();
        return onCard;
    }

    /// <summary>Somebody reads its corners during play: they stay in memory.</summary>
    public void StayReadable() => (_, Again) = (Held, null);

    /// <summary>What the card has need not be in memory, if it is known where it comes from.</summary>
    internal void LetGo()
    {
        if (onCard != null && (IsOnlySeen || Again != null)) corners = null;
    }

    /// <summary>Its corners come back from another that was made like it.</summary>
    internal void TakeBack(Mesh same) => corners ??= same.corners;

    Corners Held => corners ??= Again?.Invoke().Held ?? throw Gone();

    static InvalidOperationException Gone() => new($"The corners of a mesh that {nameof(IsOnlySeen)} have left memory.");

    static (Vector3, Vector3) Measure(MeshVertex[] vertices)
    {
        if (vertices.Length == 0) return default;
        Vector3 least = new(float.MaxValue), most = new(float.MinValue);
        foreach (ref readonly var vertex in vertices.AsSpan())
            (least, most) = (Vector3.Min(least, vertex.Position), Vector3.Max(most, vertex.Position));
        return (least, most);
    }

    sealed record Corners(MeshVertex[] Vertices, uint[] Triangles, BoneShares[] Bones);
}
