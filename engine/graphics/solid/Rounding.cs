using System.Numerics;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Gives what is lit as round a round outline: an edge that should be a bow gets a corner in its middle, on the circle that its neighbours and the light
/// at its ends tell of. Both sides of an edge get the same place, so that nothing gapes.
/// The meshes of a scene take turns, so that these long lists are in memory once.
/// </summary>
sealed class Rounding
{
    /// <summary>A second round, which would quadruple the triangles again, is for bows that are so much higher.</summary>
    const float Second = 3;

    /// <summary>Where two sides meet more sharply, the light shows a rim (a cosine).</summary>
    const float Rim = 0.97f;

    /// <summary>A line that turns more at a corner ends there; the rim of something flat ends sooner, as a star's (cosines).</summary>
    const float MostTurn = 0.45f, MostTurnOfRim = 0.75f;

    /// <summary>An edge that the light leaves more than this was not meant as a bow (a cosine).</summary>
    const float MostBent = 0.6f;

    /// <summary>A line's next edge tells how it bends, unless one of both is so much longer: the long one is straight.</summary>
    const float Longer = 2.2f;

    readonly List<MeshVertex> vertices = [];
    readonly Dictionary<Vector3, int> places = [];
    readonly List<Edge> edges = [];
    readonly Dictionary<ulong, int> numbers = [];
    readonly List<uint> divided = [];
    long lastTurn;
    float leastBow;
    int[] points = [], firstAt = [], edgesAt = [];

    /// <summary>What it does beside the main thread.</summary>
    public Task Work { get; set; } = Task.CompletedTask;

    /// <summary>Meshes take turns: one a picture, one at work, and none while a scene comes or goes.</summary>
    public bool HasTurn(long picture)
    {
        if (picture == lastTurn || !Work.IsCompleted || Run.Current.Scenes.IsChanging) return false;
        lastTurn = picture;
        return true;
    }

    /// <summary>The same mesh with a corner in all bows of this height and more; null if it has none.</summary>
    public Mesh? Find(MeshVertex[] given, uint[] triangles, MeshPart[] parts, float leastBow)
    {
        this.leastBow = leastBow;
        vertices.Clear();
        vertices.AddRange(given);
        uint[][] made = [.. parts.Select(p => triangles.AsSpan(p.First, p.Count).ToArray())];
        if (!Split(made)) return null;
        this.leastBow *= Second;
        Split(made);
        var first = 0;
        var newParts = new MeshPart[parts.Length];
        for (var i = 0; i < parts.Length; first += made[i++].Length) newParts[i] = new(first, made[i].Length, parts[i].Slot);
        return new([.. vertices], made.Length == 1 ? made[0] : [.. made.SelectMany(static t => t)], newParts) { IsOnlySeen = true };
    }

    /// <summary>False when no edge is a bow any more.</summary>
    bool Split(uint[][] parts)
    {
        Weld();
        edges.Clear();
        numbers.Clear();
        var likely = parts.Sum(static p => p.Length) / 2; // each edge has two triangles
        edges.EnsureCapacity(likely);
        numbers.EnsureCapacity(likely);
        var ofSides = parts.Select(FindEdges).ToArray();
        FindNeighbours();
        var any = false;
        for (var i = 0; i < edges.Count; i++) any |= Bend(i);
        if (!any) return false;
        for (var i = 0; i < parts.Length; i++) parts[i] = Divide(parts[i], ofSides[i]);
        return true;
    }

    /// <summary>For each corner the first one at its place.</summary>
    void Weld()
    {
        places.Clear();
        points = new int[vertices.Count];
        for (var i = 0; i < points.Length; i++)
        {
            ref var known = ref CollectionsMarshal.GetValueRefOrAddDefault(places, vertices[i].Position, out var isKnown);
            if (!isKnown) known = i;
            points[i] = known;
        }
    }

    /// <summary>The number of the edge on each side of each triangle.</summary>
    int[] FindEdges(uint[] corners)
    {
        var sides = new int[corners.Length];
        for (var i = 0; i < corners.Length; i++) sides[i] = FindEdge(corners[i], corners[i % 3 == 2 ? i - 2 : i + 1]);
        return sides;
    }

    int FindEdge(uint a, uint b)
    {
        if (points[a] == points[b]) return -1;
        if (points[a] > points[b]) (a, b) = (b, a);
        ref var number = ref CollectionsMarshal.GetValueRefOrAddDefault(numbers, (ulong)points[a] << 32 | (uint)points[b], out var isKnown);
        if (!isKnown)
        {
            number = edges.Count;
            var way = vertices[(int)b].Position - vertices[(int)a].Position;
            edges.Add(new() { A = a, B = b, OtherA = a, OtherB = b, Faces = 1, Length = way.Length(), Way = Vector3.Normalize(way) });
            return number;
        }
        ref var edge = ref CollectionsMarshal.AsSpan(edges)[number];
        if (edge.Faces++ == 1) (edge.OtherA, edge.OtherB) = (a, b);
        return number;
    }

    /// <summary>The edges that meet at each point.</summary>
    void FindNeighbours()
    {
        (firstAt, edgesAt) = (new int[points.Length + 1], new int[edges.Count * 2]);
        foreach (var edge in edges)
        {
            firstAt[points[edge.A]]++;
            firstAt[points[edge.B]]++;
        }
        for (int i = 0, sum = 0; i < firstAt.Length; i++) firstAt[i] = sum += firstAt[i];
        for (var i = 0; i < edges.Count; i++)
        {
            edgesAt[--firstAt[points[edges[i].A]]] = i;
            edgesAt[--firstAt[points[edges[i].B]]] = i;
        }
    }

