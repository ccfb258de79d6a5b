/*
 * Holds the state machines and clips that move the baby, its lean, the hop on the ball and the
 * wheels. Other code steers them only through named switches and triggers, such as inGoKart or
 * isDie, so a name has to be spelled alike on both sides. The machine of the baby is put together
 * in MakeBaby: first the fixed states, then one state for each ride, then the moves that may
 * interrupt one another. Leaning is one machine shared by several animators, while Rolling makes a
 * new one for each vehicle.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>How the baby, and what it rides, moves in a run.</summary>
static class PlayerMoves
{
    /// <summary>
    /// The time of one step. The left foot comes down in the middle of the first, at 0.13 s, the
    /// right one in the middle of the second, at 0.39 s.
    /// </summary>
    const float StepSeconds = 0.26f;

    /// <summary>What it rides, by the switch that says so, and how high it sits.</summary>
    static readonly (string Switch, string State, string Clip, float Seat)[] rides =
    [
        ("isFlying", "Missile", "ride_missile", 0.55f), ("inGoKart", "Kart", "ride_kart", 0.3f), ("isInBike", "Bike", "ride_bike", 0.4f),
        ("isInJumpBall", "Ball", "ride_ball", 1.85f), ("isInJetPack", "Jet", "ride_jet", 0),
    ];

    /// <summary>Asked for at moments in which nothing comes of it.</summary>
    static readonly string[] fleeting = ["IsLeft", "IsRight", "LeftHit", "RightHit", "JumpStart", "SlideDown", "SlideUp"];

    /// <summary>
    /// Has to stay below rides and fleeting: static initializers run from top to bottom, and
    /// MakeBaby would find both null if it ran before them.
    /// </summary>
    public static StateMachine Baby { get; } = MakeBaby();

    /// <summary>Leans into a change of lane.</summary>
    public static StateMachine Leaning { get; } = new()
    {
        States = { new("Straight"), Lean("Left", 1), Lean("Right", -1) },
        Transitions =
        {
            new(StateMachine.Any, "Left", If.Triggered("TurnLeft")) { Fade = 0.05f },
            new(StateMachine.Any, "Right", If.Triggered("TurnRight")) { Fade = 0.05f },
            new("Left", "Straight"),
            new("Right", "Straight"),
        },
    };

    /// <summary>The whole player hops along on the big ball.</summary>
    public static StateMachine Hopping { get; } = new()
    {
        States =
        {
            new("Still"),
            new("Hopping", new MotionClip("Hopping")
            {
                Curves = { { Property.Y.On("Figure"), (0, -1), (0.22f, -0.45f, Ease.OutQuad), (0.44f, -1, Ease.InQuad) } },
            }),
        },
        Transitions = { new("Still", "Hopping", If.On("BallJump")), new("Hopping", "Still", If.Off("BallJump")) },
    };

    /// <summary>The big ball rolls under the baby's feet.</summary>
    public static MotionClip Ball { get; } = new("Ball") { Curves = { { Property.Turn, (0, Vector3.Zero), (0.7f, new Vector3(360, 0, 0), Ease.Linear) } } };

    /// <summary>Turns the wheels of a vehicle.</summary>
    public static StateMachine Rolling(string vehicle, int wheels)
    {
        // Finds wheels by name: "bike" with 2 wheels turns bike_wheel0 and bike_wheel1. A full
        // turn takes 0.3 s at speed 1, and Karting.Roll changes the animator's speed. Linear, and
        // ending where it began, the turn repeats without a jerk.
        var clip = new MotionClip("Rolling");
        for (var i = 0; i < wheels; i++)
            clip.Curves.Add(Property.Turn.On($"{vehicle}_wheel{i}"), (0, Vector3.Zero), (0.3f, new Vector3(360, 0, 0), Ease.Linear));
        return new() { States = { new("Rolling", clip) } };
    }

    /// <summary>
    /// Sign 1 leans left, to (0, -16, 13) degrees at 0.1 s; -1 mirrors it. The turn is back at zero
    /// by 0.34 s, which is the pose of Straight, so the way back does not show.
    /// </summary>
    static State Lean(string side, int sign) => new(side, new MotionClip("Lean" + side)
    {
        Curves = { { Property.Turn, (0, Vector3.Zero), (0.1f, new Vector3(0, -16 * sign, 13 * sign)), (0.34f, Vector3.Zero) } },
    })
    { Loops = false };

    static StateMachine MakeBaby()
    {
        var moves = new StateMachine
        {
            States =
            {
                new(GuestBaby.Idle, "idle_0"),
                new("Run", new MotionClip("sprint")
                {
                    Events = { { StepSeconds / 2, nameof(CatAnimationEvent.LeftStep) }, { StepSeconds * 1.5f, nameof(CatAnimationEvent.RightStep) } },
                }),
                Once("Swerve Left", "swerve_left"), Once("Swerve Right", "swerve_right"),
                Once("Leap 0", "leap_0"), Once("Leap 1", "leap_1"), Once("Star", "leap_star"),
                new("Slide", "slide"),
                Once("Stumble Left", "stumble_left"), Once("Stumble Right", "stumble_right"),
                Once("Crash", "crash"), Once("Get Up", "get_up"),
            },
            Transitions =
            {
                new(StateMachine.Any, "Crash", If.Triggered("isDie")) { Fade = 0.05f },
                new(StateMachine.Any, "Get Up", If.Triggered("Review")),
                // Grounded only once it may move: until then it waits.
                new(GuestBaby.Idle, "Run", If.Triggered("IdelToRunning"), If.On("isGrounded")),
                new("Get Up", "Run"),
            },
        };
        foreach (var (ridden, state, clip, seat) in rides)
        {
            // The single key holds the baby at the height of its seat for the whole ride, for
            // example at 1.85 on top of the ball.
            moves.States.Add(new(state, new MotionClip(clip) { Curves = { { Property.Y, (0, seat) } } }));
            // From any state, so that a ride can begin in the middle of a leap or a slide. The
            // baby stays seated until the same switch is off again.
            moves.Transitions.Add(new(StateMachine.Any, state, If.On(ridden)));
            moves.Transitions.Add(new(state, "Run", If.Off(ridden)));
            // A wish made during a ride is used up by the ride's own state. Left pending, a
            // JumpStart would set off a leap once the ride is over.
            foreach (var wish in fleeting) moves.Transitions.Add(new(state, state, If.Triggered(wish)));
        }
        // The states in which the child's strokes count. Idle, Crash and Get Up are missing on
        // purpose of the list: Crash is left only through the transitions from Any, such as
        // Review.
        foreach (var from in new[] { "Run", "Swerve Left", "Swerve Right", "Stumble Left", "Stumble Right", "Slide", "Leap 0", "Leap 1", "Star" })
        {
            // The three answers to JumpStart go from the narrowest to the widest, so their order
            // matters. With IsSupperJump off, a RandomJumpINdex of 0 gives Leap 0 and any other
            // number falls through to Leap 1.
            moves.Transitions.Add(new(from, "Star", If.Triggered("JumpStart"), If.On("IsSupperJump")) { Fade = 0.08f });
            moves.Transitions.Add(new(from, "Leap 0", If.Triggered("JumpStart"), If.Is("RandomJumpINdex", 0)) { Fade = 0.08f });
            moves.Transitions.Add(new(from, "Leap 1", If.Triggered("JumpStart")) { Fade = 0.08f });
            moves.Transitions.Add(new(from, "Stumble Left", If.Triggered("LeftHit")) { Fade = 0.05f });
            moves.Transitions.Add(new(from, "Stumble Right", If.Triggered("RightHit")) { Fade = 0.05f });
            moves.Transitions.Add(new(from, "Slide", If.Triggered("SlideDown")) { Fade = 0.1f });
            // A change of lane during a slide leads back to Slide: the baby stays low, and the
            // trigger is used up all the same.
            moves.Transitions.Add(new(from, from == "Slide" ? from : "Swerve Left", If.Triggered("IsLeft")) { Fade = 0.08f });
            moves.Transitions.Add(new(from, from == "Slide" ? from : "Swerve Right", If.Triggered("IsRight")) { Fade = 0.08f });
            // Slide has no way to Run that opens by itself, so it lasts until this trigger or
            // another move.
            moves.Transitions.Add(new(from, "Run", If.Triggered("SlideUp")) { Fade = 0.12f });
        }
        // The feet may still count as grounded at take-off. ExitTime keeps the leap from ending at
        // once for that reason.
        foreach (var leap in new[] { "Leap 0", "Leap 1", "Star" })
            moves.Transitions.Add(new(leap, "Run", If.On("isGrounded")) { ExitTime = 0.25f, Fade = 0.1f });
        // No condition: these play once and then go back to running.
        foreach (var step in new[] { "Swerve Left", "Swerve Right", "Stumble Left", "Stumble Right" }) moves.Transitions.Add(new(step, "Run"));
        return moves;
    }

    /// <summary>
    /// For moves with an end. States made without this, such as Run and Slide, keep the default of
    /// Loops.
    /// </summary>
    static State Once(string name, MotionClip clip) => new(name, clip) { Loops = false };
}
