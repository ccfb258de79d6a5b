using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The templates of everything that stands, drives and runs about on the lanes of one town. All are at home in the middle of a lane.</summary>
public sealed class RoadThings
{
    const string Props = "runner/props", Cars = "runner/cars";

    /// <summary>Units behind the player at which a thing can be used again.</summary>
    const float Passed = 12;

    const float Widest = 2.2f, HurdleTop = 1.1f, BarFrom = 1.5f, BarTo = 5;

    /// <summary>The sides of what one may run on end so far below its top.</summary>
    const float Rim = 0.25f;

    const float RampLength = 6, RoofHeight = 3, BusLength = 5.7f;

    static readonly string[] engines = ["effects/motor_loop", "effects/horn"];

    readonly string town;

    public RoadThings(string town, PickUps pickUps)
    {
        this.town = town;
        Hurdles = [Hurdle(town + "_hurdle"), Hurdle(town + "_hurdle_2")];
        Bars = [Bar(town + "_bar"), Bar(town + "_bar_2")];
        string[] cars = town switch
        {
            "normal" => ["normal_blue", "normal_taxi", "normal_van"],
            "china" => ["china_panda", "china_rickshaw", "china_van"],
            _ => ["italy_bubble", "italy_lemons", "italy_van"],
        };
        Walls = [.. cars.Append(town + "_bus").Select(Standing)];
        Driving = [.. cars.Select(Moving)];
        foreach (var car in Walls.Concat(Driving)) car.Components.Add(new AddToPool { Distance = Passed });
        Walls.Add(Wall(town + "_wall"));
        Ramps = [Ramp(town, pickUps)];
    }

    /// <summary>To jump over.</summary>
    public List<SceneObject> Hurdles { get; }

    /// <summary>To slide under.</summary>
    public List<SceneObject> Bars { get; }

    /// <summary>To go round: parked cars, and a thing as high as they are.</summary>
    public List<SceneObject> Walls { get; }

    public List<SceneObject> Driving { get; }

    /// <summary>A ramp to the roofs of two buses, where coins lie.</summary>
    public List<SceneObject> Ramps { get; }

    public List<SceneObject> Bins { get; } = [Bin()];
    public List<SceneObject> Manholes { get; } = [Manhole()];
    public List<SceneObject> Balls { get; } = [Ball()];
    public List<SceneObject> Chickens { get; } = [Chicken()];
    public List<SceneObject> Cows { get; } = [Cow()];
    public List<SceneObject> Ladies { get; } = [Lady()];

    public IEnumerable<SceneObject> All => [.. Hurdles, .. Bars, .. Walls, .. Driving, .. Ramps, .. Bins, .. Manholes, .. Balls, .. Chickens, .. Cows, .. Ladies];

    static SceneObject Hurdle(string model)
    {
        var (look, mesh) = Look(Props, model);
        var size = new Vector3(MathF.Min(mesh.Most.X - mesh.Least.X, Widest) - 0.2f, MathF.Min(mesh.Most.Y, HurdleTop), mesh.Most.Z - mesh.Least.Z);
        return Obstacle(model, look, size, size.Y / 2);
    }

    static SceneObject Bar(string model) => Obstacle(model, Look(Props, model).Look, new(Widest, BarTo - BarFrom, 0.4f), (BarFrom + BarTo) / 2);

    static SceneObject Wall(string model)
    {
        var (look, mesh) = Look(Props, model);
        return Obstacle(model, look, new(2, mesh.Most.Y, mesh.Most.Z - mesh.Least.Z), mesh.Most.Y / 2);
    }

    static SceneObject Obstacle(string name, SceneObject look, Vector3 size, float middle) => new(name)
    {
        Tag = Tags.Obstacles,
        Layer = Layers.Obstacles,
        Components = { new BoxCollider { Size = size, Offset = new(0, middle, 0) }, new Animator(Antics.Rocking), new AddToPool { Distance = Passed } },
        Children = { look },
    };

    static SceneObject Standing(string model)
    {
        var car = Car(model);
        car.Name = model + " parked";
        return car;
    }

