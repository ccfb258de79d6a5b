/*
 * Turns the plans of one town into blocks of street: ground, houses, things on the road and extras
 * beside it. The constructor reads the town's materials and builds its meshes once, and the blocks
 * share them. Build makes a block for each plan and links those with a fixed successor only when
 * all of them exist. Each block begins in Plain, which lays the bare street; the other helpers
 * hang children and components on it. Start, Empty and End, which make the special blocks, go
 * through Plain as well.
 */
using System.Globalization;
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>Makes the road blocks of a town from its plans.</summary>
public sealed partial class TownBuilder
{
    /// <summary>
    /// Three frontages, so a plan names three groups of houses for each side. Line does not check
    /// this: a fourth word would put houses beyond the block's end.
    /// </summary>
    public const float Length = 3 * Frontage.Length;

    const float SkyGap = 24, SkyHeight = 9;
    const int CoinsInRow = 6;
    const float ArchHeight = 11.3f;

    /// <summary>Whoever flies at full speed passes fewer than three a second: they would flicker.</summary>
    const float ArchGap = 20;

    /// <summary>From the middle of the road, between the trees and lamps.</summary>
    const float Walk = 6.5f;

    /// <summary>Something waits there for the player: on which side, and how far along the street.</summary>
    static readonly (int Side, float Z)[] surprises = [(1, 35), (-1, 85)];

    readonly Town town;
    readonly PickUps pickUps;
    readonly Dictionary<string, (Mesh Fine, Mesh Rough)[]> sides;
    readonly Mesh ground;
    readonly Material[] coats;

    public TownBuilder(Town town, PickUps pickUps)
    {
        (this.town, this.pickUps) = (town, pickUps);
        var model = "runner/" + town.Name;
        coats = ModelTree.Read(model).Children[0].Get<MeshVisual>().Materials;
        sides = town.Sides.ToDictionary(static side => side.Key, side => side.Value.Build(model));
        ground = town.Ground.Build(Length);
        Things = new(town.Name, pickUps);
    }

    public RoadThings Things { get; }

    /// <summary>A piece of street without anything on it.</summary>
    /// <param name="from">Where its houses begin.</param>
    SceneObject Plain(string name, string left, string right, float from = 0)
    {
        // The road's box is 1 high with its middle 0.5 below Street.Surface, so its top is level
        // with the surface. It is 0.1 longer than the block and reaches 0.05 past both ends, which
        // leaves no gap between two blocks.
        var block = new SceneObject(name)
        {
            Children =
            {
                new("BP"),
                new("FP") { Position = new(0, 0, Length) },
                new("Road") { Position = new(0, Street.Surface - 0.5f, Length / 2), Components = { new BoxCollider { Size = new(14, 1, Length + 0.1f) } } },
                GroundAt("Ground", 0),
            },
        };
        Line(block, left.Split(' '), -1, from);
        Line(block, right.Split(' '), 1, from);
        return block;
    }

    SceneObject GroundAt(string name, float z) => new(name)
    {
        Position = new(0, Street.Surface, z),
        Components = { new MeshVisual(ground, new(), new()) { CastsShadow = false }, new AtlesCHanges() },
    };

    /// <summary>All blocks by their plans.</summary>
    public Dictionary<BlockPlan, SceneObject> Build()
    {
        // Links wait for a second pass, as a plan may name one that comes later: rainbow asks for
        // rainbow_2, which is not made yet when rainbow is. A name that no plan bears makes First
        // throw.
        var made = town.Blocks.ToDictionary(static plan => plan, Build);
        foreach (var (plan, block) in made.Where(static one => one.Key.Next != ""))
        {
            var next = plan.Next.Split(' ').Select(name => made[town.Blocks.First(other => other.Name == name)]);
            block.Components.Add(new DependenceScript { Dependence = [.. next] });
        }
        return made;
    }

