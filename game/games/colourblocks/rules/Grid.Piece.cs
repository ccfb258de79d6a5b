namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What can be done with the falling piece.</summary>
public sealed partial class Grid
{
    /// <summary>The whole piece is below the top row, where it can be turned.</summary>
    public bool HasPieceInPlay
    {
        get
        {
            foreach (var item in currentCellItems)
                if (item == null || item.gridIndex < cols) return false;
            return true;
        }
    }

    /// <summary>Where the middles of its highest and its lowest block are seen, in rows; below the board while there is none.</summary>
    public (float Top, float Bottom) PieceRows
    {
        get
        {
            var (top, bottom) = (float.PositiveInfinity, 0f);
            foreach (var item in currentCellItems)
                if (item != null) (top, bottom) = (Math.Min(top, item.Place.Y), Math.Max(bottom, item.Place.Y));
            return top > bottom ? (rows, rows) : (top, bottom);
        }
    }

    /// <summary>How many cells the whole piece can go to the left (-1) or to the right (1).</summary>
    public int RoomAside(int by)
    {
        if (!IsWhole()) return 0;
        for (var room = 0; ; room++)
            foreach (var item in currentCellItems)
            {
                var column = item!.gridIndex % cols + (room + 1) * by;
                if (column is < 0 or >= cols || !IsFreeCellIndexGrid(item.gridIndex + (room + 1) * by)) return room;
            }
    }

    /// <summary>How many cells the falling piece can go down before one of its blocks lies.</summary>
    public int RoomBelow()
    {
        Span<int> cells = stackalloc int[CELL_ITEMS_PER_OBJ];
        FindLanding(cells);
        var room = rows;
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
            if (currentCellItems[slot] is { } item) room = Math.Min(room, (cells[slot] - item.gridIndex) / cols);
        return room;
    }

    /// <summary>
    /// The cells where the blocks of the falling piece would lie if it fell from here, or from so many cells aside, by slot; -1 for an empty one.
    /// </summary>
    public void FindLanding(Span<int> cells, int aside = 0)
    {
        cells.Fill(-1);
        for (var count = 0; count < CELL_ITEMS_PER_OBJ; count++)
        {
            var lowest = -1;
            for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
            {
                if (cells[slot] >= 0 || currentCellItems[slot] is not { } item) continue;
                if (lowest < 0 || item.gridIndex > currentCellItems[lowest]!.gridIndex) lowest = slot;
            }
            if (lowest < 0) return;
            var cell = currentCellItems[lowest]!.gridIndex + aside;
            while (IsFreeCellIndexGrid(cell + cols) && !cells.Contains(cell + cols)) cell += cols;
            cells[lowest] = cell;
        }
    }

    public void ButtonLeft() => Push(Shift(-1));

    public void ButtonRight() => Push(Shift(1));

    public void ButtonDown()
    {
        foreach (var item in currentCellItems) item?.IsDropped = true;
        MoveDownCurrentCellItems();
    }

    /// <param name="distance">Cells that a finger has gone; the piece goes as many whole ones.</param>
    public void GestureLeft(float distance) => Shift(-1, distance);

    /// <inheritdoc cref="GestureLeft"/>
    public void GestureRight(float distance) => Shift(1, distance);

    /// <inheritdoc cref="GestureLeft"/>
    public void GestureDown(float distance)
    {
        for (var left = Whole(distance); left > 0; left--) ButtonDown();
    }

    /// <summary>A quarter turn clockwise about the middle block.</summary>
    public void ButtonRotate() => Push(Turn());

    /// <summary>The piece stays; its colours go one place along.</summary>
    public void ButtonChangeColor() => Push(ChangeColours());

    void Push(bool hasMoved)
    {
        if (!hasMoved) Stuck?.Invoke();
        else foreach (var item in currentCellItems) item?.IsPushed = true;
    }

    bool Turn()
    {
        if (!IsWhole()) return false;
        SortBubble(ascending: true);
        var (first, middle, last) = (currentCellItems[0]!, currentCellItems[1]!.gridIndex, currentCellItems[2]!);
        int to;
        if (middle - first.gridIndex == 1 && last.gridIndex - middle == 1) to = -cols;
        else if (middle - first.gridIndex == cols && last.gridIndex - middle == cols) to = 1;
        else return false;
        if (to == 1 && (middle % cols == 0 || middle % cols == cols - 1)) return false;
        if (!IsFreeCellIndexGrid(middle + to) || !IsFreeCellIndexGrid(middle - to)) return false;
        (first.gridIndex, last.gridIndex) = (middle + to, middle - to);
        return true;
    }

    bool ChangeColours()
    {
        if (!IsWhole()) return false;
        SortBubble(ascending: true);
        var (first, second, third) = (currentCellItems[0]!, currentCellItems[1]!, currentCellItems[2]!);
        (first.gridIndex, second.gridIndex, third.gridIndex) = (second.gridIndex, third.gridIndex, first.gridIndex);
        return true;
    }

    /// <summary>Each block falls by itself or settles, so a piece that lies half over a gap breaks.</summary>
    void MoveDownCurrentCellItems()
    {
        SortBubble(ascending: false);
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
        {
            if (currentCellItems[slot] is not { } item) continue;
            if (IsFreeCellIndexAll(item.gridIndex + cols))
            {
                item.gridIndex += cols;
                continue;
            }
            currentCellItems[slot] = null;
            if (!cellItems.Add(item)) Vanish(item);
        }
        _setCurrentAndNextCellItems = Array.TrueForAll(currentCellItems, static item => item == null);
    }

    bool Shift(int by)
    {
        var hasMoved = false;
        SortBubble(ascending: by < 0);
        foreach (var item in currentCellItems)
        {
            if (item == null) continue;
            var isAtEdge = item.gridIndex % cols == (by < 0 ? 0 : cols - 1);
            if (isAtEdge || !IsFreeCellIndexAll(item.gridIndex + by)) continue;
            item.gridIndex += by;
            hasMoved = true;
        }
        return hasMoved;
    }

    /// <summary>A stroke may go farther than there is room.</summary>
    void Shift(int by, float distance)
    {
        var (cells, hasMoved) = (Whole(distance), false);
        for (var cell = 0; cell < cells; cell++) hasMoved |= Shift(by);
        if (cells > 0) Push(hasMoved);
    }

    static int Whole(float cells) => (int)MathF.Round(cells);

    bool IsWhole() => !currentCellItems.Contains(null);

    /// <summary>Puts the blocks of the piece in the order of their cells. An empty slot stays where it is.</summary>
    void SortBubble(bool ascending)
    {
        for (var end = CELL_ITEMS_PER_OBJ - 1; end > 0; end--)
            for (var i = 0; i < end; i++)
                if (currentCellItems[i] is { } one && currentCellItems[i + 1] is { } next && one.gridIndex != next.gridIndex
                    && one.gridIndex > next.gridIndex == ascending)
                    (currentCellItems[i], currentCellItems[i + 1]) = (next, one);
    }
}
