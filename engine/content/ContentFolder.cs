using System.Reflection;

namespace Playhouse.Engine.Content;

/// <summary>Where the program's pictures, sounds and levels lie: beside a published program, else in the source tree.</summary>
public static class ContentFolder
{
    public static string Default { get; } = Find();

    static string Find()
    {
        var beside = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(beside)) return beside;
        return typeof(ContentFolder).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
            .First(static a => a.Key == "ContentFolder").Value!;
    }
}
