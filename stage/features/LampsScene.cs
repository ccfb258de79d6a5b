/*
 * Lights a dim scene with three coloured lamps that move round the baby. Each lamp hangs off
 * centre on an invisible arm, and Circling turns only the arm, so the light and its glowing ball
 * travel together. The arms share one speed and therefore keep their spacing.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>Point lights: three coloured lamps circle round the baby at night.</summary>
sealed class LampsScene : Scene
{
    static readonly Color[] colors = [0xFF5A78, 0x4DA3FF, 0xFFD24A];

    public override Orientation Orientation => Orientation.Landscape;

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera") { Position = new(0, 3.8f, -8), Turn = new(18, 0, 0), Components = { new Camera { Background = 0x1D2450 } } },
        new("Night")
        {
            Components =
            {
                new SceneLight
                {
                    Key = new(0.08f, 0.1f, 0.2f), Sky = new(0.03f, 0.04f, 0.1f), Ground = new(0.03f), Fill = default, FogStart = 16,
                    FogEnd = 26,
                },
            },
        },
        new("Floor") { Components = { new MeshVisual(Toy.Floor(80, 80), new Material(Palette.Floor)) } },
        new("Baby") { Components = { new Model("baby") { Wears = ["Baby", "Hair", "Clothes0"] } } },
        .. colors.Select(Lamp),
    ];

    /// <summary>
    /// The index spreads the arms at 0, 120 and 240 degrees, which fits three colours; a fourth
    /// would land on the first arm's angle.
    /// </summary>
    static SceneObject Lamp(Color color, int number) => new("Arm")
    {
        Turn = new(0, number * 120, 0),
        Components = { new Circling() },
        Children =
        {
            new("Lamp")
            {
                // The 2 units sideways are the radius of the circle. Each lamp is 0.7 higher than
                // the one before: 0.8, 1.5 and 2.2.
                Position = new(2, 0.8f + number * 0.7f, 0),
                Components =
                {
                    new PointLight { Color = color, Strength = 3 },
                    new MeshVisual(Toy.Ball(0.3f), new Material(color) { Glow = 1 }) { CastsShadow = false },
                },
            },
        },
    };

    sealed class Circling : Component
    {
        const float Speed = 50; // degrees a second

        /// <summary>
        /// Scaling by the frame time keeps the speed independent of the frame rate; a full round
        /// takes 360 / 50 = 7.2 seconds.
        /// </summary>
        protected override void Update() => Object.Turn += new Vector3(0, Speed * Time.Delta, 0);
    }
}
