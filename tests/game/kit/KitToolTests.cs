/*
 * Plays the example game through its first levels and back to the hub, and tries the tools around
 * it: slider, store button, test banner, test windows and spline. Open starts each run on a wide
 * screen with the example registered, and PlaceOf turns an object's place in the world into the
 * fractions of the screen that taps and drags take. Only the spline test needs no run.
 */
using System.Numerics;
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Kit;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Kit;

/// <summary>The workbench's example game, and the tools that stand in its levels.</summary>
public sealed class KitToolTests
{
    static readonly KitGame example = ExampleGame.Kit;

    [Fact]
    public void The_example_has_one_scene_for_its_menus_and_one_for_each_level()
    {
        using var games = Open(example.EntryScene);
        var player = games.Player;
        games.Tap("Start");
        games.Tap("Group 1");
        games.Tap("Level 1", "1");
        // Level 1 is done at once and earns 3 stars; 9 s of waiting in level 2 cost one, which the
        // assertion below sees as 2. Group 1 ends there, so scene 3 is already level (2, 1).
        foreach (var (seconds, next) in new[] { (0, "2"), (9, "3") })
        {
            player.Seconds(seconds);
            var (star, ring) = (PlaceOf(player, "Star"), PlaceOf(player, "Ring"));
            player.Drag(star.X, star.Y, ring.X, star.Y, 0.5);
            player.Seconds(1.6);
            games.Tap("Next level", next);
        }
        Assert.Equal(example.MenuMusic, player.Run.Sound.Music.Clip?.Name); // it has no other, and may play it anywhere
        Assert.Equal((3, 2, (2, 1)), (example.LevelManager.GetStars(1, 1), example.LevelManager.GetStars(1, 2), example.LevelManager.Current));
        Assert.Equal(["levels", "groups", "entry", "Page_Games"], games.BackToHub());
        Assert.Single(player.Run.Scenes.All<ZelvoraTestBanner>());
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>
    /// Dragging left makes it louder, starting from 50. 0.0281 of the width is worth 12.5 percent,
    /// so -0.18 would come to about 130 and stops at 100, while 0.3 to the right stops at 0.
    /// </summary>
    [Theory]
    [InlineData(0, -0.0281f, 62.5f)] // half a unit of the world
    [InlineData(0, 0.3f, 0)]
    [InlineData(0, -0.18f, 100)]
    [InlineData(-0.05f, 0.1f, 50)] // began beside the knob
    public void The_slider_follows_a_drag_that_began_on_its_knob(float from, float by, float percents)
    {
        using var games = Open("1");
        var knob = PlaceOf(games.Player, "Knob");
        games.Player.Drag(knob.X + from, knob.Y, knob.X + from + by, knob.Y, 1);
        Assert.Equal(percents, games.Player.Run.Prefs.GetFloat("Example_Loudness", 50), tolerance: 0.5);
    }

    [Fact]
    public void Store_button_and_banner_lead_to_the_other_game_where_one_is_set()
    {
        using var games = Open("1");
        var device = games.Player.Run.Device;
        Assert.False(games.Shows("Store"));
        Publisher.Current = new() { OtherAppId = "other" };
        Servers.Current = new(StorePage: device.StorePage = "https://store.test/?id=");
        games.Open("1");
        var store = PlaceOf(games.Player, "Store");
        games.Player.Tap(store.X, store.Y);
        games.Player.Tap(0.02f, 0.99f);
        Assert.Equal([new("https://store.test/?id=other"), new Uri("https://store.test/?id=other")], ((RecordedLinks)device.Links).Opened);
    }

    /// <summary>
    /// Half the shorter side of 1080 gives a width of 540, and 540 * 100 / 640 a height of 84.375.
    /// Centred, x is (1080 - 540) / 2 = 270; at the bottom, y is 1920 - 84.375 = 1835.625. With two
    /// places set, RightBottom wins over LeftTop.
    /// </summary>
    [Theory]
    [InlineData(BannerPlaces.MiddleBottom, 1080, 1920, 270, 1835.625f)]
    [InlineData(BannerPlaces.LeftTop | BannerPlaces.RightBottom, 1920, 1080, 1380, 995.625f)]
    [InlineData(BannerPlaces.None, 1080, 1920, 0, 0)]
    public void The_test_banner_scales_with_the_shorter_side(BannerPlaces places, int width, int height, float x, float y)
    {
        using var games = Open("Page_Games");
        var banner = new ZelvoraTestBanner("ui/star") { Places = places };
        banner.CreateHouseAdBanner(new(width, height), new(640, 100));
        Assert.Equal(new Area(x, y, 540, 84.375f), banner.rectIcon);
    }

    [Fact]
    public void The_windows_unlock_in_bulk_and_open_level_ends()
    {
        using var games = Open("1");
        var values = games.Player.The<TestValues>();
        // More than a level can have; the page that Create opens has to cut it to 3.
        values.stars = 7;
        values.Create(success: true);
        Assert.Equal((3, 387), (LevelCompleted.instance!.stars, LevelCompleted.instance.score));
        values.Create(success: false);
        Assert.False(LevelCompleted.instance!.success);

        games.Player.The<TestManager>().Unlock();
        games.Player.Seconds(0.1);
        Assert.Equal((true, 6, false), (example.LevelManager.IsUnlockedGroup(5), example.LevelManager.GetLastUnlockedLevelInGroup(5), LevelCompleted.IsShown));
        games.Player.The<TestManager>().Lock();
        Assert.False(example.LevelManager.IsUnlockedGroup(2));
    }

    /// <summary>
    /// Two to four corners give (corners - 2) * 10 + 1 samples, five give 32, and a single point
    /// gives null. With five, it is sample 1 and not sample 0 that equals the first corner.
    /// </summary>
    [Theory]
    [InlineData(1, null)]
    [InlineData(2, 1)]
    [InlineData(3, 11)]
    [InlineData(4, 21)]
    [InlineData(5, 32)]
    public void A_spline_is_sampled_ten_times_a_span(int corners, int? samples)
    {
        Vector3[] points = [.. Enumerable.Range(1, corners).Select(static i => new Vector3(i, i % 2, 0))];
        var line = BSpline.GetBSpline(points);
        Assert.Equal(samples, line?.Count);
        if (corners == 5) Assert.True(line![1] == points[0] && Vector3.Distance(line[^1], points[^1]) < 0.001f);
    }

    /// <summary>
    /// WorldToScreen gives pixels and counts height from the opposite edge to Tap and Drag, hence
    /// the division and the 1 - y. The scene must hold an object named Main Camera.
    /// </summary>
    static Vector2 PlaceOf(Player player, string name)
    {
        var at = player.Object("Main Camera").Get<Camera>().WorldToScreen(player.Object(name).WorldPosition);
        return new(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
    }

    static SmallGames Open(string scene) => new(scene, other: example, isWide: true);
}
