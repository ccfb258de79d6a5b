/*
 * Plays the forest game through a scripted Player: feeding animals, streaks, losing, tips, changes
 * of lane and the reading of levels. Many tests start with Begin, put a bunny before the baby with
 * Meet and feed it with Throw, then compare score, streak and lane in FDGGameController.
 * Preferences given at the start decide which tips can still appear, and this matters because an
 * open tip stops the game's time. The order of spawning and the damaged levels are checked
 * directly on SpawnOrder and FDGLevel.
 */
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.ForestDefenseGame;
using Playhouse.Stage.Arcade;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Arcade;

public sealed class ForestTests
{
    const string Play = "Rovuzo Zazarere Play", Record = Play + "HighScore";
    /// <summary>
    /// Added to the key of digit 1 in Throw, so the carrot is key 1 and the fish key 2.
    /// </summary>
    const int Carrot = 0, Fish = 1;

    [Fact]
    public void A_robot_feeds_its_way_past_all_three_kings_to_the_level_that_never_ends()
    {
        // A fixed seed, so that the long way to level 11 is the same on each run.
        using var player = new Player(Play, new() { Seed = 3 });
        player.Updates(3);
        new ForestRobot(player, pause: 0.15).Reach(11, atMost: 500);
        var game = player.The<FDGGameController>();
        Assert.Equal(11, game.CurrentLevel);
        // Level 11 is the last; a further step up must leave it there.
        game.LevelUp();
        Assert.Equal(11, game.CurrentLevel);
        Assert.Empty(player.Run.Log.Errors);
        player.Key(Key.Escape);
        player.Key(Key.Escape); // who leaves keeps the record
        player.UntilScene("Page_Games");
        Assert.Equal(game.Score, player.Run.Prefs.GetFloat(Record));
    }

