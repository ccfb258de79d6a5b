using System.Globalization;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>One level, a line of content/levels/forest.txt.</summary>
public sealed record FDGLevel
{
    const int Columns = 5;

    /// <summary>Shown when the level begins.</summary>
    public string levelName { get; init; } = "LEVEL 1";

    /// <summary>Animals that come, and that must be fed.</summary>
    public int enemyCount { get; init; } = 10;

    /// <summary>Metres a second.</summary>
    public float enemySpeed { get; init; } = 1;

    /// <summary>Seconds between two animals.</summary>
    public float spawnDelay { get; init; } = 1;

    /// <summary>Comes last, if the level has one.</summary>
    public SceneObject? enemyBoss { get; init; }

    /// <summary>Seconds between the last animal and the boss.</summary>
    public float bossDelay { get; init; } = 2;

    /// <summary>Reads lines of "name, animals, speed, seconds between two, boss"; the boss may be missing.</summary>
    /// <param name="bosses">Templates by their names in the file.</param>
    public static FDGLevel[] Read(string text, IReadOnlyDictionary<string, SceneObject> bosses)
    {
        var lines = text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Where(static line => !line.StartsWith('#'));
        return [.. lines.Select(line => ReadLine(line, bosses))];
    }

    static FDGLevel ReadLine(string line, IReadOnlyDictionary<string, SceneObject> bosses)
    {
        var words = line.Split(',', StringSplitOptions.TrimEntries);
        var numbers = CultureInfo.InvariantCulture;
        if (words.Length is not (Columns or Columns - 1) || !int.TryParse(words[1], numbers, out var count) || count < 1
            || !float.TryParse(words[2], numbers, out var speed) || !float.TryParse(words[3], numbers, out var delay))
            throw new FormatException($"levels/forest.txt: \"{line}\" is no level.");
        return new() { levelName = words[0], enemyCount = count, enemySpeed = speed, spawnDelay = delay, enemyBoss = words.Length == Columns ? bosses[words[4]] : null };
    }
}
