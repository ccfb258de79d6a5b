using Playhouse.Game.Games.Arcade.BasketBallName;
using Playhouse.Game.Games.Arcade.DartWheelGame;
using Playhouse.Game.Games.Arcade.ForestDefenseGame;
using Playhouse.Game.Games.Arcade.Shooter;
using Playhouse.Game.Games.Arcade.SquirrelTwist;
using Playhouse.Stage.Arcade;

namespace Playhouse.Tests.Games.Wins;

/// <summary>Air hockey, basketball, darts, forest, space shooter and squirrel.</summary>
static class ArcadeWins
{
    public static readonly Win[] All =
    [
        new("squirrel: a best score", SquirrelScene.Name, static player =>
        {
            new SquirrelRobot(player).Reach(5, atMost: 30);
            player.Until(static () => Game.Games.Arcade.SquirrelTwist.Player.Instance.isGameOver);
            player.Seconds(1); // it offers to go on
            return 5;
        }, static player => player.Run.Prefs.GetInt("BESTSCORE")),
        new("darts: a best score", DartScenes.Game.Play, static player =>
        {
            player.The<DWGGameController>().ChangeScore(300);
            return 300;
        }, static player => player.Run.Prefs.GetInt(player.Scene + "HighScore")),
        new("forest: a best score", ForestScenes.Game.Play, static player =>
        {
            player.The<FDGGameController>().ChangeScore(40);
            return 40f;
        }, static player => player.Run.Prefs.GetFloat(player.Scene + "HighScore")),
        new("space shooter: a best score", Levels.First.Scene, static player =>
        {
            player.Updates(3);
            player.The<GameControllerSCN>().AddPoints(700);
            player.The<GameControllerSCN>().GameOver(levelComplete: true);
            return 700;
        }, static player => GameControllerSCN.HighScore(player.Scene)),
        new("basketball: a best score", "BasketGame_0", static player =>
        {
            player.Until(() => player.The<BasketballGUI>().StartGame);
            var ball = player.The<Shooter>().ball;
            for (var i = 0; i < 12; i++) player.The<GoalArea>().Call("TriggerLeft", ball.Find<Engine.Physics.Collider>());
            player.Update();
            return 12;
        }, static player => player.Run.Prefs.GetInt(BasketballGUI.HighScoreKey)),
    ];
}
