/*
 * Tests the two icons that lead to other apps, appSpot and shopSpot, with the picture store behind
 * them and the list of more apps. The server answers with a number and names; a name is drawn by
 * weight, its picture comes from the game, the disk or the server, and a tap opens the store's
 * page. Tests script the list replies before a scene opens, because the game asks for them on its
 * own.
 */
using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Ads;
using Playhouse.Game.Frame;
using Playhouse.Stage.Server;
using Playhouse.Tests.Consent;

namespace Playhouse.Tests.Ads;

public sealed class SpotTests : Visit
{
    const string AppList = "appspot_list.pl", ShopList = "shopspot_list.pl";

    appSpot App => Player.The<appSpot>();

    /// <summary>
    /// The first name gets weight ten, the next nine and so on down to one for the tenth; later
    /// names get none. An empty name still uses up its rank, as in the second row. A reply without
    /// a leading number, or with nothing after it, gives null.
    /// </summary>
    [Theory]
    [InlineData("300,a,b,c", "a10 b9 c8")]
    [InlineData("8,a,", "a10 9")]
    [InlineData("1,a,b,c,d,e,f,g,h,i,j,k,l", "a10 b9 c8 d7 e6 f5 g4 h3 i2 j1")]
    [InlineData("9,a,b,c,d,e,f,g,h,i,j,k,l,m,n,o,p,q,r,s,t,u,v,w,x,y,z,1,2,3,4,5,6,7", "a10 b9 c8 d7 e6 f5 g4 h3 i2 j1")]
    [InlineData("300", null)]
    [InlineData("soon,a", null)]
    public void The_first_names_come_up_most(string reply, string? weights)
    {
        var counts = IconList.Read(reply)?.Weighted().CountBy(static name => name).Select(static name => name.Key + name.Value);
        Assert.Equal(weights, counts == null ? null : string.Join(' ', counts));
    }

    [Fact]
    public void A_picture_that_came_with_the_game_is_not_downloaded()
    {
        Open(Stage.Workbench.Blank);
        var store = PictureStore.AppIcons with { BuiltIn = SampleApps.File("banners", "") };
        // Without the copy on the disk the built-in folder is the one place left besides the
        // download.
        File.Delete(Path.Combine(store.Folder, Fox + ".png"));
        var search = store.Find(Player.The<AdPlayer>(), Fox + ".png", Server.Host + "/never");
        Assert.Equal((PictureSource.BuiltIn, 320, 0), (search.Source, search.Picture!.Width, Server.To("never").Length));
    }

    [Fact]
    public void Icons_that_are_too_large_count_as_missing_and_the_oldest_downloads_make_room()
    {
        Open(Stage.Workbench.Blank);
        File.Delete(Path.Combine(PictureStore.AppIcons.Folder, Fox + ".png"));
        // Two files of 49 MB in different folders are counted together: a download makes the older
        // one go while the younger stays.
        var old = new FileInfo(Path.Combine(PictureStore.StartAndQuit.Folder, "old.jpg"));
        var older = new FileInfo(Path.Combine(DataFolder, "older.png"));
        foreach (var (file, age) in new[] { (old, 1), (older, 2) })
        {
            // Closed before the date is set, so closing cannot touch the date again.
            using (var made = file.Create()) made.SetLength(49_000_000);
            file.LastWriteTimeUtc = DateTime.UtcNow.AddDays(-age);
        }
        foreach (var (kind, name) in new[] { ("icons", Fox + ".png"), ("breaks", Fox + ".jpg") })
        {
            var search = PictureStore.AppIcons.Find(Player.The<AdPlayer>(), name, $"{Server.Host}/{(kind == "icons" ? "appspot" : kind)}/{name}");
            Player.Until(() => search.IsDone);
            Assert.Equal(kind == "icons", search.Picture != null);
        }
        Assert.Equal((true, false), (File.Exists(old.FullName), File.Exists(older.FullName)));
    }

    [Fact]
    public void Both_spots_show_an_icon_open_the_store_and_change_in_time()
    {
        Server.Replies[AppList] = Server.Replies[ShopList] = "20," + Fox;
        Open("Page_Main");
        Player.Seconds(4);
        Tap(App.rectIcon);
        Assert.True(App.loading);
        Player.TapOn("Shop icon");
        Assert.Equal([Fox, Fox], OpenedApps);
        Player.Seconds(5);
        Assert.False(App.loading);
        Player.Seconds(15);
        // Sorted by text and not by time. The 24 seconds of the test cover one change of the
        // 20-second list, so the shop's show stands there twice.
        Assert.Equal(
            [
                $"appspot appspot_click {Fox}", $"appspot appspot_click {Fox}", $"appspot appspot_click id={Fox}",
                "shopspot shopspot show", "shopspot shopspot show", $"shopspot shopspot_click market://details/?id={Fox}",
            ],
            Server.Analytics.Where(static line => line.Contains("spot")).Order());
        // One download for each spot, as each keeps its own file; the change adds none.
        Assert.Equal(2, Server.To(Fox + ".png").Count(static request => request["version"] == "2"));
        Assert.True(File.Exists(Path.Combine(DataFolder, Fox + ".png")) && File.Exists(Path.Combine(DataFolder, "zv_sys_media/as", Fox + ".png")));
    }

