/*
 * Drives the sliding-tile game with keys, strokes and taps, and checks moves, scores, the party
 * shown when a score level is passed, and the ways out of the scene. Tests that need a known
 * position set the board's values directly, and Wide also rebuilds the tiles on the table to match
 * them. Moves and Board then tell whether a stroke or key counted and in which direction. Time has
 * to pass between input and check, because keys and strokes act on release and tiles take time to
 * slide.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Board2048;
using Playhouse.Stage.Play;
using Playhouse.Tests.Frame;
using Game2048 = Playhouse.Game.Games.Puzzles.Board2048.Game;

namespace Playhouse.Tests.Games.Puzzles;

public class Play2048Tests
{
    static readonly Key[] arrows = [Key.Left, Key.Down, Key.Right, Key.Up];

    [Theory]
    [InlineData("2048")]
    [InlineData("2048 Colour")]
    public void Wild_strokes_end_at_game_over_without_an_error_and_a_tap_begins_anew(string scene)
    {
        using var player = new Player(scene);
        player.Updates(2);
        var game = player.The<Game2048>();
        var random = new Random(5);
        // The limit keeps a game that never ends from hanging the test; the check after the loop
        // then fails.
        for (var i = 0; i < 2000 && game.gameState != GameStates.over; i++)
        {
            player.Run.Input.PressKey(arrows[random.Next(4)]);
            player.Update();
            // Keys act when they are let go, so the release is what makes the move.
            player.Run.Input.ReleaseAll();
            player.Updates(5);
            // A party covers the board after some scores and is tapped away, so that play can go
            // on.
            if (game.LevelView.IsOn) player.Tap(0.5f, 0.5f);
        }
        Assert.Equal(GameStates.over, game.gameState);
        player.Until(() => game.gameOver.IsOn);
        Assert.Equal(game.Board.score, game.best);
        // A lost board is full, so 4 by 4 gives 16 tiles. More would mean that merged tiles were
        // left behind.
        Assert.Equal(16, player.Run.Scenes.AllTagged("Tile").Count());
        player.Seconds(0.8);
        player.Drag(0.5f, 0.82f, 0.5f, 0.3f, 0.1);
        // Neither drag may count as a tap, not even this one, which begins and ends on the button.
        player.Drag(0.44f, 0.84f, 0.56f, 0.84f, 0.1); // all on the button
        player.Seconds(1);
        Assert.True(game.gameOver.IsOn);
        player.Tap(player.Object("Again"));
        player.Seconds(1);
        Assert.Equal(GameStates.waitingForInput, game.gameState);
        Assert.Equal(2, player.Run.Scenes.AllTagged("Tile").Count());
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_tap_that_begins_a_new_game_may_lie_on_the_creature_behind_the_button()
    {
        using var player = new Player("2048");
        player.Updates(2);
        var at = player.Run.Graphics.MainCamera!.WorldToScreen(player.Run.Scenes.Get<Hero>().Object.PointToWorld(new(0, 0.5f, 0)));
        // The screen position counts the height from the opposite edge to the one Press uses,
        // hence the 1 minus.
        player.Press(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
        player.Update();
        // The new game begins between press and release, so the release meets a scene that has
        // changed under the finger.
        player.The<Game2048>().newGame();
        player.Release();
        player.Updates(2);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void After_very_fast_keys_all_tiles_have_one_size()
    {
        using var player = new Player("2048");
        player.Updates(2);
        // No wait between the keys: moves and the growing of new tiles are cut short again and
        // again, and none may stay at a size in between.
        for (var i = 0; i < 60; i++) player.Key(arrows[i % 4]);
        player.Seconds(1);
        Assert.All(player.Run.Scenes.AllTagged("Tile"), static tile => Assert.Equal(Table.tileSize, tile.Scale.X, 3));
    }

    [Fact]
    public void One_move_that_passes_several_levels_shows_one_party()
    {
        using var player = new Player("2048 Colour");
        player.Updates(2);
        var game = player.The<Game2048>();
        game.Board.Set([[64, 64, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0]], score: 300);
        player.Updates(2);
        Assert.True(game.LevelView.IsOn); // 50 has been passed
        player.Seconds(6.1);
        Assert.False(game.LevelView.IsOn);
        game.Board.Set([[64, 64, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0]], score: 1250); // passes 400, 800 and 1200 at once
        player.Updates(2);
        Assert.True(game.LevelView.IsOn);
        // 50, 400, 800 and 1200 are passed, which makes level 4, yet the last three share one
        // party.
        Assert.Equal(4, game.currentLevel);
        player.Press(0.92f, 0.05f); // where the button for a new game is otherwise
        player.Updates(2);
        // The party closes on the press itself. The release that follows lies over the button and
        // must not start a new game, which the unchanged score shows.
        Assert.False(game.LevelView.IsOn);
        player.Release();
        player.Seconds(1);
        Assert.Equal(1250, game.Board.score);
    }

    /// <summary>
    /// Shares of a window of 1280 by 720. The fourth stroke runs 256 pixels across and 252 down or
    /// up, too near a diagonal to have a direction; the fifth is about 6 pixels long, too short to
    /// be a stroke.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 0.6f, 0.8f, 0.62f, true)]
    [InlineData(0.03f, 0.05f, 0.3f, 0.05f, true)] // from the home button
    [InlineData(0.98f, 0.05f, 0.98f, 0.5f, true)] // from the button for a new game
    [InlineData(0.5f, 0.4f, 0.7f, 0.75f, false)]
    [InlineData(0.5f, 0.6f, 0.505f, 0.6f, false)]
    public void Strokes_along_an_axis_move_the_board_from_anywhere_in_the_window(float x1, float y1, float x2, float y2, bool moves)
    {
        using var player = Wide();
        var game = player.The<Game2048>();
        player.Drag(x1, y1, x2, y2);
        player.Seconds(0.5);
        // The scene is checked as well, because a stroke that begins on the home button must not
        // lead home.
        Assert.Equal((moves, "2048"), (game.Moves > 0, player.Scene));
    }

    [Fact]
    public void A_palm_at_rest_holds_up_no_stroke_that_begins_on_a_button()
    {
        using var player = Wide();
        player.RestPalm(0.3f, 0.9f);
        player.Seconds(1);
        player.Drag(0.03f, 0.05f, 0.3f, 0.05f);
        player.Seconds(0.5);
        Assert.Equal((1, "2048"), (player.The<Game2048>().Moves, player.Scene));
    }

    [Fact]
    public void Home_leads_home_from_a_party_too_when_a_break_follows_parties()
    {
        using var player = Wide();
        var ads = AdPlayer.In(player);
        var game = player.The<Game2048>();
        // A score of 60 passes the first level at 50, which brings up the party that Home is then
        // tapped in.
        game.Board.Set([[2, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0]], score: 60);
        player.Seconds(1);
        Assert.True(game.LevelView.IsOn);
        player.Tap(player.Object("Home"));
        player.Seconds(1);
        // The tap asks for one break and the scene waits for its answer before it changes.
        Assert.Equal(["instant"], ads.Requests);
        ads.AnswersAtOnce = true;
        ads.Answer();
        player.Until(() => player.Scene != "2048", 10);
    }

    [Fact]
    public void A_stroke_counts_when_it_ends_by_its_whole_way()
    {
        using var player = Wide();
        player.Press(0.5f, 0.5f);
        player.Updates(2);
        player.Move(0.55f, 0.8f);
        player.Updates(5);
        // The first part runs mostly up or down, but from start to end the finger goes 384 pixels
        // across and 72 along the height. That is a stroke to the right, so the 2 goes from column
        // 1 to column 3 in row 1.
        player.Move(0.8f, 0.6f);
        player.Updates(5);
        Assert.Equal(0, player.The<Game2048>().Moves);
        player.Release();
        player.Seconds(0.5);
        Assert.Equal((1, 2), (player.The<Game2048>().Moves, player.The<Game2048>().Board[3, 1]));
    }

    /// <summary>Two tiles in the middle, which every move moves.</summary>
    static Player Wide()
    {
        var player = new Player("2048", new() { Width = 1280, Height = 720 });
        player.Seconds(0.5);
        var game = player.The<Game2048>();
        // The tiles dealt at the start are removed first, then values and tiles are set in the
        // same cells. Board and Table must agree, or a move would slide tiles that do not fit the
        // numbers. The list is copied because removing changes what is being walked through. No
        // tile touches an edge, and 2 and 4 cannot merge.
        foreach (var tile in player.Run.Scenes.AllTagged("Tile").ToList()) tile.Remove();
        game.Table.Clear();
        game.Board.Set([[0, 0, 0, 0], [0, 2, 0, 0], [0, 0, 4, 0], [0, 0, 0, 0]]);
        game.Table.Add((1, 1), 2);
        game.Table.Add((2, 2), 4);
        player.Updates(2);
        return player;
    }

    [Fact]
    public void An_arrow_key_acts_when_it_is_let_go_and_none_while_tiles_slide()
    {
        using var player = Wide();
        var game = player.The<Game2048>();
        player.Run.Input.PressKey(Key.Left);
        player.Seconds(0.5);
        Assert.Equal(0, game.Moves);
        player.Run.Input.PressKey(Key.Down);
        player.Update();
        player.Run.Input.ReleaseKey(Key.Left);
        player.Update();
        player.Run.Input.ReleaseKey(Key.Down);
        player.Seconds(0.5);
        // Holding Left does nothing; its release moves the 2 to column 0. Down is let go one
        // update later, while the tiles still slide, and is dropped, so one move remains.
        Assert.Equal((1, 2), (game.Moves, game.Board[0, 1]));
    }

    [Fact]
    public void A_record_counts_at_once_and_shows_in_the_other_game()
    {
        using var player = new Player("2048", new() { Preferences = { ["hiscore"] = "20" } });
        player.Updates(2);
        var game = player.The<Game2048>();
        game.Board.Set([[0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0]], score: 30);
        // The board is empty, so the key can move nothing. The 30 must still replace the stored
        // 20, without a game over, and be found by the other scene.
        player.Key(Key.Left);
        player.Seconds(0.3);
        player.Run.Scenes.Load("2048 Colour");
        player.UntilScene("2048 Colour");
        player.Updates(2);
        Assert.Equal(30, player.The<Game2048>().best);
    }

    [Fact]
    public void Leaving_in_the_middle_of_a_slide_lands_on_the_page_it_came_from()
    {
        using var player = new Player("Page_Games");
        player.Seconds(1);
        // Entering through the loader from the games page gives the game a page to return to,
        // which Escape is then expected to open.
        ZelvoraLoadLevel.Ensure().LoadLevelWithInterstitialNotInstant("2048");
        player.UntilScene("2048");
        player.Seconds(2);
        player.Key(Key.Left);
        // No time passes after Left, so the scene is left while tiles are still sliding, and what
        // remains of the slide must cause no error.
        player.Key(Key.Escape);
        player.UntilScene("Page_Games");
        Assert.Empty(player.Run.Log.Errors);
    }
}
