using Playhouse.Engine.Content;
using Playhouse.Game.Ads;

namespace Playhouse.Stage.Server;

/// <summary>Six invented apps. Their pictures are made by art/pictures/adverts.py.</summary>
public static class SampleApps
{
    public static readonly string[] Ids =
    [
        "com.example.bunnybakery", "com.example.foxrocket", "com.example.pandadrums",
        "com.example.froggypond", "com.example.piggydrive", "com.example.lionblocks",
    ];

    public static string Any => Ids[Random.Shared.Next(Ids.Length)];

    public static OtherApp Describe(string id) => new(id, File("list", id + ".png"), File("banners", id + ".png"));

    /// <param name="kind">"icons", "list", "banners", "start" or "breaks".</param>
    public static string File(string kind, string name) => Path.GetFullPath(Path.Combine(ContentFolder.Default, "../stage/server/pictures", kind, name));
}
