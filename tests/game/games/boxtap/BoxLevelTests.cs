/*
 * Plays levels of the box game and compares what the game's components then hold with expected
 * values: goal, seconds, lives, the things in the crate, stored stars and unlocked levels. Most
 * tests open a real level with Levels.Play and move it on through the player before they look. The
 * test of the cleared crate starts from an empty BoxField instead, and the one about awards asks
 * BoxGame.Rules without any player.
 */
using Playhouse.Game.Frame;
using Playhouse.Game.Games.BoxTap;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;

namespace Playhouse.Tests.Games.BoxTap;

public sealed class BoxLevelTests
{
    [Theory]
    [InlineData(1, 1, 30, 30, 10)]
    [InlineData(1, 3, 50, 30, 10)]
    [InlineData(2, 5, 250, 30, 7)]
    [InlineData(3, 11, 700, 60, 7)]
    [InlineData(8, 25, 800, 60, 3)]
    public void Goals_seconds_and_lives(int group, int level, int goal, int seconds, int lives)
    {
        using var player = Levels.Play(group, level);
        player.Update();
        var timer = player.The<winlost_csharp>();
        Assert.Equal((goal, seconds, lives), (timer.maxLevelScore, timer.levelTimer, player.The<killer_csharp>().lives));
    }

    [Theory]
    [InlineData(1, 1, 1, "pink yellow blue green", "HandLevel1")]
    [InlineData(1, 4, 0, "pink blue green Bomb", "HandLevel4")]
    [InlineData(1, 5, 0, "green MoreObjectsGenerator", "HandLevel5")]
    [InlineData(1, 6, 0, "Piramide Eater", "HandLevel6")]
    [InlineData(1, 8, 0, "Piramide Dynamite", "HandDynamite")]
    [InlineData(2, 1, 0, "pink blue green yellow orange Bomb", "")]
    [InlineData(2, 2, 0, "Piramide", "")]
    [InlineData(3, 12, 0, "Piramide", "")]
    public void Each_level_begins_with_its_own_things(int group, int level, int container, string things, string hand)
    {
        using var player = Levels.Play(group, level);
        player.Update();
        var chosen = player.Object("Container");
        Assert.Equal("PokeCrateContainer" + container, chosen.Tag);
        // The first child must be of a kind that Boxes knows, even where the level also holds
        // bombs or other things.
        Assert.NotNull(Boxes.KindIn(chosen.Children[0].Name));
        var words = things.Split(' ');
        var shown = chosen.Children.Where(static o => o.ActiveInTree).Select(static o => o.Name).ToArray();
        // Checked in both directions: no shown thing without a word in the row, and no word
        // without a shown thing. Contains is enough, because a name may have more to it, as in
        // "pink(Clone)".
        Assert.All(shown, name => Assert.Contains(words, name.Contains));
        Assert.All(words, word => Assert.Contains(shown, name => name.Contains(word)));
        // Without a hand that has a target the join gives an empty text, which the rows of groups
        // 2 and 3 expect. Two such hands would give two names and fail.
        Assert.Equal(hand, string.Join(' ', player.Run.Scenes.All<PointingHand>().Where(static h => h.Target != null).Select(static h => h.Object.Name)));
    }

    [Fact]
    public void Ten_boxes_are_worth_as_much_as_eleven() =>
        Assert.Equal([300, 500, 500], new[] { 9, 10, 11 }.Select(static count => BoxGame.Rules.AwardFor(count).Points));

    [Theory]
    [InlineData(1, 3), InlineData(1, 4), InlineData(1, 8), InlineData(1, 12), InlineData(2, 1), InlineData(8, 24)]
    public void Wild_taps_break_nothing(int group, int level)
    {
        using var player = Levels.Play(group, level);
        // The level is the seed, so a failure comes again with the same taps.
        var chance = new Random(level);
        for (var i = 0; i < 60 * 7; i++)
        {
            // The height runs from 0.15 to 1, which leaves out the strip at the edge.
            player.Tap(chance.NextSingle(), 0.15f + 0.85f * chance.NextSingle());
            player.Updates(4);
        }
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    [Fact]
    public void A_won_level_is_cleared_box_by_box_and_no_late_spill_undoes_it()
    {
        using var field = new BoxField();
        for (var i = 0; i < 3; i++) field.Add("pink", 2 * i - 2, 3);
        // The hand and the timer each keep a score, so both are set before the countdown is
        // forced.
        field.Hand.counterScore = field.Timer.counterScore = 250;
        field.Timer.forceCountdown = true;
        field.Player.Update();
        // These come after the level was decided and lie at x -5 to -12, outside the row of boxes.
        // The result must still be a win with 250 points.
        for (var i = 0; i < 8; i++) Special.Bomb().Copy(new(-5 - i, -1, 0));
        var container = field.Spawner.Object;
        field.Player.Seconds(1.1);
        Assert.Equal((true, 250), (LevelCompleted.instance!.success, LevelCompleted.instance.score));
        // Three boxes are left after 1.1 seconds, two after 1.6, one after 2.1 and none after 2.6.
        // Half a second later the crate itself is inactive.
        foreach (var left in new[] { 3, 2, 1, 0 })
        {
            Assert.Equal(left, container.Children.Count);
            field.Player.Seconds(0.5);
        }
        Assert.False(container.Active);
    }

    [Fact]
    public void Who_begins_again_in_the_moment_of_the_win_plays_the_same_level()
    {
        using var player = Levels.Play(1, 9);
        player.Seconds(1);
        var judge = player.The<winlost_csharp>();
        (judge.counterScore, judge.forceCountdown) = (judge.maxLevelScore, true);
        player.Updates(2);
        player.Tap(player.Object("Begin again"));
        // Looked up afresh at each check, because judge was taken before the new beginning.
        player.Until(() => player.Run.Scenes.Find<winlost_csharp>() is { detecting: true });
        var levels = BoxGame.Kit.LevelManager;
        // The win has unlocked level 10, yet the current level is still 9.
        Assert.Equal(((1, 9), 10), (levels.Current, levels.GetLastUnlockedLevelInGroup(1)));
    }

    [Fact]
    public void A_lost_level_stores_no_stars()
    {
        using var player = Levels.Play(2, 1);
        // Nothing is tapped, so the level runs out by itself.
        player.Until(static () => LevelCompleted.IsShown, 40);
        Assert.False(LevelCompleted.instance!.success);
        Assert.Equal(0, BoxGame.Kit.LevelManager.GetStars(2, 1));
    }
}