    SceneObject Build(BlockPlan plan)
    {
        var block = Plain($"{town.Name}_{plan.Name}", plan.Left, plan.Right);
        var road = OnRoad(plan.Rows);
        // The list holds the very objects that become children of the block, and only those in the
        // lanes: sky points, extras and surprises are not in it.
        block.Components.Add(new Mirrored { Things = road });
        Add(block, road);
        AddSky(block);
        AddExtras(block, plan.Extras);
        foreach (var (side, z) in surprises) AddEither(block, [RoadThings.Jack(), RoadThings.Doves()], new(side * Walk, Street.Surface + Ground.Step, z));
        if (plan.Sounds != "") AddSounds(block, plan.Sounds.Split(' '));
        // The arches stand at 0, 20, 40 and so on. Their number is rounded down, so the last one
        // stays at least a whole gap before the end and does not meet the first arch of a tunnel
        // block that follows.
        if (plan.IsTunnel) Cover(block, [.. Enumerable.Range(0, (int)(Length / ArchGap)).Select(static i => i * ArchGap)], "arch");
        if (plan.IsJunction) LetCross(block);
        if (!plan.IsGate) return block;
        Cover(block, [Length - 5], "gate");
        block.Components.Add(new SwitchGroup());
        return block;
    }

    /// <summary>
    /// A sign's index in the string is its lane: (66, ".*.*") gives coins in lanes 1 and 3. The
    /// query is spread into a list at once; were it lazy, Mirrored and the block would each get
    /// things of their own.
    /// </summary>
    List<SceneObject> OnRoad(IEnumerable<(float Z, string Lanes)> rows) =>
    [
        .. from row in rows
           from lane in Enumerable.Range(0, row.Lanes.Length)
           where row.Lanes[lane] != '.'
           select On(row.Lanes[lane], new(Street.Lanes[lane], Street.Surface, row.Z)),
    ];

    static void Add(SceneObject block, IEnumerable<SceneObject> things)
    {
        foreach (var thing in things) block.Children.Add(thing);
    }

    /// <summary>Another one of them each time.</summary>
    static void AddEither(SceneObject block, List<SceneObject> things, Vector3 place)
    {
        foreach (var thing in things) thing.Position = place;
        Add(block, things);
        if (things.Count > 1) block.Components.Add(new ActivateRandomItem { SubItems = things });
    }

    void AddSky(SceneObject block)
    {
        // Points stand at 12, 36, 60 and so on. Their number times 3, modulo 4, walks the lanes 0,
        // 3, 2, 1 and then 0 again, so neighbours in a block never share a lane.
        for (var z = SkyGap / 2; z < Length; z += SkyGap)
            block.Children.Add(new SceneObject("Sky Point")
            {
                Position = new(Street.Lanes[(int)(z / SkyGap) * 3 % 4], SkyHeight, z),
                Components = { new GroupPoint { isSpawnInSkye = true, Obsticals = { pickUps.SkyCoins } } },
            });
    }

