using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Pale lanes lead from the falling piece down to where its blocks will lie.</summary>
sealed class Lanes(Board board) : Component
{
    readonly Sprite[] lanes =
    [
        .. Enumerable.Range(0, Grid.CELL_ITEMS_PER_OBJ).Select(static _ =>
            new Sprite("ui/panel") { Pivot = new(0.5f, 1), Edge = 60, PixelsPerUnit = 300, Tint = Color.White.Fade(0.5f), DrawOrder = Layers.Lanes }),
    ];

    protected override void Start()
    {
        foreach (var lane in lanes) Scenes.Place(new("Lane") { Components = { lane } }, Object);
    }

    protected override void LateUpdate()
    {
        Span<int> cells = stackalloc int[Grid.CELL_ITEMS_PER_OBJ];
        var aside = (int)MathF.Round(board.Pull.X);
        board.Grid.FindLanding(cells, aside);
        for (var slot = 0; slot < cells.Length; slot++)
        {
            var item = board.Grid.currentCellItems[slot];
            lanes[slot].Object.Active = item != null && cells[slot] - item.gridIndex - aside >= Grid.cols && !cells.Contains(cells[slot] + Grid.cols);
            if (!lanes[slot].Object.Active) continue;
            var end = Grid.PlaceOf(cells[slot]) + new Vector2(0, 0.5f);
            lanes[slot].Object.Position = Board.At(end);
            lanes[slot].Size = new(1, end.Y - item!.Place.Y - board.Ahead(item) - board.Lowered);
        }
    }
}
