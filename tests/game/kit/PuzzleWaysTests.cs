/*
 * Checks the two puzzles, Vehicles and Blocks, which go to another level without loading a scene.
 * LevelCompleted calls back into the Board of the open scene, and Board.Changes tells how often a
 * level was changed. The tests walk through the menus, end levels with End or with Init and Open,
 * and compare the current level, the advertisements and the saved keys. The last test also runs
 * Candy, to compare what is logged for it and for Blocks.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;
using Playhouse.Tests.Web;
using static Playhouse.Tests.Kit.SmallGames;

namespace Playhouse.Tests.Kit;

/// <summary>The kit around the two puzzles, which change their levels inside one scene.</summary>
public sealed class PuzzleWaysTests
{
    [Fact]
    public void Vehicles_begin_without_a_lesson_and_have_their_first_break_before_level_four()
    {
        using var games = new SmallGames("InApp_Entry_Page");
        games.Tap("Start", "InApp_Level_Manager");
        games.Tap("Group 1");
        games.Tap("Level 1", "InApp_Clear_Path");
        // Fetched once before the loop: the same board has to live through all four changes, or
        // its count would not reach 4.
        var board = games.Player.The<Board>();
        // The number of breaks adds up over the rows. Vehicles allow three levels without a break,
        // so the first advertisement comes on the way to level 4, and the reload of level 2 brings
        // none.
        foreach (var (button, level, breaks) in new[] { ("Next", 2, 0), ("Reload", 2, 0), ("Next", 3, 0), ("Next", 4, 1) })
        {
            games.End(Vehicles, success: true, stars: 2, score: 500);
            games.Tap(button);
            Assert.Equal(((1, level), breaks, false), (Vehicles.LevelManager.Current, games.Ads.Requests.Count, LevelCompleted.IsShown));
        }
        Assert.Equal(4, board.Changes);
        // Vehicles keep their own records, so the kit must not write a record key for them.
        Assert.False(Vehicles.KitPreferences.HasKey("FromEnrty") || Vehicles.KitPreferences.HasKey("LevelCompleted-new-record-1-1"));
    }

    [Fact]
    public void Vehicles_store_a_win_at_the_finish_and_show_it_later_with_their_own_picture_and_record()
    {
        using var games = new SmallGames("Page_Games");
        StartFlags.isLoadAutoEntryPage = true;
        games.Open(Vehicles.EntryScene);
        // The picture is borrowed from Candy's theme, so it can be told from the one that the
        // theme of Vehicles would give.
        var (end, own) = (LevelCompleted.OfScene, games.Player.Run.Content.Get<Texture>(Candy.Theme.Won));
        foreach (var (stars, isRecord) in new[] { (3, true), (1, false) })
        {
            // Read anew in each round, because Next has moved on by then and the stars belong to
            // another level.
            var (_, level) = Vehicles.LevelManager.Current;
            (end.backgroundTexture, end.hasNewRecord) = (own, isRecord);
            // Init stores the stars and shows nothing; only Open brings up the level end. The
            // picture and the record mark are set before both.
            end.Init(won: true, stars, points: 10);
            Assert.Equal((stars, false), (Vehicles.LevelManager.GetStars(1, level), LevelCompleted.IsShown));
            end.Open(2.7f);
            games.Player.Seconds(3);
            Assert.Equal((own, isRecord, stars == 3), (games.Player.Object("Picture").Get<Image>().Picture, games.Shows("Record"), games.Shows("star_3")));
            games.Tap("Next");
        }
    }

    [Fact]
    public void Blocks_resume_a_saved_board_and_go_back_at_once()
    {
        using var games = new SmallGames("LumaBrix_Entry_Page");
        var (player, prefs) = (games.Player, games.Player.Run.Prefs);
        Blocks.LevelManager.UnlockNextLevelInGroup(1, 4);
        games.Tap("Start");
        Assert.False(games.Shows("Page number"));
        games.Tap("Group 1");
        Assert.Equal("page 1", player.Object("Page number").Get<Label>().Text);
        // Tapped without the wait of games.Tap, so the groups must be there at once. The second
        // that follows gives the page time before its own Back is tapped.
        player.Tap(player.Object("Back"));
        Assert.Equal("groups", games.Page);
        player.Seconds(1);
        games.Tap("Back");
        Assert.False(games.Shows("Resume"));

        // The saved board alone makes the difference: Resume was missing before this key was set,
        // and is there after a visit to the settings.
        prefs.SetInt(SavedBoard, 1);
        games.Tap("Settings");
        player.Tap(player.Object("Done"));
        player.Seconds(0.3);
        Assert.Equal("entry", games.Page);
        player.Seconds(1);
        games.Tap("Resume", "LumaBrix_Game");
        // Five is the number of levels in group 2, and there is no season name because both groups
        // of Blocks have none.
        Assert.Equal((1, 5, false), (prefs.GetInt("RESUME_ENABLED"), prefs.GetInt("LevelsCount_Group_2"), prefs.Has("SeasonName_Group_1")));
    }

    [Fact]
    public void Blocks_take_a_touch_when_the_buttons_have_faded_in_and_hold_the_board_behind_the_advertisement()
    {
        using var games = new SmallGames(Blocks.GameScene);
        var board = games.Player.The<Board>();
        games.Ads.AnswersAtOnce = false;
        games.End(Blocks, success: true, stars: 3, score: 10, counting: 2.7f);
        games.Player.Seconds(1.4);
        // This tap comes too early and must do nothing. The 1.2 s that games.Tap waits afterwards
        // bring the time to 3.6 s, when the next tap is taken.
        games.Tap("Next"); // 2.4 s after the win
        Assert.Empty(games.Ads.Requests);
        games.Tap("Next");
        games.Tap("Reload");
        // The wish is accepted, but the board may only change after the advertisement has been
        // answered; the answer then brings one change, to level 2, so Reload was ignored.
        Assert.Equal(0, board.Changes);
        games.Ads.Answer();
        Assert.Equal((1, (1, 2)), (board.Changes, Blocks.LevelManager.Current));

        games.Ads.AnswersAtOnce = true;
        // Both groups have five levels, so (2, 5) is the last and Next leads to the finish scene.
        Blocks.LevelManager.Choose(2, 5);
        // The short count has the buttons ready after the one second that End waits.
        games.End(Blocks, success: true, stars: 3, counting: 0.01f);
        games.Tap("Next", Blocks.FinishScene);
        games.Player.Tap(0.5f, 0.1f);
        games.Player.UntilScene("LumaBrix_Level_Manager");
    }

    [Theory]
    [InlineData(false, "myapp.ads.test", "", "")]
    [InlineData(true, "myapp.android.ads.test", "&s=y", "&s=n")]
    public void Levels_are_logged_from_the_first_win_on_and_only_blocks_tell_the_outcome(bool isBlocks, string host, string won, string lost)
    {
        var game = isBlocks ? Blocks : Candy;
        using var games = new SmallGames(game.GameScene);
        var (run, server) = (games.Player.Run, new RecordedServer());
        run.Web.AnswerWith(server);
        run.Device.Network.IsOnline = true;
        Servers.Current = new("ads.test");
        // A second logger is in the scene on purpose: a result must still be sent once and not
        // twice.
        run.Scenes.Place(new("LevelLog of another game") { Components = { new ZelvoraLevelLogs() } });
        run.Scenes.Place(new(GlobalVariables.ObjectName) { Components = { new GlobalVariables { global_app_name = "myapp", global_app_query = "v=1" } } });
        // Three results give two requests. The loss before the first win is not logged, while the
        // loss after it is.
        foreach (var success in new[] { false, true, false }) LevelCompleted.OfScene.Init(success, 1, 10);
        games.Player.Seconds(0.1);
        var address = $"POST https://{host}/android/ad/pread/a.pl";
        Assert.Equal([$"{address} a=1&g=1{won}&v=1", $"{address} a=2&g=1{lost}&v=1"], server.Requests);
    }
}
