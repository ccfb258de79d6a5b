/*
 * Builds the scenery and the solid shapes that balls meet. Make reads the model, sets up its
 * shadows, lets clouds and balloon drift and adds snow, lamps and flakes, which Moods later
 * switches by name. Hoop then takes stand, ring and net from that same court and gives them
 * colliders, so it needs the result of Make. Misses yields the trigger areas on the ground by
 * which a ball finds out that it has missed.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>A court in a garden of the toy town. Balls are thrown from the origin towards z.</summary>
static class Court
{
    const string Model = "basketball/court", Moods = "basketball/moods";
    const float Face = 4.32f; // of the board

    public static SceneObject Make()
    {
        // ToDictionary throws on a repeated name, so the parts of the far model need names of
        // their own.
        var (court, rough) = (ModelTree.Read(Model), ModelTree.Read(Model + "_far").Children.ToDictionary(static part => part.Name));
        foreach (var part in court.Children)
        {
            // The rough forms throw the shadows.
            var look = part.Get<MeshVisual>();
            // A part without a rough form of the same name, or whose rough form has no mesh,
            // throws no shadow. That test also guarantees that light is not null in the next line.
            look.CastsShadow = rough.TryGetValue(part.Name, out var light) && light.Find<MeshVisual>() != null;
            if (look.CastsShadow) (look.Far, look.FarFrom) = (light!.Get<MeshVisual>().Mesh, float.MaxValue);
        }
        // From x -30 to 30 in 90 seconds, and back in another 90.
        Drift(court.Child("cloud"), new(-30, 24, 60), 1.3f, 60, 90);
        Drift(court.Child("cloud_2"), new(20, 27, 55), 1.4f, 50, 75);
        Drift(court.Child("air_balloon"), new(17, 12, 38), 0.55f, 8, 24);
        AddMoods(court);
        // One unit thick with its middle at -0.5, so the top is at height 0.
        court.Children.Add(Wall("Floor", new(0, -0.5f, 3), new(60, 1, 60), bounce: 0.55f));
        return court;
    }

    /// <summary>Takes the hoop out of the court. Its ring is at <see cref="GoalArea.Ring"/>.</summary>
    public static SceneObject Hoop(SceneObject court)
    {
        // The board's middle lies half its thickness behind Face, so its front is at z 4.32, while
        // the ring reaches back to 3 + 1.046 = 4.046. The pole stands on the ground, wholly behind
        // the board.
        var hoop = new SceneObject("Basket")
        {
            Children =
            {
                Wall("Board", new(0, GoalArea.Ring.Y + 1.27f, Face + 0.15f), new(4.3f, 3.05f, 0.3f), bounce: 0),
                Wall("Pole", new(0, 1.6f, Face + 1.5f), new(0.6f, 3.2f, 0.6f), bounce: 0.4f),
                Net(),
            },
        };
        foreach (var name in new[] { "stand", "ring", "net" })
        {
            var part = court.Child(name);
            hoop.Children.Add(part);
            // The stand stays where the model has it. Ring and net get the ring's middle as their
            // origin: RattlingRing puts the ring back there before each shake, and SwingingNet
            // scales and turns the net about it.
            if (name != "stand") part.Position = GoalArea.Ring;
        }
        return hoop;
    }

    /// <summary>What the court has at some times only.</summary>
    static void AddMoods(SceneObject court)
    {
        // Snow takes the place of "still" in its season, so it gets the same shadow settings. They
        // are set by the loop in Make, which therefore has to run first.
        var (snow, still) = (ModelTree.Read(Moods, "snow"), court.Child("still").Get<MeshVisual>());
        var look = snow.Get<MeshVisual>();
        (look.CastsShadow, look.Far, look.FarFrom) = (still.CastsShadow, still.Far, still.FarFrom);
        var lamps = ModelTree.Read(Moods, "lamps");
        lamps.Get<MeshVisual>().CastsShadow = false;
        court.Children.Add(snow);
        court.Children.Add(lamps);
        court.Children.Add(new("Flakes")
        {
            Position = new(0, 7.5f, 5),
            Components =
            {
                new Particles
                {
                    // At 34 a second and 7 seconds of life on average about 238 flakes are in the
                    // air, within the 260 allowed. The colours fade at both ends of a life, so
                    // flakes don't pop in or out.
                    InWorld = true, Rate = 34, Most = 260, Source = Source.Box, SourceSize = new(20, 0.5f, 14),
                    Life = (6, 8), Speed = (0.1f, 0.3f), Gravity = new(0.02f, -0.32f, 0),
                    Size = (0.08f, 0.2f), Colors = [Color.White], ColorOverLife = [Color.White.Fade(0), Color.White, Color.White, Color.White.Fade(0)],
                },
            },
        });
    }

    /// <summary>Keeps balls out that come from the side: the way into the basket leads through the ring.</summary>
    static SceneObject Net()
    {
        const int sides = 12;
        const float high = 1.25f, thick = 0.06f;
        // Reaches from the ring at 2.25 down to 1.0, around the goal trigger, which hangs 0.58
        // below the ring.
        var net = new SceneObject("Round net") { Position = GoalArea.Ring - new Vector3(0, high / 2, 0) };
        for (var i = 0; i < sides; i++)
        {
            var turn = i * 360f / sides;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // A twelfth of the circumference, about 0.55, so that neighbours meet. Each side is
            // turned by its own angle, which points its thin z axis away from the middle.
            var width = GoalHoop.Radius * MathF.Tau / sides;
            net.Children.Add(new("Side")
            {
                Position = new Vector3(sin, 0, cos) * GoalHoop.Radius, Turn = new(0, turn, 0),
                Components = { new BoxCollider { Size = new(width, high, thick), Friction = 0.1f } },
            });
        }
        return net;
    }

    /// <summary>What lies beyond these has missed.</summary>
    public static IEnumerable<SceneObject> Misses()
    {
        // Three areas leave a lane free for the balls that roll in: one covers all from z 1.1 on,
        // the other two lie left and right of x -1.1 to 1.1 before it. Each enumeration makes new
        // objects.
        const float near = 1.1f, high = 0.3f, wide = 24;
        yield return Miss(new(0, high / 2, near + wide / 2), new(wide, high, wide));
        foreach (var side in new[] { -1, 1 }) yield return Miss(new(side * (near + wide / 4), high / 2, near - wide / 4), new(wide / 2, high, wide / 2));
    }

    /// <summary>
    /// A trigger stops no ball; ShotBall knows it by the tag.
    /// </summary>
    static SceneObject Miss(Vector3 at, Vector3 size) =>
        new("Miss") { Tag = ShotBall.BallMiss, Position = at, Components = { new BoxCollider { Size = size, IsTrigger = true } } };

    static SceneObject Wall(string name, Vector3 at, Vector3 size, float bounce) =>
        new(name) { Position = at, Components = { new BoxCollider { Size = size, Bounce = bounce } } };

    /// <summary>Goes to and fro in the sky.</summary>
    static void Drift(SceneObject thing, Vector3 from, float size, float way, float seconds)
    {
        (thing.Position, thing.Scale) = (from, new(size));
        // The last keys equal the first, so the loop has no jump. It rises by one unit and sinks
        // again on the way out only; the way back is level.
        var trip = new MotionClip("Drifts")
        {
            Curves =
            {
                { Property.X, (0, from.X), (seconds, from.X + way), (2 * seconds, from.X) },
                { Property.Y, (0, from.Y), (seconds / 2, from.Y + 1), (seconds, from.Y), (2 * seconds, from.Y) },
            },
        };
        thing.Components.Add(new ClipPlayer(trip) { Loops = true });
    }
}
