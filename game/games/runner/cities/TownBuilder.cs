using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Makes the road blocks of a town from its plans.</summary>
public sealed class TownBuilder
{
    public const float Length = 3 * Frontage.Length;

    const float SkyGap = 24, SkyHeight = 9;
    const int CoinsInRow = 6;
    const float ArchGap = 8, ArchHeight = 11.3f;

    /// <summary>From the middle of the road, between the trees and lamps.</summary>
    const float Walk = 6.5f;

    /// <summary>Something waits there for the player: on which side, and how far along the street.</summary>
    static readonly (int Side, float Z)[] surprises = [(1, 30), (-1, 85)];


    readonly Town town;
    readonly PickUps pickUps;
    readonly Dictionary<string, (Mesh Fine, Mesh Rough)[]> sides;
    readonly Mesh ground;
    readonly Material[] coats;

    public TownBuilder(Town town, PickUps pickUps)
    {
        (this.town, this.pickUps) = (town, pickUps);
        var model = "runner/" + town.Name;
        coats = ModelTree.Read(model).Children[0].Get<MeshVisual>()!.Materials;
        sides = town.Sides.ToDictionary(static side => side.Key, side => side.Value.Build(model));
        ground = town.Ground.Build(Length);
        Things = new(town.Name, pickUps);
    }

    public RoadThings Things { get; }

    /// <summary>The first block of a run. Houses stand behind the player too, and cars that come past the start end there.</summary>
    public SceneObject Start()
    {
        var sides = town.Sides.Keys.ToArray();
        var block = Plain(town.Name + "_start", string.Join(' ', sides[..4]), string.Join(' ', sides[2..6]), -Frontage.Length);
        foreach (var (row, lanes) in ((float, string)[])[(88, ".**."), (106, "^..^"), (106, "H..H")])
            for (var lane = 0; lane < lanes.Length; lane++)
                if (lanes[lane] != '.') block.Children.Add(On(lanes[lane], new(Street.Lanes[lane], Street.Surface, row)));
        block.Children.Add(new("Behind the start")
        {
            Position = new(0, Street.Surface + 1, 0),
            Components = { new BoxCollider { Size = new(2 * Ground.Edge, 2, 40), IsTrigger = true }, new Body { Motion = Motion.Kinematic }, new DeleteOnCollistion() },
        });
        block.Children.Add(new("Ground behind") { Position = new(0, Street.Surface, -Length), Components = { new MeshVisual(ground, new(), new()) { CastsShadow = false }, new AtlesCHanges() } });
        return block;
    }

    /// <summary>Takes the place of a block that was cleared.</summary>
    public SceneObject Empty()
    {
        var sides = town.Sides.Keys.ToArray();
        return Plain(town.Name + "_empty", string.Join(' ', sides[..3]), string.Join(' ', sides[1..4]));
    }

    /// <summary>A piece of street without anything on it.</summary>
    /// <param name="from">Where its houses begin.</param>
    SceneObject Plain(string name, string left, string right, float from = 0)
    {
        var block = new SceneObject(name)
        {
            Children =
            {
                new("BP"),
                new("FP") { Position = new(0, 0, Length) },
                new("Road") { Position = new(0, Street.Surface - 0.5f, Length / 2), Components = { new BoxCollider { Size = new(14, 1, Length + 0.1f) } } },
                new("Ground") { Position = new(0, Street.Surface, 0), Components = { new MeshVisual(ground, new(), new()) { CastsShadow = false }, new AtlesCHanges() } },
            },
        };
        Line(block, left.Split(' '), -1, from);
        Line(block, right.Split(' '), 1, from);
        return block;
    }

    /// <summary>All blocks by their plans.</summary>
    public Dictionary<BlockPlan, SceneObject> Build()
    {
        var made = town.Blocks.ToDictionary(static plan => plan, Build);
        foreach (var (plan, block) in made)
            if (plan.Next != "") block.Components.Add(new DependenceScript { Dependence = [.. plan.Next.Split(' ').Select(next => made[town.Blocks.First(other => other.Name == next)])] });
        return made;
    }

