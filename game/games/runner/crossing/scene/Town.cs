using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The toy town: two roads of two lanes each, which run along x. The baby begins on the near pavement.</summary>
static class Town
{
    public const float NearEdge = -7.7f, FarEdge = 8.1f, SideEdge = 12.6f;

    /// <summary>Out of view on both sides, or in a tunnel where a very wide window sees so far.</summary>
    const float RoadEnd = 16;

    /// <summary>Of a tunnel from where cars come in.</summary>
    const float TunnelMiddle = 1.6f;

    const float HillTop = 2.25f;

    /// <summary>Stops the baby, cars and bombs.</summary>
    const float Fence = -8.15f;

    /// <summary>Of lanterns before the field, which must hide nothing.</summary>
    const float LowSize = 0.42f;

    const float River = 9.9f, RiverEnd = 24;

    /// <summary>The roads are of large stones, as in the streets where one runs.</summary>
    static readonly Paint paving = new("""
        void paint(inout Surface s)
        {
            vec2 p = s.world.xz / 1.18 + vec2(0, 0.14);
            bool road = abs(abs(s.world.z - 0.1) - 3.2) < 2.4 && s.color.r < 0.6;
            float row = floor(p.y);
            vec2 at = vec2(p.x + 0.5 * mod(row, 2.0), p.y), inside = abs(fract(at) - 0.5);
            float chance = fract(sin(dot(floor(at), vec2(12.99, 78.23))) * 43758.55);
            float stone = 1 + 0.07 * (chance - 0.5) - 0.11 * smoothstep(0.45, 0.485, max(inside.x, inside.y));
            if (road) s.color *= vec3(0.9, 1.07, 1.12) * stone;
        }
        """);

    static readonly float[] lanterns = [-9.6f, -3.2f, 3.2f, 9.6f];

    public static readonly Vector3 Beginning = new(0, 0, -6.7f);

    /// <summary>Middle of each lane, nearest first. Cars take turns in driving to the right and to the left.</summary>
    static readonly float[] lanes = [-4.25f, -1.95f, 2.15f, 4.45f];

    /// <summary>Where cars come in.</summary>
    public static Vector3[] InstancePoints => [.. lanes.Select(static (z, lane) => new Vector3(lane % 2 == 0 ? -RoadEnd : RoadEnd, 0.05f, z))];

    /// <summary>What the baby stands on, wherever it is.</summary>
    public static SceneObject Floor() => new("Floor")
    {
        Components =
        {
            new BoxCollider { Size = new(90, 2, 60), Offset = new(0, -1, 4), Friction = 0.1f },
            new BoxCollider { Size = new(90, 1.2f, 1), Offset = new(0, 0.6f, Fence - 0.5f), Friction = 0.1f },
        },
    };

    internal static SceneObject Make(Journey.Place place)
    {
        var town = ModelTree.Read("crossing/" + place.Model);
        var rough = ModelTree.Read($"crossing/{place.Model}_far").Children.ToDictionary(static part => part.Name);
        town.Active = false;
        foreach (var part in town.Children)
        {
            // Rough forms throw the shadows; what has none is flat. The camera always keeps the distance for which the fine ones are made.
            var look = part.Get<MeshVisual>();
            look.CastsShadow = rough.TryGetValue(part.Name, out var light);
            (look.Far, look.FarFrom) = (light?.Get<MeshVisual>().Mesh, float.MaxValue);
            if (part.Name == "roads") look.Materials = [.. look.Materials.Select(static material => material with { Paint = paving })];
        }
        foreach (var road in lanes.Chunk(2))
            foreach (var x in new[] { -RoadEnd - TunnelMiddle, RoadEnd + TunnelMiddle }) town.Children.Add(Tunnel(x, road.Average(), place));
        SceneObject[] extras =
        [
            .. place.Snows
                ? [Goes(Sledge("main penguin"), 46, 0.6f, 0.2f), Goes(Sledge("two sledge"), 58, 0.3f, 0.75f), Snow()]
                : new[] { Goes(Toys.Shape("boat", 0.8f), 46, 0.6f, 0.2f), Goes(Toys.Shape("boat_blue", 0.8f), 58, 0.3f, 0.75f) },
            .. place.HasLanterns ? lanterns.SelectMany(static x => new[] { Lantern(x, FarEdge + 0.35f, 1), Lantern(x + 1.6f, Fence, LowSize) }) : [],
        ];
        foreach (var extra in extras) town.Children.Add(extra);
        return town;
    }

