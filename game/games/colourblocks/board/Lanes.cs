/*
 * Finds the landing for the column towards which the piece is being pulled, and shows it with one
 * ghost and one lane per slot. The sprites are made once, and LateUpdate only switches, moves and
 * stretches them.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Pale lanes lead from the falling piece down to where its blocks will lie, and there one sees them already, faintly.</summary>
sealed class Lanes(Board board) : Component
{
    readonly Sprite[] lanes =
    [
        .. Enumerable.Range(0, Grid.CELL_ITEMS_PER_OBJ).Select(static _ =>
            new Sprite("ui/panel") { Pivot = new(0.5f, 1), Edge = 60, PixelsPerUnit = 300, Tint = Color.White.Fade(0.13f), DrawOrder = Layers.Lanes }),
    ];

    readonly Sprite[] ghosts =
    [
        .. Enumerable.Range(0, Grid.CELL_ITEMS_PER_OBJ).Select(static _ =>
            new Sprite { Size = Vector2.One, Tint = Color.White.Fade(0.5f), DrawOrder = Layers.Ghosts }),
    ];

    protected override void Start()
    {
        foreach (var lane in lanes) Scenes.Place(new("Lane") { Components = { lane } }, Object);
        foreach (var ghost in ghosts) Scenes.Place(new("Ghost") { Components = { ghost } }, Object);
    }

    protected override void LateUpdate()
    {
        Span<int> cells = stackalloc int[Grid.CELL_ITEMS_PER_OBJ];
        // Rounded to whole columns: a pull of 0.4 still counts as none, 0.6 as one.
        var aside = (int)MathF.Round(board.Pull.X);
        board.Grid.FindLanding(cells, aside);
        for (var slot = 0; slot < cells.Length; slot++)
        {
            var item = board.Grid.currentCellItems[slot];
            // Without the sideways part only rows count: from 10 to 11 with aside 1 leaves 0,
            // which is no fall.
            var falls = item != null && cells[slot] - item.gridIndex - aside >= Grid.cols;
            ghosts[slot].Object.Active = falls;
            // Of blocks that land on top of one another only the lowest has a lane, or the pale
            // strips would overlap.
            lanes[slot].Object.Active = falls && !cells.Contains(cells[slot] + Grid.cols);
            if (!falls) continue;
            (ghosts[slot].Picture, ghosts[slot].Object.Position) = (board.PictureOf(item!), Board.PlaceOf(cells[slot]));
            var end = Grid.PlaceOf(cells[slot]) + new Vector2(0, 0.5f);
            lanes[slot].Object.Position = Board.At(end);
            // From the cell's lower edge up to the block's middle: landing at 12 from 4 gives 8.5,
            // less what the board adds to the block's place.
            lanes[slot].Size = new(1, end.Y - item!.Place.Y - board.Ahead(item) - board.Lowered);
        }
    }
}
