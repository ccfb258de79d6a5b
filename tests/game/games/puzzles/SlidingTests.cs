/*
 * Plays the sliding puzzle in a simulated player, from the menus through shuffling and solving to
 * the success screen, and also the level constructor that writes goals to a file. Begin chooses a
 * mode and a size and returns the table once it is shuffled; from there tests move stones by drags
 * or keys, or let Solve finish the board. State is read from the game object and the table's
 * puzzle, and advertisements are answered by hand through an AdPlayer. The base class provides the
 * folder for the saved levels.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;
using Playhouse.Stage.Play;
using Playhouse.Stage.Puzzles;
using Playhouse.Tests.Core;
using Playhouse.Tests.Frame;
using static Playhouse.Game.Games.Puzzles.Zelvora15Puzzle.Game;
using SlidingGame = Playhouse.Game.Games.Puzzles.Zelvora15Puzzle.Game;

namespace Playhouse.Tests.Games.Puzzles;

public sealed class SlidingTests : InFolder
{
    public static TheoryData<int, int> Sizes => new() { { 3, 3 }, { 3, 4 }, { 3, 5 }, { 4, 3 }, { 4, 4 }, { 4, 5 }, { 5, 3 }, { 5, 4 }, { 5, 5 } };

    [Theory]
    [MemberData(nameof(Sizes))]
    public void A_robot_solves_the_three_levels_of_every_size_by_dragging_and_by_keys(int rows, int cols)
    {
        // Boards with four rows are played in a tall window and the others in a wide one, so
        // dragging is tried in both shapes. The seed depends only on the size, which keeps each
        // run repeatable.
        using var player = new Player("Sliding Puzzle", new() { Width = rows == 4 ? 600 : 1920, Height = 1000, Seed = rows * cols });
        var table = Begin(player, $"{rows}x{cols}", cols == 4 ? "Numbers" : "Pictures");
        var game = player.The<SlidingGame>();
        for (var level = 1; level <= 3; level++)
        {
            Assert.Equal(GameStateData.Instance.Goals(rows, cols, level), table.Puzzle.Goals.ToArray());
            Assert.Equal(level - 1, game.tableTexturesIndex);
            // The second level is solved by keys, the first and third by dragging.
            player.Solve(byKeys: level == 2);
            Assert.Equal(cols != 4, player.The<Picture>().Get<Sprite>().Enabled);
            // Read at the moment of solving and compared with the success screen later, so the
            // clock must not count on after the last move.
            var time = (int)game.timeGamePlay;
            player.Seconds(2.1);
            Assert.Equal(State.GamePlay, game.state);
            // The success screen may appear at any of these 60 updates. Until it does the pass is
            // skipped; from then on the longer side of the picture must measure 8 to 11 units,
            // even while it is still moving in.
            for (var i = 0; i < 60; i++)
            {
                player.Update();
                if (!game.popupSuccess.Active) continue;
                var (goal, size) = (player.Object("Goal"), player.Object("Goal").Get<Sprite>().Size!.Value);
                Assert.InRange(Math.Max(size.X, size.Y) * goal.WorldScale.X, 8, 11); // the picture is never gone
            }
            Assert.Equal($"Your Level Time: {time}", player.Object("Time").GetBelow<Label>().Text);
            player.Tap(player.Object("Next"));
            player.Until(() => table.WasShuffle);
            player.Seconds(0.5);
        }
        // Next after the third level leads round to the goals of the first.
        Assert.Equal(GameStateData.Instance.Goals(rows, cols, 1), table.Puzzle.Goals.ToArray());
        Assert.Empty(player.Run.Log.Errors);
    }

    /// <summary>
    /// The first and last rows draw past the ends of the way: -0.4 is held at 0 and 1.8 at 1. The
    /// middle rows lie on either side of the threshold, so 0.33 falls back and 0.37 moves over.
    /// </summary>
    [Theory]
    [InlineData(-0.4f, 0, false)]
    [InlineData(0.33f, 0.33f, false)]
    [InlineData(0.37f, 0.37f, true)]
    [InlineData(1.8f, 1, true)]
    public void A_stone_follows_the_finger_between_its_cell_and_the_gap_and_moves_over_beyond_35_percent(float drawn, float followed, bool moves)
    {
        using var player = new Player("Sliding Puzzle");
        var table = Begin(player, "3x3");
        var (gap, cell) = (table.Puzzle.Gap, Neighbours(table).First());
        // Fetched before the drag, because after a move this cell is the gap and holds no stone.
        var stone = table.StoneOn(cell)!;
        player.Hold(cell, drawn);
        var expected = Vector3.Lerp(table.At(cell).Object.Position, table.At(gap).Object.Position, followed);
        Assert.InRange(Vector3.Distance(expected, stone.Object.Position), 0, 0.1f);
        player.Release();
        player.Seconds(1);
        Assert.InRange(Vector3.Distance(table.At(moves ? gap : cell).Object.Position, stone.Object.Position), 0, 0.01f);
    }

    [Fact]
    public void Far_stones_second_fingers_and_keys_move_nothing_while_a_stone_is_held()
    {
        using var player = new Player("Sliding Puzzle");
        var table = Begin(player, "4x4");
        var (gap, near) = (table.Puzzle.Gap, Neighbours(table).ToList());
        player.Drag(table.Puzzle.Places.ToArray().First(cell => !cell.IsNextTo(gap)));
        player.Hold(near[0], 0.4f, hand: 1);
        player.Hold(near[1], 0.4f, hand: 2);
        foreach (var key in new[] { Key.Left, Key.Up, Key.Down }) player.Key(key);
        player.Run.Input.Release(2);
        // The first hand has drawn its stone by 0.4, which a release would turn into a move.
        // Cancelling must put it back instead, and the gap stays where it was.
        player.Run.Input.Cancel(1);
        player.Seconds(0.5);
        Assert.Equal(gap, table.Puzzle.Gap);

        player.Drag(near[1]);
        Assert.Equal(near[1], table.Puzzle.Gap);
    }

    [Fact]
    public void The_board_waits_for_the_break_then_for_its_stones_and_no_clock_runs_meanwhile()
    {
        using var player = new Player("Sliding Puzzle");
        var ads = new AdPlayer();
        // Placed before the size is chosen, so that the break is asked for on the way to the board
        // and stays open until Answer.
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        var (game, table) = (player.The<SlidingGame>(), player.The<SlidingGame>().table);
        TapAll(player, "Pictures", "Size 3x3", "Back");
        // The Back tap before this and the long wait change nothing: the state is still GamePlay
        // and no stone has been laid.
        player.Seconds(30);
        Assert.Equal((State.GamePlay, 0), (game.state, table.stones.Count));
        ads.Answer();
        player.Key(Key.Right);
        // After 1.75 seconds the board is still in order and the clock at 0, although a key was
        // pressed. After another 0.15 it is shuffled, so the start falls between 1.75 and 1.9
        // seconds.
        player.Seconds(1.75);
        Assert.Equal((true, 0), (table.Puzzle.IsSolved, game.timeGamePlay));
        player.Seconds(0.15);
        Assert.True(table.WasShuffle);
        Assert.Single(ads.Requests);
    }

    [Fact]
    public void Who_follows_the_hand_solves_the_first_three_pictures_even_after_a_slip_and_then_it_stays_away()
    {
        using var player = new Player("Sliding Puzzle");
        var table = Begin(player, "3x3");
        for (var picture = 1; picture <= 3; picture++)
        {
            // The slip: a stone beside the gap is moved, but not the one that WayBack names.
            player.Drag(table.stones.First(stone => stone.Place.IsNextTo(table.Puzzle.Gap) && stone.Place != table.Puzzle.WayBack).Place);
            for (var moves = 0; !table.isPuzzleSolved; moves++)
            {
                // Ends the test when the hand leads in circles; without a bound the loop would
                // never finish.
                Assert.InRange(moves, 0, 12);
                player.Seconds(2.5);
                player.Drag(Assert.Single(table.Example()).Item1.Get<Stone>().Place);
                player.Update();
            }
            player.Seconds(3);
            player.Tap(player.Object("Next"));
            player.Until(() => table.WasShuffle);
            // Leaves the hand time to appear, so that its absence after the third picture means
            // something.
            player.Seconds(2.5);
        }
        Assert.Null(player.Run.Scenes.Find("Pointing hand"));
    }

    [Fact]
    public void On_a_larger_board_the_hand_shows_that_stones_can_be_drawn_but_not_which_one()
    {
        using var player = new Player("Sliding Puzzle");
        var table = Begin(player, "4x4");
        // Asks for one example per neighbour of the gap. As the set must equal all neighbours, no
        // stone may be shown twice: with 3 neighbours, 3 calls give 3 different ones.
        var shown = Neighbours(table).Select(_ => Assert.Single(table.Example()).Item1.Get<Stone>().Place).ToHashSet();
        Assert.Equal(Neighbours(table).ToHashSet(), shown);
    }

    [Fact]
    public void The_success_screen_does_not_pop_over_a_screen_that_the_player_went_to()
    {
        using var player = new Player("Sliding Puzzle");
        Begin(player, "3x3");
        player.Solve(byKeys: true);
        // Both taps come within about 1.4 seconds of the solution, before the success screen is
        // due, and the 3 seconds after them outlast its delay.
        TapAll(player, "Back", "Back");
        player.Seconds(3);
        var game = player.The<SlidingGame>();
        Assert.Equal(State.MainMenu, game.state);

        // From the last picture, the next one must be the first again.
        game.tableTexturesIndex = game.tableTextures.Length - 1;
        TapAll(player, "Pictures", "Next picture");
        Assert.Equal((State.PopupDifficulty, 0), (game.state, game.tableTexturesIndex));
    }

    [Fact]
    public void A_button_can_ask_for_a_break_first_and_can_be_deaf_while_the_board_is_solved()
    {
        using var player = new Player("Sliding Puzzle");
        Begin(player, "3x3");
        var (ads, game, back) = (new AdPlayer(), player.The<SlidingGame>(), player.Object("Back").Get<ButtonState>());
        back.isActiveOnPuzzleSolved = false;
        player.Solve(byKeys: true);
        TapAll(player, "Back");
        Assert.Equal(State.GamePlay, game.state);

        // Lets the success screen come up. There Back works again, but with the flag set it first
        // asks for the break and changes the state only on Answer.
        player.Seconds(2);
        player.Run.Scenes.Place(AdPlayer.Make(ads));
        player.Object("Back").Get<ButtonState>().showZelvoraVideoAds = true;
        TapAll(player, "Back");
        Assert.Equal(State.PopupSuccess, game.state);
        ads.Answer();
        Assert.Equal(State.PopupDifficulty, game.state);
    }

    [Theory]
    [InlineData("")]
    [InlineData("<ManagerData><lev")]
    [InlineData("<ManagerData><levels><LevelData><tableName>3x3</tableName><levelNumber>1</levelNumber></LevelData></levels></ManagerData>")]
    public void Without_a_sound_level_the_stones_belong_row_by_row(string text)
    {
        using var player = new Player("Sliding Puzzle");
        GameStateData.Instance.LoadData(text);
        var table = Begin(player, "3x3");
        Assert.Equal(new Puzzle(3, 3).Goals.ToArray(), table.Puzzle.Goals.ToArray());
        player.Solve(byKeys: true);
    }

    [Fact]
    public void The_constructor_makes_its_folders_saves_goals_once_at_the_end_and_deletes_them()
    {
        var lines = new List<string>();
        using (var player = new Player("Level Constructor", new() { DataFolder = folder, LogOutput = lines.Add }))
        {
            TapAll(player, "Size 3x3");
            player.Seconds(3);
            var (table, constructor) = (player.The<Table>(), player.The<LevelConstructor>());
            Assert.Equal((2, false), (table.levelNumber, table.isPuzzleSolved));
            player.Key(Key.Right);
            constructor.SaveLevel();
            // Saving again after the rows have changed must still replace the level of the chosen
            // size: the file keeps 27 levels, 9 sizes with 3 each, and its last one is still named
            // 3x3.
            table.rows = 5;
            constructor.SaveLevel();

            var text = File.ReadAllText(Path.Combine(folder, "Zelvora 15 Puzzle", "Levels", "ZELVORA_15_PUZZLE_LEVELS.xml"));
            Assert.StartsWith("<?xml version=\"1.0\" encoding=\"utf-8\"?><ManagerData xmlns:xs", text);
            Assert.EndsWith("<index>8</index><iIndex>3</iIndex><jIndex>2</jIndex></SolutionPoint></solutions></LevelData></levels></ManagerData>", text);
            var levels = GameStateXML.DeserializeObject<ManagerData>(text).levels;
            Assert.Equal((27, "3x3", 2), (levels.Count, levels[^1].tableName, levels[^1].levelNumber));

            // The first call removes the saved level, so the second finds nothing and only reports
            // it.
            constructor.DeleteLevel();
            constructor.DeleteLevel();
            Assert.Equal(["Success: Level Saved !", "Success: Level Saved !", "Success: Level Deleted !", "Level not found !"], lines.TakeLast(4));
        }
    }

    internal static Table Begin(Player player, string size, string mode = "Pictures")
    {
        TapAll(player, mode, "Size " + size);
        var table = player.The<SlidingGame>().table;
        // The limit also checks that shuffling ends in time; the second after it lets the stones
        // come to rest before anyone draws them.
        player.Until(() => table.WasShuffle, atMost: 3.7);
        player.Seconds(1);
        return table;
    }

    static void TapAll(Player player, params string[] buttons)
    {
        foreach (var name in buttons)
        {
            // The pause comes before each tap, so the screen opened by the tap before it has time
            // to settle.
            player.Seconds(0.7);
            player.Tap(player.Object(name));
        }
    }

    /// <summary>
    /// The places and the gap are read when this is called, so the sequence keeps describing the
    /// board of that moment even if stones move later.
    /// </summary>
    static IEnumerable<Cell> Neighbours(Table table) => table.Puzzle.Places.ToArray().Where(table.Puzzle.Gap.IsNextTo);
}
