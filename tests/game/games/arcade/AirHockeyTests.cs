/*
 * Plays the air hockey scene through fingers, keys and buttons and checks match, pause, paddles
 * and display. Begun gives most tests a running match, and Touch puts a numbered finger on a point
 * of the rink, whatever the window's shape. Tests change the input, let updates pass, then read
 * the state from the game and the positions from the table's Rink, whose paddle 0 plays on the
 * negative y side and paddle 1 on the positive. AdPlayer holds advertisements open where the match
 * has to wait for one.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;
using Playhouse.Stage.Arcade;
using Playhouse.Tests.Frame;
using Playhouse.Tests.Sight;
using static Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game;
using HockeyGame = Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game;
using Player = Playhouse.Stage.Play.Player;

namespace Playhouse.Tests.Games.Arcade;

public sealed class AirHockeyTests
{
    /// <summary>A child's finger beats the slowest opponent and loses against the fastest.</summary>
    [Theory]
    [InlineData(Mode.Easy, 1)]
    [InlineData(Mode.Insane, 2)]
    public void A_slow_and_careless_robot_beats_the_easy_opponent_and_loses_to_the_insane_one(Mode mode, int winner)
    {
        using var player = new Player("Air Hockey");
        player.Until(() => player.Run.Scenes.Find<GameTable>() != null);
        var game = player.The<HockeyGame>();
        game.gameMode = mode;
        // The mode is set before Init, which begins the match with it.
        player.The<GameTable>().Init();
        var robot = new HockeyRobot(player, speed: 9);
        // 36,000 updates are the limit; a match unfinished by then is still GameStarted and fails
        // the check below.
        for (var update = 0; game.gameState == State.GameStarted && update < 60 * 600; update++)
        {
            robot.Play();
            player.Update();
        }
        Assert.Equal((State.GameFinished, winner), (game.gameState, game.playerOneScore == 7 ? 1 : game.playerTwoScore == 7 ? 2 : 0));
        player.Release();
        player.Seconds(3);
        player.Tap(player.Object("Again"));
        player.Updates(3);
        Assert.Equal((State.GameStarted, mode, 0, 0), (game.gameState, game.gameMode, game.playerOneScore, game.playerTwoScore));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Pause_and_resume_keep_the_pucks_motion_and_the_back_key_begins_the_match_anew()
    {
        using var player = Begun();
        var (game, rink) = (player.The<HockeyGame>(), player.The<GameTable>().Rink);
        var robot = new HockeyRobot(player, 30);
        // The robot plays until its first hit, since a puck at rest would prove nothing about kept
        // motion.
        for (var update = 0; rink.Velocity == Vector2.Zero; update++)
        {
            robot.Play();
            player.Update();
        }
        player.Release();
        player.Update();
        player.Tap(player.Object("Pause"));
        var motion = (rink.Puck, rink.Velocity);
        Assert.Equal(State.GamePaused, game.gameState);
        player.Seconds(2);
        Assert.Equal(motion, (rink.Puck, rink.Velocity));

        player.Tap(player.Object("Resume"));
        player.Updates(2);
        Assert.Equal(State.GameStarted, game.gameState);
        // Two updates after resuming, the puck must have moved on a little, and 0.99 allows its
        // direction to turn by about 8 degrees.
        Assert.InRange(Vector2.Distance(motion.Puck, rink.Puck), 0.1f, 3);
        Assert.True(Vector2.Dot(Vector2.Normalize(motion.Velocity), Vector2.Normalize(rink.Velocity)) > 0.99f);

        // The score of 3 is a mark: the 0 after Escape proves a new match and not a resumed one.
        // Escape then goes on from match to menu and from menu to hub.
        game.playerTwoScore = 3;
        player.Minimise(5);
        player.Update();
        Assert.Equal(State.GamePaused, game.gameState);
        player.Key(Key.Escape);
        Assert.Equal((State.GameStarted, 0, Puck.FaceOff), (game.gameState, game.playerTwoScore, rink.Puck));
        player.Key(Key.Escape);
        Assert.Equal(State.MainMenu, game.gameState);
        player.Key(Key.Escape);
        player.UntilScene("Page_Games");
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void In_a_wide_window_the_table_lies_on_its_side_and_fingers_keys_and_buttons_still_find_their_way()
    {
        using var player = new Player("Air Hockey", new() { Width = 1600, Height = 900 });
        player.Seconds(3);
        var paddles = player.The<GameTable>().Rink.Paddles;
        var start = paddles[0];
        // Player one's end lies at the left of the 1600 wide picture, so the right key must push
        // the paddle along the rink's y axis, by 3 to 7 in 0.2 s.
        Assert.InRange(player.Object("Table Camera").Get<Camera>().WorldToScreen(new(start, 0)).X, 200, 500);
        player.Run.Input.PressKey(Key.Right);
        player.Seconds(0.2);
        player.Run.Input.ReleaseKey(Key.Right);
        Assert.InRange(paddles[0].Y, start.Y + 3, start.Y + 7);
        Touch(player, 1, new(-4, -9), isFirst: true);
        player.Updates(12);
        Assert.Equal(new(-4, -9), Rounded(paddles[0]));
        player.Run.Input.Release(1);
        player.Tap(player.Object("Pause"));
        player.Seconds(0.5);
        player.Tap(player.Object("Resume"));
        player.Updates(2);
        Assert.Equal(State.GameStarted, player.The<HockeyGame>().gameState);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Two_fingers_play_at_once_and_keep_their_paddles_when_the_other_is_lifted()
    {
        using var player = new Player("Air Hockey", new() { Preferences = { ["StartGDirectly"] = "1" } });
        player.Seconds(0.6);
        // The start flag is used up: it reads 0 again and, with the menu showing, has not started
        // a match.
        Assert.Equal((State.MainMenu, 0), (player.The<HockeyGame>().gameState, player.Run.Prefs.GetInt("StartGDirectly")));
        player.Tap(player.Object("2 Players"));
        player.Seconds(3);
        var paddles = player.The<GameTable>().Rink.Paddles;
        Touch(player, 1, new(-4, -9), isFirst: true);
        Touch(player, 2, new(3, 9), isFirst: true);
        player.Updates(12);
        Assert.Equal([new(-4, -9), new(3, 9)], paddles.Select(Rounded));

        player.Run.Input.Release(1);
        player.Update();
        // The finger points far outside, and the paddle stops at (-8, 14), the corner of its zone.
        Touch(player, 2, new(-30, 30));
        player.Updates(12);
        Assert.Equal([new(-4, -9), new(-8, 14)], paddles.Select(Rounded)); // it stays in its zone

        player.Run.Input.Release(2);
        player.Run.Input.PressKey(Key.Right);
        player.Seconds(0.3);
        // The key moves paddle 1 from -8 to at least -4 and leaves paddle 0 where its lifted
        // finger left it.
        Assert.InRange(paddles[1].X, -4, 8.41f);
        Assert.Equal(new(-4, -9), Rounded(paddles[0]));
    }

    [Fact]
    public void A_finger_lifted_during_the_pause_has_let_its_paddle_go()
    {
        using var player = Begun();
        var (game, table) = (player.The<HockeyGame>(), player.The<GameTable>());
        game.gameMode = Mode.TwoPlayers;
        table.Init();
        player.Seconds(1.5);
        Touch(player, 1, new(-4, -9), isFirst: true);
        Touch(player, 2, new(3, 9), isFirst: true);
        player.Updates(12);
        game.gameState = State.GamePaused;
        player.Updates(3);
        player.Run.Input.Release(2);
        player.Updates(3);
        game.gameState = State.GameStarted;
        player.Updates(3);

        // Finger 3 lands on paddle 0's side while finger 1 is still down, and paddle 0 follows it
        // to (6, -8); paddle 1 stays at (3, 9), where finger 2 left it.
        Touch(player, 3, new(5, -12), isFirst: true);
        player.Updates(3);
        Touch(player, 3, new(6, -8));
        player.Updates(12);
        Assert.Equal([new(6, -8), new(3, 9)], table.Rink.Paddles.Select(Rounded));
    }

    [Fact]
    public void No_clock_runs_behind_an_advertisement_at_the_start_and_at_resuming()
    {
        using var player = Begun();
        var (game, rink) = (player.The<HockeyGame>(), player.The<GameTable>().Rink);
        var adverts = AdPlayer.In(player);
        player.Tap(player.Object("Pause"));
        (rink.Velocity, rink.Puck) = (new(20, 5), Vector2.Zero);
        player.Tap(player.Object("Resume"));
        // The state already says GameStarted, yet for 30 s neither the speed nor the place of the
        // puck may change, because the advertisement is unanswered.
        player.Seconds(30);
        Assert.Equal((State.GameStarted, new Vector2(20, 5), Vector2.Zero), (game.gameState, rink.Velocity, rink.Puck));
        adverts.Answer();
        player.Updates(3);
        Assert.NotEqual(Vector2.Zero, rink.Puck);

        game.playerOneScore = 2;
        player.Tap(player.Object("Pause"));
        player.Key(Key.Escape);
        player.Seconds(30);
        // The new match waits for the answer as well: the old score stands until then, and
        // afterwards the puck is still being placed.
        Assert.Equal(2, game.playerOneScore);
        adverts.Answer();
        player.Updates(3);
        Assert.Equal((0, true), (game.playerOneScore, PlayerGate.IsPlacingPuck));
    }

    [Fact]
    public void The_score_stands_out_from_every_ice()
    {
        using var player = Begun();
        var game = player.The<HockeyGame>();
        foreach (var table in Enum.GetValues<TableType>())
        {
            game.SetTableType(table);
            player.Updates(2);
            var (ice, digit) = (player.Object("Ice").Get<Sprite>(), player.The<PlayerScoreView>().Get<Sprite>());
            var contrast = Eyes.Contrast(Eyes.Luminance(Eyes.Light(ice.Tint)), Eyes.Luminance(Eyes.Light(digit.Tint)));
            Assert.True(contrast >= 3, $"{table}: {contrast:0.0}");
        }
    }

    [Fact]
    public void Who_touches_nothing_is_shown_how_the_paddle_hits_the_puck()
    {
        using var player = Begun();
        var rink = player.The<GameTable>().Rink;
        // The hand starts at paddle 0 and its reach is longer than the distance to the puck, so
        // the stroke passes through it and does not stop short.
        player.Until(() => player.Run.Scenes.All<PointingHand>().Exists(hand => hand.Target != null
            && hand.Object.WorldPosition == new Vector3(rink.Paddles[0], 0)
            && hand.Reach.Length() > Vector2.Distance(rink.Paddles[0], rink.Puck)), atMost: 2.5, "a hand that strokes through the puck");
    }

    /// <summary>The middle of the table for the picture, whose camera has arrived by now.</summary>
    static void Touch(Player player, long hand, Vector2 place, bool isFirst = false)
    {
        var at = player.Object("Table Camera").Get<Camera>().WorldToScreen(new(place, 0));
        // At wants parts of the screen, with y counted from the other edge than in WorldToScreen:
        // 225 of 900 becomes 0.75.
        var point = player.Run.Screen.At(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
        if (isFirst) player.Run.Input.Press(hand, point);
        else player.Run.Input.Move(hand, point);
    }

    /// <summary>
    /// A paddle may rest a fraction away from the finger, so places are compared in whole units.
    /// </summary>
    static Vector2 Rounded(Vector2 place) => Vector2.Round(place);

    /// <summary>A match whose puck lies still and can be hit.</summary>
    static Player Begun()
    {
        // The caller disposes of the player; here it only waits out the 3 s before the puck can be
        // hit.
        var player = new Player("Air Hockey");
        player.Seconds(3);
        return player;
    }
}
