using Playhouse.Engine;
using Playhouse.Game.Games.SlidingVehicle;

namespace Playhouse.Stage.Curve;

/// <summary>All boards that a level can reach by whole drags, and how far each is from the way out.</summary>
sealed class Roads
{
    const int Side = 6, Exit = 2;
    readonly BT[] vehicles;
    readonly Dictionary<ulong, int> known = [];
    readonly List<ulong> boards = [];
    readonly List<List<(int To, int Vehicle)>> ways = [];
    readonly List<int> far = [];

    public int Least => far[0];
    public int Count => boards.Count;

    public Roads(BT[] start)
    {
        vehicles = start;
        Add(start.Select((v, i) => (ulong)(v.iH ? v.sI % Side : v.sI / Side) << 3 * i).Aggregate(0UL, static (a, b) => a | b));
        for (var i = 0; i < boards.Count && boards.Count < 400000; i++)
        {
            if (IsFree(boards[i])) continue;
            var taken = Taken(boards[i], -1);
            for (var v = 0; v < vehicles.Length; v++)
                foreach (var way in (int[])[-1, 1])
                {
                    var place = Place(boards[i], v);
                    var others = Taken(boards[i], v);
                    for (var p = place + way; p >= 0 && p <= Side - vehicles[v].c; p += way)
                    {
                        if ((Cells(v, p) & others) != 0) break;
                        ways[i].Add((Add(boards[i] & ~(7UL << 3 * v) | (ulong)p << 3 * v), v));
                    }
                }
        }
        // distances from the way out
        var back = boards.Select(static _ => new List<int>()).ToArray();
        for (var i = 0; i < boards.Count; i++)
            foreach (var (to, _) in ways[i]) back[to].Add(i);
        var line = new Queue<int>();
        for (var i = 0; i < boards.Count; i++)
        {
            far.Add(IsFree(boards[i]) ? 0 : -1);
            if (far[i] == 0) line.Enqueue(i);
        }
        while (line.TryDequeue(out var i))
            foreach (var b in back[i])
            {
                if (far[b] >= 0) continue;
                far[b] = far[i] + 1;
                line.Enqueue(b);
            }
    }

    int Add(ulong board)
    {
        if (known.TryGetValue(board, out var index)) return index;
        known[board] = boards.Count;
        boards.Add(board);
        ways.Add([]);
        return boards.Count - 1;
    }

    static int Place(ulong board, int v) => (int)(board >> 3 * v & 7);

    ulong Cells(int v, int place)
    {
        var cells = 0UL;
        for (var i = 0; i < vehicles[v].c; i++)
            cells |= 1UL << (vehicles[v].iH ? vehicles[v].sI / Side * Side + place + i : (place + i) * Side + vehicles[v].sI % Side);
        return cells;
    }

    ulong Taken(ulong board, int but)
    {
        var taken = 0UL;
        for (var v = 0; v < vehicles.Length; v++)
            if (v != but) taken |= Cells(v, Place(board, v));
        return taken;
    }

    bool IsFree(ulong board)
    {
        var others = Taken(board, 0);
        for (var col = Place(board, 0) + vehicles[0].c; col < Side; col++)
            if ((others >> Exit * Side + col & 1) != 0) return false;
        return true;
    }

    /// <summary>Drags until the way is free. The cleverer a child, the more often it sees a good one; else it takes any other vehicle than the last.</summary>
    public int Wander(Kid kid, Random random)
    {
        var (at, drags, last) = (0, 0, -1);
        // with how many drags ahead a child still sees what helps
        var sight = kid.Name switch { "4" => 1, "6" => 2, _ => 3 };
        while (far[at] > 0 && drags < 400)
        {
            var all = ways[at];
            var chance = far[at] <= sight ? 0.7f : kid.Clever * 0.6f;
            (int To, int Vehicle) step;
            if (random.NextSingle() < chance) step = all.First(w => far[w.To] == far[at] - 1);
            else
            {
                var others = all.Where(w => w.Vehicle != last).ToArray();
                step = others.Length > 0 ? others[random.Next(others.Length)] : all[random.Next(all.Count)];
            }
            (at, last) = (step.To, step.Vehicle);
            drags++;
        }
        return drags;
    }

    /// <summary>
    /// The same for a child that doesn't know the way: it frees what stands before the car, or what stands before that, as deep as it sees. Where that
    /// leads nowhere new it drags any vehicle.
    /// </summary>
    public int Seek(Kid kid, Random random)
    {
        var (sight, memory, slip) = kid.Name switch { "4" => (1, 2, 0.3f), "6" => (2, 6, 0.15f), _ => (4, 14, 0.05f) };
        var (at, drags, seen) = (0, 0, new Queue<int>());
        for (; !IsFree(boards[at]) && drags < 400; drags++)
        {
            seen.Enqueue(at);
            if (seen.Count > memory) seen.Dequeue();
            var car = Place(boards[at], 0);
            var road = Sweep(0, car, Side - vehicles[0].c) & ~Cells(0, car);
            var step = random.NextSingle() < slip ? null : Free(boards[at], road, sight, random, asked: 0);
            if (step is { } board && known.TryGetValue(board, out var next) && !seen.Contains(next))
            {
                at = next;
                continue;
            }
            var fresh = ways[at].FindAll(way => !seen.Contains(way.To));
            at = random.Pick(fresh.Count > 0 ? fresh : ways[at]).To;
        }
        return drags;
    }

    /// <summary>The board after one drag that frees some cells, or helps to free them.</summary>
    /// <param name="asked">Vehicles that have been tried, as bits.</param>
    ulong? Free(ulong board, ulong wanted, int sight, Random random, ulong asked)
    {
        var inTheWay = Enumerable.Range(0, vehicles.Length).Where(v => (asked >> v & 1) == 0 && (Cells(v, Place(board, v)) & wanted) != 0).ToArray();
        random.Shuffle(inTheWay);
        foreach (var v in inTheWay)
        {
            var (place, others) = (Place(board, v), Taken(board, v));
            var goals = Enumerable.Range(0, Side - vehicles[v].c + 1).Where(p => (Cells(v, p) & wanted) == 0).OrderBy(p => Math.Abs(p - place)).ToArray();
            foreach (var p in goals)
                if ((Sweep(v, place, p) & others) == 0) return board & ~(7UL << 3 * v) | (ulong)p << 3 * v;
            if (sight == 1) continue;
            foreach (var p in goals)
                if (Free(board, Sweep(v, place, p), sight - 1, random, asked | 1UL << v) is { } step) return step;
        }
        return null;
    }

    /// <summary>All cells where a vehicle is on its way from one place to another.</summary>
    ulong Sweep(int v, int from, int to)
    {
        var cells = 0UL;
        for (var p = Math.Min(from, to); p <= Math.Max(from, to); p++) cells |= Cells(v, p);
        return cells;
    }
}
