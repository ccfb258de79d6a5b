/*
 * Puts three ways of animating side by side: a state machine for the baby, a keyed clip for the
 * ball and chained tweens for the blocks. They meet in two places. Taps sends a trigger to the
 * Animator on the baby, and the ball's clip raises an event that reaches Landing, which squashes
 * the baby for a moment.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>A state machine moves the baby, a clip in code a hopping ball, and tweens the row of blocks. A tap makes the baby jump.</summary>
sealed class MovesScene : Scene
{
    /// <summary>
    /// Idle and Dance alternate by exit time alone. The trigger leads to Jump from any state, and
    /// Jump goes back to Idle, where the alternation starts again. The trigger's name must equal
    /// the one that Taps sends.
    /// </summary>
    static readonly StateMachine baby = new()
    {
        States =
        {
            new("Idle", "idle_0"),
            new("Dance", "dance_0"),
            new("Jump", "jump") { Loops = false },
        },
        Transitions =
        {
            new("Idle", "Dance") { ExitTime = 0.5f, Fade = 0.4f },
            new("Dance", "Idle") { ExitTime = 2, Fade = 0.4f },
            new(StateMachine.Any, "Jump", If.Triggered("Jump")),
            new("Jump", "Idle"),
        },
    };

    /// <summary>
    /// The first and last keys are equal in both curves, so the loop closes without a jump. The
    /// ball is flat at 0 and 0.8 seconds and round from 0.12 to 0.68. The event's name must match
    /// the method in Landing.
    /// </summary>
    static readonly MotionClip hop = new("Hop")
    {
        Curves =
        {
            { Property.Y, (0, 0.35f), (0.4f, 1.8f, Ease.OutQuad), (0.8f, 0.35f, Ease.InQuad) },
            { Property.Scale, (0, new Vector3(1.25f, 0.7f, 1.25f)), (0.12f, Vector3.One), (0.68f, Vector3.One), (0.8f, new Vector3(1.25f, 0.7f, 1.25f)) },
        },
        Events = { { 0.8f, "Landed" } },
    };

    /// <summary>
    /// Five entries suit the offset in Objects, which sets them at x from -1.7 to 1.7; another
    /// entry would put the row off centre.
    /// </summary>
    static readonly (Ease Ease, Color Color)[] row =
    [
        (Ease.InOutSine, Palette.Blue), (Ease.OutBack, Palette.Green), (Ease.OutElastic, Palette.Violet),
        (Ease.OutBounce, Palette.Orange), (Ease.InOutCubic, Palette.Pink),
    ];

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 2.9f, -15), Turn = new(4, 0, 0), Components = { new Camera { FieldOfView = 32, Background = Palette.Sky } } },
        new("Light") { Components = { new SceneLight() } },
        new("Floor") { Components = { new MeshVisual(Toy.Floor(80, 80), new Material(Palette.Floor)) } },
        new("Baby") { Components = { new Model("baby") { Wears = ["Baby", "Hair", "Clothes0"] }, new Animator(baby), new Taps() } },
        new("Ball")
        {
            Position = new(1.3f, 0, -1),
            Components = { new MeshVisual(Toy.Ball(0.7f), new Material(Palette.Yellow)), new ClipPlayer(hop) { Loops = true }, new Landing() },
        },
        .. row.Select((r, i) => new SceneObject(r.Ease.ToString())
        {
            Position = new(i * 0.85f - 1.7f, 3.2f, 1),
            Components = { new MeshVisual(Toy.Box(0.6f), new Material(r.Color)), new Swing { Ease = r.Ease } },
        }),
    ];

    sealed class Taps : Component
    {
        protected override void Update()
        {
            if (Run.Input.Pressed) Get<Animator>().Trigger("Jump");
        }
    }

    /// <summary>Called by the hopping clip each time the ball is down.</summary>
    sealed class Landing : Component
    {
        /// <summary>
        /// Looks the baby up by name and does nothing when there is none.
        /// </summary>
        void Landed() => Scenes.Find("Baby")?.ScaleTo(new Vector3(1.03f, 0.97f, 1.03f), 0.08f).PingPong();
    }

    sealed class Swing : Component
    {
        public required Ease Ease { get; init; }

        /// <summary>
        /// Rise and quarter turn run together for 0.8 seconds, then come a pause of 0.3 and a
        /// descent of 0.6, so a round lasts 1.7 seconds. The descent undoes the height but not the
        /// turn.
        /// </summary>
        protected override void Start() =>
            Object.MoveBy(new(0, 1, 0), 0.8f, Ease).With(Object.TurnBy(new(0, 90, 0), 0.8f, Ease))
                .Then(Object.MoveBy(new(0, -1, 0), 0.6f).After(0.3f)).Repeat();
    }
}
