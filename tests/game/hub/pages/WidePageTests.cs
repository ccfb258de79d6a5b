/*
 * Checks the layout of the hub's pages in windows of different shapes. A test opens a page at a
 * given size, lets it settle for two seconds and measures its buttons in pixels of the screen.
 * ExpectGoodButtons holds the shared rules on reach, size and distance; Places records where the
 * buttons lie, so that a layout can be compared before and after resizing.
 */
using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;

namespace Playhouse.Tests.Hub;

public sealed class WidePageTests
{
    /// <summary>
    /// The menu button of one game, standing for the rest in the test that turns the pictures over.
    /// </summary>
    const string Boxes = "Menu 17";
    const int Smallest = 110; // pixels at 1920 x 1080

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1024, 768)]
    [InlineData(1280, 1024)]
    [InlineData(2560, 1080)]
    public void Every_button_is_whole_in_reach_and_large_enough(int width, int height)
    {
        foreach (var page in (string[])["Page_Games", "Page_Dancing", "Page_SoundBoard", "Page_SBoard", "Page_Main"])
        {
            using var player = new Player(page, new() { Width = width, Height = height });
            player.Seconds(2);
            ExpectGoodButtons(player);
            if (page == "Page_Games") Assert.All(GameTable.BestFirst, game => player.Object("Game " + game));
            // The main page is measured a second time in the dressing room, which has to keep the
            // same rules.
            if (page != "Page_Main") continue;
            player.The<RudozevBehaviours>().CustomizeMode();
            player.Seconds(1);
            ExpectGoodButtons(player);
        }
    }

    [Theory]
    [InlineData("Page_Main")]
    [InlineData("Page_Games")]
    [InlineData("Page_Dancing")]
    [InlineData("Page_SoundBoard")]
    [InlineData("Bedtime")]
    public void A_page_follows_a_window_that_changes_its_shape(string page)
    {
        using var player = new Player(page, new() { Width = 600, Height = 1000 });
        player.Seconds(2);
        // Taken before the window goes wide and back. Buttons must return to within 5 pixels of
        // it, and one that is missing afterwards fails the lookup by name.
        var upright = Places(player);
        player.Run.Screen.Resize(1920, 1080);
        player.Seconds(1);
        ExpectGoodButtons(player);
        player.Run.Screen.Resize(600, 1000);
        player.Seconds(1);
        var after = Places(player);
        Assert.All(upright, place => Assert.InRange(Vector2.Distance(place.Value, after[place.Key]), 0, 5));
    }

    [Fact]
    public void One_button_turns_the_games_that_have_a_menu_over_for_a_while()
    {
        using var player = new Player("Page_Games", new() { Width = 1920, Height = 1080 });
        player.Seconds(2);
        Assert.Null(player.Run.Scenes.Find(Boxes));
        player.Tap(player.Object("Menus"));
        // Ten seconds without a touch must turn the games back. The second time, the menu button
        // is tapped at once, while it is there.
        player.Seconds(10);
        Assert.Null(player.Run.Scenes.Find(Boxes));
        player.Tap(player.Object("Menus"));
        player.Tap(player.Object(Boxes));
        Assert.True(ScreenLOader.Instance is { IsBusy: true } && !StartFlags.isLoadAutoEntryPage);
    }

    /// <summary>
    /// Names serve as keys, so two buttons in reach with the same name would make ToDictionary
    /// throw.
    /// </summary>
    static Dictionary<string, Vector2> Places(Player player) => player.Run.Scenes.All<Button>().Where(player.Run.Interface.Reaches)
        .ToDictionary(static button => button.Object.Name, button => player.Run.Interface.PlaceOf(button.Object));

    /// <summary>Of two with one name, the upper one counts.</summary>
    static void ExpectGoodButtons(Player player)
    {
        var screen = player.Run.Screen;
        // The tighter side decides: at 1024 x 768 the factors are 0.71 and 0.53, so a button needs
        // about 59 pixels.
        var least = Smallest * Math.Min(screen.Height / 1080f, screen.Width / 1920f);
        var buttons = player.Run.Scenes.All<Button>().ToLookup(player.Run.Interface.Reaches);
        // A button out of reach is accepted if one with the same name can be reached.
        Assert.Empty(buttons[false].Select(static button => button.Object.Name).Except(buttons[true].Select(static button => button.Object.Name)));
        Assert.All(buttons[true], button => Assert.InRange(Math.Min(button.Pane.Size.X, button.Pane.Size.Y) * button.Pane.Pixels, least, float.MaxValue));
        Assert.Empty(ButtonPlaces.Faults(player, apart: 1));
        foreach (var arrow in player.Run.Scenes.All<Image>().Where(static image => image.Object.Name == "Arrow"))
        {
            // The right edge is the left one plus the width in pixels: 1800 + 50 * 2 = 1900 still
            // fits into 1920.
            var end = arrow.Pane.ToPicture.Translation.X + arrow.Pane.Size.X * arrow.Pane.Pixels;
            Assert.True(end <= screen.Width, $"the arrow on {arrow.Object.Parent!.Name} is cut off");
        }
    }
}
