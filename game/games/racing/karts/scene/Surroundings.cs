using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The land round a course with all that stands on it, the sea, and what moves there and above.</summary>
static class Surroundings
{
    public const float SeaLevel = 0.3f;

    const float SeaWidth = 1600, ChartWidth = 440;

    /// <summary>Distance from which the rough forms are shown.</summary>
    const float FarFrom = 20;

    /// <summary>The picture holds distances: red from the edge of the road or the lane, green from the coast; blue is shade.</summary>
    const string Plan = """
        const float SPAN = 440, REACH = 24, ROADSIDE = 8.4;
        const vec3 COURSE = vec3(0.20, 0.56, 0.90);
        vec3 plan(vec2 p) { return texture(picture, vec2(p.x, -p.y) / SPAN + 0.5).rgb; }

        """;

    static readonly Paint ground = new(Plan + """
        const vec3 MEADOW = vec3(0.47, 0.80, 0.42), LAWN = vec3(0.55, 0.87, 0.48), SAND = vec3(0.98, 0.85, 0.60);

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
        """);

    static readonly Paint road = new(Plan + """
        void paint(inout Surface s)
        {
            vec2 p = s.world.xz;
            vec3 here = plan(p);
            float inside = (here.r - 0.5) * ROADSIDE;
            float away = distance(eye.xyz, s.world);
            float soft = 0.04 + away * 0.002;
            vec2 wave = p + 2.2 * sin(p.yx * 0.21);
            float patches = smoothstep(-0.2, 0.2, sin(wave.x * 0.31) * sin(wave.y * 0.31));
            vec3 color = mix(vec3(0.47, 0.80, 0.42), vec3(0.55, 0.87, 0.48), patches);
            color = mix(color, vec3(0.98, 0.85, 0.60), smoothstep(-soft, soft, inside + 3.2 + 0.5 * sin(p.x * 0.6) * sin(p.y * 0.5)));
            color = mix(vec3(0.98, 0.85, 0.60), color, smoothstep(1.0, 4.0, (here.g - 0.5) * REACH));
            float grain = clamp(1.2 - away / 60, 0, 1) * sin(p.x * 4.1 + 2 * sin(p.y * 1.3)) * sin(p.y * 3.7);
            vec3 paved = vec3(0.56, 0.60, 0.72) * (1 + 0.03 * grain);
            paved = mix(paved, vec3(1.0, 0.97, 0.90), 1 - smoothstep(0.16, 0.16 + soft, abs(inside - 1.5)));
            s.color = toLight(mix(color, paved, smoothstep(-soft, soft, inside))) * mix(0.52, 1.0, here.b);
            s.gloss = 0;
        }
        """);

    static readonly Paint water = new(Plan + """
        void paint(inout Surface s)
        {
            vec2 w = s.world.xz;
            vec3 here = plan(w);
            bool charted = max(abs(w.x), abs(w.y)) < SPAN / 2;
            float away = charted ? (0.5 - here.g) * REACH : 12;
            float lane = charted ? smoothstep(-0.6, 2.5, (here.r - 0.5) * ROADSIDE) : 0;
            float far = distance(eye.xyz, s.world);
            float near = clamp(1 - far / 200, 0, 1);
            s.color = mix(toLight(vec3(0.62, 0.93, 0.91)), toLight(vec3(0.36, 0.80, 0.93)), smoothstep(0.0, 7.0, away));
            s.color = mix(s.color, toLight(vec3(0.22, 0.64, 0.92)), max(lane, smoothstep(9.0, 12.0, away)));
            if (near > 0)
            {
                vec2 p = w * 0.3;
                float ripple = sin(p.x * 2.1 + time * 1.1 + 2 * sin(p.y * 0.9 + time * 0.5)) * sin(p.y * 2.3 - time * 0.9 + 2 * sin(p.x * 0.8));
                s.color += vec3(0.09, 0.12, 0.12) * near * smoothstep(0.2, 0.9, ripple);
                float glitter = sin(w.x * 3.1 + time * 2.2) * sin(w.y * 2.7 - time * 1.7) * sin((w.x + w.y) * 1.3 + time);
                s.color += vec3(0.9) * near * smoothstep(0.78, 0.96, glitter);
            }
            if (away < 4)
            {
                float wave = away - 0.8 - 0.5 * sin(time * 0.9 + 0.2 * (w.x - w.y));
                float foam = max(1 - abs(wave) * 2.0, 0.7 * (1 - abs(wave - 1.8) * 2.2));
                s.color = mix(s.color, vec3(0.95, 1, 1), clamp(foam, 0, 1) * 0.85);
            }
            s.color = mix(s.color, fog.rgb, smoothstep(240.0, 700.0, far));
            s.glow = 0.85;
            s.gloss = 0;
        }
        """);

