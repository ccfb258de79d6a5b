/*
 * Drives the level editor of the sliding-vehicle game through a simulated player, and checks the
 * stroke and star arithmetic without one. The tests that need the game start it in its constructor
 * scene and let some time pass before they fetch the editor, loader and grid. They then change the
 * board through those objects and read back the grid, the stored levels or the saved file. The
 * board is six cells wide and numbered row by row, so a neighbour to the right is one more and one
 * below is six more.
 */
using Playhouse.Engine.Interface;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Game.Kit;
using Playhouse.Stage.Play;
using Playhouse.Stage.SlidingVehicle;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.SlidingVehicle;

public sealed class EditorTests : InFolder
{
    /// <summary>
    /// Cell 14 is row 2, column 2. In the second case 21 lies diagonally to it and is passed over,
    /// while 13 still counts. 17 and 18 follow each other in number but lie in different rows. Once
    /// two cells have set the direction, one beside the line is ignored, as 21 is after 14 and 15.
    /// </summary>
    [Theory]
    [InlineData("14 15 16", "14 15 16")]
    [InlineData("14 21 13", "14 13")]
    [InlineData("20 14 8 2", "20 14 8")]
    [InlineData("14 15 21", "14 15")]
    [InlineData("17 18", "17")]
    [InlineData("14 14 20 21", "14 20")]
    public void A_stroke_takes_up_to_three_cells_in_a_line(string drawn, string taken)
    {
        Stroke stroke = new(6);
        foreach (var cell in drawn.Split(' ')) stroke.Offer(int.Parse(cell));
        Assert.Equal(taken, string.Join(' ', stroke.Cells));
    }

    [Fact]
    public void A_level_is_drawn_saved_beside_the_others_and_found_again()
    {
        using var player = new Player("Vehicle Constructor", new() { DataFolder = folder });
        player.Seconds(0.5);
        var (editor, loader, store) = (player.The<LevelEditor>(), Constructor.Instance, GameStateData.Instance);
        Assert.Equal(1, loader.levelNumber);
        editor.DeleteAllBlocks(showActionString: true);
        editor.SaveLevel();
        // An empty board can be saved, too.
        Assert.NotNull(store.Find(1));

        loader.SetCarViewSeason(loader.CreateVehicle(isMain: false, new(false, 8, 3)));
        loader.SetCarViewSeason(loader.CreateVehicle(isMain: true, new(true, 12, 2)));
        editor.SaveTargetLevel();
        editor.SaveLevel();
        editor.LoadLevel(0);
        var saved = GameStateData.Read(File.ReadAllText(Path.Combine(folder, GameStateData.FILE_NAME_XML)));
        // The saved level takes the place of the old level 1, so the count stays at 92, but it
        // stands at the end of the list and not in order of number.
        Assert.Equal((92, 1, 1), (saved.ls.Count, saved.ls[^1].lN, saved.ls[^1].tBS.Count));
        // The main vehicle was created second and yet comes first after loading; other code relies
        // on it being block 0.
        Assert.Equal([12, 8], Grid.Instance.blocks.Select(static block => block.ij[0]));

        // Selecting the block is what makes it the last touched one, which the next call deletes.
        Grid.Instance.blocks[1].SetInputSelection();
        editor.DeleteLastTouchedBlock();
        player.Update();
        Assert.Same(Grid.Instance.blocks.Single(), loader.cars.Single().block);

        editor.DeleteLevel();
        Assert.Null(store.Find(1));
        Assert.Empty(Grid.Instance.blocks);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void After_a_deleted_vehicle_the_next_hint_looks_for_a_new_way()
    {
        using var player = new Player("Vehicle Constructor", new() { DataFolder = folder });
        player.Seconds(3.5);
        var (editor, hint, grid) = (player.The<LevelEditor>(), SolverButton.Instance, Grid.Instance);
        foreach (var level in new[] { 30, 50, 80 })
        {
            Constructor.Instance.LoadLevel(level);
            player.Seconds(1);
            for (var used = 1; used <= 2; used++)
            {
                hint.Action();
                player.Seconds(1);
                Assert.Equal(used, hint.Used);
            }
            while (grid.blocks.Count > 3)
            {
                // Setting the field stands for a touch. The main vehicle is left out, as the hint
                // needs it to look for a way.
                grid.lastTouchedBlock = grid.blocks.Last(static block => !block.isMain);
                editor.DeleteLastTouchedBlock();
            }
            hint.Action();
            Assert.True(hint.Used == 3 || hint.IsWayFree);
        }
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void A_level_won_in_the_editor_shows_the_winners_page_stores_nothing_and_is_there_again()
    {
        using var player = new Player("Vehicle Constructor", new() { DataFolder = folder });
        player.Seconds(3.5);
        player.The<LevelEditor>().LoadLevel(1);
        player.Update();
        Assert.Equal("2", player.Object("Level").GetBelow<Label>().Text);
        // Being at the exit is enough to win, so no drag is needed.
        Grid.Instance.blocks[0].Object.Position = Exit.Instance.Object.Position;
        player.Until(static () => MagicBoxSurprises.Instance.isOpened, atMost: 9);
        player.Seconds(1);
        player.Tap(player.Object("Level Completed Button"));
        player.Seconds(4);
        Assert.True(LevelCompleted.instance!.success);
        player.Tap(player.Object("Next"));
        player.Seconds(2);
        // The scene and level are the same as before the win, and level 1 is still the last one
        // unlocked.
        Assert.Equal(("Vehicle Constructor", 2, STATE.Init, 1), (player.Scene, Constructor.Instance.levelNumber, Grid.Instance.state,
            VehicleGame.Kit.LevelManager.GetLastUnlockedLevelInGroup(1)));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void Generated_boards_are_whole_can_be_solved_and_never_begin_at_the_exit()
    {
        using var player = new Player("Vehicle Constructor", new() { DataFolder = folder });
        player.Seconds(0.5);
        var (generator, grid) = (player.The<LevelGenerator>(), Grid.Instance);
        for (var board = 0; board < 5; board++)
        {
            generator.GenerateBlocks();
            // Overlapping vehicles would fill fewer cells than they have: lengths 2 and 3 sharing
            // a cell make 5 against 4.
            Assert.Equal(grid.blocks.Sum(static block => block.countCells), grid.GetBoard().Count(static id => id >= 0));
            // A two-cell vehicle that starts at 16 covers 16 and 17, the right end of the exit
            // row.
            Assert.NotEqual(16, grid.blocks[0].ij[0]);
            Assert.NotEmpty(new Solver(6, 6, Exit.Instance.rowIndex).SolveBoard(grid.Vehicles));
            Assert.Equal((1, 0), (Constructor.Instance.levelNumber, grid.moves.Count));
        }
    }

    /// <summary>
    /// Each star lasts 30 seconds, the third one first. After 45 seconds the third is gone and the
    /// second has used 15 of its 30, so half is left.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, 1)]
    [InlineData(15, 1, 1, 0.5f)]
    [InlineData(45, 1, 0.5f, 0)]
    [InlineData(75, 0.5f, 0, 0)]
    [InlineData(95, 0, 0, 0)]
    public void Stars_empty_one_after_the_other(float seconds, float first, float second, float third) =>
        Assert.Equal([first, second, third], Enumerable.Range(0, 3).Select(star => StarIndicators.Left(star, seconds)));
}
