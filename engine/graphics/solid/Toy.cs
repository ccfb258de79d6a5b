using System.Numerics;

namespace Playhouse.Engine.Graphics;

/// <summary>Primitives: simple toys without a sharp edge, made by rule. Sizes are whole sizes in metres; the middle is the origin.</summary>
public static class Toy
{
    const int BevelSteps = 4, Sides = 28;
    const float BevelPart = 1 / 6f;

    /// <summary>Wider plates and rings would show corners.</summary>
    const float Wide = 3;
    const int SidesOfWide = 64;

    /// <summary>A box with round edges; their radius is a sixth of its smallest side unless given.</summary>
    public static Mesh Box(Vector3 size, float? bevel = null) =>
        Shared(new("box", new(size, bevel ?? -1)), () => MakeBox(size, bevel));

    public static Mesh Box(float size = 1) => Box(new Vector3(size));

    /// <param name="sides">Fewer for small things that come in crowds.</param>
    public static Mesh Ball(float size = 1, int sides = Sides) => Capsule(size, size, sides);

    /// <summary>Stands upright; the height includes both round ends.</summary>
    public static Mesh Capsule(float width, float height, int sides = Sides) =>
        Shared(new("capsule", new(width, height, sides, 0)), () => MakeCapsule(width, height, sides));

    /// <summary>A cylinder with round edges: a tin, a coin, a table leg.</summary>
    public static Mesh Cylinder(float width, float height, float? bevel = null) => Cone(width, width, height, bevel);

    /// <summary>A flat round plate that lies on the floor.</summary>
    public static Mesh Disc(float width, float thickness = 0.05f) => Cylinder(width, thickness, thickness / 2);

    /// <summary>A cylinder that narrows or widens towards its top.</summary>
    public static Mesh Cone(float lowerWidth, float upperWidth, float height, float? bevel = null) =>
        Shared(new("cone", new(lowerWidth, upperWidth, height, bevel ?? -1)), () => MakeCone(lowerWidth, upperWidth, height, bevel));

    /// <summary>A ring that lies flat.</summary>
    public static Mesh Ring(float width, float thickness) =>
        Shared(new("ring", new(width, thickness, 0, 0)), () => MakeRing(width, thickness));

    /// <summary>A flat square that lies on the floor and looks up: grounds and water. The picture repeats every <paramref name="tile"/> metres.</summary>
    /// <param name="strips">Pieces along its depth: one for every few metres where the world is bent.</param>
    public static Mesh Floor(float width, float depth, float tile = 1, int strips = 1) =>
        Shared(new("floor", new(width, depth, tile, strips)), () => MakeFloor(width, depth, tile, strips));

    /// <summary>Turns an outline about the upright axis.</summary>
    /// <param name="profile">From bottom to top: radius, height, and the outline's direction outwards.</param>
    public static Mesh Turned(IReadOnlyList<Vector4> profile, int sides = Sides)
    {
        var builder = new MeshBuilder();
        for (var side = 0; side <= sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            for (var i = 0; i < profile.Count; i++)
            {
                var p = profile[i];
                builder.Corner(new(p.X * sin, p.Y, -p.X * cos), new(p.Z * sin, p.W, -p.Z * cos), new(side / (float)sides, 1 - i / (profile.Count - 1f)));
            }
        }
        for (var side = 0; side < sides; side++)
            for (var i = 0; i < profile.Count - 1; i++)
            {
                var a = (uint)(side * profile.Count + i);
                var b = a + (uint)profile.Count;
                if (profile[i + 1].X > 1e-6f) builder.Triangle(a, a + 1, b + 1);
                if (profile[i].X > 1e-6f) builder.Triangle(a, b + 1, b);
            }
        return builder.Build();
    }

    /// <summary>Equal toys of a run are one mesh, so that crowds of them are drawn at once.</summary>
    static Mesh Shared(ToyForm form, Func<Mesh> make) => Run.Exists ? Run.Current.Graphics.Toys.Get(form, make) : make();

    static Mesh MakeBox(Vector3 size, float? bevel)
    {
        var half = size / 2;
        var radius = Math.Min(bevel ?? MathF.Min(size.X, MathF.Min(size.Y, size.Z)) * BevelPart, MathF.Min(half.X, MathF.Min(half.Y, half.Z)));
        var builder = new MeshBuilder();
        foreach (var axis in (ReadOnlySpan<int>)[0, 1, 2])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                AddSide(builder, half, radius, axis, side);
        return builder.Build();
    }