    SceneObject Build(BlockPlan plan)
    {
        var block = Plain($"{town.Name}_{plan.Name}", plan.Left, plan.Right);
        var road = new Mirrored();
        foreach (var (z, lanes) in plan.Rows)
            for (var lane = 0; lane < lanes.Length; lane++)
                if (lanes[lane] != '.') road.Things.Add(On(lanes[lane], new(Street.Lanes[lane], Street.Surface, z)));
        foreach (var thing in road.Things) block.Children.Add(thing);
        block.Components.Add(road);
        for (var z = SkyGap / 2; z < Length; z += SkyGap)
            block.Children.Add(new SceneObject("Sky Point")
            {
                Position = new(Street.Lanes[(int)(z / SkyGap) * 3 % 4], SkyHeight, z),
                Components = { new GroupPoint { isSpawnInSkye = true, Obsticals = { pickUps.SkyCoins } } },
            });
        var extras = plan.Extras.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < extras.Length; i += 2)
        {
            var place = extras[i + 1].Split(',');
            var things = extras[i].Split('|').Select(thing => Extra(thing, float.Parse(place[0]), float.Parse(place[1]))).ToList();
            foreach (var thing in things) block.Children.Add(thing);
            if (things.Count > 1) block.Components.Add(new ActivateRandomItem { SubItems = things });
        }
        foreach (var (side, z) in surprises)
        {
            List<SceneObject> either = [RoadThings.Jack(), RoadThings.Doves()];
            foreach (var one in either)
            {
                one.Position = new(side * Walk, Street.Surface + Ground.Step, z);
                block.Children.Add(one);
            }
            block.Components.Add(new ActivateRandomItem { SubItems = either });
        }
        if (plan.Sounds != "")
            block.Children.Add(new("Sounds")
            {
                Position = new(0, Street.Surface + 5, Length / 2),
                Components =
                {
                    new BoxCollider { Size = new(2 * Ground.Edge, 10, Length - 20), IsTrigger = true },
                    new AudioSource { Volume = 0.25f },
                    new PlayRandomSoundWhenCharacterPay { AudioList = [.. plan.Sounds.Split(' ').Select(static name => new clsAudio("effects/" + name))] },
                },
            });
        if (plan.IsTunnel) Cover(block, [.. Enumerable.Range(0, (int)(Length / ArchGap)).Select(static i => (i + 0.5f) * ArchGap)], "arch");
        if (plan.IsJunction) LetCross(block);
        if (!plan.IsGate) return block;
        Cover(block, [Length - 8], "gate");
        block.Components.Add(new SwitchGroup());
        return block;
    }

    /// <summary>The end of a stage: the street leads into the house that waits there.</summary>
    public SceneObject End()
    {
        const float finish = 58, door = 83;
        var side = town.Sides.Keys.First();
        var block = Plain(town.Name + "_end", $"{side} {side}", $"{side} {side}");
        var house = Models.Take("runner/props", "home");
        (house.Name, house.Position) = ("House", new(0, Street.Surface, door));
        var moves = new Animator(Antics.House);
        house.Components.Add(moves);
        house.Components.Add(new BoxCollider { Size = new(5, 4, 1), Offset = new(0, 2, 3), IsTrigger = true });
        var cat = ModelTree.Read("runner/treats", "cat");
        cat.Active = false;
        cat.Components.Add(new PlayAudio { audioClip = new("effects/party_big") });
        cat.Children.Add(new SceneObject("Party") { Components = { new Confetti() } });
        var (chimney, view) = (new SceneObject("Chimney") { Position = new(4.6f, 11.7f, 4), Children = { cat } }, new SceneObject("View") { Position = new(3.9f, 17.2f, -8) });
        house.Children.Add(chimney);
        house.Children.Add(view);
        house.Components.Add(new EndAnimationEvents { Cat = cat, House = moves, CamerMOvePoint = view });
        var inside = new SceneObject("Inside") { Position = new(0, Street.Surface + 1.1f, door + 5) };
        block.Children.Add(house);
        block.Children.Add(inside);
        block.Children.Add(new("Finish")
        {
            Tag = Tags.WinTrigger,
            Layer = Layers.Obstacles,
            Position = new(0, Street.Surface, finish),
            Components = { new BoxCollider { Size = new(14, 16, 2), Offset = new(0, 8, 0), IsTrigger = true }, new WinTrigger { GoToPoint = inside, Anm = moves } },
        });
        foreach (var (x, z) in ((float, float)[])[(-16, 104), (14, 108), (-2, 116)])
        {
            var hill = Extra("hill", 0, z);
            hill.Position += new Vector3(x, 0, 0);
            block.Children.Add(hill);
        }
        return block;
    }

    /// <summary>Something of the town's own. Lines sway, wheels turn, and what stands beside the road looks at it.</summary>
    SceneObject Extra(string thing, float aside, float ahead)
    {
        var made = Models.Take("runner/" + town.Name, thing);
        (made.Position, made.Turn) = (new(aside, Street.Surface, ahead), new(0, MathF.Sign(aside) * 90, 0));
        foreach (var part in made.Children)
        {
            var moves = new ClipPlayer(part.Name.EndsWith("wheel", StringComparison.Ordinal) ? Antics.Spin : Antics.Sway) { Loops = true };
            part.Components.Add(moves);
            part.Components.Add(new PerformanceDeactivator { isAnimation = true, myAnimation = moves });
            foreach (var cabin in part.Children) cabin.Components.Add(new RotationZero());
        }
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
        var (start, end) = (places[0] - 1, places[^1] + 1);
        foreach (var z in places)
        {
            var one = Models.Take("runner/" + town.Name, arch);
            one.Position = new(0, Street.Surface, z);
            block.Children.Add(one);
        }
        block.Children.Add(Above("Roof", "", start, end, new TunnelPushDown()));
        block.Children.Add(Above("Mouth", Tags.Tunnel, start - 0.5f, start));
        block.Children.Add(Above("Exit", Tags.TunnelExt, end, end + 0.5f));
    }

    static SceneObject Above(string name, string tag, float start, float end, params Component[] behaviour)
    {
        var zone = new SceneObject(name)
        {
            Tag = tag,
            Position = new(0, ArchHeight, (start + end) / 2),
            Components = { new BoxCollider { Size = new(13, 4, end - start), Offset = new(0, 2, 0), IsTrigger = true } },
        };
        foreach (var component in behaviour) zone.Components.Add(component);
        return zone;
    }

    void Line(SceneObject block, string[] names, int side, float from)
    {
        for (var i = 0; i < names.Length; i++)
        {
            var near = from + i * Frontage.Length;
            var place = new SceneObject(names[i]) { Position = new(side * Ground.Houses, Street.Surface + Ground.Step, side < 0 ? near : near + Frontage.Length), Turn = new(0, side * 90, 0) };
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
            'o' => Things.Balls,
            'k' => Things.Chickens,
            'u' => Things.Cows,
            'w' => Things.Ladies,
            _ => throw new ArgumentException($"Nothing on the road is called '{sign}'."),
        };
        return new("Obstacle Point") { Position = place, Components = { new GroupPoint { Obsticals = [.. things], SpawnObjectAllways = char.IsUpper(sign) } } };
    }
}
