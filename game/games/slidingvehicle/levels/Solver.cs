using System.Numerics;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// Finds the shortest way to free the main vehicle, or to one of the level's target boards. A position is one number: three bits
/// for each vehicle tell how far it stands along its line.
/// </summary>
public sealed class Solver(int rows, int cols, int exitRow)
{
    const int Bits = 3, MostVehicles = 64 / Bits, Main = 0;

    readonly PositionSet found = new();
    BT[] vehicles = [];
    int[] order = [];

    /// <summary>The cells that a vehicle covers, a bit each, by vehicle and place on its line.</summary>
    ulong[] cells = [];

    /// <summary>A step may go as far as the way is free. Then the way is counted in drags instead of cells.</summary>
    public bool WholeSlides { get; init; }

    /// <summary>How many positions the last search has looked at.</summary>
    public int Visited { get; private set; }

    /// <summary>For each cell the id of the vehicle on it, or -1.</summary>
    public static int[] GetBoard(IReadOnlyList<BT> vehicles, int rows, int cols)
    {
        var board = new int[rows * cols];
        Array.Fill(board, -1);
        for (var id = 0; id < vehicles.Count; id++)
            for (var i = 0; i < vehicles[id].c; i++) board[vehicles[id].sI + i * (vehicles[id].iH ? 1 : cols)] = id;
        return board;
    }

    /// <summary>Nothing stands between the main vehicle and the exit.</summary>
    public bool IsPathClear(ReadOnlySpan<int> board)
    {
        for (var col = cols - 1; col >= 2; col--)
            if (board[exitRow * cols + col] is >= 0 and var id) return id == Main;
        return true;
    }

    /// <summary>
    /// The steps from the last one back to the first one; none when there is no way. The search looks at the vertical vehicles before
    /// the horizontal ones, each from the last to the first, and at up and left before down and right. It ends neither where it begins nor
    /// before it has compared two positions: a target that it finds by then counts as passed, and the next one is wanted.
    /// </summary>
    public List<Step> SolveBoard(BT[] start, IReadOnlyList<int[]>? targets = null)
    {
        if (start.Length > MostVehicles) throw new ArgumentException($"A board of more than {MostVehicles} vehicles cannot be solved.");
        Prepare(start);
        ulong[] goals = [.. (targets ?? []).Select(PositionOf)];
        var (passed, wanted) = (0, 0); // so many targets are behind it, and from this one on it looks for others
        var (hasSeen, hasCompared) = (false, false);

        found.Add(PositionOf(start), -1);
        for (var i = 0; i < found.Count; i++)
        {
            Visited = i + 1;
            var position = found[i];
            if (goals.AsSpan(0, passed).Contains(position)) continue;
            var taken = Taken(position);
            var goal = wanted < goals.Length ? Array.IndexOf(goals, position, wanted) : -1;
            if (goal < 0) (hasCompared, hasSeen) = (hasSeen, true);
            if (goal >= 0 || IsFree(position, taken))
            {
                if (hasCompared) return WayTo(i);
                if (goal >= 0) (passed, wanted, hasSeen) = (goal + 1, goal, false);
                wanted++;
                if (i > 0) continue;
            }
            foreach (var vehicle in order)
            {
                Slide(i, vehicle, -1, taken);
                Slide(i, vehicle, 1, taken);
            }
        }
        return [];
    }

    void Prepare(BT[] start)
    {
        vehicles = start;
        var upright = Enumerable.Range(0, start.Length).Where(id => !start[id].iH).Reverse();
        var lying = Enumerable.Range(0, start.Length).Where(id => start[id].iH).Reverse();
        order = [.. upright, .. lying];
        cells = new ulong[start.Length << Bits];
        for (var id = 0; id < start.Length; id++)
            for (var place = 0; place <= LastPlace(id); place++)
                for (var i = 0; i < start[id].c; i++) cells[id << Bits | place] |= 1UL << FirstCell(id) + (place + i) * Stride(id);
        found.Clear();
    }

    int Stride(int id) => vehicles[id].iH ? 1 : cols;

    int FirstCell(int id) => vehicles[id].iH ? vehicles[id].sI / cols * cols : vehicles[id].sI % cols;

    int LastPlace(int id) => (vehicles[id].iH ? cols : rows) - vehicles[id].c;

    int PlaceOf(int id, int cell) => vehicles[id].iH ? cell % cols : cell / cols;

    static int PlaceIn(ulong position, int id) => (int)(position >> id * Bits) & (1 << Bits) - 1;

    ulong PositionOf(BT[] all)
    {
        var position = 0UL;
        for (var id = 0; id < all.Length; id++) position |= (ulong)PlaceOf(id, all[id].sI) << id * Bits;
        return position;
    }

    /// <summary>A board that these vehicles can never form gives a position that is never reached.</summary>
    ulong PositionOf(int[] board)
    {
        var there = vehicles.Select((vehicle, id) => new BT(vehicle.iH, Array.IndexOf(board, id), vehicle.c)).ToArray();
        var isWhole = board.Length == rows * cols
            && there.Select((vehicle, id) => vehicle.sI >= 0 && PlaceOf(id, vehicle.sI) <= LastPlace(id)).All(static fits => fits)
            && GetBoard(there, rows, cols).AsSpan().SequenceEqual(board);
        return isWhole ? PositionOf(there) : ulong.MaxValue;
    }

    ulong Taken(ulong position)
    {
        var taken = 0UL;
        for (var id = 0; id < vehicles.Length; id++) taken |= cells[id << Bits | PlaceIn(position, id)];
        return taken;
    }

    bool IsFree(ulong position, ulong taken)
    {
        var seen = (1UL << cols) - 1 & ~3UL;
        var main = cells[PlaceIn(position, Main)];
        var others = (taken & ~main) >> exitRow * cols & seen;
        return BitOperations.LeadingZeroCount(others) > BitOperations.LeadingZeroCount(main >> exitRow * cols & seen) || others == 0;
    }

    void Slide(int from, int id, int way, ulong taken)
    {
        var position = found[from];
        var others = taken & ~cells[id << Bits | PlaceIn(position, id)];
        for (var place = PlaceIn(position, id) + way; place >= 0 && place <= LastPlace(id); place += way)
        {
            if ((cells[id << Bits | place] & others) != 0) return;
            position = way > 0 ? position + (1UL << id * Bits) : position - (1UL << id * Bits);
            found.Add(position, from);
            if (!WholeSlides) return;
        }
    }

    List<Step> WayTo(int index)
    {
        var steps = new List<Step>();
        for (; found.ParentOf(index) is >= 0 and var parent; index = parent)
        {
            var id = BitOperations.TrailingZeroCount(found[index] ^ found[parent]) / Bits;
            var cellsOn = PlaceIn(found[index], id) - PlaceIn(found[parent], id);
            steps.Add(new(id, vehicles[id].iH ? cellsOn : -cellsOn));
        }
        return steps;
    }
}
