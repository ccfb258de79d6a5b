/*
 * Composes a still picture: a figure between two groups of boxes with faces. No component here has
 * an Update; the whole scene is in the numbers. Each group is one box on top of another with a
 * third behind, and Box gives each its face with the help of Eye.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>The key visual in the running game: the baby among soft boxes in morning light.</summary>
sealed class ToysScene : Scene
{
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Camera")
        {
            // The baby at the origin is about 13.6 units away, so fog that starts at 14 leaves it
            // clear and touches only what lies behind.
            Position = new(0, 1.9f, -13.5f),
            Turn = new(3, 0, 0),
            Components = { new Camera { FieldOfView = 33, Background = 0xB4E2EF, Sky = 0x7FC0DC } },
        },
        new("Light") { Components = { new SceneLight { FogStart = 14, FogEnd = 24 } } },
        new("Floor") { Components = { new MeshVisual(Toy.Floor(80, 80), new Material(Palette.Floor)) } },
        new("Baby") { Components = { new Model("baby") { Wears = ["Baby", "Hair", "Clothes0"] } } },
        Box("Blue box", Palette.Blue, new(-1.5f, 1.2f, 0), 4),
        Box("Green box", Palette.Green, new(-1.55f, 0.4f, 0), -3),
        Box("Violet box", Palette.Violet, new(-1.85f, 0.4f, 1.1f), 12),
        Box("Orange box", Palette.Orange, new(1.5f, 1.2f, 0), -4),
        Box("Pink box", Palette.Pink, new(1.55f, 0.4f, 0), 3),
        Box("Yellow box", Palette.Yellow, new(1.9f, 0.4f, 1.1f), -10),
    ];

    /// <summary>
    /// At a scale of 0.8 a box reaches 0.4 from its centre: y = 0.4 rests on the floor, and y = 1.2
    /// on top of such a box. The face is in the box's own units, on the side at z = -0.5 that looks
    /// at the camera, and shrinks and turns with the box.
    /// </summary>
    static SceneObject Box(string name, Color color, Vector3 at, float turn) => new(name)
    {
        Position = at,
        Turn = new(0, turn, 0),
        Scale = new(0.8f),
        Components = { new MeshVisual(Toy.Box(), new Material(color)) },
        Children =
        {
            Eye(-0.2f),
            Eye(0.2f),
            new("Mouth")
            {
                Position = new(0, -0.2f, -0.5f),
                Components = { new MeshVisual(Toy.Capsule(0.1f, 0.1f), new Material(0x9C2F45)) },
                Scale = new(1.6f, 0.8f, 0.3f),
            },
        },
    };

    /// <summary>
    /// The pupil is measured in the flattened eye: -0.4 * 0.05 puts it 0.02 box units nearer the
    /// camera than the eye's centre.
    /// </summary>
    static SceneObject Eye(float x) => new("Eye")
    {
        Position = new(x, 0.08f, -0.5f),
        Scale = new(0.2f, 0.26f, 0.05f),
        Components = { new MeshVisual(Toy.Ball(), new Material(0xFFFFFF)) },
        Children = { new("Pupil") { Position = new(0, 0, -0.4f), Scale = new(0.62f, 0.7f, 0.5f), Components = { new MeshVisual(Toy.Ball(), Material.Eye) } } },
    };
}
