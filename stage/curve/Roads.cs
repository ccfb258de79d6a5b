using Playhouse.Engine;
using Playhouse.Game.Games.SlidingVehicle;

namespace Playhouse.Stage.Curve;

/// <summary>
/// A child before a board of vehicles: it frees what stands before the car, or what stands before that, as deep as it sees. Where that leads nowhere
/// new it drags any vehicle. A board is one number: three bits for each vehicle tell how far it stands along its line.
/// </summary>
sealed class Roads(BT[] vehicles)
{
    const int Side = 6, Exit = 2, MostDrags = 400;

    /// <summary>How many drags the child needs until the way is free.</summary>
    public int Seek(Kid kid, Random random)
    {
        var (sight, memory, slip) = kid.Name switch { "4" => (1, 2, 0.3f), "6" => (2, 6, 0.15f), _ => (4, 14, 0.05f) };
        var board = vehicles.Select(static (v, i) => (ulong)(v.iH ? v.sI % Side : v.sI / Side) << 3 * i).Aggregate(static (all, one) => all | one);
        var (drags, seen) = (0, new Queue<ulong>());
        for (; drags < MostDrags; drags++)
        {
            var road = Before(board);
            if ((road & Taken(board, but: 0)) == 0) break;
            seen.Enqueue(board);
            if (seen.Count > memory) seen.Dequeue();
            if (random.NextSingle() >= slip && Free(board, road, sight, random, asked: 0) is { } step && !seen.Contains(step))
            {
                board = step;
                continue;
            }
            var any = Drags(board);
            var fresh = any.FindAll(next => !seen.Contains(next));
            board = random.Pick(fresh.Count > 0 ? fresh : any);
        }
        return drags;
    }

    /// <summary>The cells from the car to the exit.</summary>
    ulong Before(ulong board) => Sweep(0, Place(board, 0), Side - vehicles[0].c) & ~Cells(0, Place(board, 0));

    /// <summary>All boards that are one drag away.</summary>
    List<ulong> Drags(ulong board)
    {
        var found = new List<ulong>();
        for (var v = 0; v < vehicles.Length; v++)
            foreach (var way in (int[])[-1, 1])
                for (var place = Place(board, v) + way; Fits(board, v, place); place += way) found.Add(Put(board, v, place));
        return found;
    }

    /// <summary>The board after one drag that frees some cells, or helps to free them.</summary>
    /// <param name="asked">Vehicles that have been tried, as bits.</param>
    ulong? Free(ulong board, ulong wanted, int sight, Random random, ulong asked)
    {
        var inTheWay = Enumerable.Range(0, vehicles.Length).Where(v => (asked >> v & 1) == 0 && (Cells(v, Place(board, v)) & wanted) != 0).ToArray();
        random.Shuffle(inTheWay);
        foreach (var v in inTheWay)
        {
            var (place, others) = (Place(board, v), Taken(board, but: v));
            var goals = Enumerable.Range(0, Side - vehicles[v].c + 1).Where(p => (Cells(v, p) & wanted) == 0).OrderBy(p => Math.Abs(p - place)).ToArray();
            foreach (var goal in goals)
                if ((Sweep(v, place, goal) & others) == 0) return Put(board, v, goal);
            if (sight == 1) continue;
            foreach (var goal in goals)
                if (Free(board, Sweep(v, place, goal), sight - 1, random, asked | 1UL << v) is { } step) return step;
        }
        return null;
    }

    bool Fits(ulong board, int v, int place) =>
        place >= 0 && place <= Side - vehicles[v].c && (Cells(v, place) & Taken(board, but: v)) == 0;

    static int Place(ulong board, int v) => (int)(board >> 3 * v & 7);

    static ulong Put(ulong board, int v, int place) => board & ~(7UL << 3 * v) | (ulong)place << 3 * v;

    ulong Cells(int v, int place)
    {
        var cells = 0UL;
        for (var i = 0; i < vehicles[v].c; i++)
            cells |= 1UL << (vehicles[v].iH ? vehicles[v].sI / Side * Side + place + i : (place + i) * Side + vehicles[v].sI % Side);
        return cells;
    }

    /// <summary>All cells where a vehicle is on its way from one place to another.</summary>
    ulong Sweep(int v, int from, int to)
    {
        var cells = 0UL;
        for (var place = Math.Min(from, to); place <= Math.Max(from, to); place++) cells |= Cells(v, place);
        return cells;
    }

    ulong Taken(ulong board, int but)
    {
        var taken = 0UL;
        for (var v = 0; v < vehicles.Length; v++)
            if (v != but) taken |= Cells(v, Place(board, v));
        return taken;
    }
}
