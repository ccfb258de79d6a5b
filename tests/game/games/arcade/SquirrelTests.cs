/*
 * Plays the squirrel's endless run in its real scene, with a robot that follows the track and a
 * Child that taps badly in a chosen habit. The tests read the squirrel (Hopper here) for its
 * movement and the CanvasManager for points, hints and menus. A run begins with a touch, goes on
 * until isGameOver, and may then be continued with a life or started again after an advertisement.
 * Fall ends a run on purpose and waits for the menu, so it must come before any tap on the menu's
 * buttons.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.SquirrelTwist;
using Playhouse.Stage.Arcade;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;
using Hopper = Playhouse.Game.Games.Arcade.SquirrelTwist.Player;
using Player = Playhouse.Stage.Play.Player;

namespace Playhouse.Tests.Games.Arcade;

public sealed class SquirrelTests
{
    /// <summary>Also by a child who taps in the last moment.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1.2f)]
    public void A_robot_takes_200_turns(float late)
    {
        using var player = Open();
        new SquirrelRobot(player, late).Reach(200, atMost: 450);
        Assert.Equal(200, player.The<CanvasManager>().point);
        // After 200 turns there are still only about as many cubes as the track needs ahead; a
        // number that grew with the turns would leave the range.
        Assert.InRange(player.Run.Scenes.All<AnimationCube>().Count, 15, 21);
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>In the burrow nobody falls, but only hops onto a slat earn something.</summary>
    [Theory]
    [InlineData(Child.Habit.Wild)]
    [InlineData(Child.Habit.Holds)]
    public void Who_hops_about_wildly_runs_for_ten_seconds_and_may_go_on(Child.Habit habit)
    {
        using var player = Open();
        var (squirrel, page) = (player.The<Hopper>(), player.The<CanvasManager>());
        new Child(player, habit, 9).Begin();
        player.Until(() => squirrel.isStarted);
        // Counted from the moment the run starts, so this is just before the ten seconds are over.
        player.Seconds(9.9);
        Assert.False(squirrel.isGameOver);
        Assert.InRange(page.point, 0, 10);
        player.Until(() => squirrel.isGameOver, atMost: 60);
        page.OnCLickedContinueYES();
        player.Updates(2);
        // To go on, the squirrel is set back onto the last good cube: turned like it, and at most
        // one unit before it.
        Assert.Equal(squirrel.lastGoodCube!.Parent!.Turn.Z, squirrel.transformParent.Turn.Z, 2);
        Assert.InRange(squirrel.lastGoodCube.WorldPosition.Z - squirrel.Object.WorldPosition.Z, 0, 1);
    }

    [Fact]
    public void The_first_hand_shows_the_way_that_the_track_bends()
    {
        for (var seed = 1; seed <= 6; seed++)
        {
            using var player = new Player(SquirrelScene.Name, new() { Seed = seed });
            // Reaching 0 points only gets the run started, so the first hint is still to come.
            new SquirrelRobot(player).Reach(0, atMost: 10);
            var page = player.The<CanvasManager>();
            player.Until(() => page.Hint != null, atMost: 1);
            // The nearest cube that is turned at all is the first bend of the track.
            var bend = player.Run.Scenes.All<AnimationCube>().Select(static cube => cube.Object)
                .Where(static cube => cube.Turn.Z != 0).MinBy(static cube => cube.WorldPosition.Z)!;
            // The remainder brings the angle into the range from -180 to 180: a turn of 270
            // becomes -90 and asks for the left button, one of 90 for the right.
            Assert.Equal(MathF.IEEERemainder(bend.Turn.Z, 360) < 0 ? page.Page.LeftButton : page.Page.RightButton, page.Hint);
        }
    }

    /// <summary>A child that taps only every two seconds, and now and then on the wrong side.</summary>
    [Fact]
    public void Who_taps_late_mostly_earns_enough_to_go_on()
    {
        var points = new int[16];
        // Each run has its own player and writes only to its own place in the array, so the runs
        // need no lock.
        Parallel.For(0, points.Length, seed =>
        {
            using var player = new Player(SquirrelScene.Name, new() { Seed = seed + 1 });
            new Child(player, Child.Habit.Late, seed + 1).Begin();
            player.Until(() => player.The<Hopper>().isStarted);
            // Stops after 3600 updates at the latest, so a child that never falls cannot hold up
            // the test.
            for (var left = 60 * 60; left > 0 && !player.The<Hopper>().isGameOver; left--) player.Update();
            points[seed] = player.The<CanvasManager>().point;
        });
        Array.Sort(points);
        // The median of the sorted points: with 16 runs this is place 8, so at least half of them
        // earned more than three.
        Assert.True(points[points.Length / 2] > 3, string.Join(' ', points));
    }

    /// <summary>The menu is not there yet, but the child is.</summary>
    [Fact]
    public void A_touch_that_comes_too_early_makes_the_squirrel_hop_and_one_that_lasts_starts_the_run()
    {
        using var player = Open();
        var squirrel = player.The<Hopper>();
        player.Seconds(0.5);
        player.Tap(0.5f, 0.4f);
        player.Seconds(0.1);
        // The early tap makes it hop, but it must not start the run, not even three seconds later.
        Assert.True(squirrel.Sphere.Position.Y > Hopper.Rest);
        Assert.Null(player.The<CanvasManager>().Hint);
        player.Seconds(3);
        Assert.False(squirrel.isStarted);
        Assert.Contains(player.Run.Scenes.All<PointingHand>(), static hand => hand.Target != null);
        // This touch is not released: that it lasts is enough to start the run.
        player.Press(0.5f, 0.4f);
        player.Updates(2);
        Assert.True(squirrel.isStarted);
    }

    [Fact]
    public void A_run_goes_on_three_times_with_its_score_then_two_more_lives_are_to_be_had()
    {
        using var player = Open();
        var (page, squirrel) = (player.The<CanvasManager>(), player.The<Hopper>());
        // Continues at 3, 5 and 7 points with 3, 2 and 1 lives. Points are kept each time, and one
        // life is spent.
        for (var (lives, points) = (3, 3); lives > 0; lives--, points += 2)
        {
            new SquirrelRobot(player).Reach(points, atMost: 30);
            Fall(player);
            Assert.Equal((points, lives.ToString()), (page.point, page.Page.continueText.Text));
            player.Tap(player.Object("Yes"));
            player.Updates(2);
            Assert.Equal((lives - 1, false), (GameManager.GetPlayerLife(), squirrel.isStarted));
        }
        // No life is left now, so this fall leads to the final result, and 10 is both the last and
        // the best score.
        new SquirrelRobot(player).Reach(10, atMost: 30);
        Fall(player);
        Assert.Equal(("10", "10", true), (page.Page.lastScoreGameOver.Text, page.Page.bestScoreGameOver.Text, page.Page.Party.ActiveInTree));
        player.Tap(player.Object("ButtonFreeLife"));
        player.Seconds(1);
        Assert.Equal((2, "2"), (GameManager.GetPlayerLife(), page.Page.continueText.Text));
        // Turning down the lives just won must still lead to the last score.
        player.Tap(player.Object("No"));
        player.Seconds(1);
        Assert.NotNull(player.Run.Scenes.Find("LastScore"));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Playing_again_waits_for_one_advertisement()
    {
        using var player = Open();
        var ads = new AdPlayer();
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        new SquirrelRobot(player).Reach(1, atMost: 30);
        Fall(player); // with fewer than three points nobody offers to go on
        player.Tap(player.Object("ButtonRestart"));
        // The second tap must not ask again: Single fails if there are two requests. Until the
        // answer the old score of 1 stays.
        player.Tap(player.Object("ButtonRestart"));
        player.Seconds(20);
        Assert.Equal(("ordinary", 1), (ads.Requests.Single(), player.The<CanvasManager>().point));
        ads.Answer();
        player.Seconds(0.5);
        Assert.Equal(0, player.The<CanvasManager>().point);
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>Who has pressed the wrong button can take it back at once, and lands upright.</summary>
    [Fact]
    public void The_other_button_turns_it_back_in_its_flight_but_no_key_no_tremor_and_not_the_tap_that_starts_the_run()
    {
        using var player = Open();
        new SquirrelRobot(player).Reach(0, atMost: 10);
        var rig = player.The<Hopper>().transformParent;
        player.Updates(12);
        // The tap that started the run was itself on the screen, but it must not have turned the
        // track.
        Assert.Equal(0, rig.Turn.Z);
        player.Tap(player.Object("Right"));
        // Neither the key nor the second tap may add a turn to the one in progress, so the angle
        // stays below 45 a tenth of a second later.
        player.Key(Key.Right);
        player.Tap(player.Object("Right"));
        player.Seconds(0.1);
        Assert.InRange(rig.Turn.Z, 10, 44);
        // Comes while the squirrel is still in the air and takes the turn back, so it lands at
        // exactly 0.
        player.Tap(player.Object("Left"));
        player.Seconds(0.5);
        Assert.Equal((0, false), (rig.Turn.Z, player.The<Hopper>().isJumping));
    }

    static Player Open() => new(SquirrelScene.Name, new() { Width = 1280, Height = 720 });

    /// <summary>It runs on without a tap until there is no slat, and the menu has come.</summary>
    static void Fall(Player player)
    {
        player.Until(() => player.The<Hopper>().isGameOver);
        // The game is over before its menu can be tapped; this gives the menu time to come.
        player.Seconds(1.5);
    }
}
