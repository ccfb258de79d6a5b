/*
 * Tests how measured frame times and the processor count turn into a drawing resolution and a
 * light quality. The first tests ask SpeedLadder and QualityRules directly with made-up figures.
 * The last one runs whole scenes on invented frame times, lets OptimizeScreen judge them and reads
 * the outcome from the screen and from GlobalVariables, which is kept across the scene change.
 */
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Tests.Frame;

public sealed class SpeedTests
{
    [Theory]
    [InlineData(0.040f, Platform.Android, 1)]
    [InlineData(0.045f, Platform.Android, 1.5f)]
    [InlineData(0.065f, Platform.Android, 2)]
    [InlineData(0.200f, Platform.Android, 2.5f)]
    [InlineData(0.065f, Platform.IOS, 1.3f)]
    public void The_highest_rung_passed_decides(float frameTime, Platform platform, float divider) =>
        Assert.Equal(divider, new SpeedLadder().Climb(frameTime, platform).Divider);

    [Fact]
    public void Rungs_can_be_left_out_or_forced()
    {
        // Entry i of either array governs level i + 1: forcing entry 2 gives level 3 even at 0.01
        // s, and without entry 0 a frame of 0.045 s stays at level 0.
        Assert.Equal(0, new SpeedLadder { activateLevel = [false, true, true, true] }.Climb(0.045f, Platform.Android).Level);
        Assert.Equal(3, new SpeedLadder { testSlowVersionLevel = [false, false, true, false] }.Climb(0.01f, Platform.Android).Level);
    }

    [Theory]
    [InlineData(2, true, true, true, Quality.Low)]
    [InlineData(2, false, true, true, Quality.Medium)]
    [InlineData(4, true, false, true, null)]
    [InlineData(8, true, false, true, Quality.High)]
    [InlineData(8, false, false, true, null)]
    public void The_processors_choose_the_light(int processors, bool low, bool middle, bool high, Quality? quality) =>
        Assert.Equal(quality, new QualityRules(low, middle, high).Choose(processors, Platform.Android)?.Quality);

    [Theory]
    [InlineData(0.065f, 0.065f, 0.010f, 0.5f)]
    [InlineData(0.010f, 0.010f, 0.065f, 0.5f)] // found out by the second measurement
    [InlineData(0.500f, 0.010f, 0.010f, 1)] // slow only while it warms up
    public void A_slow_machine_draws_fewer_pixels_until_it_says_goodbye(float warmUp, float first, float second, float scale)
    {
        var settings = new GlobalVariables { global_postpread = "pread" };
        var kept = new SceneObject(GlobalVariables.ObjectName) { Components = { settings } };
        using var run = House.Open("Pairs", kept);
        foreach (var item in StartTest.Objects()) run.Scenes.Place(item);
        kept.Keep();
        run.Screen.Resize(1080, 1920);
        for (var i = 0; i < 300; i++)
        {
            // Frames 0 to 39 and later each seventh take the warm-up time, so single slow frames
            // recur: in the third row 0.5 s spikes among 0.010 s must not lower the scale.
            run.Time.MeasureFrame(i < 40 || i % 7 == 0 ? warmUp : i < 100 ? first : second);
            run.Update();
            if (i == 1) Assert.NotNull(run.Scenes.Find("Piece"));
            if (i == 100) OptimizeScreen.Find()!.LoadLevelAndOptimize(1);
        }
        // At scale 0.5 the new size is 540 by 960, while Screen.Width stays 1080 and the original
        // height stays 1920.
        Assert.Equal(("Page_Games", scale, 1080, scale < 1), (run.At(), run.Screen.RenderScale, run.Screen.Width, settings.optimizeAppSlow));
        Assert.Equal((1080 * scale, 1920 * scale, 1920), (settings.newResolutionWidth, settings.newResolutionHeight, settings.optimizeOriginalHeight));

        run.Scenes.Place(new("Last scene") { Components = { new OptimizeScreen { resetToOriginalResolution = true } } });
        Assert.Equal(1, run.Screen.RenderScale);
    }
}
