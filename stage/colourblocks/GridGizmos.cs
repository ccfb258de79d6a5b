using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.ColourBlocks;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>Shows the board's cells while a layout is built: their edges, and a dot in the middle of each.</summary>
public sealed class GridGizmos : Component
{
    const float Edge = 0.03f, Dot = 0.16f; // cells
    const int InFront = 30;

    static readonly Color color = Palette.Ink.Fade(0.35f);

    readonly SceneObject drawing = new("Gizmos");

    protected override void Start()
    {
        for (var row = 0; row <= Grid.rows; row++) DrawLine(new(0, row), new(Grid.cols, row));
        for (var column = 0; column <= Grid.cols; column++) DrawLine(new(column, 0), new(column, Grid.rows));
        for (var index = 0; index < Grid.rows * Grid.cols; index++)
        {
            var dot = new Sprite(Run.Graphics.SoftDot) { Size = new(Dot), Tint = color, DrawOrder = InFront };
            drawing.Children.Add(new("Cell") { Position = Board.PlaceOf(index), Components = { dot } });
        }
        Scenes.Place(drawing, Board.main.Object);
    }

    protected override void Update() => drawing.Active = Board.main.Grid.state == STATE.LevelConstructor;

    /// <summary>Between two corners of cells.</summary>
    void DrawLine(Vector2 from, Vector2 to)
    {
        var half = new Vector2(0.5f); // cells are counted by their middles
        var line = new Line { Points = [Board.At(from - half), Board.At(to - half)], Width = Edge, Color = color, DrawOrder = InFront };
        drawing.Children.Add(new("Edge") { Components = { line } });
    }
}
