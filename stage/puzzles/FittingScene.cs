using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Puzzles;

/// <summary>Other ways to fit a page of 640 x 960 than the engine's: stretched over the picture with a toy that keeps its shape, and between bands.</summary>
sealed class FittingScene : Scene
{
    const int Banded = 1, Centered = 2; // layers

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Main Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 4.8f, Layers = 1 } } },
        new("Page")
        {
            Components = { new Sprite("pairs/tall") { Size = new(6.4f, 9.6f) }, new StretchToFillScreen() },
            Children = { new("Toy") { Components = { new Sprite("pairs/cat") { DrawOrder = 1 }, new KeepProportions() } } },
        },
        new("Grid") { Components = { new Kit.CameraGrid { positionZ = -1, cellWidth = 0.4f, cellHeight = 0.6f, sizeQuadsHeight = 4, distance = 0.03f } } },
        new("Backdrop") { Position = new(0, 0, 1), Components = { new Sprite("pairs/wide") { Size = new(19.2f, 10.8f), DrawOrder = -1 }, new Kit.resizeBackground() } },
        Between("Banded", Banded, new()), Design(Banded, Palette.Pink),
        Between("Centered", Centered, new() { heightKoefficient = 0.5f }), Design(Centered, Palette.Blue),
    ];

    /// <summary>A camera that sees only its own frame.</summary>
    static SceneObject Between(string name, int layer, CameraRatio ratio) => new(name + " Camera")
    {
        Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 4.8f, Depth = layer, Clear = Clear.Depth, Layers = 1u << layer }, ratio },
    };

    static SceneObject Design(int layer, Color color) => new("Design")
    {
        Layer = layer,
        Components =
        {
            new Line { Points = { new(-3.2f, -4.8f, 0), new(3.2f, -4.8f, 0), new(3.2f, 4.8f, 0), new(-3.2f, 4.8f, 0) }, Closed = true, Color = color },
        },
    };
}
