/*
 * Checks the first moments of the runner: the comic scene, the choice of mode and toy, the police,
 * the early toys and the hand that teaches strokes. Tests of the whole game use Open, which stores
 * the city and the mode as preferences before the scene loads. Tests that need an obstacle at a
 * known place use Track and put it there themselves. Time is stepped by the simulated player, so
 * limits in seconds mean game time.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Runner;

public class BeginningTests
{
    [Theory]
    [InlineData("0")]
    [InlineData("1")]
    [InlineData("2")]
    [InlineData("7")] // no city's
    public void Whoever_only_runs_has_a_toy_within_seconds(string city)
    {
        using var player = Open(city);
        var baby = player.The<MyCharacter>();
        // No key is pressed, so the toy has to lie where the child runs anyway; a magnet, a
        // shield, a jump ball or a motorcycle counts.
        player.Until(HasToy, 15, "a toy");

        bool HasToy() => baby.Powers is { isMagnetStarted: true } or { isShiledStarted: true } or { isJumpBallStart: true }
            || baby.Riding.Ride == Ride.Motorcycle;
    }

    [Theory]
    [InlineData("0", "0")]
    [InlineData("0", "2")]
    [InlineData("1", "1")]
    [InlineData("1", "-1")]
    public void Whoever_only_looks_on_runs_far(string endless, string city)
    {
        using var player = Open(city, endless);
        // Ends on either outcome, so that a crash is reported by the next check and not as a
        // time-out.
        player.Until(() => player.The<MyCharacter>().isGameOver || MyCharacter.MetersRun > 250, 40, "250 metres");
        Assert.False(player.The<MyCharacter>().isGameOver);
    }

    [Theory]
    [InlineData("0", "0")]
    [InlineData("1", "2")]
    public void Within_ten_seconds_a_hand_has_shown_the_way_to_coins_and_a_jump_and_then_it_shows_a_slide(string endless, string city)
    {
        using var player = Open(city, endless);
        player.Until(() => player.The<MyCharacter>().StartMovingFromIntro);
        // Counted from the end of the intro, so the ten seconds are time spent running.
        var from = player.Run.Time.Now;
        var shown = new Dictionary<enumSwiptType, double>();
        while (MyCharacter.MetersRun < 250)
        {
            player.Update();
            // TryAdd keeps the first time a stroke was shown; later showings do not change it.
            if (player.The<FirstStrokes>().Shown is { } stroke) shown.TryAdd(stroke, player.Run.Time.Now - from);
        }
        Assert.InRange(shown[enumSwiptType.Up], 0, 10);
        // One of the two sides is enough. A side that was never shown counts as 99, so if both are
        // missing the check fails.
        Assert.InRange(Math.Min(shown.GetValueOrDefault(enumSwiptType.left, 99), shown.GetValueOrDefault(enumSwiptType.Right, 99)), 0, 10);
        Assert.Contains(enumSwiptType.Down, shown);
    }

    [Fact]
    public void The_police_are_close_for_the_first_five_seconds()
    {
        using var player = Open("-1");
        var chase = player.The<MyCharacter>().Chase;
        player.Seconds(4.9);
        Assert.True(chase.isPoliceIsNear);
        player.Seconds(0.2);
        Assert.False(chase.isPoliceIsNear);
    }

    [Fact]
    public void A_choice_made_at_once_is_kept_and_the_run_begins_with_the_chase()
    {
        using var player = Open("0");
        player.Seconds(0.8);
        player.Tap(0.57f, 0.86f);
        Assert.Equal(2, player.Run.Prefs.GetInt("selectedGameMode"));
        // At 1.8 seconds the run must not have begun yet, although the choice is made; it has to
        // begin by 4.0.
        player.Seconds(1);
        Assert.False(player.The<MyCharacter>().StartMovingFromIntro);
        player.Until(() => player.The<MyCharacter>().StartMovingFromIntro, 2.2);
    }

    [Fact]
    public void The_toy_that_is_touched_sets_the_pace_of_this_very_run()
    {
        using var player = Open("0");
        var (baby, level) = (player.The<MyCharacter>(), player.The<LevelManager>());
        player.Seconds(0.5);
        var slow = baby.Running.CurrentSpeed;
        player.Tap(player.Object("runner/super_hero"));
        // The pace before the touch contains a factor of 0.8 and the toy brings 1.3: a speed of 8
        // would become 13.
        Assert.Equal(slow * 1.3f / 0.8f, baby.Running.CurrentSpeed, 0.01f);
        Assert.Equal(1.4f, level.obstaclesFactor);
    }

    [Fact]
    public void Strokes_in_the_comic_scene_do_nothing()
    {
        using var player = Open("0");
        player.Seconds(0.5);
        var baby = player.The<MyCharacter>();
        var lane = baby.Running.CurrentPosition;
        for (var i = 0; i < 6; i++) player.Drag(0.5f, 0.3f, 0.8f, 0.3f, 0.1);
        Assert.Equal((lane, false), (baby.Running.CurrentPosition, baby.isGameOver));
    }

    [Fact]
    public void Who_has_chosen_at_once_and_crashed_already_is_not_revived_when_the_comic_scene_would_end()
    {
        using var track = new Track();
        track.Put(1, 10);
        track.Run(20);
        // Makes sure that the crash came before the comic scene would have ended; otherwise the
        // loop below would prove nothing.
        Assert.True(track.Player.Run.Time.Now < track.Player.The<LoadMainScene>().WaitTime);
        // Six seconds, checked at every update, so that even a short revival would be noticed.
        for (var i = 0; i < 6 * 60; i++)
        {
            track.Player.Update();
            Assert.Equal(RunState.Crashed, track.Baby.State);
        }
    }

    [Fact]
    public void A_stroke_is_shown_in_every_run_until_the_child_has_made_it()
    {
        using var track = new Track("HigherScore 900");
        // In both runs the hand is shown and no stroke is made, so the second run must show it
        // again.
        for (var run = 0; run < 2; run++)
        {
            track.Put(1, 60, height: 1.2f);
            track.Player.Until(() => HandIsShown(track), 5, "the hand");
            track.Run(80);
            track.Player.Seconds(1.2);
            track.Baby.Review();
        }
        track.Player.Seconds(2);
        // Made with no hand in sight, this jump counts as the child's own, and the same obstacle
        // must no longer bring the hand.
        track.Player.Key(Key.Up);
        track.Player.Seconds(4);
        track.Put(1, 60, height: 1.2f);
        for (var i = 0; i < 240 && !track.Baby.isGameOver; i++)
        {
            track.Player.Update();
            Assert.False(HandIsShown(track));
        }
    }

    [Fact]
    public void Whoever_copies_the_hand_a_moment_after_it_has_gone_is_shown_again()
    {
        using var track = new Track();
        track.Put(1, 60, height: 1.2f);
        track.Player.Until(() => HandIsShown(track), 5, "the hand");
        track.Player.Seconds(0.8);
        // This jump follows the hand while it is shown, and the next comes only 0.3 seconds after
        // it has gone. Neither may count as learned, so the hand has to return at the next
        // obstacle.
        track.Player.Key(Key.Up);
        track.Player.Until(() => !HandIsShown(track), 3);
        track.Player.Seconds(0.3);
        track.Player.Key(Key.Up);
        track.Player.Seconds(2);
        track.Put(1, 60, height: 1.2f);
        track.Player.Until(() => HandIsShown(track), 5, "the hand, again");
    }

    static bool HandIsShown(Track track) => track.Player.Run.Scenes.Find("Pointing hand") != null;

    /// <summary>
    /// Both values are texts, as preferences are stored. Without a second argument the mode is "1";
    /// the caller disposes the player.
    /// </summary>
    static Player Open(string city, string endless = "1") =>
        new("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = endless, ["CityID"] = city } });
}
