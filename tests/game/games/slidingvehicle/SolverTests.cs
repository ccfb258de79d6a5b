/*
 * Checks the sliding-puzzle solver on boards of six by six cells, numbered row by row from the top
 * left. A vehicle is given as lying or upright, first cell and length; its place in the list is
 * its id in the steps. The cases compare whole step lists, hints towards target boards, and the
 * test for an open exit row.
 */
using Playhouse.Game.Games.SlidingVehicle;

namespace Playhouse.Tests.Games.SlidingVehicle;

public sealed class SolverTests
{
    const int Side = 6, ExitRow = 2;

    static readonly BT main = new(true, 12, 2);

    static Solver Solver => new(Side, Side, ExitRow);

    static int[] Board(params BT[] vehicles) => Playhouse.Game.Games.SlidingVehicle.Solver.GetBoard(vehicles, Side, Side);

    /// <summary>
    /// Steps are listed last move first. In [(1,1), (2,-1), (2,-1)] vehicle 2 goes left twice, from
    /// cells 4-5 to 2-3, and then vehicle 1 goes up from 10 to 4. So 1 means up or right, -1 down
    /// or left.
    /// </summary>
    public static TheoryData<string, BT[], Step[]> Ways => new()
    {
        { "out of the way, downwards", [main, new(false, 3, 3)], [new(1, -1), new(1, -1), new(1, -1)] },
        { "up is looked at before down", [main, new(false, 9, 2)], [new(1, 1)] },
        { "the last upright vehicle comes first", [main, new(false, 14, 2), new(false, 15, 2), new(true, 4, 2), new(true, 0, 2)], [new(1, -1), new(2, -1)] },
        { "another one has to give way before", [main, new(false, 10, 2), new(true, 4, 2), new(false, 22, 2)], [new(1, 1), new(2, -1), new(2, -1)] },
        { "a way that is free already: one step more", [main, new(false, 3, 2)], [new(0, 1)] },
        { "no way out", [main, new(true, 15, 3)], [] },
    };

    [Theory]
    [MemberData(nameof(Ways))]
    public void The_way_out_is_the_first_of_the_shortest_and_ends_with_its_first_step(string what, BT[] start, Step[] steps)
    {
        var solver = Solver;
        // The second search on the same instance must not be changed by what the first left
        // behind.
        for (var search = 0; search < 2; search++) Assert.True(steps.SequenceEqual(solver.SolveBoard(start)), what);
    }

    [Fact]
    public void Hints_aim_at_the_next_target_but_not_at_the_very_first_board_looked_at()
    {
        BT[] start = [main, new(false, 3, 3), new(false, 20, 2)];
        var (aside, further) = (Board(main, new(false, 3, 3), new(false, 14, 2)), Board(main, new(false, 9, 3), new(false, 14, 2)));
        // Two steps lead to "further", although "aside" is a single step (2, 1) away.
        Assert.Equal([new(2, 1), new(1, -1)], Solver.SolveBoard(start, [aside, further]));
        Assert.Equal([new(1, -1)], Solver.SolveBoard([main, new(false, 3, 3), new(false, 14, 2)], [aside, further]));
        // Neither target can be met, one lacking vehicles and one having three cells, so the three
        // steps of the way out remain.
        Assert.Equal(3, Solver.SolveBoard(start, [Board(main), [1, 2, 3]]).Count);
    }

    [Fact]
    public void The_way_is_clear_when_the_main_vehicle_comes_first_from_the_exit()
    {
        Assert.True(Solver.IsPathClear(Board(main, new(false, 3, 2))));
        // The upright vehicle at cell 14 stands behind the main one at 15-16, so it does not
        // block.
        Assert.True(Solver.IsPathClear(Board(new BT(true, 15, 2), new(false, 14, 2))));
        Assert.False(Solver.IsPathClear(Board(main, new(false, 11, 2))));
        Assert.True(Solver.IsPathClear(Enumerable.Repeat(-1, Side * Side).ToArray()));
    }
}
