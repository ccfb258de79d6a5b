/*
 * Assembles shader text for the land, the water, the map and the things that shine, and wraps it
 * in Paint objects which Surroundings puts on its materials. Day is built into Plan, and Plan into
 * Ground, Road, Water and Map, so that a finished text already holds the helpers its paint
 * function calls. Those four read the course's picture, so their material must carry it as its
 * Texture; Houses, Lamps and Clouds do without. Shore, Sea and Chart put colour constants in
 * front, which lets one body serve several courses. Surroundings.Make looks up Shores by course
 * name, and a name without an entry throws.
 */
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What land, water and the things on the shores look like at every hour.</summary>
static class Surfaces
{
    /// <summary>What shines by itself goes by the light of the hour: day is 1 on a clear morning, and dark is 1 at night.</summary>
    const string Day = """
        vec3 day() { return min(key.rgb * 0.7 + sky.rgb, vec3(1)); }
        float dark() { return 1 - smoothstep(0.60, 0.80, dot(day(), vec3(0.333))); }

        """;

    /// <summary>The picture holds distances: red from the edge of the road or the lane, green from the coast; blue is shade.</summary>
    const string Plan = """
        const float SPAN = 440, REACH = 24, ROADSIDE = 8.4;
        vec3 plan(vec2 p) { return texture(picture, vec2(p.x, -p.y) / SPAN + 0.5).rgb; }

        """ + Day;

    /// <summary>
    /// Green gives the way inland as (g - 0.5) * 24: 0.5 is the coast, and 0.75 is 6 inland, where
    /// sand turns to grass. The sines move that line by up to 0.8 either way, so that it does not
    /// run parallel to the coast. Sand is darkened to 0.80 at a height of 0.1 and below, and has
    /// its full colour from 0.5 up, with the sea level of 0.3 in between. The fine grain is full up
    /// to 21 from the eye and gone at 91. Blue 1 leaves the colour as it is, blue 0 takes it down
    /// to 0.52.
    /// </summary>
    const string Ground = Plan + """
        void paint(inout Surface s)
        {
            vec2 p = s.world.xz;
            vec3 here = plan(p);
            float inland = (here.g - 0.5) * REACH;
            float away = distance(eye.xyz, s.world);
            float near = clamp(1.3 - away / 70, 0, 1);
            vec2 wave = p + 2.2 * sin(p.yx * 0.21);
            float patches = smoothstep(-0.2, 0.2, sin(wave.x * 0.31) * sin(wave.y * 0.31));
            vec3 grass = mix(MEADOW, LAWN, patches) + 0.03 * near * sin(p.x * 3.1 + 2 * sin(p.y)) * sin(p.y * 2.7);
            vec3 sand = SAND * (1 + 0.035 * near * sin(p.x * 2.1 + 2 * sin(p.y * 0.9)) * sin(p.y * 3.0 + 1.5 * sin(p.x * 0.7)));
            sand *= mix(0.80, 1.0, smoothstep(0.1, 0.5, s.world.y));
            float edge = inland - 6 - 0.8 * sin(p.x * 0.5) * sin(p.y * 0.45);
            s.color = toLight(mix(sand, grass, smoothstep(-0.25, 0.25, edge))) * mix(0.52, 1.0, here.b);
            s.gloss = 0;
        }
        """;

    /// <summary>Distances are mixed by hand: where the processor draws, those of a texture come in 256 steps, and lines near by had teeth.</summary>
    const string Road = Plan + Paving.Stones + """
        vec3 spot(ivec2 at) { return texelFetch(picture, clamp(at, ivec2(0), textureSize(picture, 0) - 1), 0).rgb; }
        void paint(inout Surface s)
        {
            vec2 p = s.world.xz;
            vec2 at = (vec2(p.x, -p.y) / SPAN + 0.5) * vec2(textureSize(picture, 0)) - 0.5;
            ivec2 low = ivec2(floor(at));
            at -= floor(at);
            vec3 here = mix(mix(spot(low), spot(low + ivec2(1, 0)), at.x), mix(spot(low + ivec2(0, 1)), spot(low + ivec2(1)), at.x), at.y);
            float inside = (here.r - 0.5) * ROADSIDE;
            float away = distance(eye.xyz, s.world);
            float soft = 0.04 + away * 0.002;
            vec2 wave = p + 2.2 * sin(p.yx * 0.21);
            float patches = smoothstep(-0.2, 0.2, sin(wave.x * 0.31) * sin(wave.y * 0.31));
            vec3 color = mix(MEADOW, LAWN, patches);
            color = mix(color, SAND, smoothstep(-soft, soft, inside + 3.2 + 0.5 * sin(p.x * 0.6) * sin(p.y * 0.5)));
            color = mix(SAND, color, smoothstep(1.0, 4.0, (here.g - 0.5) * REACH));
            float grain = clamp(1.2 - away / 60, 0, 1) * sin(p.x * 4.1 + 2 * sin(p.y * 1.3)) * sin(p.y * 3.7);
            vec3 paved = vec3(0.59, 0.67, 0.81) * (1 + 0.02 * grain) * stones(p / 2.4, clamp(1.3 - away / 60, 0, 1));
            paved = mix(paved, vec3(1.0, 0.97, 0.90), 1 - smoothstep(0.2 - soft / 2, 0.2 + soft / 2, abs(inside - 1.5)));
            s.color = toLight(mix(color, paved, smoothstep(-soft, soft, inside))) * mix(0.52, 1.0, here.b);
            s.gloss = 0;
        }
        """;