    static Mesh MakeCapsule(float width, float height, int sides)
    {
        var steps = Math.Max(2, sides / 4);
        var (radius, straight) = (width / 2, Math.Max(0, height - width) / 2);
        var profile = new List<Vector4>();
        for (var i = 0; i <= steps * 2 + 1; i++)
        {
            var upper = i > steps;
            var angle = ((upper ? i - 1 : i) / (float)steps - 1) * MathF.PI / 2;
            var (sin, cos) = MathF.SinCos(angle);
            profile.Add(new(cos * radius, sin * radius + (upper ? straight : -straight), cos, sin));
        }
        return Turned(profile, sides);
    }

    static Mesh MakeCone(float lowerWidth, float upperWidth, float height, float? bevel)
    {
        var (low, high, half) = (lowerWidth / 2, upperWidth / 2, height / 2);
        var radius = Math.Min(bevel ?? MathF.Min(MathF.Max(low, high) * 2, height) * BevelPart, half);
        var lean = MathF.Atan2(low - high, height);
        var profile = new List<Vector4> { new(0, -half, 0, -1) };
        AddBend(profile, new(low, -half), radius, -MathF.PI / 2, lean);
        AddBend(profile, new(high, half), radius, lean, MathF.PI / 2);
        profile.Add(new(0, half, 0, 1));
        return Turned(profile, SidesOf(MathF.Max(lowerWidth, upperWidth)));
    }

    static Mesh MakeRing(float width, float thickness)
    {
        const int steps = 16;
        var profile = new List<Vector4>();
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos((i / (float)steps - 0.5f) * MathF.Tau);
            profile.Add(new((width - thickness) / 2 + cos * thickness / 2, sin * thickness / 2, cos, sin));
        }
        return Turned(profile, SidesOf(width));
    }

    static int SidesOf(float width) => width > Wide ? SidesOfWide : Sides;

    static Mesh MakeFloor(float width, float depth, float tile, int strips)
    {
        var builder = new MeshBuilder();
        for (var line = 0; line <= strips; line++)
        {
            var z = (line / (float)strips - 0.5f) * depth;
            var left = builder.Corner(new(-width / 2, 0, z), Vector3.UnitY, new Vector2(-width / 2, -z) / tile);
            var right = builder.Corner(new(width / 2, 0, z), Vector3.UnitY, new Vector2(width / 2, -z) / tile);
            if (line == 0) continue;
            builder.Triangle(left - 2, left, right);
            builder.Triangle(left - 2, right, right - 2);
        }
        return builder.Build();
    }

    static void AddBend(List<Vector4> profile, Vector2 corner, float radius, float from, float to)
    {
        var middle = new Vector2(corner.X - radius, corner.Y - MathF.Sign(corner.Y) * radius);
        if (middle.X < 0) middle.X = 0;
        for (var i = 0; i <= BevelSteps; i++)
        {
            var (sin, cos) = MathF.SinCos(from + (to - from) * i / BevelSteps);
            profile.Add(new(middle.X + cos * radius, middle.Y + sin * radius, cos, sin));
        }
    }

    static void AddSide(MeshBuilder builder, Vector3 half, float radius, int axis, float side)
    {
        var (across, up) = ((axis + 1) % 3, (axis + 2) % 3);
        const int lines = BevelSteps * 2 + 2;
        var first = uint.MaxValue;
        for (var i = 0; i < lines; i++)
            for (var j = 0; j < lines; j++)
            {
                var point = new Vector3 { [axis] = half[axis] * side, [across] = Line(i, half[across], radius), [up] = Line(j, half[up], radius) };
                var inner = Vector3.Clamp(point, new Vector3(radius) - half, half - new Vector3(radius));
                var normal = point == inner ? new Vector3 { [axis] = side } : Vector3.Normalize(point - inner);
                var corner = builder.Corner(inner + normal * radius, normal, SideUv(point / (half * 2), axis, side));
                if (first == uint.MaxValue) first = corner;
            }
        for (var i = 0; i < lines - 1; i++)
            for (var j = 0; j < lines - 1; j++)
            {
                var a = first + (uint)(i * lines + j);
                var (b, c, d) = (a + 1, a + lines + 1, a + lines);
                if (side < 0) (b, d) = (d, b);
                builder.Triangle(a, d, c);
                builder.Triangle(a, c, b);
            }
    }

    /// <summary>Where the lines of a box side run: close together where it bends.</summary>
    static float Line(int i, float half, float radius)
    {
        var lower = i <= BevelSteps;
        var bend = MathF.Tan((lower ? BevelSteps - i : i - BevelSteps - 1) * MathF.PI / 4 / BevelSteps);
        return (lower ? -1 : 1) * (half - radius + bend * radius);
    }

    /// <summary>A picture stands upright on all four sides.</summary>
    static Vector2 SideUv(Vector3 point, int axis, float side) => axis switch
    {
        0 => new(0.5f + point.Z * side, 0.5f - point.Y),
        1 => new(0.5f + point.X, 0.5f - point.Z * side),
        _ => new(0.5f - point.X * side, 0.5f - point.Y),
    };
}
