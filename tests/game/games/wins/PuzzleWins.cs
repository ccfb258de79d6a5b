/*
 * Lists the wins of the puzzles and of the sliding vehicles, for WinTests to play, look up after a
 * restart and play again with a poorer result. The private methods each play one game to its win
 * and return the value that the row's Find must read later. Some of that value is measured, as in
 * 2048, and some is a constant that holds only for the row's starting state. Several rows borrow
 * their moves from the tests of the single puzzles.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Puzzles.ConnectDots;
using Playhouse.Game.Games.Puzzles.FindFace;
using Playhouse.Game.Games.Puzzles.Rotator;
using Playhouse.Game.Games.Puzzles.ZelvoraInAppMemory;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Stage.Play;
using Playhouse.Stage.Puzzles;
using Playhouse.Stage.SlidingVehicle;
using Playhouse.Tests.Games.Puzzles;
using Game2048 = Playhouse.Game.Games.Puzzles.Board2048.Game;
using Picnic = Playhouse.Game.Games.Puzzles.ReactionGame;

namespace Playhouse.Tests.Games.Wins;

/// <summary>Puzzles, and the vehicles that stand in each other's way.</summary>
static class PuzzleWins
{
    public static readonly Win[] All =
    [
        new("2048: a best score", "2048", static player => Score(player, 20), static player => player.Run.Prefs.GetInt("hiscore"))
        {
            IsWide = false,
            Worse = static (player, won) =>
            {
                // Stops at the first stroke that scores, which is meant to stay below the 20 or
                // more of the first run.
                Score(player, 1);
                return won;
            },
        },
        new("find the face: a level", "FindFace", FindFaces, static player => player.Run.Prefs.GetInt(RotatingCoinsControl.UnlockKey + 2))
        {
            Worse = static (player, won) =>
            {
                player.Until(() => player.The<RotatingCoinsControl>().gamestartet);
                // A wrong face is picked, so the level is not won again and the unlock stored
                // before must remain.
                FindFaceTests.Pick(player, isRight: false);
                player.Seconds(1);
                return won;
            },
        },
        new("picnic: a level", "ReactionGame", Feed, static player => player.The<Picnic.GameManager>().isLevelUnlocked(1))
        {
            Worse = static (player, won) =>
            {
                player.Seconds(0.5);
                player.Tap(player.Object("Play"));
                // Five seconds pass after Play without the robot, so nobody feeds anything.
                player.Seconds(5);
                return won;
            },
        },
        new("rotator: a level", "Rotator", Shoot, static player => player.Run.Prefs.GetInt(RotatorConstant.LEVEL_UNLOCKED))
        {
            Preferences = { [RotatorConstant.LAST_LEVEL_PLAYED] = "24", [RotatorConstant.LEVEL_UNLOCKED] = "24" },
            Worse = static (player, won) =>
            {
                // Goes back to level 1 and loads the scene again so that it starts there. Winning
                // this early level must not lower the unlocked level from 25.
                player.Run.Prefs.SetInt(RotatorConstant.LAST_LEVEL_PLAYED, 1);
                player.Run.Scenes.Load("Rotator");
                Shoot(player);
                return won;
            },
        },
        new("dots: a figure", "CD_Main", Draw, static _ => DataManager.instance[World.All[0]].levelsData[0].starsNumber)
        {
            Worse = static (player, _) =>
            {
                (World.selectedWorld, World.selectedLevel) = (World.All[0], 1);
                var game = ConnectDotsTests.Enter(player);
                // The minute of waiting costs stars: the same drawing is expected to earn one
                // instead of three.
                player.Seconds(60);
                ConnectDotsTests.Draw(player, game.currentShape.Figure.Path);
                return 1; // the last result counts
            },
        },
        new("pairs: the fewest tries", "Pairs", Clear, static _ => new Records(2, 3).Tries!)
        {
            Worse = static (player, won) =>
            {
                // Wastes one try on two cards that do not match before clearing the board, which
                // makes four tries instead of three. The record keeps the fewest, so three must
                // remain.
                var board = PairsTests.Begin(player, "2x3");
                player.Tap(board.buttonAnswers[0].Object);
                player.Tap(board.buttonAnswers.Find(card => card.pairIndex != board.buttonAnswers[0].pairIndex)!.Object);
                player.Seconds(2);
                PairsTests.Clear(player, board);
                return won;
            },
        },
        new("vehicles: a level", "InApp_Clear_Path", DriveOut, static _ => VehicleGame.Kit.LevelManager.GetStars(1, 2) > 0)
        {
            Preferences = { ["ClearPath_LevelManager_CurrentGroup"] = "1", ["ClearPath_LevelManager_CurrentLevel"] = "2" },
            Worse = static (player, won) =>
            {
                // No vehicle is moved, so the stars of the first run must still be there.
                player.Seconds(4);
                return won;
            },
        },
    ];

    /// <summary>
    /// Presses left and down in turn until the score is high enough, and returns the real score,
    /// since a merge can overshoot: from 16, a merge worth 8 gives 24, not 20.
    /// </summary>
    static object Score(Player player, int atLeast)
    {
        player.Update();
        var game = player.The<Game2048>();
        for (var stroke = 0; game.Board.score < atLeast; stroke++)
        {
            player.Seconds(0.5);
            player.Key(stroke % 2 == 0 ? Key.Left : Key.Down);
        }
        return game.Board.score;
    }

    static object FindFaces(Player player)
    {
        var game = player.The<RotatingCoinsControl>();
        do
        {
            // Each round has to start before a face can be picked, so the wait stands inside the
            // loop.
            player.Until(() => game.gamestartet);
            FindFaceTests.Pick(player, isRight: true);
        }
        while (game.matches < game.Line.levelmatches);
        // The value that Find must read under the unlock key of level 2.
        return 1;
    }

    static object Feed(Player player)
    {
        player.Seconds(0.5);
        var robot = new PicnicRobot(player, 0.4);
        player.Tap(player.Object("Play"));
        robot.PlayLevel();
        return true;
    }

    /// <summary>
    /// Wins the level at which the game stands. The result fits the row's preset only: level 24 is
    /// won, so 25 is unlocked. Worse plays through here too but drops the result.
    /// </summary>
    static object Shoot(Player player)
    {
        player.Seconds(1);
        RotatorTests.Start(player);
        RotatorTests.Win(player);
        return 25;
    }

    static object Draw(Player player)
    {
        var game = ConnectDotsTests.Enter(player);
        ConnectDotsTests.Draw(player, game.currentShape.Figure.Path);
        // Three stars, because the figure is drawn as soon as the level is entered.
        return 3;
    }

    static object Clear(Player player)
    {
        PairsTests.Clear(player, PairsTests.Begin(player, "2x3"));
        // A 2x3 board has six cards, so three pairs and no fewer than three tries.
        return 3;
    }

    static object DriveOut(Player player)
    {
        player.Seconds(3.2);
        new RobotHand(player).Begin();
        // The robot hand makes the moves while this waits for the grid to report the end. Find
        // asks only whether there are any stars, hence the plain true.
        player.Until(static () => Grid.Instance.state == STATE.Finished, atMost: 60);
        return true;
    }
}
