/*
 * Walks through the runner's menu, its lesson, the stage map and the side games by taps and keys,
 * and checks which scene follows and what is stored. Open starts a scene with preferences written
 * as a line of words; Enter and Map choose the menu or the map. Tap finds an object by name,
 * touches it and waits half a second, so steps can follow each other directly. Where a scene
 * changes, a test must wait for it before the next tap.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Games.Runner;

/// <summary>The ways from the runner's menu, with real touches.</summary>
public class MenuTests
{
    /// <param name="mode">The tile, and the city that is touched.</param>
    /// <param name="stored">IsInfinity, IsFirstPersonView, CityID and runplayed afterwards.</param>
    [Theory]
    [InlineData("Endless/Toy Town", "", "howtoplay_run", "1 0 0 1")]
    [InlineData("Endless/Toy Town", "runplayed 1", "Game", "1 0 0 1")]
    [InlineData("Endless/All Cities", "HigherScore 1501 runplayed 1", "Game", "1 0 -1 1")]
    [InlineData("Own Eyes/Toy Town", "", "Game", "1 1 0 1")]
    [InlineData("Stages/China", "Level-3 1", "select level", "0 0 1 0")]
    [InlineData("Stages/Italy", "Level-C3 1", "select level", "0 0 2 0")]
    [InlineData("Stages/Italy", "HigherScore 1500 CityID 1", "MainMenue", "0 0 1 0")] // locked
    public void A_mode_and_a_city_lead_on(string mode, string before, string scene, string stored)
    {
        using var player = Enter(before);
        foreach (var name in mode.Split('/')) Tap(player, name);
        // A locked city leaves the menu open, so waiting for its scene would end at once and prove
        // nothing. Two seconds give a wrong departure time to show.
        if (scene == "MainMenue") player.Seconds(2);
        else player.UntilScene(scene);
        Assert.Equal(scene, player.Scene);
        // Keys that were never stored read as 0, so a locked city shows no trace of the choice.
        Assert.Equal(stored, string.Join(' ', new[] { "IsInfinity", "IsFirstPersonView", "CityID", "runplayed" }.Select(key => player.Run.Prefs.GetInt(key))));
    }

    [Fact]
    public void The_marked_tile_pays_twenty_coins_and_the_mark_goes_on()
    {
        using var player = Enter("");
        Tap(player, "Stages");
        // Names the chooser too, so that its own Back is the one touched.
        Tap(player, "City Chooser/Back");
        Tap(player, "Stages");
        // Both taps on Stages came while it bore the mark, and each paid 20.
        Assert.Equal(40, ShopData.CoinsInHand);
        Assert.Equal("Coins: 40", player.The<UIMainmenue>().CoinsInHand.Text);
        player.Key(Key.Escape);
        player.Seconds(4);
        Tap(player, "Stages");
        player.Key(Key.Escape);
        Tap(player, "Own Eyes");
        player.Key(Key.Escape);
        Tap(player, "Endless");
        // After the wait three tiles were tapped, but the sum rose by 20 only: just one of them
        // bore the mark.
        Assert.Equal(60, ShopData.CoinsInHand);
    }

    [Fact]
    public void A_bonus_is_paid_once_however_often_its_tile_is_tapped_while_the_doors_close()
    {
        using var player = Enter("");
        player.Seconds(10); // until the mark is on the crossing
        var tile = player.Object("Crossing");
        for (var i = 0; i < 6; i++)
        {
            player.Tap(tile);
            // Three updates are far too short for the doors to close, so the later taps still meet
            // the tile.
            player.Updates(3);
        }
        player.UntilScene("RudIveva");
        Assert.Equal(20, ShopData.CoinsInHand);
    }

    [Fact]
    public void The_mixed_city_is_for_endless_runs_only()
    {
        using var player = Enter("Level-3 1");
        Tap(player, "Stages");
        // Entering by stages must leave out the mixed city, although the same chooser shows it for
        // endless runs.
        Assert.Null(player.Run.Scenes.Find("All Cities"));
        player.Key(Key.Escape);
        Tap(player, "Endless");
        Assert.NotNull(player.Run.Scenes.Find("All Cities"));
    }

    [Fact]
    public void Back_leads_step_by_step_to_the_hub()
    {
        using var player = new Player("select level", new() { Age = 6 });
        player.Seconds(1);
        Tap(player, "Back");
        player.UntilScene("MainMenue");
        player.Seconds(2);
        Tap(player, "Karts");
        // The first Escape only closes the karts and stays in the menu. The second leads to the
        // hub.
        player.Key(Key.Escape);
        Assert.Equal("MainMenue", player.Scene);
        player.Key(Key.Escape);
        player.Until(() => player.Scene.StartsWith("Page_", StringComparison.Ordinal));
    }

    [Fact]
    public void The_mouse_alone_leads_from_a_run_through_all_scenes_of_the_menu_and_to_the_hub()
    {
        using var player = new Player("Game", new() { Width = 960, Height = 540, Age = 6, Preferences = { ["IsInfinity"] = "1" } });
        player.Updates(5);
        // Ends the loading directly, so that the run and its Pause button are there to be touched.
        player.The<LoadMainScene>().proceedWithGameLoad();
        player.Seconds(1);
        Tap(player, "Pause");
        Tap(player, "Menu");
        (string, string, string)[] games =
        [
            ("Crossing", "RudIveva", "Home"), ("Wheel", "fortuneWheel", "Back"),
            ("Surprise Egg", "EggMainmenue", "Back"), ("Water Race", "Dar Evezir Urar Ivor Evidi Doda", "Home"),
        ];
        foreach (var (tile, scene, back) in games)
        {
            // Arriving here first in each round also proves that the way back from the game before
            // it works.
            Arrive("MainMenue");
            Tap(player, tile);
            Arrive(scene);
            Tap(player, back);
        }
        Arrive("MainMenue");
        Tap(player, "Home");
        player.Until(() => player.Scene.StartsWith("Page_", StringComparison.Ordinal));
        // The tour began in a paused run, so pace 1 shows that leaving by the menu lifted the
        // pause.
        Assert.Equal((0, 1), (player.Run.Log.ErrorCount, player.Run.Time.Pace));

        void Arrive(string scene)
        {
            player.UntilScene(scene);
            player.Seconds(2); // the doors open
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_lesson_ends_in_a_run(bool isSkipped)
    {
        using var player = new Player("howtoplay_run", new() { Preferences = { ["IsInfinity"] = "1" } });
        // After 2 seconds the lesson is still on and Play skips it; after 8 it is left to end by
        // itself.
        player.Seconds(isSkipped ? 2 : 8);
        if (isSkipped) Tap(player, "Play");
        player.UntilScene("Game");
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    [Fact]
    public void On_the_map_the_baby_walks_before_locked_stages_but_plays_the_last_open_one()
    {
        using var player = Map("Level-1 1 Level-2 1 Level-3 2 runplayed 1");
        var map = player.The<LevelSelectionController>();
        for (var i = 0; i < 3; i++) Tap(player, "Next");
        // Places count from 0 and texts from 1. Place 3 is the fourth stage, which is locked, so
        // the text stays at the third.
        Assert.Equal((3, "Level 3"), (map.GetActualLevel(), map.levelNumber.Text));
        Tap(player, "Play");
        player.UntilScene("Game");
        player.Updates(3);
        // The third stage has number 2: the last open one is played, not the one the baby stands
        // before.
        Assert.Equal((2, false), (player.The<LevelManager>().CurrentLevelNo, player.The<LevelManager>()._InfinityMode));
    }

    [Fact]
    public void A_second_touch_starts_a_stage_and_none_starts_a_locked_one()
    {
        using var player = Map("CityID 1 Level-C1 1");
        // One stage is won, so stage 2 is open and stage 3 locked. Two touches on 3 must therefore
        // leave the map open.
        player.Tap(player.Object("3"));
        player.Seconds(3);
        player.Tap(player.Object("3"));
        player.Seconds(1);
        Assert.Equal("select level", player.Scene);
        Tap(player, "Previous");
        player.Seconds(3);
        // Previous has already moved the baby to stage 2, so one touch is enough here.
        player.Tap(player.Object("2"));
        player.UntilScene("Game");
        // Stage 2 is stored as 1, since stages count from 0, under a key of its own for this city.
        Assert.Equal(1, player.Run.Prefs.GetInt("CurrentLevelNo-C"));
    }

    [Fact]
    public void After_the_last_stage_the_map_stands_at_the_last_stage()
    {
        using var player = Map("CurrentLevelNo 60");
        // There are 60 stages, 0 to 59. The stored 60 means that all are won and is held at 59, as
        // is a further Next.
        Assert.Equal(59, player.The<LevelSelectionController>().GetActualLevel());
        Tap(player, "Next");
        Assert.Equal(59, player.The<LevelSelectionController>().GetActualLevel());
    }

    static Player Map(string stored) => Open("select level", stored);

    static Player Enter(string stored) => Open("MainMenue", stored);

    static Player Open(string scene, string stored)
    {
        var player = new Player(scene, new()
        {
            Width = 960, Height = 540,
            Preferences = stored.Split(' ', StringSplitOptions.RemoveEmptyEntries).Chunk(2).ToDictionary(static pair => pair[0], static pair => pair[1]),
        });
        player.Seconds(1);
        return player;
    }

    static void Tap(Player player, string path)
    {
        // Splits at the first slash only: "City Chooser/Back" is the child Back of City Chooser,
        // while a plain name is looked up in the whole scene.
        var parts = path.Split('/', 2);
        var found = player.Object(parts[0]);
        player.Tap(parts.Length == 1 ? found : found.Child(parts[1]));
        player.Seconds(0.5);
    }
}
