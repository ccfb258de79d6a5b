using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>The baby overtakes toy cars on a road through all seasons, seen from above.</summary>
public sealed class TrafficScene : EndlessScene
{
    const float View = 24, Pitch = 54, Away = 24, Ahead = 4.4f; // degrees, units

    /// <summary>Across the road. The lowest lane lies where a run goes on after a crash.</summary>
    public const float MiddleOfRoad = 0.5f;
    const float FirstLane = -2, SecondLane = -0.4f, ThirdLane = 1.4f, FourthLane = 3;
    const float Width = 1.04f, Length = 2;

    /// <summary>Most cars set off so far ahead that a child has time to learn steering.</summary>
    public const float SetsOff = 45;

    const float CoinHeight = 0.45f, SideHeight = 0.08f; // from its sides a car looks for others, below the coins

    static readonly StateMachine moves = new() { States = { new("Drive", "drive") } };

    static readonly MotionClip leading = new("Lead") { Curves = { { Property.Y, (0, -1.8f), (1, 1.2f, Ease.InOutSine), (2, -1.8f, Ease.InOutSine) } } };

    /// <summary>The road lies on the ground: y leads away from the viewer, and z down.</summary>
    static readonly Vector3 lying = new(90, 0, 0);

    public override string? Music => "music/traffic";

    public override IEnumerable<SceneObject> Objects()
    {
        var effects = MakeEffects();
        var head = new SceneObject("Over the head") { Position = new(0, 1.2f, -1) };
        // The hand leads over the lanes, and the car follows a finger like that.
        var guide = new SceneObject("Guide") { Position = new(2.4f, 0, 0), Components = { new ClipPlayer(leading) { Loops = true } } };
        var display = new RunDisplay("endless/rainbow", head, new(() => guide) { Lifted = static () => 0 });
        var points = new Label("", new(42, Palette.Ink));
        var bonus = Bonus(points);
        Pool[] blocks = [.. Roads.All()];
        var first = Roads.First();
        var opening = Pickups.Opening(OpeningLane, bunches: 6, first: 6, apart: 7, CoinHeight);
        var radio = new AudioSource { Volume = 0.8f };
        var (puff, glint) = (Effects.Feathers("Puff", 1.2f), Effects.Sparkle());
        Pool[] cars = [.. Cars.All()], coins = [.. Pickups.Coins(CoinHeight)];
        var world = new GeneratorScript
        {
            availableRooms = blocks, currentRooms = { first }, availableObjects = coins, Placed = [.. opening],
            objectsMinDistance = 9, objectsMaxDistance = 18, objectsMinY = -1.7f, objectsMaxY = 2.7f,
            objectsMinRotation = 0, objectsMaxRotation = 0,
        };
        var car = Hero(display, effects, world, points, bonus, cars, puff, glint);
        car.Children.Add(head);
        car.Children.Add(guide);
        var away = Vector3.Transform(new(0, 0, -Away), SceneObject.FromTurn(new(Pitch, 0, 0)));
        return
        [
            Eye(new Vector3(Ahead, 0, MiddleOfRoad + 0.1f) + away, Pitch, View, "effects/horn", car),
            new("Light") { Components = { new SceneLight { ShadowBlur = 0.12f } } },
            new("Road") { Turn = lying, Children = { car, first, Shelf("Blocks", blocks), Shelf("Cars", cars), Shelf("Coins", coins), opening } },
            Shelf("Effects", [puff, glint, .. effects.All]),
            new("PoliceRadio")
            {
                Components = { radio, new PoliceRadio(radio, [.. Enumerable.Range(0, 8).Select(static i => Sound($"effects/endless_radio_{i}"))]) },
            },
            display.Page(bonus, display.CoinCounter(-40, 156)),
            new("Controller") { Components = { new ZelvoraController() } },
        ];
    }

    /// <summary>Comes with the first points and shows what they are for: two cars that pass close to each other.</summary>
    static SceneObject Bonus(Label points) => new("Bonus")
    {
        Active = false,
        Components = { new Place(Anchor.TopRight, 370, 212, -340, 40), new Box(Palette.Cream) { Radius = 60, Rim = 7 }, new PopIn() },
        Children =
        {
            new("Other car") { Components = { new Place(Anchor.TopRight, 156, 156, -32, 2), new Image("doors/car") } },
            new("Own car") { Components = { new Place(Anchor.TopLeft, 168, 168, 28, -6), new Image("pairs/car") } },
            new("Star") { Components = { new Place(Anchor.Top, 76, 76, -8, 4), new Image("ui/star") } },
            new("Points") { Components = { new Place(Anchor.Bottom, 330, 56, 0, -14), points } },
        },
    };

    /// <summary>Once over the lanes, from the one in which the car stands.</summary>
    static float OpeningLane(float metre) => SecondLane - 1.8f * MathF.Sin((metre - 7.5f) * 0.2f);

    static SceneObject Hero(RunDisplay display, EffectSet effects, GeneratorScript world, Label points, SceneObject bonus, Pool[] cars, Pool puff, Pool glint)
    {
        var baby = GuestBaby.Make(moves, "baby/flight");
        (baby.Position, baby.Scale) = (new(0, 0.42f, 0.24f), new(0.58f));
        baby.Get<Model>().CastsShadow = false; // it would fall on the car, which throws one of its own
        var shape = ModelTree.Read("endless/cars", "roadster");
        shape.Turn = new(0, -90, 0);
        shape.Children.Add(baby);
        var look = Cars.Upright(shape);
        var feel = new Feel { Steering = 3.4f, Lowest = FirstLane - 0.35f, Highest = FourthLane + 0.3f, Tilt = 16, Patience = 6 };
        var car = Player("Car", feel, look, Beam.Make(6, new(1.1f, 0, -0.5f), puff), Marker(), display, effects, world, "effects/motor_loop");
        car.Position = new(0, SecondLane, 0);
        var (left, right) = (Side("Left", Width / 2 + 0.05f), Side("Right", -Width / 2 - 0.05f));
        car.Children.Add(new("Shell")
        {
            Tag = Tags.Car,
            Components = { new BoxCollider { Size = new(0.8f * Length, 0.62f * Width, 1), Offset = new(0, 0, -0.5f) } },
        });
        car.Children.Add(left);
        car.Children.Add(right);
        car.Components.Add(new ParallaxObjectsgenerator
        {
            ObjectsToSpawn = cars, minimumSpawnInterval = 5, maximumSpawnInterval = 7, SpawnPositionX = SetsOff, FixedSpawnVectors = true,
            spawnvectorsTop = [ThirdLane, FourthLane], spawnvectorsBottom = [FirstLane, SecondLane], TopLine = true, BottomLine = true,
            First = [new(-2.6f, FirstLane), new(1, FourthLane)],
        });
        car.Components.Add(new nearbycheck
        {
            StartL = left, StartR = right, cartransform = car, minimumDistanceForPoints = 1.2f,
            pointspersecond = 500, YPositionToGetPoints = MiddleOfRoad, Stuntfeedback = points, Sign = bonus,
            gamecontrol = car.Get<TwoDEndlessPlayerControl>(), Glint = glint,
        });
        return car;
    }

    /// <summary>A point at the side of a car.</summary>
    internal static SceneObject Side(string name, float y) => new(name) { Position = new(0, y, -SideHeight) };

    static SceneObject Marker()
    {
        var flag = ModelTree.Read("endless/flight", "marker");
        flag.Position = new(0, 0.9f, 0);
        return new("Record") { Children = { new("Upright") { Turn = -lying, Children = { flag } } } };
    }
}