    void AddExtras(SceneObject block, string extras)
    {
        foreach (var entry in extras.Split(' ', StringSplitOptions.RemoveEmptyEntries).Chunk(2))
        {
            // Names and places alternate: "big_wheel -20,95" stands at x -20 and z 95, and the
            // sign of x turns it by -90. A name without a place after it fails here.
            var place = entry[1].Split(',').Select(static number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
            AddEither(block, [.. entry[0].Split('|').Select(thing => Extra(thing, MathF.Sign(place[0])))], new(place[0], Street.Surface, place[1]));
        }
    }

    static void AddSounds(SceneObject block, string[] effects) => block.Children.Add(new("Sounds")
    {
        Position = new(0, Street.Surface + 5, Length / 2),
        Components =
        {
            new BoxCollider { Size = new(2 * Ground.Edge, 10, Length - 20), IsTrigger = true },
            new AudioSource { Volume = 0.25f },
            new PlayRandomSoundWhenCharacterPay { AudioList = [.. effects.Select(static name => new clsAudio("effects/" + name))] },
        },
    });

    /// <summary>Something of the town's own. What stands beside the road looks at it.</summary>
    /// <param name="side">Of the road: -1, 1, or 0 for what lies on it or spans it.</param>
    SceneObject Extra(string thing, int side = 0)
    {
        var made = Models.Moving("runner/" + town.Name, thing);
        made.Turn = new(0, side * 90, 0);
        return made;
    }

    /// <summary>One car crosses the road; those on the road stop there. The block is made anew each time, for its car may be gone.</summary>
    void LetCross(SceneObject block)
    {
        const float middle = Length / 2, corner = 13;
        var car = Things.Crossing();
        car.Position = new(corner, Street.Surface, middle);
        block.Children.Add(car);
        block.Children.Add(new("Stop Line")
        {
            Position = new(0, Street.Surface + 1, middle + 8),
            Components = { new BoxCollider { Size = new(2 * Ground.Edge, 2, 1), IsTrigger = true }, new StopCarTressPass() },
        });
        block.Components.Add(new DontPoolThis());
    }

    /// <summary>Arches over the road. Whoever flies sees them in time and stays below; nobody jumps through them.</summary>
    void Cover(SceneObject block, float[] places, string arch)
    {
        // Needs at least one place, and the places in rising order. Roof and curtains reach one
        // unit past the outer arches, so even a gate with its single arch gets a roof 2 long
        // instead of one without length.
        var (start, end) = (places[0] - 1, places[^1] + 1);
        foreach (var z in places)
        {
            var one = Models.Take("runner/" + town.Name, arch);
            one.Position = new(0, Street.Surface, z);
            block.Children.Add(one);
        }
        block.Children.Add(new("Roof") { Position = new(0, ArchHeight, (start + end) / 2), Components = { Zone(4, end - start), new TunnelPushDown() } });
        block.Children.Add(EndOf(Tags.Tunnel, start));
        block.Children.Add(EndOf(Tags.TunnelExt, end));
    }

    /// <summary>A curtain from the road to above the arches: the camera looks for it from high up, and from below them.</summary>
    internal static SceneObject EndOf(string tag, float z) => new(tag)
    {
        Tag = tag, Layer = Layers.Tunnels, Position = new(0, Street.Surface, z), Components = { Zone(ArchHeight + 4, 0.5f) },
    };

    /// <summary>
    /// The offset lifts the box by half its height, so the owner's position is the foot of the
    /// zone, not its middle.
    /// </summary>
    static BoxCollider Zone(float height, float length) => new() { Size = new(13, height, length), Offset = new(0, height / 2, 0), IsTrigger = true };

    void Line(SceneObject block, string[] names, int side, float from)
    {
        for (var i = 0; i < names.Length; i++)
        {
            var near = from + i * Frontage.Length;
            // A row runs to the right as seen from the road, so the two sides run opposite ways.
            // For i = 1 and from = 0 the left row begins after one frontage and the right one
            // after two, and both cover the same stretch.
            var along = side < 0 ? near : near + Frontage.Length;
            var place = new SceneObject(names[i]) { Position = new(side * Ground.Houses, Street.Surface + Ground.Step, along), Turn = new(0, side * 90, 0) };
            block.Children.Add(place);
            foreach (var name in names[i].Split('|'))
            {
                var houses = new SceneObject(name);
                foreach (var (fine, rough) in sides[name]) houses.Components.Add(new MeshVisual(fine, coats) { Far = rough });
                place.Children.Add(houses);
            }
            if (place.Children.Count > 1) place.Components.Add(new ActivateRandomItem { SubItems = [.. place.Children] });
        }
    }

    SceneObject On(char sign, Vector3 place)
    {
        if (sign == '$') return new("Item Point") { Position = place, Components = { new GroupItemPoint() } };
        if (sign is '*' or '^')
        {
            var coins = sign == '*' ? pickUps.Coins(CoinsInRow) : pickUps.CoinArc();
            coins.Position = place;
            return coins;
        }
        // Small and capital letters choose the same things; a capital also sets SpawnObjectAllways
        // below. 'x' and 'a' join several lists. An unknown sign throws while the block is being
        // made, so a slip in a plan does not pass as an empty lane.
        List<SceneObject> things = char.ToLowerInvariant(sign) switch
        {
            'h' => Things.Hurdles,
            'b' => Things.Bars,
            'x' => [.. Things.Hurdles, .. Things.Bars],
            'p' => Things.Walls,
            'c' => Things.Driving,
            'r' => Things.Ramps,
            't' => Things.Bins,
            'm' => Things.Manholes,
            's' => Things.Cans,
            'o' => Things.Balls,
            'k' => Things.Chickens,
            'u' => Things.Cows,
            'w' => Things.Ladies,
            'a' => [.. Things.Balls, .. Things.Chickens, .. Things.Cows, .. Things.Ladies],
            _ => throw new ArgumentException($"Nothing on the road is called '{sign}'."),
        };
        // The list is copied, so a point that changes its own leaves the shared one in Things
        // alone; the templates in it are still the same objects for all points.
        return new("Obstacle Point") { Position = place, Components = { new GroupPoint { Obsticals = [.. things], SpawnObjectAllways = char.IsUpper(sign) } } };
    }
}
