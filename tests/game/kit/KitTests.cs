/*
 * Walks through the kit's pages, from the entry over groups and levels to play and finish, by
 * tapping buttons and pressing keys, and checks scenes, stored progress, sound and the error log.
 * SmallGames opens a run with small games such as Candy and Boxes, while tests of real scenes use
 * a Player directly. LevelManager and KitPreferences are read and written only while such a run is
 * open. games.End finishes a level in the play scene, so that scene has to be loaded first.
 */
using Playhouse.Engine.Device;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.TapReskins.Fish;
using Playhouse.Game.Kit;
using Playhouse.Stage.Kit;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;
using static Playhouse.Tests.Kit.SmallGames;

namespace Playhouse.Tests.Kit;

public sealed class KitTests : InFolder
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_child_plays_from_the_first_page_into_the_second_group_and_finds_all_of_it_again(bool isWide)
    {
        // This run is closed before the next opens on the same folder, so what the second finds
        // has come from storage.
        using (var games = new SmallGames(Candy.EntryScene, folder, isWide: isWide))
        {
            games.Tap("Start", Candy.LevelsScene);
            games.Tap("Group 2"); // still asleep
            games.Tap("Group 1");
            games.Tap("Level 2"); // not its turn
            Assert.Equal(Candy.LevelsScene, games.Player.Scene);
            games.Tap("Level 1", Candy.HowToPlayScene);
            games.Tap("Play", Candy.GameScene);
            games.End(Candy, success: true, stars: 2, score: 700);
            games.Tap("Next", Candy.GameScene);
            Assert.Equal((1, 2), Candy.LevelManager.Current);

            games.End(Candy, success: true, stars: 3, score: 900);
            games.Tap("Reload", Candy.GameScene);
            Assert.Equal((1, 2), Candy.LevelManager.Current);
            // A poorer result than the 3 stars before; the second run still finds 3, so the best
            // is kept. Level 2 is the last of group 1, hence Next goes on to (2, 1).
            games.End(Candy, success: true, stars: 1, score: 100);
            games.Tap("Next", Candy.GameScene);
            Assert.Equal((2, 1), Candy.LevelManager.Current);
            Assert.Equal((1, 1), Boxes.LevelManager.Current);
            Assert.Equal(1, Boxes.LevelManager.GetLastUnlockedLevelInGroup(1));
        }

        using var again = new SmallGames(Candy.EntryScene, folder, isWide: isWide);
        Assert.Equal([2, 3], new[] { 1, 2 }.Select(level => Candy.LevelManager.GetStars(1, level)));
        Assert.True(Candy.LevelManager.IsFinished(1) && Candy.LevelManager.IsUnlockedGroup(2));
        again.Tap("Levels", Candy.LevelsScene);
        again.Tap("Group 1"); // only looked at
        again.Tap("Back");
        again.Tap("Back", Candy.EntryScene);
        again.Tap("Resume", Candy.GameScene);
        Assert.Equal((2, 1), Candy.LevelManager.Current);
    }

    [Theory]
    [InlineData("PokeSweet_InApp_Game")]
    [InlineData("PokeCrate_InApp_Game")]
    [InlineData("InApp_Clear_Path")]
    [InlineData("LumaBrix_Game")]
    [InlineData("Vuved Arere")]
    public void One_tap_leads_home_from_play_and_nothing_of_the_game_comes_along(string scene)
    {
        using var player = new Player(scene);
        player.Seconds(1);
        player.Tap(player.Object("Home"));
        player.UntilScene("Page_Games");
        player.Seconds(1);
        Assert.Null(player.Run.Scenes.FindAny("QuitController"));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_sound_switch_holds_in_every_game_but_not_in_the_hub()
    {
        using var games = new SmallGames(Candy.EntryScene);
        var sound = games.Player.Run.Sound;
        games.Tap("Settings");
        games.Tap("BUTTON_SOUND");
        Assert.Equal((0, 1), (sound.EffectsVolume, sound.MusicVolume));
        // The hub plays at full volume though the switch is still off, and Boxes then starts muted
        // by the switch that was set in Candy.
        games.Player.Run.Scenes.Load("Page_Games");
        games.Player.Seconds(0.1);
        Assert.Equal(1, sound.EffectsVolume);
        games.Player.Run.Scenes.Load(Boxes.EntryScene);
        games.Player.Seconds(1);
        Assert.Equal(0, sound.EffectsVolume);
        games.Tap("Settings");
        games.Tap("BUTTON_SOUND");
        Assert.Equal(1, sound.EffectsVolume);
    }

    [Fact]
    public void Progress_is_stored_under_names_that_never_change()
    {
        using var games = new SmallGames(Candy.EntryScene);
        var prefs = games.Player.Run.Prefs;
        Assert.Equal((3, "WINTER"), (prefs.GetInt("PokeSweet_LevelsCount_Group_2"), prefs.GetText("PokeSweet_SeasonName_Group_2")));
        // The default of 5 tells a stored 0 from a missing key.
        Assert.Equal((0, 1), (prefs.GetInt("PokeSweet_IsComingSoon_Group_2", 5), prefs.GetInt("PokeSweet_IsComingSoon_Group_3")));

        games.Player.Run.Scenes.Load(Candy.GameScene);
        games.Player.Seconds(1);
        // The rows build on one another, so their order matters. After a lost level the code is 5;
        // it is 99 after (2, 3), the last level of group 2, behind which group 3 is marked as
        // coming soon. The row for (1, 2) stands last because the values checked below are those
        // it leaves.
        foreach (var (group, level, success, code) in new[] { (1, 1, true, 0), (1, 1, false, 5), (2, 3, true, 99), (1, 2, true, 1) })
        {
            Candy.LevelManager.Choose(group, level);
            games.End(Candy, success, stars: 2, score: 70);
            Assert.Equal(code, prefs.GetInt("PokeSweet_LastLevelPlayed"));
            games.Tap("Menu", Candy.LevelsScene);
            games.Player.Run.Scenes.Load(Candy.GameScene);
            games.Player.Seconds(1);
        }
        string[] names =
        [
            "IsUnlocked_Group_2", "LevelManager_CurrentGroup", "LevelManager_CurrentLevel", "LevelManager_LastUnlockedLevel_Group_1",
            "LevelManager_Stars_Group_1_Level_2", "LevelManager_ReturnedFromGame", "LevelCompleted-new-record-1-2", "FromEnrty",
        ];
        // Paired with the names by position. -1 stands for a missing key, so the final 0 must have
        // been stored. The win in (1, 2) has already moved the current level to (2, 1), and the
        // last unlocked level of group 1 is 3, one beyond its two levels.
        Assert.Equal([1, 2, 1, 3, 2, 1, 70, 0], names.Select(name => prefs.GetInt("PokeSweet_" + name, -1)));

        // This key carries no game's prefix. The entry scene passes straight on to the levels when
        // it finds the flag, and the flag is cleared, so that it works once.
        prefs.SetInt("HomeButtonPressedInGame", 1);
        games.Player.Run.Scenes.Load(Candy.EntryScene);
        games.Player.UntilScene(Candy.LevelsScene);
        Assert.Equal(0, prefs.GetInt("HomeButtonPressedInGame"));
    }

    [Fact]
    public void A_finger_that_is_still_down_touches_nothing_on_the_next_page()
    {
        using var games = new SmallGames(Candy.HowToPlayScene);
        var player = games.Player;
        // Held and never let go: the press that leads from this page into play must not do so
        // again when the page is back.
        player.Press(0.5f, 0.2f);
        player.UntilScene(Candy.GameScene);
        player.Run.Scenes.Load(Candy.HowToPlayScene);
        player.Seconds(2);
        Assert.Equal(Candy.HowToPlayScene, player.Scene);
    }

    [Theory]
    [InlineData("PokeSweet_InApp_Game", "levels groups entry Page_Games")]
    [InlineData("LumaBrix_Game", "levels groups entry Page_Games")]
    [InlineData("InApp_Clear_Path", "Page_Games")] // it has no quit controller
    [InlineData("Scenes_InApp_Game", "levels entry Page_Games")]
    public void The_back_key_leads_from_play_to_the_hub(string scene, string pages)
    {
        // A game of one group with IsScenesGame set: the way back from its play skips the groups
        // page. It is registered for each row, but opened only in the last.
        var byScenes = new KitGame("Scenes") { Groups = [new()], Play = Empty, Title = "boxtap/title", Theme = new("boxes"), IsScenesGame = true };
        using var games = new SmallGames(scene, other: byScenes);
        Assert.Equal(pages.Split(' '), games.BackToHub());
    }

    [Fact]
    public void The_back_key_waits_to_be_let_go_and_closes_the_options_first()
    {
        using var games = new SmallGames(Candy.LevelsScene);
        var player = games.Player;
        player.Run.Input.PressKey(Key.Escape);
        player.Seconds(2);
        player.Run.Input.ReleaseKey(Key.Escape);
        // Neither two seconds of holding the key nor the first 0.45 s after its release turn the
        // page.
        player.Seconds(0.45);
        Assert.Equal("groups", games.Page);
        player.Seconds(1);
        games.Tap("Settings");
        player.Key(Key.Return); // leaves from the page itself, not from behind the switches
        Assert.Equal(["entry", "Page_Games"], games.BackToHub());
    }

    [Fact]
    public void Level_pages_that_wait_in_the_first_scene_are_shown_without_a_load()
    {
        using var games = new SmallGames(Boxes.EntryScene);
        var loads = 0;
        games.Player.Run.Scenes.Loaded += _ => loads++;
        // Select runs lazily: the taps happen only when the first assertion walks through pages.
        // The count of loads must be checked after it, or it would be zero without a single tap.
        var pages = new[] { "Start", "Group 1", "Back", "Back", "Start" }.Select(button =>
        {
            games.Tap(button);
            return games.Page;
        });
        Assert.Equal(["groups", "levels", "groups", "entry", "groups"], pages);
        Assert.Equal(0, loads);
    }

    [Fact]
    public void A_developer_may_have_the_level_scene_loaded_all_the_same_and_begin_from_nothing()
    {
        var game = ExampleGame.Editor;
        using var games = new SmallGames(game.EntryScene, other: game);
        // Set before Start is tapped, so that the tap has something to wipe.
        game.LevelManager.SetStars(1, 1, 3);
        games.Tap("Start", game.LevelsScene);
        Assert.Equal(0, game.LevelManager.GetStars(1, 1));
    }

    [Fact]
    public void Pages_turn_and_the_child_comes_back_to_the_page_of_its_level()
    {
        using var games = new SmallGames("Page_Games");
        var (player, levels) = (games.Player, Boxes.LevelManager);
        levels.UnlockGroup(6);
        // Level 17 itself becomes the last open one, which is why level 18 refuses the tap below
        // and 17 takes it.
        levels.UnlockNextLevelInGroup(6, 17);
        games.Open(Boxes.LevelsScene);
        Assert.False(games.Shows("Previous"));
        player.Tap(player.Object("Next"));
        player.Seconds(0.4);
        games.Tap("Group 6"); // still sliding
        Assert.Equal(("groups", "Stage 2", false), (games.Page, player.Object("Page number").Get<Label>().Text, games.Shows("Next")));

        games.Tap("Group 6");
        games.Tap("Next");
        // Ten tiles in all, although the group has at least 18 levels: only one page of tiles is
        // found at a time.
        Assert.Equal(10, player.Run.Scenes.All<LevelTile>().Count);
        games.Tap("Level 18");
        games.Tap("Level 17", Boxes.GameScene);
        Assert.Equal((6, 17), levels.Current);
        games.Tap("Back", Boxes.LevelsScene);
        // Level 17 is on the second page, so the levels have to open there and not at their first
        // page.
        Assert.True(games.Shows("Level 17"));
    }

    [Fact]
    public void The_music_goes_on_from_page_to_page_obeys_its_switch_and_ends_with_the_visit()
    {
        using var games = new SmallGames(Candy.EntryScene);
        var (sound, music) = (games.Player.Run.Sound, games.Player.Run.Sound.Music);
        var menu = music.Clip;
        Assert.NotNull(menu);
        games.Tap("Settings");
        games.Tap("BUTTON_MUSIC");
        Assert.Equal((0, 0), (sound.MusicVolume, games.Player.Run.Prefs.GetInt("PokeSweet_Play music", 1)));
        // Long enough that a tune which ran on in silence would be past the two seconds allowed
        // below.
        games.Player.Seconds(5);
        games.Tap("BUTTON_MUSIC");
        Assert.Equal(1, sound.MusicVolume);
        // Single also fails if switching on started the tune a second time beside the first.
        var tune = Assert.Single(sound.Mixer.Voices.ToArray(), voice => voice is { IsPlaying: true } && voice.Clip == menu)!;
        Assert.InRange(tune.Position, 0, 2 * menu.Frequency); // from its first bar
        games.Open(Candy.LevelsScene);
        Assert.Equal(menu, music.Clip);

        games.Open(Candy.GameScene);
        var play = music.Clip;
        games.Open(Candy.FinishScene);
        Assert.True(play != menu && play == music.Clip);
        games.Open("Page_Games");
        Assert.Null(music.Clip);
    }

    [Fact]
    public void The_real_hub_and_a_real_game_take_turns_with_their_music()
    {
        using var player = new Player("Page_Games");
        player.Seconds(1);
        var (music, hub) = (player.Run.Sound.Music, player.Run.Sound.Music.Clip);
        Way.To(FishGame.Kit.EntryScene, withBreak: true);
        player.Seconds(4);
        Assert.Equal(player.Run.Content.Get<Clip>(FishGame.Kit.MenuMusic), music.Clip);
        player.Key(Key.Escape);
        player.Seconds(4);
        Assert.Equal(("Page_Games", hub), (player.Scene, music.Clip));
    }

    [Fact]
    public void Visits_to_real_games_leave_nothing_of_the_kit_in_the_hub()
    {
        using var player = new Player("Page_Games");
        // Even visits go straight into a game's play scene, odd ones to an entry page, so both
        // ways back are covered.
        for (var visit = 0; visit < 4; visit++)
        {
            player.Seconds(1);
            Way.To(visit % 2 == 0 ? FishGame.Kit.GameScene : "PokeCrate_InApp_Entry_Page", withBreak: true);
            player.Seconds(3);
            for (var press = 0; press < 5 && player.Scene != "Page_Games"; press++)
            {
                player.Key(Key.Escape);
                player.Seconds(3);
            }
            Assert.Equal(("Page_Games", null), (player.Scene, player.Run.Scenes.FindAny("QuitController")));
        }
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_link_among_the_options_is_there_only_when_one_is_set()
    {
        using var games = new SmallGames(Candy.EntryScene);
        games.Tap("Settings");
        Assert.False(games.Shows("Link"));
        Publisher.Current = new() { GamesPage = "https://games.test/" };
        games.Open(Candy.EntryScene);
        games.Tap("Settings");
        games.Tap("Link");
        Assert.Equal([new Uri("https://games.test/")], ((RecordedLinks)games.Player.Run.Device.Links).Opened);
    }

    [Fact]
    public void The_window_for_developers_turns_a_page_and_tells_the_frame_rate()
    {
        using var games = new SmallGames("Page_Games");
        games.Player.Set("KitWindow", "1");
        games.Open(Candy.LevelsScene);
        games.Player.Tap(0.4f, 0.06f);
        games.Player.Seconds(1);
        Assert.Equal((Orientation.Landscape, "60"), (games.Player.Run.Screen.Orientation, games.Player.The<LevelManagerTool>().format));
        Assert.Null(games.Player.Run.Scenes.FindAny("LEVEL_MANAGER_PORTRAIT"));
        games.Tap("Group 1");
        Assert.Equal("levels", games.Page);
    }

    /// <summary>
    /// Play in a window of 1280 x 540 gets 540 * 16 / 9 = 960 columns, while menus take all 1280.
    /// At 1920 the window is too wide for menus too, and they fall back to 960. In a narrower
    /// window of 800 x 600 the height gives way: 800 * 9 / 16 = 450.
    /// </summary>
    [Theory]
    [InlineData("PokeSweet_InApp_Entry_Page", 1280, 540, 1280, 540)]
    [InlineData("PokeSweet_InApp_Level_Manager", 1280, 540, 1280, 540)]
    [InlineData("PokeSweet_InApp_Game", 1280, 540, 960, 540)]
    [InlineData("PokeSweet_InApp_Entry_Page", 1920, 540, 960, 540)]
    [InlineData("PokeSweet_InApp_Entry_Page", 800, 600, 800, 450)]
    public void Pages_take_all_of_a_wider_window_but_play_keeps_its_shape(string scene, int windowWidth, int windowHeight, int width, int height)
    {
        using var player = new Player("Page_Games", new() { Width = windowWidth, Height = windowHeight });
        player.Run.Scenes.Load(scene);
        player.Seconds(0.5);
        Assert.Equal((width, height), (player.Run.Screen.Width, player.Run.Screen.Height));
    }

    /// <summary>
    /// With only level 1 open the hand points within a second; with level 2 open it comes later,
    /// but within three.
    /// </summary>
    [Theory]
    [InlineData("1", true)]
    [InlineData("2", false)]
    public void Who_has_won_nothing_yet_is_shown_the_way_on_at_once(string open, bool isShown)
    {
        using var player = new Player("PokeSweet_InApp_Entry_Page", new() { Preferences = { ["PokeSweet_LevelManager_LastUnlockedLevel_Group_1"] = open } });
        player.Seconds(1);
        Assert.Equal(isShown, player.The<PointingHand>().Target != null);
        player.Seconds(2);
        Assert.NotNull(player.The<PointingHand>().Target);
    }

    [Theory]
    [InlineData("PokeSweet_InApp_Entry_Page")]
    [InlineData("PokeSweet_InApp_Level_Manager")]
    public void A_window_that_is_minimised_while_a_page_pops_in_does_no_harm(string scene)
    {
        using var player = new Player(scene, new() { Scenes = Candy.Scenes(1) });
        player.Updates(2);
        // Real time jumps by 5 s after only two updates, in the middle of the page's entrance,
        // while no update runs.
        player.Run.Time.SkipReal(5);
        player.Until(() => player.The<PointingHand>().Target != null, 10);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_game_that_cannot_be_opened_leaves_the_child_where_it_was()
    {
        var broken = new KitGame("Broken")
        {
            Groups = [new()], Play = static () => throw new InvalidOperationException("broken"),
            Title = "boxtap/title", Theme = new("boxes"), Toys = Boxes.Toys,
        };
        using var games = new SmallGames(broken.HowToPlayScene, other: broken);
        // Play throws here. That Back still works on this page shows that the child was not taken
        // away from it.
        games.Tap("Play");
        games.Tap("Back", broken.LevelsScene);
    }

    [Fact]
    public void Forgetting_one_game_leaves_the_others_alone_with_a_prefix_or_without()
    {
        using var games = new SmallGames("Page_Games");
        KitGame[] all = [Candy, Blocks, Boxes];
        // 7 is more than a level can have; it comes back as 3 below.
        foreach (var game in all) game.LevelManager.SetStars(1, 1, 7);
        games.Player.Set(SavedBoard, "1");
        KitSounds.Music.IsOn = false;
        Candy.KitPreferences.DeleteAll();
        Assert.Equal([0, 3, 3], all.Select(static game => game.LevelManager.GetStars(1, 1)));
        Blocks.KitPreferences.DeleteAll();
        Assert.Equal([0, 0, 3], all.Select(static game => game.LevelManager.GetStars(1, 1)));
        // The saved board is gone with the progress, but the music switch is still off: it belongs
        // to no single game, and a deleted one would have gone back to on.
        Assert.Equal((false, false), (games.Player.Run.Prefs.Has(SavedBoard), KitSounds.Music.IsOn));
    }

    [Fact]
    public void Stored_progress_can_be_taken_back_and_nonsense_falls_back()
    {
        using var games = new SmallGames("Page_Games");
        var levels = Vehicles.LevelManager;
        levels.UnlockGroup(2);
        levels.LockGroup(2);
        levels.UnlockNextLevelInGroup(2, 5);
        // The later call wins though it names a lower level, so the last unlocked one goes back
        // from 5 to 2.
        levels.UnlockNextLevelInGroup(2, 2);
        levels.SetSeasonGroup(2, Season.Spring);
        Assert.Equal((false, 2, Season.Spring), (levels.IsUnlockedGroup(2), levels.GetLastUnlockedLevelInGroup(2), levels.GetSeasonGroup(2)));
        // Numbers run on through the groups: 46 levels lie before group 3, and 46 + 4 = 50.
        Assert.Equal(50, levels.GetGlobalLevelNumber(3, 4));

        // Numbers out of range are drawn to the nearest valid one: 900 to the last group, 4, and
        // its last level, 23; -4 to level 1. The season "77" is the hard case, since .NET's enum
        // parsing takes digits for a value even where no name belongs to it.
        foreach (var key in new[] { "LevelManager_CurrentGroup", "LevelManager_CurrentLevel" }) Vehicles.KitPreferences.SetInt(key, 900);
        Vehicles.KitPreferences.SetInt("LevelManager_LastUnlockedLevel_Group_1", -4);
        Vehicles.KitPreferences.SetString("SeasonName_Group_3", "77");
        Assert.Equal(((4, 23), 1, Season.Winter), (levels.Current, levels.GetLastUnlockedLevelInGroup(1), levels.GetSeasonGroup(3)));
    }

    [Fact]
    public void A_page_of_levels_at_rest_allocates_nothing()
    {
        using var games = new SmallGames("Page_Games");
        // Lets the scene open on a page of levels, as after play, and not on the groups.
        Boxes.LevelManager.SetReturnedFromGame(true);
        games.Open(Boxes.LevelsScene);
        var bytes = new long[99];
        for (var i = 0; i < bytes.Length; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            games.Player.Run.Update(draw: false);
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // Sorted, element 49 of 99 is the median: more than half of the updates must allocate
        // nothing.
        Assert.Equal(0, bytes.Order().ElementAt(49)); // without a speaker, music is unpacked on this thread now and then
    }
}
