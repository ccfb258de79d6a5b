using Playhouse.Engine.Content;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Games.TapReskins.Candy;
using Playhouse.Stage.Curve;

namespace Playhouse.Stage.Tap;

/// <summary>
/// Draws content/levels/taps.txt. A heap is filled with threes, then changed here and there: it is the better, the longer some tap pays
/// while robots of all ages play the level, and the more they score.
/// </summary>
static class HeapMaker
{
    const int Levels = 200, Tries = 20, Games = 8, SameGames = 50;

    /// <summary>
    /// Until then all children reach the target, and toys are changed one by one, so that some tap pays for longer. Later whole groups are:
    /// they stay together, and small children earn more.
    /// </summary>
    const int FirstDear = 30;

    const int ToyChanges = 1200, GroupChanges = 300;

    /// <summary>The kinds of the first levels are so few that much bursts in clumps; only many games tell which heap lasts.</summary>
    const int FewKinds = 4, ManyGames = 60;

    /// <summary>From half the target to half as much again a score counts, as much as a level in which always something pays.</summary>
    const float Little = 0.5f, Enough = 1.5f;

    public static int Run()
    {
        var heaps = new string[Levels];
        Parallel.For(0, Levels, new() { MaxDegreeOfParallelism = Environment.ProcessorCount }, number => heaps[number] = Make(number));
        File.WriteAllText(Path.Combine(ContentFolder.Default, "levels", "taps.txt"), string.Join("\n\n", heaps) + "\n");
        return 0;
    }

    static string Make(int number)
    {
        var (level, chance, lattice) = (Math.Max(1, number), new Random(number), new Lattice());
        var kinds = Piece.Kinds.Length - Skin.levelFacility[level];
        var (games, robot) = (kinds > FewKinds ? Games : ManyGames, new TapRobot(CandyGame.Skin, lattice, level, kinds));
        var (groups, best) = Enumerable.Range(0, Tries).Select(_ => Draw()).MaxBy(drawn => Worth(robot, drawn.Heap, 0, games));
        var changesToys = number < FirstDear;
        var most = 0f;
        for (var i = 0; i < (changesToys ? ToyChanges : GroupChanges); i++)
        {
            if (i % SameGames == 0) most = Worth(robot, best, i / SameGames, games);
            var other = (sbyte[])best.Clone();
            if (changesToys) lattice.Change(other, kinds, chance);
            else foreach (var group in chance.GetItems(groups, 2)) lattice.Colour(other, group, kinds, chance);
            var worth = Worth(robot, other, i / SameGames, games);
            if (worth >= most) (best, most) = (other, worth);
        }
        var paid = Kid.All.Select(kid => $"{kid.Name} years {Average(robot, best, kid, 1000, 50).Paid:0%}");
        Console.WriteLine($"level {level}: {string.Join(", ", paid)}");
        return lattice.Text(best);

        (List<int>[] Groups, sbyte[] Heap) Draw()
        {
            var (drawn, heap) = (lattice.InThrees(chance), lattice.Begin());
            foreach (var group in drawn) lattice.Colour(heap, group, kinds, chance);
            return ([.. drawn], heap);
        }
    }

    static float Worth(TapRobot robot, sbyte[] heap, int seed, int games) => Kid.All.Sum(kid =>
    {
        var (paid, score) = Average(robot, heap, kid, seed, games);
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
