using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.DartWheelGame;
using Playhouse.Game.Games.Puzzles.FindFace;

namespace Playhouse.Stage.Puzzles;

/// <summary>
/// Other ways to fit a page of 640 x 960 than the engine's: stretched over the picture with a toy that keeps its shape, and between bands.
/// Behind it hangs a cloth that stretches only a little.
/// Over it lies a table of cells without a game.
/// </summary>
sealed class FittingScene : Scene
{
    const int Banded = 1, Centered = 2, Exchanged = 3; // layers

    readonly SceneObject cell = new("Cell") { Components = { new Sprite("ui/star") { Size = new(0.2f), DrawOrder = 2 } } };

    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Main Camera") { Position = new(0, 0, -10), Components = { new Camera { Flat = true, Size = 4.8f, Layers = 1 } } },
        new("Page")
        {
            Components = { new Sprite("pairs/tall") { Size = new(6.4f, 9.6f) }, new StretchToFillScreen() },
            Children = { new("Toy") { Components = { new Sprite("pairs/cat") { DrawOrder = 1 }, new KeepProportions() } } },
        },
        new("Grid") { Components = { new Kit.CameraGrid { positionZ = -1, cellWidth = 0.4f, cellHeight = 0.6f, sizeQuadsHeight = 4, distance = 0.03f } } },
        new("Backdrop")
        {
            Position = new(0, 0, 1),
            Components = { new Sprite("pairs/wide") { Size = new(25.6f, 10.8f), DrawOrder = -1 }, new Kit.resizeBackground() },
        },
        new("Cloth")
        {
            Position = new(0, 0, 2),
            Components = { new Sprite("darts/tent") { Size = new(16, 9), DrawOrder = -2 }, new DWGStretchToScreen() },
        },
        new("Cells")
        {
            Position = new(0, 0, -1),
            Components = { new CreateUITable(cell) { Size = new(6.4f, 9.6f), coinscontrol = null! } },
        },
        Between("Banded", Banded, new()), Design(Banded, Palette.Pink),
        Between("Centered", Centered, new() { heightKoefficient = 0.5f }), Design(Centered, Palette.Blue),
        Between("Exchanged", Exchanged, new() { isBasedOnWidth = false, fitsOnce = true }), Design(Exchanged, Palette.Green),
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
