/*
 * Puts together the flight: a hero who moves up and down through rooms, with coins and obstacles
 * at fixed places for the first hundred metres and pools for what else appears. Objects makes the
 * pools, the display and the lesson, has Hero dress the shared Player as a flying baby, and then
 * gives the camera that hero to follow. Rooms and things go both to the GeneratorScript and into
 * the returned list, so a new pool has to reach both.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>The baby flies through an endless doll's house with a propeller on its back.</summary>
public sealed class FlightScene : EndlessScene
{
    const float View = 25, Away = 15.5f, Ahead = 2.7f; // degrees, units
    /// <summary>
    /// The feet hang 0.04 below the ball, at -0.44, so that the ground check lies just under the
    /// collider.
    /// </summary>
    const float Radius = 0.4f;

    /// <summary>In the first hundred metres who holds the finger flies above all obstacles, and who taps gets along below. Coins lie on both ways.</summary>
    const float HighWay = 1.4f;

    /// <summary>
    /// Glide is the hub: a run enters it from Hover, and Fly and Run reach each other only through
    /// it, so a landing goes Fly, Glide, Run. When Runs goes off, the other three fall back to
    /// Hover.
    /// </summary>
    static readonly StateMachine moves = new()
    {
        States = { new("Hover", "hover"), new("Fly", "fly"), new("Glide", "glide"), new("Run", "run") { Speed = 1.2f } },
        Transitions =
        {
            new("Hover", "Glide", If.On(TwoDEndlessPlayerControl.Runs)) { Fade = 0.15f },
            new("Fly", "Hover", If.Off(TwoDEndlessPlayerControl.Runs)) { Fade = 0.2f },
            new("Glide", "Hover", If.Off(TwoDEndlessPlayerControl.Runs)) { Fade = 0.2f },
            new("Run", "Hover", If.Off(TwoDEndlessPlayerControl.Runs)) { Fade = 0.2f },
            new("Glide", "Fly", If.On(TwoDEndlessPlayerControl.Flies)) { Fade = 0.12f },
            new("Run", "Fly", If.On(TwoDEndlessPlayerControl.Flies)) { Fade = 0.12f },
            new("Fly", "Glide", If.Off(TwoDEndlessPlayerControl.Flies)) { Fade = 0.16f },
            new("Glide", "Run", If.On(TwoDEndlessPlayerControl.OnGround)) { Fade = 0.1f },
            new("Run", "Glide", If.Off(TwoDEndlessPlayerControl.OnGround)) { Fade = 0.16f },
        },
    };

    /// <summary>
    /// A full turn in 0.24 seconds is 250 a minute. Even speed and an end that looks like the start
    /// hide the seam of the loop.
    /// </summary>
    static readonly MotionClip whirling = new("Whirl") { Curves = { { Property.Turn, (0, Vector3.Zero), (0.24f, new Vector3(0, 360, 0), Ease.Linear) } } };

    /// <summary>For developers: how long pictures take.</summary>
    public bool ShowsTimes { get; init; }

    public override string? Music => "music/flight";

    public override IEnumerable<SceneObject> Objects()
    {
        var feathers = Effects.Feathers("Feathers", 0.6f);
        // Kept in a variable, like birds and bees, because the same pool is both among the things
        // and in First, which gives it a fixed place.
        var cloud = Swarms.StormCloud();
        var birds = Swarms.Flock("bird", "effects/bird", feathers, 30, new(-0.9f, 0), new(-0.1f, 0.55f), new(-0.1f, -0.55f), new(0.7f, 1), new(0.7f, -1));
        var bees = Swarms.Flock("bee", "effects/bee", feathers, -60, new(0, 0), new(0.72f, 0), new(-0.72f, 0), new(0.1f, 0.72f), new(-0.1f, -0.72f));
        // An array, since Coins makes new pools each time it is gone through, and the generator
        // and the shelf need the same ones.
        Pool[] things =
        [
            .. Pickups.Coins(), Swarms.Beam("", 1.3f, 40), Swarms.Beam("long ", 1.6f, -24), Swarms.Beam("", 1.3f, -70), cloud, birds, bees,
            Pickups.Bubble("Boost", Tags.Boost, "rocket"),
            Pickups.Bubble("SlowDownEffect", Tags.SpeedDown, "snail"),
        ];
        var (rooms, first, effects) = (Rooms.All(), Rooms.First(), MakeEffects());
        var head = new SceneObject("Over the head") { Position = new(0, 1.3f, 0) };
        var guide = new SceneObject("Guide") { Position = new(2.6f, 1.2f, 0) };
        // Display and lesson need each other, so the lesson is made first, the display asks it
        // through a function, and only then is it put on the hint.
        var lesson = new HoldLesson();
        var display = new RunDisplay("endless/rainbow", head, new(() => guide) { Lifted = () => lesson.Lifted }, ShowsTimes);
        display.Hint.Components.Add(lesson);
        // A bunch is 3 units long. The low ones have their middles at 4.7, 11.7, 18.7 and so on,
        // where LowWay gives -2 and -0.8 by turns. The high ones have theirs at 18.7, 32.7 and on
        // to 88.7, each above a low one at -2.
        SceneObject[] opening =
        [
            .. Pickups.Opening(LowWay, bunches: 14, first: 3.2f, apart: 7),
            .. Pickups.Opening(static _ => HighWay, bunches: 6, first: 17.2f, apart: 14),
        ];
        // The obstacles in First stand at the middles of the last four high bunches, from 46.7 to
        // 88.7, with their heights between the coins at -2 and those at 1.4.
        var hero = Hero(display, effects, new()
        {
            availableRooms = rooms, availableObjects = things, currentRooms = { first }, Placed = [.. opening],
            First = [(cloud, new(46.7f, -0.4f)), (bees, new(60.7f, -0.4f)), (cloud, new(74.7f, -0.4f)), (birds, new(88.7f, 0.1f))],
            objectsMinY = -1.6f, objectsMaxY = 1.8f, // nobody gets past them along the floor or the ceiling
        });
        // The display was given head and guide before there was a hero; as its children they now
        // go along with it.
        hero.Children.Add(head);
        hero.Children.Add(guide);
        hero.Children.Add(lesson.Dream);
        Pool[] balloons = [.. Rooms.Balloons()];
        hero.Components.Add(new ParallaxObjectsgenerator
        {
            ObjectsToSpawn = balloons, minimumSpawnInterval = 2, maximumSpawnInterval = 6, SpawnPositionX = 22, MinimumYPosition = 0, MaximumYPosition = 1.2f,
        });
        var camera = Eye(new(Ahead, 0.83f, -Away), 1.5f, View, "effects/whoosh_2", hero);
        return
        [
            camera,
            new("Light") { Components = { new SceneLight { Floor = -2.7f, ShadowBlur = 0.2f, KeyFrom = new(-0.5f, 0.62f, -0.85f) } } },
            Rooms.FarLand(camera),
            hero,
            first,
            .. opening,
            Rooms.Borders(hero),
            Shelf("Rooms", rooms),
            Shelf("Things", things),
            Shelf("Balloons", balloons),
            Shelf("Effects", [feathers, .. effects.All]),
            display.Page(display.CoinCounter(-340, 40)),
            new("Controller") { Components = { new ZelvoraController() } },
        ];
    }

    /// <summary>Who only taps hops along here: one bunch of coins lies on the floor, the next one where a short flight leads.</summary>
    static float LowWay(float metre) => -2 + 0.6f * (1 - MathF.Cos((metre - 4.7f) * MathF.Tau / 14));

    static SceneObject Hero(RunDisplay display, EffectSet effects, GeneratorScript world)
    {
        var baby = GuestBaby.Make(moves, "baby/flight");
        (baby.Position, baby.Turn, baby.Scale) = (new(0, -0.62f, 0), new(0, -58, 0), new(0.64f));
        baby.Children.Add(Backpack());
        var feel = new Feel
        {
            Steering = 6.3f, Lowest = -2.1f, Highest = 2.4f, Tilt = 18, Patience = 4,
            Jet = new()
            {
                InWorld = true, Most = 160, Source = Source.Cone, Opening = 14,
                SourceSize = new(0.16f), Life = (0.22f, 0.5f), Speed = (1.5f, 3),
                Size = (0.1f, 0.24f),
                Colors = [0xFFFFFF, 0xFFE38A, 0xFFC2DC, 0xBFE9FF],
                SizeOverLife = [0.6f, 1.3f, 0.4f],
                ColorOverLife = [Color.White.Fade(0.9f), Color.White.Fade(0)],
            },
            Trail = new("Ribbon")
            {
                Position = new(-0.3f, -0.1f, 0.1f),
                Components = { new Trail { Life = 0.35f, Width = 0.4f, Color = Color.White.Fade(0.4f) } },
            },
            Feet = new("Feet") { Position = new(0, -Radius - 0.04f, 0) },
        };
        // The baby keeps its own turn and scale inside Look, which the control gets as
        // PlayerRenderer.
        var hero = Player("Bix", feel, new("Look") { Children = { baby } }, Beam.Make(4.6f, new(0.5f, 0.1f, 0)),
            Marker(), display, effects, world, "effects/motor_loop");
        // Player leaves the shape to its caller. Without friction the floor does not brake the
        // ball.
        hero.Components.Add(new BallCollider { Radius = Radius, Friction = 0 });
        hero.Children.Add(feel.Trail);
        hero.Children.Add(feel.Feet);
        hero.Children.Add(new("Jet") { Position = new(-0.32f, -0.3f, 0.1f), Turn = new(0, 0, 160), Components = { feel.Jet } });
        return hero;
    }

    static SceneObject Marker()
    {
        var flag = ModelTree.Read("endless/flight", "marker");
        // Behind the plane of flight, as the camera stands on the side of -z.
        flag.Position = new(0, 0, 0.9f);
        return new("Record") { Components = { new Bobbing() }, Children = { flag } };
    }

    /// <summary>On the baby's back, with a propeller that never rests.</summary>
    static SceneObject Backpack()
    {
        var (pack, propeller) = (ModelTree.Read("endless/flight", "backpack"), ModelTree.Read("endless/flight", "propeller"));
        propeller.Position = new(0, 1.98f, 0);
        propeller.Components.Add(new ClipPlayer(whirling) { Loops = true });
        pack.Children.Add(ModelTree.Read("endless/flight", "mast"));
        pack.Children.Add(propeller);
        pack.Position = new(0, 0, 0.3f);
        // Mast and propeller are children of the pack, so they follow the bone with it.
        pack.Components.Add(new OnBone("Chest"));
        return pack;
    }
}
