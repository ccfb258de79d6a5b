using System.Diagnostics;
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;
using Playhouse.Tests.Game.Frame;
using static Playhouse.Tests.Game.Kit.SmallGames;

namespace Playhouse.Tests.Game.Kit;

public sealed class KitTests
{
    [Fact]
    public void A_child_plays_from_the_first_page_into_the_second_group_and_finds_all_of_it_again()
    {
        var data = Directory.CreateTempSubdirectory("kit").FullName;
        using (var games = new SmallGames(Candy.EntryScene, data))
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
            Assert.Equal((1, 2), games.Current(Candy));

            games.End(Candy, success: true, stars: 3, score: 900);
            games.Tap("Reload", Candy.GameScene);
            Assert.Equal((1, 2), games.Current(Candy));
            games.End(Candy, success: true, stars: 1, score: 100);
            games.Tap("Next", Candy.GameScene);
            Assert.Equal((2, 1), games.Current(Candy));
            Assert.Equal((1, 1), games.Current(Boxes));
            Assert.Equal(1, Boxes.LevelManager.GetLastUnlockedLevelInGroup(1));
        }

        using var again = new SmallGames(Candy.EntryScene, data);
        Assert.Equal([2, 3], new[] { 1, 2 }.Select(level => Candy.LevelManager.GetStars(1, level)));
        Assert.True(Candy.LevelManager.IsFinished(1) && Candy.LevelManager.IsUnlockedGroup(2));
        again.Tap("Levels", Candy.LevelsScene);
        again.Tap("Group 1"); // only looked at
        again.Tap("Back");
        again.Tap("Back", Candy.EntryScene);
        again.Tap("Resume", Candy.GameScene);
        Assert.Equal((2, 1), again.Current(Candy));
        Directory.Delete(data, recursive: true);
    }

    [Fact]
    public void The_back_key_leads_step_by_step_from_play_to_the_hub()
    {
        using var games = new SmallGames(Candy.GameScene);
        var player = games.Player;
        var pages = () => player.The<LevelManagerTool>();

        Back(Candy.LevelsScene);
        Assert.True(pages().ShowsLevels);
        Back(Candy.LevelsScene);
        Assert.False(pages().ShowsLevels);
        Back(Candy.EntryScene);
        games.Tap("Settings");
        player.Key(Key.Return); // leaves from the page itself, not from behind the switches
        Back(Candy.EntryScene);
        Assert.False(player.The<EntryPageTool>().Options.Active);
        Back("Page_Games", seconds: 4);

        void Back(string scene, double seconds = 1)
        {
            player.Key(Key.Escape);
            player.Seconds(seconds);
            Assert.Equal(scene, player.Scene);
        }
    }

    [Fact]
    public void The_sound_switch_holds_in_every_game_but_not_in_the_hub()
    {
        using var games = new SmallGames(Candy.EntryScene);
        var sound = games.Player.Run.Sound;
        games.Tap("Settings");
        games.Tap("BUTTON_SOUND");
        Assert.Equal((0, 1), (sound.EffectsVolume, sound.MusicVolume));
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
    public void A_level_end_takes_one_wish_and_waits_for_the_advertisement()
    {
        using var games = new SmallGames(Candy.GameScene);
        var player = games.Player;
        games.Ads.AnswersAtOnce = false;
        games.End(Candy, success: true, stars: 1, score: 10);
        player.Tap(player.Object("Next"));
        player.Tap(player.Object("Reload"));
        player.Seconds(2);
        Assert.True(LevelCompleted.IsShown);
        player.Tap(player.Object("Menu"));
        games.Ads.Answer();
        player.Until(static () => !LevelCompleted.IsShown);
        Assert.Equal(Candy.GameScene, player.Scene);
        Assert.Equal((1, 2), games.Current(Candy));
        Assert.Equal(["ordinary"], games.Ads.Requests);
    }

    [Fact]
    public void After_the_last_level_comes_the_party_but_again_means_again()
    {
        using var games = new SmallGames(Candy.GameScene);
        Candy.LevelManager.Choose(2, 3);
        games.End(Candy, success: true, stars: 3, score: 10);
        games.Tap("Reload", Candy.GameScene);
        Assert.Equal((2, 3), games.Current(Candy));
        games.End(Candy, success: true, stars: 3, score: 10);
        games.Tap("Next", Candy.FinishScene);
        games.Tap("Home", Candy.EntryScene);
    }

    [Fact]
    public void A_lost_level_stores_nothing_and_is_played_again()
    {
        using var games = new SmallGames(Candy.GameScene);
        games.End(Candy, success: false, stars: 3, score: 500);
        Assert.Equal((0, 0, 1), (Candy.LevelManager.GetStars(1, 1), LevelCompleted.instance!.score, Candy.LevelManager.GetLastUnlockedLevelInGroup(1)));
        games.Tap("Again", Candy.GameScene);
        Assert.Equal((1, 1), games.Current(Candy));
    }

    [Fact]
    public void Progress_is_stored_under_names_that_never_change()
    {
        using var games = new SmallGames(Candy.EntryScene);
        var prefs = games.Player.Run.Prefs;
        Assert.Equal((3, "WINTER", 0, 1), (prefs.GetInt("PokeSweet_LevelsCount_Group_2"), prefs.GetText("PokeSweet_SeasonName_Group_2"), prefs.GetInt("PokeSweet_IsComingSoon_Group_2", 5), prefs.GetInt("PokeSweet_IsComingSoon_Group_3")));

        games.Player.Run.Scenes.Load(Candy.GameScene);
        games.Player.Seconds(1);
        foreach (var (group, level, success, code) in new[] { (1, 1, true, 0), (1, 1, false, 5), (2, 3, true, 99), (1, 2, true, 1) })
        {
            Candy.LevelManager.Choose(group, level);
            games.End(Candy, success, stars: 2, score: 70);
            Assert.Equal(code, prefs.GetInt("PokeSweet_LastLevelPlayed"));
            games.Tap("Menu", Candy.LevelsScene);
            games.Player.Run.Scenes.Load(Candy.GameScene);
            games.Player.Seconds(1);
        }
        var names = new[] { "IsUnlocked_Group_2", "LevelManager_CurrentGroup", "LevelManager_CurrentLevel", "LevelManager_LastUnlockedLevel_Group_1", "LevelManager_Stars_Group_1_Level_2", "LevelManager_ReturnedFromGame", "LevelCompleted-new-record-1-2" };
        Assert.Equal([1, 2, 1, 3, 2, 1, 70], names.Select(name => prefs.GetInt("PokeSweet_" + name)));

        prefs.SetInt("HomeButtonPressedInGame", 1);
        games.Player.Run.Scenes.Load(Candy.EntryScene);
        games.Player.UntilScene(Candy.LevelsScene);
        Assert.Equal(0, prefs.GetInt("HomeButtonPressedInGame"));
    }

    [Theory]
    [InlineData(1, 1, true, 1, 4, 0)] // the lessons two and three are left out
    [InlineData(1, 2, false, 1, 4, 0)]
    [InlineData(1, 4, true, 1, 5, 1)]
    [InlineData(1, 25, true, 2, 1, 1)]
    [InlineData(2, 3, false, 2, 3, 1)]
    public void Boxes_begin_at_once_and_go_on_by_themselves(int group, int level, bool success, int nextGroup, int nextLevel, int breaks)
    {
        using var games = new SmallGames("Page_Games");
        StartFlags.isLoadAutoEntryPage = true;
        games.Player.Run.Scenes.Load(Boxes.EntryScene);
        games.Player.UntilScene(Boxes.GameScene);
        Assert.False(StartFlags.isLoadAutoEntryPage);

        Boxes.LevelManager.Choose(group, level);
        games.End(Boxes, success, stars: 1, score: 10);
        games.Player.Seconds(5.4);
        Assert.True(LevelCompleted.IsShown);
        games.Player.Seconds(0.7);
        Assert.False(LevelCompleted.IsShown);
        Assert.Equal((nextGroup, nextLevel), games.Current(Boxes));
        Assert.Equal(breaks, games.Ads.Requests.Count);
        if (success) Assert.True(Boxes.LevelManager.GetLastUnlockedLevelInGroup(nextGroup) >= nextLevel);
    }

    [Fact]
    public void A_finger_that_is_still_down_touches_nothing_on_the_next_page()
    {
        using var games = new SmallGames(Candy.HowToPlayScene);
        var player = games.Player;
        player.Press(0.5f, 0.2f);
        player.UntilScene(Candy.GameScene);
        player.Run.Scenes.Load(Candy.HowToPlayScene);
        player.Seconds(2);
        Assert.Equal(Candy.HowToPlayScene, player.Scene);
    }

    [Fact]
    public void A_game_that_cannot_be_opened_leaves_the_child_where_it_was()
    {
        var broken = new KitGame("Broken") { Groups = Group.Seasons(1, 25), Play = static () => new Plain(static () => throw new InvalidOperationException("broken")), Title = "kit/title_boxes", Background = "backgrounds/nursery" };
        using var player = new Player(broken.HowToPlayScene, new() { Scenes = broken.Scenes(1) });
        player.Seconds(1);
        player.Tap(player.Object("Play"));
        player.Seconds(1);
        player.Tap(player.Object("Back"));
        player.UntilScene(broken.LevelsScene);
    }

    [Fact]
    public void Forgetting_one_game_leaves_the_others_alone()
    {
        using var games = new SmallGames("Page_Games");
        Candy.LevelManager.SetStars(1, 1, 7);
        Boxes.LevelManager.SetStars(1, 1, 2);
        SoundSwitches.Music = false;
        Assert.Equal(3, Candy.LevelManager.GetStars(1, 1));
        Candy.KitPreferences.DeleteAll();
        Assert.Equal((0, 2, false), (Candy.LevelManager.GetStars(1, 1), Boxes.LevelManager.GetStars(1, 1), SoundSwitches.Music));
    }

    [Fact]
    public void A_page_of_levels_at_rest_costs_next_to_nothing()
    {
        using var games = new SmallGames("Page_Games");
        Boxes.LevelManager.SetReturnedFromGame(true);
        games.Player.Run.Scenes.Load(Boxes.LevelsScene);
        games.Player.Seconds(3);
        var (milliseconds, bytes) = (new double[99], new long[99]);
        for (var i = 0; i < bytes.Length; i++)
        {
            var (before, start) = (GC.GetAllocatedBytesForCurrentThread(), Stopwatch.GetTimestamp());
            games.Player.Run.Update(draw: false);
            milliseconds[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.Equal(0, bytes.Order().ElementAt(49)); // now and then a piece of music is unpacked
        Assert.InRange(milliseconds.Order().ElementAt(49), 0, 1);
    }
}
