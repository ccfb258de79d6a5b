/*
 * Holds the shaders of the island and its sea. Ground spreads a picture over 136 units round the
 * origin, with z turned over; values above 0.5 lie inside, red on a path, green on land. It lays
 * colours over each other, grass, then sand where the land ends, then paving, so a path also
 * covers the beach, and at last darkens the sum by blue, down to 0.52. Edges blend more widely far
 * from the eye, and the fine sand and dot patterns fade out between 18 and 78 units. Water reads
 * no picture and works out the shore by a formula.
 */
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Hub.Island;

/// <summary>What the island and the sea around it look like.</summary>
static class Surfaces
{
    /// <summary>The picture holds distances: red from the edge of the paths, green from that of the grass; blue is the shade of what stands there.</summary>
    public static readonly Paint Ground = new("""
        const vec3 STONE = vec3(1.00, 0.89, 0.70), KERB = vec3(1.00, 0.97, 0.90), SAND = vec3(0.98, 0.85, 0.60);
        const vec3 MEADOW = vec3(0.47, 0.80, 0.42), LAWN = vec3(0.55, 0.87, 0.48);

        void paint(inout Surface s)
        {
            vec2 p = s.world.xz;
            vec3 plan = texture(picture, vec2(p.x, -p.y) / 136.0 + 0.5).rgb;
            float way = (plan.r - 0.5) * 2, land = (plan.g - 0.5) * 2;
            float away = distance(eye.xyz, s.world);
            float soft = 0.03 + away * 0.0016;
            float near = clamp(1.3 - away / 60, 0, 1);

            vec2 wave = p + 1.6 * sin(p.yx * 0.37);
            float patches = smoothstep(-0.25, 0.25, sin(wave.x * 0.62) * sin(wave.y * 0.62));
            vec3 color = mix(MEADOW, LAWN, patches) * mix(0.90, 1.0, smoothstep(-0.7, 0.0, -way));

            float beach = 1 - smoothstep(-soft, soft, land);
            vec3 sand = SAND * (1 + 0.035 * near * sin(p.x * 2.1 + 2 * sin(p.y * 0.9)) * sin(p.y * 3.0 + 1.5 * sin(p.x * 0.7)));
            sand *= mix(0.80, 1.0, smoothstep(-0.50, -0.12, s.world.y));
            color = mix(color + 0.10 * (1 - smoothstep(0.0, 0.45, land)), sand * mix(0.88, 1.0, smoothstep(0.0, 0.5, -land)), beach);

            float r = length(p);
            vec2 cell = fract(vec2(p.x + 0.5 * mod(floor(p.y / 1.04), 2.0) * 1.2, p.y) / vec2(1.2, 1.04)) - 0.5;
            float dots = near * (1 - smoothstep(0.20, 0.20 + soft * 2, length(cell)));
            vec3 paved = STONE * (1 - 0.055 * dots);
            if (r < 10.4)
            {
                float rays = smoothstep(-0.02 - soft / max(r, 1.0), 0.02 + soft / max(r, 1.0), sin(atan(p.x, p.y) * 9) * 0.12);
                paved = mix(vec3(1.00, 0.80, 0.84), vec3(1.00, 0.94, 0.82), rays);
                paved = mix(paved, vec3(0.72, 0.86, 0.98), 1 - smoothstep(0.0, soft, abs(r - 6.6) - 0.35));
            }
            paved = mix(paved, KERB, 1 - smoothstep(0.32 - soft, 0.32 + soft, way));
            color = mix(color, paved, smoothstep(-soft, soft, way));
            s.color = toLight(color) * mix(0.52, 1.0, plan.b);
            s.gloss = 0;
        }
        """);

    /// <summary>
    /// The variable away counts units outside a wavy shore: straight along positive z it is 0 at
    /// 63.4 + 0.47 + 0.93, about 64.8. From there the colour deepens in two overlapping steps.
    /// Ripples and glitter weaken with distance from the eye and are skipped from 260 units on. Two
    /// lines of foam move in and out, the first between 0.3 and 1.9, the second 3.2 further out and
    /// weaker. The second fades out at about 6 (1.9 + 3.2 + 0.9), so the limit of 8 cuts nothing
    /// off. Fog is mixed in last and so covers the foam too.
    /// </summary>
    public static readonly Paint Water = new("""
        void paint(inout Surface s)
        {
            float a = atan(s.world.x, s.world.z);
            float away = length(s.world.xz) - 63.4 - 1.6 * sin(3 * a + 0.3) - 0.96 * sin(5 * a + 1.3);
            vec2 p = s.world.xz * 0.16;
            float far = distance(eye.xyz, s.world);
            float near = clamp(1 - far / 260, 0, 1);
            s.color = mix(toLight(vec3(0.62, 0.93, 0.91)), toLight(vec3(0.27, 0.72, 0.93)), smoothstep(0.0, 16.0, away));
            s.color = mix(s.color, toLight(vec3(0.20, 0.60, 0.90)), smoothstep(14.0, 70.0, away));
            if (near > 0)
            {
                float ripple = sin(p.x * 2.1 + time * 0.9 + 2 * sin(p.y * 0.9 + time * 0.4)) * sin(p.y * 2.3 - time * 0.7 + 2 * sin(p.x * 0.8));
                s.color += vec3(0.10, 0.12, 0.12) * near * smoothstep(0.25, 0.95, ripple);
                vec2 bent = s.world.xz + 1.3 * sin(s.world.zx * vec2(0.43, 0.37)) + 0.8 * sin(s.world.zx * vec2(1.13, 0.97) + 1.7);
                float glitter = sin(bent.x * 3.1 + time * 2.2) * sin(bent.y * 2.7 - time * 1.7) * sin((bent.x + bent.y) * 1.3 + time);
                s.color += vec3(0.9) * near * near * smoothstep(0.80, 0.97, glitter) * smoothstep(4.0, 12.0, away);
            }
            if (away < 8)
            {
                float wave = away - 1.1 - 0.8 * sin(time * 0.8 + 3 * sin(a * 4));
                float foam = max(1 - abs(wave) * 1.5, 0.75 * (1 - abs(wave - 3.2) * 1.1));
                s.color = mix(s.color, vec3(0.95, 1, 1), clamp(foam, 0, 1) * 0.85);
            }
            s.color = mix(s.color, fog.rgb, smoothstep(220.0, 700.0, far));
            s.glow = 0.85;
            s.gloss = 0;
        }
        """);
}
