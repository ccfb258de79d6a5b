using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The hub's scenes: build indices 1 and 10 to 19.</summary>
public static class HubScenes
{
    public static SceneList All { get; } = new()
    {
        { "HubStart", 1, "Hub/HubStart", () => new HubStart() },
        { "Page_Games", 10, "Hub/Page_Games", () => new GamesPage() },
        { "Page_Main", 11, "Hub/Page_Main", () => new MainPage() },
        { "Page_Dancing", 12, "Hub/Page_Dancing", () => new DancingPage() },
        { "Page_SoundBoard", 13, "Hub/Page_SoundBoard", () => new SoundBoardPage(SoundBoardPage.Sounds) },
        { "Page_SBoard", 14, "Hub/Page_SBoard", () => new SoundBoardPage(SoundBoardPage.Acts) },
    };
}
