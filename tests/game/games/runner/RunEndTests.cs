/*
 * Follows a run from the crash or the won stage to whatever comes next: the offer to revive, the
 * sale of lives, gift, result, advertisement or next scene. Most tests bring about the end with
 * Crash, which returns once the offer is open, then use Press to tap buttons by their object names
 * and IsOpen to see which panel shows. Time matters throughout, as offers run out by themselves,
 * the pace is 0 in a pause, and a limit in Until is itself part of what is tested.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Runner;

public class RunEndTests
{
    /// <summary>
    /// A gift comes after a long run of 30 seconds or when one was collected; 10 seconds without
    /// any lead to the result.
    /// </summary>
    [Theory]
    [InlineData(10, 0, "Game Over")]
    [InlineData(30, 0, "Gift Panel")]
    [InlineData(10, 1, "Gift Panel")]
    public void A_run_ends_with_its_result_or_with_a_gift(float seconds, int gifts, string panel)
    {
        using var track = new Track();
        track.Run(40);
        Crash(track, seconds, gifts);
        // The whole metres must be stored by the time the offer to revive is open, not only with
        // the result.
        Assert.Equal((int)MyCharacter.MetersRun, track.Player.Run.Prefs.GetInt("HigherScore"));
        track.Player.Until(() => IsOpen(track, panel), 9, panel);
        Assert.False(IsOpen(track, "Revive Root"));
    }

    [Fact]
    public void Each_revival_costs_twice_as_many_lives()
    {
        using var track = new Track("KeyInHand 9", "CoinsInHand 600");
        // The price goes 1, 2, 4, so 9 lives become 8, 6 and 2.
        foreach (var left in new[] { 8, 6, 2 })
        {
            Crash(track);
            Press(track, "Revive");
            Assert.Equal(left, ShopData.KeyInHand);
            Assert.False(track.Baby.isGameOver);
            Assert.True(track.Baby.Powers.isShiledStarted);
        }

        // Eight are wanted now: lives are for sale, and nothing ends meanwhile.
        Crash(track);
        Press(track, "Revive");
        Assert.Equal((2, 0f), (ShopData.KeyInHand, track.Player.Run.Time.Pace));
        // One life for 100 coins makes 3, still short of 8, so closing and waiting 6 seconds must
        // change nothing.
        Press(track, "1 Lives");
        Press(track, "Close");
        track.Player.Seconds(6);
        Assert.True(IsOpen(track, "Lives") && track.Baby.isGameOver);
        Press(track, "7 Lives");
        // Seven more for the last 500 coins make 10, and the 8 wanted are taken at once, which
        // leaves 2. The baby is looked at only after the window is closed.
        Assert.Equal((2, 0), (ShopData.KeyInHand, ShopData.CoinsInHand));
        Press(track, "Close");
        Assert.False(track.Baby.isGameOver);
        Assert.Equal(1, track.Player.Run.Time.Pace);
    }

    [Theory]
    [InlineData(60, 1)]
    [InlineData(60, 3)]
    [InlineData(60, 5)]
    [InlineData(300, 1)]
    [InlineData(300, 3)]
    [InlineData(300, 5)]
    public void Soon_after_a_revival_the_police_are_gone_and_the_kerb_is_only_a_stumble(int metres, double choosesFor)
    {
        using var track = new Track();
        MyCharacter.MetersRun = metres;
        track.Put(1, 12);
        track.Run(20);
        track.Player.Until(() => IsOpen(track, "Revive Root"), 1.1, "the offer to revive");
        // The offer is left open for a while before the tap, as the time spent choosing must not
        // change how far the police fall back.
        track.Player.Seconds(choosesFor);
        track.Player.Tap(track.Player.Object("Revive"));
        track.Player.Until(() => !track.Baby.isGameOver, 1, "the revival");
        track.Player.Until(() => !track.Baby.Chase.isPoliceIsNear, 4, "the police far behind");
        track.Player.Seconds(3);
        // The first key leads from Left1 to Left and the second against the kerb, which must not
        // end the run once the police are far behind.
        for (var i = 0; i < 2; i++) track.Player.Key(Key.Left);
        Assert.False(track.Baby.isGameOver);
    }

    /// <summary>
    /// One life costs 100 coins and seven cost 500, so at a price of 8 the 7 lives with 100 coins
    /// are just enough, and with 99 they are not.
    /// </summary>
    [Theory]
    [InlineData(8, 0, true)]
    [InlineData(7, 99, false)]
    [InlineData(7, 100, true)]
    [InlineData(0, 599, false)] // seven for 500, and none for the rest
    [InlineData(0, 600, true)]
    public void The_heart_shines_only_when_lives_and_coins_reach_the_price(int lives, int coins, bool shines)
    {
        using var track = new Track($"KeyInHand {lives}", $"CoinsInHand {coins}");
        // Set before the crash, because the heart is judged on the offer that the crash opens.
        track.Player.Run.Scenes.GetAny<ReviewUI>().ReviewCount = 8;
        Crash(track);
        Assert.Equal(shines, track.Player.Object("Revive").Get<ClipPlayer>().Enabled);
    }

    /// <summary>
    /// Neither 44 coins, too few for a life, nor 100, enough for one, may keep the sale from
    /// opening.
    /// </summary>
    [Theory]
    [InlineData("CoinsInHand 44")]
    [InlineData("CoinsInHand 100")]
    public void Who_has_too_few_lives_is_offered_some(string coins)
    {
        using var track = new Track("KeyInHand 0", coins);
        Crash(track);
        Press(track, "Revive");
        track.Player.Updates(2);
        Assert.True(IsOpen(track, "Life Panel"));
    }

    [Theory]
    [InlineData("Life Panel", 0)]
    [InlineData("Life Panel", 100)]
    [InlineData("Gift Panel", 100)]
    public void A_child_that_taps_wildly_is_held_up_nowhere(string panel, int coins)
    {
        using var track = new Track("KeyInHand 0", $"CoinsInHand {coins}");
        Crash(track, gifts: 1);
        if (panel == "Life Panel") Press(track, "Revive");
        else track.Baby.End.Show(EndScreen.Gift);
        track.Player.Until(() => IsOpen(track, panel), 1, panel);
        // Nothing steers the child towards a way out, so the panel has to give way to random
        // touches or by itself within 12 seconds.
        new Child(track.Player, Child.Habit.Wild).Begin();
        track.Player.Until(() => !IsOpen(track, panel), 12, "the way on");
    }

    [Fact]
    public void Whoever_is_leaving_loses_no_lives_to_a_late_touch()
    {
        using var track = new Track("KeyInHand 9");
        Crash(track);
        Press(track, "Menu");
        track.Player.Updates(2);
        // Taps directly, without the half second that Press waits, so that the touch falls in the
        // moment between leaving and the next scene.
        track.Player.Tap(track.Player.Object("Revive"));
        track.Player.Updates(10);
        Assert.Equal((9, true), (ShopData.KeyInHand, track.Baby.isGameOver));
    }

    [Fact]
    public void Whoever_bought_too_few_lives_and_does_nothing_more_comes_to_the_result()
    {
        using var track = new Track("KeyInHand 0", "CoinsInHand 100");
        Crash(track);
        // At a price of 2 the 100 coins buy only one life, so the purchase cannot revive the baby.
        track.Player.The<ReviewUI>().ReviewCount = 2;
        Press(track, "Revive");
        Press(track, "1 Lives");
        track.Player.Updates(30);
        track.Player.Key(Key.Escape);
        track.Player.Until(() => IsOpen(track, "Game Over"), 7, "the result");
    }

    [Fact]
    public void A_paused_run_goes_on_after_a_countdown_that_another_pause_ends()
    {
        using var track = new Track();
        var player = track.Player;
        player.Key(Key.Escape);
        Press(track, "Resume");
        player.Seconds(0.7);
        // The stroke falls into the countdown while the pace is still 0, so it must not change the
        // lane.
        player.Drag(0.5f, 0.5f, 0.3f, 0.5f, 0.2);
        Assert.Equal((0, enumposition.Left1), (player.Run.Time.Pace, track.Baby.Running.CurrentPosition)); // strokes count when the run goes on
        player.Key(Key.Escape);
        // Longer than the 2.1 seconds in which a countdown must end, so one that had outlived the
        // second pause would show by a pace of 1.
        player.Seconds(4);
        Assert.Equal(0, player.Run.Time.Pace);
        Press(track, "Resume");
        player.Until(() => player.Run.Time.Pace == 1, 2.1, "the run");
    }

    [Theory]
    [InlineData(false, "Home", "Page_Dancing")]
    [InlineData(false, "Menu", "MainMenue")]
    [InlineData(true, "Menu", "MainMenue")]
    [InlineData(true, "Revive", "Game")]
    public void No_run_goes_on_behind_an_advertisement(bool crashed, string button, string scene)
    {
        using var track = new Track("VuverivUdaved_LastPage 2");
        var (player, ads) = (track.Player, new AdPlayer());
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        // Something for the baby to run into, should the run go on behind the advertisement.
        track.Put(1, 30);
        if (crashed) Crash(track);
        else player.Key(Key.Escape);
        Press(track, button);
        player.Until(() => ads.Requests.Count == 1, 3, "the advertisement");
        var metres = MyCharacter.MetersRun;
        // Far longer than any offer stays open by itself, so the metres, the scene and the offer
        // must all be held while no answer comes.
        player.Seconds(30);
        Assert.Equal((metres, "Game", crashed), (MyCharacter.MetersRun, player.Scene, IsOpen(track, "Revive Root")));
        Assert.False(IsOpen(track, "Gift Panel") || IsOpen(track, "Game Over"));
        ads.AnswersAtOnce = true; // the way to the hub asks once more
        ads.Answer();
        player.UntilScene(scene);
        Assert.Equal(0, player.Run.Log.ErrorCount);
        if (scene == "Game") Assert.False(track.Baby.isGameOver);
    }

    /// <summary>
    /// Winning stage 3 stores 4 and opens it, and the game goes on there. After 59, the last stage,
    /// 60 is stored but there is nothing to play, so the choice of levels comes instead.
    /// </summary>
    [Theory]
    [InlineData(3, "Game", 4)]
    [InlineData(59, "select level", 60)]
    public void Whoever_does_nothing_after_a_stage_goes_on(int won, string scene, int stored)
    {
        using var player = new Player("Game", new()
        {
            Width = 960, Height = 540, Preferences = { ["IsInfinity"] = "0", ["CityID"] = "1", ["CurrentLevelNo-C"] = won.ToString() },
        });
        player.Updates(20);
        var run = player.The<LevelManager>();
        player.The<LoadMainScene>().proceedWithGameLoad();
        player.Updates(3);
        // Reports the touch of the finish directly instead of running the whole stage. The trigger
        // may still lie in a hidden part of the road, so inactive objects are searched too.
        player.The<MyCharacter>().Contacts.HandelOnCollistion(run.PreLoadLevels[^1].GetBelow<WinTrigger>(alsoInactive: true).Get<Collider>(), false);
        Assert.Equal((stored, 1), (player.Run.Prefs.GetInt("CurrentLevelNo-C"), player.Run.Prefs.GetInt($"Level-C{stored}")));
        player.The<MyCharacter>().End.Show(EndScreen.GameWin);
        player.Updates(3);
        player.Seconds(9);
        // The scene must still stand after 9 seconds and be left within the next 8, which gives
        // the result its time on the screen.
        Assert.False(run.Removed);
        player.Until(() => run.Removed, 8, "the next scene");
        player.UntilScene(scene);
        player.Seconds(0.5);
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    [Fact]
    public void Whoever_has_just_stumbled_walks_into_the_house_all_the_same()
    {
        using var player = new Player("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = "0" } });
        player.Updates(20);
        player.The<LoadMainScene>().proceedWithGameLoad();
        var baby = player.The<MyCharacter>();
        player.Seconds(2);
        // Brings the chase near, as a stumble does, just before the stage is won.
        baby.Chase.Approach();
        player.Seconds(0.5);
        baby.Contacts.HandelOnCollistion(player.The<LevelManager>().PreLoadLevels[^1].GetBelow<WinTrigger>(alsoInactive: true).Get<Collider>(), false);
        // Looks after each of the 120 updates, as the figure might vanish for a moment and be back
        // at the end.
        for (var i = 0; i < 120; i++)
        {
            player.Update();
            Assert.True(baby.Am.Object.Active);
        }
    }

    [Fact]
    public void A_stage_ends_even_when_nobody_enters_the_house()
    {
        using var player = new Player("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = "0" } });
        player.Updates(20);
        player.The<LoadMainScene>().proceedWithGameLoad();
        // In this state the baby does not walk in, so the house, opened by hand below, has to
        // finish the stage alone.
        player.The<MyCharacter>().State = RunState.Crashed;
        var house = player.The<LevelManager>().PreLoadLevels[^1];
        house.Active = true;
        house.GetBelow<EndAnimationEvents>().House!.Trigger("Open");
        player.Until(() => !player.Run.Scenes.GetAny<MyCharacter>().Object.Active, 17, "the closed door");
    }

    /// <summary>
    /// Ends the run without an obstacle. The start time is set back so that the run seems to have
    /// lasted the given seconds, and both values have to be set before CallGameOver begins, since
    /// it leads on to the result or the gift. The offer to revive is open on return.
    /// </summary>
    static void Crash(Track track, float seconds = 10, int gifts = 0)
    {
        track.Baby.gameStartTime = track.Player.Run.Time.Now - seconds;
        track.Baby.GiftCount = gifts;
        track.Baby.Begin(track.Baby.CallGameOver(null, false));
        track.Player.Until(() => IsOpen(track, "Revive Root"), 1.1, "the offer to revive");
    }

    /// <summary>
    /// False as well when there is no such object or when something above it is hidden.
    /// </summary>
    static bool IsOpen(Track track, string name) => track.Player.Run.Scenes.Find(name) is { ActiveInTree: true };

    /// <summary>
    /// Lets 30 updates, half a second, go by before the tap. That time also counts for an offer
    /// that is running out.
    /// </summary>
    static void Press(Track track, string name)
    {
        track.Player.Updates(30);
        track.Player.Tap(track.Player.Object(name));
    }
}