    /// <summary>Comes out of a side street and has crossed the road when even the fastest runner arrives. Sometimes it waits there.</summary>
    public SceneObject Crossing()
    {
        var car = Moving(town + "_van");
        car.Turn = new(0, 90, 0);
        var drive = car.Get<MovingForward>()!;
        (drive.DontPool, drive.isMoveXDirection, drive.isRandomizeMove, drive.StartAt, drive.Speed) = (true, true, true, 90, 7);
        car.Components.Add(new DeleteCloseItems());
        return car;
    }

    /// <summary>Drives towards the player, and waits behind whatever is in its way.</summary>
    static SceneObject Moving(string model)
    {
        var car = Car(model);
        var length = car.Get<BoxCollider>()!.Size.Z;
        car.Components.Add(new Body { Motion = Motion.Kinematic });
        car.Components.Add(new AudioSource());
        car.Components.Add(new MovingForward { StartAt = 75, Speed = 7, StartAudioAt = 45, Audio = new(engines[model.Length % 2]) { Volume = 0.35f } });
        car.Children.Add(new("Sensor")
        {
            Position = new(0, 0.8f, -length / 2 - 1.2f),
            Components = { new BoxCollider { Size = new(1.4f, 1, 2), IsTrigger = true }, new StopCar() },
        });
        return car;
    }

    /// <summary>One can land on its roof.</summary>
    static SceneObject Car(string model)
    {
        var (look, mesh) = Look(Cars, model);
        var (length, top) = (mesh.Most.Z - mesh.Least.Z, MathF.Min(mesh.Most.Y, RoofHeight));
        var middle = (mesh.Most.Z + mesh.Least.Z) / 2;
        return new(model)
        {
            Tag = Tags.Obstacles,
            Layer = Layers.Obstacles,
            Components = { new BoxCollider { Size = new(2, top - Rim, length), Offset = new(0, (top - Rim) / 2, middle) } },
            Children = { look, Roof(top, middle, length) },
        };
    }

    static SceneObject Roof(float top, float middle, float length) =>
        new("Roof") { Components = { new BoxCollider { Size = new(1.9f, 0.5f, length - 0.1f), Offset = new(0, top - 0.25f, middle) } } };

    static SceneObject Ramp(string town, PickUps pickUps)
    {
        var rise = MathF.Atan2(RoofHeight, RampLength) * 180 / MathF.PI;
        var deck = MathF.Sqrt(RoofHeight * RoofHeight + RampLength * RampLength);
        var coins = pickUps.Coins(5);
        coins.Position = new(0, RoofHeight, RampLength + 0.5f);
        var ramp = new SceneObject(town + "_ramp")
        {
            Components = { new AddToPool { Distance = RampLength + 2 * BusLength + Passed } },
            Children =
            {
                Look(Props, town + "_ramp").Look,
                new("Deck")
                {
                    Position = new(0, RoofHeight / 2, RampLength / 2),
                    Turn = new(-rise, 0, 0),
                    Components = { new BoxCollider { Size = new(2.2f, 0.4f, deck), Offset = new(0, -0.2f, 0) }, new ExtraTages { Tages = { ExtraTages.Ramp } } },
                },
                Flank(3.2f, 4.6f, 0.8f),
                Flank(4.6f, RampLength, 1.5f),
                coins,
            },
        };
        for (var i = 0; i < 2; i++)
        {
            var bus = Car(town + "_bus");
            bus.Position = new(0, 0, RampLength + BusLength * (i + 0.5f) + 0.1f);
            bus.Components.Add(new DestroyeParent { Parent = ramp });
            ramp.Children.Add(bus);
        }
        return ramp;

        SceneObject Flank(float from, float to, float top) => new("Flank")
        {
            Tag = Tags.Obstacles,
            Layer = Layers.Obstacles,
            Components = { new BoxCollider { Size = new(2, top, to - from), Offset = new(0, top / 2, (from + to) / 2) } },
        };
    }

    static SceneObject Bin() => Prop("Trash Can", Tags.TrashCan, "bin", 0.55f, Antics.Bin);

    static SceneObject Manhole()
    {
        var hole = Prop("Manhole", Tags.Manhole, "manhole", 0.6f, Antics.Manhole);
        hole.Components.Add(new ActivateManhole { Distance = 30, Sound = new("effects/pop_3") });
        return hole;
    }

    static SceneObject Chicken() => Prop("Chicken", Tags.Chicken, "chicken", 0.7f, Antics.Chicken);

