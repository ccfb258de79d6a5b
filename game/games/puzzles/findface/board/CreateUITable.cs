using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>Lays the places of the board out in a grid that fills a rectangle around its object.</summary>
/// <param name="place">What is copied to every cell. It is made one unit large and takes the cell's size.</param>
public sealed class CreateUITable(SceneObject place) : Component
{
    public const int rows = 4, columns = 4;

    /// <summary>Width and height of the rectangle.</summary>
    public required Vector2 Size;

    /// <summary>Moves every cell up.</summary>
    public float YOffset;

    /// <summary>Gets the places as coins of its game when <see cref="createcircles"/> is set.</summary>
    public required RotatingCoinsControl coinscontrol;

    public bool createcircles;

    /// <summary>Cells are as high as wide: as wide as the rectangle gives room for, or as high, which comes first when both are set.</summary>
    public bool quadratic, usewidth, useheigth;

    /// <summary>Exchanges width and height of cells that are not <see cref="quadratic"/>.</summary>
    public bool landscape;

    public Vector2 Cell
    {
        get
        {
            var (buttonWidth, buttonHeight) = (Size.X / columns, Size.Y / rows);
            if (!quadratic) return landscape ? new(buttonHeight, buttonWidth) : new(buttonWidth, buttonHeight);
            return useheigth ? new(buttonHeight) : usewidth ? new(buttonWidth) : Vector2.One;
        }
    }

    protected override void Wake()
    {
        var cell = Cell;
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var x = (column - (columns - 1) / 2f) * cell.X;
                var y = ((rows - 1) / 2f - row) * cell.Y + YOffset;
                var made = place.Copy(new(x, y, 0), parent: Object);
                made.Scale = new(Math.Min(cell.X, cell.Y));
                if (!createcircles) continue;
                var coin = made.Get<coinid>();
                coin.gamecontrol = coinscontrol;
                coinscontrol.coins.Add(coin);
            }
    }
}
