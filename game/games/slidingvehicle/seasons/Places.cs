/*
 * Puts together the four seasons, each from a vehicle family, two baby figures, a place and its
 * music. All builds the babies once and hands them to Make for each season, where a Garage turns
 * them and the family into vehicles. A place starts switched off and has fixed parts, such as
 * floor and frame, and an "Around" node that turns with the player, to which With adds the
 * season's extras. Content is fetched while all this is built, so Run.Current must be set before.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The four seasons: a pool at the beach, a yard among golden trees, an ice rink and a garden, each with its vehicles.</summary>
static class Places
{
    static readonly Color red = new(1, 0, 0, 0.5f), lightBlue = new(69 / 255f, 132 / 255f, 1, 0.5f), blue = new(0, 0, 1, 0.5f);
    static readonly Color amber = new(1, 185 / 255f, 0, 0.5f), orange = new(1, 111 / 255f, 0, 0.5f);

    static readonly Family boats = new()
    {
        StartSound = "effects/vehicle_boat", MoveSound = "effects/water_loop", StopSound = "effects/vehicle_wash",
        Bits = [Color.White, 0xBDEBF7], OnWater = true,
    };

    static readonly Family motors = new()
    {
        StartSound = "effects/vehicle_motor", MoveSound = "effects/motor_loop", StopSound = "effects/skid", Bits = [0xE9CFA0, 0xF5E3C2],
    };

    static readonly Family sledges = new()
    {
        StartSound = "effects/vehicle_sledge", MoveSound = "effects/vehicle_ice_loop", StopSound = "effects/vehicle_snow",
        Bits = [Color.White, 0xE4F4FF], BitSize = 0.36f,
    };

    /// <summary>What babies have on their heads. Only the one in the main vehicle wears a helmet.</summary>
    static readonly string[] helmet = ["helmet"], heads = ["tuft", "curls", "tails", "bow", "bonnet", "knit"];

    /// <summary>
    /// Each time serves both the length of a movement and the event at its end, so the two can't
    /// drift apart.
    /// </summary>
    const float RollTime = 5.5f, GustTime = 6; // seconds

    /// <summary>A snowball comes by behind the board.</summary>
    static readonly MotionClip rolls = new("Rolls")
    {
        Curves =
        {
            { Property.Position.On("snowball"), (0, new Vector3(-20, 0.6f, 8.6f)), (RollTime, new Vector3(20, 0.6f, 8.6f), Ease.Linear) },
            { Property.Turn.On("snowball"), (0, new Vector3()), (RollTime, new Vector3(0, 0, -2800), Ease.Linear) },
        },
        Events = { { 0, nameof(SnowBall.SnowBallStart) }, { RollTime, nameof(SnowBall.SnowBallStop) } },
    };

    /// <summary>
    /// It has no curves: the clip is only a timer that switches its object off after 6 seconds.
    /// </summary>
    static readonly MotionClip blows = new("Blows") { Length = GustTime, Events = { { GustTime, nameof(DisableOwnObject.DisableThis) } } };

    /// <summary>In the order of <see cref="Kit.Season"/>.</summary>
    public static Season[] All()
    {
        // The two calls swap the lists, so what one baby may wear is what the other must not.
        SceneObject hero = Baby(helmet, heads), others = Baby(heads, helmet);
        return
        [
            Make("summer", boats, hero, others, Pool(), 0x48B7E8, (red, lightBlue, blue), ["music/vehicles_summer", "music/play_1"]),
            Make("autumn", motors, hero, others, Yard(), 0xC95A00, (red, amber, orange), ["music/vehicles_autumn", "music/play_3"]),
            Make("winter", sledges, hero, others, Rink(), 0x2F80ED, (red, lightBlue, blue), ["music/vehicles_winter", "music/play_5"]),
            Make("spring", motors, hero, others, Garden(), 0x3DBB5E, (red, amber, orange), ["music/vehicles_spring", "music/play_2"]),
        ];
    }

    /// <param name="exit">The colour of the arrows that lead out of the place.</param>
    static Season Make(string name, Family family, SceneObject hero, SceneObject others, SceneObject place,
        Color exit, (Color, Color, Color) colors, string[] music)
    {
        var garage = new Garage(name, family, hero, others, exit);
        // The clips are fetched here but not kept. The season holds only the songs' names.
        foreach (var song in music) Run.Current.Content.Get<Clip>(song);
        // Particles and GroundTouch share an object because GroundTouch moves that object to the
        // touched spot and emits from it. A touch sounds like the family's vehicles stopping.
        place.Children.Add(new("Drops") { Components = { family.Drops(), new GroundTouch(family.StopSound) } });
        return new()
        {
            mainCar = garage.Main,
            car2cellsRight = garage.Two(Orientype.Right), car2cellsLeft = garage.Two(Orientype.Left),
            car2cellsUp = garage.Two(Orientype.Up), car2cellsDown = garage.Two(Orientype.Down),
            car3cellsRight = garage.Three(Orientype.Right), car3cellsLeft = garage.Three(Orientype.Left),
            car3cellsUp = garage.Three(Orientype.Up), car3cellsDown = garage.Three(Orientype.Down),
            Place = place, PlaneColors = colors, Music = music, LevelCompleted = Run.Current.Content.Get<Texture>("vehicles/won_" + name),
        };
    }

    /// <summary>
    /// Each worn part becomes a skin of its own: six for the heads, one for the helmet.
    /// </summary>
    static SceneObject Baby(string[] worn, string[] notWorn)
    {
        // Stays off until something switches it on. Its sound plays on start, so sound and spray
        // come together.
        SceneObject splash = new("Splash")
        {
            Active = false,
            Position = new(0, 0, -0.4f),
            Components =
            {
                new AudioSource(Seasons.splashAudioClip) { PlayOnStart = true, Volume = 0.25f },
                new Particles
                {
                    Rate = 34, Source = Source.Cone, SourceSize = new(1.6f, 0.1f, 0.6f), Opening = 40, Speed = (1.6f, 3), Gravity = new(0, -7, 0),
                    Life = (0.4f, 0.7f), Size = (0.14f, 0.34f), Colors = [Color.White, 0xBDEBF7],
                },
            },
        };
        return new("Baby")
        {
            Components =
            {
                new RandomView
                {
                    localPositions = [default, default, default, default],
                    localRotations = [new(0, 180, 0), new(0, -90, 0), default, new(0, 90, 0)],
                    skins = [.. worn.Select(static part => new[] { part })], notWorn = notWorn,
                },
            },
            Children =
            {
                new("Figure")
                {
                    // The splash is handed to SummerSplashBaby and is also a child of the figure,
                    // so it goes where the figure goes.
                    Components = { new Model("vehicles/driver") { Moves = ["vehicles/moves"] }, new ClipPlayer(), new SummerSplashBaby(splash) },
                    Children = { splash },
                },
            },
        };
    }

    /// <summary>
    /// The first sound is the steady air, the second the call that returns after pauses, and the
    /// rest are picked at random. The other places follow the same order.
    /// </summary>
    static SceneObject Pool() => Place("poolSummer", "summer", Ground.Board(0x7FD6F2, 0x93E0F6, 0x5EC3EA, isWater: true), Ground.Around(0xDCBC84, 0xE6CB98),
        "effects/water_loop", "effects/whistle", "effects/bird", "effects/duck", "effects/splash");

    /// <summary>
    /// Adds a flashing ambulance and gusts of leaves to the yard.
    /// </summary>
    static SceneObject Yard()
    {
        var ambulance = Thing("autumn", "ambulance");
        SceneObject red = Lamp("Red light", -0.5f, 0xFF3040), blue = Lamp("Blue light", 0.5f, 0x3070FF);
        (ambulance.Position, ambulance.Turn, ambulance.Scale) = (new(-9.4f, 0, -5.6f), new(0, 205, 0), new(0.75f));
        // As children the lamps take on the ambulance's pose and its scale of 0.75: their height
        // of 2.2 becomes 1.65.
        ambulance.Children.Add(red);
        ambulance.Children.Add(blue);
        ambulance.Components.Add(new AmbulanceLight(red, blue));

        // The clip calls DisableThis by name, so DisableOwnObject has to sit on the same object as
        // the player. A gust of 6 seconds and a delay of 5 to 15 put the starts of two gusts 11 to
        // 21 seconds apart.
        SceneObject gust = new("Gust")
        {
            Position = new(0, 2, 0),
            Components =
            {
                Falling([Palette.Orange, 0xE2572B, Palette.Yellow], 0.42f, new(3, -0.8f, 0.6f), rate: 14),
                new DisableOwnObject(), new ClipPlayer(blows),
            },
        };
        return Place("railingsAutumn", "autumn", Ground.Board(0xE9C791, 0xF0D3A2, 0xD9B27A), Ground.Around(0xDDB45F, 0xE8C478),
            "effects/wind_loop", "effects/train", "effects/owl", "effects/cow", "effects/bird", "effects/dog").With(ambulance, gust, ComesBack(gust));
    }

    static SceneObject Rink()
    {
        // The node's name becomes the object's name, and the curves of the rolling clip find the
        // ball by it.
        var ball = Thing("winter", "snowball");
        // The ball stays hidden until the clip's event at 0 calls SnowBallStart.
        ball.Active = false;
        // At 5.5 seconds SnowBallStop switches off this parent and not the ball, so the parent is
        // what ComesBack has to watch.
        SceneObject snow = new("Snow") { Components = { new SnowBall(ball), new ClipPlayer(rolls) }, Children = { ball } };
        // Unlike the snowball, the flakes fall without end and need no ComesBack.
        SceneObject flakes = new("Flakes") { Position = new(0, 9, 0), Components = { Falling([Color.White], 0.26f, new(0.3f, -1.6f, 0), rate: 16) } };
        return Place("railingsWinter", "winter", Ground.Board(0xA9DAF3, 0xBCE4F7, 0x93CCEC), Ground.Around(0xD2E2F1, 0xC0D5EA),
            "effects/wind_loop", "voice/brrr", "voice/whee", "effects/owl").With(snow, flakes, ComesBack(snow));
    }

    static SceneObject Garden()
    {
        // The low rate keeps the petals sparse: at 5 a second and lives of 4 to 6 seconds, 20 to
        // 30 are in the air.
        SceneObject petals = new("Petals") { Position = new(0, 8, 0), Components = { Falling([0xFFB3CF, 0xFFE3EF], 0.24f, new(0.7f, -0.9f, 0.2f), rate: 5) } };
        return Place("railingsSpring", "spring", Ground.Board(0x9BDB7E, 0xABE48F, 0x86CC69), Ground.Around(0x80C46A, 0x93CF7C),
            "effects/wind_loop", "effects/sheep", "effects/bird", "effects/bee", "effects/frog").With(petals);
    }

    /// <summary>The frame belongs to the board; all else goes round with the player.</summary>
    static SceneObject Place(string name, string season, SceneObject floor, SceneObject land, string air, string call, params string[] voices) => new(name)
    {
        Active = false,
        Children =
        {
            floor, land, Thing(season, "frame"),
            new("Around") { Components = { new FacesPlayer() }, Children = { Thing(season, "around") } },
            new("Air") { Components = { new AudioSource(air) { Loop = true, PlayOnStart = true, Volume = 0.18f }, new ActivateMusic() } },
            new("Call") { Components = { new AudioSource(call) { PlayOnStart = true, Volume = 0.16f }, new ActivateAudioRandomly() } },
            new("Voices") { Components = { new AudioSource { Volume = 0.3f }, new RandomSounds([.. voices.Select(Run.Current.Content.Get<Clip>)]) } },
        },
    };

    /// <summary>
    /// Changes the given place and returns the same object, so that it can end a chain. It finds
    /// the node by the name that Place gives it; renaming one means renaming both.
    /// </summary>
    static SceneObject With(this SceneObject place, params SceneObject[] more)
    {
        place.Child("Around").Children.Add(more);
        return place;
    }

    /// <summary>
    /// The watcher is an object beside the item, not a part of it, so it stays on while the item is
    /// off. It also switches the item off at first, so the first showing comes after a delay too.
    /// </summary>
    static SceneObject ComesBack(SceneObject item) => new(item.Name + " comes back") { Components = { new DelayedEnabler(item) } };

    /// <summary>A node of a season's place.</summary>
    static SceneObject Thing(string season, string node)
    {
        // Only mesh and materials are taken over from the node, not its position, turn or scale. A
        // caller sets those itself, as Yard does for the ambulance. The node must have a mesh.
        var look = ModelTree.Read("vehicles/place_" + season).Child(node).Get<MeshVisual>();
        return new(node) { Components = { new MeshVisual(look.Mesh!, look.Materials) } };
    }

    /// <summary>
    /// The glowing ball is what one sees of the lamp, and the point light colours what is near.
    /// Both switch together with their object.
    /// </summary>
    static SceneObject Lamp(string name, float x, Color color) => new(name)
    {
        Position = new(x, 2.2f, -0.2f),
        Components = { new MeshVisual(Toy.Ball(0.42f), new Material(color) { Glow = 1 }), new PointLight { Color = color, Reach = 5, Strength = 1.4f } },
    };

    /// <summary>
    /// The particles start at rest, and half of the given speed pulls them as gravity: (3, -0.8,
    /// 0.6) becomes (1.5, -0.4, 0.3). Each size lies between 0.6 of the given one and all of it.
    /// The limit of 120 leaves room for the highest rate in use, as 16 a second for at most 6
    /// seconds make 96.
    /// </summary>
    static Particles Falling(Color[] colors, float size, Vector3 speed, float rate) => new()
    {
        Rate = rate, Warm = true, Source = Source.Box, SourceSize = new(30, 0.5f, 24), Speed = 0, Gravity = speed * 0.5f, Drag = 0.4f,
        Life = (4, 6), Size = (0.6f * size, size), Colors = colors, Most = 120,
    };
}
