/*
 * Finds the landed blocks that have to go, scores them and takes them off the board. CheckGrid
 * runs the passes in a fixed order: blasts, bricks and runs only gather blocks in listDeleteCells,
 * so a block that one pass has taken still counts for the next. The pass for random colours is the
 * exception, as it puts new blocks into the table at once. CheckGridDeleteItems comes last, since
 * it alone removes what was gathered and empties the list.
 */
namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What goes after each step down: special blocks with what they hit, then runs of a colour.</summary>
public sealed partial class Grid
{
    public const int PointsABlock = 25;

    const int LeastRun = 3;

    /// <summary>A level ends when its target was passed so many times.</summary>
    const int MostTargets = 10;

    const int MostBricks = 3;

    /// <summary>Seconds from which on a fuse counts as run down.</summary>
    const float FuseEnd = 0.5f;

    // Rows down and columns to the right, in the order in which they are hit.
    static readonly (int Down, int Right)[] around = [(-1, 0), (-1, 1), (0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1)];
    static readonly (int Down, int Right)[] straight = [(-1, 0), (0, 1), (1, 0), (0, -1), (-2, 0), (0, 2), (2, 0), (0, -2)];

    /// <summary>
    /// Within two cells either way, those where down plus right is even: the pattern of a
    /// chessboard, without the middle.
    /// </summary>
    static readonly (int Down, int Right)[] everySecond =
        [(-2, 0), (-1, 1), (-2, 2), (0, 2), (1, 1), (2, 2), (2, 0), (1, -1), (2, -2), (0, -2), (-1, -1), (-2, -2)];

    /// <summary>A block stands here once for each run and blast that takes it.</summary>
    readonly List<CellItem> listDeleteCells = [];

    readonly List<CellItem> tmpList = [];

    void CheckGrid()
    {
        CheckBlasts(static item => item.cellType == CELL_TYPE.Tnt || (item.cellType == CELL_TYPE.TntTimer && item.timer <= FuseEnd), around);
        CheckGridBricks();
        CheckBlasts(static item => item.cellType == CELL_TYPE.Electric, everySecond);
        CheckBlasts(static item => item.cellType == CELL_TYPE.Ice, straight);
        CheckGridRandomColors();
        CheckRuns();
        CheckGridDeleteItems();
        if (state != STATE.GameOver) Checked?.Invoke();
    }

    /// <summary>
    /// A bomb hit by another still goes off when the scan reaches it. A TntTimer with 3 seconds
    /// left is only taken, without a blast of its own.
    /// </summary>
    void CheckBlasts(Func<CellItem, bool> fires, (int, int)[] targets)
    {
        for (var index = 0; index < cellItems.Cells; index++)
        {
            if (LandedAt(index) is not { } item || !fires(item)) continue;
            Take(item);
            foreach (var (down, right) in targets) Take(Neighbour(index, down, right));
        }
    }

    /// <summary>A stack of up to three bricks crushes as many blocks below it.</summary>
    void CheckGridBricks()
    {
        for (var index = 0; index < cellItems.Cells; index++)
        {
            if (!IsBrick(index)) continue;
            Take(LandedAt(index));
            // With bricks in rows 5 to 7, the scan at row 7 takes row 8, then row 6 with 9, then
            // row 5 with 10. A gap or a wall below ends it early.
            for (var higher = 0; higher < MostBricks; higher++)
            {
                if (higher > 0 && !IsBrick(index - higher * cols)) break;
                if (higher > 0) Take(LandedAt(index - higher * cols));
                if (LandedAt(index + (higher + 1) * cols) is not { } crushed) break;
                Take(crushed);
            }
        }

        bool IsBrick(int index) => LandedAt(index)?.cellType == CELL_TYPE.Brick;
    }

    void CheckGridRandomColors()
    {
        for (var index = 0; index < cellItems.Cells; index++)
        {
            if (LandedAt(index) is not { cellType: CELL_TYPE.RandomColor } item) continue;
            Take(item);
            // A second RandomColor further on is replaced here before the scan gets to it, so it
            // does not fire.
            foreach (var (down, right) in around) SetRandomCell(Neighbour(index, down, right));
        }
    }

    /// <summary>The new block flies in from the preview.</summary>
    void SetRandomCell(CellItem? item)
    {
        if (item == null) return;
        cellItems.Replace(item, InstantiateCellItem(RandomPlain(CELL_TYPE.Yellow)));
        Vanish(item);
    }

    void CheckRuns()
    {
        for (var row = 0; row < rows; row++) CheckLine(row, 0, 0, 1);
        for (var column = 0; column < cols; column++) CheckLine(0, column, 1, 0);

        // Diagonals start at the left edge, then along the top or bottom row. The corners left out
        // would give lines of a single cell.
        for (var row = rows - 2; row >= 0; row--) CheckLine(row, 0, 1, 1);
        for (var column = 1; column < cols - 1; column++) CheckLine(0, column, 1, 1);

        for (var row = rows - 1; row > 0; row--) CheckLine(row, 0, -1, 1);
        for (var column = 1; column < cols - 1; column++) CheckLine(rows - 1, column, -1, 1);
    }

    void CheckLine(int row, int column, int down, int right)
    {
        for (; row >= 0 && row < rows && column < cols; row += down, column += right)
        {
            var item = LandedAt(row * cols + column);
            // An empty cell, a wall or a falling block gives null, which differs from any colour
            // and so closes the run too.
            if (tmpList.Count > 0 && item?.cellType != tmpList[0].cellType) ClearTmpList();
            if (item is { IsPlain: true }) tmpList.Add(item);
        }
        ClearTmpList();
    }

    /// <summary>Closes a run.</summary>
    void ClearTmpList()
    {
        if (tmpList.Count >= LeastRun)
        {
            // Added without a look for doubles: two runs of three that cross give six entries for
            // five blocks.
            listDeleteCells.AddRange(tmpList);
            RunFound?.Invoke(tmpList[0], tmpList[^1]);
        }
        tmpList.Clear();
    }

    void CheckGridDeleteItems()
    {
        foreach (var item in listDeleteCells)
        {
            if (item.IsGone) continue;
            score += PointsABlock;
            // With a target of 100, a score of 1000 plays on and 1025 ends the level; the block
            // that tips it stays on the board.
            if (score > MostTargets * targetScore)
            {
                SetGameOver();
                break;
            }
            cellItems.Remove(item);
            Taken?.Invoke(item);
        }
        listDeleteCells.Clear();
    }

    void Take(CellItem? item)
    {
        if (item != null && !listDeleteCells.Contains(item)) listDeleteCells.Add(item);
    }

    CellItem? Neighbour(int index, int down, int right)
    {
        // Without this check, a step right from the last column would land in the first column of
        // the next row. Rows outside the board need none, as the table gives null there.
        var column = index % cols + right;
        return column is >= 0 and < cols ? LandedAt(index + down * cols + right) : null;
    }

    /// <summary>The landed block of a cell; walls take no part.</summary>
    internal CellItem? LandedAt(int index) =>
        cellItems.GetCellItemByIndex(index) is { isOnTargetGridCell: true, cellType: not CELL_TYPE.Obstacle } item ? item : null;
}
