/*
 * Follows the start scene through its outcomes within one run: new settings lead to the hub as
 * "pread", and settings that survive until the next visit lead to a quit request as "postad".
 */
using Playhouse.Game.Frame;

namespace Playhouse.Tests.Frame;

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

        // Once given back, the settings do not outlast the load, so the scene makes fresh ones and
        // acts as on a first start.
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
}
