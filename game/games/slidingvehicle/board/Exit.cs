using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Marks the last cell of the row through which the main vehicle leaves, always on the right.</summary>
public sealed class Exit : OnePerScene<Exit>
{
    public int rowIndex;

    protected override void Start() => Init();

    public void Init()
    {
        var grid = Grid.Instance;
        rowIndex = Math.Clamp(rowIndex, 0, grid.rows - 1);
        Object.Position = grid.cells[(rowIndex + 1) * grid.cols - 1] with { Z = Object.Position.Z };
        Object.Scale = new(grid.cellWidth / 2, grid.cellHeight / 2, 0.1f);
    }
}
