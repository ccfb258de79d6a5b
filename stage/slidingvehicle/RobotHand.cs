using System.Numerics;
using Playhouse.Game.Games.SlidingVehicle;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>Plays the sliding-vehicle puzzle by dragging with the mouse, on the shortest way out.</summary>
public sealed class RobotHand(Player player)
{
    const double DragTime = 0.25, Rest = 0.1;

    static Grid Grid => Grid.Instance;

    /// <summary>From now on it makes a move whenever it is its turn, until the level is won.</summary>
    public void Begin()
    {
        player.After(DragTime + 2 * Rest, Begin);
        if (player.Run.Scenes.Find<Grid>() is { IsPlayed: true, isMovingBlock: false }) MoveOn();
    }

    /// <summary>Begins the next drag on the way out; the player's next updates complete it.</summary>
    public void MoveOn()
    {
        var solver = new Solver(Grid.rows, Grid.cols, Exit.Instance.rowIndex) { WholeSlides = true };
        if (solver.IsPathClear(Grid.GetBoard())) Drag(Grid.blocks[0], Grid.cols - 1 - Grid.blocks[0].ij[^1] % Grid.cols);
        else if (solver.SolveBoard(Grid.Vehicles) is [.., var step]) Drag(Grid.blocks[step.Vehicle], step.Cells);
    }

    /// <param name="cells">Positive to the right or up.</param>
    public void Drag(Block block, float cells)
    {
        var way = block.IsHorizontal ? new Vector3(cells * Grid.cellWidth, 0, 0) : new(0, cells * Grid.cellHeight, 0);
        var from = block.Object.Position;
        player.Press(OnScreen(from).X, OnScreen(from).Y);
        for (var part = 0.1; part <= 1.01; part += 0.1)
        {
            var to = from + way * (float)part;
            player.After(part * DragTime, () => player.Move(OnScreen(to).X, OnScreen(to).Y));
        }
        player.After(DragTime + Rest / 2, player.Release);
    }

    /// <summary>Fractions of the picture from its top left.</summary>
    public static Vector2 OnScreen(Vector3 place)
    {
        var run = Playhouse.Engine.Run.Current;
        var at = Grid.vehiclesCamera.WorldToScreen(Grid.Object.PointToWorld(place - new Vector3(0, 0, Grid.Grip)));
        return new(at.X / run.Screen.Width, 1 - at.Y / run.Screen.Height);
    }
}
