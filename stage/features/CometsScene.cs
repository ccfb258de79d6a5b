/*
 * Shows four stars with glowing trails, each moved by its own Follower. In each update a Follower
 * picks the shared target, the held finger or a point on a moving curve, and eases its star
 * towards it.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>Trails and smooth-damp: stars follow a held finger, each with its own delay, and fly a figure of eight while there is none.</summary>
sealed class CometsScene : Scene
{
    /// <summary>
    /// Serves both as the camera's distance and as the depth for ScreenToWorld, so that a finger
    /// maps to the plane z = 0 in which the stars fly.
    /// </summary>
    const float Distance = 20;

    static readonly Color[] colors = [Palette.Yellow, Palette.Pink, Palette.Green, 0x4DA3FF];

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 0, -Distance), Components = { new Camera { Flat = true, Size = 6, Background = 0x2B2470 } } },
        .. colors.Select(Comet),
    ];

    /// <summary>
    /// The index sets the delay: 0.1, 0.27, 0.44 and 0.61, so later stars lag further behind.
    /// </summary>
    static SceneObject Comet(Color color, int number) => new("Comet")
    {
        Components =
        {
            new Trail { Life = 0.9f, Width = 0.9f, Color = color, Glows = true },
            new Sprite("ui/star") { Size = new(0.9f), DrawOrder = 1 },
            new Follower(delay: 0.1f + number * 0.17f),
        },
    };

    sealed class Follower(float delay) : Component
    {
        /// <summary>
        /// Must outlive the update, because Smooth.Damp reads and rewrites it on each call.
        /// </summary>
        Vector3 speed;

        protected override void Update()
        {
            // The height swings twice as fast as the width, which crosses the path in the middle.
            var eight = new Vector3(9 * MathF.Sin(Time.Now * 1.5f), 5 * MathF.Sin(Time.Now * 3), 0);
            var target = Run.Input.Holding ? Camera.GetMain().ScreenToWorld(Run.Input.MousePosition, Distance) : eight;
            Object.Position = Smooth.Damp(Object.Position, target, ref speed, delay);
        }
    }
}
