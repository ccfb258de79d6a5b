/*
 * Lists the shooter's menu, three levels and result page, each with name, build index, path and a
 * factory that makes the scene when called.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The space shooter: build indices 910 to 914.</summary>
public static class ShooterScenes
{
    /// <summary>
    /// Each level's entry supplies both its scene name and its LevelScene's argument, so the two
    /// stay together.
    /// </summary>
    public static SceneList All { get; } = new()
    {
        { MainMenu.SceneName, 910, "Games/Arcade/" + MainMenu.SceneName, static () => new MenuScene() },
        { Levels.First.Scene, 911, "Games/Arcade/" + Levels.First.Scene, static () => new LevelScene(Levels.First) },
        { Levels.Medium.Scene, 912, "Games/Arcade/" + Levels.Medium.Scene, static () => new LevelScene(Levels.Medium) },
        { Levels.Hard.Scene, 913, "Games/Arcade/" + Levels.Hard.Scene, static () => new LevelScene(Levels.Hard) },
        { GameOver.SceneName, 914, "Games/Arcade/" + GameOver.SceneName, static () => new ResultScene() },
    };
}
