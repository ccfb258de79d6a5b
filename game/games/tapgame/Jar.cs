/*
 * Builds a vessel out of looks and colliders, with its floor at y 0. Make puts the candy look
 * together and hands it to Around, which adds walls and a bottom that are not drawn, so another
 * look can have the same physics. The cane follows Path, a U-shaped centre line, which Hose turns
 * into a mesh. Path and Wall both work from Width, Rim and Cane, so what is seen and what is
 * touched change together.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// A wide glass of candy cane on a cake plate. The places of things that fall are given, so it stands around their middle.
/// </summary>
public static class Jar
{
    public const float Middle = 0.36f, Width = 5.5f, Rim = 6.5f;
    /// <summary>
    /// Cane is the rope's radius, Bend the radius of its centre line in the lower corners. The
    /// colliders have no bend: wall and bottom meet at a right angle.
    /// </summary>
    const float Cane = 0.17f, Bend = 0.5f;
    const float Depth = 0.62f;

    /// <summary>Stripes that wind around the cane.</summary>
    static readonly Paint stripes = new("""
        void paint(inout Surface s)
        {
            float at = fract(s.uv.y * 1.15 + s.uv.x);
            float edge = fwidth(s.uv.y * 1.15 + s.uv.x) + 0.004;
            float stripe = smoothstep(0.5 - edge, 0.5, at) * (1 - smoothstep(1 - edge, 1, at));
            s.color = mix(s.color, vec3(1.0, 0.98, 0.95), stripe);
        }
        """);

    public static SceneObject Make(Color? cane = null, Color? plate = null) => Around(
        new("Cane") { Components = { new MeshVisual(Hose(Path(), Cane), new Material(cane ?? 0xF2548B) { Paint = stripes, Gloss = 0.5f }) } },
        new("Glass") { Position = new(0, Rim / 2, Depth), Components = { new MeshVisual(Toy.Box(new Vector3(Width + 0.1f, Rim, 0.12f)), new Material(Color.White.Fade(0.72f))) { CastsShadow = false } } },
        new("Plate") { Position = new(0, -0.56f, 0.2f), Scale = new(1, 1, 0.34f), Components = { new MeshVisual(Toy.Cone(6.2f, 7.1f, 0.44f, 0.2f), new Material(plate ?? 0xFFF6E3)) } },
        new("Foot") { Position = new(0, -1.5f, 0.4f), Scale = new(1, 1, 0.4f), Components = { new MeshVisual(Toy.Cone(3.6f, 1.5f, 1.6f, 0.2f), new Material(plate ?? 0xFFF6E3)) } },
        Glints());

    /// <summary>Every two seconds the glass glitters.</summary>
    static SceneObject Glints() => new("Glints")
    {
        Position = new(0, Rim * 0.6f, Depth - 0.2f),
        Components =
        {
            new Particles("ui/star")
            {
                Length = 2, Bursts = [new(0, 3)], Source = Source.Box, SourceSize = new(Width - 0.6f, Rim * 0.7f, 0.01f), Speed = (0, 0), Life = (0.6f, 1.2f),
                Size = (0.2f, 0.42f), SizeOverLife = [0, 1, 0], Turn = (0, 60), Spin = (40, 90), Colors = [Color.White.Fade(0.75f)],
            },
        },
    };

    /// <summary>Walls and ground for things that fall, with a look of its own.</summary>
    public static SceneObject Around(params SceneObject[] look) => new("Jar")
    {
        Position = new(Middle, 0, 0),
        Children =
        {
            look, Wall("Left wall", -1), Wall("Right wall", 1),
            new("Bottom") { Position = new(0, -0.5f, 0), Components = { new BoxCollider { Size = new(Width + 4 * Cane, 1, 4), Friction = 0.3f } } },
        },
    };

    /// <summary>
    /// The box is centred one cane radius beyond Width / 2, so its inner face lies 2.75 from the
    /// middle. The ball rounds off the top: its centre at 6.33 plus its radius of 0.17 reaches Rim.
    /// </summary>
    static SceneObject Wall(string name, int side) => new(name)
    {
        Position = new(side * (Width / 2 + Cane), 0, 0),
        Components =
        {
            new BoxCollider { Size = new(2 * Cane, Rim - Cane, 4), Offset = new(0, (Rim - Cane) / 2, 0), Friction = 0.05f },
            new BallCollider { Radius = Cane, Offset = new(0, Rim - Cane, 0), Friction = 0.05f },
        },
    };

    /// <summary>
    /// Goes down the left side, round the bend and along the floor, then adds the middle and the
    /// same 32 points mirrored in reverse, 65 in all. Each loop stops short of its end point
    /// because the next part begins there, so no point comes twice.
    /// </summary>
    static List<Vector2> Path()
    {
        const int bendSteps = 10, wallSteps = 12, floorSteps = 10;
        var (side, top) = (Width / 2 + Cane, Rim - Cane);
        var half = new List<Vector2>();
        for (var i = 0; i < wallSteps; i++) half.Add(new(-side, top + (Bend - Cane - top) * i / wallSteps));
        for (var i = 0; i < bendSteps; i++)
        {
            // A quarter circle from (-2.92, 0.33) towards (-2.42, -0.17). The floor part runs one
            // radius below 0, so the rope's upper side is level with the bottom collider.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 / bendSteps);
            half.Add(new(-side + Bend - cos * Bend, Bend - Cane - sin * Bend));
        }
        for (var i = 0; i < floorSteps; i++) half.Add(new((-side + Bend) * (1 - i / (float)floorSteps), -Cane));
        return [.. half, new(0, -Cane), .. half.AsEnumerable().Reverse().Select(static p => p with { X = -p.X })];
    }

    /// <summary>A round-ended rope along a path; v of its picture counts the length.</summary>
    static Mesh Hose(List<Vector2> path, float radius)
    {
        const int sides = 14, capSteps = 4;
        var builder = new MeshBuilder();
        var rings = new List<(Vector2 At, Vector2 Ahead, float Width, float Lean, float Length)>();
        var length = 0f;
        for (var i = 0; i < path.Count; i++)
        {
            // Inner points take the direction between both neighbours, which turns evenly through
            // the bends; the clamped indices leave the two ends with their one neighbour.
            var ahead = Vector2.Normalize(path[Math.Min(i + 1, path.Count - 1)] - path[Math.Max(i - 1, 0)]);
            if (i > 0) length += Vector2.Distance(path[i], path[i - 1]);
            if (i == 0 || i == path.Count - 1)
                for (var step = 0; step <= capSteps; step++)
                {
                    // A cap is a row of shrinking rings, from the tip at the start and to the tip
                    // at the end. For i = 0, step 0 gives way -1 and width 0, step 4 gives way 0
                    // and full width.
                    var (sin, cos) = MathF.SinCos((i == 0 ? capSteps - step : step) * MathF.PI / 2 / capSteps);
                    var way = i == 0 ? -sin : sin;
                    rings.Add((path[i] + ahead * radius * way, ahead, cos, way, length + radius * way));
                }
            else rings.Add((path[i], ahead, 1, 0, length));
        }
        foreach (var (at, ahead, width, lean, v) in rings)
            for (var side = 0; side <= sides; side++)
            {
                // The last corner lies on the first but has u 1 instead of 0. The stripes use only
                // the fraction of a sum with u, so they meet at this seam.
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                var out2 = new Vector2(-ahead.Y, ahead.X) * cos;
                var outwards = new Vector3(out2, -sin);
                var normal = Vector3.Normalize(outwards * Math.Max(width, 0.001f) + new Vector3(ahead, 0) * lean);
                builder.Corner(new Vector3(at, 0) + outwards * radius * width, normal, new(side / (float)sides, v));
            }
        for (var ring = 0; ring < rings.Count - 1; ring++)
            for (var side = 0; side < sides; side++)
            {
                // A ring has 15 corners, so ring 1, side 0 gives a = 15 and b = 30, the same
                // corner one ring on.
                var a = (uint)(ring * (sides + 1) + side);
                var b = a + sides + 1;
                builder.Triangle(a, b, b + 1);
                builder.Triangle(a, b + 1, a + 1);
            }
        return builder.Build();
    }
}
