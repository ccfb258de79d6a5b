/*
 * Lists the arcade wins that WinTests replays, one row for each game. A row's Play earns a score
 * and returns the value that Find has to read when the scene is opened again with the same stored
 * data. Worse then earns a smaller score in another new player and hands back the old win, so a
 * record that gets overwritten shows up. Only the squirrel is steered by a robot; the other rows
 * feed points or goals straight into the game's own objects.
 */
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
            // The run has to be over before the player leaves, and only then does the extra second
            // begin.
            player.Until(static () => Game.Games.Arcade.SquirrelTwist.Player.Instance.isGameOver);
            player.Seconds(1); // it offers to go on
            return 5;
        }, static player => player.Run.Prefs.GetInt("BESTSCORE"))
        {
            Worse = static (player, won) =>
            {
                new SquirrelRobot(player).Reach(2, atMost: 30);
                return won;
            },
        },
        new("darts: a best score", DartScenes.Game.Play, static player =>
        {
            player.The<DWGGameController>().ChangeScore(300);
            return 300;
        }, static player => player.Run.Prefs.GetInt(player.Scene + "HighScore"))
        {
            Worse = static (player, won) =>
            {
                // 200 stays below the stored 300, so Find must still read 300 afterwards.
                player.The<DWGGameController>().ChangeScore(200);
                return won;
            },
        },
        new("forest: a best score", ForestScenes.Game.Play, static player =>
        {
            player.The<FDGGameController>().ChangeScore(40);
            // The result is boxed, and a boxed int 40 would not equal the float that Find reads.
            return 40f;
        }, static player => player.Run.Prefs.GetFloat(player.Scene + "HighScore"))
        {
            Worse = static (player, won) =>
            {
                player.The<FDGGameController>().ChangeScore(30);
                return won;
            },
        },
        new("space shooter: a best score", Levels.First.Scene, static player => Shoot(player, 700), static player => GameControllerSCN.HighScore(player.Scene))
        {
            Worse = static (player, won) =>
            {
                Shoot(player, 600);
                return won;
            },
        },
        new("basketball: a best score", "BasketGame_0", static player => Throw(player, 12),
            static player => player.Run.Prefs.GetInt(BasketballGUI.HighScoreKey))
        {
            Worse = static (player, won) =>
            {
                Throw(player, 11);
                return won;
            },
        },
    ];

    /// <summary>
    /// Adds the points and at once ends the game as a completed level; with 700 and later 600 the
    /// high score has to stay 700.
    /// </summary>
    static object Shoot(Stage.Play.Player player, int points)
    {
        player.Updates(3);
        player.The<GameControllerSCN>().AddPoints(points);
        player.The<GameControllerSCN>().GameOver(levelComplete: true);
        return points;
    }

    static object Throw(Stage.Play.Player player, int goals)
    {
        player.Until(() => player.The<BasketballGUI>().StartGame);
        var ball = player.The<Shooter>().ball;
        // Hands the ball's collider to the goal's trigger handler, so nothing has to be thrown.
        // Each call is expected to count as one: 12 calls, high score 12.
        for (var i = 0; i < goals; i++) player.The<GoalArea>().Call("TriggerLeft", ball.Find<Engine.Physics.Collider>());
        player.Update();
        return goals;
    }
}
