/*
 * Lets the player walk a figure over a wide floor, among skittles to bump into, with a camera that
 * follows. Steering on the baby drives it all: each frame it turns the boom, takes the walking
 * direction from the boom, moves the Walker, then draws the boom after the baby. The camera hangs
 * on the boom as a child, so turning the boom swings the camera round the baby. Steering reads
 * only named input axes and has no link to the stick or the look pad.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>
/// The stick (or arrows, or WASD) walks, a drag anywhere else (or Q and E) looks round. The skittles have their centre of mass so low
/// that they always stand up again.
/// </summary>
sealed class StrollScene : Scene
{
    const int Skittles = 12;

    static readonly Color[] colors = [Palette.Blue, Palette.Green, Palette.Violet, Palette.Orange, Palette.Pink, Palette.Yellow];

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects()
    {
        // Kept in a variable because it is both an object of the scene and the argument of
        // Steering. The camera's tilt of 20 degrees is on the child, so the boom itself stays
        // level.
        SceneObject boom = new("Boom")
        {
            Children = { new("Camera") { Position = new(0, 6, -12), Turn = new(20, 0, 0), Components = { new Camera { Background = 0xB4E2EF } } } },
        };
        return
        [
            boom,
            new("Light") { Components = { new SceneLight { FogStart = 25, FogEnd = 60 } } },
            new("Floor")
            {
                Components =
                {
                    new MeshVisual(Toy.Floor(900, 900), new Material(0x9BDB7A)),
                    new BoxCollider { Size = new(900, 1, 900), Offset = new(0, -0.5f, 0) },
                },
            },
            new("Baby")
            {
                Components =
                {
                    new Model("baby") { Wears = ["Baby", "Hair", "Clothes0"] },
                    new CapsuleCollider { Height = 2.6f, Radius = 0.7f, Offset = new(0, 1.3f, 0) },
                    new Body { Motion = Motion.Kinematic },
                    new Walker(),
                    new Steering(boom),
                },
            },
            .. Enumerable.Range(0, Skittles).Select(Skittle),
            Controls(),
        ];
    }

    /// <summary>
    /// Twelve stand 30 degrees apart on a circle of radius 5 round (0, 3): number 0 at z = 8,
    /// number 3 at x = 5. The baby starts inside it. They begin tilted by 50 degrees and right
    /// themselves, as the centre of mass at -0.6 lies below the centre of the round end, at -0.8 +
    /// 0.45 = -0.35.
    /// </summary>
    static SceneObject Skittle(int number) => new("Skittle")
    {
        Position = new(5 * MathF.Sin(number * MathF.Tau / Skittles), 0.9f, 3 + 5 * MathF.Cos(number * MathF.Tau / Skittles)),
        Turn = new(0, number * 70, 50),
        Components =
        {
            new MeshVisual(Toy.Capsule(0.9f, 1.6f), new Material(colors[number % colors.Length])),
            new CapsuleCollider { Radius = 0.45f, Height = 1.6f },
            new Body { CenterOfMass = new(0, -0.6f, 0), Inertia = new(0.15f), SpinDrag = 0.8f },
        },
    };

    /// <summary>
    /// The stick's Box has a radius of 170, half its side of 340, which makes it a circle; the knob
    /// is half as wide.
    /// </summary>
    static SceneObject Controls() => new("Controls")
    {
        Components = { new Canvas(), new LookPad() },
        Children =
        {
            new("Stick")
            {
                Components = { new Place(Anchor.BottomLeft, 340, 340, 70, -70), new Box(Color.White.Fade(0.4f)) { Radius = 170 }, new Stick() },
                Children = { new("Knob") { Components = { new Place(Anchor.Center, 170, 170), new Image("ui/round_orange") } } },
            },
        },
    };

    sealed class Steering(SceneObject boom) : Component
    {
        const float Speed = 5, Fall = 6, LookSpeed = 140; // units and degrees a second
        const float TurnDelay = 0.1f, CameraDelay = 0.25f; // seconds

        /// <summary>
        /// Smooth keeps its current speeds here between frames, so these two must be fields and
        /// belong to one movement each.
        /// </summary>
        Vector3 boomSpeed;
        float turnSpeed;

        protected override void Update()
        {
            // Comes first, since Right and Forward below are read from the boom. Only the turn
            // about the upright axis changes, so Forward stays level and walking never points into
            // the ground.
            boom.Turn += new Vector3(0, Run.Input.Axis("LookHorizontal") * LookSpeed * Time.Delta, 0);
            var way = boom.Right * Run.Input.Axis("Horizontal") + boom.Forward * Run.Input.Axis("Vertical");
            // The body is kinematic, so the steady fall that keeps it on the ground is part of
            // each move.
            Get<Walker>().Move((way * Speed - Vector3.UnitY * Fall) * Time.Delta);
            // Stands before the return below, so that the camera still catches up after the baby
            // has stopped.
            boom.Position = Smooth.Damp(boom.Position, Object.Position, ref boomSpeed, CameraDelay);
            // Without a direction Atan2 would still give an angle, and the baby would turn away
            // whenever the stick is let go.
            if (way == Vector3.Zero) return;
            // Walking towards positive x gives Atan2(-1, 0), a heading of -90 degrees.
            var heading = float.RadiansToDegrees(MathF.Atan2(-way.X, -way.Z)); // the model faces backwards
            Object.Turn = new(0, Smooth.DampAngle(Object.Turn.Y, heading, ref turnSpeed, TurnDelay), 0);
        }
    }
}
