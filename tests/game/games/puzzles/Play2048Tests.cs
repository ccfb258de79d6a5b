using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Board2048;
using Playhouse.Stage.Play;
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
        for (var i = 0; i < 2000 && game.State != GameStates.Over; i++)
        {
            player.Run.Input.PressKey(arrows[random.Next(4)]);
            player.Update();
            player.Run.Input.ReleaseAll();
            player.Updates(5);
            if (game.LevelView.IsOn) player.Tap(0.5f, 0.5f);
        }
        Assert.Equal(GameStates.Over, game.State);
        player.Until(() => game.GameOver.IsOn);
        Assert.Equal(game.Board.Score, game.Best);
        Assert.Equal(16, player.Run.Scenes.AllTagged("Tile").Count());
        player.Seconds(1);
        player.Tap(player.Object("Again"));
        player.Seconds(1);
        Assert.Equal(GameStates.WaitingForInput, game.State);
        Assert.Equal(2, player.Run.Scenes.AllTagged("Tile").Count());
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void After_very_fast_keys_all_tiles_have_one_size()
    {
        using var player = new Player("2048");
        player.Updates(2);
        for (var i = 0; i < 60; i++) player.Key(arrows[i % 4]);
        player.Seconds(1);
        Assert.All(player.Run.Scenes.AllTagged("Tile"), static tile => Assert.Equal(Table.TileSize, tile.Scale.X, 3));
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
        Assert.Equal(4, game.CurrentLevel);
        player.Tap(0.5f, 0.5f);
        player.Seconds(1);
        Assert.False(game.LevelView.IsOn);
    }

    [Theory]
    [InlineData(0.8f, 0.62f, true)]
    [InlineData(0.7f, 0.7125f, false)]
    [InlineData(0.51f, 0.6f, false)]
    public void A_finger_moves_the_board_along_an_axis_only(float x, float y, bool moves)
    {
        using var player = new Player("2048");
        player.Updates(2);
        var game = player.The<Game2048>();
        game.newGame();
        player.Seconds(1);
        var before = Places(game);
        player.Drag(0.5f, 0.6f, x, y);
        player.Drag(0.5f, 0.6f, 1 - x, 1.2f - y);
        player.Seconds(0.5);
        Assert.Equal(moves, Places(game) != before);
    }

    [Fact]
    public void A_key_pressed_while_tiles_slide_is_not_lost()
    {
        using var player = new Player("2048");
        player.Updates(2);
        var game = player.The<Game2048>();
        game.newGame();
        player.Updates(2);
        player.Run.Input.PressKey(Key.Left);
        player.Updates(2);
        Assert.Equal(GameStates.CheckAnimation, game.State);
        player.Run.Input.PressKey(Key.Down);
        player.Seconds(0.5);
        Assert.NotEqual(0, game.Board[0, 3]);
    }

    static string Places(Game2048 game) =>
        string.Join(' ', Enumerable.Range(0, 16).Select(i => game.Board[i % 4, i / 4]));

    [Fact]
    public void A_record_counts_at_once_and_shows_in_the_other_game()
    {
        using var player = new Player("2048", new() { Preferences = { ["hiscore"] = "20" } });
        player.Updates(2);
        var game = player.The<Game2048>();
        game.Board.Set([[0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0]], score: 30);
        player.Key(Key.Left);
        player.Seconds(0.3);
        player.Run.Scenes.Load("2048 Colour");
        player.UntilScene("2048 Colour");
        player.Updates(2);
        Assert.Equal(30, player.The<Game2048>().Best);
    }

    [Fact]
    public void Leaving_in_the_middle_of_a_slide_lands_on_the_page_it_came_from()
    {
        using var player = new Player("Page_Games");
        player.Seconds(1);
        ZelvoraLoadLevel.Ensure().LoadLevelWithInterstitialNotInstant("2048");
        player.UntilScene("2048");
        player.Seconds(2);
        player.Run.Input.PressKey(Key.Left);
        player.Updates(2);
        player.Key(Key.Escape);
        player.UntilScene("Page_Games");
        Assert.Empty(player.Run.Log.Errors);
    }
}
