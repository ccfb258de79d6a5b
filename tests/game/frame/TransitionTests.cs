/*
 * Tests the change of scene: the doors of ScreenLOader, which shut, hide the load and open again,
 * and Way, which carries out one wish at a time with or without doors. Each test opens a run, asks
 * for a scene, lets a span of time pass and checks where the run stands and whether doors, time
 * and way are free again. The spans matter, because several mishaps must strike at a given stage
 * of the transition. Where an AdPlayer is used, a request stays open until Answer is called.
 */
using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Frame;

public sealed class TransitionTests
{
    /// <summary>
    /// Each row holds a description, the mishap and the scene where the run must end. The run
    /// begins on Page_Games, so that name means that no change took place. Of two wishes in a row
    /// the first wins, and Pairs still opens after Page_Main was loaded in between.
    /// </summary>
    public static TheoryData<string, Action<Run>, string> Mishaps => new()
    {
        { "nothing goes wrong", static run => Go("Pairs"), "Pairs" },
        { "there is no such scene", static run => Go("Nowhere"), "Page_Games" },
        { "no scene is named", static run => Go(""), "Page_Games" },
        { "the scene cannot be built", static run => Go("Broken"), "Page_Games" },
        { "the doors never report their end", static run => { Doors.Door!.RemoveNow(); Go("Pairs"); }, "Pairs" },
        { "game time stands still", static run => { run.Time.Scale = 0; Go("Pairs"); }, "Pairs" },
        { "who closed the doors is gone", static run => Doors.CloseDoorSoft(), "Page_Games" },
        { "the doors are opened while they close", static run => { Doors.CloseDoorSoft(); run.Play(0.1); Doors.OpenDoorSoft(); }, "Page_Games" },
        { "a page that was being prepared is given up", static run => { Way.To("Page_Main"); run.Play(0.1); Doors.OpenDoorSoft(); }, "Page_Games" },
        { "a second wish comes at once", static run => { Go("Pairs"); Go("2048"); }, "Pairs" },
        { "another scene opens meanwhile", static run => { Go("Pairs"); run.Play(0.3); run.Scenes.Load("Page_Main"); }, "Pairs" },
        { "the way is cut off behind the doors", static run => { Go("Pairs"); run.Play(0.8); Doors.StopRoutines(); }, "Page_Games" },
    };

    static ScreenLOader Doors => ScreenLOader.Ensure();

    static void Go(string scene) => ZelvoraLoadLevel.Ensure().LoadLevelWithInterstitialNotInstant(scene);

    [Theory]
    [MemberData(nameof(Mishaps))]
    public void The_doors_always_end_open(string what, Action<Run> mishap, string lands)
    {
        using var run = House.Open();
        mishap(run);
        run.Play(0.1);
        Assert.True(Doors.Aniam!.Active, what);
        run.Play(5);
        Assert.Equal(lands, run.At());
        Assert.False(Doors.IsBusy || Doors.Aniam.Active || ScreenLOader.isFinishLoading || run.Scenes.IsLoading, what);

        // A second trip shows that the mishap left nothing behind that blocks the loader.
        Go("2048");
        run.Play(5);
        Assert.Equal("2048", run.At());
    }

    [Fact]
    public void A_long_advertisement_before_shut_doors_gets_the_back_key_and_nothing_loads_under_it()
    {
        var player = new AdPlayer();
        using var run = House.Open("Page_Games", AdPlayer.Make(player));
        Go("Pairs");
        run.Play(120);
        Assert.Equal("Page_Games", run.At());
        Assert.True(loadingActivityIndicator.dontShowBannerLoading);

        // Registered only after 120 s without an answer, the listener plays the part of closing
        // the advertisement: Escape answers it, and Pairs opens within 2 s.
        run.BackKey.Listen(player, BackOrder.Advertisement, () =>
        {
            player.Answer();
            return true;
        });
        run.Input.PressKey(Playhouse.Engine.Input.Key.Escape);
        run.Play(2);
        Assert.Equal("Pairs", run.At());
        Assert.False(loadingActivityIndicator.dontShowBannerLoading);
    }

