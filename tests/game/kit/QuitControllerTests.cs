/*
 * Follows the back key from a game through its menus to the hub page. The tests press Escape, let
 * time pass and compare the page or scene reached, often through BackToHub, which repeats this
 * until the hub is open. Other listeners can take the key before the quit controller acts, and the
 * last test puts one in a game's own place in that order.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;
using static Playhouse.Tests.Kit.SmallGames;

namespace Playhouse.Tests.Kit;

public sealed class QuitControllerTests
{
    [Fact]
    public void One_controller_goes_along_until_the_first_page_opens()
    {
        using var games = new SmallGames(Candy.GameScene);
        var controller = games.Player.The<QuitButtonController>();
        games.Player.Key(Key.Escape);
        games.Player.Seconds(2);
        // The list must hold this very controller and no other, so it has come along from the game
        // scene and no second one was made.
        Assert.Equal([controller], games.Player.Run.Scenes.AllAny<QuitButtonController>());
        Assert.Equal(["groups", "entry", "Page_Games"], games.BackToHub());
        Assert.Null(games.Player.Run.Scenes.FindAny("QuitController"));
    }

    /// <summary>
    /// Under the usual rules the menu opens only away from the entry page, and under those of
    /// Blocks it opens on it. Under those of Boxes it is shown but Open is not called.
    /// </summary>
    [Theory]
    [InlineData("usual", true, false)]
    [InlineData("usual", false, true)]
    [InlineData("boxes", false, false)]
    [InlineData("blocks", true, true)]
    public void A_scene_for_all_menus_ends_at_its_quit_menu(string rules, bool onEntryPage, bool opens)
    {
        var game = new KitGame("One")
        {
            Groups = [new()], Play = Empty, Title = "boxtap/title", Theme = new("boxes"), LevelsScene = "One_InApp_Entry_Page",
            QuitRules = rules switch { "boxes" => QuitRules.Boxes, "blocks" => QuitRules.Blocks, _ => QuitRules.Usual },
        };
        using var games = new SmallGames(game.EntryScene, other: game);
        var menu = new Menu();
        games.Player.Run.Scenes.Place(new("Quit Menu Test") { Active = false, Components = { menu } });
        if (!onEntryPage)
        {
            // Start leads on from the entry page inside the same scene, as this game has its
            // levels there; the tool is then switched off before the key is pressed.
            games.Tap("Start");
            games.Player.Object("LEVEL_MANAGER_TOOL").Active = false;
        }
        games.Player.Key(Key.Escape);
        games.Player.Seconds(1);
        Assert.Equal((true, opens, 1), (games.Shows("Quit Menu Test"), menu.IsOpen, game.KitPreferences.GetInt("FromEnrty")));
    }

    [Fact]
    public void Where_it_is_not_removed_on_the_way_out_it_leads_to_the_hub_and_leaves_the_key_to_whoever_wants_it()
    {
        using var games = new SmallGames(Candy.GameScene);
        var player = games.Player;
        player.Set(ReturnState.OriginalLevel, "Page_Games");
        // With an empty list nothing is removed on leaving, so the controller is still there when
        // another scene opens.
        player.The<ZelvoraController>().destroyObjectName = [];
        ZelvoraController.Leave();
        player.Seconds(4);
        games.Open("Elsewhere");
        var presses = 0;
        var listener = player.Object("Thing").Add<Menu>();
        // The listener claims the first press and lets the second through. So the first leaves the
        // scene as it is, and the second reaches the controller, which leads to the hub.
        player.Run.BackKey.Listen(listener, BackOrder.Leave, () => ++presses == 1);
        foreach (var scene in new[] { "Elsewhere", "Page_Games" })
        {
            player.Key(Key.Escape);
            player.Seconds(2);
            Assert.Equal(scene, player.Scene);
        }
    }

    [Fact]
    public void Where_the_program_starts_and_ends_the_key_quits()
    {
        using var games = new SmallGames(Candy.GameScene);
        games.Open("PreAd");
        games.Player.Key(Key.Escape);
        games.Player.Updates(3);
        Assert.True(games.Player.Run.QuitRequested);
    }

    [Fact]
    public void A_game_that_saves_its_board_on_the_back_key_is_asked_first()
    {
        using var games = new SmallGames(Blocks.LevelsScene);
        games.Open(Blocks.GameScene);
        // The board answers the key first and goes to the entry page, so the levels and groups do
        // not appear among the pages.
        games.Player.Run.BackKey.Listen(games.Player.The<Board>(), BackOrder.Game, static () => NextStep.GoTo(Blocks.EntryScene, after: 0.5f));
        Assert.Equal(["entry", "Page_Games"], games.BackToHub());
    }

    sealed class Menu : Component
    {
        /// <summary>
        /// Set by Open, which the tests do not call themselves; it tells whether the controller
        /// opened the menu or only showed it.
        /// </summary>
        public bool IsOpen;

        public void Open() => IsOpen = true;
    }
}
