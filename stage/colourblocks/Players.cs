/*
 * Prints two tables from the stored level file: the wins of each kind of player on sampled levels,
 * and the average minutes of the games they won. Compare loads the levels and walks through them;
 * its local Tell plays the games of one row and hands them to Wins or Minutes, which turn them
 * into one cell of text.
 */
using Playhouse.Engine.Content;
using Playhouse.Game.Games.ColourBlocks;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>Tells how many of a hundred games players of different care win, for levels all through the groups, and how long winners play.</summary>
static class Players
{
    const int Games = 50;

    /// <summary>Seconds that a child thinks about each piece, while the one before falls and bursts.</summary>
    const float Thinks = 2;

    static readonly (string Name, float Care)[] players = [("careful", 1), ("casual", 0.08f), ("careless", 0.04f), ("random", 0.02f), ("taps", 0)];
    /// <summary>
    /// The first are offsets within each group, the second are level numbers as they stand.
    /// </summary>
    static readonly int[] places = [1, 8, 15, 20, 25], timed = [1, 10, 20, 30, 45, 60, 90, 120, 160, 195];

    public static int Compare()
    {
        var store = new GameStateData();
        store.LoadData(File.ReadAllText(Path.Combine(ContentFolder.Default, "levels", GameStateData.XML_FILE_NAME + ".xml")));
        Console.WriteLine("level" + string.Concat(players.Select(static player => $"{player.Name,10}")) + "  of a hundred games are won");
        for (var group = 0; group < ColourBlocksGame.GroupsCount; group++)
            foreach (var place in places) Tell(group * ColourBlocksGame.LevelsInGroup + place, Wins);
        Console.WriteLine("\nminutes until they have won");
        foreach (var level in timed) Tell(level, Minutes);
        return 0;

        void Tell(int level, Func<ParallelQuery<RobotGame>, string> tell)
        {
            // Every player gets the same seeds, 0 to 49, so a row differs by care alone. The
            // queries are lazy: games run in parallel once tell counts or collects them.
            var told = players.Select(player =>
                tell(Enumerable.Range(0, Games).AsParallel().Select(seed => RobotGame.Play(level, store.GetLevelString(level), seed, care: player.Care))));
            Console.WriteLine($"{level,5}" + string.Concat(told.Select(static text => $"{text,10}")));
        }
    }

    /// <summary>
    /// Scales to a hundred: 33 wins of 50 give 66.
    /// </summary>
    static string Wins(ParallelQuery<RobotGame> games) => $"{games.Count(static game => game.Won) * 100 / Games}";

    static string Minutes(ParallelQuery<RobotGame> games)
    {
        var seconds = games.Where(static game => game.Won).Select(static game => game.Seconds + game.Pieces * Thinks).ToArray();
        // Without a win there is nothing to average, and Average would throw on the empty array.
        return seconds.Length == 0 ? "-" : $"{seconds.Average() / 60:0.0}";
    }
}
