/*
 * Plays the boat and car races through a simulated player and checks stages, difficulty, rivals,
 * borders, pickups, the countdown and the way out. Begin opens a scene at a chosen stage and
 * difficulty and taps Start; Race goes on until the countdown has released the boat, so tests that
 * use it can steer or measure at once. From there a test presses keys, taps, or moves objects
 * directly, lets simulated time pass and reads the components. Approach brings the boat up to a
 * pickup at speed. The player is disposed at the end of each test, so nothing is carried over in
 * it.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Racing.Karts;
using Playhouse.Stage.Play;
using Playhouse.Stage.Racing;

namespace Playhouse.Tests.Games.Racing;

public sealed class RaceTests
{
    /// <summary>Nearly every time; three attempts keep luck out of it.</summary>
    [Theory]
    [InlineData("Boat Race", false)]
    [InlineData("Boat Race", true)]
    [InlineData("Car Race", false)]
    public void Who_steers_late_and_roughly_wins_the_first_stage_on_the_easiest_setting(string scene, bool byMouse)
    {
        // The attempt number doubles as the seed, so a lost race is followed by one with other
        // chances. The first win is checked to the end and returns; only three losses reach
        // Assert.Fail.
        for (var attempt = 1; attempt <= 3; attempt++)
        {
            using var player = Begin(scene, seed: attempt);
            var race = player.The<CircuitManager>();
            new KartRobot(player, byMouse).Race(atMost: 200);
            player.Seconds(4);
            if (!race.HasWon) continue;
            Assert.Equal("You Win", race.countDown.Text);
            // The way on differs: by mouse the picture shown after a win is tapped, in the boat
            // race by keys the "Next level" dialogue is confirmed, and the car race gets no input,
            // so it has to go on by itself.
            if (byMouse)
            {
                player.Tap(player.Object("After a win"));
            }
            else if (scene == "Boat Race")
            {
                player.Until(() => player.Run.Scenes.Find("Next level") != null, 8);
                player.Seconds(0.7);
                player.Tap(player.Object("Next level").Child("Go"));
            }
            player.Until(() => race.player.startRace, 14);
            // Begin started at stage 1, so both the running stage and the stored one must have
            // moved up by exactly one.
            Assert.Equal((2, 2), (race.stageNumber, player.Run.Prefs.GetInt(CircuitManager.LastLevelPlayed)));
            Assert.Empty(player.Run.Log.Errors);
            return;
        }
        Assert.Fail("It lost every time.");
    }

    [Theory]
    [InlineData(Child.Habit.Taps)]
    [InlineData(Child.Habit.Idle)]
    public void No_child_comes_in_last_on_the_easiest_setting(Child.Habit habit)
    {
        using var player = Race();
        var race = player.The<CircuitManager>();
        new Child(player, habit).Begin();
        // startRace turns true when the countdown ends and false again when this kart has
        // finished, so waiting for false means waiting for the finish.
        player.Until(() => !race.player.startRace, 120);
        // Places 1 to 5 pass, so a sixth place fails the test.
        Assert.InRange(race.EndPlace, 1, 5);
        player.Updates(2);
        Assert.StartsWith($"Place:\n{race.EndPlace}", race.placeText.Text);
    }

    [Fact]
    public void A_short_tap_is_a_turn_that_can_be_seen()
    {
        using var player = Race();
        var boat = player.The<ExamplePlayerController>().Object;
        player.Seconds(2);
        // A turn to the left lowers Turn.Y and one to the right raises it. The first check
        // therefore subtracts the new value from the old, and the second, for a tap on the right
        // half of the water, does the opposite.
        var before = boat.Turn.Y;
        player.Tap(player.Object("Left"));
        player.Seconds(1);
        Assert.InRange(before - boat.Turn.Y, 6, 15);
        before = boat.Turn.Y;
        player.Tap(0.7f, 0.4f); // the water
        player.Seconds(1);
        Assert.InRange(boat.Turn.Y - before, 6, 15);
    }

    [Theory]
    [InlineData(40, "Left")]
    [InlineData(-40, "Right")]
    public void Who_has_not_steered_yet_is_shown_the_button_that_leads_back_on_course(float astray, string button)
    {
        using var player = Race();
        // Adding 40 degrees to the direction of the course points the boat too far to the right,
        // so the hand has to show "Left"; with -40 it is the other way round.
        var (boat, start) = (player.The<ExamplePlayerController>().Object, player.The<Land>().Course.At(20));
        (boat.Position, boat.Turn) = (start.Place, new(0, start.Turn + astray, 0));
        player.Until(() => player.Run.Scenes.All<PointingHand>().Exists(hand => hand.Target?.Name == button), atMost: 2, $"a hand on \"{button}\"");
    }

    [Fact]
    public void The_same_driver_loses_on_the_hardest_setting_and_may_try_again()
    {
        // Begin is not used here because the difficulty is to be chosen by its button, as a player
        // would do it.
        using var player = new Player("Boat Race", new() { Seed = 4 }); // with some others it is lucky
        player.Seconds(0.7);
        player.Tap(player.Object("Difficulty 2"));
        player.Tap(player.Object("Start"));
        var race = player.The<CircuitManager>();
        new KartRobot(player).Race(atMost: 200);
        player.Until(() => player.Run.Scenes.Find("Restart") != null, 12);
        player.Seconds(0.7);
        player.Tap(player.Object("Restart").Child("Go"));
        // A loss and a new try must leave the running and the stored stage at 1, where a win would
        // have taken both to 2.
        Assert.Equal((1, 1), (race.stageNumber, player.Run.Prefs.GetInt(CircuitManager.LastLevelPlayed)));
        player.Until(() => race.player.startRace, 8);
    }

    [Theory]
    [InlineData("Boat Race", 1, 0)]
    [InlineData("Boat Race", 15, 2)]
    [InlineData("Boat Race", 30, 1)]
    [InlineData("Car Race", 30, 0)]
    public void Rivals_find_their_way_alone(string scene, int stage, int difficulty)
    {
        using var player = Begin(scene, stage, difficulty);
        var race = player.The<CircuitManager>();
        // Without this component the player's boat is not driven, so the rivals have to finish
        // without its help, and its own race must still be open when the last of them is in.
        race.player.Get<DrivesByItself>().Enabled = false;
        player.Until(() => race.player.startRace, 8);
        // The limit grows with the laps: one lap may take 170 seconds, four laps 680.
        player.Until(() => race.ais.All(static ai => !ai.startRace), 170 * race.totalLapsToWin, "the last rival");
        Assert.True(race.player.startRace);
    }

    [Fact]
    public void A_kart_reaches_its_top_speed_within_two_seconds_and_reverses_at_a_fifth_of_it()
    {
        using var player = Race();
        var kart = player.The<ExamplePlayerController>().kart;
        player.Run.Input.PressKey(Key.Up);
        player.Seconds(2);
        Assert.InRange(kart.MPH, 28, 30.5f);
        // Up has to be let go first, or both keys would act together. The four seconds cover
        // braking from about 30 as well as gaining speed backwards, where MPH is negative; a fifth
        // of 30 is 6.
        player.Run.Input.ReleaseAll();
        player.Run.Input.PressKey(Key.Down);
        player.Seconds(4);
        Assert.InRange(kart.MPH, -6.5f, -4);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(55)]
    [InlineData(90)]
    public void No_kart_passes_a_border_however_fast_it_comes(float angle)
    {
        using var player = Race();
        var course = Course.Read("bay");
        var driver = player.The<ExamplePlayerController>();
        // Samples the whole course at 10, 57, 104 and so on, since the border could hold in one
        // bend and fail in another.
        for (var along = 10; along < course.Length; along += 47)
        {
            foreach (var side in new[] { -1, 1 })
            {
                // The kart starts 5 units from the middle and its nose is turned towards the
                // border on that same side: 20 degrees only grazes it, 90 hits it head on.
                var (place, turn) = course.At(along, side * 5);
                (driver.Object.Position, driver.Object.Turn) = (place + new Vector3(0, 0.1f, 0), new(0, turn + side * angle, 0));
                // Must follow the new Turn, because Forward is derived from it.
                driver.Get<Body>().Velocity = driver.Object.Forward * 21;
                player.Seconds(0.6);
                // Height is dropped so that a kart that bounces is not measured as farther from
                // the middle than it is.
                var at = driver.Object.WorldPosition with { Y = 0 };
                var away = Vector3.Distance(course.At(course.Along(at)).Place, at);
                Assert.True(away < course.Width / 2, $"{away} units from the middle at {along}, {side}");
            }
        }
    }

    [Theory]
    [InlineData(4, 0, 1)]
    [InlineData(3, -4, 1)]
    [InlineData(0, -5, 0)]
    public void A_rival_is_seen_beside_the_player_and_covers_nothing_behind_it(float aside, float ahead, float opacity)
    {
        using var player = Race();
        var (boat, rival) = (player.The<ExamplePlayerController>().Object, player.Object("Rival 1"));
        // The rival is put back before every update, since it drives on by itself; thirty updates
        // give its opacity time to settle. At 4 units aside it stays opaque, at 5 units straight
        // behind the boat it must be invisible.
        for (var i = 0; i < 30; i++)
        {
            rival.Position = boat.PointToWorld(new(aside, 0, ahead));
            player.Update();
        }
        Assert.All(rival.Child("Body").AllBelow<SolidVisual>(), part => Assert.Equal(opacity, part.Tint.A));
    }

    [Fact]
    public void A_bomb_spins_the_boat_for_three_seconds_and_is_back_after_ten()
    {
        using var player = Race(stage: 30);
        var (driver, bomb) = (player.The<ExamplePlayerController>(), player.The<CircuitBomb>().Object);
        Approach(player, bomb);
        // All times below count from this hit: still spinning at 2.9 seconds, free at 3.1, the
        // bomb still gone at 9.8 and back at 10.2.
        player.Until(() => driver.offRoadCollided, 2);
        Assert.False(bomb.Active);
        player.Seconds(2.9);
        Assert.True(driver.offRoadCollided);
        player.Seconds(0.2);
        Assert.False(driver.offRoadCollided);
        player.Seconds(6.7);
        Assert.False(bomb.Active);
        player.Seconds(0.4);
        Assert.True(bomb.Active);
    }

    [Fact]
    public void Whoever_is_stuck_at_the_border_is_put_back_on_the_course()
    {
        using var player = Race();
        var (driver, race) = (player.The<ExamplePlayerController>(), player.The<CircuitManager>());
        // Off the middle and turned by 90 degrees, the boat faces the border. No key is pressed,
        // so only the game can bring it to the next checkpoint.
        var (place, turn) = Course.Read("bay").At(30, 5);
        (driver.Object.Position, driver.Object.Turn) = (place, new(0, turn + 90, 0));
        player.Until(() => Vector3.Distance(driver.Object.WorldPosition, race.GetNextCheckPointPos()) < 3, 8);
    }

    [Fact]
    public void Whoever_drives_back_is_turned_round()
    {
        using var player = Race();
        var (boat, course) = (player.The<ExamplePlayerController>().Object, player.The<Land>().Course);
        (boat.Position, boat.Turn) = (course.At(20).Place, new(0, course.At(20).Turn + 180, 0));
        player.Seconds(12);
        // The boat began at 20 facing backwards; being at 20 or beyond after twelve seconds shows
        // that it was turned and went on.
        Assert.InRange(course.Along(boat.Position), 20, 200);
    }

    [Fact]
    public void Pickups_act_on_who_takes_them_and_come_back()
    {
        using var player = Race();
        var driver = player.The<ExamplePlayerController>();
        var (boost, jump) = (player.The<SpeedBoostItem>().Object, player.The<JumpItem>().Object);
        Approach(player, boost);
        player.Until(() => !boost.Active, 2);
        player.Seconds(1);
        // Full speed without a boost ends at about 30, so more than 36 can only come from the
        // pickup.
        Assert.True(driver.kart.MPH > 36, $"{driver.kart.MPH}");
        Approach(player, jump);
        player.Until(() => !jump.Active, 2);
        player.Until(() => driver.Object.WorldPosition.Y > 0.8f, 1);
        player.Until(() => boost.Active && jump.Active, 12);
        var oil = player.Run.Scenes.All<OilSlickItem>().First().Object;
        Approach(player, oil);
        player.Until(() => driver.offRoadCollided, 2, "oil takes the steering away");
        Assert.False(oil.Active);
        // Oil takes the steering away for about one second, much shorter than the bomb's three.
        player.Seconds(1.1);
        Assert.False(driver.offRoadCollided);
    }

    [Fact]
    public void Stages_stay_within_what_was_reached_and_what_there_is()
    {
        // 77 lies beyond the last stage, so the game has to open at 30 and stay there when asked
        // for more.
        using var player = new Player("Boat Race", new() { Preferences = { [CircuitManager.LastLevelPlayed] = "77" } });
        player.Seconds(0.7);
        var race = player.The<CircuitManager>();
        Assert.Equal(30, race.stageNumber);
        race.ChangeLevel(1);
        Assert.Equal(30, race.stageNumber);
        race.NextLevel();
        Assert.Equal(30, race.stageNumber);
        Assert.Equal("Laps:\n1/4", race.lapText.Text);
        // Far below the first stage, this has to stop at 1, so that NextLevel leads to 2. The
        // stored 77 must survive, as playing a lower stage does not take back what was reached.
        race.ChangeLevel(-40);
        race.NextLevel();
        Assert.Equal((2, 77), (race.stageNumber, player.Run.Prefs.GetInt(CircuitManager.LastLevelPlayed)));
        Assert.Equal("Laps:\n1/1", race.lapText.Text);
    }

    [Fact]
    public void A_second_start_begins_the_countdown_anew()
    {
        using var player = Begin("Boat Race");
        player.Seconds(3.5);
        var race = player.The<CircuitManager>();
        Assert.Equal("3", race.countDown.Text);
        // Had the first countdown gone on, the race would be running at the next check, 6.3
        // seconds after the first start. Only 2.8 seconds of the new one have passed there, and it
        // ends by 6.1.
        race.InitStage();
        player.Seconds(2.8);
        Assert.False(race.player.startRace);
        Assert.Equal("", race.countDown.Text);
        player.Seconds(3.3);
        Assert.Equal((true, "GO"), (race.player.startRace, race.countDown.Text));
    }

    [Fact]
    public void Escape_leads_from_the_race_to_the_menu_and_from_there_to_the_hub()
    {
        using var player = Race();
        player.Key(Key.Escape);
        player.Until(() => player.Run.Scenes.Find("Start") != null, 5);
        player.Key(Key.Escape);
        player.UntilScene("Page_Games");
    }

    [Fact]
    public void A_tablet_can_be_leaned()
    {
        using var player = Race();
        var driver = player.The<ExamplePlayerController>();
        player.Run.Input.Lean(0.5f);
        player.Updates(2);
        player.Tap(player.Object("Lean switch"));
        player.Updates(2);
        // Leaning replaces the steering buttons, and the brake button takes their place.
        Assert.True(driver.breakLeftButton.Active && !driver.leftSteeringButton.Active);
        Assert.InRange(driver.kart.Steering, 0.45f, 0.5f);
    }

    /// <summary>
    /// The stage goes in as a stored preference because the scene takes its stage from there; the
    /// difficulty is set after loading and before Start is tapped. The caller disposes the player.
    /// </summary>
    static Player Begin(string scene, int stage = 1, int difficulty = 0, int seed = 1)
    {
        var player = new Player(scene, new() { Seed = seed, Preferences = { [CircuitManager.LastLevelPlayed] = $"{stage}" } });
        player.Seconds(0.7);
        player.The<CircuitManager>().SetDifficulty(difficulty);
        player.Tap(player.Object("Start"));
        return player;
    }

    static Player Race(int stage = 1)
    {
        var player = Begin("Boat Race", stage);
        player.Until(() => player.The<ExamplePlayerController>().startRace, 8);
        return player;
    }

    /// <summary>On the course, some units before it, and under way.</summary>
    static void Approach(Player player, SceneObject target)
    {
        var (driver, course) = (player.The<ExamplePlayerController>(), player.The<Land>().Course);
        // The order matters: position and velocity both follow from Forward, which follows from
        // the turn. From 7 units away at a speed of 10 the boat arrives in about 0.7 seconds, well
        // within the two seconds that callers wait.
        driver.Object.Turn = new(0, course.At(course.Along(target.WorldPosition)).Turn, 0);
        driver.Object.Position = target.WorldPosition with { Y = 0.1f } - driver.Object.Forward * 7;
        driver.Get<Body>().Velocity = driver.Object.Forward * 10;
    }
}
