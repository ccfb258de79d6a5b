/*
 * Plays the lessons in group 1 of the box game, where a PointingHand shows what to tap. The tests
 * find the hand's target through Pointed, tap it or something else, and check that the level is
 * won or that the hand is gone. Pointed searches the running scenes at each call, so its answer
 * holds only until the game moves on.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapGame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.BoxTap;

public sealed class LessonTests
{
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void A_tap_where_the_hand_shows_wins_at_once_with_three_stars(int level)
    {
        using var player = Levels.Play(1, level);
        player.Seconds(1);
        player.Tap(Pointed(player)!);
        player.Seconds(1);
        Assert.Equal((true, 3), (LevelCompleted.instance!.success, LevelCompleted.instance.stars));
        Assert.Null(Pointed(player));
    }

    [Theory]
    [InlineData(1), InlineData(2), InlineData(3)]
    public void Who_taps_the_boxes_in_any_order_still_wins(int level)
    {
        for (var seed = 0; seed < 4; seed++)
        {
            using var player = Levels.Play(1, level);
            var chance = new Random(seed);
            player.Seconds(0.5);
            var boxes = player.Object("Container").Children;
            // An empty crate must end the loop too, since there would be no box left to pick.
            while (!LevelCompleted.IsShown && boxes.Count > 0)
            {
                player.Tap(boxes[chance.Next(boxes.Count)]);
                player.Seconds(0.7);
            }
            // If no result was ever shown the value is null, which fails as well.
            Assert.True(LevelCompleted.instance?.success);
        }
    }

    [Theory]
    [InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8), InlineData(9), InlineData(10), InlineData(11), InlineData(12)]
    public void Each_later_lesson_has_a_hand_that_goes_when_it_is_followed(int level)
    {
        using var player = Levels.Play(1, level);
        player.Seconds(1);
        Assert.NotNull(Pointed(player));
        // A lesson may take two taps. The loop stops early once the hand has no target.
        for (var step = 0; step < 2 && Pointed(player) is { } target; step++)
        {
            player.Tap(target);
            player.Seconds(0.5);
        }
        Assert.Null(Pointed(player));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Theory]
    [InlineData(1), InlineData(7), InlineData(8)]
    public void No_hand_outlasts_its_level(int level)
    {
        using var player = Levels.Play(1, level);
        player.Seconds(1);
        player.The<winlost_csharp>().YouLost();
        player.Updates(2);
        Assert.Null(Pointed(player));
    }

    /// <summary>
    /// Gives null if no hand whose name begins with "Hand" has a target.
    /// </summary>
    static SceneObject? Pointed(Player player) =>
        player.Run.Scenes.All<PointingHand>().Find(static hand => hand.Object.Name.StartsWith("Hand") && hand.Target != null)?.Target;
}
