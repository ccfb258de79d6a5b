using Playhouse.Game.Games.ColourBlocks;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>
/// Chooses the colours of a heap: nothing lies three in a line, but the first match of a player lets blocks fall onto their like, and these others,
/// until it has brought as much as it should.
/// </summary>
sealed class Cascade
{
    const int rows = Grid.rows, cols = Grid.cols;
    const int Wide = cols + 1, Cells = (rows + 2) * Wide + 1; // a free column and two free rows part the edges
    const int Starts = 4, Changes = 6000;
    const int Matches = 20, Throws = 300; // so many first matches are tried, from so many pieces at most
    const float Hot = 20; // points that a change may cost at first
    const float Blur = 6; // points that a block costs whose colour belongs elsewhere

    /// <summary>Down, to the right and along both diagonals.</summary>
    static readonly int[] lines = [1, Wide, Wide + 1, Wide - 1];

    readonly CELL_TYPE[]?[] tones = new CELL_TYPE[]?[Cells];
    readonly CELL_TYPE[] heap = new CELL_TYPE[Cells], now = new CELL_TYPE[Cells], landed = new CELL_TYPE[Cells];
    readonly bool[] taken = new bool[Cells];
    readonly int[] coloured;
    readonly Random random;

    /// <param name="cells">With the walls.</param>
    /// <param name="tones">For every cell the colours that it should have, the last one rarely; null: free, or a wall.</param>
    public Cascade(CELL_TYPE[] cells, CELL_TYPE[]?[] tones, Random random)
    {
        this.random = random;
        for (var index = 0; index < cells.Length; index++) (heap[Inside(index)], this.tones[Inside(index)]) = (cells[index], tones[index]);
        coloured = [.. Enumerable.Range(0, Cells).Where(index => this.tones[index] != null)];
    }

    /// <summary>Returns the points of a first match, on average.</summary>
    public float Arrange(CELL_TYPE[] cells, float wanted)
    {
        var (best, most) = (heap.ToArray(), float.NegativeInfinity);
        for (var start = 0; start < Starts; start++)
        {
            ColourAnew();
            var worth = Improve(wanted);
            if (worth <= most) continue;
            most = worth;
            heap.CopyTo(best, 0);
        }
        best.CopyTo(heap, 0);
        for (var index = 0; index < cells.Length; index++) cells[index] = heap[Inside(index)];
        return Enumerable.Range(100, 8).Average(FirstMatch);
    }

    void ColourAnew()
    {
        foreach (var index in coloured) heap[index] = 0;
        foreach (var index in coloured)
            for (var tries = 0; heap[index] == 0 || IsInLine(heap, index); tries++)
                heap[index] = tries < 30 ? Pick(index) : (CELL_TYPE)random.Next(1, (int)Tnt);
    }

    static int Inside(int index) => (index / cols + 1) * Wide + index % cols + 1;

    /// <summary>Changes a few blocks again and again, and keeps what is better; at first, now and then, what is a little worse.</summary>
    float Improve(float wanted)
    {
        var (before, best, worth) = (heap.ToArray(), heap.ToArray(), Worth());
        var most = worth;
        for (var change = 0; change < Changes; change++)
        {
            heap.CopyTo(before, 0);
            var isSound = true;
            for (var left = random.Next(1, 4); left > 0; left--) isSound &= Change(coloured[random.Next(coloured.Length)]);
            var then = isSound ? Worth() : float.NegativeInfinity;
            if (then < worth && random.NextSingle() > MathF.Exp((then - worth) / (Hot * (1 - (float)change / Changes) + 1)))
            {
                before.CopyTo(heap, 0);
                continue;
            }
            worth = then;
            if (worth <= most) continue;
            most = worth;
            heap.CopyTo(best, 0);
        }
        best.CopyTo(heap, 0);
        return most;

        float Worth() => -Math.Abs(FirstMatch(0) - wanted) - Blur * coloured.Count(index => !tones[index]!.Contains(heap[index]));
    }

    /// <summary>
    /// Another colour, or a neighbour's: where a few are out of place, a chain leaps over from a drawing to its ground. False where three lie in a line.
    /// </summary>
    bool Change(int index)
    {
        var neighbour = index + (random.Next(2) == 0 ? 1 : Wide);
        if (random.Next(3) > 0 || tones[neighbour] == null)
        {
            heap[index] = Pick(index);
            return !IsInLine(heap, index);
        }
        (heap[index], heap[neighbour]) = (heap[neighbour], heap[index]);
        return !IsInLine(heap, index) && !IsInLine(heap, neighbour);
    }

    CELL_TYPE Pick(int index) => tones[index]![random.Next(5) * tones[index]!.Length / 6];

    static bool IsInLine(CELL_TYPE[] cells, int index)
    {
        foreach (var step in lines)
        {
            var (from, to) = (index, index);
            while (cells[from - step] == cells[index]) from -= step;
            while (cells[to + step] == cells[index]) to += step;
            if (to - from >= 2 * step) return true;
        }
        return false;
    }

    float FirstMatch(int seed)
    {
        var chance = new Random(seed);
        var (points, matches) = (0, 0);
        for (var piece = 0; piece < Throws && matches < Matches; piece++)
        {
            heap.CopyTo(now, 0);
            var (stands, column, isMatch) = (chance.Next(2) == 0, chance.Next(1, cols - 1), false);
            for (var block = 0; block < Grid.CELL_ITEMS_PER_OBJ; block++)
                isMatch |= IsInLine(now, Drop(stands ? column : column + block, (CELL_TYPE)chance.Next(1, (int)Tnt)));
            if (!isMatch) continue;
            points += Play();
            matches++;
        }
        return matches == 0 ? 0 : (float)points / matches;
    }

    int Drop(int column, CELL_TYPE kind)
    {
        var index = Wide + column;
        while (index + Wide < (rows + 1) * Wide && now[index + Wide] == 0) index += Wide;
        now[index] = kind;
        return index;
    }

    /// <summary>Step by step as the board does: loose blocks fall one row, and runs of those that lie go.</summary>
    int Play()
    {
        var points = 0;
        while (true)
        {
            FindLanded();
            var goesOn = Fall();
            var gone = TakeRuns();
            points += gone * Grid.PointsABlock;
            if (!goesOn && gone == 0) return points;
        }
    }

    void FindLanded()
    {
        for (var column = 1; column <= cols; column++)
        {
            var isFull = true;
            for (var index = rows * Wide + column; index > Wide; index -= Wide)
            {
                isFull = now[index] == Obstacle || (isFull && now[index] != 0);
                landed[index] = isFull && now[index] != Obstacle ? now[index] : 0;
            }
        }
    }

    bool Fall()
    {
        var hasFallen = false;
        for (var index = rows * Wide - 1; index > Wide; index--)
        {
            if (now[index] is 0 or Obstacle || now[index + Wide] != 0) continue;
            (now[index + Wide], now[index]) = (now[index], 0);
            hasFallen = true;
        }
        return hasFallen;
    }

    /// <summary>Each block counts for every run that it belongs to.</summary>
    int TakeRuns()
    {
        var all = 0;
        for (var index = Wide; index < Cells - Wide; index++)
        {
            if (landed[index] == 0) continue;
            foreach (var step in lines)
            {
                if (landed[index - step] == landed[index] || landed[index + step] != landed[index] || landed[index + 2 * step] != landed[index]) continue;
                for (var at = index; landed[at] == landed[index]; at += step, all++) taken[at] = true;
            }
        }
        for (var index = 0; all > 0 && index < Cells; index++)
            if (taken[index]) (now[index], taken[index]) = (0, false);
        return all;
    }
}
