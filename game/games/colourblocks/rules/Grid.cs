using System.Numerics;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// The board and its rules. Pieces of three blocks fall from the top; three and more landed blocks of a colour in a line go,
/// and special blocks take others along. Cells are numbered row by row from the upper left.
/// </summary>
public sealed partial class Grid(Random random)
{
    public const int rows = 18, cols = 10, CELL_ITEMS_PER_OBJ = 3;

    /// <summary>The shown score runs after the real one by so many points an update, not quite.</summary>
    const float ScoreStep = 3.7f;

    float now;

    /// <summary>All blocks of the falling piece have settled and a new one is due.</summary>
    bool _setCurrentAndNextCellItems;

    /// <summary>The blocks that belong to no piece, walls included.</summary>
    public CellTable cellItems { get; } = new(rows * cols);

    /// <summary>The falling piece; a slot may be empty.</summary>
    public CellItem?[] currentCellItems { get; } = new CellItem?[CELL_ITEMS_PER_OBJ];

    /// <summary>The piece that comes next.</summary>
    public CellItem?[] nextCellItems { get; } = new CellItem?[CELL_ITEMS_PER_OBJ];

    /// <summary>Where the next piece waits, counted like <see cref="CellItem.Place"/>. It follows when they move.</summary>
    public Vector2[] nextCellItemPoints { get; } = [new(11, 1), new(12, 1), new(13, 1)];

    public STATE state { get; set; }
    public bool isTutorialGoing { get; set; }

    public int level { get; private set; } = 1;
    public int score { get; private set; }
    public int showScore { get; private set; }
    public int targetScore { get; private set; }

    /// <summary>Seconds from row to row, and since the last step down.</summary>
    public float delayMovement { get; private set; } = 1;

    public float delayTime { get; private set; }

    /// <summary>Seconds of play in this level.</summary>
    public float gameTimeDuration { get; private set; }

    /// <summary>The row of the highest block that lies, or of a wall; one below the last on an empty board.</summary>
    public int HighestRow
    {
        get
        {
            var highest = rows;
            foreach (var item in cellItems)
                if (item.Lies) highest = Math.Min(highest, item.gridIndex / cols);
            return highest;
        }
    }

    /// <summary>Never before a level has begun.</summary>
    public bool HasReachedTarget => targetScore > 0 && score >= targetScore;

    /// <summary>A block has been made, has landed, or is gone without a trace.</summary>
    public event Action<CellItem>? Made, Landed, Gone;

    /// <summary>A block was taken by a run or a blast; one that was taken twice is told twice.</summary>
    public event Action<CellItem>? Taken;

    /// <summary>The first and the last block of a run.</summary>
    public event Action<CellItem, CellItem>? RunFound;

    /// <summary>What the player wants to do with the piece can't be done there.</summary>
    public event Action? Stuck;

    /// <summary>A new piece is about to enter; a step down is over and all has gone that had to go; the level has ended.</summary>
    public event Action? PieceComes, Checked, Ended;

    public static Vector2 PlaceOf(int index) => new(index % cols, index / cols);

    /// <summary>Begins a level on an empty board. The levels that teach get their pieces from their script.</summary>
    public void Init(int levelNumber)
    {
        level = levelNumber;
        (targetScore, delayMovement) = (Levels.TargetScore(level), Levels.DelayMovement(level));
        (isTutorialGoing, _stepGenerator) = (level < Levels.FirstFree, 1);
        state = STATE.Init;
        (score, showScore, gameTimeDuration, delayTime, _setCurrentAndNextCellItems) = (0, 0, 0, 0, false);
        ClearGrid();
    }

