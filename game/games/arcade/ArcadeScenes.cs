using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade;

/// <summary>The arcade games: build indices 900 to 989.</summary>
public static class ArcadeScenes
{
    public static SceneList All { get; } = new()
    {
        ForestDefenseGame.ForestScenes.All,
        DartWheelGame.DartScenes.All,
        { "Air Hockey", 900, "Games/Arcade/Air Hockey", () => new ZelvoraAirHockey_InApp.AirHockeyScene() },
        Shooter.ShooterScenes.All,
        { "BasketGame_0", 940, "Games/Arcade/BasketGame_0", () => new BasketBallName.BasketScene() },
        { SquirrelTwist.SquirrelScene.Name, 950, "Games/Arcade/" + SquirrelTwist.SquirrelScene.Name, static () => new SquirrelTwist.SquirrelScene() },
    };
}
