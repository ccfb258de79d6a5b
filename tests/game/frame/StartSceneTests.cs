using Playhouse.Engine.Device;
using Playhouse.Game.Frame;

namespace Playhouse.Tests.Game.Frame;

public sealed class StartSceneTests
{
    [Fact]
    public void It_leads_to_the_hub_starts_over_after_a_withdrawn_consent_and_else_ends_the_game()
    {
        using var run = House.Open("PrePostAd");
        run.Play(5);
        Assert.Equal("Page_Games", run.At()); // build index 1
        Assert.False(ScreenLOader.Ensure().IsBusy);
        var settings = GlobalVariables.Find()!;
        Assert.Equal(("pread", "playhouse"), (settings.global_postpread, settings.global_app_name));

        settings.Object.GiveBack();
        run.Scenes.Load(0);
        run.Play(5);
        Assert.Equal("Page_Games", run.At());
        Assert.True(GlobalVariables.Find() is { global_postpread: "pread" } fresh && fresh != settings);

        run.Scenes.Load(0);
        run.Play(1);
        Assert.True(run.QuitRequested);
        Assert.Equal("postad", GlobalVariables.Find()!.global_postpread);
    }

    [Theory]
    [InlineData(0.040f, Platform.Android, 1)]
    [InlineData(0.045f, Platform.Android, 1.5f)]
    [InlineData(0.065f, Platform.Android, 2)]
    [InlineData(0.200f, Platform.Android, 2.5f)]
    [InlineData(0.065f, Platform.IOS, 1.3f)]
    public void The_highest_rung_passed_decides(float frameTime, Platform platform, float divider)
    {
        Assert.Equal(divider, SpeedLadder.Divider(frameTime, platform, [true, true, true, true]));
        if (frameTime < 0.05f) Assert.Equal(1, SpeedLadder.Divider(frameTime, platform, [false, true, true, true]));
    }

    [Theory]
    [InlineData(0.065f, 0.065f, 0.5f)]
    [InlineData(0.500f, 0.010f, 1)] // slow only while it warms up
    public void A_slow_machine_draws_fewer_pixels_and_keeps_its_screen(float warmUp, float later, float scale)
    {
        using var run = House.Open("PrePostAd");
        run.Screen.Resize(1080, 1920);
        for (var i = 0; i < 300; i++)
        {
            run.Time.MeasureFrame(i < 40 || i % 7 == 0 ? warmUp : later);
            run.Update();
        }
        var settings = GlobalVariables.Find()!;
        Assert.Equal((scale, 1080, scale < 1), (run.Screen.RenderScale, run.Screen.Width, settings.optimizeAppSlow));
        Assert.Equal((1080 * scale, 1920 * scale, 1920), (settings.newResolutionWidth, settings.newResolutionHeight, settings.optimizeOriginalHeight));
    }
}