    /// <summary>Gives an edge its new corner; false if it stays straight.</summary>
    bool Bend(int number)
    {
        ref var edge = ref CollectionsMarshal.AsSpan(edges)[number];
        if (edge.Faces > 2 || edge.Length < 3 * leastBow) return false;
        var (a, b, c, d) = (vertices[(int)edge.A], vertices[(int)edge.B], vertices[(int)edge.OtherA], vertices[(int)edge.OtherB]);
        if (!Leaves(number, points[edge.A], edge.Way, a.Normal, c.Normal, out var first)) return false;
        if (!Leaves(number, points[edge.B], -edge.Way, b.Normal, d.Normal, out var last)) return false;
        var bow = (first + last) * edge.Length / 4;
        if (bow.LengthSquared() < leastBow * leastBow) return false;
        edge.Middle = Add(a, b, bow);
        edge.OtherMiddle = (edge.OtherA, edge.OtherB) == (edge.A, edge.B) ? edge.Middle : Add(c, d, bow);
        return true;
    }

    /// <summary>How the surface leaves an edge's straight way at one end: half the height of a circle's bow, in halves of the edge.</summary>
    bool Leaves(int number, int point, Vector3 way, Vector3 normal, Vector3 other, out Vector3 aside)
    {
        aside = default;
        var isFlat = edges[number].Faces == 2 && MathF.Abs(Vector3.Dot(way, normal)) < 0.01f && MathF.Abs(Vector3.Dot(way, other)) < 0.01f;
        if (!LeadsOn(number, point, way, out var along)) return true;
        if (Vector3.Dot(normal, other) > Rim)
        {
            if (isFlat) return true;
            normal = Vector3.Normalize(normal + other);
            along -= normal * Vector3.Dot(along, normal);
        }
        else
        {
            var rim = Vector3.Normalize(Vector3.Cross(normal, other));
            if (MathF.Abs(Vector3.Dot(way, rim)) > 0.998f) return true;
            along = rim * Vector3.Dot(along, rim);
        }
        along = Vector3.Normalize(along);
        var ahead = Vector3.Dot(along, way);
        aside = (along - way * ahead) / (1 + ahead);
        return ahead > MostBent;
    }

    /// <summary>The way that the line of which an edge is part takes at one of its points; false where it ends or the edge is its straight part.</summary>
    bool LeadsOn(int number, int point, Vector3 way, out Vector3 along)
    {
        var edge = edges[number];
        var (best, length, before) = (edge.Faces == 1 ? MostTurnOfRim : MostTurn, 0f, way);
        for (var i = firstAt[point]; i < firstAt[point + 1]; i++)
        {
            if (edgesAt[i] == number) continue;
            var next = edges[edgesAt[i]];
            if (edge.Faces == 1 && next.Faces != 1) continue;
            var from = points[next.A] == point ? -next.Way : next.Way;
            var straight = Vector3.Dot(from, way);
            if (straight > best) (best, length, before) = (straight, next.Length, from);
        }
        along = length > Longer * edge.Length ? before : way * length + before * edge.Length;
        return edge.Length < Longer * length;
    }

    int Add(in MeshVertex a, in MeshVertex b, Vector3 bow)
    {
        vertices.Add(new((a.Position + b.Position) / 2 + bow, Vector3.Normalize((Vector3)a.Normal + b.Normal), (a.Uv + b.Uv) / 2, Mix(a.Color, b.Color)));
        return vertices.Count - 1;
    }

    /// <summary>Byte by byte.</summary>
    static uint Mix(uint a, uint b) => (a & b) + (((a ^ b) & 0xFEFEFEFE) >> 1);

    uint[] Divide(uint[] corners, int[] sides)
    {
        divided.Clear();
        for (var i = 0; i < corners.Length; i += 3)
        {
            var (a, b, c) = (corners[i], corners[i + 1], corners[i + 2]);
            var (ab, bc, ca) = (Middle(sides[i], a, b), Middle(sides[i + 1], b, c), Middle(sides[i + 2], c, a));
            // Turned until the sides with a new corner come first.
            while ((ab == 0 && (bc | ca) != 0) || (bc == 0 && ca != 0)) (a, b, c, ab, bc, ca) = (b, c, a, bc, ca, ab);
            if (ab == 0) divided.AddRange([a, b, c]);
            else if (bc == 0) divided.AddRange([a, ab, c, ab, b, c]);
            else if (ca == 0) divided.AddRange([ab, b, bc, .. Away(a, bc) < Away(ab, c) ? (ReadOnlySpan<uint>)[a, ab, bc, a, bc, c] : [a, ab, c, ab, bc, c]]);
            else divided.AddRange([a, ab, ca, ab, b, bc, ca, bc, c, ab, bc, ca]);
        }
        return [.. divided];
    }

    /// <summary>The new corner on a side of a triangle, or 0.</summary>
    uint Middle(int side, uint a, uint b)
    {
        if (side < 0) return 0;
        var edge = edges[side];
        return (uint)((edge.A, edge.B) == (a, b) || (edge.A, edge.B) == (b, a) ? edge.Middle : edge.OtherMiddle);
    }

    float Away(uint a, uint b) => Vector3.DistanceSquared(vertices[(int)a].Position, vertices[(int)b].Position);

    /// <summary>Two corners, in the order of their points, as the triangle on one side knows them and as that on the other.</summary>
    struct Edge
    {
        public uint A, B, OtherA, OtherB;
        public int Faces, Middle, OtherMiddle;
        public float Length;
        public Vector3 Way;
    }
}
