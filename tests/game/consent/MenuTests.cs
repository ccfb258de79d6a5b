/*
 * Checks the menus that lie over the scene Page_Games: the quit menu, the resume screen after a
 * pause and the social menu. Games opens that scene directly, without the gate. Tests set
 * Time.Scale and read Time.Pace, which is 0 while a menu holds the game and must afterwards equal
 * the scale again. Entries are tapped by the label of their area through TapMenu, as each menu is
 * one image. The last test builds the menus itself and looks only at their size and place.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Consent;
using Playhouse.Stage.Play;
using Playhouse.Stage.Server;

namespace Playhouse.Tests.Consent;

public sealed class MenuTests
{
    [Fact]
    public void The_quit_menu_holds_the_game_and_gives_back_exactly_its_speed()
    {
        using var player = Games();
        var menu = player.The<quitMenu>();
        // A speed of 0 shows that a game which already stood still is not set going by the menu.
        // The rounds also cover both ways in, door and Escape, and both ways out, cancel and
        // Escape.
        foreach (var speed in (float[])[0.5f, 0, 1])
        {
            player.Run.Time.Scale = speed;
            if (speed == 1) player.TapOn("Door");
            else player.Key(Key.Escape);
            player.TapMenu("more"); // not offered without a host
            player.Tap(0.27f, 0.9f);
            // Neither the missing entry nor a tap at another place may close the menu or start
            // loading.
            Assert.Equal((true, 0, false), (menu.quitActive, player.Run.Time.Pace, player.Run.Scenes.IsLoading));
            if (speed == 0) player.TapMenu("cancel");
            else player.Key(Key.Escape);
            Assert.Equal((false, speed), (menu.quitActive, player.Run.Time.Pace));
        }
        // Buttons under the menu must take touches again once it is closed.
        Assert.All(player.Run.Scenes.All<Playhouse.Engine.Interface.Button>(), button => Assert.True(button.Pane.TakesTouches));
        Assert.False(player.Shows("Social Networks") || player.Shows("Rate It Automatic") || player.Shows("Settings"));
    }

    /// <summary>
    /// A market address is turned into the page of the store. A file address and a bare program
    /// name open nothing, which null stands for.
    /// </summary>
    [Theory]
    [InlineData("market://details/?id=other", "/store/apps/details?id=other")]
    [InlineData("file:///bin/sh", null)]
    [InlineData("calc.exe", null)]
    public void More_apps_opens_only_a_link(string reply, string? opened)
    {
        using var server = new StandInServer { Replies = { ["more_apps.pl"] = reply } };
        using var player = Games(server);
        player.Key(Key.Escape);
        player.TapMenu("more");
        player.Seconds(1);
        var request = Assert.Single(server.To("more_apps.pl"));
        // The query names the menu that asks. The social menu sends its own name to the same page.
        Assert.Equal(("appquitmenu", "y", "android"), (request.Query, request["pl"], request["os"]));
        Assert.Equal(opened, player.Opened().SingleOrDefault());
        // The tap is reported even when the reply is refused.
        Assert.Contains("quit quit more", server.Analytics);
    }

    [Fact]
    public void A_pause_is_followed_by_the_resume_screen_unless_it_was_expected()
    {
        using var player = Games();
        var menu = player.The<quitMenu>();
        // Announces a pause that is expected. It holds for one pause only, as the next one below
        // brings the resume screen.
        menu.Object.Send("SkipResume");
        player.Run.Pause(away: true);
        player.Seconds(1);
        player.Run.Pause(away: false);
        player.Update();
        Assert.Equal((false, 1), (menu.resumeActive, player.Run.Time.Pace));

        player.Minimise(5);
        player.Seconds(1);
        Assert.Equal((true, 0), (menu.resumeActive, player.Run.Time.Pace));
        player.TapMenu(" ");
        Assert.Equal((false, 1), (menu.resumeActive, player.Run.Time.Pace));
    }

    [Fact]
    public void The_social_menu_opens_its_pages_and_keeps_the_back_key_from_the_quit_menu()
    {
        using var server = new StandInServer();
        using var player = Games(server);
        foreach (var area in (string[])["facebook", "twitter", "youtube", "more", "cancel"])
        {
            player.Tap(player.The<socialNetworksIcon>().Place());
            Assert.Equal(0, player.Run.Time.Pace);
            player.TapMenu(area);
            player.Seconds(0.5);
            Assert.Equal(1, player.Run.Time.Pace);
        }
        // Only the first three are compared, because the reply to "more" may open a further page.
        Assert.Equal(["/pages/friends", "/pages/news", "/pages/videos"], player.Opened()[..3]);
        Assert.Equal("socialnetworks", Assert.Single(server.To("more_apps.pl")).Query);
        var reports = server.Analytics.Where(static line => line.StartsWith("socialnetwork socialnetwork "));
        // The taps on youtube and cancel leave no such report.
        Assert.Equal(["facebook", "twitter", "more"], reports.Select(static line => line.Split(' ')[2]));

        // Closing must give back the 0 that was set before, not a speed of 1.
        player.Run.Time.Scale = 0;
        player.Tap(player.The<socialNetworksIcon>().Place());
        player.Key(Key.Escape);
        player.Seconds(0.2);
        Assert.Equal((false, false, 0), (player.The<socialNetworks>().socialActive, player.The<quitMenu>().quitActive, player.Run.Time.Pace));
    }

    [Theory]
    [InlineData(152, 1, 1)]
    [InlineData(230, 1.5f, 1)]
    [InlineData(254, 1.7f, 1.7f)]
    [InlineData(900, 2.5f, 2.5f)]
    public void Menus_shrink_on_large_screens_and_take_the_last_place_that_is_set(float diagonal, float quitDivisor, float socialDivisor)
    {
        using var player = Games();
        // Turns a diagonal in millimetres into dots per inch for a screen of 540 by 960. At 254
        // mm, which is 10 inches, its 1101 pixels give about 110.
        player.Run.Screen.Dpi = MathF.Sqrt(540 * 540 + 960 * 960) * 25.4f / diagonal;
        var quit = new quitMenu { SimulatePhoneInEditor = false, imageSizePortrait = 2, LeftTop = true, Middle = true }.createImage();
        var social = new socialNetworks { SimulatePhoneInEditor = false, imageSizePortrait = 2, RightBottom = true, marginOverall = 512 }.createImage();
        Assert.Equal(540 / quitDivisor, quit.Width, 2);
        // Both LeftTop and Middle are set and Middle wins, so the centre lies at half of 960.
        Assert.Equal(480, quit.Center.Y, 2);
        Assert.Equal(-540 / socialDivisor, social.X, 2);
    }

    static Player Games(StandInServer? server = null)
    {
        var player = new Player("Page_Games", new() { Server = server });
        player.Seconds(1.5);
        return player;
    }
}
