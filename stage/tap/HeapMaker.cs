using Playhouse.Engine.Content;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Games.TapReskins.Candy;
using Playhouse.Stage.Curve;

namespace Playhouse.Stage.Tap;

/// <summary>
/// Draws the first heaps of content/levels/taps.txt anew; art/taptoys/heaps.py draws all. A heap is filled with
/// threes, then changed here and there: it is the better, the longer some tap pays while robots of all ages play the level.
/// </summary>
static class HeapMaker
{
    const int Levels = 30, Tries = 20, Changes = 1200, Games = 8, SameGames = 50;

    /// <summary>Fewer would burst in clumps, and the heap be gone; so the first levels have one kind in it that does not fall yet.</summary>
    const int LeastKinds = 5;

    /// <summary>From half the target to half as much again a score counts, as much as a level in which always something pays.</summary>
    const float Little = 0.5f, Enough = 1.5f;

    public static int Run()
    {
        var file = Path.Combine(ContentFolder.Default, "levels", "taps.txt");
        var heaps = File.ReadAllText(file).TrimEnd().Split("\n\n");
        Parallel.For(0, Levels, number => heaps[number] = Make(number));
        File.WriteAllText(file, string.Join("\n\n", heaps) + "\n");
        return 0;
    }

    static string Make(int number)
    {
        var (level, chance, lattice) = (Math.Max(1, number), new Random(number), new Lattice());
        var falling = Piece.Kinds.Length - Skin.levelFacility[level];
        var (kinds, robot) = (Math.Max(falling, LeastKinds), new TapRobot(CandyGame.Skin, lattice, level, falling));
        var best = Enumerable.Range(0, Tries).Select(_ => lattice.InThrees(kinds, chance)).MaxBy(heap => Worth(robot, heap, 0))!;
        var most = 0f;
        for (var i = 0; i < Changes; i++)
        {
            if (i % SameGames == 0) most = Worth(robot, best, i / SameGames);
            var other = lattice.Changed(best, kinds, chance);
            var worth = Worth(robot, other, i / SameGames);
            if (worth >= most) (best, most) = (other, worth);
        }
        var paid = Kid.All.Select(kid => $"{kid.Name} years {Average(robot, best, kid, 1000, 50).Paid:0%}");
        Console.WriteLine($"level {level}: {string.Join(", ", paid)}");
        return lattice.Text(best);
    }

    static float Worth(TapRobot robot, sbyte[] heap, int seed) => Kid.All.Sum(kid =>
    {
        var (paid, score) = Average(robot, heap, kid, seed, Games);
        return paid + score;
    });

    static (float Paid, float Score) Average(TapRobot robot, sbyte[] heap, Kid kid, int seed, int games)
    {
        var (paid, score) = (0f, 0f);
        for (var i = 0; i < games; i++)
        {
            var (part, points) = robot.Play(heap, kid, new(seed * games + i));
            paid += part / games;
            score += Math.Clamp((points - Little) / (Enough - Little), 0, 1) / games;
        }
        return (paid, score);
    }
}