    [Fact]
    public void A_game_opens_soon_and_a_press_behind_the_doors_reaches_nobody()
    {
        using var run = House.Open();
        Go("Pairs");
        run.Play(0.7);
        // isFinishLoading is set while the doors still cover the screen, so Escape must be
        // swallowed now; if it reached Pairs, the run would leave for the hub.
        Assert.True(ScreenLOader.isFinishLoading);
        run.Input.PressKey(Playhouse.Engine.Input.Key.Escape);
        run.Play(0.8);
        Assert.Equal("Pairs", run.At());
        run.Play(0.3);
        Assert.False(Doors.Aniam!.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_way_is_taken_once_and_free_again_when_a_scene_cannot_be_opened(bool doors)
    {
        var ads = new AdPlayer();
        using var run = House.Open("Pairs", AdPlayer.Make(ads));
        foreach (var lost in (string[])["Broken", "Nowhere"])
        {
            Way.To(lost, doors);
            Assert.True(Way.IsTaken);
            run.Play(4);
            Assert.Equal(("Pairs", false, false), (run.At(), Way.IsTaken, run.Time.Stands));
        }
        Way.To("2048", doors, withBreak: true);
        // Refused, because the way to 2048 is taken: the run still ends there, with a single
        // "ordinary" request, and time stands for the 30 s without an answer.
        Way.To("Page_Main");
        run.Play(0.1);
        Assert.DoesNotContain(run.Scenes.All<Button>(), run.Interface.Reaches);
        run.Play(30);
        Assert.Equal(("Pairs", true, "ordinary"), (run.At(), run.Time.Stands, ads.Requests.Single()));
        ads.Answer();
        run.Play(3);
        Assert.Equal(("2048", false, false), (run.At(), Way.IsTaken, run.Time.Stands));
    }

    [Fact]
    public void Wild_taps_that_come_too_late_leave_one_line_in_the_log()
    {
        var lines = new List<string>();
        using var run = new Run(new() { Scenes = { { "Here", 0, "Here", static () => new TestScene(static () => []) } }, LogOutput = lines.Add });
        run.Scenes.Load("Here");
        run.Update();
        Assert.True(Way.To("Here"));
        // The first call holds the way, so 20 refusals follow, yet they share one log line.
        for (var tap = 0; tap < 20; tap++) Assert.False(Way.To("Nowhere"));
        Assert.Contains("\"Nowhere\"", Assert.Single(lines));
    }

    [Fact]
    public void From_page_to_page_it_is_quicker()
    {
        using var run = House.Open();
        Way.To("Page_Dancing", withBreak: true);
        run.Play(1.3);
        Assert.Equal(("Page_Dancing", false), (run.At(), Doors.Aniam!.Active));
    }

    [Fact]
    public void One_loader_lives_and_starts_with_the_stored_scene_unless_told_not_to()
    {
        using var run = House.Open();
        run.Prefs.SetText(ScreenLOader.SceneToLoad, "Pairs");
        // The flag works once: the loader leaves the stored "Pairs" alone and sets the flag back
        // to 0.
        run.Prefs.SetInt(ScreenLOader.DontLoadAnyScene, 1);
        run.Scenes.Place(LoaderObject.Make());
        var first = ScreenLOader.Instance;
        run.Play(3);
        Assert.Equal(("Page_Games", 0), (run.At(), run.Prefs.GetInt(ScreenLOader.DontLoadAnyScene)));

        // A second loader gives way to the living one and loads nothing, although the flag is now
        // 0.
        run.Scenes.Place(LoaderObject.Make());
        run.Play(3);
        Assert.Equal("Page_Games", run.At());
        Assert.True(ScreenLOader.Instance == first && run.Scenes.AllAny<ScreenLOader>().Count == 1);

        // With the first one gone, the new loader takes its place and opens the stored scene.
        first!.Object.RemoveNow();
        run.Scenes.Place(LoaderObject.Make());
        run.Play(3);
        Assert.Equal("Pairs", run.At());
    }
}
