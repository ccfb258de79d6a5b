using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Stage.Curve;
using static Playhouse.Game.Games.SlidingVehicle.MD;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>
/// Makes the levels of the sliding-vehicle puzzle: random boards, cleared of all vehicles that never matter. Each level gets the one on which children
/// need as many drags as they should there.
/// </summary>
static class LevelMaker
{
    const int Side = 6, ExitRow = 2, Levels = 92, Seed = 19, Boards = 5000, Games = 40;

    /// <summary>Drags that children need in the first level after the lesson, and in the last one.</summary>
    static readonly (Kid Child, double First, double Last)[] children = [(Kid.Of("4"), 3, 160), (Kid.Of("6"), 2, 50), (Kid.Of("8"), 2, 25)];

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
        var (random, known, boards) = (new Random(Seed), new HashSet<string>(), new List<BT[]>());
        while (boards.Count < Boards)
        {
            var vehicles = RandomBoard(random);
            var least = LeastDrags(vehicles);
            if (least < 2) continue;
            vehicles = WithoutIdlers(vehicles);
            if (LeastDrags(vehicles) == least && vehicles.Length >= LeastVehicles(least) && known.Add(Signature(vehicles))) boards.Add(vehicles);
        }
        var pool = boards.AsParallel().AsOrdered().Select(static vehicles => (Vehicles: vehicles, Drags: Sought(vehicles))).ToList();

        // The first level is the lesson: one vehicle in the way, and it can only move down.
        var levels = new List<LD> { Level(1, [new(true, 12, 2), new(false, 3, 3)]) };
        for (var number = 2; number <= Levels; number++)
        {
            var best = pool.MinBy(board => Off(board.Drags, (number - 2.0) / (Levels - 2)));
            pool.Remove(best);
            levels.Add(Level(number, best.Vehicles));
        }
        return levels;
    }

    static LD Level(int number, BT[] vehicles) => new() { lN = number, mB = vehicles[0], bs = [.. vehicles[1..]], tBS = [] };

    static int LeastVehicles(int count) => Math.Min(count + 2, 8);

    /// <summary>Until the way is free; 0: never, or at once.</summary>
    static int LeastDrags(BT[] vehicles) => drags.IsPathClear(Solver.GetBoard(vehicles, Side, Side)) ? 0 : drags.SolveBoard(vehicles).Count;

    /// <summary>Drags that each of the children needs on average.</summary>
    static double[] Sought(BT[] vehicles)
    {
        var roads = new Roads(vehicles);
        return [.. children.Select(row => Enumerable.Range(1, Games).Average(seed => roads.Seek(row.Child, new(seed))))];
    }

    /// <summary>How much harder or easier a board is than it should be, for the child to whom it matters most.</summary>
    /// <param name="part">Of the way through all levels, 0 to 1.</param>
    static double Off(double[] sought, double part) =>
        children.Zip(sought).Max(pair => Math.Abs(Math.Log(pair.Second / pair.First.First) - part * Math.Log(pair.First.Last / pair.First.First)));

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
        var hints = new Solver(Side, Side, ExitRow).SolveBoard(level.Vehicles).Count;
        var needed = string.Join(", ", Sought(level.Vehicles).Select(static count => $"{count:0}"));
        return $"level {level.lN}: {level.Vehicles.Length} vehicles, {LeastDrags(level.Vehicles)} drags, {hints} cells, children need {needed}";
    }
}
