namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Where the falling piece would lie best, for who needs help.</summary>
public sealed partial class Grid
{
    static readonly (int Down, int Right)[] lines = [(0, 1), (1, 0), (1, 1), (1, -1)];

    /// <summary>
    /// What to do with a whole piece in play so that a run comes of it, or at least that it lies low: turn it or not, change its colours so often,
    /// and shift it by so many cells (negative: to the left).
    /// </summary>
    public (bool Turns, int Colours, int Shift) Advise()
    {
        var (one, two, three) = (currentCellItems[0]!, currentCellItems[1]!, currentCellItems[2]!);
        var (first, second, third) = (one.gridIndex, two.gridIndex, three.gridIndex);
        var (best, most) = (default((bool, int, int)), (HasRun: false, Row: -1, Line: 0, Moves: 0));
        Span<int> cells = stackalloc int[CELL_ITEMS_PER_OBJ];
        for (var turns = 0; turns < 2; turns++)
        {
            for (var colours = 0; colours < CELL_ITEMS_PER_OBJ; colours++)
            {
                for (var shift = -RoomAside(-1); shift <= RoomAside(1); shift++)
                {
                    FindLanding(cells, shift);
                    var line = LongestLine(cells);
                    var worth = (line >= LeastRun, Math.Min(cells[0], Math.Min(cells[1], cells[2])) / cols, line, -turns - colours - Math.Abs(shift));
                    if (worth.CompareTo(most) > 0) (best, most) = ((turns > 0, colours, shift), worth);
                }
                ButtonChangeColor(); // after the third they are as before
            }
            ButtonRotate();
        }
        (one.gridIndex, two.gridIndex, three.gridIndex) = (first, second, third);
        return best;
    }

    /// <summary>Of one colour, through a block of the piece once it lies in these cells.</summary>
    int LongestLine(ReadOnlySpan<int> cells)
    {
        var longest = 0;
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
            foreach (var (down, right) in lines)
                if (currentCellItems[slot]!.IsPlain) longest = Math.Max(longest, 1 + Follow(cells, slot, down, right) + Follow(cells, slot, -down, -right));
        return longest;
    }

    int Follow(ReadOnlySpan<int> cells, int slot, int down, int right)
    {
        for (var count = 0; ; count++)
        {
            var (row, column) = (cells[slot] / cols + (count + 1) * down, cells[slot] % cols + (count + 1) * right);
            if (row is < 0 or >= rows || column is < 0 or >= cols) return count;
            var own = cells.IndexOf(row * cols + column);
            var item = own < 0 ? cellItems.GetCellItemByIndex(row * cols + column) : currentCellItems[own];
            if (item?.cellType != currentCellItems[slot]!.cellType) return count;
        }
    }
}