    /// <summary>It rains on it where its material is glossy.</summary>
    const string Water = Plan + """
        void paint(inout Surface s)
        {
            vec2 w = s.world.xz;
            vec3 here = plan(w);
            bool charted = max(abs(w.x), abs(w.y)) < SPAN / 2;
            float away = charted ? (0.5 - here.g) * REACH : 12;
            float lane = charted ? smoothstep(-0.6, 2.5, (here.r - 0.5) * ROADSIDE) : 0;
            float far = distance(eye.xyz, s.world);
            float near = clamp(1 - far / 200, 0, 1);
            s.color = mix(toLight(EDGE), toLight(SHALLOW), smoothstep(0.0, 7.0, away));
            s.color = mix(s.color, toLight(DEEP), max(lane, smoothstep(9.0, 12.0, away)));
            if (near > 0)
            {
                vec2 p = w * 0.3;
                float ripple = sin(p.x * 2.1 + time * 1.1 + 2 * sin(p.y * 0.9 + time * 0.5)) * sin(p.y * 2.3 - time * 0.9 + 2 * sin(p.x * 0.8));
                s.color += vec3(0.09, 0.12, 0.12) * near * smoothstep(0.2, 0.9, ripple);
                float glitter = sin(w.x * 3.1 + time * 2.2) * sin(w.y * 2.7 - time * 1.7) * sin((w.x + w.y) * 1.3 + time);
                s.color += vec3(0.9) * near * smoothstep(0.78, 0.96, glitter) * (1 - s.gloss);
                if (s.gloss > 0.5)
                {
                    vec2 cell = floor(w / 1.5);
                    float chance = fract(sin(dot(cell, vec2(12.99, 78.23))) * 43758.55), age = fract(time * 1.1 + chance);
                    float ring = length(fract(w / 1.5) - 0.5 - 0.25 * (vec2(chance, fract(chance * 7)) - 0.5)) - 0.4 * age;
                    s.color += vec3(0.4) * near * (1 - age) * max(0, 1 - abs(ring) * 14);
                }
            }
            if (away < 4)
            {
                float wave = away - 0.8 - 0.5 * sin(time * 0.9 + 0.2 * (w.x - w.y));
                float foam = max(1 - abs(wave) * 2.0, 0.7 * (1 - abs(wave - 1.8) * 2.2));
                s.color = mix(s.color, vec3(0.95, 1, 1), clamp(foam, 0, 1) * 0.85);
            }
            s.color = mix(s.color * day(), fog.rgb, smoothstep(240.0, 700.0, far));
            s.glow = 0.85;
            s.gloss = 0;
        }
        """;

    /// <summary>The course alone on the map, with a white edge round it.</summary>
    const string Map = Plan + """
        void paint(inout Surface s)
        {
            float lane = (plan(s.world.xz).r - 0.5) * ROADSIDE;
            s.color = toLight(mix(vec3(1.0), COURSE, smoothstep(-0.8, 0.8, lane)));
            s.opacity = smoothstep(-4.0, -3.0, lane);
            s.glow = 1;
        }
        """;

    /// <summary>For houses: their panes are lit when it gets dark.</summary>
    public static readonly Paint Houses = new(Day + """
        void paint(inout Surface s)
        {
            float pane = (1 - smoothstep(0.05, 0.10, distance(s.color, toLight(vec3(0.608, 0.863, 0.969))))) * dark();
            s.color = mix(s.color, toLight(vec3(1.0, 0.80, 0.36)), pane);
            s.glow = pane;
        }
        """);

