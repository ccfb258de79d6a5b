namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>The rules: stones, counted from 0, on a grid with one gap. It begins solved and makes legal moves only, so it can be solved.</summary>
public sealed class Puzzle
{
    readonly Cell[] goals, places;
    readonly Stack<Cell> way = new();

    /// <param name="goals">Where each stone belongs. Without them, or when they do not fit the board, the stones lie row by row.</param>
    public Puzzle(int rows, int cols, Cell[]? goals = null)
    {
        (Rows, Cols) = (rows, cols);
        Cell[] cells = [.. Enumerable.Range(0, rows * cols).Select(index => new Cell(index / cols + 1, index % cols + 1))];
        var fits = goals != null && goals.Length == cells.Length - 1 && cells.Except(goals).Count() == 1;
        this.goals = fits ? goals! : cells[..^1];
        places = [.. this.goals];
        Gap = cells.Except(places).Single();
    }

    public int Rows { get; }
    public int Cols { get; }
    public Cell Gap { get; private set; }
    public ReadOnlySpan<Cell> Goals => goals;
    public ReadOnlySpan<Cell> Places => places;

    /// <summary>Whose stone is the next one on the way back to the goal, on which every move so far is undone; null at its end.</summary>
    public Cell? WayBack => way.TryPeek(out var cell) ? cell : null;

    public bool IsSolved => Places.SequenceEqual(goals);

    public int StonesAtHome
    {
        get
        {
            var count = 0;
            for (var stone = 0; stone < places.Length; stone++)
                if (places[stone] == goals[stone]) count++;
            return count;
        }
    }

    /// <summary>Moves the stone of a cell into the gap; false when the cell holds none or is not next to the gap.</summary>
    public bool Slide(Cell from)
    {
        var stone = Places.IndexOf(from);
        if (stone < 0 || !from.IsNextTo(Gap)) return false;
        if (WayBack == from) way.Pop();
        else way.Push(Gap);
        (places[stone], Gap) = (Gap, from);
        return true;
    }

    /// <summary>Lets the gap wander at random; a move may undo the one before.</summary>
    public void Shuffle(int moves, Random random)
    {
        for (var move = 0; move < moves; move++)
        {
            var isVertical = random.Next(moves) % 2 == 1;
            Slide(isVertical ? Gap with { i = Neighbour(Gap.i, Rows) } : Gap with { j = Neighbour(Gap.j, Cols) });
        }

        int Neighbour(int line, int last)
        {
            if (line == 1) return line + 1;
            if (line == last) return line - 1;
            return random.Next(moves) % 2 == 0 ? line + 1 : line - 1;
        }
    }
}
