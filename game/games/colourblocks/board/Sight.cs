using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// Shows the well as large as the heap allows, from the ground up to the gate. While the heap is low the rows below the gate are left out, but it always
/// looks the nearer to the gate the higher it is. Its object's seat is as large as the well is seen high.
/// </summary>
public sealed class Sight : Component
{
    /// <summary>Below the gate. With less room than <see cref="LeastRoom"/> above the heap an upright piece would not fit in between.</summary>
    const float LeastRows = 11.5f, MostRows = Grid.rows - 1, LeastRoom = 2.7f;

    /// <summary>So much of the free rows is seen.</summary>
    const float SeenRoom = 0.45f;

    /// <summary>
    /// Rows that the gate takes, and at least. Where the picture fills the window's height, its roof and the frame's lower edge go out of sight when the
    /// heap is highest: so every block is still 60 pixels large.
    /// </summary>
    const float GateHeight = 1.45f, LeastGateHeight = 0.87f;

    const float Shrinks = 1.5f, Grows = 0.7f; // parts a second

    /// <summary>When the level is lost the gate is seen from near.</summary>
    const float Nearer = 0.35f, More = 0.45f, Nears = 14; // times larger, cells above it, parts a second

    /// <summary>A piece comes in more slowly than it falls, and is where it belongs once its lowest block is so near above the heap.</summary>
    const float NearHeap = 1.2f;

    float rows = LeastRows, highest = Grid.rows;

    /// <summary>How much the gate is in the middle of attention, 0 to 1.</summary>
    public float Closeness { get; private set; }

    /// <summary>The uppermost row that is seen below the gate, counted like cells.</summary>
    float Top => Grid.rows - rows;

    /// <summary>Where the board's first cell lies: its object's own is the middle of the lower edge.</summary>
    public static Vector3 FirstCell => new(-(Grid.cols - 1) / 2f, Frame.Edge + Grid.rows - 0.5f, 0);

    /// <summary>So many rows lower something is drawn that reaches from one row to another, to be in sight.</summary>
    public float Lowered(float top, float bottom)
    {
        var (height, end) = (bottom - top, highest - NearHeap);
        return (Top - 1) * Math.Clamp((end - bottom) / Math.Max(1, end - height), 0, 1);
    }

    /// <summary>The same for a piece that does not lie over the frame when it is moved aside from the gate. An upright one has no room to give way.</summary>
    /// <param name="aside">Columns, at most 1.</param>
    public float Lowered(float top, float bottom, float aside)
    {
        var lowered = Lowered(top, bottom);
        return lowered + aside * Math.Clamp(Top - top - lowered, 0, Top - 1) * Math.Max(0, 1 - (bottom - top) / 2);
    }

    /// <summary>So many rows a piece goes down until it is seen so many cells lower.</summary>
    public float RowsFor(float cells, float top, float bottom, float aside)
    {
        var free = highest - NearHeap - bottom;
        if (free <= 0) return cells;
        var left = free - Lowered(top, bottom, aside) - cells; // of what is seen
        return free - (left > 0 ? left * free / (free - Lowered(top, bottom)) : left);
    }

    /// <summary>How much is seen of something that lies there, 0 to 1.</summary>
    public float Shown(float row) => Math.Clamp(2 * (row - Top + 0.5f), 0, 1);

    /// <summary>The gate belongs to the well.</summary>
    public bool Has(Vector2 place)
    {
        var top = Math.Abs(place.X - Grid.Entrance - 1) <= Grid.CELL_ITEMS_PER_OBJ / 2f ? Top - 1 : Top;
        return place.X >= -0.5f && place.X <= Grid.cols - 0.5f && place.Y >= top - 0.5f && place.Y <= Grid.rows - 0.5f;
    }

    protected override void Update()
    {
        var grid = Board.main.Grid;
        Closeness += ((Board.main.IsLosing ? 1 : 0) - Closeness) * Math.Min(1, Nears * Time.Delta);
        if (!Board.main.IsLosing) Fit(grid);
        Show();
    }

    void Fit(Grid grid)
    {
        var heap = Grid.rows - grid.HighestRow;
        var wanted = grid.state == STATE.LevelConstructor ? MostRows : heap + Math.Max(LeastRoom, SeenRoom * (MostRows - heap));
        wanted = Math.Clamp(wanted, LeastRows, MostRows);
        rows += (wanted - rows) * Math.Min(1, (wanted > rows ? Shrinks : Grows) * Time.Delta);
        highest += (grid.HighestRow - highest) * Math.Min(1, Shrinks * Time.Delta);
    }

    void Show()
    {
        var close = Run.Screen.Top == 0 ? Closeness : 0; // else the frame would end beside the background
        var part = Run.Screen is { IsWindowWide: true, Top: 0 } ? (rows - LeastRows) / (MostRows - LeastRows) : 0;
        var sunk = Frame.Edge * part;
        var high = rows + float.Lerp(GateHeight, LeastGateHeight, part) + Frame.Edge;
        var size = (1 + Nearer * close) / (high - sunk);
        (Object.Scale, Object.Position) = (new(size), new(0, 1 - (high + More * close) * size, 0));
        Get<Frame>().Rows = rows;
        Board.main.Gate.Object.Position = new(Grid.Entrance + Grid.CELL_ITEMS_PER_OBJ / 2f - Grid.cols / 2f, Frame.Edge + rows, 0);
    }
}
