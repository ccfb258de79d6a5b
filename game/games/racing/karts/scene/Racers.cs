using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>The player's kart and its rivals.</summary>
sealed class Racers(Course course, RaceKind kind)
{
    public const int Rivals = 5;

    /// <summary>What only the map shows.</summary>
    public const int MapLayer = 12;

    const float Mass = 40, Calm = 6; // how soon a bumped kart stops turning
    const float Width = 1.9f, Length = 3.7f, Sight = 4; // the trigger reaches so far ahead of a rival
    const float SensorHeight = 0.9f; // passes below the pickups, which only the hull takes
    const float EngineVolume = 0.9f, RivalVolume = 0.4f;
    const float HullMiddle = 1.3f; // above all wheels: they would climb whatever slopes away below them
    const float WaySide = 3.4f; // where others get past
    const float Marker = 15, Waves = 0.06f;
    const float Quick = 0.5f, Gentle = 0.2f; // turns of rivals and of the player: a child sees late that a turn is enough

    /// <summary>Before the start. The player comes last, in the middle, with nobody in front of its face or its camera.</summary>
    static readonly (float Along, float Aside)[] grid = [(-14, 0), (-5, -4.7f), (-5, 4.7f), (-10, -4.7f), (-10, 4.7f), (-24, 4.7f)];

    /// <summary>The baby steers, and throws up its arms when it has arrived.</summary>
    static readonly StateMachine driving = new()
    {
        States = { new(GuestBaby.Idle, "drive"), new("Cheer", "first") },
        Transitions = { new(GuestBaby.Idle, "Cheer", If.On(Cheering.Arrived)), new("Cheer", GuestBaby.Idle, If.Off(Cheering.Arrived)) },
    };

    /// <summary>Miles an hour on each setting. The last one dawdles on the easiest, so that no child comes in last.</summary>
    static readonly float[][] speeds = [[21.5f, 25.7f, 28.5f], [19.5f, 24.7f, 27.5f], [22.5f, 26.8f, 29.5f], [18.5f, 23.6f, 26.5f], [11.5f, 25.2f, 28]];

    static readonly Color[] colors = [Palette.Red, Palette.Yellow, Palette.Blue, Palette.Green, Palette.Pink, Palette.Violet];

    /// <param name="driver">Makes the player's driver, given its spray.</param>
    public SceneObject Player(Func<Particles?, ExamplePlayerController> driver)
    {
        var baby = GuestBaby.Make(driving, "baby/karts");
        baby.Components.Add(new Cheering());
        baby.Get<Model>().CastsShadow = false; // the kart's covers it, and the baby is the heaviest thing in the picture
        (baby.Position, baby.Turn, baby.Scale) = (kind.Seat, new(0, 180, 0), new(0.85f));
        return Make(0, "Player", baby, 0, driver);
    }

    public SceneObject Rival(int number)
    {
        var sensor = new SceneObject("Off-road sensor") { Position = new(0, 0.9f, 0) };
        var animal = ModelTree.Read("karts/boats", "driver_" + kind.Drivers[number]);
        animal.Position = new(0, 0.4f, -0.3f);
        var rival = Make(number + 1, "Car", animal, Sight, spray => new ExampleAIController
        {
            offRoadSensor = sensor, AIID = number, waterParticle = spray,
            MPHDifficulty = speeds[number],
        });
        rival.Children.Add(sensor);
        rival.Get<AudioSource>().Volume = 0; // until it is known how near it is
        rival.Components.Add(new NearbySound { Volume = RivalVolume });
        return rival;
    }

    /// <param name="solid">Tag of what others bump into.</param>
    /// <param name="sight">How far the trigger reaches beyond the bow.</param>
    SceneObject Make(int number, string solid, SceneObject driver, float sight, Func<Particles?, KartDriver> steers)
    {
        var (place, turn) = course.At(grid[number].Along, grid[number].Aside);
        var (vehicle, wheels) = kind.Vehicle(number);
        var look = new SceneObject("Look") { Children = { vehicle, driver } };
        var body = new SceneObject("Body") { Children = { look } };
        foreach (var wheel in wheels) body.Children.Add(wheel);
        var kart = new KartController
        {
            body = body, wheelFL = wheels[0], wheelFR = wheels[1], wheelBL = wheels[2], wheelBR = wheels[3],
            wheelRadiusFront = kind.Radii.Front, wheelRadiusBack = kind.Radii.Back, steerSpeed = number == 0 ? Gentle : Quick,
        };
        look.Components.Add(new Rocking(kart, kind.Swims ? Waves : 0));
        var spray = kind.Spray?.Invoke();
        if (spray != null) body.Children.Add(spray);
        var racer = new SceneObject(number == 0 ? "Player" : $"Rival {number}")
        {
            Tag = "Car",
            Layer = Track.WheelLayer,
            Position = place,
            Turn = new(0, turn, 0),
            Components =
            {
                new Body { Mass = Mass, SpinDrag = Calm, Locked = LockedAxes.TurnX | LockedAxes.TurnZ },
                new BoxCollider { IsTrigger = true, Size = new(Width, SensorHeight, Length + sight), Offset = new(0, 0.1f + SensorHeight / 2, sight / 2) },
                kart,
                new AudioSource(kind.Engine) { Loop = true, PlayOnStart = true, Volume = EngineVolume },
                steers(spray?.Find<Particles>()),
            },
            Children =
            {
                body,
                new("Hull")
                {
                    Tag = solid,
                    Components =
                    {
                        new CapsuleCollider { Axis = 2, Radius = Width / 2, Height = Length, Offset = new(0, HullMiddle, 0), Friction = 0.05f, Bounce = 0.3f },
                    },
                    Children = { new("Way left") { Position = new(-WaySide, 0, 2) }, new("Way right") { Position = new(WaySide, 0, 2) } },
                },
            },
        };
        foreach (var marker in Markers(number)) racer.Children.Add(marker);
        if (kind.Swims) racer.Children.Add(Wake.Make(Surroundings.SeaLevel + 0.04f));
        return racer;
    }

    /// <summary>On the map: a dot with a dark rim, which shows on water too. The player's own is larger, with a white ring.</summary>
    static SceneObject[] Markers(int number)
    {
        return number == 0
            ? [Dot("Marker", 1.25f, 14, colors[0]), Dot("Marker ring", 1.9f, 13, Palette.White), Dot("Marker rim", 2.3f, 12, Palette.Ink)]
            : [Dot("Marker", 1, 10, colors[number]), Dot("Marker rim", 1.4f, 9, Palette.Ink)];

        static SceneObject Dot(string name, float size, float height, Color color) => new(name)
        {
            Layer = MapLayer,
            Position = new(0, height, 0),
            Components = { new MeshVisual(Toy.Disc(Marker * size, 1), new Material(color) { Glow = 0.7f }), new OrientateToCamera() },
        };
    }
}
