/*
 * Registers the runner's scenes, each with a name, a build index, a path and a function that makes
 * it.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The runner's scenes: build indices 700 to 799.</summary>
public static class RunnerScenes
{
    /// <summary>
    /// Filling the list builds no scene: a constructor runs when its function is called, and each
    /// call makes a new scene.
    /// </summary>
    public static SceneList All { get; } = new()
    {
        { "Game", 700, "Games/Runner/Game", () => new GameScene() },
        { "MainMenue", 710, "Games/Runner/MainMenue", () => new MainMenueScene() },
        { "select level", 711, "Games/Runner/select level", () => new StageMapScene() },
        { "howtoplay_run", 712, "Games/Runner/howtoplay_run", () => new HowToPlayScene() },
        { "fortuneWheel", 730, "Games/Runner/fortuneWheel", () => new WheelScene() },
        { "EggMainmenue", 731, "Games/Runner/EggMainmenue", () => new EggScene() },
    };
}
