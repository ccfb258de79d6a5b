/*
 * Makes two flat meshes for a season: the tiled floor under the board and the wide land around it.
 * The floor's look comes from shader text into which Paint writes the season's three colours,
 * while the land carries its colours in its corners. A tile is 2 units wide, so the floor holds
 * six in a row and a margin of 0.35 on each side.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The floor of the board, in soft tiles that show its cells, and the land around it.</summary>
public static class Ground
{
    /// <summary>
    /// The land measures 50 cells of 2.4, which is 120 units across.
    /// </summary>
    const float Side = 12.7f, LandCell = 2.4f;
    const int LandCells = 50;

    /// <summary>On water the tiles lie below and sway.</summary>
    const string Tiles = """
        const vec3 even = toLightC(EVEN), odd = toLightC(ODD), gap = toLightC(GAP);

        void paint(inout Surface s)
        {
            vec2 at = s.local.xz;
        #ifdef WATER
            vec2 sway = sin(at.yx * 1.8 + vec2(time * 1.3, time * 1.1));
            at += 0.05 * sway;
        #endif
            vec2 cell = at / 2.0;
            vec2 edge = max(abs(fract(cell) - 0.5) - 0.33, 0.0);
            float inside = 1.0 - smoothstep(0.11, 0.145, length(edge));
            vec2 number = floor(cell);
            float isOdd = mod(number.x + number.y, 2.0);
            s.color = mix(gap, mix(even, odd, isOdd), inside);
        #ifdef WATER
            vec2 glints = abs(sin(at * 1.3 + 1.4 * sway.yx + vec2(time * 0.4, time * -0.5)));
            float net = glints.x + glints.y;
            s.color += vec3(0.16, 0.2, 0.2) * smoothstep(0.5, 0.12, net);
            s.gloss = 0.5;
        #endif
        }
        """;

    /// <summary>
    /// The floor lies 0.05 above the land. At the same height the two flat faces would flicker
    /// through each other.
    /// </summary>
    public static SceneObject Board(Color even, Color odd, Color gap, bool isWater = false) => new("Floor")
    {
        Position = new(0, 0.02f, 0),
        Components = { Floor(Side, Paint(even, odd, gap, isWater)) },
    };

    /// <summary>The land has two shades that flow into each other.</summary>
    public static SceneObject Around(Color low, Color high) => new("Land")
    {
        Position = new(0, -0.03f, 0),
        Components = { new MeshVisual(Hills(low, high), new Material { Gloss = 0.1f }) { CastsShadow = false }, new Land(Color.Mix(high, Color.White, 0.2f)) },
    };

    static MeshVisual Floor(float side, Paint paint) => new(Toy.Floor(side, side), new Material { Gloss = 0.1f, Paint = paint }) { CastsShadow = false };

    /// <summary>
    /// The mesh is level, as each corner has height 0 and a normal straight up. Only the colour
    /// varies.
    /// </summary>
    static Mesh Hills(Color low, Color high)
    {
        var builder = new MeshBuilder();
        for (var row = 0; row <= LandCells; row++)
            for (var col = 0; col <= LandCells; col++)
            {
                // Centres the grid: column 0 lands at -60 and column 50 at 60.
                var at = new Vector3(col - LandCells / 2f, 0, row - LandCells / 2f) * LandCell;
                // A product of two sine waves, from -1 to 1. The inner sines bend the waves so
                // that the patches don't line up as a grid.
                var spot = MathF.Sin(at.X * 0.21f + 1.7f * MathF.Sin(at.Z * 0.15f)) * MathF.Sin(at.Z * 0.23f + 1.3f * MathF.Sin(at.X * 0.13f));
                // Beyond 0.25 either way the shade is pure, between them it blends: a spot of 0.1
                // gives 0.7 of the high colour.
                var corner = builder.Corner(at, Vector3.UnitY, color: Color.Mix(low, high, Math.Clamp(0.5f + 2 * spot, 0, 1)));
                // The first row and column have no neighbours before them to close a cell with.
                if (row == 0 || col == 0) continue;
                // The corner in the same column one row earlier, as a row has 51 corners. This
                // relies on corners being numbered in the order they are added.
                var below = corner - LandCells - 1;
                builder.Triangle(below - 1, corner - 1, corner);
                builder.Triangle(below - 1, corner, below);
            }
        return builder.Build();
    }

    /// <summary>
    /// The defines have to come before Tiles, which uses them. The colour conversion is a macro
    /// because GLSL takes no call of a user's function in the value of a constant.
    /// </summary>
    static Paint Paint(Color even, Color odd, Color gap, bool isWater) => new($"""
        {(isWater ? "#define WATER" : "")}
        #define toLightC(c) (c * (c * (c * 0.305306 + 0.682171) + 0.012523))
        #define EVEN {Text(even)}
        #define ODD {Text(odd)}
        #define GAP {Text(gap)}
        {Tiles}
        """);

    /// <summary>
    /// Needs the invariant culture: a decimal comma would split one number into two arguments of
    /// vec3.
    /// </summary>
    static string Text(Color color) => FormattableString.Invariant($"vec3({color.R:0.###}, {color.G:0.###}, {color.B:0.###})");
}
