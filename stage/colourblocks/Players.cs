using Playhouse.Engine.Content;
using Playhouse.Game.Games.ColourBlocks;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>Tells how many of a hundred games players of different care win, for levels all through the groups.</summary>
static class Players
{
    const int Games = 50;

    static readonly (string Name, float Care)[] players = [("careful", 1), ("casual", 0.08f), ("careless", 0.04f), ("random", 0.02f)];
    static readonly int[] places = [1, 8, 15, 20, 25];

    public static int Compare()
    {
        var store = new GameStateData();
        store.LoadData(File.ReadAllText(Path.Combine(ContentFolder.Default, "levels", GameStateData.XML_FILE_NAME + ".xml")));
        Console.WriteLine("level" + string.Concat(players.Select(static player => $"{player.Name,10}")));
        for (var group = 0; group < ColourBlocksGame.GroupsCount; group++)
            foreach (var place in places)
            {
                var level = group * ColourBlocksGame.LevelsInGroup + place;
                var wins = players.Select(player => Wins(level, store.GetLevelString(level), player.Care));
                Console.WriteLine($"{level,5}" + string.Concat(wins.Select(static share => $"{share,10}")));
            }
        return 0;
    }

    static int Wins(int level, string layout, float care) =>
        Enumerable.Range(0, Games).AsParallel().Count(seed => RobotGame.Play(level, layout, seed, care: care).Won) * 100 / Games;
}
