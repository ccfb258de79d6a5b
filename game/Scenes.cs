using Playhouse.Engine.Scenes;

namespace Playhouse.Game;

/// <summary>The one list of all scenes: name, build index, folder path, class.</summary>
public static class Scenes
{
    public static SceneList All { get; } = new()
    {
        { "PrePostAd", 0, "PrePostAd", () => new Frame.PrePostAd() },
        { "HubStart", 1, "Hub/HubStart", () => new Hub.HubStart() },
        { "Page_Games", 10, "Hub/Page_Games", () => new Hub.GamesPage() },
        { "Page_Main", 11, "Hub/Page_Main", () => new Hub.MainPage() },
        { "Page_Dancing", 12, "Hub/Page_Dancing", () => new Hub.DancingPage() },
        { "Page_SoundBoard", 13, "Hub/Page_SoundBoard", () => new Hub.SoundBoardPage(Hub.SoundBoardPage.Sounds) },
        { "Page_SBoard", 14, "Hub/Page_SBoard", () => new Hub.SoundBoardPage(Hub.SoundBoardPage.Acts) },
        { "2048", 100, "Games/Puzzles/2048", () => new Games.Puzzles.Board2048.GameScene(Games.Puzzles.Board2048.Look.Creatures) },
        { "2048 Colour", 101, "Games/Puzzles/2048 Colour", () => new Games.Puzzles.Board2048.GameScene(Games.Puzzles.Board2048.Look.Shapes) },
        Games.BoxTap.BoxGame.Kit.Scenes(firstIndex: 310),
        Games.TapReskins.Candy.CandyGame.Kit.Scenes(firstIndex: 300),
    };
}
