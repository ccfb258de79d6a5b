using Playhouse.Game.Frame.Touching;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>Rows by columns.</summary>
public enum TableSize { TABLE_3x3, TABLE_4x4, TABLE_5x5, TABLE_3x4, TABLE_4x3, TABLE_3x5, TABLE_5x3, TABLE_4x5, TABLE_5x4 }

/// <summary>A button that chooses the size of the board.</summary>
public sealed class ButtonTableSize(TableSize tableSize) : ButtonAct
{
    static readonly (int Rows, int Cols)[] sizes = [(3, 3), (4, 4), (5, 5), (3, 4), (4, 3), (3, 5), (5, 3), (4, 5), (5, 4)];

    public (int Rows, int Cols) Size => sizes[(int)tableSize];

    public override void ButtonAction()
    {
        var table = Game.Instance.table;
        (table.rows, table.cols) = Size;
        // The smallest board ends about four moves from its goal, the largest about twenty. An odd number never ends where it began.
        var cells = Size.Rows * Size.Cols;
        table.shuffleCount = cells == 9 ? 11 : (cells * cells / 10) | 1;
    }
}
