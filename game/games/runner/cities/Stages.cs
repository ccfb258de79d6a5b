using System.Globalization;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Reads the stages: for each its speed, how full its road is, and its blocks in every town.</summary>
static class Stages
{
    public const string File = "levels/runner/stages.txt";

    /// <summary>The block that leads to another town.</summary>
    const string Gate = "gate";

    /// <summary>Blocks that lie ahead when a stage begins.</summary>
    const int AtOnce = 2;

    const int Chance = 30, Speed = 16, Blocks = 8; // of a stage that cannot be read

    /// <param name="text">A line a stage; lines with a # are remarks.</param>
    /// <param name="blocks">By town, then by name.</param>
    /// <param name="starts">The first block of a stage in each town.</param>
    /// <param name="ends">The last one.</param>
    public static List<clsLevelManager> Read(
        string text, IReadOnlyList<Dictionary<string, SceneObject>> blocks, SceneObject[] starts, SceneObject[] ends, PickUps pickUps)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Where(static line => line[0] != '#').ToArray();
        if (lines.Length == 0) lines = [""];
        return [.. lines.Select(Make)];

        clsLevelManager Make(string line, int number)
        {
            var parts = line.Split('|');
            var known = parts.Length == blocks.Count + 1 && IsHeader(parts[0]);
            var roads = blocks.Select((town, city) => known ? Road(town, parts[city + 1]) : []).ToArray();
            if (!known || roads.Any(static road => road.Count == 0))
            {
                Run.Current.Log.Error($"stage {number + 1} of \"{File}\" cannot be read");
                parts = [$"{Speed} {Chance}"];
                roads = [.. blocks.Select(static town => Enumerable.Repeat(town.Values.First(), Blocks).ToList())];
            }
            var head = parts[0].Split(' ', StringSplitOptions.RemoveEmptyEntries);
            return new()
            {
                LevelNo = number,
                Speed = float.Parse(head[0], CultureInfo.InvariantCulture),
                ObsticlsSpawnPercentage = int.Parse(head[1], CultureInfo.InvariantCulture),
                NumberOfBlocksToSpawn = AtOnce,
                StartBlock = starts[0],
                EndBlock = ends[0],
                LevelBlocks = roads[0],
                BlockLevelWithCity =
                [
                    .. from city in Enumerable.Range(1, blocks.Count - 1)
                       select new clsBlockLevelsWithCity { CityID = city, blocks = roads[city], StartBlock = starts[city], EndBlock = ends[city] },
                    new() { CityID = LevelManager.MixedCities, blocks = ThroughAll(roads), StartBlock = starts[0], EndBlock = ends[^1] },
                ],
                ItemManager = pickUps.StageTable(number),
            };
        }

        List<SceneObject> ThroughAll(List<SceneObject>[] roads)
        {
            var road = new List<SceneObject>();
            for (var city = 0; city < roads.Length; city++)
            {
                road.AddRange(roads[city].Take(2 + roads[city].Count / roads.Length));
                if (city < roads.Length - 1) road.Add(blocks[city].GetValueOrDefault(Gate) ?? road[^1]);
            }
            return road;
        }
    }

    static bool IsHeader(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var speed, var chance]
        && float.TryParse(speed, CultureInfo.InvariantCulture, out _) && int.TryParse(chance, CultureInfo.InvariantCulture, out _);

    /// <summary>Nothing when a block is unknown.</summary>
    static List<SceneObject> Road(Dictionary<string, SceneObject> town, string text)
    {
        var names = text.Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        return names.All(town.ContainsKey) ? [.. names.Select(name => town[name])] : [];
    }
}
