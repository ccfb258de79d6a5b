using Playhouse.Engine.Animation;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>How the baby goes about. Values: the fraction "Speed", the switches "isGrounded" and "grounded", the trigger "Jump".</summary>
static class WalkingMoves
{
    const float Stands = 0.2f, Walks = 2.2f, Runs = 5; // values of "Speed"
    const float LeavesFloor = 0.3f; // part of the jump after which the floor counts again

    public static readonly StateMachine Machine = new()
    {
        States =
        {
            new(GuestBaby.Idle, new ClipMix("rest", (0, "idle_0"), (1, "idle_1"), (2, "idle_2"), (3, "idle_3"))),
            new("Walk", new ClipMix("Speed", (Walks, Steps("walk", 0.8f)), (Runs, Steps("run", 0.6f)))),
            new("Jump", new MotionClip("jump") { Events = { { 0, nameof(Footsteps.Jump) } } }) { Loops = false },
            new("Fall", "fall"),
            new("Land", new MotionClip("land") { Events = { { 0, nameof(Footsteps.Land) } } }) { Loops = false },
        },
        Transitions =
        {
            new(StateMachine.Any, "Jump", If.Triggered("Jump")) { Fade = 0.06f },
            new(GuestBaby.Idle, "Walk", If.Above("Speed", Stands)),
            new("Walk", GuestBaby.Idle, If.Below("Speed", Stands)),
            new("Jump", "Land", If.On("isGrounded"), If.On("grounded")) { ExitTime = LeavesFloor, Fade = 0.08f },
            new("Jump", "Fall"),
            new("Fall", "Land", If.On("isGrounded")) { Fade = 0.08f },
            new("Land", "Walk", If.Above("Speed", Stands)) { Fade = 0.1f },
            new("Land", GuestBaby.Idle),
        },
    };

    /// <summary>Both feet are heard.</summary>
    static MotionClip Steps(string name, float length) =>
        new(name) { Events = { { length * 0.25f, nameof(Footsteps.Step), 0 }, { length * 0.75f, nameof(Footsteps.Step), 1 } } };
}
