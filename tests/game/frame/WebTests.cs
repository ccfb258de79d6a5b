/*
 * Tests requests to the servers, what comes of their answers, and the names and places of saved
 * files. Every test gets a new instance, whose constructor connects the run to a RecordedServer
 * and sets the shared Servers.Current, which some tests replace. Answers are set by address
 * beforehand, Fetch sends a request and plays until it has ended, and server.Requests shows what
 * really went out. ZVNetwork remembers silence from one request to the next, so the order of
 * fetches within a test matters.
 */
using Playhouse.Engine;
using Playhouse.Game.Frame;
using Playhouse.Tests.Web;

namespace Playhouse.Tests.Frame;

public sealed class WebTests : IDisposable
{
    readonly Run run = House.Open();
    readonly RecordedServer server = new();

    public WebTests()
    {
        run.Web.AnswerWith(server);
        Servers.Current = new("ads.test", "old.test");
    }

    public void Dispose() => run.Dispose();

    ZVWeb Fetch(string url, Form? form = null, bool follows = true, ZVWeb? web = null)
    {
        web ??= ZVWeb.Instance;
        web.retrieveText(url, form, 3, 3, follows);
        // Four seconds are enough for a request to end even when the server stays silent, so
        // status must be true; whether it succeeded is for the caller to judge from error.
        run.Play(4);
        Assert.True(web.status);
        return web;
    }

    /// <summary>
    /// On the same host the form goes along as a POST; on another the address is asked by a plain
    /// GET without it.
    /// </summary>
    [Theory]
    [InlineData("https://ads.test/next/page.txt", "POST https://ads.test/next/page.txt a=1")]
    [InlineData("https://else.test/next/page.txt", "GET https://else.test/next/page.txt ")]
    public void An_answer_that_is_an_address_is_followed_once_with_the_form_only_at_home(string target, string request)
    {
        server["https://ads.test/ask"] = target + "\n";
        server[target] = "https://ads.test/third";
        var web = Fetch("https://ads.test/ask", new() { { "a", "1" } });
        Assert.Equal((null, "https://ads.test/third", "page.txt"), (web.error, web.textResult, web.filename));
        Assert.Equal(["POST https://ads.test/ask a=1", request], server.Requests);
        Assert.StartsWith(target, Fetch("https://ads.test/ask", follows: false).textResult);
        // An answer equal to StorePage is handed back as text, even with following allowed.
        Servers.Current = Servers.Current with { StorePage = target };
        Assert.StartsWith(target, Fetch("https://ads.test/ask").textResult);
    }

    [Theory]
    [InlineData("http://ads.test/next")]
    [InlineData("http://127.0.0.1:631/admin")]
    [InlineData("https://localhost/admin")]
    public void Nothing_goes_out_in_the_clear_and_a_far_server_cannot_reach_into_this_machine(string target)
    {
        Servers.Current = new("http://ads.test");
        server["https://ads.test/ask"] = target;
        // Although the host is given with http, the request goes out by https; the target it
        // answers with is never asked, so one request is recorded.
        Assert.NotNull(Fetch(Servers.Current.Address("/ask"), new() { { "a", "1" } }).error);
        Assert.Equal(["POST https://ads.test/ask a=1"], server.Requests);
        Fetch("https://ads.test/ask");
        Fetch("https://ads.test/ask");
        Assert.True(ZVNetwork.ZVOnline()); // a refusal is no silence
    }

    [Fact]
    public void Without_a_host_or_a_network_a_request_ends_in_the_same_frame()
    {
        Servers.Current = new();
        var web = ZVWeb.Instance;
        // No Play follows: an address without a host ends with status and error inside the call
        // itself.
        web.retrieveText(Servers.Current.Address("/android/ad/x.pl"), null, 7, 5);
        Assert.Equal((true, "ZVWEB ERROR loading page (no network)!"), (web.status, web.error));
        run.Scenes.Place(new("LevelLog") { Components = { new ZelvoraLevelLogs() } });
        ZelvoraLevelLogs.instance!.makeLog(1, 1, "w");

        run.Device.Network.IsOnline = false;
        web.retrieveText("https://ads.test/ask", null, 7, 5);
        Assert.True(web.status);
        Assert.Empty(server.Requests);
    }

    [Fact]
    public void Refusals_and_short_answers_fail_and_only_silence_counts_as_offline()
    {
        server["https://ads.test/short"] = "x";
        server["https://ads.test/none"] = "page Not Found here";
        server["https://ads.test/fine"] = "fine";
        Fetch("https://ads.test/short");
        Fetch("https://ads.test/none");
        Assert.StartsWith("ZVWEB ERROR loading page: 404", Fetch("https://ads.test/404").error);
        Assert.Null(Fetch("https://ads.test/fine").error);

        // The failures above were answers, so the count of silences starts here at none: one keeps
        // the network online, the second turns it offline, and after 31 s it counts as online
        // again.
        server.Silent = true;
        Assert.Equal("ZVWEB ERROR loading page: ", Fetch("https://ads.test/slow").error);
        Assert.True(ZVNetwork.ZVOnline());
        Fetch("https://ads.test/slow");
        Assert.False(ZVNetwork.ZVOnline());
        run.Play(31);
        Assert.True(ZVNetwork.ZVOnline());
    }

