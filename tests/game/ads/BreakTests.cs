/*
 * Plays full-screen breaks from the request to the answer, with a scripted server, a simulated
 * network and a clock the tests can move. A request gets an order from the server, the first ready
 * entry is shown, and its end brings true or false to the asker. A report about what was seen
 * follows, and its reply sets the pause before the next break. Tests therefore set the replies
 * first, then ask, end the advertisement and read the answers, of which a request may get one at
 * most.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Ads;
using Playhouse.Game.Consent;
using Playhouse.Game.Frame;
using Playhouse.Stage.Server;
using Playhouse.Tests.Consent;

namespace Playhouse.Tests.Ads;

public sealed class BreakTests : Visit
{
    const string PlayedLog = "adnw_plinx.pl";

    AdPlayer Ads => Player.The<AdPlayer>();
    zelvoraInterstitial House => Player.The<zelvoraInterstitial>();
    SimulatedAd[] FullScreens => [.. Server.Network.Ads.Where(static ad => !ad.IsBanner)];
    /// <summary>
    /// Throws when two are on the screen, so each look also checks that there is no second one.
    /// </summary>
    SimulatedAd? Showing => FullScreens.SingleOrDefault(static ad => ad.IsShown);

    [Fact]
    public void Leaving_a_game_shows_the_houses_advertisement_in_silence_and_then_the_hub()
    {
        Open("2048");
        Player.Key(Key.Escape);
        Player.Until(() => House.readyToShow, 2);
        Assert.True(Run.Sound.Paused);
        // Both ways out are closed while the advertisement still spins. Once it has stopped it
        // waits for the player: half a minute later the game's scene is still there.
        Player.Key(Key.Escape);
        Player.Tap(0.98f, 0.02f);
        Assert.True(House.readyToShow); // it still spins
        Player.Seconds(30);
        Assert.Equal("2048", Player.Scene);
        var app = House.myRedirectFilename;
        Player.Tap(0.98f, 0.02f);
        Assert.False(Run.Sound.Paused);
        Player.Reach("Page_Main");
        var log = Assert.Single(Server.To(PlayedLog));
        Assert.Equal(("zelvorainterstitial", app, null), (log["ad_network"], log["ad_id"], log["own_apps"]));
        Assert.Equal(2, Server.To(Order).Length); // the start, and this one: the doors' own request fell into the pause
    }

    [Fact]
    public void A_tap_opens_the_store_the_return_ends_the_break_and_the_menu_follows()
    {
        Open("Page_Games");
        Player.The<ZelvoraBannerController>().SetPlacement(IBanner.Bottom);
        Player.Seconds(0.5);
        var asker = Asker.Ask();
        Player.Seconds(1.5);
        Assert.False(Player.Shows("Quit Menu") || Player.The<ZelvoraBanner>().showBanner);
        Player.Tap(0.5f, 0.5f);
        Assert.Equal([House.myRedirectFilename], OpenedApps);
        // A tap on the picture opens the store but leaves the break running; the return from there
        // answers.
        Assert.Empty(asker.Answers);
        Player.Minimise(20);
        Assert.Equal([true], asker.Answers);
        // The menu comes between 0.25 and 0.35 seconds after the return, together with the banner
        // that was hidden for the break.
        Player.Seconds(0.25);
        Assert.False(Player.Shows("Quit Menu"));
        Player.Seconds(0.1);
        Assert.True(Player.Shows("Quit Menu") && Player.The<ZelvoraBanner>().showBanner);
        Assert.Single(asker.Answers);
    }

    [Fact]
    public void The_game_has_its_answer_before_the_server_hears_what_was_seen()
    {
        Open("Page_Games", static () => Settings.AdmobIncentiveActiveIOS = true);
        Run.Scenes.Place(new("LevelLog") { Components = { new ZelvoraLevelLogs() } });
        Server.Requests.Clear();
        // The callback writes a level log, so the last two requests show that the answer came
        // before the report.
        AdBreak.Ask(Ads, static _ => ZelvoraLevelLogs.instance!.makeLog(1, 1, "w"), instant: true);
        Player.Seconds(1.5);
        Player.Key(Key.Escape);
        Player.Seconds(0.5);
        Assert.Equal(["a.pl", PlayedLog], Server.Requests.Select(static request => request.Name).TakeLast(2));
        Assert.EndsWith($" s=y incentive=true y={Ads.age}", Server.To(Order).Single().ToString());
    }

    [Theory]
    [InlineData("45", 45)]
    [InlineData("0", 7)] // too short to be a reply
    [InlineData("00", 0)]
    [InlineData("soon", 0)]
    public void The_log_of_what_was_seen_sets_the_pause(string reply, int pause)
    {
        Server.Replies[PlayedLog] = reply;
        Open("Page_Games");
        Asker.Ask();
        Player.Seconds(1.5);
        Player.Key(Key.Escape);
        // This order brings no advertisement, so from here on the requests for an order are what
        // is counted.
        Server.Replies[Order] = "vungle";
        if (pause > 0)
        {
            // With a reply of 45 the clock goes to second 44, where the request is refused at once
            // without asking the server, and then to 45.1, where the server is asked again.
            Run.Time.SkipReal(pause - 1);
            Assert.Equal([false], Asker.Ask().Answers);
            Run.Time.SkipReal(1.1);
        }
        Assert.Equal(2, Server.To(Order).Length);
        Asker.Ask();
        Assert.Equal(3, Server.To(Order).Length);
    }

    /// <summary>
    /// Entries must match exactly: the space and the capital letter spoil the first two of the
    /// second row. A plain request passes over admobincentive, and an Incentive request passes over
    /// the interstitials. The last two rows differ by one comma, which moves admobinterstitial past
    /// the entries that are looked at.
    /// </summary>
    [Theory]
    [InlineData("wait:30,adxinterstitial1,adxinterstitial,zelvorainterstitial", "", "adx")]
    [InlineData("admobinterstitial ,Admobinterstitial,vungle,,windowsinterstitial,admobincentive", "", null)]
    [InlineData("zelvorainterstitial,admobinterstitial,admobincentive", "Incentive", "video")]
    [InlineData("zelvorainterstitial,admobinterstitial", "Incentive", null)]
    [InlineData(",,,,,,,,,,,,,,,,,,,,,,,,,,,,,admobinterstitial,more", "", "admob")]
    [InlineData(",,,,,,,,,,,,,,,,,,,,,,,,,,,,,,admobinterstitial", "", null)]
    public void The_first_ready_entry_of_the_order_is_shown(string order, string kind, string? shown)
    {
        Open("Page_Games", static () => (Settings.adMobPublisherId, Settings.adxPublisherId, Settings.AdmobIncentiveActive) = ("admob", "adx", true));
        Server.Replies[Order] = order;
        var asker = Asker.Ask(kind);
        Player.Update();
        Assert.Equal(shown, Showing?.Shape == AdShape.Rewarded ? "video" : Showing?.UnitId);
        Showing?.Close();
        Player.Updates(3);
        Assert.Equal([shown != null], asker.Answers);
    }

    [Fact]
    public void A_newer_request_takes_over_and_the_running_advertisement_still_ends()
    {
        Server.Replies[Order] = "admobinterstitial";
        Open("Page_Games");
        var first = Asker.Ask();
        // Made while the first one's advertisement runs. The first asker gets false at once, and
        // the end of that advertisement now belongs to the second.
        var second = Asker.Ask("Incentive");
        Assert.Equal([false], first.Answers);
        Connect(online: false);
        Run.Pause(away: false); // back, without a word from the network
        // The return alone ends the break, on the second update and not on the first.
        Player.Update();
        Assert.Empty(second.Answers);
        Player.Update();
        Assert.Equal([false], second.Answers); // seen, but not rewarded
        Assert.False(Run.Sound.Paused || Ads.showingAd);
    }

    [Theory]
    [InlineData(true, 46)]
    [InlineData(false, 181)]
    public void An_advertisement_that_never_tells_its_end_can_be_left_and_then_ends_by_itself(bool pressesEscape, int lasts)
    {
        Server.Replies[Order] = "admobinterstitial";
        Open("Page_Games");
        Server.Network.Pauses = false;
        var (asker, start) = (Asker.Ask(), Run.Time.RealNow);
        Player.Until(() => Showing != null);
        while (asker.Answers.Count == 0 && Run.Time.RealNow < start + 300)
        {
            // Escape is pressed once a second but has no effect at first: the break ends near
            // second 46. Left alone it ends near second 181.
            if (pressesEscape) Player.Key(Key.Escape);
            Player.Seconds(1);
        }
        Assert.Equal(lasts, Run.Time.RealNow - start, 2f);
        Assert.Equal((true, null), (asker.Answers.Single(), Showing));
    }

    [Fact]
    public void However_a_networks_advertisement_ends_its_own_break_is_answered_once()
    {
        Server.Replies[Order] = "admobinterstitial";
        Open("Page_Games");
        // Three ends: the network reports a failure, the game stops its units, the player closes.
        // The rounds share one visit, so what one leaves behind would disturb the next.
        foreach (var end in new Action<SimulatedAd>[] { static ad => ad.Report(AdEvent.FailedToLoad), _ => Ads.StopAllInterstitial(), static ad => ad.Close() })
        {
            Server.Network.Pauses = false;
            var asker = Asker.Ask("Instant");
            Player.Update();
            var shown = Showing!;
            end(shown);
            Player.Seconds(0.5);
            Assert.Single(asker.Answers);
            // Brings back the units that StopAllInterstitial took away, so the next request finds
            // one.
            Ads.RestartAllInterstitial();
            Player.Seconds(0.5);

            var next = Asker.Ask("Instant");
            Player.Update();
            // The old advertisement speaks up during the next break, whose answer must wait for
            // its own.
            shown.Report(AdEvent.Closed); // late
            Player.Update();
            Assert.Empty(next.Answers);
            Showing!.Close();
            Player.Seconds(0.5);
            Assert.Single(next.Answers);
        }
    }

    [Fact]
    public void A_timed_request_waits_for_its_window_and_an_order_that_comes_too_late_shows_nothing()
    {
        Open("Page_Games");
        Run.Time.SkipReal(150);
        // 150 seconds after the start the window for timed requests is still closed, and this one
        // gets no answer at all, not even false.
        var early = Asker.Ask("Timed");
        Assert.False(Ads.showingAd);
        Run.Time.SkipReal(350);
        Server.Delay = static () => 1;
        var late = Asker.Ask("Timed");
        // Moves the clock 21 seconds on while the delayed order is still on its way, which makes
        // it too late.
        Run.Time.SkipReal(21);
        Player.Updates(3);
        Assert.Empty(early.Answers);
        Assert.Equal([false], late.Answers);
    }

    [Fact]
    public void The_first_order_chooses_the_networks_and_may_forbid_later_questions()
    {
        // The first entry stops further questions: the start's request stays the only one although
        // a break follows. Of the networks just admob is named, so a single unit is made.
        Server.Replies[Order] = "DONTgetPrioList,admobinterstitial,zelvorainterstitial";
        Open("Page_Games", static () =>
        {
            Publisher.Current = Publisher.Current with { AppId = "com.zelv.samsung.playhouse" };
            (Settings.adMobPublisherId, Settings.adMobPublisherIdSamsung) = ("usual", "store");
        });
        Asker.Ask();
        Assert.Equal("store", Assert.Single(FullScreens).UnitId);
        Assert.NotNull(Showing);
        Assert.Single(Server.To(Order));
    }

    /// <summary>
    /// The marks change at different ages: twelve still counts as a child but is already rated T,
    /// fifteen has the under-age extra alone, and seventeen has neither mark.
    /// </summary>
    [Theory]
    [InlineData(6, true, false, "G")]
    [InlineData(11, true, false, "PG")]
    [InlineData(12, true, false, "T")]
    [InlineData(15, false, true, "T")]
    [InlineData(17, false, false, "T")]
    [InlineData(18, false, false, "MA")]
    public void Every_request_to_a_network_tells_the_age(int age, bool child, bool underAge, string rating)
    {
        Open("Page_Main", age: age);
        // Assert.All would not notice if the banners were missing from the list, so they are
        // looked for first.
        Assert.Contains(Server.Network.Ads, static ad => ad.IsBanner);
        Assert.All(Server.Network.Ads, ad =>
        {
            var request = ad.Loads[0].Request;
            Assert.Equal((child, underAge, rating),
                (request.ChildDirected, request.Extras.ContainsKey("tag_for_under_age_of_consent"), request.Extras["max_ad_content_rating"]));
        });
    }

    [Theory]
    [InlineData("ja", "first")]
    [InlineData("ko", "second")]
    [InlineData("pt", "third")]
    public void The_language_chooses_the_first_adx_id(string language, string id)
    {
        Open("Page_Main", () =>
        {
            Run.Device.Language = new(language);
            (Settings.firstWorldCode, Settings.secondWorldCode, Settings.thirdWorldCode) = ("first", "second", "third");
        });
        Assert.Equal(id, FullScreens[1].UnitId);
    }

    [Fact]
    public void Loads_keep_their_distance_are_retried_five_times_and_once_more_after_a_turn()
    {
        Server.Network.Fails = true;
        Open("2048", static () => Settings.AdmobIncentiveActive = true);
        Player.Seconds(4);
        float[] times = [.. FullScreens.SelectMany(static ad => ad.Loads).Select(static load => load.At).Order()];
        // One first try and five retries for three units make 18 loads. Their 17 gaps of more than
        // 0.18 seconds take just over three of the four seconds.
        Assert.Equal(3 * 6, times.Length);
        Assert.All(times.Zip(times.Skip(1)), static pair => Assert.True(pair.Second - pair.First > 0.18f));
        // Swapping the sides turns the screen, which brings one more load for each unit, 21 in
        // all. The sum includes destroyed units, the count after it does not.
        Run.Screen.Resize(Run.Screen.WindowHeight, Run.Screen.WindowWidth);
        Player.Seconds(3);
        Assert.Equal(3 * 7, FullScreens.Sum(static ad => ad.Loads.Count));
        Assert.Equal(3, FullScreens.Count(static ad => !ad.IsDestroyed));
    }

    [Fact]
    public void A_weak_machine_leaves_out_what_it_is_told_to_and_stopped_units_come_back_with_a_request()
    {
        Open("Page_Main", () =>
        {
            Run.Device.Cores = 2;
            (Settings.AdxExcludeWithBadDevice, Settings.ZelvoraInterstitialExcludeWithBadDevice) = (true, true);
            Settings.AdmobCodeForBadDeviceAndroid = "light";
        });
        Assert.Equal("", House.isReady);
        Ads.Object.Send("RestartAllInterstitial", Ads.Object);
        // Stopped after the restart, the unit is still in the list but destroyed. The request
        // below makes a second one.
        Ads.StopOnBadDeviceInterstitial();
        Assert.True(Assert.Single(FullScreens) is { UnitId: "light", IsDestroyed: true });
        Asker.Ask();
        Assert.Equal(2, FullScreens.Length);
    }

    [Fact]
    public void A_unit_that_was_stopped_by_name_is_made_anew_when_the_walk_meets_it()
    {
        Server.Replies[Order] = "adxinterstitial2";
        Open("Page_Games", static () => Settings.adxPublisherId2 = "two");
        Ads.Object.Send("AdxStop2");
        // The walk finds the unit gone, answers false and makes it anew; half a second later it
        // has loaded and the next request shows it.
        Assert.Equal([false], Asker.Ask().Answers);
        Player.Seconds(0.5);
        var asker = Asker.Ask();
        Assert.Equal(("two", 2), (Showing?.UnitId, FullScreens.Length));
        Ads.AdxInterstitial1();
        Assert.Empty(asker.Answers);
        Ads.AdxInterstitial2();
        Assert.Equal([true], asker.Answers);
    }

    [Fact]
    public void A_network_needs_no_server_of_the_publisher()
    {
        Open("Page_Games", static () =>
        {
            Servers.Current = new();
            Publisher.Current = Publisher.Current with { AgeGate = false };
        });
        Asker.Ask();
        Assert.NotNull(Showing);
    }

    /// <summary>
    /// The countdown lasts 15 seconds at most and goes by real time, so a clock that stops after
    /// one second changes nothing. A network that is back after four ends it there. At half speed
    /// there is no countdown and the answer comes at once.
    /// </summary>
    [Theory]
    [InlineData(1, 99, 15)]
    [InlineData(1, 99, 15, 1)]
    [InlineData(1, 4, 4)]
    [InlineData(0.5f, 99, 0)]
    public void Without_a_network_a_screen_counts_down_until_it_is_back(float speed, double backAfter, double lasts, double clockStopsAfter = 99)
    {
        Open("Page_Games", static () => Settings.ZelvoraNoConnectionActive = true);
        Connect(online: false);
        Run.Time.Scale = speed;
        var (asker, start) = (Asker.Ask(), Run.Time.RealNow);
        Player.After(backAfter, () => Run.Device.Network.IsOnline = true);
        Player.After(clockStopsAfter, () => Run.Time.Scale = 0);
        Assert.Equal((lasts > 0, true), (Player.Shows("Cloud"), Run.Sound.Paused));
        // The tap falls on the icon under the screen: the countdown swallows it, and with no
        // countdown it opens the social networks.
        Player.Tap(Player.The<socialNetworksIcon>().Place());
        Player.Until(() => asker.Answers.Count > 0);
        Assert.Equal(lasts, Run.Time.RealNow - start, 0.1);
        Assert.Equal((true, false, lasts == 0), (asker.Answers.Single(), Player.Shows("Cloud"), Player.The<socialNetworks>().socialActive));
    }

    [Fact]
    public void A_paused_game_gets_its_answer_at_once_without_a_network()
    {
        Open("Page_Games", static () => Settings.ZelvoraNoConnectionActive = true);
        Connect(online: false);
        Run.Scenes.Place(new("Pause") { Components = { new HoldsTime() } });
        var asker = Asker.Ask();
        Player.Updates(2);
        Assert.Equal([true], asker.Answers);
        Assert.False(Player.Shows("Cloud"));
    }

    [Fact]
    public void A_turned_screen_gets_its_own_picture_and_draws_the_other_when_there_is_none()
    {
        // The third part is the picture for a screen on its side. It is asked for after the turn
        // and does not exist, so the break is shown with the other one.
        Server.Replies["interstitial_plinx.pl"] = $"{Fox}§§{Server.Host}/breaks/{Fox}.jpg§§{Server.Host}/breaks/missing.jpg";
        Open("Page_Main");
        Assert.Empty(Server.To("missing.jpg"));
        Run.Screen.Orientation = Orientation.Landscape;
        Player.Seconds(0.5);
        Assert.Single(Server.To("missing.jpg"));
        var asker = Asker.Ask();
        Player.Seconds(1.5);
        Player.Tap(0.99f, 0.01f);
        Assert.Equal([true], asker.Answers);
    }

    [Fact]
    public void The_windows_layer_shows_its_own_while_the_canvases_rest()
    {
        Server.Replies[Order] = "windowsinterstitial";
        Open("Page_Main");
        Ads.InterstitialWindowsReady = true;
        Ads.ShowWindowsInterstitialEvent += static _ => { };
        var asker = Asker.Ask();
        Assert.DoesNotContain(Run.Scenes.All<Playhouse.Engine.Interface.Canvas>(), static canvas => canvas.TakesTouches);
        Ads.InterstitialStatusResult("completed");
        Assert.Equal((true, "windows"), (asker.Answers.Single(), Server.To(PlayedLog).Single()["ad_network"]));
        Player.TapOn("games");
        Player.Reach("Page_Games");

        Ads.InterstitialWindowsReady = true;
        // This handler reports its error while the event is still being raised, and the request is
        // still answered once.
        Ads.ShowWindowsInterstitialEvent += static ads => ads.InterstitialErrorReceived("nothing to show");
        Assert.Single(Asker.Ask("Instant").Answers);
    }

    [Fact]
    public void Under_a_bad_server_every_request_is_answered_once_and_everything_comes_back()
    {
        Open("Page_Games", static () => Settings.AdmobIncentiveActive = true);
        // A fixed seed lets a failed run be repeated. Seen must not be zero, or a storm that
        // showed nothing would pass as well.
        var storm = new BreakStorm(Player, Server, seed: 1);
        Assert.Empty(storm.Play(60));
        Assert.NotEqual(0, storm.Seen);
    }
}
