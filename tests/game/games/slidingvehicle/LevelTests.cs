/*
 * Checks the stored levels of the sliding-vehicle game: that each is well formed, that hints alone
 * solve it, and that the level file survives writing, reading and damage. Most tests open a
 * running game and work on the level list in the shared store, from which the loader fills the
 * grid. The reading tests need no board and pass text straight to the store. Two helpers at the
 * end tell whether the way out is clear and whether a vehicle has room for one step.
 */
using Playhouse.Engine;
using Playhouse.Game.Games.SlidingVehicle;

namespace Playhouse.Tests.Games.SlidingVehicle;

public sealed class LevelTests
{
    const int Levels = 92, ExitRow = 2;

    [Fact]
    public void Every_level_holds_together_and_the_first_one_is_the_lesson()
    {
        using var visit = new Visit();
        var levels = GameStateData.Instance.myData.ls;
        Assert.Equal(Enumerable.Range(1, Levels), levels.Select(static level => level.lN));
        Assert.Equal(Levels, VehicleGame.Kit.Groups.Sum(static group => group.LevelsCount));
        foreach (var level in levels)
        {
            // Start cells 12 to 17 divided by 6 give 2, the exit row.
            Assert.True(level.mB is { iH: true, c: 2 } && level.mB.sI / 6 == ExitRow, $"level {level.lN}: the main vehicle");
            Assert.All(level.bs, vehicle => Assert.InRange(vehicle.c, 2, 3));
            var cells = level.Vehicles.Sum(static vehicle => vehicle.c);
            // A shared cell would make the board's count smaller than the sum of lengths. The
            // level's number is in both pairs only so that a failure names it.
            Assert.Equal((level.lN, cells), (level.lN, Solver.GetBoard(level.Vehicles, 6, 6).Count(static id => id >= 0)));
        }
        // Levels are compared by which cells are filled, so two that merely divide the same cells
        // differently among vehicles count as equal.
        Assert.Equal(Levels, levels.DistinctBy(static level => string.Join(',', Solver.GetBoard(level.Vehicles, 6, 6).Select(static id => id < 0))).Count());
        Assert.True(levels[0].bs is [{ iH: false }]);
    }

    [Fact]
    public void Hints_alone_free_the_way_in_every_level_also_after_the_player_has_moved_something()
    {
        using var visit = new Visit();
        // The fixed seed makes each run shift the same vehicles.
        var (hint, random) = (SolverButton.Instance, new Random(5));
        hint.limitTopCounterForAnyLevel = 100;
        visit.Loader.LoadLevel(1); // the lesson
        for (var level = 1; level <= Levels; level++)
        {
            visit.Loader.LoadLevel(level);
            visit.Player.Update();
            foreach (var block in visit.Grid.blocks) block.Shift(random.Next(2) == 0 && CanStep(visit.Grid, block) ? visit.Grid.cellWidth : 0);
            // The vehicles were shifted without a player's move, so the hint is told to look for a
            // way from where they stand now.
            hint.needToSolve = true;
            while (hint.Used < 100 && !IsFree(visit.Grid)) hint.Action();
            Assert.True(IsFree(visit.Grid), $"level {level}");
        }
    }

    [Fact]
    public void Levels_are_read_as_they_were_written_whatever_the_language()
    {
        MD.LD first = new() { lN = 7, mB = new(true, 12, 2), bs = [new(false, 3, 3)], tBS = [[-1, 0], [1, 1]] };
        MD data = new() { ls = [first, first with { mB = new(true, 13, 2), bs = [], tBS = [] }] };
        var text = GameStateData.Write(data);
        // Inside a pair the numbers are parted by a comma, and the pairs by a colon.
        Assert.Contains("<tBSS>-1,0:1,1</tBSS>", text);
        Assert.Equal(text, GameStateData.Write(GameStateData.Read(text)));
        Assert.Equal([[-1, 0], [1, 1]], GameStateData.Read(text).ls[0].tBS);
        // The nested form is not an error: the level is read, only without its targets.
        var older = text.Replace("<tBSS>-1,0:1,1</tBSS>", "<tBS><ArrayOfInt><int>1</int></ArrayOfInt></tBS>");
        Assert.Empty(GameStateData.Read(older).ls[0].tBS);
    }

    /// <summary>
    /// In the last case only the x in the targets is wrong, and still the whole file yields no
    /// level.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("no level file", 1)]
    [InlineData("<MD><ls><LD><lN>1</lN><mB><iH>true</iH><sI>12</sI><c>2</c></mB><bs/><tBSS>1,x</tBSS></LD></ls></MD>", 1)]
    public void A_level_file_that_cannot_be_read_gives_no_levels_and_tells_developers(string text, int errors)
    {
        using var run = new Run(new() { Scenes = Playhouse.Game.Scenes.All });
        GameStateData store = new();
        store.LoadData(text);
        Assert.Equal((0, errors), (store.myData.ls.Count, run.Log.ErrorCount));
    }

    /// <summary>
    /// A vehicle on cells 4 to 6 runs over the right edge, one at 30 and 36 over the bottom. The
    /// starts -1 and 99 lie outside the 36 cells.
    /// </summary>
    [Theory]
    [InlineData(true, 4, 3)]
    [InlineData(false, 30, 2)]
    [InlineData(true, 13, 2)]
    [InlineData(true, -1, -1)]
    [InlineData(true, 99, 2)]
    public void Instead_of_a_damaged_level_another_one_is_played(bool isHorizontal, int cell, int cells)
    {
        using var visit = new Visit();
        var levels = GameStateData.Instance.myData.ls;
        levels[1].bs.Add(new(isHorizontal, cell, cells));
        visit.Loader.LoadLevelEvent();
        Assert.Equal((1, 2), (visit.Loader.levelNumber, visit.Grid.blocks.Count));
        visit.Errors = 1;
    }

    static bool IsFree(Grid grid) => new Solver(6, 6, ExitRow).IsPathClear(grid.GetBoard());

    /// <summary>There is room for one cell to the right or up.</summary>
    static bool CanStep(Grid grid, Block block)
    {
        var cell = block.IsHorizontal ? block.ij[^1] + 1 : block.ij[0] - 6;
        // The checks before the lookup keep the index on the board. A horizontal vehicle ending at
        // 17 would step to 18, whose remainder of 0 shows that it is in the next row; one ending
        // at 35 is stopped in the same way.
        return cell >= 0 && (!block.IsHorizontal || cell % 6 != 0) && grid.GetBoard()[cell] < 0;
    }
}
