/*
 * Walks through the first scene of the game, which serves both ends: at the start it leads on to
 * the hub, and when loaded again later it quits. On the way it may show a poster whose address
 * comes from pread.pl or postad.pl; a tap decides by its place whether the store opens and whether
 * the game goes on. Launch can be called twice in a test to play a second start with the files and
 * answers of the first.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;
using Playhouse.Stage.Server;
using Playhouse.Tests.Consent;

namespace Playhouse.Tests.Ads;

public sealed class StartAndQuitTests : Visit
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each begins with a poster for both ends unless
    /// it sets another reply.
    /// </summary>
    public StartAndQuitTests() => Server.Replies["pread.pl"] = Server.Replies["postad.pl"] = $"{Server.Host}/start/{Fox}.jpg\n";

    bool ShowsPoster => Player.Shows("Poster");

    /// <summary>
    /// The indicator is looked for in scene 0 alone; once another scene is active the first half
    /// has answered.
    /// </summary>
    bool IsLeaving => Run.Scenes.Active.Index != 0 || loadingActivityIndicator.Find()!.Enabled;

    [Fact]
    public void As_shipped_nothing_waits_shows_or_is_sent()
    {
        Launch(withServer: false);
        Assert.True(IsLeaving);
        Assert.Equal(Parent.BornAgo(6), GlobalVariables.Find()!.ageVerifYear);
        Player.Reach("Page_Main");
        Assert.Equal([false], Asker.Ask("Instant").Answers);
        Player.Seconds(3);
        Assert.False(Player.The<appSpot>().appSpotShow || Player.Shows("Shop icon") || Player.The<ZelvoraBanner>().showBanner);
        Connect(online: false);
        Assert.False(Player.The<ZelvoraHouseAd>().showHouseAdBanner);
        // The first scene for the second time means quitting, and without a poster that takes two
        // updates at most.
        Run.Scenes.Load(0);
        Player.Updates(2);
        Assert.True(Run.QuitRequested);
    }

    [Fact]
    public void The_first_start_sends_nothing_before_the_gate_and_shows_no_advertisement_after_it()
    {
        Launch(static () => Publisher.Current = Publisher.Current with { AppName = "Baby Talk 2!", AppId = "com.example.app-x_1" }, age: null);
        Player.Seconds(4);
        Assert.Empty(Server.Requests);
        Player.Consent(1990);
        Player.Reach("Page_Main");
        var request = Assert.Single(Server.To("pread.pl"));
        // The name loses its capitals, space and exclamation mark, the id its dash and underscore
        // but not its dots.
        Assert.Equal(("babytalk2", "com.example.appx1", "p", "y"), (request["app_name"], request["app_id"], request["r_adtype"], request["pl"]));
        Assert.Equal("1990", Assert.Single(Server.To(Order))["y"]);
        Assert.DoesNotContain(Server.Analytics, static line => line.StartsWith("prepostAd"));
    }

    /// <summary>
    /// Upright, a tap at 0.3 does nothing, 0.8 opens the store and 0.9 just goes on; on a screen on
    /// its side 0.3 opens already and 0.7 goes on. In no row does the store open without the game
    /// going on.
    /// </summary>
    [Theory]
    [InlineData(false, 0.5f, 0.3f, false, false)]
    [InlineData(false, 0.5f, 0.8f, true, true)]
    [InlineData(false, 0.5f, 0.9f, false, true)]
    [InlineData(false, 0.9f, 0.055f, false, true)] // beside the close button
    [InlineData(true, 0.5f, 0.3f, true, true)]
    [InlineData(true, 0.5f, 0.7f, false, true)]
    [InlineData(true, 0.5f, 0.03f, false, false)]
    [InlineData(true, 0.953f, 0.083f, false, true)] // the close button keeps its size when the picture is small
    public void The_place_of_a_tap_decides(bool sideways, float x, float y, bool opens, bool goesOn)
    {
        Server.Replies["pread.pl"] = $"{Server.Host}/start/{Fox}{(sideways ? "_landscape" : "")}.jpg";
        Server.Delay = static () => 0.1f;
        Launch();
        if (sideways) Run.Screen.Resize(960, 540);
        Player.Seconds(1);
        Assert.True(ShowsPoster);
        Player.Tap(x, y);
        Player.Seconds(0.2);
        Assert.Equal(goesOn, IsLeaving);
        Assert.Equal(opens ? [Fox] : [], OpenedApps);
        Assert.Equal(opens, Server.Analytics.Contains("prepostAd pread_click id=" + Fox));
    }

    [Fact]
    public void A_picture_is_downloaded_once_serves_offline_and_quitting_has_its_own()
    {
        Launch();
        Player.Seconds(0.5);
        Player.Key(Key.Escape);
        Player.Reach("Page_Main");
        Run.Scenes.Load(0);
        Player.Seconds(1);
        Assert.True(ShowsPoster && !Run.QuitRequested);
        // The player made at the start lives on, and the second visit to the scene adds no other.
        Assert.Single(Run.Scenes.AllAny<AdPlayer>());
        Player.Tap(0.5f, 0.95f);
        Assert.True(Run.QuitRequested);
        Assert.Single(Server.To("postad.pl"));
        // Start and quit name the same picture, so the second finds it on the disk.
        Assert.Single(Server.Requests, static request => request.Path.StartsWith("/start/"));

        Launch(() => Run.Device.Network.IsOnline = false);
        Player.Seconds(0.5);
        Assert.True(ShowsPoster);
        Connect(online: true);
        Player.Tap(0.5f, 0.8f);
        Assert.Equal(Fox, Assert.Single(Server.To("redirect.pl"))["redirect_cache_id"]);
    }

    [Theory]
    [InlineData("no link at all")]
    [InlineData("{0}/start/missing.jpg")]
    [InlineData("{0}/pages/com.text.jpg")] // no picture
    [InlineData("{0}/start/..")]
    [InlineData("{0}/start/..%5Ccom.a.jpg")]
    [InlineData("http://plain.invalid/com.a.jpg")]
    public void A_reply_without_a_picture_leads_straight_on_and_leaves_no_file(string reply)
    {
        // Rows without {0} pass through Format unchanged. The others fail for different reasons:
        // the file is missing, is no picture, or has a name that leads out of the folder.
        Server.Replies["pread.pl"] = string.Format(reply, Server.Host);
        Launch();
        Player.Updates(5);
        Assert.True(IsLeaving);
        Assert.Empty(Directory.GetFiles(PictureStore.StartAndQuit.Folder));
    }

    /// <summary>
    /// Windows drops a dot at the end and reads a colon as the start of a stream's name, so the
    /// file written would not bear the name that was asked for.
    /// </summary>
    [Theory]
    [InlineData("NUL.jpg")] // a device on some systems
    [InlineData("com1.jpg")]
    [InlineData("com.a.jpg.")]
    [InlineData("com.a.jpg:stream")]
    public void A_name_that_is_no_plain_file_is_not_even_asked_for(string name)
    {
        Server.Replies["pread.pl"] = $"{Server.Host}/start/{name}";
        Launch();
        Player.Updates(5);
        Assert.DoesNotContain(Server.Requests, static request => request.Path.StartsWith("/start/"));
    }

    [Fact]
    public void After_the_gate_the_doors_close_over_a_finished_logo()
    {
        Launch(age: null, withServer: false);
        Player.Seconds(3);
        Player.PickYear(Parent.BornAgo(5));
        Player.TapOn("Play");
        Player.Until(static () => ScreenLOader.Instance!.IsBusy, 0.5);
        Assert.True(Player.The<ChangeLogo>().PostLogo!.ActiveInTree);
        Assert.All(Run.Scenes.All<FallIn>(), static toy => Assert.True(toy.Object.Position.Y < 1));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // a small file of very many pixels
    public void A_damaged_file_in_the_cache_is_fetched_again(bool huge)
    {
        using var blank = new SkiaSharp.SKBitmap(3000, 2000);
        blank.Erase(SkiaSharp.SKColors.White);
        // Either six million pixels in a small file or the first 2000 bytes of the real picture.
        // Both lie under the name the reply gives, so the cache is tried first.
        var file = huge ? blank.Encode(SkiaSharp.SKEncodedImageFormat.Png, 1).ToArray() : File.ReadAllBytes(SampleApps.File("start", Fox + ".jpg"))[..2000];
        Launch(() => File.WriteAllBytes(Path.Combine(PictureStore.StartAndQuit.Folder, Fox + ".jpg"), file));
        Player.Seconds(0.5);
        Assert.True(ShowsPoster);
        Assert.Equal(File.ReadAllBytes(SampleApps.File("start", Fox + ".jpg")), File.ReadAllBytes(Directory.GetFiles(PictureStore.StartAndQuit.Folder)[0]));
    }

    [Theory]
    [InlineData("file:///bin/sh")]
    [InlineData("/bin/sh")]
    [InlineData("market://search?q=x")]
    [InlineData("http://example.org/")]
    [InlineData("https://192.168.1.1/admin")]
    [InlineData("http://127.0.0.1:631/printers")]
    public void A_tap_opens_nothing_but_pages_and_goes_on_all_the_same(string reply)
    {
        Server.Replies["redirect.pl"] = reply;
        Launch();
        Player.Seconds(0.5);
        Player.Tap(0.5f, 0.8f);
        // The tap leads on whatever the server answers; the answer just decides whether a page
        // opens.
        Assert.Equal((true, 0), (IsLeaving, OpenedApps.Length));
    }

    [Fact]
    public void A_family_app_for_children_asks_nothing_and_shows_nothing()
    {
        Launch(static () => Publisher.Current = Publisher.Current with { FamilyApp = true, ChildDirected = true }, age: null);
        Assert.True(IsLeaving && !ShowsPoster);
        // The gate is skipped, but its answers are stored as for a child of four.
        Assert.Equal((Parent.BornAgo(4), 1, 4), (Player.Stored(AgeKeys.BirthYear), Player.Stored(AgeKeys.Decision), Player.Stored(AgeKeys.Pick)));
    }

    [Fact]
    public void Without_the_question_the_consent_is_asked_for_once_and_leads_on()
    {
        Action unasked = static () => Publisher.Current = Publisher.Current with { SkipAgeQuestion = true };
        Launch(unasked, age: null);
        Player.Seconds(0.5);
        Player.Key(Key.Escape);
        Player.TapOn("Accept");
        Player.TapOn("Confirm");
        Player.Reach("Page_Main");
        // The first launch stored the consent, so Escape alone now leads on.
        Launch(unasked, age: null);
        Player.Seconds(0.5);
        Player.Key(Key.Escape);
        Assert.True(IsLeaving);
    }

    [Fact]
    public void Who_comes_back_from_a_pause_in_the_quit_scene_plays_on()
    {
        Open("PrePostAd");
        // After a pause the same scene leads back to the hub instead of quitting.
        Player.Minimise(5);
        Player.Key(Key.Escape);
        Player.Reach("Page_Main");
        Assert.False(Run.QuitRequested);
    }
}
