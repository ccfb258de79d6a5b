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
    public const float BossDelay = 2;

    /// <summary>Reads lines of "name, animals, speed, seconds between two, boss"; the boss may be missing. A damaged line becomes a plain level.</summary>
    /// <param name="bosses">Templates by their names in the file.</param>
    public static FDGLevel[] Read(string text, IReadOnlyDictionary<string, SceneObject> bosses)
    {
        var lines = text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Where(static line => !line.StartsWith('#'));
        return [.. lines.DefaultIfEmpty("").Select((line, index) => ReadLine(line, bosses) ?? Plain(line, index + 1))];
    }

    static FDGLevel? ReadLine(string line, IReadOnlyDictionary<string, SceneObject> bosses)
    {
        var words = line.Split(',', StringSplitOptions.TrimEntries);
        if (words.Length is not (Columns or Columns - 1) || !int.TryParse(words[1], out var count) || count < 1) return null;
        if (ReadNumber(words[2]) is not { } speed || ReadNumber(words[3]) is not { } delay) return null;
        SceneObject? boss = null;
        if (words.Length == Columns && !bosses.TryGetValue(words[4], out boss)) return null;
        return new() { levelName = words[0], enemyCount = count, enemySpeed = speed, spawnDelay = delay, enemyBoss = boss };
    }

    static float? ReadNumber(string word) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var number) && number > 0 && float.IsFinite(number) ? number : null;

    static FDGLevel Plain(string line, int number)
    {
        Engine.Run.Current.Log.Error($"levels/forest.txt: \"{line}\" is no level");
        return new() { levelName = $"LEVEL {number}", spawnDelay = 3 };
    }
}
