using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Stage.Curve;
using static Playhouse.Game.Games.SlidingVehicle.MD;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>
/// Makes the levels of the sliding-vehicle puzzle: random boards, cleared of all vehicles that never matter, sorted by how many drags
/// free the main vehicle, and boards of as many drags by how long children wander about in them. The later levels
/// then come in the order in which children get through them who only see what is in the way.
/// </summary>
static class LevelMaker
{
    const int Side = 6, ExitRow = 2, Levels = 92, Seed = 19, MostTries = 60_000;

    /// <summary>By level: how many drags it takes before the main vehicle can leave.</summary>
    static readonly (int Until, int Drags)[] ramp =
        [(8, 2), (16, 3), (23, 4), (27, 3), (40, 4), (46, 5), (52, 4), (69, 5), (74, 5), (80, 6), (85, 7), (89, 8), (92, 9)];

    const int FirstLevels = 16, Children = 40;

    /// <summary>What another vehicle counts beside the drags of a child: few vehicles are seen through at a glance.</summary>
    const double Crowd = 0.7;

    static readonly Solver drags = new(Side, Side, ExitRow) { WholeSlides = true };

    public static int Run(string[] words)
    {
        if (words is not [var file])
        {
            Console.Error.WriteLine("--vehicles FILE: where to write the levels");
            return 2;
        }
        var levels = Make();
        File.WriteAllText(file, GameStateData.Write(new() { ls = levels }));
        foreach (var level in levels) Console.WriteLine(Describe(level));
        return 0;
    }

    static List<LD> Make()
    {
        var wanted = Enumerable.Range(2, Levels - 1).GroupBy(DragsOf).ToDictionary(static group => group.Key, static group => group.ToList());
        var pools = wanted.ToDictionary(static pair => pair.Key, static _ => new List<(double Work, BT[] Vehicles)>());
        var known = new HashSet<string>();
        var random = new Random(Seed);
        for (var tries = 0; tries < MostTries && pools.Any(pool => pool.Value.Count < 2 * wanted[pool.Key].Count); tries++)
        {
            var vehicles = RandomBoard(random);
            var (count, _) = Grade(vehicles);
            if (count == 0) continue;
            vehicles = WithoutIdlers(vehicles);
            if (Grade(vehicles).Drags != count) continue;
            if (vehicles.Length < LeastVehicles(count) || !pools.TryGetValue(count, out var pool) || pool.Count >= 2 * wanted[count].Count) continue;
            if (known.Add(Signature(vehicles))) pool.Add((Wandered(vehicles) + Crowd * vehicles.Length, vehicles));
        }

        // The first level is the lesson: one vehicle in the way, and it can only move down.
        var levels = new List<LD> { Level(1, [new(true, 12, 2), new(false, 3, 3)]) };
        foreach (var (count, numbers) in wanted)
        {
            var pool = pools[count].OrderBy(static board => board.Work).ToArray();
            if (pool.Length < numbers.Count) throw new InvalidOperationException($"Only {pool.Length} boards of {count} drags were found.");
            levels.AddRange(numbers.Select((number, i) => Level(number, pool[i * pool.Length / numbers.Count].Vehicles)));
        }
        levels.Sort(static (one, other) => one.lN - other.lN);
        var later = levels[FirstLevels..].OrderBy(static level => Sought(level.Vehicles));
        return [.. levels[..FirstLevels], .. later.Select(static (level, i) => Level(FirstLevels + 1 + i, level.Vehicles))];
    }

    static LD Level(int number, BT[] vehicles) => new() { lN = number, mB = vehicles[0], bs = [.. vehicles[1..]], tBS = [] };

    static int DragsOf(int level) => Array.Find(ramp, step => level <= step.Until).Drags;

    static int LeastVehicles(int count) => Math.Min(count + 2, 8);