    static SceneObject Lantern(float x, float z, float size) => new("Lantern")
    {
        Position = new(x, 0, z),
        Children =
        {
            Toys.Shape("lantern", size),
            new("Light")
            {
                Position = new(0, 2.2f, size < 1 ? 1.4f : -0.6f),
                Components = { new PointLight { Color = 0xFFC670, Strength = 1.5f, Reach = 7.5f } },
            },
        },
    };

    static SceneObject Snow() => new("Snow")
    {
        Position = new(0, 6, 0),
        Components =
        {
            new Particles
            {
                Warm = true, Rate = 40, Most = 260, Source = Source.Box, SourceSize = new(36, 12, 26), Speed = (-1.6f, -0.9f), Life = 5, Size = (0.2f, 0.42f),
                ColorOverLife = [Color.White.Fade(0), Color.White, Color.White, Color.White.Fade(0)],
            },
        },
    };

    /// <summary>A hill with a round mouth in a pale rim. On it grows what stands behind the fence.</summary>
    static SceneObject Tunnel(float x, float z, Journey.Place place) => new("Tunnel")
    {
        Position = new(x, 0, z),
        Children =
        {
            new("Hill") { Position = new(0, 0.5f, 0), Components = { new MeshVisual(Toy.Box(new Vector3(6.2f, 3.6f, 6), 0.9f), new Material(place.Hills)) } },
            Arch("Rim", 6.6f, 5.4f, Palette.Cream),
            Arch("Mouth", 6.7f, 4.4f, 0x6A618F),
            Planted(place.Model, "bushes_0", new(0, HillTop, 1.9f)),
            Planted(place.Model, "flowers_4", new(-1.4f, HillTop, 0)),
            Planted(place.Model, "flowers_-4", new(1.4f, HillTop, 0)),
            Planted(place.Model, "bushes_0", new(0, HillTop, -1.9f)),
        },
    };

    /// <summary>A strip of the near edge of the place, on another ground.</summary>
    static SceneObject Planted(string model, string strip, Vector3 at)
    {
        var made = ModelTree.Read("crossing/" + model, strip);
        var mesh = made.Get<MeshVisual>().Mesh!;
        made.Position = at - ((mesh.Least + mesh.Most) / 2) with { Y = 0 };
        return made;
    }

    /// <summary>The upper half of a lying cylinder.</summary>
    static SceneObject Arch(string name, float length, float width, Color color) => new(name)
    {
        Turn = new(0, 0, 90),
        Scale = new(0.78f, 1, 1),
        Components = { new MeshVisual(Toy.Cylinder(width, length, 0.1f), new Material(color)) { CastsShadow = false } },
    };

    /// <summary>For the frozen river.</summary>
    static SceneObject Sledge(string form)
    {
        var sledge = ModelTree.Read("vehicles/winter", form);
        (sledge.Turn, sledge.Scale) = (new(0, 90, 0), new(0.5f));
        return new("Sledge") { Children = { sledge } };
    }

    /// <summary>Goes down the river again and again.</summary>
    /// <param name="seconds">From one end to the other.</param>
    /// <param name="begins">Part of the way that lies behind it already.</param>
    static SceneObject Goes(SceneObject thing, float seconds, float aside, float begins)
    {
        var start = -RiverEnd + 2 * RiverEnd * begins;
        var left = seconds * (1 - begins);
        var trip = new MotionClip("Trip")
        {
            Curves =
            {
                { Property.X, (0, start), (left, RiverEnd, Ease.Linear), (left, -RiverEnd), (seconds, start, Ease.Linear) },
                { Property.Spin.On(thing.Name), [.. Enumerable.Range(0, (int)seconds + 1).Select(static i => (CurveKey)(i, i % 2 == 0 ? -4f : 4f))] },
            },
        };
        return new("On the river")
        {
            Position = new(start, 0, River + aside),
            Components = { new ClipPlayer(trip) { Loops = true } },
            Children = { thing },
        };
    }

    /// <summary>The borders of the field: the river and both sides. On the near side there is a fence.</summary>
    public static SceneObject[] Edges(SceneObject joystick)
    {
        const float thick = 2, high = 4; // who is thrown into the air flies over them
        var (depth, middle) = (FarEdge - NearEdge, (FarEdge + NearEdge) / 2);
        return
        [
            Edge(new(0, 0, FarEdge + thick / 2), new(60, high, thick)),
            Edge(new(-SideEdge - thick / 2, 0, middle), new(thick, high, depth)),
            Edge(new(SideEdge + thick / 2, 0, middle), new(thick, high, depth)),
        ];

        SceneObject Edge(Vector3 at, Vector3 size) => new("Edge")
        {
            Position = at,
            Components = { new BoxCollider { Size = size, IsTrigger = true }, new OutOfBounds(joystick) },
        };
    }
}
