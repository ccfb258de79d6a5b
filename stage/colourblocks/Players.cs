using Playhouse.Engine.Content;
using Playhouse.Game.Games.ColourBlocks;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>Tells how many of a hundred games players of different care win, for levels all through the groups, and how long winners play.</summary>
static class Players
{
    const int Games = 50;

    /// <summary>Of a child that thinks about each piece.</summary>
    const float SecondsAPiece = 4;

    static readonly (string Name, float Care)[] players = [("careful", 1), ("casual", 0.08f), ("careless", 0.04f), ("random", 0.02f)];
    static readonly int[] places = [1, 8, 15, 20, 25], timed = [1, 20, 60, 120, 195];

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

        void Tell(int level, Func<ParallelQuery<(bool Won, int Score, int Pieces)>, string> tell)
        {
            var told = players.Select(player =>
                tell(Enumerable.Range(0, Games).AsParallel().Select(seed => RobotGame.Play(level, store.GetLevelString(level), seed, care: player.Care))));
            Console.WriteLine($"{level,5}" + string.Concat(told.Select(static text => $"{text,10}")));
        }
    }

    static string Wins(ParallelQuery<(bool Won, int Score, int Pieces)> games) => $"{games.Count(static game => game.Won) * 100 / Games}";

    static string Minutes(ParallelQuery<(bool Won, int Score, int Pieces)> games)
    {
        var pieces = games.Where(static game => game.Won).Select(static game => game.Pieces).ToArray();
        return pieces.Length == 0 ? "-" : $"{pieces.Average() * SecondsAPiece / 60:0.0}";
    }
}