    /// <summary>The player runs on through it.</summary>
    static SceneObject Prop(string name, string tag, string model, float radius, StateMachine moves) => new(name)
    {
        Tag = tag,
        Layer = Layers.Obstacles,
        Components = { new BallCollider { Radius = radius, Offset = new(0, radius, 0), IsTrigger = true }, new Animator(moves), new ResetAnimation(), new AddToPool { Distance = Passed } },
        Children = { Models.Take(Props, model) },
    };

    static SceneObject Ball()
    {
        var look = Models.Take(Props, "ball");
        var stars = Effects.Sparkle(0xFF7FB0);
        look.Position = stars.Position = new(0, 0.67f, 0);
        return new("Ball")
        {
            Components = { new AddToPool { Distance = Passed } },
            Children =
            {
                new("Rolling")
                {
                    Tag = Tags.Ball,
                    Layer = Layers.Obstacles,
                    Components =
                    {
                        new BallCollider { Radius = 0.8f, Offset = new(0, 0.8f, 0), IsTrigger = true },
                        new MoveBall { MoveDirection = new(0, 0, 0.9f), speed = 3, closerSound = new("effects/bounce") { Volume = 0.6f }, Partical = stars },
                    },
                    Children = { look, stars },
                },
            },
        };
    }

    static SceneObject Cow()
    {
        var look = Models.Take(Props, "cow");
        look.Components.Add(new ClipPlayer(Antics.Chewing) { Loops = true });
        var leap = new ClipPlayer(Antics.Leap) { PlaysAtOnce = false };
        var (stars, lunch) = (Effects.Sparkle(Palette.Yellow), Models.Take("runner/normal", "flowers"));
        lunch.Position = new(0, 0, -2.2f);
        return new("Cow")
        {
            Layer = Layers.Obstacles,
            Components =
            {
                new BoxCollider { Size = new(1.3f, 2, 2.2f), Offset = new(0, 1, 0), IsTrigger = true },
                new Cow { StartAudioAt = 40, CowIdelSound = new("effects/cow") { Volume = 0.7f }, CowCollistionSound = new("effects/cow") { pitch = 1.3f } },
                new ActivateAnimation { anm = leap, partical = stars, OtherTrash = lunch },
                new AddToPool { Distance = 3 * Passed, EnableObjects = { lunch } },
            },
            Children = { new("Leap") { Components = { leap }, Children = { look } }, stars, lunch },
        };
    }

    static SceneObject Lady() => new("Lady")
    {
        Layer = Layers.Obstacles,
        Components =
        {
            new BoxCollider { Size = new(1.2f, 2, 1.2f), Offset = new(0, 1, 0), IsTrigger = true },
            new Animator(Antics.Lady), new SetAnimatoreVAlue(),
            new Lady { YellSound = { new("effects/chatter_voice_0"), new("effects/chatter_voice_2"), new("effects/chatter_voice_4") } },
            new AddToPool { Distance = Passed },
        },
        Children = { Models.Take(Props, "woman") },
    };

    /// <summary>Stands on the walk and jumps out of its box as the player comes.</summary>
    public static SceneObject Jack() => Surprise("Jack", Models.Take(Props, "jack"), Antics.Jack, "effects/spring", isShy: true);

    /// <summary>Sit on the walk until the player comes.</summary>
    public static SceneObject Doves()
    {
        var flock = Models.Take(Props, "doves");
        return Surprise("Doves", flock, Antics.FlyOff(flock), "effects/bird", isShy: false);
    }

    static SceneObject Surprise(string name, SceneObject look, StateMachine moves, string sound, bool isShy)
    {
        var stars = Effects.Sparkle(Palette.Yellow);
        stars.Position = new(0, 1.8f, 0);
        return new(name)
        {
            Components =
            {
                new Animator(moves),
                new ActivateManhole { Distance = 22, isRandomize = isShy, Sound = new(sound) { Volume = 0.5f }, EnableObjects = { stars } },
            },
            Children = { look, stars },
        };
    }

    static (SceneObject Look, Mesh Mesh) Look(string model, string thing)
    {
        var look = Models.Take(model, thing);
        look.Name = "Look";
        return (look, look.Get<MeshVisual>()!.Mesh!);
    }
}
