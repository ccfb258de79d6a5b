using Playhouse.Engine.Content;

namespace Playhouse.Game;

/// <summary>The list of all files that a published program comes with. A build that was not published has none.</summary>
static class Shipment
{
    /// <summary>A file that got lost on the way to this computer, or null.</summary>
    public static string? FirstMissing()
    {
        var folder = AppContext.BaseDirectory;
        var list = Path.Combine(folder, "files.txt");
        if (!File.Exists(list)) return Directory.Exists(ContentFolder.Default) ? null : "content"; // the program alone, as when it is opened inside a ZIP
        return File.ReadLines(list).FirstOrDefault(file => !File.Exists(Path.Combine(folder, file.Replace('\\', '/')))); // published on Windows, perhaps
    }
}