    [Theory]
    [InlineData(1920, 1080, true)]
    [InlineData(1280, 800, true)]
    [InlineData(800, 600, false)]
    [InlineData(600, 1000, true)]
    public void The_icon_lies_on_no_button_of_the_nursery(int width, int height, bool hasRoom)
    {
        Server.Replies[AppList] = "300," + Fox;
        Open("Page_Main");
        Run.Screen.Resize(width, height);
        Player.Seconds(4);
        // A screen without room switches the component off instead of covering a button.
        Assert.Equal(hasRoom, App.Enabled);
        if (!hasRoom) return;
        var (icon, middle) = (App.rectIcon, App.rectIcon.Center);
        Assert.True(icon.Width > 0);
        foreach (var point in new Vector2[] { middle, middle with { X = icon.X }, middle with { Y = icon.Y }, middle with { Y = icon.Y + icon.Height } })
            Assert.DoesNotContain(Run.Scenes.All<Button>(), button => button.Pane.Contains(point));
    }

    [Fact]
    public void Preloaded_icons_keep_their_places_and_show_without_a_network()
    {
        // The first two names bring no picture, one missing and one pointing out of the folder.
        // They keep their empty places, so an icon's index still matches its name's rank.
        Server.Replies[AppList] = $"300,missing,../{Fox},{Fox}";
        Server.Replies[ShopList] = "300," + Fox;
        Open("Page_Games");
        Player.Seconds(2);
        Assert.Equal([false, false, true], GlobalVariables.Find()!.appSpotsImgAndroid.Select(static icon => icon != null));
        // Offline before the scene opens, so the icon must come from what was loaded earlier.
        Connect(online: false);
        Run.Scenes.Load("Page_Main");
        Player.Seconds(2.2);
        Assert.True(Player.Shows("Shop icon"));
    }

    [Theory]
    [InlineData("Not Found")]
    [InlineData("300,missing")]
    [InlineData("300,../preferences")]
    public void A_failed_first_load_leaves_no_empty_button(string reply)
    {
        Server.Replies[AppList] = Server.Replies[ShopList] = reply;
        Open("Page_Main");
        Player.Seconds(4);
        Assert.False(App.appSpotShow || Player.The<shopSpot>().shopSpotShow || Player.Shows("Shop icon"));
    }

    [Theory]
    [InlineData(placementList.RightBottom, 420, 869.0625f, 1709.0625f, 168.75f)]
    [InlineData(placementList.Middle, 0, 455.625f, 1086.5625f, 168.75f)]
    [InlineData(placementList.LeftTop, 160, 16.875f, 59.0625f, 93.75f)] // a diagonal of 350 mm
    public void The_icon_has_its_place(placementList anchor, float dpi, float x, float y, float edge)
    {
        Open(Stage.Workbench.Blank);
        Run.Screen.Resize(1080, 1920);
        Run.Screen.Dpi = dpi;
        // A unit is 8.4375 pixels here. Edge 20 makes 168.75; the margin at the right, 2 and 3,
        // makes 42.1875, so x is 1080 - 168.75 - 42.1875 = 869.0625. At 160 dpi the edge shrinks
        // to 93.75 while the margins keep their size.
        Run.Scenes.Place(appSpot.Make(anchor, 20, new(Overall: 2, Right: 3, Top: 5, Bottom: 3)));
        Player.Seconds(3);
        Assert.Equal((x, y), (App.rectIcon.X, App.rectIcon.Y));
        Assert.Equal(edge, App.rectIcon.Width, 0.001);
    }

    [Theory]
    [InlineData("App Spot IOS Free", false, null)]
    [InlineData("App Spot Android Premium", false, "p")]
    [InlineData("App Spot Android", true, null)]
    public void The_objects_name_and_the_family_switch_decide_what_is_asked(string name, bool family, string? marker)
    {
        Server.Replies[AppList] = "none";
        Open(Stage.Workbench.Blank);
        Player.Seconds(3);
        Server.Requests.Clear();
        GlobalVariables.Find()!.familyApp = family;
        // DeactivateOnFamilyApp is set in every row, so familyApp decides in the third. A name
        // with IOS asks nothing, and one with Premium sends p.
        Run.Scenes.Place(new(name) { Components = { new appSpot { DeactivateOnFamilyApp = true } } });
        Player.Seconds(3);
        Assert.Equal(marker == null ? [] : [marker], Server.To(AppList).Select(static request => request["spottype"]));
    }

    [Fact]
    public void The_list_of_apps_opens_their_pages_and_the_back_key_closes_only_it()
    {
        Open("Page_Games");
        Player.TapOn("More apps");
        Player.TapOn(Fox);
        Player.Object(SampleApps.Ids[0]).Get<appListLoadGame>().onClick("");
        Assert.Equal([Fox, SampleApps.Ids[0]], OpenedApps);
        Player.Key(Key.Escape);
        Player.Seconds(0.5);
        // The key closes the list alone; the social networks stay open and time keeps its pace of
        // 1.
        Assert.Equal((false, true, 1), (Player.Shows(Fox), Player.Shows("Social Networks"), Run.Time.Pace));
    }
}