    [Fact]
    public void A_broken_secure_connection_moves_to_the_fallback_host_once()
    {
        server["https://old.test/ask"] = "fine";
        server.Insecure = "ads.test";
        Assert.Equal("fine", Fetch("https://ads.test/ask").textResult);
        Assert.Equal("fine", Fetch("https://ads.test/ask").textResult);
        // Three and not four: ads.test and old.test for the first fetch, then old.test directly
        // for the second.
        Assert.Equal(3, server.Requests.Count);
    }

    [Fact]
    public void A_picture_is_kept_only_when_it_is_one()
    {
        server["https://ads.test/x.png"] = "no picture at all";
        var web = ZVWeb.Instance;
        web.retrieveImage("https://ads.test/x.png", null, 3, 3);
        run.Play(1);
        Assert.True(web is { status: true, error: not null, imageResult: null });
    }

    [Fact]
    public void Huge_answers_and_pictures_are_refused()
    {
        // 2 << 20 is 2,097,152 bytes: too long for text, accepted by retrieveBinary when no limit
        // is passed, and refused with 413 once longest is 500,000.
        server["https://ads.test/big"] = new string('x', 2 << 20);
        Assert.NotNull(Fetch("https://ads.test/big").error);
        var web = ZVWeb.Instance;
        web.retrieveBinary("https://ads.test/big", null, 3, 3);
        run.Play(1);
        Assert.Equal(2 << 20, web.bytesResult?.Length);
        for (var i = 0; i < 3; i++)
        {
            web.retrieveBinary("https://ads.test/big", null, 3, 3, longest: 500_000);
            run.Play(1);
            Assert.StartsWith("ZVWEB ERROR loading page: 413", web.error);
        }
        Assert.True(ZVNetwork.ZVOnline()); // nor does that count as silence

        var picture = File.ReadAllBytes(Path.Combine(run.Settings.ContentFolder, "pictures/ui/home.png"));
        // Each call breaks one rule: more than 100 pixels, one byte over the permitted length, and
        // foreign leading bytes with both limits wide open.
        Assert.Throws<InvalidDataException>(() => ServerPicture.Decode(picture, picture.Length, mostPixels: 100));
        Assert.Throws<InvalidDataException>(() => ServerPicture.Decode(picture, picture.Length - 1, int.MaxValue));
        Assert.Throws<InvalidDataException>(() => ServerPicture.Decode([.. "GIF89a"u8, .. picture], int.MaxValue, int.MaxValue));
    }

    [Fact]
    public void A_level_log_carries_the_app_query()
    {
        run.Scenes.Place(new(GlobalVariables.ObjectName)
        {
            Components = { new GlobalVariables { global_app_name = "myapp", global_app_query = "k=&=x&noValue&v=1" } }
        });
        run.Scenes.Place(new("LevelLog") { Components = { new ZelvoraLevelLogs() } });
        ZelvoraLevelLogs.instance!.makeLog(12, 3, "l");
        // The app name becomes the subdomain. Of the query, "=x" has no name and is dropped, while
        // noValue is sent with an empty value.
        Assert.Equal(["POST https://myapp.ads.test/android/ad/pread/a.pl a=12&g=3&s=l&k=&noValue=&v=1"], server.Requests);
    }

    /// <summary>
    /// Only the last part of the path counts. What leaves no usable name becomes download, con gets
    /// an underscore because Windows reserves it, dots at the end go, and a run such as =\ shrinks
    /// to one underscore.
    /// </summary>
    [Theory]
    [InlineData("https://ads.test/a/../../etc/passwd", "passwd")]
    [InlineData("https://ads.test/..", "download")]
    [InlineData("https://ads.test/", "download")]
    [InlineData("https://ads.test/con.png", "_con.png")]
    [InlineData("https://ads.test/console.png..", "console.png")]
    [InlineData("https://ads.test/pic.png?size=1&x=\\..\\", "pic.png_size_1_x_.._")]
    public void Addresses_become_harmless_file_names(string address, string name) => Assert.Equal(name, ZVSave.CleanName(address));

    [Fact]
    public void Saved_files_stay_below_the_data_folder()
    {
        var folder = Directory.CreateTempSubdirectory("playhouse").FullName;
        using (var other = new Run(new() { DataFolder = folder }))
        {
            Assert.Equal(Path.Combine(folder, "zv_sys_media", "bn"), ZVSave.createdirectories("banner"));
            Assert.Equal(folder, ZVSave.createdirectories("shopspot"));
            Assert.True(ZVSave.SaveData("pictures/a.bin", [1, 2]));
            Assert.Equal([1, 2], File.ReadAllBytes(ZVSave.GetPersistentFile("pictures/a.bin")!));
            Assert.True(ZVSave.FileExists(folder, "zv_sys_media/.nomedia") && ZVSave.IsDirectoryWritable(folder));
            // Path index 2 only yields false here, whereas a name that climbs out of the folder
            // throws.
            Assert.False(ZVSave.SaveData("a.bin", [1], pathIndex: 2));
            Assert.Throws<ArgumentException>(() => ZVSave.SaveData("../outside", [1]));
        }
        // ZVSave is given no run and used the inner one, so the class's own run is entered again
        // before Dispose ends it.
        run.Enter();
        Directory.Delete(folder, recursive: true);
    }
}
