using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing;

/// <summary>Roads of large stones: one sees how fast they pass.</summary>
static class Paving
{
    /// <summary>Shader text: how bright a place is, in stones of one unit. Seen from afar they fade.</summary>
    public const string Stones = """
        float stones(vec2 p, float near)
        {
            float row = floor(p.y);
            vec2 at = vec2(p.x + 0.5 * mod(row, 2.0), p.y), inside = abs(fract(at) - 0.5);
            float chance = fract(sin(dot(mod(floor(at), 16.0), vec2(12.99, 78.23))) * 43758.55);
            return 1 + near * (0.07 * (chance - 0.5) - 0.11 * smoothstep(0.455, 0.485, max(inside.x, inside.y)));
        }

        """;

    /// <summary>For a model of a whole landscape: what is neither green nor pale in it is the road.</summary>
    static readonly Paint road = new(Stones + """
        void paint(inout Surface s)
        {
            float grey = smoothstep(0.0, 0.04, s.color.b - s.color.g) * smoothstep(0.0, 0.04, s.color.g - s.color.r + 0.03) * step(s.color.r, 0.6);
            s.color *= mix(vec3(1), vec3(0.80, 0.97, 1.05) * stones(s.local.xz / 1.25, 1), grey);
        }
        """);

    public static void Lay(SceneObject ground)
    {
        var look = ground.Get<MeshVisual>();
        look.Materials = [.. look.Materials.Select(static material => material with { Paint = road })];
    }
}
