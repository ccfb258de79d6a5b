/*
 * Lists the hub's scenes for lookup, each with a name, a build index, a path under the hub folder
 * and a function that creates its root object, so no page is constructed while the list is built.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The hub's scenes: build indices 1 and 10 to 19.</summary>
public static class HubScenes
{
    const string Folder = ReturnState.GameFolder + "/Hub/";

    /// <summary>
    /// Entries need not follow index order, and one class can serve two scenes: SoundBoardPage
    /// differs only by its list.
    /// </summary>
    public static SceneList All { get; } = new()
    {
        { "RudozevGame", 1, Folder + "RudozevGame", () => new HubStart() },
        { "Page_Games", 10, Folder + "Page_Games", () => new GamesPage() },
        { "Page_Main", 11, Folder + "Page_Main", () => new MainPage() },
        { "Page_Dancing", 12, Folder + "Page_Dancing", () => new DancingPage() },
        { "Page_SoundBoard", 13, Folder + "Page_SoundBoard", () => new SoundBoardPage(SoundBoardPage.Sounds) },
        { "Page_SBoard", 14, Folder + "Page_SBoard", () => new SoundBoardPage(SoundBoardPage.Acts) },
        { Bedtime.Name, 19, Folder + Bedtime.Name, () => new Bedtime() },
        { "Island", 15, Folder + "Island", () => new Island.IslandScene() },
        { "PaintScene", 18, Folder + "PaintScene", () => new Painting.PaintScene() },
    };
}
