using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Takes back the last move, whether the player or a hint made it. The hint is not given back.</summary>
public sealed class UndoButton : Component
{
    public void Action()
    {
        var grid = Grid.Instance;
        if (!IsActive || grid.isMovingBlock) return;
        var (block, vector) = grid.moves[^1];
        block.Shift(-vector);
        grid.moves.RemoveAt(grid.moves.Count - 1);
        SolverButton.Instance.needToSolve = true;
    }

    static bool IsActive => Grid.Instance is { IsPlayed: true, moves.Count: > 0 };

    protected override void Update() => Get<Button>().Usable = IsActive;
}
