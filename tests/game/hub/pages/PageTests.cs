/*
 * Checks how the hub's pages, games and bedtime lead to one another, and what the launcher stores
 * on the way. Navigation is driven in two ways: Pages hands back an object with TransitionButtons
 * that takes messages by name, while Press taps a real button where it is seen. The tests then
 * step the player until the expected scene is open. The stored preferences HubPages.LastPage and
 * StartFlags.StartGDirectly carry state between pages and games, so many tests set them before the
 * start and read them afterwards.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;
using Playhouse.Tests.Consent;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Hub;

public sealed class PageTests
{
    [Fact]
    public void The_game_opens_on_the_main_page_and_ends_through_its_first_scene()
    {
        // The stored last page is 3, yet the main page has to open: a new start does not resume
        // where the last one ended.
        using var player = new Player("PrePostAd", new() { Age = 5, Preferences = { [HubPages.LastPage] = "3" } });
        player.UntilScene("Page_Main");
        // The scene can be open while the loader is still at work, so the test waits for it to be
        // idle before it sends the next button.
        player.Until(() => ScreenLOader.Instance is { IsBusy: false });
        Assert.Single(player.Run.Scenes.AllAny<GameManager>());

        Pages(player).Send("ToGames");
        player.UntilScene("Page_Games");
        player.Seconds(1.5);
        player.Key(Key.Escape);
        player.Seconds(0.5);
        player.TapMenu("quit");
        player.Until(() => player.Run.QuitRequested);
    }

    [Fact]
    public void Every_start_of_the_hub_ends_on_the_main_page()
    {
        // Loads the start scene three times, first from Page_Dancing and then from the main page
        // it led to. Finding a single GameManager after each visit shows that repeated starts do
        // not pile them up.
        using var player = new Player("Page_Dancing");
        for (var visit = 0; visit < 3; visit++)
        {
            player.Seconds(0.5);
            player.Run.Scenes.Load("RudozevGame");
            // From the second visit on, the page being left is Page_Main itself. Without this
            // update the wait below could be met by the old page.
            player.Update();
            player.UntilScene("Page_Main");
            Assert.Single(player.Run.Scenes.AllAny<GameManager>());
        }
    }

    /// <summary>
    /// A page number outside the ring, such as 99, is expected to end on the main page.
    /// </summary>
    [Theory]
    [InlineData("Page_Main", "ToPage", 2, "Page_Dancing")]
    [InlineData("Page_Main", "ToPage", 99, "Page_Main")]
    [InlineData("Page_Main", "ToGames", null, "Page_Games")]
    [InlineData("Page_Dancing", "ToHome", null, "Page_Main")]
    [InlineData("Page_Games", "NextGameSelection", null, "Page_Main")]
    [InlineData("Page_SoundBoard", "Next", null, "Page_SBoard")]
    [InlineData("Page_SBoard", "Next", null, "Page_Games")]
    public void Buttons_lead_from_page_to_page(string from, string button, object? value, string to)
    {
        using var player = new Player(from);
        Pages(player).Send(button, value);
        // Needed for the row that starts and ends on Page_Main, where waiting for the scene alone
        // would succeed before anything had happened.
        player.Seconds(0.5);
        player.UntilScene(to);
        player.Until(() => ScreenLOader.Instance is null or { IsBusy: false });
    }

    [Fact]
    public void The_buttons_lead_round_the_ring_of_pages_and_back()
    {
        // The steps form one walk: a button is looked for on the page the step before has opened,
        // so their order cannot be changed freely. Previous from Page_SBoard and again from
        // Page_SoundBoard retraces the way that Next has led.
        using var player = new Player("Page_Main");
        (string Button, string Page)[] ways =
        [
            ("Next", "Page_Dancing"), ("Next", "Page_SoundBoard"), ("Next", "Page_SBoard"), ("Previous", "Page_SoundBoard"), ("Previous", "Page_Dancing"),
            ("Home", "Page_Main"), ("bedtime", "Bedtime"), ("Home", "Page_Main"), ("games", "Page_Games"), ("Home", "Page_Main"),
        ];
        foreach (var (button, page) in ways)
        {
            player.Seconds(1.5);
            Press(player, button);
            player.UntilScene(page);
        }
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_games_page_started_like_a_game_leads_back_to_the_baby()
    {
        // The games page has a number in the game table and can be started with PlayGame. The back
        // key must then lead to Page_Main, not to Page_Dancing, from where it was started.
        using var player = new Player("Page_Dancing");
        Pages(player).Send("PlayGame", GameTable.GamesPage);
        player.UntilScene("Page_Games");
        player.Seconds(1);
        player.Key(Key.Escape);
        player.UntilScene("Page_Main");
    }

    [Fact]
    public void Bedtime_ends_by_itself_or_by_the_back_key()
    {
        // The first half touches nothing: the night must come within 6 seconds and the main page
        // within 12 more. The second half enters through SpecialSequence and leaves by Escape,
        // which has half a second to take effect.
        using var player = new Player("Bedtime");
        player.Until(() => player.Run.Scenes.Find("Night") != null, 6, "the night");
        player.Until(() => player.Scene == "Page_Main", 12, "the morning");
        player.The<SpecialSequence>().OpenSpecialSequence();
        player.UntilScene("Bedtime");
        player.Seconds(6);
        player.Key(Key.Escape);
        player.Seconds(0.5);
        Assert.Equal("Page_Main", player.Scene);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_sleeping_baby_only_wobbles_when_it_is_touched()
    {
        using var player = new Player("Bedtime");
        // Eight seconds are enough for the night to have come, which takes at most six.
        player.Seconds(8);
        var baby = player.The<BabyTouch>().Object;
        // The size is read before the tap because the answer is measured against it: a baby of
        // height 2 must be between 1.8 and 1.98 high just after the touch. No hearts may rise two
        // updates later.
        var size = baby.Scale.Y;
        player.Tap(0.5f, 0.45f);
        Assert.InRange(baby.Scale.Y, 0.9f * size, 0.99f * size);
        player.Updates(2);
        Assert.Equal(0, player.Object("Hearts").Get<Particles>().Count);
    }

    [Fact]
    public void Twelve_games_are_in_reach_and_the_arrow_leads_to_all_others()
    {
        var scenes = new Playhouse.Engine.Scenes.SceneList { Playhouse.Game.Scenes.All };
        // Gives a plain test scene to any game of the table that has none in the list, so the page
        // can be checked with the full table. Existing scenes stay as they are.
        foreach (var (number, game) in GameTable.All)
            if (scenes.Find(game.Scene) == null) scenes.Add(game.Scene, 5000 + number, game.Scene, static () => new TestScene(static () => []));
        using var player = new Player("Page_Games", new() { Scenes = scenes });
        player.Seconds(1.5);
        // InReach is a lazy query, so it must be turned into a set now; read later, it would tell
        // what is in reach after scrolling.
        var reached = InReach().ToHashSet();
        Assert.InRange(reached.Count, 12, 15);
        for (var press = 0; press < 2; press++)
        {
            Press(player, "Down");
            player.Seconds(1);
            // Games that have scrolled away are no longer in reach, so the sets are joined. Two
            // presses must complete the list, after which the arrow has nowhere left to lead and
            // is gone.
            reached.UnionWith(InReach());
        }
        Assert.Equal(GameTable.BestFirst.Length, reached.Count);
        Assert.Null(player.Run.Scenes.Find("Down"));

        IEnumerable<int> InReach() => GameTable.BestFirst.Where(game => player.Run.Interface.Reaches(player.Object("Game " + game).Get<Button>()));
    }

    [Theory]
    [InlineData("PokeCrate_InApp_Entry_Page")]
    [InlineData("Vuved Arere")]
    public void The_small_button_of_a_game_opens_its_menu_and_no_other_games(string game)
    {
        using var player = new Player("Page_Games");
        player.Seconds(1.5);
        // Buttons are named by a game's number, while the test rows give its scene, so the number
        // is looked up first.
        var number = GameTable.All.First(row => row.Value.Scene == game).Key;
        Press(player, "Menu " + number);
        Assert.True(ScreenLOader.Instance is { IsBusy: true } && !StartFlags.isLoadAutoEntryPage);
        // Kept to compare with after the other buttons were pushed. Its value depends on the game,
        // so the test asks for no change and not for a fixed value.
        var waitsOnMap = StartFlags.isStopLoadFurtMatch;

        foreach (var (other, row) in GameTable.All)
            if (other != number && row.Menu != null) player.Object("Menu " + other).Get<Button>().Push();
        Assert.Equal((0, waitsOnMap), (player.Run.Prefs.GetInt(StartFlags.StartGDirectly), StartFlags.isStopLoadFurtMatch));
    }

    [Theory]
    [InlineData("Page_Dancing")]
    [InlineData("Page_SBoard")]
    public void The_back_key_leads_to_the_baby(string page)
    {
        using var player = new Player(page);
        player.Seconds(1);
        player.Key(Key.Escape);
        player.UntilScene("Page_Main");
    }

    /// <summary>
    /// Both rows stand on the same page, so the stored number alone decides: 3 counts down to page
    /// 2, Page_Dancing, and 0 wraps round to Page_SBoard.
    /// </summary>
    [Theory]
    [InlineData(3, "Page_Dancing")]
    [InlineData(0, "Page_SBoard")]
    public void The_page_before_counts_from_the_last_one(int last, string expected)
    {
        using var player = new Player("Page_SoundBoard", new() { Preferences = { [HubPages.LastPage] = last.ToString() } });
        Pages(player).Send("Previous");
        player.UntilScene(expected);
    }

    /// <summary>
    /// With 3 stored, Next on the main page leaves 2 and not 4, so there it does not count on from
    /// the stored page. Previous counts 3 down to 2, and ToPage leaves the 3 alone.
    /// </summary>
    [Theory]
    [InlineData("Next", null, 2)]
    [InlineData("Previous", null, 2)]
    [InlineData("ToPage", 0, 3)]
    public void Only_leafing_changes_the_last_page(string button, object? value, int last)
    {
        using var player = new Player(button == "Next" ? "Page_Main" : "Page_Dancing", new() { Preferences = { [HubPages.LastPage] = "3" } });
        Pages(player).Send(button, value);
        player.Seconds(1);
        Assert.Equal(last, player.Run.Prefs.GetInt(HubPages.LastPage));
    }

    /// <summary>
    /// Page_SBoard is the exception: a game started there comes back to the main page.
    /// </summary>
    [Theory]
    [InlineData("Page_Games", "Page_Games")]
    [InlineData("Page_Dancing", "Page_Dancing")]
    [InlineData("Page_SoundBoard", "Page_SoundBoard")]
    [InlineData("Page_SBoard", "Page_Main")]
    public void A_game_comes_back_to_the_page_that_started_it(string page, string back)
    {
        using var player = new Player(page);
        Pages(player).Send("PlayGame", 0);
        player.UntilScene("2048");
        player.Seconds(1.5);
        player.The<ZelvoraController>().exit();
        player.UntilScene(back);
    }

    [Fact]
    public void A_touched_picture_starts_its_game_and_the_list_keeps_its_place()
    {
        using var player = new Player("Page_Games");
        player.Seconds(1.5);
        var picture = player.Object("Game 0");
        var list = player.The<ScrollView>();
        // In a window that shows the whole list there is nothing to drag. Where there is, a drag
        // that begins on the pictures must move the list and not start a game; Show then brings
        // the first picture back so that it can be tapped.
        if (list.Most > 0)
        {
            player.Drag(0.5f, 0.85f, 0.5f, 0.45f);
            Assert.True(list.Offset > 100);
            Assert.Equal("Page_Games", player.Scene);
            list.Show(picture.Get<Place>().Offset.Y + 200);
            player.Update();
        }
        var at = player.Run.Interface.PlaceOf(picture) / new System.Numerics.Vector2(player.Run.Screen.Width, player.Run.Screen.Height);
        // Read after the scrolling and just before the tap. The list of the newly opened page must
        // stand there again, within a tolerance of 1.
        var place = list.Offset;
        player.Tap(at.X, 1 - at.Y);
        player.UntilScene("2048");
        player.Seconds(1.5);
        player.The<ZelvoraController>().exit();
        player.UntilScene("Page_Games");
        player.Updates(2);
        Assert.Equal(place, player.The<ScrollView>().Offset, 1f);
    }

    /// <summary>
    /// Adds the direct variants of the manager and the buttons, with which a change of scene must
    /// be complete half a second after the message. Game 34 is expected to end on Page_Main.
    /// </summary>
    [Theory]
    [InlineData("Next", null, "Page_Dancing")]
    [InlineData("ToGames", null, "Page_Games")]
    [InlineData("PlayGame", 0, "2048")]
    [InlineData("PlayGame", 34, "Page_Main")]
    public void Without_doors_pages_and_games_open_at_once(string button, object? value, string to)
    {
        using var player = new Player("Page_Main", new() { Preferences = { [HubPages.LastPage] = "1" } });
        player.Run.Scenes.Place(new("Direct") { Components = { new GameManagerDirect(), new TransitionButtonsDirect() } });
        player.Updates(2);
        player.Object("Direct").Send(button, value);
        player.Seconds(0.5);
        Assert.Equal(to, player.Scene);
    }

    /// <summary>Places are fractions of the window.</summary>
    [Theory]
    [InlineData("Bedtime", 1920, 0.07f, 0.8f, "room_horse")]
    [InlineData("Page_Main", 1920, 0.07f, 0.8f, "room_horse")]
    [InlineData("Page_Main", 1920, 0.5f, 0.05f, "pop_3")]
    [InlineData("Page_Dancing", 1920, 0.05f, 0.65f, "room_drums")]
    [InlineData("Page_SoundBoard", 1920, 0.95f, 0.85f, "room_xylophone")]
    [InlineData("Page_SoundBoard", 648, 0.18f, 0.64f, "drum")]
    public void A_painted_toy_answers_where_it_is_seen(string page, int width, float x, float y, string sound)
    {
        using var player = new Player(page, new() { Width = width, Height = 1080 });
        player.Seconds(1);
        // The fractions become window pixels first, 0.07 of 1920 being 134.4, and then a point on
        // the screen. SoundAt is asked directly, so the test learns which toy is painted there
        // without tapping it.
        var point = player.Run.Screen.FromWindow(new(x * width, y * 1080));
        Assert.Equal(sound, PaintedToys.SoundAt(player.Object("Painting").Get<Image>(), point));
    }

    /// <summary>What is stored before, what the launcher leaves behind for the game.</summary>
    [Theory]
    [InlineData(10, 0, 0, 0, true)]
    [InlineData(10, 1, 0, 0, false)]
    [InlineData(17, 1, 0, 0, false)]
    [InlineData(3, 1, 0, 0, false)]
    [InlineData(1, 1, 0, 1, false)]
    [InlineData(31, 0, 4, 0, false)]
    [InlineData(33, 0, -1, 0, false)]
    [InlineData(34, 0, 4, 0, false)]
    [InlineData(35, 1, 0, 1, false)]
    public void Games_find_their_start_flags(int game, int menuFirst, int lastPage, int menuAfter, bool playsAtOnce)
    {
        // The flags are read straight after the message, with no update between, so they must be
        // set before the game's scene loads. Game 10 plays at once when 0 was stored; with 1
        // stored it does not, and the 1 is used up. Games 1 and 35 leave the 1 in place.
        using var player = new Player("Page_Games", new() { Preferences = { [StartFlags.StartGDirectly] = menuFirst.ToString() } });
        Pages(player).Send("PlayGame", game);
        Assert.Equal(lastPage, player.Run.Prefs.GetInt(HubPages.LastPage));
        Assert.Equal(menuAfter, player.Run.Prefs.GetInt(StartFlags.StartGDirectly));
        Assert.Equal(playsAtOnce, StartFlags.isLoadAutoEntryPage);
    }

    /// <summary>
    /// Takes the listed numbers away from the table's keys; a game added to the table but not to
    /// BestFirst would show up here by its number.
    /// </summary>
    [Fact]
    public void Every_game_has_a_place_on_the_games_page_but_the_page_itself() =>
        Assert.Equal([GameTable.GamesPage], GameTable.All.Keys.Except(GameTable.BestFirst));

    /// <summary>
    /// Taps the place where the button is seen, so a button that is covered or off the screen does
    /// not answer. PlaceOf counts y from the bottom and Tap from the top: 270 of 1080 pixels
    /// becomes 1 - 0.25 = 0.75.
    /// </summary>
    static void Press(Player player, string button)
    {
        var at = player.Run.Interface.PlaceOf(player.Object(button));
        player.Tap(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
    }

    /// <summary>
    /// Uses the page's own "Pages" object if there is one and places one otherwise. The updates
    /// before let the page set itself up, and those after let the new component start before a
    /// message reaches it.
    /// </summary>
    static Playhouse.Engine.Scenes.SceneObject Pages(Player player)
    {
        player.Updates(2);
        if (player.Run.Scenes.Find("Pages") is { } pages) return pages;
        pages = new("Pages") { Components = { new TransitionButtons() } };
        player.Run.Scenes.Place(pages);
        player.Updates(2);
        return pages;
    }
}
