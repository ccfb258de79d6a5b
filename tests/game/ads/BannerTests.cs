/*
 * Drives the banners of the server, the networks and the offline stock through a simulated visit
 * and checks which one is on the screen, where it lies and what it tells. A test scripts the
 * server or the network first, then opens a scene, moves the clock and reads Shown. Shown joins
 * the names of the visible banners, so two at once fail a comparison just as none does.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;
using Playhouse.Stage.Server;
using Playhouse.Tests.Consent;

namespace Playhouse.Tests.Ads;

public sealed class BannerTests : Visit
{
    ZelvoraBanner FromServer => Player.The<ZelvoraBanner>();
    ZelvoraHouseAd Offline => Player.The<ZelvoraHouseAd>();
    /// <summary>
    /// Read anew at each use, so views made since the last look are in it.
    /// </summary>
    SimulatedAd[] Views => [.. Server.Network.Ads.Where(static ad => ad.IsBanner)];

    /// <summary>Every banner on the screen.</summary>
    string Shown => string.Join('+', Views.Where(static view => view.IsShown).Select(static view => view.UnitId)
        .Concat(FromServer.showBanner ? ["server"] : []).Concat(Offline.showHouseAdBanner ? ["offline"] : []));

    /// <summary>
    /// The ids come back as UnitId, which lets Shown tell the two networks apart.
    /// </summary>
    static void NameNetworks() => (AdSettings.Current.Banners.adxPublisherId, AdSettings.Current.Banners.adMobPublisherId) = ("adx", "admob");

    [Fact]
    public void The_servers_banner_opens_the_store_gives_way_to_the_offline_one_and_comes_back()
    {
        Server.Replies["houseads.pl"] = $"{Server.Host}/banners/{Fox}.png";
        Open("Page_Main", static () => Engine.Run.Current.Screen.Dpi = 300);
        // 540 to 84.375 is 6.4, the proportion of a picture of 320 by 50.
        Assert.Equal(("server", new(0, 0, 540, 84.375f)), (Shown, FromServer.rectBanner));
        Tap(FromServer.rectBanner);
        Assert.Equal((Fox + ".png", Fox + ".png"), (Server.To("redirect.pl").Single().Query, Server.To("redirect.pl").Single()["redirect_id"]));

        Connect(online: false);
        Assert.Equal("offline", Shown);
        Player.Update();
        Tap(Offline.rectBanner);
        Assert.True(OpenedApps is [Fox, var other] && SampleApps.Ids.Contains(other));
        Connect(online: true);
        Player.Seconds(0.5);
        Assert.Equal("server", Shown);
    }

    [Fact]
    public void A_network_has_five_seconds_and_one_that_loads_later_is_taken_off()
    {
        (Server.Network.IsMute, Server.Network.BannersFail) = (true, false);
        Open("Page_Main", NameNetworks);
        // The networks take turns: admob is asked when adx has been silent for five seconds, so it
        // has no view yet.
        Assert.DoesNotContain(Views, static view => view.UnitId == "admob");
        Player.Seconds(5);
        Views.Last(static view => view.UnitId == "admob").Arrive();
        // adx arrives after its time is up and must not push admob away. It gets its next turn
        // about a minute later: 30 and 31 seconds make 61.
        Views.Last(static view => view.UnitId == "adx").Arrive();
        Player.Seconds(30);
        Assert.Equal("admob", Shown);
        Server.Network.IsMute = false;
        Player.Seconds(31);
        Assert.Equal(("adx", AdShape.TopBanner), (Shown, Views.Single(static view => view.IsShown).Shape));
    }

    [Fact]
    public void When_every_banner_fails_the_server_is_asked_once_a_minute()
    {
        Server.Replies["houseads.pl"] = "no picture";
        Open("Page_Main");
        // Seventy seconds hold the first question and one repeat after a minute, hence two.
        Player.Seconds(70);
        Assert.Equal(("", 2), (Shown, Server.To("houseads.pl").Length));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_scene_without_a_banner_keeps_later_ones_without_until_one_wants_it(bool networkFails)
    {
        Server.Network.BannersFail = networkFails;
        Open("2048", NameNetworks);
        Assert.Equal("", Shown);
        Run.Scenes.Load(Stage.Workbench.Blank);
        Player.Seconds(1);
        Assert.Equal("", Shown);
        // Whatever its name says, placing this component is what brings the banner here; the blank
        // scene before it left things as they were.
        Run.Scenes.Place(new("Panel") { Components = { new deActivateBanner() } });
        Player.Seconds(1);
        Assert.Equal(networkFails ? "server" : "adx", Shown);
        Assert.True(networkFails ? FromServer.rectBanner.Y > 800 : Views.Single(static view => view.IsShown).Shape == AdShape.BottomBanner);
    }

    [Fact]
    public void Without_an_age_gate_a_banner_tells_only_that_this_is_a_family_app()
    {
        Open("Page_Main", static () => Publisher.Current = Publisher.Current with { AgeGate = false, FamilyApp = true, ChildDirected = true });
        var request = Views[0].Loads[0].Request;
        // Single throws on a second extra. ChildDirected stays false although the publisher's
        // setting is true.
        Assert.Equal(("is_designed_for_families", false), (request.Extras.Keys.Single(), request.ChildDirected));
        Assert.Empty(Server.To(Order));
    }

    [Fact]
    public void The_windows_banner_tells_its_control_where_to_be_and_hides_after_an_error()
    {
        Open("Page_Main");
        var (banner, told) = (Player.The<ZelvoraWindowsPhoneAdapter>(), new List<string>());
        // Both events write into one list, so its order shows that the position is told again
        // after SetPosition and that hiding comes last.
        banner.displayAdsEvent += asker => told.Add($"{asker.alignement} {asker.width}");
        banner.hideAdsEvent += _ => told.Add("hide");
        banner.ShowAd();
        banner.SetPosition(IBanner.Bottom);
        banner.ErrorReceived = "no fill";
        Player.Update();
        Assert.Equal(["top 480", "bot 480", "hide"], told);
        Assert.Equal(IBanner.Error, banner.CheckAd());
    }

    [Fact]
    public void No_banner_and_no_icon_covers_a_button_of_the_hub()
    {
        Server.Replies[Order] = "vungle"; // no breaks
        Open("Page_Main");
        foreach (var page in Playhouse.Game.Scenes.All.Where(static scene => scene.Name.StartsWith("Page_")))
        {
            Run.Scenes.Load(page.Name);
            Player.Seconds(4);
            if (Shown == "") continue;
            AssertFree();
            if (!Player.Shows("dress")) continue;
            Player.TapOn("dress");
            Player.Seconds(2);
            AssertFree();
        }
    }

    void AssertFree()
    {
        // Without an icon this is an empty area at the origin, which the comparison below finds
        // free unless a button spans that point.
        var icon = Run.Scenes.Find<appSpot>()?.rectIcon ?? default;
        foreach (var button in Run.Scenes.All<Button>().Where(Run.Interface.Reaches))
        {
            var (low, high) = (Vector2.Transform(default, button.Pane.ToPicture), Vector2.Transform(button.Pane.Size, button.Pane.ToPicture));
            foreach (var cover in (Area[])[FromServer.rectBanner, icon])
            {
                // The comparisons are strict, so a button that starts just where a cover ends
                // counts as free.
                var overlaps = low.X < cover.X + cover.Width && high.X > cover.X && low.Y < cover.Y + cover.Height && high.Y > cover.Y;
                Assert.False(overlaps, $"\"{button.Object.Path}\" in \"{Player.Scene}\" lies under {cover}.");
            }
        }
    }
}