    /// <summary>One update of the game.</summary>
    public void Update(float delta)
    {
        now += delta;
        var gap = score - showScore;
        if (gap > 0) showScore = (int)(showScore + gap * Math.Min(1, ScoreStep / gap));
        if (state == STATE.Running) UpdateRunning(delta);
        else if (state == STATE.Init) state = STATE.Running;

        foreach (var item in cellItems) Advance(item, delta);
        foreach (var item in currentCellItems)
            if (item != null) Advance(item, delta);
        foreach (var item in cellItems) Land(item);
        foreach (var item in currentCellItems)
            if (item != null) Land(item);
        for (var slot = 0; slot < CELL_ITEMS_PER_OBJ; slot++)
            if (nextCellItems[slot] is { } item) item.Place = nextCellItemPoints[slot];
    }

    public void SetGameOver()
    {
        if (state == STATE.GameOver) return;
        state = STATE.GameOver;
        ClearGrid();
        Ended?.Invoke();
    }

    public void ClearGrid()
    {
        foreach (var item in cellItems) Vanish(item);
        cellItems.Clear();
        ClearPiece(currentCellItems);
        ClearPiece(nextCellItems);
    }

    /// <summary>Takes a block off the board without a trace.</summary>
    public void Remove(CellItem item)
    {
        cellItems.Remove(item);
        Vanish(item);
    }

    /// <summary>A new block. It comes from where the next piece waits, and glides to the cell that it is given.</summary>
    public CellItem InstantiateCellItem(CELL_TYPE cellType)
    {
        var item = new CellItem(Enum.IsDefined(cellType) ? cellType : CELL_TYPE.Blue) { Place = nextCellItemPoints[1] };
        Made?.Invoke(item);
        return item;
    }

    /// <summary>On the board, and no block lies there.</summary>
    public bool IsFreeCellIndexGrid(int index) => cellItems.Has(index) && cellItems.GetCellItemByIndex(index) == null;

    /// <summary>Free of the falling piece, too.</summary>
    public bool IsFreeCellIndexAll(int index)
    {
        if (!IsFreeCellIndexGrid(index)) return false;
        foreach (var item in currentCellItems)
            if (item?.gridIndex == index) return false;
        return true;
    }

    void UpdateRunning(float delta)
    {
        gameTimeDuration += delta;
        delayTime += delta;
        if (delayTime < delayMovement) return;
        delayTime = 0;
        var hasFallen = MoveDownGridCellItems();
        if (hasFallen || !_setCurrentAndNextCellItems)
        {
            MoveDownCurrentCellItems();
            CheckGrid();
            return;
        }
        _setCurrentAndNextCellItems = false;
        SetCurrentAndNextCellItems();
    }

    /// <summary>Each loose block falls one row, the lowest first.</summary>
    bool MoveDownGridCellItems()
    {
        var hasFallen = false;
        for (var index = cellItems.Cells - cols - 1; index >= 0; index--)
        {
            if (cellItems.GetCellItemExceptObstacleByIndex(index) is not { } item || !IsFreeCellIndexAll(index + cols)) continue;
            cellItems.Move(item, index + cols);
            hasFallen = true;
        }
        return hasFallen;
    }

    void Advance(CellItem item, float delta)
    {
        item.Glide(now, delayMovement);
        if (state == STATE.Running) item.Burn(delta, level, random);
    }

    /// <summary>A block has landed at its cell when all below it is full, down to the ground or a wall.</summary>
    void Land(CellItem item)
    {
        var hasLanded = item.IsAtRest && IsOnTargetColumnUnderCellAtIndex(item.gridIndex + cols);
        if (hasLanded && !item.isOnTargetGridCell) Landed?.Invoke(item);
        item.isOnTargetGridCell = hasLanded;
        item.IsDropped &= !hasLanded;
    }

    bool IsOnTargetColumnUnderCellAtIndex(int index)
    {
        for (; cellItems.Has(index); index += cols)
        {
            if (cellItems.GetCellItemByIndex(index) is not { } below) return false;
            if (below.cellType == CELL_TYPE.Obstacle) return true;
        }
        return true;
    }

    void ClearPiece(CellItem?[] piece)
    {
        foreach (var item in piece)
            if (item != null) Vanish(item);
        Array.Clear(piece);
    }

    void Vanish(CellItem item)
    {
        item.IsGone = true;
        Gone?.Invoke(item);
    }
}
