/*
 * Makes the four dart templates that DartScene hands to the controller. A DWGDart holds further
 * templates for what it leaves behind: stuck dart, falling dart, custard, drops and lost heart.
 * The flying dart's own object stays at the spot thrown at while the clip moves its child Look;
 * when the clip is over, DWGDart tests that spot, copies the fitting templates and removes the
 * dart. For darts and custard the copy keeps the depth of the template's Position, which decides
 * what covers what.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.DartWheelGame;

/// <summary>Darts with suction cups, and the custard on them.</summary>
static class Darts
{
    /// <summary>
    /// Sets when the hit is tested, too, since DWGDart waits for the clip's end, and it is part of
    /// the lead that DartScene's hint takes on the turning wheel.
    /// </summary>
    public const float FlightTime = 0.45f; // seconds
    const float Lean = 48; // degrees: a dart that stands straight shows only its end
    /// <summary>
    /// The long time serves for darts in targets; one in the bare wheel is ended by DWGDart after 2
    /// seconds.
    /// </summary>
    const float Stays = 120, Falls = 5; // seconds

    static readonly string[] looks = ["dart_red", "dart_blue", "dart_green", "dart_violet"];

    /// <summary>From the hand of the player, large and below, to where it lands.</summary>
    static readonly MotionClip flight = new("Flight")
    {
        Curves =
        {
            {
                Property.Position.On("Look"), (0, new Vector3(0, -5.5f, -6)), (0.6f * FlightTime, new Vector3(0, 0.5f, -5), Ease.OutQuad),
                (FlightTime, new Vector3(0, 0, -4), Ease.InQuad)
            },
            { Property.Scale.On("Look"), (0, new Vector3(3)), (FlightTime, Vector3.One, Ease.OutQuad) },
        },
    };

    /// <summary>
    /// The curve sets the whole turn, so Lean is in every key; without it the dart would stand
    /// straight while it quivers. The last key is Look's own turn.
    /// </summary>
    static readonly MotionClip quiver = new("Quiver")
    {
        Curves =
        {
            {
                Property.Turn.On("Look"), (0, new Vector3(Lean, 0, 16)), (0.07f, new Vector3(Lean, 0, -12)), (0.14f, new Vector3(Lean, 0, 8)),
                (0.22f, new Vector3(Lean, 0, -4)), (0.32f, new Vector3(Lean, 0, 0))
            },
        },
    };

    /// <summary>Custard spreads, stays for a moment and is gone.</summary>
    static readonly MotionClip splat = new("Splat")
    {
        Length = 2,
        Curves =
        {
            {
                Property.Scale.On("Look"), (0, new Vector3(0.3f)), (0.12f, new Vector3(1.2f)), (0.25f, Vector3.One), (1.7f, Vector3.One),
                (2, new Vector3(0.01f), Ease.InBack)
            },
        },
    };

    /// <summary>
    /// Makes new objects at each call, so no two callers share templates.
    /// </summary>
    public static SceneObject[] All() => [.. looks.Select(Make)];

    /// <summary>In front of the clown, too.</summary>
    static SceneObject Custard()
    {
        var custard = Booth.Thing("custard", default);
        custard.Get<MeshVisual>().CastsShadow = false;
        return new("Custard")
        {
            Tag = DWGGameController.Splash,
            Position = new(0, 0, -2.7f),
            Components = { new ClipPlayer(splat), new RemoveAfterTime(splat.Length) },
            Children = { new("Look") { Children = { custard } } },
        };
    }

    /// <summary>
    /// Look is called three times, since an object has one parent: the flying, the stuck and the
    /// falling dart need one each. The clips move this child, which leaves the outer object free
    /// for the place and turn that DWGDart gives it.
    /// </summary>
    static SceneObject Make(string look) => new(look)
    {
        Components =
        {
            new ClipPlayer(flight),
            new DWGDart
            {
                HitDart = new("Stuck dart")
                {
                    Tag = DWGGameController.StuckDart,
                    Position = new(0, 0, -0.5f),
                    Components = { new ClipPlayer(quiver), new PlaySound("effects/pop_2"), new RemoveAfterTime(Stays) { DeathEffect = Pop() } },
                    Children = { Look(look) },
                },
                MissDart = new("Falling dart")
                {
                    Position = new(0, 0, -3),
                    Components =
                    {
                        new BallCollider { Radius = 0.1f, IsTrigger = true }, // or the wheel would hold it
                        new Body { Locked = LockedAxes.Z | LockedAxes.TurnX | LockedAxes.TurnY, SpinDrag = 0 },
                        new RemoveAfterTime(Falls),
                    },
                    Children = { Look(look) },
                },
                LostHeart = LostHeart(),
                MissEffect = Drops(),
                HitSplash = Custard(),
            },
        },
        Children = { Look(look) },
    };

    static SceneObject Look(string look) => new("Look") { Turn = new(Lean, 0, 0), Children = { Booth.Thing(look, default) } };

    /// <summary>
    /// Five stars at once, within the limit of Most; as nothing loops, the last is gone after half
    /// a second.
    /// </summary>
    static SceneObject Pop() => new("Pop")
    {
        Components =
        {
            new PlaySound("effects/pop_small"),
            new Particles("ui/star")
            {
                Loops = false, RemovesObject = true, Most = 6, Source = Source.Circle, SourceSize = new(0.2f), Bursts = [new(0, 5)],
                Life = (0.3f, 0.5f), Speed = (1, 2.4f), Size = (0.25f, 0.4f), SizeOverLife = [1, 0],
            },
        },
    };

    /// <summary>Falls and goes out.</summary>
    static SceneObject LostHeart() => new("Lost heart")
    {
        Position = new(-1.5f, 0.3f, -6),
        Components =
        {
            new Particles("ui/heart")
            {
                // One heart without speed of its own, so Gravity alone moves it. The Position
                // above is no place but an offset that DropDart adds to the dart's, with x turned
                // round for darts left of the middle.
                Loops = false, RemovesObject = true, Most = 1, Source = Source.Point, Bursts = [new(0, 1)], Speed = 0, Gravity = new(0, -2.5f, 0),
                Life = 1.5f, Size = 1.6f, SizeOverLife = [0.4f, 1.1f, 1, 0.9f, 0], ColorOverLife = [Color.White, Color.White, 0x7A78B8, 0x7A78B8, 0x7A78B8],
                DrawOrder = 6,
            },
        },
    };

    /// <summary>Custard flies about.</summary>
    static SceneObject Drops()
    {
        // The drops hang under one object, so the tilt that DWGDart gives the copy slants their
        // whole row.
        var drops = new SceneObject("Drops") { Components = { new PlaySound("effects/splash"), new RemoveAfterTime(Falls) } };
        // Taking 2.5 from i centres the six: x runs from -0.3 to 0.3 in steps of 0.12. DWGGib then
        // throws each its own way.
        for (var i = 0; i < 6; i++)
            drops.Children.Add(new("Drop")
            {
                Position = new(0.12f * (i - 2.5f), 0, -3),
                Components =
                {
                    new BallCollider { Radius = 0.05f, IsTrigger = true },
                    new Body { Locked = LockedAxes.Z | LockedAxes.TurnX | LockedAxes.TurnY },
                    new DWGGib(),
                },
                Children = { Booth.Thing("drop", default) },
            });
        return drops;
    }
}
