using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The floor of the board, in soft tiles that show its cells, and the land around it.</summary>
public static class Ground
{
    const float Side = 12.7f, Land = 150;

    /// <summary>On water the tiles lie below and sway.</summary>
    const string Tiles = """
        const vec3 even = toLightC(EVEN), odd = toLightC(ODD), gap = toLightC(GAP);

        void paint(inout Surface s)
        {
            vec2 at = s.local.xz;
        #ifdef WATER
            vec2 sway = vec2(sin(at.y * 1.7 + time * 1.3) + sin(at.x * 0.9 - time), sin(at.x * 1.9 + time * 1.1) + sin(at.y * 1.1 + time * 0.7));
            at += 0.03 * sway;
        #endif
            vec2 cell = at / 2.0;
            vec2 edge = max(abs(fract(cell) - 0.5) - 0.33, 0.0);
            float inside = 1.0 - smoothstep(0.11, 0.145, length(edge));
            vec2 number = floor(cell);
            float isOdd = mod(number.x + number.y, 2.0);
            s.color = mix(gap, mix(even, odd, isOdd), inside);
        #ifdef WATER
            float net = abs(sin(at.x * 1.3 + sway.y + time * 0.4)) + abs(sin(at.y * 1.3 + sway.x - time * 0.5));
            s.color += vec3(0.16, 0.2, 0.2) * smoothstep(0.5, 0.12, net);
            s.gloss = 0.5;
        #endif
        }
        """;

    /// <summary>Seen from a corner of the land: it is plain, with large soft spots.</summary>
    const string Spots = """
        const vec3 low = toLightC(EVEN), high = toLightC(ODD);

        void paint(inout Surface s)
        {
            vec2 at = s.world.xz * 0.22;
            float spot = sin(at.x + 1.7 * sin(at.y * 0.7)) * sin(at.y + 1.3 * sin(at.x * 0.6));
            s.color = mix(low, high, smoothstep(-0.25, 0.25, spot));
        }
        """;

    public static SceneObject Board(Color even, Color odd, Color gap, bool isWater = false) => new("Floor")
    {
        Position = new(0, 0.02f, 0),
        Components = { Floor(Side, Paint(Tiles, even, odd, gap, isWater)) },
    };

    public static SceneObject Around(Color low, Color high) => new("Land")
    {
        Position = new(0, -0.03f, 0),
        Components = { Floor(Land, Paint(Spots, low, high, high, isWater: false)) },
    };

    static MeshVisual Floor(float side, Paint paint) => new(Toy.Floor(side, side), new Material { Gloss = 0.1f, Paint = paint }) { CastsShadow = false };

    static Paint Paint(string text, Color even, Color odd, Color gap, bool isWater) => new($"""
        {(isWater ? "#define WATER" : "")}
        #define toLightC(c) (c * (c * (c * 0.305306 + 0.682171) + 0.012523))
        #define EVEN {Text(even)}
        #define ODD {Text(odd)}
        #define GAP {Text(gap)}
        {text}
        """);

    static string Text(Color color) => FormattableString.Invariant($"vec3({color.R:0.###}, {color.G:0.###}, {color.B:0.###})");
}
