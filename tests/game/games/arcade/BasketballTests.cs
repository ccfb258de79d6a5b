/*
 * Plays the basketball scene through a scripted Player and checks its score, clock, baby, hoop and
 * the course of a round. In tests with aimed throws the path is the same: load BasketGame_0, let
 * time run until StartGame is true, flick through a BasketRobot, then read GoalArea and
 * BasketballGUI. The rim test makes its own balls and follows each path by hand, and the milestone
 * test needs no scene at all. Time moves only when a test advances the player, so the waits
 * between steps are part of what is checked.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.BasketBallName;
using Playhouse.Game.Games.Arcade.Common;
using Playhouse.Stage.Arcade;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Arcade;

public sealed class BasketballTests
{
    [Fact]
    public void Straight_flicks_at_the_ring_score_ten_of_them_add_fourteen_seconds_and_a_slow_one_makes_the_baby_sad()
    {
        using var player = new Player("BasketGame_0", new() { Width = 1920, Height = 1080 });
        player.Until(() => player.The<BasketballGUI>().StartGame);
        var (game, goal, robot) = (player.The<BasketballGUI>(), player.The<GoalArea>(), new BasketRobot(player));
        // The clock check further down subtracts the seconds since this moment from 60, so it has
        // to be read right after StartGame turns true.
        var (began, joys) = (player.Run.Time.Now, new HashSet<string>());
        for (var basket = 1; basket <= 10; basket++)
        {
            if (basket == 10) player.Seconds(1.6); // until the lines of earlier baskets are gone
            // The values go 0.25, 0.30, 0.20 and round again, so the baskets do not hang on one
            // single speed; the slow flick below uses 1.4.
            robot.Flick(0.2 + 0.05 * (basket % 3));
            // Two waits instead of one, so that a failure tells whether the ball never came over
            // the ring or came there and did not score.
            player.Until(() => IsAboveTheRing(player), atMost: 2.5, $"ball {basket} above the ring");
            player.Until(() => goal.score == basket, atMost: 2.5, $"basket {basket}");
            player.Update();
            if (basket is 1 or 10) Assert.Equal(basket == 1 ? "Time Bonus +1" : "Time Bonus +5", game.bonusText.Text);
            player.Seconds(0.3);
            joys.Add(goal.BabyAnimator.State);
        }
        // The first basket shows +1 and the tenth +5, which leaves 8 of the 14 seconds for the
        // eight in between. If 20 seconds have passed since the start, the clock must show 54,
        // give or take 0.1.
        Assert.Equal(60 + 14 - (player.Run.Time.Now - began), game.time, 0.1);
        Assert.Empty(joys.Except([.. GoalArea.Joys, GuestBaby.Idle])); // a joy that is drawn twice in a row runs on to its end

        robot.Flick(1.4);
        player.Until(() => goal.BabyAnimator.State == GoalArea.Fail, atMost: 2.5, "a sad baby");
        Assert.Equal(10, goal.score);
        player.Seconds(2);
        Assert.Equal("star_ball", player.The<Shooter>().Ball!.Children[0].Name);
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>It has rolled onto its spot, and must not hop into the ground.</summary>
    [Fact]
    public void A_ball_hops_up_when_something_else_is_tapped_and_shrinks_under_a_finger()
    {
        using var player = new Player("BasketGame_0");
        var shooter = player.Run.Scenes.GetAny<Shooter>();
        player.Until(() => shooter.IsOn && shooter.state == ShotState.Ready);
        // The hop and the shrinking happen to the first child, while the ball itself marks the
        // spot. That is why the height is measured as the difference between the two.
        var (ball, look) = (shooter.Ball!, shooter.Ball!.Children[0]);
        var size = look.Scale.X;
        player.Tap(0.3f, 0.7f);
        player.Updates(4);
        Assert.InRange(look.WorldPosition.Y - ball.WorldPosition.Y, 0.2f, 0.4f);
        // Lets the hop end before the second tap is judged.
        player.Seconds(0.5);
        player.Tap(ball);
        // Compared with the size read at the beginning, so the check holds whatever scale the look
        // has.
        Assert.InRange(look.Scale.X, 0.6f * size, 0.9f * size);
    }

    [Fact]
    public void Something_new_keeps_coming()
    {
        // Keeps the points at which Passed rises above its value for one point less. The gaps grow
        // by one each time: from 2 it is 3 to 5, then 4 to 9, then 5 to 14.
        int[] changes = [.. Enumerable.Range(1, 300).Where(static points => Milestones.Passed(points) > Milestones.Passed(points - 1))];
        Assert.Equal([2, 5, 9, 14, 20, 27], changes[..6]);
        // The last change has to lie near the end of the 300 points, or the milestones would run
        // dry before a long round is over.
        Assert.InRange(changes[^1], 270, 300);
    }

    [Fact]
    public void The_hoop_stays_where_it_hangs_however_many_baskets_there_are()
    {
        using var player = new Player("BasketGame_0");
        player.Until(() => player.The<BasketballGUI>().StartGame);
        var (robot, ring) = (new BasketRobot(player), player.Object("ring"));
        for (var thrown = 0; thrown < 24; thrown++)
        {
            robot.Flick(0.3);
            // Waits 0, 1 or 2 seconds in turn; after a 0 the next ball is flicked while the last
            // one is still on its way.
            player.Seconds(thrown % 3); // some come right behind another
            Assert.True(Vector3.Distance(GoalArea.Ring, ring.WorldPosition) < 0.1f); // it trembles when it is hit
        }
        // The last balls need time to come down before 24 throws can have made 24 points.
        player.Seconds(2);
        Assert.Equal(24, player.The<GoalArea>().score);
    }

    [Fact]
    public void Rough_flicks_towards_the_ring_quick_or_slow_score_now_and_then()
    {
        using var player = new Player("BasketGame_0", new() { Width = 800, Height = 600 });
        player.Until(() => player.The<BasketballGUI>().StartGame);
        // The fixed seed gives the same forty flicks on each run, so the bounds of 10 and 32 judge
        // the game and not luck.
        var (random, goal, robot) = (new Random(5), player.The<GoalArea>(), new BasketRobot(player));
        // Enough time that the round cannot end among the forty throws.
        player.The<BasketballGUI>().time = 1000;
        // The numbers are drawn in the order speed, sideways, upwards. Changing that order or
        // adding a draw changes all later throws, and the score with them.
        for (var i = 0; i < 40; i++) robot.Flick(random.Between(0.12f, 0.9f), new(random.Between(-1, 1), random.Between(-0.6f, 0.6f)));
        player.Seconds(3);
        Assert.InRange(goal.score, 10, 32);
    }

    [Fact]
    public void A_round_ends_with_its_result_and_the_next_begins_afresh_also_after_leaving_in_the_middle()
    {
        using var player = new Player("BasketGame_0");
        var game = player.The<BasketballGUI>();
        player.Seconds(1.5);
        Assert.Equal(("Ready?", "60", false), (game.introText.Text, game.textShotPower.Text, game.StartGame));
        player.Tap(player.Object("Baby"));
        player.Until(() => GoalArea.Joys.Contains(player.The<GoalArea>().BabyAnimator.State), atMost: 0.5, "a baby that laughs");
        player.Until(() => game.introText.Text == "GO!");
        var robot = new BasketRobot(player);
        player.Run.Prefs.SetInt(BasketballGUI.HighScoreKey, 0);
        // The record is held in the preferences and in the running game, so both go to 0 for a
        // single basket to be a new one.
        game.highScore = 0;
        robot.Flick(0.25);
        player.Until(() => game.textScore.Text == "1");
        // Cuts the round short instead of playing out the minute.
        game.time = 0.05f;
        player.Until(() => game.introText.Text == "Time's Up");
        player.Seconds(5.6);
        Assert.Equal(("1", "1", "New Highscore!"), (game.finalScore.Text, game.finalHighScore.Text, game.newRecord.Text));
        Assert.True(game.party.ActiveInTree && game.confetti.ActiveInTree);

        player.Tap(player.Object("Again"));
        // The new round has its own BasketballGUI. Without waiting for it, the next line could
        // read StartGame from the round that has just ended.
        player.Until(() => player.The<BasketballGUI>() != game);
        player.Until(() => player.The<BasketballGUI>().StartGame);
        player.Seconds(2);
        player.Key(Key.Escape);
        player.UntilScene("Page_Games");
        player.Run.Scenes.Load("BasketGame_0");
        player.Seconds(2);
        Assert.Equal((false, 60, 0), (player.The<BasketballGUI>().StartGame, player.The<BasketballGUI>().time, player.The<GoalArea>().score));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void No_ball_in_a_thousand_passes_through_the_rim()
    {
        using var player = new Player("BasketGame_0");
        player.Seconds(1);
        var shooter = player.Run.Scenes.GetAny<Shooter>();
        var random = new Random(3);
        var balls = new List<(SceneObject Ball, Vector3 Last)>();
        var ended = 0;
        // Counts the balls that are gone, not those thrown, so the last ones are followed to their
        // end too.
        for (var thrown = 0; ended < 1000;)
        {
            if (thrown < 1000 && player.Run.Time.Frame % 6 == 0)
            {
                var from = GoalArea.Ring + new Vector3(random.Between(-1.6f, 1.6f), random.Between(1.5f, 3), random.Between(-1.6f, 1));
                // Copies the shooter's own ball and sets its speed directly, which brings it to
                // the rim from angles and at speeds that no flick is needed for.
                var ball = shooter.ball.Copy(from);
                ball.Get<Body>().Velocity = new(random.Between(-3, 3), random.Between(-9, 2), random.Between(-2, 4));
                ball.Get<ShotBall>().Fly();
                ball.Remove(1.5f);
                balls.Add((ball, from));
                thrown++;
            }
            player.Update();
            // Runs backwards because RemoveAt moves the later entries down by one.
            for (var i = balls.Count - 1; i >= 0; i--)
            {
                var (ball, last) = balls[i];
                if (ball.Removed)
                {
                    balls.RemoveAt(i);
                    ended++;
                    continue;
                }
                var now = ball.WorldPosition;
                // True when the ball was on one side of the ring's height before this update and
                // is on the other now, upwards or downwards.
                if (last.Y > GoalArea.Ring.Y != now.Y > GoalArea.Ring.Y)
                {
                    // Finds where the ball crossed that height between the two positions. From 0.2
                    // above to 0.3 below, the share is 0.4 of the way. The division cannot be by
                    // zero, as the two heights lie on different sides.
                    var at = Vector3.Lerp(last, now, (GoalArea.Ring.Y - last.Y) / (now.Y - last.Y)) - GoalArea.Ring;
                    // Zero would be right on the rim; a ball may pass well inside it or well
                    // outside, but not within 0.3 of it.
                    var fromRim = Math.Abs(new Vector2(at.X, at.Z).Length() - GoalHoop.Radius);
                    Assert.True(fromRim > 0.3f, $"a ball went through the rim, {fromRim} from its middle");
                }
                balls[i] = (ball, now);
            }
        }
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Who_does_not_throw_is_shown_a_throw_into_the_ring_until_the_time_is_up_and_then_nobody_celebrates()
    {
        using var player = new Player("BasketGame_0");
        player.Until(() => player.The<BasketballGUI>().StartGame);
        player.Seconds(2); // until the words of the start are gone
        // Reach is the way the hand strokes from where it is, so the sum of both is the end of the
        // stroke.
        player.Until(() => player.Run.Scenes.All<PointingHand>().Exists(static hand => hand.Target != null
            && Vector3.Distance(hand.Object.WorldPosition + hand.Reach, GoalArea.Ring) < 0.1f), atMost: 4, "a hand that strokes to the ring");

        var game = player.The<BasketballGUI>();
        game.time = 0;
        player.Seconds(0.5);
        Assert.Equal(("Time's Up", GoalArea.Fail), (game.introText.Text, game.goalArea.BabyAnimator.State));
        Assert.DoesNotContain(player.Run.Scenes.All<PointingHand>(), static hand => hand.Reach != Vector3.Zero);
        player.Until(() => game.gameOverPanel.Active);
        Assert.False(game.party.Active || game.confetti.Active);
    }

    /// <summary>
    /// Between 0.4 and 1 above the ring and less than 0.7 from its middle, seen from above.
    /// </summary>
    static bool IsAboveTheRing(Player player) => player.Run.Scenes.All<ShotBall>()
        .Exists(static ball => (ball.Object.WorldPosition - GoalArea.Ring) is { Y: > 0.4f and < 1 } way && new Vector2(way.X, way.Z).Length() < 0.7f);
}
