using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>How the things of the street move, by themselves and when somebody runs into them. Nothing is hurt.</summary>
static class Antics
{
    /// <summary>For what hangs on a line.</summary>
    public static readonly MotionClip Sway = new("Sway") { Curves = { { Property.Turn, (0, new Vector3(-5, 0, 0)), (1.3f, new Vector3(5, 0, 0)), (2.6f, new Vector3(-5, 0, 0)) } } };

    /// <summary>For wheels.</summary>
    public static readonly MotionClip Spin = new("Spin") { Curves = { { Property.Spin, (0, 0), (9, 360, Ease.Linear) } } };

    /// <summary>A thing that was hit rocks to and fro.</summary>
    public static readonly StateMachine Rocking = new()
    {
        States =
        {
            new("Standing"),
            new("Rocking", new MotionClip("Rocking")
            {
                Curves = { { Property.Turn.On("Look"), (0, default(Vector3)), (0.08f, new Vector3(24, 0, 0)), (0.25f, new Vector3(-14, 0, 4)), (0.42f, new Vector3(8, 0, -3)), (0.6f, new Vector3(-3, 0, 0)), (0.75f, default(Vector3)) } },
            }) { Loops = false },
        },
        Transitions = { new("Standing", "Rocking", If.Triggered("HitAction")) { Fade = 0 }, new("Rocking", "Standing") { Fade = 0 } },
    };

    /// <summary>The trash can looks round, topples over and loses its lid.</summary>
    public static readonly StateMachine Bin = new()
    {
        States =
        {
            new("Standing", new MotionClip("Standing")
            {
                Curves =
                {
                    { Property.Turn.On("bin"), (0, new Vector3(0, -12, 0)), (0.9f, new Vector3(0, 12, 0)), (1.8f, new Vector3(0, -12, 0)) },
                    { Property.Turn.On("bin/bin_lid"), (0, default(Vector3)), (0.35f, new Vector3(-16, 0, 0)), (0.5f, default(Vector3)), (1.8f, default(Vector3)) },
                },
            }),
            new("Toppling", new MotionClip("Toppling")
            {
                Curves =
                {
                    { Property.Turn.On("bin"), (0, default(Vector3)), (0.25f, new Vector3(50, 0, 0)), (0.6f, new Vector3(90, 0, 200)), (1.1f, new Vector3(90, 0, 420)) },
                    { Property.Position.On("bin"), (0, default(Vector3)), (0.25f, new Vector3(0, 1.3f, 3)), (0.6f, new Vector3(0.6f, 0.6f, 9)), (1.1f, new Vector3(2.5f, 0.6f, 15)) },
                    { Property.Turn.On("bin/bin_lid"), (0, default(Vector3)), (0.3f, new Vector3(-120, 0, 0)), (1.1f, new Vector3(-130, 0, 0)) },
                },
            }) { Loops = false },
        },
        Transitions = { new(StateMachine.Any, "Standing", If.Triggered("Rest")) { Fade = 0 }, new("Standing", "Toppling", If.Triggered("HitAction")) { Fade = 0 } },
    };

    /// <summary>A mole lifts the cover, looks out, and ducks when it is hit.</summary>
    public static readonly StateMachine Manhole = new()
    {
        States =
        {
            new("Shut", new MotionClip("Shut") { Curves = { { Property.Y.On("manhole/mole"), (0, -1.7f) } } }),
            new("Opening", new MotionClip("Opening")
            {
                Curves =
                {
                    { Property.Turn.On("manhole/manhole_cover"), (0, default(Vector3)), (0.18f, new Vector3(125, 0, 0)), (0.3f, new Vector3(105, 0, 0)), (0.4f, new Vector3(112, 0, 0)) },
                    { Property.Y.On("manhole/mole"), (0, -1.7f), (0.1f, -1.5f), (0.28f, 0.45f), (0.4f, 0.05f), (0.5f, 0.15f) },
                },
            }) { Loops = false },
            new("Looking", new MotionClip("Looking")
            {
                Curves =
                {
                    { Property.Turn.On("manhole/manhole_cover"), (0, new Vector3(112, 0, 0)) },
                    { Property.Y.On("manhole/mole"), (0, 0.15f), (0.3f, 0.3f), (0.6f, 0.15f) },
                    { Property.Turn.On("manhole/mole"), (0, new Vector3(0, -18, 0)), (0.3f, new Vector3(0, 18, 0)), (0.6f, new Vector3(0, -18, 0)) },
                },
            }),
            new("Ducking", new MotionClip("Ducking")
            {
                Curves =
                {
                    { Property.Turn.On("manhole/manhole_cover"), (0, new Vector3(112, 0, 0)), (0.25f, default(Vector3)) },
                    { Property.Y.On("manhole/mole"), (0, 0.15f), (0.12f, -1.7f) },
                },
            }) { Loops = false },
        },
        Transitions =
        {
            new(StateMachine.Any, "Shut", If.Triggered("Rest")) { Fade = 0 },
            new("Shut", "Opening", If.Triggered("Play")) { Fade = 0 },
            new("Opening", "Looking") { Fade = 0 },
            new(StateMachine.Any, "Ducking", If.Triggered("HitAction")) { Fade = 0 },
        },
    };

