using Playhouse.Engine.Content;

namespace Playhouse.Game;

/// <summary>
/// What a published program comes with: "files.txt" tells the number of its files, then the length and the path of each. A full disk leaves
/// files that are empty or cut. A build that was not published has no such list. Publishers write their settings and texts into the finished
/// folder, and editors change line ends: of what people can read only something must be there.
/// </summary>
static class Shipment
{
    /// <summary>What happened to this copy on the way to this computer, or null.</summary>
    public static string? FirstDamage(string folder)
    {
        var list = Path.Combine(folder, "files.txt");
        if (!File.Exists(list))
        {
            if (!Directory.Exists(ContentFolder.Default)) return "content is missing"; // the program alone, as when it is opened inside a ZIP
            return File.Exists(Path.Combine(folder, "Playhouse.dll")) ? null : "files.txt is missing";
        }
        try
        {
            var lines = File.ReadAllLines(list);
            if (lines.Length == 0 || lines[0] != $"{lines.Length - 1}") return "files.txt is damaged";
            return lines.Skip(1).Select(line => Damage(folder, line)).FirstOrDefault(static damage => damage != null);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) // another's file, or a bad disk
        {
            return "files.txt cannot be read";
        }
    }

    static string? Damage(string folder, string line)
    {
        var (length, path) = line.Split(' ', 2) is [var first, var rest] ? (first, rest) : ("", line);
        var file = new FileInfo(Path.Combine(folder, path));
        if (!file.Exists) return $"{path} is missing";
        var isWhole = Path.GetExtension(path) is ".json" or ".md" or ".txt" ? file.Length > 0 : length == $"{file.Length}";
        return isWhole ? null : $"{path} is damaged";
    }
}
