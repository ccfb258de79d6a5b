/*
 * Checks the levels of the block game in two ways. The first test reads the layouts from the
 * content folder and plays each on a Grid of its own, without a scene, partly by hand and partly
 * with RobotGame. The second opens the scene "Block Constructor" and works its tool as a person
 * would, by setting flags that the tool takes up in the next updates and by tapping cells. Grids
 * are compared as text, in which each cell begins with its kind and its index.
 */
using Playhouse.Engine.Content;
using Playhouse.Engine.Input;
using Playhouse.Game.Games.ColourBlocks;
using Playhouse.Game.Kit;
using Playhouse.Stage.ColourBlocks;
using Playhouse.Stage.Play;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.ColourBlocks;

public sealed class LevelTests : InFolder
{
    const int Opening = 12; // pieces
    const int FirstRow = 5; // the highest that a layout reaches

    /// <summary>Every free level has a layout of its own. Nothing of it goes by itself, and a player survives the beginning.</summary>
    [Fact]
    public void All_layouts_can_be_played()
    {
        var store = new GameStateData();
        store.LoadData(File.ReadAllText(Path.Combine(ContentFolder.Default, "levels", GameStateData.XML_FILE_NAME + ".xml")));
        // The numbers must run from the first free level to the last in order, without a gap or a
        // repeat.
        Assert.Equal(Enumerable.Range(Levels.FirstFree, Levels.Count - Levels.FirstFree + 1), store.myData.levels.Select(static level => level.levelNumber));
        Assert.Equal(store.myData.levels.Count, store.myData.levels.DistinctBy(static level => level.levelString).Count());
        // The levels are played in parallel, so each gets its own grid and nothing is shared but
        // the store, which is only read.
        Parallel.ForEach(store.myData.levels, static level =>
        {
            var grid = new Grid(new Random(1));
            grid.Init(level.levelNumber);
            grid.InitGridCellItems(level.levelString!);
            // A piece in the top row, in columns 7 to 9.
            grid.ReadCurrent("2_9_0_0:3_8_0_0:2_7_0_0");
            Assert.All(grid.cellItems, static item => Assert.True(item.gridIndex >= FirstRow * Grid.cols));
            // Two seconds of play. A score of 0 afterwards means that no blocks of the layout went
            // by themselves.
            for (var i = 0; i < 120; i++) grid.Update(1 / 60f);
            // The level number stands on both sides only so that a failure names the level.
            Assert.Equal((level.levelNumber, 0), (level.levelNumber, grid.score));

            var (won, _, pieces, _, _) = RobotGame.Play(level.levelNumber, level.levelString!, seed: 1, Opening);
            // A robot that wins early may use fewer pieces. One that has not won must have lived
            // through all twelve.
            Assert.True(won || pieces == Opening, $"level {level.levelNumber} ended after {pieces} pieces");
        });
        // Without a limit of pieces, the last level must be won.
        Assert.True(RobotGame.Play(Levels.Count, store.GetLevelString(Levels.Count), seed: 1).Won);
    }

    [Fact]
    public void The_constructor_builds_by_taps_keeps_levels_and_hands_the_board_over()
    {
        using var player = new Player("Block Constructor", new()
        {
            DataFolder = folder, Width = 1280, Height = 720, Preferences = { [LevelManager.CURRENT_LEVEL_TAG] = "8" },
        });
        player.Until(static () => Board.main.Grid.state == STATE.Running);
        var (grid, tool) = (Board.main.Grid, player.The<LevelConstructor>());
        (grid.state, tool.clearGrid) = (STATE.LevelConstructor, true);
        // The flags set above are carried out by the tool while the game updates.
        player.Updates(2);
        Assert.Empty(grid.cellItems);
        player.Run.Input.TakesText = true;
        player.Key(Key.Backspace); // mends a typed text, and is no way back meanwhile
        player.Seconds(1);
        player.Run.Input.TakesText = false;

        Tap(155);
        Assert.Equal("2_155_0_0", grid.CellsText());
        // A second tap on the same cell changes its kind, here from 2 to 4.
        Tap(155);
        Assert.Equal("4_155_0_0", grid.CellsText());
        tool.setObstaclesMode = true;
        // In this mode the tap lays an obstacle, kind 14, over the block and leaves the block
        // itself alone.
        Tap(155);
        Assert.Equal("4_155_0_0:14_155_0_0", grid.CellsText());
        tool.deleteObstaclesMode = true;
        player.Update();
        Assert.Equal("4_155_0_0", grid.CellsText());

        (tool.loadLevelNumber, tool.saveGrid) = (9, true);
        // loadLevelNumber names the level for saving as well as for loading, so the later
        // loadLevel brings back this board.
        player.Update();
        Assert.Equal("4_155_0_0", Board.main.levels.GetLevelString(9));
        Assert.True(File.Exists(Path.Combine(folder, GameStateData.FILE_NAME_XML)));

        tool.deleteCellItemMode = true;
        Tap(155);
        Assert.Empty(grid.cellItems);
        tool.loadLevel = true;
        player.Update();
        Assert.Equal("4_155_0_0", grid.CellsText());
        tool.generateCells = true;
        player.Update();
        Assert.InRange(grid.cellItems.Count, 50, 69);
        Assert.All(grid.cellItems, static item => Assert.True(item.IsPlain && item.gridIndex is >= 91 and <= 179));
        Assert.Empty(player.Run.Log.Errors);

        // Turns a cell's index into the fractions of the screen that Tap expects. The height is
        // turned over: a point at a quarter of the screen's height is tapped at 0.75.
        void Tap(int index)
        {
            var at = player.Run.Graphics.MainCamera!.WorldToScreen(Board.main.Object.PointToWorld(Board.PlaceOf(index)));
            player.Tap(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
        }
    }
}