    /// <summary>For lanterns and buoys: they shine when it gets dark.</summary>
    public static readonly Paint Lamps = new(Day + """
        void paint(inout Surface s) { s.glow = 0.85 * dark(); }
        """);

    /// <summary>White against the sky by day.</summary>
    public static readonly Paint Clouds = new(Day + """
        void paint(inout Surface s)
        {
            s.color *= day();
            s.glow = 0.55;
            s.gloss = 0;
        }
        """);

    /// <summary>
    /// The same drawing in two colours: Surroundings.Make takes RoadMap when the course is a road
    /// and WaterMap when it lies in the water. Neither depends on the single course, whose shape
    /// comes from the picture in the material, so one of each is enough for all courses.
    /// </summary>
    public static readonly Paint WaterMap = Chart("0.20, 0.56, 0.90"), RoadMap = Chart("0.47, 0.50, 0.62");

    /// <summary>By the names of the courses.</summary>
    public static readonly Dictionary<string, (Paint Ground, Paint Water)> Shores = new()
    {
        ["bay"] = (Shore("0.47, 0.80, 0.42", "0.55, 0.87, 0.48", "0.98, 0.85, 0.60"), Sea("0.62, 0.93, 0.91", "0.36, 0.80, 0.93", "0.22, 0.64, 0.92")),
        ["polder"] =
        (
            Shore("0.52, 0.82, 0.36", "0.62, 0.88, 0.42", "0.93, 0.78, 0.62"),
            Sea("0.66, 0.90, 0.82", "0.38, 0.76, 0.80", "0.20, 0.58, 0.78")
        ),
        ["ice"] =
        (
            Shore("0.93, 0.97, 1.0", "0.87, 0.94, 1.0", "0.72, 0.88, 0.97"),
            Sea("0.80, 0.96, 1.0", "0.50, 0.82, 0.95", "0.18, 0.50, 0.80")
        ),
        ["meadow"] =
        (
            Shore("0.47, 0.80, 0.42", "0.55, 0.87, 0.48", "0.98, 0.85, 0.60", Road),
            Sea("0.62, 0.93, 0.91", "0.36, 0.80, 0.93", "0.22, 0.64, 0.92")
        ),
        ["farm"] =
        (
            Shore("0.86, 0.78, 0.36", "0.93, 0.86, 0.46", "0.84, 0.66, 0.46", Road),
            Sea("0.66, 0.90, 0.82", "0.38, 0.76, 0.80", "0.20, 0.58, 0.78")
        ),
        ["snow"] =
        (
            Shore("0.93, 0.97, 1.0", "0.87, 0.94, 1.0", "0.72, 0.88, 0.97", Road),
            Sea("0.80, 0.96, 1.0", "0.50, 0.82, 0.95", "0.18, 0.50, 0.80")
        ),
    };

    /// <summary>
    /// The constants must come first, because the body uses MEADOW, LAWN and SAND without declaring
    /// them. Colours are passed as text, "r, g, b" with decimal points, and go into the shader as
    /// they stand; the body still sends them through toLight. The default body, Ground, ignores the
    /// red of the picture and draws no road; a course on a road has to pass Road. A default value
    /// must be a constant, so Ground and all it is joined from must stay const.
    /// </summary>
    static Paint Shore(string meadow, string lawn, string sand, string ground = Ground) =>
        new($"const vec3 MEADOW = vec3({meadow}), LAWN = vec3({lawn}), SAND = vec3({sand});\n{ground}");

    /// <summary>
    /// COURSE is the only colour the map body lacks. Where red is 0.5 the lane value is 0, half
    /// white and half COURSE; from 0.8 inwards it is all COURSE. Outwards the white stays opaque as
    /// far as -3 and is gone at -4, so red 0, which gives -4.2, leaves the map clear there.
    /// </summary>
    static Paint Chart(string course) => new($"const vec3 COURSE = vec3({course});\n{Map}");

    /// <summary>
    /// The water runs from edge at the coast to shallow at 7 out, and to deep between 9 and 12.
    /// Green 0.25 lies (0.5 - 0.25) * 24 = 6 out and is nearly all shallow; green 0 lies 12 out and
    /// is all deep. The lane is deep too, however near the shore: red 0.8 gives 2.52, past the 2.5
    /// where it is full. Beyond the 440 the picture covers, the body sets the distance to 12 and
    /// the lane to 0, so the open sea is deep as well.
    /// </summary>
    static Paint Sea(string edge, string shallow, string deep) =>
        new($"const vec3 EDGE = vec3({edge}), SHALLOW = vec3({shallow}), DEEP = vec3({deep});\n{Water}");
}
