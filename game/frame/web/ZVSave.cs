using System.Text.RegularExpressions;
using Playhouse.Engine;

namespace Playhouse.Game.Frame;

/// <summary>Folders for downloaded pictures, below the game's data folder; where that takes no files, below the system's temporary folder.</summary>
public static partial class ZVSave
{
    const string Media = "zv_sys_media", HiddenFromGallery = ".nomedia";
    const string Nameless = "download";
    const int LongestName = 80;

    static readonly Dictionary<string, string> folders = new()
    {
        ["banner"] = "bn",
        ["interstitial"] = "it",
        ["appspot"] = "as",
        ["appposter"] = "ap",
        ["video"] = "vo",
        ["prepostad"] = "pp",
    };

    static readonly PerRun<string?> cachedDir = new(static () => null);
    static readonly PerRun<bool> debug = new(static () => false);

    /// <summary>Logs what is made and what fails.</summary>
    public static bool onDebug
    {
        get => debug.Value;
        set => debug.Value = value;
    }

    /// <summary>The roots for saving, the preferred one first.</summary>
    public static string[] persistentDataPaths => Run.Current.Settings.DataFolder is { } data ? [data, Spare] : [Spare];

    /// <summary>The first root that takes files, or null.</summary>
    public static string? persistentDataPathInternal => persistentDataPaths.FirstOrDefault(static root => GetPersistentDataPath(root) != null);

    static string Spare => Path.Combine(Path.GetTempPath(), "playhouse-" + Run.Current.Device.Id);

    /// <summary>The folder of a kind of pictures; for a kind without one, the root.</summary>
    public static string createdirectories(string category)
    {
        if (cachedDir.Value is not { } root)
        {
            cachedDir.Value = root = persistentDataPathInternal ?? persistentDataPaths[0];
            writeDir(root);
        }
        return folders.TryGetValue(category, out var folder) ? Path.Combine(root, Media, folder) : root;
    }

    /// <summary>The folder that the parts name, made if need be; null when it takes no files.</summary>
    public static string? GetPersistentDataPath(params string[] parts)
    {
        var path = Path.Combine(parts);
        if (Try(() => Create(path), "persistent data path not made: " + path) && IsDirectoryWritable(path)) return path;
        Warn("persistent data path not writable: " + path);
        return null;
    }

    public static bool IsDirectoryWritable(string path) => Directory.Exists(path)
        && Try(() => File.Create(Path.Combine(path, Path.GetRandomFileName()), 1, FileOptions.DeleteOnClose).Dispose(), "no file can be made in: " + path);

    /// <summary>Makes the folders of all kinds of pictures below a root.</summary>
    public static void writeDir(string root)
    {
        Say("ZVSAVE " + root + "  trying to create folders");
        if (!Directory.Exists(root)) Say("ZVSAVE " + root + "    did not exist!");
        Try(() =>
        {
            foreach (var folder in folders.Values) Directory.CreateDirectory(Path.Combine(root, Media, folder));
            if (Run.Current.Device.Platform == Engine.Device.Platform.Android) File.AppendAllText(Path.Combine(root, Media, HiddenFromGallery), "");
        }, "no folders for pictures below: " + root);
    }

    public static bool FileExists(string root, string relativePath) => relativePath != "" && File.Exists(Inside(root, relativePath));

    /// <summary>Full path of a saved file, or null.</summary>
    public static string? GetPersistentFile(string relativePath) =>
        persistentDataPaths.Where(root => FileExists(root, relativePath)).Select(root => Inside(root, relativePath)).FirstOrDefault();

    /// <summary>Keeps data under a path below the roots, where an older copy lies if there is one. False when no disk took it.</summary>
    public static bool SaveData(string relativePath, byte[] data)
    {
        if (GetPersistentFile(relativePath) is not { } known) return SaveData(relativePath, data, 0);
        if (Write(known, data)) return true;
        Try(() => File.Delete(known), "couldn't delete: " + known); // it would hide the new copy
        return SaveData(relativePath, data, 0);
    }

    /// <summary>Keeps data below the first root, from a position in <see cref="persistentDataPaths"/> on, that takes it.</summary>
    public static bool SaveData(string relativePath, byte[] data, int pathIndex)
    {
        if (persistentDataPaths.Skip(pathIndex).Any(root => Write(Inside(root, relativePath), data))) return true;
        Warn("couldn't save data to any persistent data path");
        return false;
    }

    /// <summary>Deletes the oldest pictures, so that the others take no more than so many bytes.</summary>
    public static void DeleteOldest(long most) => Try(() =>
    {
        var root = new DirectoryInfo(createdirectories(""));
        var pictures = root.GetFiles("*.png").Concat(root.CreateSubdirectory(Media).GetFiles("*.*g", SearchOption.AllDirectories));
        foreach (var picture in pictures.OrderByDescending(static file => file.LastWriteTimeUtc))
            if ((most -= picture.Length) < 0) picture.Delete();
    }, "couldn't delete old pictures");

    /// <summary>A file name that every system takes, from the last part of a web address: letters, digits, "-", "_" and "." only.</summary>
    public static string CleanName(string address)
    {
        var name = Unclean().Replace(address[(address.LastIndexOf('/') + 1)..], "_");
        name = name[Math.Max(0, name.Length - LongestName)..].Trim('.');
        if (name == "") return Nameless;
        return DeviceName().IsMatch(name) ? "_" + name : name;
    }

    static string Inside(string root, string relativePath)
    {
        var path = Path.GetFullPath(Path.Combine(root, relativePath));
        if (relativePath == "" || !path.StartsWith(Path.GetFullPath(root) + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            throw new ArgumentException($"\"{relativePath}\" does not lie below the data folder.");
        return path;
    }

    /// <summary>The file is whole afterwards, or as it was.</summary>
    static bool Write(string path, byte[] data)
    {
        var fresh = path + ".new";
        var isSaved = Try(() =>
        {
            Create(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(fresh, data);
            File.Move(fresh, path, overwrite: true);
        }, "couldn't save data to: " + path);
        if (File.Exists(fresh)) Try(() => File.Delete(fresh), "couldn't delete: " + fresh); // a full disk holds half of it
        return isSaved;
    }

    static void Create(string folder)
    {
        if (Directory.Exists(folder)) return;
        Say("creating directory: " + folder);
        Directory.CreateDirectory(folder);
    }

    static bool Try(Action work, string failure)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Warn($"{failure} ({error.Message})");
            return false;
        }
    }

    static void Say(string line)
    {
        if (onDebug) Run.Current.Log.Info(line);
    }

    static void Warn(string line)
    {
        if (onDebug) Run.Current.Log.Warning(line);
    }

    [GeneratedRegex("[^a-zA-Z0-9._-]+")]
    private static partial Regex Unclean();

    [GeneratedRegex(@"^(CON|PRN|AUX|NUL|COM\d|LPT\d)(\.|$)", RegexOptions.IgnoreCase)]
    private static partial Regex DeviceName();
}
