/*
 * Wraps three arcade games in a scene that adds one more object, a window for calling named
 * methods of the game's controller or player. The window gets Find as a function, not a found
 * object, since the game's objects do not exist yet when the scene is made.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.DartWheelGame;
using Playhouse.Game.Games.Arcade.ForestDefenseGame;
using Playhouse.Game.Games.Arcade.Shooter;
using Playhouse.Stage.Helpers;

namespace Playhouse.Stage.Arcade;

/// <summary>Games of the arcade with a window for calls that none of their buttons makes.</summary>
static class ArcadeTricks
{
    public static Scene Darts() => new WithCalls(new DartScene(), new CallWindow("Darts", Find<DWGGameController>,
        nameof(DWGGameController.SetScoreMultiplier), nameof(DWGGameController.Restart), nameof(DWGGameController.MainMenu)));

    public static Scene Forest() => new WithCalls(new ForestScene(), new CallWindow("Forest", Find<FDGGameController>,
        nameof(FDGGameController.SetScoreMultiplier), nameof(FDGGameController.ResetTips)));

    public static Scene Shooter() => new WithCalls(new LevelScene(Levels.First), new CallWindow("Shooter", Find<Player>, nameof(Player.StopShoot)));

    /// <summary>
    /// Looks in the run that is current at the time of the call.
    /// </summary>
    static T? Find<T>() where T : Component => Engine.Run.Current.Scenes.Find<T>();

    sealed class WithCalls(Scene game, CallWindow window) : Scene
    {
        public override Orientation Orientation => game.Orientation;

        /// <summary>
        /// The game's own objects come first and unchanged.
        /// </summary>
        public override IEnumerable<SceneObject> Objects() => [.. game.Objects(), new("Calls") { Components = { window } }];
    }
}
