using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// The board: its cells, counted row by row from the top left, the vehicles on them and how the level stands. Places are its own
/// object's: x to the right, y up.
/// </summary>
public sealed class Grid : OnePerScene<Grid>
{
    /// <summary>How high above the ground a finger holds a vehicle.</summary>
    public const float Grip = 0.9f;

    const int FewestCells = 6, MostCells = 8;

    public int rows = 6, cols = 6;

    /// <summary>The outer corners of the cells.</summary>
    public required SceneObject upperLeftPoint { get; init; }

    public required SceneObject lowerRightPoint { get; init; }

    /// <summary>Where these corners are seen: the views of the vehicles stand between them.</summary>
    public required SceneObject cornerTopLeft { get; init; }

    public required SceneObject cornerBottomRight { get; init; }

    /// <summary>Shows the vehicles, and finds the one under a finger.</summary>
    public required Camera vehiclesCamera { get; init; }

    /// <summary>False: each view is placed by its own list of offsets.</summary>
    public bool isAutoCarViewOffset = true;

    public STATE state { get; set; }

    /// <summary>Seconds played, from the first move on.</summary>
    public float gameTimeDuration { get; private set; }

    /// <summary>The middle of every cell.</summary>
    public List<Vector3> cells { get; } = [];

    /// <summary>The main vehicle is the first. A vehicle's place in this list is its id.</summary>
    public List<Block> blocks { get; } = [];

    /// <summary>The moves of this level, oldest first.</summary>
    public List<Move> moves { get; } = [];

    public float cellWidth { get; private set; }
    public float cellHeight { get; private set; }

    /// <summary>The vehicle that was moved last, by whomever.</summary>
    public Block? lastTouchedBlock { get; set; }

    /// <summary>The level goes on, and it is the player's turn.</summary>
    public bool IsPlayed => state != STATE.Finished && !Hand.IsHandEnabled();

    /// <summary>Somebody holds a vehicle.</summary>
    public bool isMovingBlock => lastTouchedBlock is { wasTouch: true };

    /// <summary>The player's best result in this level so far.</summary>
    public BestResult Best { get; set; }

    /// <summary>The hand plays this level, to show how it is done.</summary>
    public bool wasHandTutorial { get; set; }

    protected override void Wake()
    {
        base.Wake();
        (rows, cols) = (Math.Clamp(rows, FewestCells, MostCells), Math.Clamp(cols, FewestCells, MostCells));
        var (first, last) = (upperLeftPoint.Position, lowerRightPoint.Position);
        (cellWidth, cellHeight) = (MathF.Abs(last.X - first.X) / cols, MathF.Abs(last.Y - first.Y) / rows);
        for (var row = 0; row < rows; row++)
            for (var col = 0; col < cols; col++) cells.Add(first + new Vector3((col + 0.5f) * cellWidth, -(row + 0.5f) * cellHeight, 0));
    }

    /// <summary>Clears the board for a level.</summary>
    public void Init()
    {
        (state, gameTimeDuration, lastTouchedBlock) = (STATE.Init, 0, null);
        moves.Clear();
        foreach (var block in blocks) block.Object.RemoveNow();
        blocks.Clear();
    }

    /// <summary>The cell at a place; beside the board, the nearest one.</summary>
    public int CellAt(Vector3 place)
    {
        var from = place - upperLeftPoint.Position;
        return Math.Clamp((int)(-from.Y / cellHeight), 0, rows - 1) * cols + Math.Clamp((int)(from.X / cellWidth), 0, cols - 1);
    }

    /// <summary>All vehicles of a level have room here.</summary>
    public bool Holds(MD.LD level)
    {
        var taken = new HashSet<int>();
        foreach (var vehicle in level.Vehicles)
        {
            if (vehicle is null or { sI: < 0 } or { c: < 2 or > 3 } || vehicle.sI >= cells.Count) return false;
            var (col, row) = (vehicle.sI % cols, vehicle.sI / cols);
            if ((vehicle.iH ? col : row) + vehicle.c > (vehicle.iH ? cols : rows)) return false;
            for (var i = 0; i < vehicle.c; i++)
                if (!taken.Add(vehicle.sI + i * (vehicle.iH ? 1 : cols))) return false;
        }
        return true;
    }

    /// <summary>Where the middle of a vehicle belongs.</summary>
    public Vector3 MiddleOf(BT vehicle)
    {
        var along = (vehicle.c - 1) / 2f;
        return cells[vehicle.sI] + (vehicle.iH ? new Vector3(along * cellWidth, 0, 0) : new(0, -along * cellHeight, 0));
    }

    /// <summary>Where a place of the board is seen.</summary>
    public Vector2 SeenAt(Vector3 place)
    {
        var (first, last) = (upperLeftPoint.Position, lowerRightPoint.Position);
        var part = (place - first) / (last - first);
        var (from, to) = (cornerTopLeft.Position, cornerBottomRight.Position);
        return new(from.X + (to.X - from.X) * part.X, from.Y + (to.Y - from.Y) * part.Y);
    }

    /// <summary>The place of the board under a point of the screen, at the height at which vehicles are held.</summary>
    public Vector3 PointAt(Vector2 finger)
    {
        var ground = cornerTopLeft.Parent!;
        var top = ground.PointToWorld(cornerTopLeft.Position - new Vector3(0, 0, Grip));
        if (vehiclesCamera.RayAt(finger).Meets(top, ground.Forward) is not { } met) return default;
        var (from, to) = (cornerTopLeft.Position, cornerBottomRight.Position);
        var part = (ground.FromWorld(met) - from) / (to - from);
        var (first, last) = (upperLeftPoint.Position, lowerRightPoint.Position);
        return new(first.X + (last.X - first.X) * part.X, first.Y + (last.Y - first.Y) * part.Y, first.Z);
    }

    /// <summary>The vehicles as a level file knows them, by their ids.</summary>
    public BT[] Vehicles => [.. blocks.Select(static block => block.Data)];

    /// <summary>For each cell the id of the vehicle on it, or -1.</summary>
    public int[] GetBoard() => Solver.GetBoard(Vehicles, rows, cols);

    /// <summary>The same, into a board that is there already.</summary>
    public void FillBoard(int[] board)
    {
        Array.Fill(board, -1);
        for (var id = 0; id < blocks.Count; id++)
            foreach (var cell in blocks[id].ij) board[cell] = id;
    }

    /// <summary>Rectangles that only touch overlap as well.</summary>
    public static bool RectCollideRect(Vector2 center1, Vector2 half1, Vector2 center2, Vector2 half2)
    {
        var gap = Vector2.Abs(center1 - center2) - half1 - half2;
        return gap.X <= 0 && gap.Y <= 0;
    }

    protected override void LateUpdate()
    {
        if (state == STATE.Running) gameTimeDuration += Time.Delta;
    }
}