    /// <summary>The same land on the map: plain, with a white edge round the course.</summary>
    static readonly Paint chart = new(Plan + """
        void paint(inout Surface s)
        {
            vec3 here = plan(s.world.xz);
            float lane = (here.r - 0.5) * ROADSIDE, inland = (here.g - 0.5) * REACH;
            vec3 color = mix(vec3(0.34, 0.74, 0.93), vec3(0.98, 0.87, 0.64), smoothstep(-0.8, 0.8, inland));
            color = mix(color, vec3(0.49, 0.83, 0.45), smoothstep(4.0, 6.0, inland));
            color = mix(color, vec3(1.0), smoothstep(-4.0, -3.0, lane));
            s.color = toLight(mix(color, COURSE, smoothstep(-0.8, 0.8, lane)));
            s.glow = 1;
        }
        """);

    static readonly MotionClip rocking = Circling.Waving("rocking", 0.25f, 3.2f), gliding = Circling.Waving("gliding", 1.2f, 5), hovering = Circling.Waving("hovering", 1.6f, 9);

    /// <summary>Their shadows would hardly be seen.</summary>
    static readonly string[] flat = ["Ground", "Edge", "Flowers", "Rock", "Far island"];

    /// <param name="onRoad">The course is a road, else it lies in the water.</param>
    public static SceneObject[] Make(string course, bool onRoad)
    {
        var plan = Run.Current.Content.Get<Texture>("karts/" + course);
        var (land, far) = (ModelTree.Read("karts/" + course), ModelTree.Read($"karts/{course}_far"));
        var floor = new Material { Paint = onRoad ? road : ground, Texture = plan };
        for (var i = 0; i < land.Children.Count; i++)
        {
            var look = land.Children[i].Get<MeshVisual>()!;
            if (far.Children[i].Get<MeshVisual>() is { } rough) (look.Far, look.FarFrom) = (rough.Mesh, FarFrom);
            else look.Materials = [floor];
            look.CastsShadow = !Array.Exists(flat, name => name == land.Children[i].Name);
        }
        return
        [
            new("Sea")
            {
                Position = new(0, onRoad ? SeaLevel - 0.6f : SeaLevel, 0),
                Components = { new MeshVisual(Toy.Floor(SeaWidth, SeaWidth), new Material { Paint = water, Texture = plan }) { CastsShadow = false } },
            },
            Passers(land, onRoad), land,
            new("Map")
            {
                Layer = Racers.MapLayer,
                Components = { new MeshVisual(Toy.Floor(ChartWidth, ChartWidth), new Material { Paint = chart, Texture = plan }) { CastsShadow = false } },
            },
        ];
    }

    /// <summary>Clouds, gulls and a balloon go round the land, and sail boats where there are some.</summary>
    /// <param name="land">Has one of each; they leave it.</param>
    static SceneObject Passers(SceneObject land, bool onRoad)
    {
        var passers = new SceneObject("Passers");
        if (!onRoad)
            for (var i = 0; i < 3; i++) Add(land.Child("Boat " + i)!, new(0, SeaLevel, 196 + 9 * i), 30 + 115 * i, 1.4f, rocking);
        for (var i = 0; i < 10; i++) Add(Copy("Cloud"), new(0, 52 + i * 5 % 23, 230 + i * 7 % 40), i * 36 + i % 3 * 9, 0.6f).Scale = new(4.5f + i * 7 % 4);
        for (var i = 0; i < 5; i++) Add(Copy("Gull"), new(0, 13 + 2 * i, 30 + 17 * i), 70 * i, 12 - 1.4f * i, gliding).Turn = new(0, -90, -14);
        Add(land.Child("Air balloon")!, new(0, 34, 60), 150, -1.6f, hovering).Scale = new(1.6f);
        foreach (var single in (string[])["Cloud", "Gull"]) land.Child(single)!.Active = false;
        return passers;

        SceneObject Copy(string name)
        {
            var look = land.Child(name)!.Get<MeshVisual>()!;
            return new(name) { Components = { new MeshVisual(look.Mesh!, new Material { Glow = 0.55f }) { CastsShadow = false } } };
        }

        SceneObject Add(SceneObject item, Vector3 at, float angle, float speed, MotionClip? moves = null)
        {
            passers.Children.Add(Circling.Carry(item, at, angle, speed, moves));
            return item;
        }
    }
}
