using Playhouse.Engine;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>Level lines as text: those that come with the game, and more that somebody puts into the data folder.</summary>
public static class LevelFile
{
    /// <summary>Empty for a run that stores nothing.</summary>
    public static string Folder => Run.Current.Settings.DataFolder is { } data ? Path.Combine(data, "Resources") : "";

    public static void CreateFolder()
    {
        try
        {
            if (Folder.Length > 0) Directory.CreateDirectory(Folder);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Run.Current.Log.Error($"the folder for levels, \"{Folder}\": {error.Message}");
        }
    }

    /// <summary>The levels of a file in <see cref="Folder"/>; none while there is no such file.</summary>
    public static List<LevelLine> Load(string name)
    {
        var file = Path.Combine(Folder, name);
        return Folder.Length > 0 && File.Exists(file) ? Read(File.ReadAllText(file), name) : [];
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
