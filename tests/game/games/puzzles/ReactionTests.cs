/*
 * Runs the picnic game in a simulated player and checks its levels, its attempts and its stored
 * data. Most tests start the ReactionGame scene, let time pass with Seconds or Until, tap objects
 * by name and read the result from the GameManager. The last one starts no scene and hands level
 * text straight to the reader. The limits in seconds are part of what is checked, and several
 * tests also fail on any logged error.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Puzzles.ReactionGame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;
using Playhouse.Stage.Puzzles;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Games.Puzzles;

public sealed class ReactionTests
{
    /// <summary>One with a small child's delay gets well into the first place, a quick one to the end.</summary>
    [Theory]
    [InlineData(1.2, 0, 5)]
    [InlineData(0.4, 0, 30)]
    public void A_robot_feeds_the_baby_through_the_levels(double delay, int first, int count)
    {
        using var player = new Player("ReactionGame", new() { Width = 960, Height = 540 });
        player.Seconds(0.5);
        var robot = new PicnicRobot(player, delay);
        var game = robot.Game;
        Assert.Equal(30, game.Levels.Count);
        player.Tap(player.Object("Play"));
        // Levels count from 0: with first 0 and count 5 the loop plays levels 0 to 4 and leaves
        // ActualLevel at 5.
        for (var level = first; level < first + count; level++)
        {
            player.Until(() => game.GameStatus == GameStatus.Playing, atMost: 9);
            Assert.Equal(level, game.ActualLevel);
            robot.PlayLevel();
            Assert.Equal(level + 1, game.ActualLevel);
        }
        // Holds for the second row alone, 0 + 30 = 30. ActualLevel is then one past the last
        // index, and Play must lead back to level 29.
        if (first + count == game.Levels.Count)
        {
            Assert.Equal(GameStatus.AllCleared, game.GameStatus);
            player.Until(() => game.GameStatus == GameStatus.Selecting, atMost: 8);
            player.Seconds(0.5);
            player.Tap(player.Object("Play"));
            Assert.Equal((GameStatus.Playing, 29), (game.GameStatus, game.ActualLevel));
        }
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [InlineData(Child.Habit.Taps)]
    [InlineData(Child.Habit.Late)]
    public void A_small_child_wins_the_first_picnic(Child.Habit habit)
    {
        for (var seed = 1; seed <= 3; seed++)
        {
            using var player = new Player("ReactionGame", new() { Width = 960, Height = 540 });
            player.Seconds(0.5);
            new Child(player, habit, seed).Begin();
            player.Until(() => player.The<GameManager>().ActualLevel > 0, atMost: 120, "a win");
        }
    }

    [Fact]
    public void A_miss_ends_the_attempt_and_the_level_returns_by_itself()
    {
        using var player = new Player("ReactionGame", new() { Width = 960, Height = 540 });
        player.Seconds(0.5);
        var game = player.The<GameManager>();
        player.Tap(player.Object("Level 2")); // locked
        Assert.Equal(GameStatus.Selecting, game.GameStatus);
        player.Tap(player.Object("Level 1"));
        player.Until(() => game.GameStatus == GameStatus.GameOver, atMost: 16);
        // Nobody taps after the level has started, so waiting alone loses it. After 6.9 seconds it
        // is still over and 0.2 seconds later it runs again, which pins the pause to about 7
        // seconds.
        player.Seconds(6.9);
        Assert.Equal(GameStatus.GameOver, game.GameStatus);
        player.Seconds(0.2);
        Assert.Equal((GameStatus.Playing, 0), (game.GameStatus, game.ActualLevel));
        player.Key(Key.Escape);
        // Nine seconds outlast that pause, so a restart still pending after Escape would show
        // here.
        player.Seconds(9);
        Assert.Equal((GameStatus.Selecting, "ReactionGame"), (game.GameStatus, player.Scene));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_next_attempt_waits_for_one_advertisement_behind_which_nothing_is_pressed()
    {
        using var player = new Player("ReactionGame", new() { Width = 960, Height = 540 });
        player.Seconds(0.5);
        var (game, ads) = (player.The<GameManager>(), new AdPlayer());
        // The scene's own advertisement object goes first, if there is one, so that the AdPlayer
        // placed next receives the requests.
        player.Run.Scenes.Find("ZelvoraVideoAds")?.RemoveNow();
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        game.StartLevel(0);
        Assert.Equal((GameStatus.Playing, 0), (game.GameStatus, ads.Requests.Count));
        // Forty seconds are far more than a lost attempt and its pause need, so only the
        // unanswered request still holds the game. Answer then starts the next attempt at once,
        // with no update in between.
        player.Seconds(40);
        Assert.Equal(GameStatus.GameOver, game.GameStatus);
        Assert.Equal(["instant"], ads.Requests);
        ads.Answer();
        Assert.Equal(GameStatus.Playing, game.GameStatus);

        player.Seconds(30);
        Assert.Equal(2, ads.Requests.Count);
        player.Tap(player.Object("Back"));
        Assert.Equal(GameStatus.GameOver, game.GameStatus);
        ads.Answer();
        Assert.Equal(GameStatus.Playing, game.GameStatus);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Stored_progress_colours_the_list()
    {
        // The numbers count from 0: button 0 is open without a key, 1 is unlocked, 2 is unlocked
        // but shown as current, 3 is cleared and 4 has no key and stays locked.
        Dictionary<string, string> stored = new()
        {
            ["ReactioNGame_IsUnlocked_Level_1"] = "1", ["ReactioNGame_IsUnlocked_Level_2"] = "1", ["ReactioNGame_IsCleared_Level_3"] = "1",
            ["ReactionLevel_ActualLevel"] = "2",
        };
        using var player = new Player("ReactionGame", new() { Preferences = stored });
        player.Seconds(0.3);
        Assert.Equal([LevelState.Open, LevelState.Open, LevelState.Current, LevelState.Cleared, LevelState.Locked],
            player.Run.Scenes.All<LevelButton>().OrderBy(static b => b.Level).Take(5).Select(static b => b.State));
        Assert.Equal(500, LevelListContainer.Width(100, 12));
    }

    [Fact]
    public void An_entry_that_cannot_be_played_is_left_out_and_named()
    {
        using var run = new Run(new());
        var pictures = new[] { "home", "back", "next", "play" }.Select(static name => Run.Current.Content.Get<Texture>("ui/" + name)).ToArray();
        // Entries are split at semicolons and their fields at underscores. In the first one "0,3"
        // picks pictures 0 and 3, 20 is the number of objects and 70 the percentage of right ones.
        // The second shows that an empty third field is accepted at 100 percent and that extra
        // fields are ignored.
        const string good = "2_0,3_1_20_70_1.5_0.5,1.2", more = "0_1__6_100_5_1,2_and_more";
        // In order: a picture index beyond the four, an index that is no number, a missing field,
        // zero objects, empty picture lists, a time that is NaN, and a spawn time without its
        // upper end.
        string[] bad = ["9_0_1_5_70_1_1,2", "0_0,x_1_5_70_1_1,2", "0_0_1_5_70_1", "0_0_1_0_70_1_1,2", "0___5_70_1_1,2", "0_0_1_5_70_NaN_1,2", "0_0_1_5_70_1_1"];
        var data = new LevelGeneratorData
        {
            StagesData = string.Join(';', [good, .. bad, more, ""]), RightObjects = pictures, WrongObjects = pictures, Bgs = pictures,
        };
        var levels = data.Read();
        Assert.Equal(2, levels.Count);
        Assert.Equal((20, 70f, 1.5f), (levels[0].NumberOfObjects, levels[0].RightObjectsPercentage, levels[0].AppearingTime));
        Assert.Equal((0.5f, 1.2f), (levels[0].MinMaxSpawnTime.From, levels[0].MinMaxSpawnTime.To));
        Assert.Equal([pictures[0], pictures[3]], levels[0].RightObject);
        // One error for each bad entry, so the empty piece after the last semicolon is skipped
        // silently.
        Assert.Equal(bad.Length, run.Log.Errors.Count);
    }
}