    /// <summary>Drags until the way is free (0: never, or at once), and how many positions one may wander through before.</summary>
    static (int Drags, int Work) Grade(BT[] vehicles) =>
        drags.IsPathClear(Solver.GetBoard(vehicles, Side, Side)) ? (0, 0) : (drags.SolveBoard(vehicles).Count, drags.Visited);

    /// <summary>Drags that a child of six needs on average.</summary>
    static double Wandered(BT[] vehicles)
    {
        var (map, child) = (new Roads(vehicles), Kid.Of("6"));
        return Enumerable.Range(1, Children).Average(seed => map.Wander(child, new(seed)));
    }

    /// <summary>The same for children of six and eight together who only see what is in the way.</summary>
    static double Sought(BT[] vehicles)
    {
        var map = new Roads(vehicles);
        return Enumerable.Range(1, 5 * Children).Average(seed => map.Seek(Kid.Of("6"), new(seed)) + map.Seek(Kid.Of("8"), new(seed)));
    }

    static BT[] RandomBoard(Random random)
    {
        var vehicles = new List<BT> { new(true, ExitRow * Side + random.Next(0, 3), 2) };
        var board = Solver.GetBoard(vehicles, Side, Side);
        var count = random.Next(5, 13);
        for (var tries = 0; tries < 200 && vehicles.Count < count; tries++)
        {
            var (isHorizontal, length) = (random.Next(2) == 0, random.Next(3) == 0 ? 3 : 2);
            var (along, across) = (random.Next(Side - length + 1), random.Next(Side));
            if (isHorizontal && across == ExitRow) continue;
            var vehicle = new BT(isHorizontal, isHorizontal ? across * Side + along : along * Side + across, length);
            var cells = Cells(vehicle).ToArray();
            if (cells.Any(cell => board[cell] >= 0)) continue;
            foreach (var cell in cells) board[cell] = vehicles.Count;
            vehicles.Add(vehicle);
        }
        return [.. vehicles];
    }

    /// <summary>Keeps what the way out moves, and what stands on the line of one of these and so limits it.</summary>
    static BT[] WithoutIdlers(BT[] vehicles)
    {
        var moved = drags.SolveBoard(vehicles).Select(static step => step.Vehicle).Append(0).ToHashSet();
        var lines = moved.SelectMany(id => Line(vehicles[id])).ToHashSet();
        return [.. vehicles.Where((vehicle, id) => moved.Contains(id) || Cells(vehicle).Any(lines.Contains))];
    }

    static IEnumerable<int> Line(BT vehicle) =>
        Enumerable.Range(0, Side).Select(i => vehicle.iH ? vehicle.sI / Side * Side + i : i * Side + vehicle.sI % Side);

    static IEnumerable<int> Cells(BT vehicle) => Enumerable.Range(0, vehicle.c).Select(i => vehicle.sI + i * (vehicle.iH ? 1 : Side));

    /// <summary>The same for a board and for its mirror image.</summary>
    static string Signature(BT[] vehicles)
    {
        var board = Outline(vehicles);
        var mirrored = Outline([.. vehicles.Select(static vehicle => new BT(vehicle.iH, Mirrored(vehicle), vehicle.c))]);
        return string.CompareOrdinal(board, mirrored) < 0 ? board : mirrored;
    }

    static int Mirrored(BT vehicle) => (Side - 1 - vehicle.sI / Side - (vehicle.iH ? 0 : vehicle.c - 1)) * Side + vehicle.sI % Side;

    static string Outline(BT[] vehicles) => string.Join(' ', vehicles.Select(static vehicle => $"{vehicle.sI}{(vehicle.iH ? "-" : "|")}{vehicle.c}").Order());

    static string Describe(LD level)
    {
        var (count, work) = Grade(level.Vehicles);
        var hints = new Solver(Side, Side, ExitRow).SolveBoard(level.Vehicles).Count;
        return $"level {level.lN}: {level.Vehicles.Length} vehicles, {count} drags, {hints} cells, {work} positions, " +
            $"a child needs {Wandered(level.Vehicles):0}";
    }
}