    /// <summary>A head on a spring.</summary>
    public static readonly StateMachine Jack = new()
    {
        States =
        {
            new("Shut", new MotionClip("Shut") { Curves = { { Property.Scale.On("jack/jack_head"), (0, new Vector3(0.5f, 0.05f, 0.5f)) } } }),
            new("Springing", new MotionClip("Springing")
            {
                Curves =
                {
                    { Property.Scale.On("jack/jack_head"), (0, new Vector3(0.5f, 0.05f, 0.5f)), (0.14f, new Vector3(0.85f, 1.35f, 0.85f)), (0.26f, new Vector3(1.1f, 0.8f, 1.1f)), (0.38f, new Vector3(0.95f, 1.1f, 0.95f)), (0.5f, new Vector3(1)) },
                    { Property.Turn.On("jack/jack_lid"), (0, default(Vector3)), (0.1f, new Vector3(120, 0, 0)), (0.2f, new Vector3(100, 0, 0)) },
                },
            }) { Loops = false },
            new("Swaying", new MotionClip("Swaying")
            {
                Curves =
                {
                    { Property.Scale.On("jack/jack_head"), (0, new Vector3(1)) },
                    { Property.Turn.On("jack/jack_head"), (0, default(Vector3)), (0.2f, new Vector3(0, 0, 16)), (0.6f, new Vector3(0, 0, -16)), (0.8f, default(Vector3)) },
                    { Property.Turn.On("jack/jack_lid"), (0, new Vector3(100, 0, 0)) },
                },
            }),
        },
        Transitions = { new("Shut", "Springing", If.Triggered("Play")) { Fade = 0 }, new("Springing", "Swaying") { Fade = 0 } },
    };

    /// <summary>Birds on the ground, which scatter in all directions.</summary>
    public static StateMachine FlyOff(SceneObject flock)
    {
        var flight = new MotionClip("Flying") { Length = 2.5f };
        for (var i = 0; i < flock.Children.Count; i++)
        {
            var (bird, from) = (flock.Children[i].Name, flock.Children[i].Position);
            var (aside, late) = ((i - 2) * 3f, i * 0.06f);
            flight.Curves.Add(Property.Position.On($"{flock.Name}/{bird}"), (late, from), (0.5f + late, from + new Vector3(aside * 0.3f, 2.6f, 2)), (2.5f, from + new Vector3(aside, 16, 16 + i)));
            flight.Curves.Add(Property.Spin.On($"{flock.Name}/{bird}"), [.. Enumerable.Range(0, 25).Select(beat => (CurveKey)(beat * 0.1f, beat % 2 == 0 ? -18 : 18))]);
        }
        return new()
        {
            States = { new("Sitting"), new("Flying", flight) { Loops = false } },
            Transitions = { new("Sitting", "Flying", If.Triggered("Play")) { Fade = 0 } },
        };
    }

    /// <summary>The chicken pecks, and flutters up.</summary>
    public static readonly StateMachine Chicken = new()
    {
        States =
        {
            new("Pecking", new MotionClip("Pecking")
            {
                Curves =
                {
                    { Property.Turn.On("chicken/chicken_head"), (0, default(Vector3)), (0.25f, new Vector3(48, 0, 0)), (0.4f, new Vector3(30, 0, 0)), (0.55f, new Vector3(48, 0, 0)), (0.8f, default(Vector3)), (1.3f, new Vector3(0, 30, 0)), (1.7f, default(Vector3)) },
                },
            }),
            new("Fluttering", new MotionClip("Fluttering")
            {
                Curves =
                {
                    { Property.Position.On("chicken"), (0, default(Vector3)), (0.4f, new Vector3(1.2f, 3.6f, 7)), (0.9f, new Vector3(4, 5, 17)), (1.6f, new Vector3(9, 2.5f, 30)) },
                    { Property.Turn.On("chicken"), (0, default(Vector3)), (0.4f, new Vector3(-20, 220, 0)), (1.6f, new Vector3(0, 400, 0)) },
                    { Property.Turn.On("chicken/chicken_wing_left"), (0, default(Vector3)), (0.08f, new Vector3(0, 0, -80)), (0.16f, default(Vector3)), (0.24f, new Vector3(0, 0, -80)), (0.32f, default(Vector3)), (0.4f, new Vector3(0, 0, -80)), (0.48f, default(Vector3)), (1.6f, new Vector3(0, 0, -70)) },
                    { Property.Turn.On("chicken/chicken_wing_right"), (0, default(Vector3)), (0.08f, new Vector3(0, 0, 80)), (0.16f, default(Vector3)), (0.24f, new Vector3(0, 0, 80)), (0.32f, default(Vector3)), (0.4f, new Vector3(0, 0, 80)), (0.48f, default(Vector3)), (1.6f, new Vector3(0, 0, 70)) },
                },
            }) { Loops = false },
        },
        Transitions = { new(StateMachine.Any, "Pecking", If.Triggered("Rest")) { Fade = 0 }, new("Pecking", "Fluttering", If.Triggered("HitAction")) { Fade = 0 } },
    };

