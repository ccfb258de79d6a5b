/*
 * Whole stages are played here from the start to the house, with StrokeChild or RunRobot steering
 * in place of a person. The first test follows only the run itself; the second goes on through the
 * gift, the wheel and the result until the next stage is loaded.
 */
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;
using Playhouse.Stage.Runner;

namespace Playhouse.Tests.Games.Runner;

public class StageTests
{
    /// <summary>
    /// However late the strokes come, and also when they never come, the first run must end in
    /// arrival and not in a crash.
    /// </summary>
    [Theory]
    [InlineData(0.9f)]
    [InlineData(1.6f)]
    [InlineData(1000)]
    public void A_child_that_copies_the_hand_soon_or_late_or_never_comes_to_the_first_house(float reaction)
    {
        using var player = new Player("Game", new() { Width = 960, Height = 540, Preferences = new() { ["IsInfinity"] = "0" } });
        new StrokeChild(player, reaction).Begin();
        player.Until(() => player.The<MyCharacter>().isGameOver, 110, "the end of the run");
        Assert.Equal(RunState.Arrived, player.The<MyCharacter>().State);
    }

    /// <summary>
    /// City 0 keeps its stages under plain keys, city 2 under keys with an added I. The key of the
    /// next stage is absent at first, and its appearance ends the loop below.
    /// </summary>
    [Theory]
    [InlineData("0", "CurrentLevelNo", "Level-1")]
    [InlineData("2", "CurrentLevelNo-I", "Level-I1")]
    public void A_stage_ends_in_the_house_and_opens_the_next_one(string city, string stage, string next)
    {
        using var player = new Player("Game", new()
        {
            Width = 960, Height = 540, Preferences = { ["IsInfinity"] = "0", ["CityID"] = city, [stage] = "0", ["SelectedCharater"] = "1" },
        });
        player.Seconds(6.2);
        var (baby, robot) = (player.The<MyCharacter>(), new RunRobot(player));
        // The robot may crash: it gets five attempts, with a revival before each one after the
        // first, and a sixth pass fails the test.
        for (var crashes = 0; !player.Run.Prefs.Has(next); crashes++)
        {
            Assert.True(crashes < 5);
            if (crashes > 0) baby.Review();
            robot.Play(200);
            player.Seconds(1.2);
        }
        player.Until(() => baby.isLevelWin, 25, "the end of the stage");
        Assert.True(player.Object("Hero").Child("Look/Baby/kitten_ears").Active);
        // From the gift to the fortune wheel, to the result, and on to the next stage.
        Assert.True(player.Object("Gift Panel").Active);
        // Only with collected gifts is there something to open first; without any, the panel is
        // left by "On" instead of "Next".
        if (baby.GiftCount > 0)
        {
            player.Tap(0.5f, 0.7f);
            player.Seconds(6);
        }
        foreach (var panel in new[] { "Gift Panel", "Wheel Panel", "GameOverWin" })
        {
            player.Seconds(0.8);
            player.Tap(player.Object(panel == "Gift Panel" && baby.GiftCount == 0 ? "On" : "Next"));
            // Each panel has to be gone before the next is tapped, as they follow one another.
            player.Until(() => player.Run.Scenes.Find(panel) == null, 3, $"the way on from \"{panel}\"");
        }
        // The pattern also fails on null, so the wait lasts through the change of scene, until the
        // old runner is removed and a manager reports stage 1.
        player.Until(() => baby.Removed && player.Run.Scenes.Find<LevelManager>() is { CurrentLevelNo: 1 }, 5, "the next stage");
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }
}
