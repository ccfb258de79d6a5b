namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>Where the falling piece would lie best, for who needs help.</summary>
public sealed partial class Grid
{
    static readonly (int Down, int Right)[] lines = [(0, 1), (1, 0), (1, 1), (1, -1)];

    /// <summary>How a whole piece in play makes a run, rather a straight one and with few moves, or at least lies low.</summary>
    public Advice Advise()
    {
        var (one, two, three) = (currentCellItems[0]!, currentCellItems[1]!, currentCellItems[2]!);
        var (first, second, third) = (one.gridIndex, two.gridIndex, three.gridIndex);
        var (best, most) = (default((int Turns, int Colours, int Shift)), (HasRun: false, Row: -1, Line: 0, Moves: 0));
        var isSure = !Array.Exists(currentCellItems, static item => item!.cellType == CELL_TYPE.RandomColor); // else nobody knows what will lie there
        Span<int> cells = stackalloc int[CELL_ITEMS_PER_OBJ];
        for (var turns = 0; turns < 2; turns++)
        {
            for (var colours = 0; colours < CELL_ITEMS_PER_OBJ; colours++)
            {
                for (var shift = -RoomAside(-1); shift <= RoomAside(1); shift++)
                {
                    FindLanding(cells, shift);
                    var (line, moves) = (LongestLine(cells), turns + colours + Math.Abs(shift));
                    var row = Math.Min(cells[0], Math.Min(cells[1], cells[2])) / cols;
                    var makesRun = isSure && line.Length >= LeastRun;
                    var worth = makesRun ? (true, 0, line.Step is 1 or cols ? 1 : 0, -moves) : (false, row, line.Length, -moves);
                    if (worth.CompareTo(most) > 0) (best, most) = ((turns, colours, shift), worth);
                }
                ChangeColours(); // after the third they are as before
            }
            Turn();
        }
        PutBack();

        if (best.Turns > 0) Turn();
        for (var colours = 0; colours < best.Colours; colours++) ChangeColours();
        FindLanding(cells, best.Shift);
        var (length, start, step) = LongestLine(cells);
        int[] run = most.HasRun ? [.. Enumerable.Range(0, length).Select(number => start + number * step)] : [];
        var lies = currentCellItems.Zip(cells.ToArray(), static (block, cell) => (block!, cell));
        PutBack();
        return new(best.Turns > 0, best.Colours, best.Shift) { Run = run, Joins = [.. lies.Where(one => run.Contains(one.cell))] };

        void PutBack() => (one.gridIndex, two.gridIndex, three.gridIndex) = (first, second, third);
    }

    /// <summary>Of one colour, through a block of the piece once it lies in these cells: how many, the first cell, and from each to the next.</summary>
    (int Length, int First, int Step) LongestLine(ReadOnlySpan<int> cells)
    {
        var longest = (Length: 0, 0, 0);
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
        {
            if (!currentCellItems[slot]!.IsPlain) continue;
            foreach (var (down, right) in lines)
            {
                var (before, step) = (Follow(cells, slot, -down, -right), down * cols + right);
                var length = before + 1 + Follow(cells, slot, down, right);
                if (length > longest.Length) longest = (length, cells[slot] - before * step, step);
            }
        }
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
