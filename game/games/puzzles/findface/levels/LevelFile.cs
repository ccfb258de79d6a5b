using Playhouse.Engine;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>Level lines as text: those that come with the game, and more that somebody puts into the data folder.</summary>
public static class LevelFile
{
    /// <summary>Where somebody may put a file of more levels, below the run's data folder.</summary>
    public const string Folder = "Resources";

    /// <summary>The levels of a file in <see cref="Folder"/>, which is made for it; none while there is no such file.</summary>
    public static List<LevelLine> Load(string name)
    {
        if (Run.Current.Settings.DataFolder is not { } data) return [];
        var file = Path.Combine(data, Folder, name);
        try
        {
            Directory.CreateDirectory(Path.Combine(data, Folder));
            return File.Exists(file) ? Read(File.ReadAllText(file), name) : [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Run.Current.Log.Error($"the file for more levels, \"{file}\": {error.Message}");
            return [];
        }
    }

    /// <summary>A line that cannot be read is left out.</summary>
    public static List<LevelLine> Read(string text, string name)
    {
        var levels = new List<LevelLine>();
        foreach (var line in text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
            if (LevelLine.Read(line) is { } level) levels.Add(level);
            else Run.Current.Log.Error($"level file \"{name}\": \"{line}\" is no level");
        return levels;
    }
}
