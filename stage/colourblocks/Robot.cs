using Playhouse.Game.Games.ColourBlocks;
using static Playhouse.Game.Games.ColourBlocks.CELL_TYPE;

namespace Playhouse.Stage.ColourBlocks;

/// <summary>Tries every place for the falling piece and takes the best, as a careful player does.</summary>
/// <param name="care">The part of all places that it thinks of; with a few hundredths it plays like a small child.</param>
public sealed class Robot(float care = 1)
{
    const int rows = Grid.rows, cols = Grid.cols, Chain = 4;

    /// <summary>What the height of a column costs, and blocks of a colour beside each other are worth, in points.</summary>
    const float HeightCost = 1.4f, PairWorth = 4;

    /// <summary>Rows at the top that should stay free.</summary>
    const int Danger = 6;

    static readonly (int Down, int Right)[] lines = [(0, 1), (1, 0), (1, 1), (1, -1)];

    readonly CELL_TYPE[] before = new CELL_TYPE[rows * cols], cells = new CELL_TYPE[rows * cols];
    readonly Random chance = new(1);
    readonly bool[] hit = new bool[rows * cols];

    /// <summary>What to do with a piece that lies: change its colours so often, turn it or not, then shift it (negative: to the left).</summary>
    public readonly record struct Plan(int Colours, bool Turns, int Shift);

    /// <summary>For a piece in play that still lies as it came.</summary>
    public Plan Choose(Grid grid)
    {
        Array.Clear(before);
        foreach (var item in grid.cellItems) before[item.gridIndex] = item.cellType;
        var piece = grid.currentCellItems.OrderBy(static item => item!.gridIndex).Select(static item => item!.cellType).ToArray();
        var middle = grid.currentCellItems.Min(static item => item!.gridIndex) % cols + 1;
        var (best, most) = (default(Plan), float.NegativeInfinity);
        for (var colours = 0; colours < 3; colours++)
        {
            for (var column = 0; column < cols; column++)
            {
                Try(new(colours, Turns: true, column - middle), column, column, column);
                if (column is > 0 and < cols - 1) Try(new(colours, Turns: false, column - middle), column - 1, column, column + 1);
            }
            piece = [piece[2], piece[0], piece[1]];
        }
        return best;

        void Try(Plan plan, params ReadOnlySpan<int> columns)
        {
            if (care < 1 && chance.NextSingle() > care) return;
            before.CopyTo(cells, 0);
            for (var i = 2; i >= 0; i--)
                if (!Drop(columns[i], piece[i])) return;
            var worth = Clear() + Worth();
            if (worth > most) (best, most) = (plan, worth);
        }
    }

    /// <summary>Plays the piece that falls, if there is one in play: all its moves at once.</summary>
    public bool Play(Grid grid)
    {
        if (grid.state != STATE.Running || !grid.HasPieceInPlay) return false;
        var plan = Choose(grid);
        for (var i = 0; i < plan.Colours; i++) grid.ButtonChangeColor();
        if (plan.Turns) grid.ButtonRotate();
        for (var i = 0; i < Math.Abs(plan.Shift); i++)
        {
            if (plan.Shift < 0) grid.ButtonLeft();
            else grid.ButtonRight();
        }
        while (grid.currentCellItems.Any(static item => item != null)) grid.ButtonDown();
        return true;
    }

    bool Drop(int column, CELL_TYPE kind)
    {
        var row = 0;
        while (row < rows && cells[row * cols + column] == 0) row++;
        if (row == 0) return false;
        cells[(row - 1) * cols + column] = kind;
        return true;
    }

    /// <summary>Lets all go that goes, again and again. Returns the points.</summary>
    float Clear()
    {
        var points = 0;
        for (var round = 0; round < Chain; round++)
        {
            Array.Clear(hit);
            for (var index = 0; index < cells.Length; index++) FireOrRun(index);
            var gone = 0;
            for (var index = 0; index < cells.Length; index++)
            {
                if (!hit[index]) continue;
                cells[index] = 0;
                gone++;
            }
            if (gone == 0) break;
            points += 25 * gone;
            Fall();
        }
        return points;
    }

    void FireOrRun(int index)
    {
        var kind = cells[index];
        switch (kind)
        {
            case 0 or Obstacle or TntTimer:
                return;
            case Brick or RandomColor:
                hit[index] = true;
                if (kind == Brick) Hit(index, 1, 0);
                return;
            case Tnt or Electric or Ice:
                for (var down = -2; down <= 2; down++)
                    for (var right = -2; right <= 2; right++)
                        if (Reaches(kind, Math.Abs(down), Math.Abs(right))) Hit(index, down, right);
                return;
        }
        foreach (var (down, right) in lines)
        {
            if (At(index, down, right) != kind || At(index, 2 * down, 2 * right) != kind) continue;
            for (var i = 0; i < 3; i++) Hit(index, i * down, i * right);
        }
    }

    static bool Reaches(CELL_TYPE kind, int down, int right) => kind switch
    {
        Tnt => down < 2 && right < 2,
        Electric => (down + right) % 2 == 0,
        _ => down == 0 || right == 0,
    };

    void Hit(int index, int down, int right)
    {
        if (At(index, down, right) is not (0 or Obstacle)) hit[index + down * cols + right] = true;
    }

    CELL_TYPE At(int index, int down, int right)
    {
        var (row, column) = (index / cols + down, index % cols + right);
        return row >= 0 && row < rows && column is >= 0 and < cols ? cells[row * cols + column] : 0;
    }

    void Fall()
    {
        for (var column = 0; column < cols; column++)
        {
            var free = rows - 1;
            for (var row = rows - 1; row >= 0; row--)
            {
                var kind = cells[row * cols + column];
                if (kind == Obstacle) free = row - 1;
                if (kind is 0 or Obstacle) continue;
                cells[row * cols + column] = 0;
                cells[free * cols + column] = kind;
                free--;
            }
        }
    }

    float Worth()
    {
        var worth = 0f;
        for (var column = 0; column < cols; column++)
        {
            var row = 0;
            while (row < rows && cells[row * cols + column] == 0) row++;
            var height = rows - row;
            worth -= HeightCost * height * height / 4;
            if (row < Danger) worth -= 40 * (Danger - row);
        }
        for (var index = 0; index < cells.Length; index++)
            if (cells[index] is > 0 and < Tnt)
                foreach (var (down, right) in lines)
                    if (At(index, down, right) == cells[index]) worth += PairWorth;
        return worth;
    }
}