    /// <summary>The cow chews.</summary>
    public static readonly MotionClip Chewing = new("Chewing")
    {
        Curves =
        {
            { Property.Turn.On("cow_head"), (0, default(Vector3)), (0.4f, new Vector3(6, 0, 5)), (0.8f, new Vector3(0, 0, -5)), (1.2f, default(Vector3)), (2.4f, new Vector3(0, 22, 0)), (3.2f, default(Vector3)) },
            { Property.Turn.On("cow_tail"), (0, new Vector3(0, 0, -25)), (0.8f, new Vector3(0, 0, 25)), (1.6f, new Vector3(0, 0, -25)), (2.4f, new Vector3(0, 0, 25)), (3.2f, new Vector3(0, 0, -25)) },
        },
    };

    /// <summary>The cow leaps over whoever runs into it.</summary>
    public static readonly MotionClip Leap = new("Leap")
    {
        Curves =
        {
            { Property.Position, (0, default(Vector3)), (0.3f, new Vector3(0, 5, 2)), (0.75f, default(Vector3)), (0.9f, new Vector3(0, 0.6f, 0)), (1.05f, default(Vector3)) },
            { Property.Turn, (0, default(Vector3)), (0.7f, new Vector3(0, 360, 0)), (1.05f, new Vector3(0, 360, 0)) },
        },
    };

    /// <summary>The aunt taps her foot, then twirls out of the way and shakes her umbrella.</summary>
    public static readonly StateMachine Lady = new()
    {
        States =
        {
            new("Standing"),
            new("Waiting", new MotionClip("Waiting")
            {
                Curves =
                {
                    { Property.Turn.On("woman/woman_head"), (0, new Vector3(0, -25, 0)), (0.8f, new Vector3(0, 25, 0)), (1.6f, new Vector3(0, -25, 0)) },
                    { Property.Y.On("woman"), (0, 0), (0.2f, 0.08f), (0.4f, 0), (1.6f, 0) },
                },
            }),
            new("Yelling", new MotionClip("Yelling")
            {
                Curves =
                {
                    { Property.Position.On("woman"), (0, default(Vector3)), (0.15f, new Vector3(-0.9f, 1, 0.5f)), (0.35f, new Vector3(-1.7f, 0, 1)), (2, new Vector3(-1.7f, 0, 1)) },
                    { Property.Turn.On("woman"), (0, default(Vector3)), (0.4f, new Vector3(0, 540, 0)), (2, new Vector3(0, 540, 0)) },
                    { Property.Turn.On("woman/woman_arm"), (0, default(Vector3)), (0.4f, new Vector3(-40, 0, 30)), (0.55f, new Vector3(30, 0, 30)), (0.7f, new Vector3(-40, 0, 30)), (0.85f, new Vector3(30, 0, 30)), (1, new Vector3(-40, 0, 30)), (1.2f, new Vector3(30, 0, 30)), (2, default(Vector3)) },
                },
            }) { Loops = false },
        },
        Transitions =
        {
            new("Standing", "Waiting", If.Is("AnimInt", 17)),
            new(StateMachine.Any, "Yelling", If.Triggered("yell")) { Fade = 0 },
        },
    };

    /// <summary>Seconds for which the house at the finish waits for a visitor.</summary>
    const float OpenFor = 15;

    /// <summary>The double door of the house at the finish. Once it closes, nothing opens or closes it again.</summary>
    public static readonly StateMachine House = new()
    {
        States =
        {
            new("Shut"),
            new("Opening", Doors("Opening", (0, 0), (0.5f, 112), (0.7f, 98), (0.85f, 104), (OpenFor, 104))) { Loops = false },
            new("Closing", Doors("Closing", (0, 104), (0.35f, -6), (0.45f, 0))) { Loops = false },
        },
        Transitions =
        {
            new("Shut", "Opening", If.Triggered("Open")) { Fade = 0 },
            new("Opening", "Closing", If.Triggered("Close")) { Fade = 0 },
            new("Shut", "Closing", If.Triggered("Close")) { Fade = 0 },
        },
    };

    static MotionClip Doors(string name, params (float Time, float Turn)[] keys) => new(name)
    {
        Curves =
        {
            { Property.Turn.On("home_door_left"), [.. keys.Select(static key => new CurveKey(key.Time, new(0, -key.Turn, 0, 0)))] },
            { Property.Turn.On("home_door_right"), [.. keys.Select(static key => new CurveKey(key.Time, new(0, key.Turn, 0, 0)))] },
        },
        Events = { { keys[^1].Time, name == "Closing" ? nameof(EndAnimationEvents.DoorClosed) : nameof(EndAnimationEvents.DelayCloss) } },
    };
}
