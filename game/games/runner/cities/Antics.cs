/*
 * Holds the motion clips and state machines that bring street things to life, from swaying lines
 * to the doors at the finish. A machine rests in its first state until a trigger such as
 * HitAction, Play or Open moves it on, and a transition without a condition leads on from a state
 * that does not loop. Curves find their parts by path, so the models must use the same names.
 * Apart from Lady's step into Waiting, transitions have a Fade of 0, so clips must meet in the
 * same pose: Manhole's Opening ends with the cover at 112, where Looking begins.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>How the things of the street move, by themselves and when somebody runs into them. Nothing is hurt.</summary>
static class Antics
{
    /// <summary>For what hangs on a line.</summary>
    public static readonly MotionClip Sway = new("Sway") { Curves = { { Property.Turn, Turns.AboutX((0, -5), (1.3f, 5), (2.6f, -5)) } } };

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
                Curves =
                {
                    {
                        Property.Turn.On("Look"),
                        (0, Vector3.Zero), (0.08f, new Vector3(24, 0, 0)), (0.25f, new Vector3(-14, 0, 4)), (0.42f, new Vector3(8, 0, -3)),
                        (0.6f, new Vector3(-3, 0, 0)), (0.75f, Vector3.Zero)
                    },
                },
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
                    { Property.Turn.On("bin"), Turns.AboutY((0, -12), (0.9f, 12), (1.8f, -12)) },
                    { Property.Turn.On("bin/bin_lid"), Turns.AboutX((0, 0), (0.35f, -16), (0.5f, 0), (1.8f, 0)) },
                },
            }),
            new("Toppling", new MotionClip("Toppling")
            {
                Curves =
                {
                    {
                        Property.Turn.On("bin"),
                        (0, Vector3.Zero), (0.25f, new Vector3(50, 0, 0)), (0.6f, new Vector3(90, 0, 200)), (1.1f, new Vector3(90, 0, 420))
                    },
                    {
                        Property.Position.On("bin"),
                        (0, Vector3.Zero), (0.25f, new Vector3(0, 1.3f, 3)), (0.6f, new Vector3(0.6f, 0.6f, 9)), (1.1f, new Vector3(2.5f, 0.6f, 15))
                    },
                    { Property.Turn.On("bin/bin_lid"), Turns.AboutX((0, 0), (0.3f, -120), (1.1f, -130)) },
                },
            }) { Loops = false },
        },
        Transitions =
        {
            new(StateMachine.Any, "Standing", If.Triggered("Rest")) { Fade = 0 },
            new("Standing", "Toppling", If.Triggered("HitAction")) { Fade = 0 },
        },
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
                    { Property.Turn.On("manhole/manhole_cover"), Turns.AboutX((0, 0), (0.18f, 125), (0.3f, 105), (0.4f, 112)) },
                    { Property.Y.On("manhole/mole"), (0, -1.7f), (0.1f, -1.5f), (0.28f, 0.45f), (0.4f, 0.05f), (0.5f, 0.15f) },
                },
            }) { Loops = false },
            new("Looking", new MotionClip("Looking")
            {
                Curves =
                {
                    { Property.Turn.On("manhole/manhole_cover"), (0, new Vector3(112, 0, 0)) },
                    { Property.Y.On("manhole/mole"), (0, 0.15f), (0.3f, 0.3f), (0.6f, 0.15f) },
                    { Property.Turn.On("manhole/mole"), Turns.AboutY((0, -18), (0.3f, 18), (0.6f, -18)) },
                },
            }),
            new("Ducking", new MotionClip("Ducking")
            {
                Curves =
                {
                    { Property.Turn.On("manhole/manhole_cover"), Turns.AboutX((0, 112), (0.25f, 0)) },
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
                    {
                        Property.Scale.On("jack/jack_head"),
                        (0, new Vector3(0.5f, 0.05f, 0.5f)), (0.14f, new Vector3(0.85f, 1.35f, 0.85f)), (0.26f, new Vector3(1.1f, 0.8f, 1.1f)),
                        (0.38f, new Vector3(0.95f, 1.1f, 0.95f)), (0.5f, new Vector3(1))
                    },
                    { Property.Turn.On("jack/jack_lid"), Turns.AboutX((0, 0), (0.1f, 120), (0.2f, 100)) },
                },
            }) { Loops = false },
            new("Swaying", new MotionClip("Swaying")
            {
                Curves =
                {
                    { Property.Scale.On("jack/jack_head"), (0, new Vector3(1)) },
                    { Property.Turn.On("jack/jack_head"), Turns.AboutZ((0, 0), (0.2f, 16), (0.6f, -16), (0.8f, 0)) },
                    { Property.Turn.On("jack/jack_lid"), (0, new Vector3(100, 0, 0)) },
                },
            }),
        },
        Transitions = { new("Shut", "Springing", If.Triggered("Play")) { Fade = 0 }, new("Springing", "Swaying") { Fade = 0 } },
    };

    /// <summary>Birds on the ground, which scatter in all directions.</summary>
    public static StateMachine FlyOff(SceneObject flock)
    {
        // This clip is built for one flock, as its curves hold the names and places of those
        // birds, while the other machines here are shared fields. The length of 2.5 is that of the
        // last position key below. The wing beats end sooner, at 2.4, and a flock without children
        // gets no curves at all, so neither of them would give this length.
        var flight = new MotionClip("Flying") { Length = 2.5f };
        // Each child of the flock gets two curves, one for its way and one for its beat. The
        // children must be in the flock, named and in place before this method is called: a bird
        // added later has no curve and stays behind, and one moved later starts from its old
        // place.
        for (var i = 0; i < flock.Children.Count; i++)
        {
            // The path starts with the flock's own name, so the machine has to run on an object
            // above the flock, just as "manhole/mole" is looked up from above the manhole. Two
            // birds of the same name would get the same path, so names within a flock have to
            // differ. The position is relative to the flock and is the start of the flight.
            var (bird, from) = ($"{flock.Name}/{flock.Children[i].Name}", flock.Children[i].Position);
            // The index alone spreads the birds, so a flock flies the same way each time. Five
            // birds get -6, -3, 0, 3 and 6 aside, with the third in the middle, and they leave at
            // 0, 0.06, 0.12, 0.18 and 0.24 seconds. Another number of birds shifts the middle:
            // three of them get -6, -3 and 0.
            var (aside, late) = ((i - 2) * 3f, i * 0.06f);
            // Both points are added to the bird's own place, because a position curve sets the
            // place itself and not an offset from it. The first bird of five rises by (-1.8, 2.6,
            // 2) and ends at (-6, 16, 16) from its start; the fifth rises by (1.8, 2.6, 2) and
            // ends at (6, 16, 20). The added index keeps the birds from ending in one row.
            var (above, away) = (from + new Vector3(aside * 0.3f, 2.6f, 2), from + new Vector3(aside, 16, 16 + i));
            // Birds leave one after the other, but all arrive at 2.5, so a later one covers the
            // second leg faster: the first has 2 seconds for it, from 0.5 to 2.5, and the fifth
            // 1.76, from 0.74 to 2.5. The keys only stay in order of time while 0.5 + late is
            // below 2.5, which holds for up to 34 birds; the next would reach its middle key at
            // 2.54. A larger flock needs a smaller delay or a later end.
            flight.Curves.Add(Property.Position.On(bird), (late, from), (0.5f + late, above), (2.5f, away));
            // There are 25 keys, one each tenth of a second from 0 to 2.4, which tilt the bird to
            // -18 on even beats and to 18 on odd ones. The beat does not depend on the index, so
            // the flock rocks in step, and a bird that leaves late already rocks while it waits on
            // the ground.
            flight.Curves.Add(Property.Spin.On(bird), [.. Enumerable.Range(0, 25).Select(static beat => (CurveKey)(beat * 0.1f, beat % 2 == 0 ? -18 : 18))]);
        }
        // Sitting has no clip, so the birds stay where the flock put them until Play is triggered.
        // With a Fade of 0 the flight starts at once from those same places. Flying does not loop,
        // or the birds would jump back to the ground after 2.5 seconds, and no transition leads
        // out of it: a second Play changes nothing, and this machine does not listen to Rest as
        // Bin, Manhole and Chicken do.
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
                    {
                        Property.Turn.On("chicken/chicken_head"),
                        (0, Vector3.Zero), (0.25f, new Vector3(48, 0, 0)), (0.4f, new Vector3(30, 0, 0)), (0.55f, new Vector3(48, 0, 0)),
                        (0.8f, Vector3.Zero), (1.3f, new Vector3(0, 30, 0)), (1.7f, Vector3.Zero)
                    },
                },
            }),
            new("Fluttering", new MotionClip("Fluttering")
            {
                Curves =
                {
                    {
                        Property.Position.On("chicken"),
                        (0, Vector3.Zero), (0.4f, new Vector3(1.2f, 3.6f, 7)), (0.9f, new Vector3(4, 5, 17)), (1.6f, new Vector3(9, 2.5f, 30))
                    },
                    { Property.Turn.On("chicken"), (0, Vector3.Zero), (0.4f, new Vector3(-20, 220, 0)), (1.6f, new Vector3(0, 400, 0)) },
                    { Property.Turn.On("chicken/chicken_wing_left"), Flaps(-1) },
                    { Property.Turn.On("chicken/chicken_wing_right"), Flaps(1) },
                },
            }) { Loops = false },
        },
        Transitions =
        {
            new(StateMachine.Any, "Pecking", If.Triggered("Rest")) { Fade = 0 },
            new("Pecking", "Fluttering", If.Triggered("HitAction")) { Fade = 0 },
        },
    };

    /// <param name="side">-1 left, 1 right.</param>
    static CurveKey[] Flaps(int side) =>
        Turns.AboutZ((0, 0), (0.08f, 80 * side), (0.16f, 0), (0.24f, 80 * side), (0.32f, 0), (0.4f, 80 * side), (0.48f, 0), (1.6f, 70 * side));

    /// <summary>The cow chews.</summary>
    public static readonly MotionClip Chewing = new("Chewing")
    {
        Curves =
        {
            {
                Property.Turn.On("cow_head"),
                (0, Vector3.Zero), (0.4f, new Vector3(6, 0, 5)), (0.8f, new Vector3(0, 0, -5)), (1.2f, Vector3.Zero), (2.4f, new Vector3(0, 22, 0)),
                (3.2f, Vector3.Zero)
            },
            { Property.Turn.On("cow_tail"), Turns.AboutZ((0, -25), (0.8f, 25), (1.6f, -25), (2.4f, 25), (3.2f, -25)) },
        },
    };

    /// <summary>The cow leaps over whoever runs into it.</summary>
    public static readonly MotionClip Leap = new("Leap")
    {
        Curves =
        {
            {
                Property.Position,
                (0, Vector3.Zero), (0.3f, new Vector3(0, 5, 2)), (0.75f, Vector3.Zero), (0.9f, new Vector3(0, 0.6f, 0)), (1.05f, Vector3.Zero)
            },
            { Property.Turn, Turns.AboutY((0, 0), (0.7f, 360), (1.05f, 360)) },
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
                    { Property.Turn.On("woman/woman_head"), Turns.AboutY((0, -25), (0.8f, 25), (1.6f, -25)) },
                    { Property.Y.On("woman"), (0, 0), (0.2f, 0.08f), (0.4f, 0), (1.6f, 0) },
                },
            }),
            new("Yelling", new MotionClip("Yelling")
            {
                Curves =
                {
                    {
                        Property.Position.On("woman"),
                        (0, Vector3.Zero), (0.15f, new Vector3(-0.9f, 1, 0.5f)), (0.35f, new Vector3(-1.7f, 0, 1)), (2, new Vector3(-1.7f, 0, 1))
                    },
                    { Property.Turn.On("woman"), Turns.AboutY((0, 0), (0.4f, 540), (2, 540)) },
                    {
                        Property.Turn.On("woman/woman_arm"),
                        (0, Vector3.Zero), (0.4f, new Vector3(-40, 0, 30)), (0.55f, new Vector3(30, 0, 30)), (0.7f, new Vector3(-40, 0, 30)),
                        (0.85f, new Vector3(30, 0, 30)), (1, new Vector3(-40, 0, 30)), (1.2f, new Vector3(30, 0, 30)), (2, Vector3.Zero)
                    },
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

    /// <summary>
    /// One list of keys drives both doors: the left one turns by the negative angle, so 104 means
    /// -104 on the left and 104 on the right. The clip reports its end with an event at the time of
    /// the last key, so there must be at least one key and the latest must come last. The name
    /// picks the event: "Closing" raises DoorClosed, here at 0.45, and any other name DelayCloss.
    /// Opening repeats 104 at OpenFor, which holds the doors still from 0.85 to 15 seconds and only
    /// then raises its event; without that key it would come at 0.85.
    /// </summary>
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
