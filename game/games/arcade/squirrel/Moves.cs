/*
 * Holds three motion clips and the state machine that chooses among them by two switches, Run and
 * Jump. Idle and Jump are joined only through Run, so a hop begins and ends in the run. The curves
 * name parts by path, such as Body/ArmL, and the paths have to match the model's tree. The clips
 * pose and turn the figure but do not carry it forward.
 */
using System.Numerics;
using Playhouse.Engine.Animation;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>What the squirrel does: waits and looks back at the child, runs, hops.</summary>
static class Moves
{
    /// <summary>
    /// Seconds for one round. The keys of the run are fractions of RunTime, but the right arm's
    /// inner keys in the idle clip are plain seconds and have to stay below IdleTime.
    /// </summary>
    const float RunTime = 0.34f, IdleTime = 2.2f;

    /// <summary>
    /// Each curve ends on the value it began with, so the loop closes without a jerk. The right arm
    /// peaks at 0.28 and 0.84, hangs from 1.2 to 2 and rises again in the last 0.2 seconds.
    /// </summary>
    static readonly MotionClip idle = new("Idle")
    {
        Curves =
        {
            { Property.Turn, (0, new Vector3(0, 0, 0)), (IdleTime, new Vector3(0, 0, 0)) },
            { Property.Scale.On("Body"), (0, Vector3.One), (IdleTime / 2, new Vector3(1.03f, 0.97f, 1.03f)), (IdleTime, Vector3.One) },
            { Property.Turn.On("Body/Head"), (0, new Vector3(0, 0, -6)), (IdleTime / 2, new Vector3(-4, 0, 7)), (IdleTime, new Vector3(0, 0, -6)) },
            { Property.Turn.On("Body/Tail"), (0, new Vector3(0, -10, 0)), (IdleTime / 2, new Vector3(6, 12, 0)), (IdleTime, new Vector3(0, -10, 0)) },
            {
                Property.Turn.On("Body/ArmR"), (0, new Vector3(0, 0, 130)), (0.28f, new Vector3(0, 0, 165)), (0.56f, new Vector3(0, 0, 130)),
                (0.84f, new Vector3(0, 0, 165)), (1.2f, new Vector3(0, 0, 20)), (2, new Vector3(0, 0, 20)), (IdleTime, new Vector3(0, 0, 130))
            },
            { Property.Turn.On("Body/ArmL"), (0, new Vector3(0, 0, -20)), (IdleTime, new Vector3(0, 0, -20)) },
            { Property.Turn.On("LegL"), (0, Vector3.Zero), (IdleTime, Vector3.Zero) },
            { Property.Turn.On("LegR"), (0, Vector3.Zero), (IdleTime, Vector3.Zero) },
        },
    };

    /// <summary>
    /// The body bounces twice a round, once for each step. Swing gets opposite signs for the two
    /// legs, and each arm goes with the leg of the other side.
    /// </summary>
    static readonly MotionClip run = new("Run")
    {
        Curves =
        {
            { Property.Turn, (0, new Vector3(0, 180, 0)), (RunTime, new Vector3(0, 180, 0)) },
            { Property.Y.On("Body"), (0, 0.12f), (RunTime / 4, 0.22f), (RunTime / 2, 0.12f), (RunTime * 3 / 4, 0.22f), (RunTime, 0.12f) },
            { Property.Turn.On("Body"), (0, new Vector3(-12, 0, 4)), (RunTime / 2, new Vector3(-12, 0, -4)), (RunTime, new Vector3(-12, 0, 4)) },
            { Property.Turn.On("Body/Head"), (0, new Vector3(8, 0, -3)), (RunTime / 2, new Vector3(8, 0, 3)), (RunTime, new Vector3(8, 0, -3)) },
            {
                Property.Turn.On("Body/Tail"), (0, new Vector3(10, 12, 0)), (RunTime / 4, new Vector3(-4, 0, 0)),
                (RunTime / 2, new Vector3(10, -12, 0)), (RunTime * 3 / 4, new Vector3(-4, 0, 0)), (RunTime, new Vector3(10, 12, 0))
            },
            { Property.Turn.On("Body/ArmL"), Swing(60, -20) },
            { Property.Turn.On("Body/ArmR"), Swing(-60, 20) },
            { Property.Turn.On("LegL"), Swing(-55, 0) },
            { Property.Turn.On("LegR"), Swing(55, 0) },
        },
    };

    /// <summary>
    /// Both legs are drawn up alike, and the pose loosens within 0.2 seconds.
    /// </summary>
    static readonly MotionClip jump = new("Jump")
    {
        Curves =
        {
            { Property.Turn, (0, new Vector3(0, 180, 0)), (0.2f, new Vector3(0, 180, 0)) },
            { Property.Turn.On("Body"), (0, new Vector3(-20, 0, 0)), (0.2f, new Vector3(-4, 0, 0)) },
            { Property.Turn.On("Body/Tail"), (0, new Vector3(-30, 0, 0)), (0.2f, new Vector3(20, 0, 0)) },
            { Property.Turn.On("Body/ArmL"), (0, new Vector3(0, 0, -130)), (0.2f, new Vector3(0, 0, -100)) },
            { Property.Turn.On("Body/ArmR"), (0, new Vector3(0, 0, 130)), (0.2f, new Vector3(0, 0, 100)) },
            { Property.Turn.On("LegL"), (0, new Vector3(-50, 0, 0)), (0.2f, new Vector3(-20, 0, 0)) },
            { Property.Turn.On("LegR"), (0, new Vector3(-50, 0, 0)), (0.2f, new Vector3(-20, 0, 0)) },
        },
    };

    /// <summary>
    /// Has to stay below the clips: static initialisers run in the order of the text, and further
    /// up the states would get null.
    /// </summary>
    public static StateMachine Machine { get; } = new()
    {
        States = { new("Base.Idle", idle), new("Base.Run", run), new("Base.Jump", jump) { Loops = false } },
        Transitions =
        {
            new("Base.Idle", "Base.Run", If.On("Run")) { Fade = 0.25f },
            new("Base.Run", "Base.Idle", If.Off("Run")) { Fade = 0.25f },
            new("Base.Run", "Base.Jump", If.On("Jump")) { Fade = 0.04f },
            new("Base.Jump", "Base.Run", If.Off("Jump")) { Fade = 0.08f },
        },
    };

    /// <summary>There and back in a step.</summary>
    static CurveKey[] Swing(float ahead, float aside) =>
        [(0, new Vector3(ahead, 0, aside)), (RunTime / 2, new Vector3(-ahead, 0, aside)), (RunTime, new Vector3(ahead, 0, aside))];
}
