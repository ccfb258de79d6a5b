using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// Shows the well as large as the heap allows: from the ground to some rows above the highest block. What lies higher is out of sight.
/// Its object's seat is as large as the well is seen high.
/// </summary>
public sealed class Sight : Component
{
    /// <summary>With more rows in sight the blocks would be too small for a child.</summary>
    const float LeastRows = 12, MostRows = 16.8f;

    const float RoomAbove = 3.6f;
    const float Shrinks = 1.5f, Grows = 0.7f; // parts a second

    /// <summary>A piece comes in more slowly than it falls, and is where it belongs once its lowest block is so near above the heap.</summary>
    const float NearHeap = 1.2f;

    float rows = LeastRows, highest = Grid.rows;

    /// <summary>The uppermost row that is wholly seen, in cells from the first.</summary>
    float Top => Grid.rows - rows + 0.1f;

    /// <summary>Where the board's first cell lies: its object's own is the middle of the lower edge.</summary>
    public static Vector3 FirstCell => new(-(Grid.cols - 1) / 2f, Frame.Edge + Grid.rows - 0.5f, 0);

    /// <summary>So many rows lower something is drawn that reaches from one row to another, to be in sight.</summary>
    public float Lowered(float top, float bottom)
    {
        var (height, end) = (bottom - top, highest - NearHeap);
        return Top * Math.Clamp((end - bottom) / Math.Max(1, end - height), 0, 1);
    }

    /// <summary>How much is seen of a block that lies there, 0 to 1.</summary>
    public float Shown(float row) => Math.Clamp(2 * (row - Top + 0.5f), 0, 1);

    public bool Has(Vector2 place) => place.X >= -0.5f && place.X <= Grid.cols - 0.5f && place.Y >= Top - 0.5f && place.Y <= Grid.rows - 0.5f;

    protected override void Update()
    {
        var grid = Board.main.Grid;
        var wanted = grid.state == STATE.LevelConstructor ? Grid.rows : Math.Clamp(Grid.rows - grid.HighestRow + RoomAbove, LeastRows, MostRows);
        rows += (wanted - rows) * Math.Min(1, (wanted > rows ? Shrinks : Grows) * Time.Delta);
        highest += (grid.HighestRow - highest) * Math.Min(1, Shrinks * Time.Delta);
        Object.Scale = new(1 / (rows + 2 * Frame.Edge));
        Get<Frame>().Rows = rows;
    }
}
