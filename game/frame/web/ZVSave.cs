using System.Text.RegularExpressions;
using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Folders for downloaded pictures, below the game's data folder; without one, below the system's temporary folder.</summary>
public static partial class ZVSave
{
    const string Media = "zv_sys_media";
    const int LongestName = 80;

    static readonly Dictionary<string, string> folders = new()
    {
        ["appspot"] = "as",
        ["interstitial"] = "it",
        ["video"] = "vo",
        ["appposter"] = "ap",
        ["banner"] = "bn",
        ["prepostad"] = "pp",
    };

    static readonly PerRun<string?> cachedDir = new(static () => null);

    /// <summary>The folder of a kind of pictures; for a kind without one, the root.</summary>
    public static string createdirectories(string category)
    {
        var root = cachedDir.Value ??= Roots.First(writeDir);
        return folders.TryGetValue(category, out var folder) ? Path.Combine(root, Media, folder) : root;
    }

    /// <summary>Full path of a saved file, or null.</summary>
    public static string? GetPersistentFile(string relativePath) =>
        relativePath == "" ? null : Roots.Select(root => Inside(root, relativePath)).FirstOrDefault(File.Exists);

    /// <summary>Keeps data under a path below the root, where an older copy lies if there is one; the file is whole or as it was. False when no disk took it.</summary>
    public static bool SaveData(string relativePath, byte[] data) =>
        GetPersistentFile(relativePath) is { } known && Write(known, data) || Roots.Any(root => Write(Inside(root, relativePath), data));

    /// <summary>A file name from the last part of a web address: letters, digits, "-", "_" and "." only.</summary>
    public static string CleanName(string address)
    {
        var name = Unclean().Replace(address[(address.LastIndexOf('/') + 1)..], "_").TrimStart('.');
        return name.Length > LongestName ? name[^LongestName..] : name;
    }

    static IEnumerable<string> Roots
    {
        get
        {
            if (Run.Current.Settings.DataFolder is { } data) yield return data;
            yield return Path.Combine(Path.GetTempPath(), "playhouse-" + Run.Current.Device.Id);
        }
    }

    static bool writeDir(string root)
    {
        try
        {
            foreach (var folder in folders.Values) Directory.CreateDirectory(Path.Combine(root, Media, folder));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Run.Current.Log.Warning($"no folders for pictures below \"{root}\": {error.Message}");
            return false;
        }
    }

    static string Inside(string root, string relativePath)
    {
        var path = Path.GetFullPath(Path.Combine(root, relativePath));
        if (relativePath == "" || !path.StartsWith(Path.GetFullPath(root) + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            throw new ArgumentException($"\"{relativePath}\" does not lie below the data folder.");
        return path;
    }

    static bool Write(string path, byte[] data)
    {
        var fresh = path + ".new";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(fresh, data);
            File.Move(fresh, path, overwrite: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (File.Exists(fresh)) File.Delete(fresh); // a full disk holds half of it
            Run.Current.Log.Warning($"\"{path}\" was not saved: {error.Message}");
            return false;
        }
    }

    [GeneratedRegex("[^a-zA-Z0-9._-]+")]
    private static partial Regex Unclean();
}
