using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The hint button: each press moves one vehicle by one cell on the way out. Its badge tells how many hints are left.</summary>
public sealed class SolverButton : OnePerScene<SolverButton>
{
    public int limitTopCounterForAnyLevel = 20;

    Solver solver = null!;
    int[] blocksGrid = [];
    int seenMoves;

    /// <summary>The way out, from its last step back to the next one.</summary>
    List<Step> solutionMoves = [];

    public required SceneObject Badge { get; init; }

    /// <summary>Hints left in this level.</summary>
    public int limitSolverCounter { get; private set; }

    /// <summary>Seconds since the last move, whoever made it.</summary>
    public float Calm { get; private set; }

    /// <summary>Nobody stands between the main vehicle and the exit.</summary>
    public bool IsWayFree
    {
        get
        {
            Grid.Instance.FillBoard(blocksGrid);
            return solver.IsPathClear(blocksGrid);
        }
    }

    public int Used => limitTopCounterForAnyLevel - limitSolverCounter;

    /// <summary>The board has changed: the next hint searches anew.</summary>
    public bool needToSolve { get; set; } = true;

    public void InitSolverLimit() => (limitSolverCounter, needToSolve) = (limitTopCounterForAnyLevel, true);

    public void Action()
    {
        var grid = Grid.Instance;
        if (!CheckActive() || grid.isMovingBlock) return;
        FindWay();
        limitSolverCounter--;
        if (solutionMoves is not [.., var step])
        {
            Log.Info("Cannot Solve :(");
            return;
        }
        solutionMoves.RemoveAt(solutionMoves.Count - 1);
        var block = grid.blocks[step.Vehicle];
        var vector = step.Cells * (block.IsHorizontal ? grid.cellWidth : grid.cellHeight);
        block.Shift(vector);
        grid.moves.Add(new(block, vector));
        grid.state = STATE.Running;
    }

    /// <summary>The vehicle that comes next on the way out, and how far it goes in one draw. Null where there is no way.</summary>
    public (Block Block, Vector3 Way)? FindMove()
    {
        var grid = Grid.Instance;
        if (IsWayFree) return (grid.blocks[0], new(Exit.Instance.Object.Position.X - grid.blocks[0].Object.Position.X, 0, 0));
        FindWay();
        if (solutionMoves is not [.., var first]) return null;
        var (block, cells) = (grid.blocks[first.Vehicle], 0);
        for (var i = solutionMoves.Count - 1; i >= 0 && solutionMoves[i].Vehicle == first.Vehicle; i--) cells += solutionMoves[i].Cells;
        return (block, cells * (block.IsHorizontal ? new Vector3(grid.cellWidth, 0, 0) : new(0, grid.cellHeight, 0)));
    }

    void FindWay()
    {
        if (needToSolve || solutionMoves.Count == 0)
            solutionMoves = solver.SolveBoard(Grid.Instance.Vehicles, GameStateData.Instance.Find(Constructor.Instance.levelNumber)?.tBS);
        needToSolve = false;
    }

    protected override void Start()
    {
        var grid = Grid.Instance;
        (solver, blocksGrid) = (new(grid.rows, grid.cols, Exit.Instance.rowIndex), new int[grid.cells.Count]);
        solver.SolveBoard(grid.Vehicles); // the first search is slow: nobody waits for it while the doors are shut
    }

    protected override void Update()
    {
        var moves = Grid.Instance.moves.Count;
        (Calm, seenMoves) = (moves == seenMoves ? Calm + Time.Delta : 0, moves);
        var isActive = CheckActive();
        (Get<Button>().Usable, Badge.Active) = (isActive, isActive);
        if (!isActive) return;
        Badge.GetBelow<Label>().Set(limitSolverCounter);
        if (Run.Input.Up(Key.Right)) Get<Button>().Push();
    }

    /// <summary>There is a hint left, and something for it to do.</summary>
    bool CheckActive() => limitSolverCounter > 0 && Grid.Instance.IsPlayed && !IsWayFree;
}
