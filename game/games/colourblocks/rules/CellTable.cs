using System.Collections;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The blocks that lie on the board, in the order in which they joined, and at hand by cell. A wall may share its cell with a block.</summary>
public sealed class CellTable(int cells) : IReadOnlyList<CellItem>
{
    readonly List<CellItem> items = [];
    readonly CellItem?[] blocks = new CellItem?[cells], walls = new CellItem?[cells];

    public int Cells => cells;
    public int Count => items.Count;
    public CellItem this[int order] => items[order];

    /// <summary>Of a wall and a block in one cell, the one that joined first.</summary>
    public CellItem? GetCellItemByIndex(int index)
    {
        if (!Has(index)) return null;
        var (block, wall) = (blocks[index], walls[index]);
        if (block == null || wall == null) return block ?? wall;
        return items.IndexOf(block) < items.IndexOf(wall) ? block : wall;
    }

    public CellItem? GetCellItemExceptObstacleByIndex(int index) => Has(index) ? blocks[index] : null;

    public bool Has(int index) => index >= 0 && index < cells;

    /// <summary>False when there is no room for it.</summary>
    public bool Add(CellItem item)
    {
        if (!Has(item.gridIndex) || Kind(item)[item.gridIndex] != null) return false;
        Kind(item)[item.gridIndex] = item;
        items.Add(item);
        return true;
    }

    public void Remove(CellItem item)
    {
        if (items.Remove(item)) Kind(item)[item.gridIndex] = null;
    }

    /// <summary>The new block takes the old one's cell and its turn.</summary>
    public void Replace(CellItem old, CellItem by)
    {
        by.gridIndex = old.gridIndex;
        Kind(old)[old.gridIndex] = null;
        Kind(by)[by.gridIndex] = by;
        items[items.IndexOf(old)] = by;
    }

    public void Move(CellItem item, int to)
    {
        Kind(item)[item.gridIndex] = null;
        Kind(item)[to] = item;
        item.gridIndex = to;
    }

    public void Clear()
    {
        items.Clear();
        Array.Clear(blocks);
        Array.Clear(walls);
    }

    public List<CellItem>.Enumerator GetEnumerator() => items.GetEnumerator();

    IEnumerator<CellItem> IEnumerable<CellItem>.GetEnumerator() => items.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => items.GetEnumerator();

    CellItem?[] Kind(CellItem item) => item.cellType == CELL_TYPE.Obstacle ? walls : blocks;
}
