/*
 * Makes the scene behind the menu: street, houses, four cars, a sky that drifts, and a hero who
 * holds the baby, the karts and their shadow. Make returns the objects and gives the hero out
 * separately for the shop panels. The cars and clouds move by looping clips. Eye ties the world to
 * the page: when the window's size changes, it works out the camera's tilt and the hero's sideways
 * place so that the feet land on a given spot of the layout.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the menu shows behind its tiles: the toy town, its traffic, and the baby with its kart, ready to go.</summary>
static class Square
{
    const string Model = "runner/normal";
    const float Long = 120; // units of street

    /// <summary>On the pavement in front.</summary>
    static readonly Vector3 stand = new(0, Street.Surface + Ground.Step, -7.6f);

    static readonly (string Car, int Lane, float Seconds, float Head)[] traffic =
    [
        ("normal_taxi", 0, 15, 0), ("normal_bus", 2, 21, 9), ("normal_blue", 1, 13, 5), ("normal_van", 3, 18, 14),
    ];

    /// <param name="spot">Where the baby stands, on the page.</param>
    /// <param name="hero">The baby with its kart.</param>
    public static IEnumerable<SceneObject> Make(SceneObject spot, out SceneObject hero)
    {
        var baby = GuestBaby.Make(MyCharacterSelection.Moves);
        Characters.Dress(baby);
        // The same list goes to the models and to ChosenKart, which switches the models on and off
        // through it.
        var karts = Karts.All();
        var kart = Karts.Models(karts);
        (kart.Position, kart.Turn) = (new(0, 0, 2.9f), new(0, 150, 0));
        kart.Components.Add(new ChosenKart { Cars = karts });
        // Baby, kart and shadow hang on one object, so Eye can shift them sideways together.
        hero = new("Hero") { Position = stand, Children = { baby, kart, RoundShadow.Make(stand.Y) } };
        return
        [
            hero,
            new("Main Camera")
            {
                Components = { RunCameras.Eye(0), new Lens(34), new Eye { Spot = spot, Hero = hero, Kart = kart } },
            },
            new("Light")
            {
                Components = { new SceneLight { ShadowReach = 60, ShadowsFrom = Quality.Medium, FogStart = 12, FogEnd = 75, Floor = Street.Surface } },
            },
            .. Houses(),
            .. traffic.Select(Drive),
            .. Sky(),
        ];
    }

    static IEnumerable<SceneObject> Houses()
    {
        var town = ToyTown.Make();
        // Starts at -60 and is turned by 90 degrees, so the street's length runs along X to 60.
        yield return new("Ground")
        {
            Position = new(-Long / 2, Street.Surface, 0), Turn = new(0, 90, 0),
            Components = { new MeshVisual(town.Ground.Build(Long), new Material(), new Material()) { CastsShadow = false } },
        };
        // The rows are set end to end from the left end of the street, each one Frontage.Length
        // further on.
        var x = -Long / 2;
        foreach (var side in new[] { "shops", "homes", "park" })
        {
            var row = town.Row(side);
            row.Position = new(x, Street.Surface + Ground.Step, Ground.Houses);
            yield return row;
            x += Frontage.Length;
        }
        var wheel = Models.Moving(Model, "big_wheel");
        (wheel.Position, wheel.Scale) = (new(-15, Street.Surface, 30), new(1.5f));
        yield return wheel;
    }

    static SceneObject Drive((string Car, int Lane, float Seconds, float Head) plan)
    {
        var car = Models.Take("runner/cars", plan.Car);
        // Lanes 0 and 1 drive towards positive X, the others towards negative.
        var way = plan.Lane < 2 ? 1 : -1;
        (car.Turn, car.Position) = (new(0, 90 * way, 0), new(0, Street.Surface, 0));
        // The bus in lane 2 has way -1, so it goes from 55 to -55 in 21 seconds, about 5.2 units a
        // second. The clip moves the outer object, which keeps the lane's Z, while the turn stays
        // on the car inside.
        var driving = new MotionClip("Driving") { Curves = { { Property.X, (0, -55f * way), (plan.Seconds, 55f * way, Ease.Linear) } } };
        return new(plan.Car)
        {
            Position = new(0, 0, Street.Lanes[plan.Lane]),
            Components = { new ClipPlayer(driving) { Loops = true } },
            Children = { car },
        };
    }

    static IEnumerable<SceneObject> Sky()
    {
        foreach (var (thing, x, y, z, size, seconds) in ((string, float, float, float, float, float)[])
            [("cloud", -30, 27, 60, 1.4f, 120), ("cloud_2", 16, 31, 70, 1.5f, 150), ("air_balloon", 12, 20, 42, 0.8f, 90), ("cloud", 44, 24, 66, 1.2f, 130)])
        {
            var look = ModelTree.Read("runner/props", thing);
            (look.Position, look.Scale) = (new(x, y, z), new(size));
            look.Get<MeshVisual>().CastsShadow = false;
            // Drifts 9 units to either side and ends where it began, so the loop has no jump. The
            // first cloud goes from -39 to -21 and back in 120 seconds.
            var drifting = new MotionClip("Drifting") { Curves = { { Property.X, (0, x - 9), (seconds / 2, x + 9), (seconds, x - 9) } } };
            look.Components.Add(new ClipPlayer(drifting) { Loops = true });
            yield return look;
        }
    }

    /// <summary>Shows the kart that is chosen.</summary>
    sealed class ChosenKart : Component
    {
        public List<clsBuyCar> Cars = [];

        protected override void SwitchedOn()
        {
            // Runs when the object is switched on, not when a choice changes. Each car needs its
            // MainObject by then.
            foreach (var car in Cars) car.MainObject!.Active = car.CarID == Karts.Owned.Chosen;
        }
    }

    /// <summary>Looks so that the baby stands where the page leaves room for it.</summary>
    sealed class Eye : Component
    {
        /// <summary>
        /// In high windows height and distance both grow 1.7 times, so the angle down to the feet
        /// stays the same.
        /// </summary>
        const float Height = 3.4f, Away = 8.6f, InHighWindows = 1.7f;
        const float Beside = 0.82f, BesideInHighWindows = 2.15f;

        /// <summary>The middle of this thing on the page is where its feet are.</summary>
        public required SceneObject Spot;

        public required SceneObject Hero, Kart;

        (int, int) seen;

        /// <summary>
        /// Forgets the last size, so the next LateUpdate places everything anew.
        /// </summary>
        protected override void SwitchedOn() => seen = default;

        protected override void LateUpdate()
        {
            // The layout is followed only when the window's size changes. A size of zero equals
            // the default and is passed over, which also keeps it out of the division below.
            if (seen == (Run.Screen.Width, Run.Screen.Height)) return;
            seen = (Run.Screen.Width, Run.Screen.Height);
            var camera = Get<Camera>();
            // From pixels to a range of -1 to 1 over the window, with 0 in the middle and Y
            // upwards.
            var feet = Run.Interface.PlaceOf(Spot) / new Vector2(Run.Screen.Width, Run.Screen.Height) * 2 - Vector2.One;
            // The ground at this distance is to be seen at the feet's height.
            var half = MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2));
            var isHigh = !Run.Screen.IsWide;
            var near = isHigh ? InHighWindows : 1;
            // The kart is a child of the hero, so this is its distance from the baby and holds
            // wherever the hero is moved.
            Kart.Position = Kart.Position with { X = isHigh ? BesideInHighWindows : Beside };
            var (height, away) = (Height * near, Away * near);
            // The angle down to the feet, corrected by how far they are from the middle of the
            // picture. For 3.4 and 8.6 it is about 21.6 degrees; with feet.Y at -0.5 and a field
            // of view of 34 degrees, 8.7 are taken off, so the camera tilts less and the feet
            // sink.
            var down = MathF.Atan2(height, away) + MathF.Atan(feet.Y * half);
            Object.Position = stand + new Vector3(0, height, -away);
            Object.Turn = new(float.RadiansToDegrees(down), 0, 0);
            // Distance to the feet along the line of sight, not straight through the air. The
            // camera is not turned sideways, so moving the hero along X leaves it unchanged.
            var depth = away * MathF.Cos(down) + height * MathF.Sin(down);
            // Half the picture's width at that depth, times the spot's share of it. The camera
            // stays at X 0 and the hero moves.
            Hero.Position = stand with { X = feet.X * half * camera.Aspect * depth };
        }
    }
}
