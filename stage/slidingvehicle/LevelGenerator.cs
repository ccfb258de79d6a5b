using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.SlidingVehicle;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>Makes new boards for the level editor: the vehicles of a level wander about, a cell at a time, so there is always a way back.</summary>
public sealed class LevelGenerator : Component
{
    const int LeastPasses = 2, MostPasses = 6, LeastSteps = 90_000, MostSteps = 110_000;

    /// <summary>A level by chance, and its targets for hints, take the place of the one that is edited. It stays the edited level's number.</summary>
    public void GenerateBlocks()
    {
        CreateRandomBlocks();
        for (var passes = Random.Next(LeastPasses, MostPasses + 1); passes > 0; passes--) ShuffleBlocks();
    }

    public void CreateRandomBlocks()
    {
        var (loader, store) = (Constructor.Instance, GameStateData.Instance);
        var numbers = store.myData.ls.Select(static level => level.lN).Distinct().ToArray();
        if (numbers.Length == 0) return;
        var (chosen, edited) = (numbers[Random.Next(numbers.Length)], loader.levelNumber);
        loader.LoadLevel(chosen);
        loader.levelNumber = edited;
        if (store.Find(edited) is not { } level || store.Find(chosen) is not { } source) return;
        store.SaveTargetBoardsSolver(edited);
        store.SaveData();
        if (chosen == edited) return;
        level.tBS.Clear();
        level.tBS.AddRange(source.tBS);
    }

    public void ShuffleBlocks()
    {
        var grid = Grid.Instance;
        if (grid.blocks.Count == 0) return;
        var (vehicles, board) = (grid.Vehicles, grid.GetBoard());
        for (var steps = Random.Next(LeastSteps, MostSteps); steps > 0; steps--) MoveBlock(Random.Next(vehicles.Length), vehicles, board);
        for (var id = 0; id < vehicles.Length; id++)
        {
            grid.blocks[id].Object.Position = grid.MiddleOf(vehicles[id]);
            grid.blocks[id].SetIJ();
        }
        grid.moves.Clear();
        SolverButton.Instance.needToSolve = true;
    }

    /// <summary>A step forwards or backwards by chance, if the cell there is free. The main vehicle never steps into the last cell of its row.</summary>
    void MoveBlock(int id, BT[] vehicles, int[] board)
    {
        var (vehicle, cols, forwards) = (vehicles[id], Grid.Instance.cols, Random.Next(2) == 1);
        var stride = vehicle.iH ? 1 : cols;
        var last = vehicle.sI + (vehicle.c - 1) * stride;
        var target = forwards ? last + stride : vehicle.sI - stride;
        if (!IsIndexEmpty(target, board) || (vehicle.iH && target / cols != vehicle.sI / cols)) return;
        if (id == 0 && target == (Exit.Instance.rowIndex + 1) * cols - 1) return;
        (board[target], board[forwards ? vehicle.sI : last]) = (id, -1);
        vehicle.sI += forwards ? stride : -stride;
    }

    public static bool IsIndexEmpty(int index, int[] board) => index >= 0 && index < board.Length && board[index] < 0;
}