    [Fact]
    public void Only_its_own_food_feeds_an_animal_and_each_in_a_row_pays_more()
    {
        using var player = Begin();
        var game = player.The<FDGGameController>();
        // The sums after each bunny, which pay 10, 20 and 30: ten times the streak, which starts
        // at 1 and is 4 after the third.
        foreach (var points in new[] { 10, 30, 60 })
        {
            Meet(player, game, greedy: false);
            Throw(player, Carrot);
            Assert.Equal(points, game.Score);
        }
        Assert.Equal(4, game.Streak);

        // The greedy one needs two carrots. The first changes neither score nor streak, the fish
        // between them only breaks the streak, and the second carrot pays 10 again and makes the
        // fourth animal fed.
        var bunny = Meet(player, game, greedy: true);
        Throw(player, Carrot);
        Assert.Equal((60, 4), (game.Score, game.Streak));
        Throw(player, Fish);
        Assert.True(bunny != null);
        Assert.Equal((60, 1), (game.Score, game.Streak));
        Throw(player, Carrot);
        Assert.True(bunny == null);
        Assert.Equal((70, 2, 4), (game.Score, game.Streak, game.KillCount));

        // No animal is near, so the shot flies on to the hedge. That takes longer than a hit and
        // breaks the streak as wrong food does.
        Throw(player, Carrot, seconds: 2.5); // into the hedge
        Assert.Equal(1, game.Streak);
        Assert.Null(player.Run.Scenes.Find<FDGShot>());
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>In the baby's lane, or in another one where only the line behind the baby can stop it.</summary>
    [Theory]
    [InlineData(0f, 40, "Record")]
    [InlineData(2.8f, 10, "Loss")]
    public void An_animal_that_gets_through_ends_the_game_and_only_a_better_score_is_cheered(float lane, int score, string end)
    {
        // Tips stay on here because given preferences replace the one that turns them off. The two
        // for streak and miss are marked as shown, so the first tip to stop the game is the one
        // about losing.
        using var player = Begin(("StreakTip", "1"), ("MissTip", "1"), (Record, "15.5"));
        var game = player.The<FDGGameController>();
        game.ChangeScore(score);
        player.Seconds(2);
        // Puts the animal nearer than Meet does and into the lane of the case. At 2.8 it passes
        // beside the baby, who stands in the middle.
        Meet(player, game, greedy: false).Position = new(lane, 0, 2);
        player.Until(() => player.Run.Time.Pace == 0, atMost: 6, "the tip about losing");
        player.Seconds(0.3);
        player.Key(Key.Space); // closes the tip, and begins nothing anew
        player.Seconds(1.3);
        Assert.Null(player.Object("Hint").Get<PointingHand>().Target); // nobody can be fed any more
        // The page comes between about 1.3 and 1.9 seconds after the tip is closed.
        Assert.Null(player.Run.Scenes.Find("Game over"));
        player.Seconds(0.6);
        // 40 beats the old 15.5 and is stored, while 10 leaves 15.5 standing.
        Assert.Equal(Math.Max(score, 15.5f), player.Run.Prefs.GetFloat(Record), 0.01f);
        Assert.True(player.Object("Game over").Child(end).Active);
        Assert.Single(player.Object("Game over").Children, static part => part is { Active: true, Name: "Record" or "Loss" });
        player.Seconds(2);
        player.Tap(player.Object("Restart"));
        // Waits for the controller of the new game, known by its score of 0, as the old one has
        // points.
        player.Until(() => player.Run.Scenes.Find<FDGGameController>() is { Score: 0 });
        Assert.Equal((Play, 1f), (player.Scene, player.Run.Time.Pace));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Each_tip_shows_once_until_tips_are_asked_for_again()
    {
        using var player = new Player(Play);
        player.Until(() => player.Run.Scenes.Find<FDGPause>() != null, atMost: 3);
        // Now is the game's own time, which stands still while a tip is open; a second of the
        // player's waiting must not move it.
        var (game, waits) = (player.The<FDGGameController>(), player.Run.Time.Now);
        player.Seconds(1);
        Assert.Equal(waits, player.Run.Time.Now);
        player.Key(Key.Escape);
        game.ChangeStreak(1); // the first in a row needs no explanation
        Assert.Null(player.Run.Scenes.Find("One after the other(Clone)"));
        game.ChangeStreak(1); // and the second stops nobody
        Assert.NotNull(player.Run.Scenes.Find("One after the other(Clone)"));
        player.Seconds(2);
        Assert.Null(player.Run.Scenes.Find("One after the other(Clone)"));
        // Breaking the streak opens the tip about misses, and the next line a second one on top of
        // it.
        game.ResetStreak();
        game.Tips.Check(Tips.Lose); // both at once: the game goes on when the second has been closed
        Assert.Equal(2, player.Run.Scenes.All<FDGPause>().Count);
        player.Key(Key.Escape);
        Assert.Equal(0, player.Run.Time.Pace);
        player.Key(Key.Escape);
        Assert.Equal(1, player.Run.Time.Pace);
        // The same cause as before, but this tip has been shown, so nothing opens.
        game.ResetStreak();
        Assert.Null(player.Run.Scenes.Find<FDGPause>());

        player.Tap(player.Object("Pause"));
        player.Seconds(0.5);
        player.Tap(player.Object("Tips"));
        Assert.Equal((false, 0f), (game.Tips.AreOn, player.Run.Prefs.GetFloat(Tips.Wanted)));
        player.Seconds(1); // a trembling finger turns nothing twice
        player.Tap(player.Object("Tips"));
        // Turning tips on again also makes those already shown due once more, which the next reset
        // of the streak relies on.
        Assert.Equal((true, 1f), (game.Tips.AreOn, player.Run.Prefs.GetFloat(Tips.Wanted)));
        waits = player.Run.Time.Now;
        game.ResetStreak(); // the card lies over the pause page, and closing it ends no pause
        player.Key(Key.Escape);
        player.Seconds(1);
        Assert.Equal(waits, player.Run.Time.Now);
        player.Tap(player.Object("Resume"));
        player.Updates(3);
        // Back in the game another tip opens by itself, so the earlier ones really have been
        // forgotten.
        Assert.NotNull(player.Run.Scenes.Find<FDGPause>());
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Keys_buttons_and_strokes_change_the_lane()
    {
        using var player = Begin();
        var game = player.The<FDGGameController>();
        player.Run.Input.PressKey(Key.Left);
        player.Updates(4);
        Assert.Equal(0, game.CurrentLane);
        player.Run.Input.ReleaseAll();
        player.Seconds(0.2);
        player.Run.Input.PressKey(Key.Right);
        // The baby starts in the middle, went left to lane 0, and holding the key now leads
        // through lane 1 to lane 2.
        player.Updates(4);
        Assert.Equal(1, game.CurrentLane); // the next lane comes a tenth of a second later
        player.Updates(7);
        Assert.Equal(2, game.CurrentLane);
        player.Run.Input.ReleaseAll();
        player.Seconds(0.2);
        player.Drag(0.6f, 0.5f, 0.5f, 0.5f);
        Assert.Equal(1, game.CurrentLane);
        player.Seconds(0.2);
        // A hundredth of the screen is too short for a stroke; the tenth above was enough for one
        // lane.
        player.Drag(0.51f, 0.45f, 0.5f, 0.45f); // a tap that trembled
        Assert.Equal(1, game.CurrentLane);
        player.Tap(player.Object("Right"));
        player.Seconds(1);
        // Lanes 0, 1 and 2 lie at -2.8, 0 and 2.8, and the baby needs a moment to get there.
        Assert.Equal(2.8f, player.The<FDGPlayer>().Object.Position.X);
    }

    [Fact]
    public void A_finger_that_slides_off_the_button_which_ends_a_pause_changes_no_lane()
    {
        using var player = Begin();
        var lane = player.The<FDGGameController>().CurrentLane;
        player.Tap(player.Object("Pause"));
        player.Seconds(1);
        var (at, screen) = (player.Run.Interface.PlaceOf(player.Object("Resume")), player.Run.Screen);
        // Places on the interface count from the bottom in pixels, while Drag wants parts of the
        // screen counted from the top.
        var (x, y) = (at.X / screen.Width, 1 - at.Y / screen.Height);
        player.Drag(x, y, x + 0.2f, y);
        player.Seconds(0.5);
        Assert.Equal((false, lane), (player.Run.Time.Stands, player.The<FDGGameController>().CurrentLane));
        // The very same stroke without a pause does change the lane, which proves that the first
        // one was long enough and was left out on purpose.
        player.Drag(x, y, x + 0.2f, y);
        Assert.Equal(lane + 1, player.The<FDGGameController>().CurrentLane);
    }

    [Fact]
    public void A_tap_on_a_path_or_on_an_animal_leads_to_the_next_lane_on_the_way_there()
    {
        using var player = Begin();
        var game = player.The<FDGGameController>();
        Tap(new(-2.8f, 0, 4));
        Assert.Equal(0, game.CurrentLane);
        Tap(new(2.8f, 0, 6));
        Assert.Equal(1, game.CurrentLane);
        // One tap leads only one lane further, so the far path takes a second one.
        Tap(new(2.8f, 0, 6));
        Assert.Equal(2, game.CurrentLane);
        Tap(new(-8, 0, 4)); // beside all paths
        Assert.Equal(2, game.CurrentLane);
        var bunny = Meet(player, game, greedy: false);
        // Aims one unit above the ground, at the body and not at the path below it. The bunny is
        // in the middle, so the way leads from lane 2 to 1.
        Tap(bunny.Position + Vector3.UnitY);
        Assert.Equal(1, game.CurrentLane);
        Assert.Empty(player.Run.Log.Errors);

        void Tap(Vector3 place)
        {
            var at = player.Run.Graphics.MainCamera!.WorldToScreen(place);
            player.Tap(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
            player.Seconds(0.2);
        }
    }

    [Fact]
    public void Lanes_take_turns_and_kinds_come_as_often_as_their_weight_says()
    {
        var (often, seldom) = (new SceneObject("often"), new SceneObject("seldom"));
        // Without a weight a kind counts 1, so 3 to 1 should give about 2250 of 3000, and a weight
        // of 0 must never come up.
        var order = new SpawnOrder([new(often, 3), new(seldom), new(new("never"), 0)], [-1, 0, 1], new(5));
        var came = Enumerable.Range(0, 3000).Select(_ => order.Next()).ToList();
        // Each three in a row use every lane once, in whatever order.
        Assert.All(came.Chunk(3), static cycle => Assert.Equal([-1, 0, 1], cycle.Select(static next => next.Lane).Order()));
        Assert.InRange(came.Count(next => next.Kind == often), 2150, 2350);
        Assert.Equal(3000, came.Count(next => next.Kind == often || next.Kind == seldom));
    }

    [Theory]
    [InlineData("")]
    [InlineData("HILL, 0, 1, 2")]
    [InlineData("HILL, 8, NaN, 2")]
    [InlineData("HILL, 8, 1, 2, giraffe")]
    public void A_damaged_level_is_reported_and_becomes_a_plain_one(string line)
    {
        using var player = new Player(Play);
        // No kinds are known here, so the name in the last case cannot be found. Each damaged line
        // must still give one playable level and exactly one logged error that quotes it.
        var level = FDGLevel.Read(line, new Dictionary<string, SceneObject>()).Single();
        Assert.Equal(("LEVEL 1", 10, null), (level.levelName, level.enemyCount, level.enemyBoss));
        Assert.Contains(line, player.Run.Log.Errors.Single().ToString());
    }

    /// <summary>Without tips and past the first seconds.</summary>
    static Player Begin(params (string Key, string Value)[] more)
    {
        var settings = new PlaySettings { Preferences = { [Tips.Start] = "1" } };
        // Given settings take the place of the default instead of adding to it: whoever passes any
        // gets tips unless they turn them off themselves.
        foreach (var (key, value) in more.Length > 0 ? more : [(Tips.Wanted, "0")]) settings.Preferences[key] = value;
        var player = new Player(Play, settings);
        player.Seconds(2);
        return player;
    }

    /// <summary>A bunny, a few steps before the baby.</summary>
    static SceneObject Meet(Player player, FDGGameController game, bool greedy)
    {
        // The first spawn is the plain bunny and the second the greedy one. The half turn makes it
        // face the baby.
        var bunny = game.Spawns[greedy ? 1 : 0].spawnObject.Copy(new Vector3(0, 0, 6), Quaternion.CreateFromYawPitchRoll(MathF.PI, 0, 0));
        player.Seconds(0.3);
        return bunny;
    }

    /// <summary>Those who come by themselves are sent away, so that only the bunny can be met.</summary>
    static void Throw(Player player, int food, double seconds = 0.6)
    {
        player.Key(Key.Digit1 + food);
        // Goes in steps of a tenth of a second so that newcomers are removed before they get near.
        // The bunny from Meet starts at 6 and is spared by the limit of 8.
        for (var left = seconds; left > 0; left -= 0.1)
        {
            foreach (var other in player.Run.Scenes.All<FDGEnemy>().Where(static enemy => enemy.Object.Position.Z > 8)) other.Object.RemoveNow();
            player.Seconds(0.1);
        }
    }
}
