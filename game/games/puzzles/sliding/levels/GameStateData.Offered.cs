using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>What a level constructor needs; only the workbench has one.</summary>
public sealed partial class GameStateData
{
    /// <summary>Where the level constructor writes, below the data folder.</summary>
    public static readonly string FILE_NAME_XML = Path.Combine("Zelvora 15 Puzzle", "Levels", Table.XML_LEVEL_NAME + ".xml");

    public void SaveData() => GameStateXML.SaveXML(FILE_NAME_XML, GameStateXML.SerializeObject(myData));

    /// <summary>Deletes a level of the board's size, or saves the board's goals as that level, at the end. False when there was none.</summary>
    public bool ManageData(int levelNumber, bool delete)
    {
        var table = Table.Instance;
        if (delete) return Remove(table.rows, table.cols, levelNumber);
        if (table.stones.Count == 0) return false;

        // The size fields may already name another board than the one whose stones are saved.
        var (rows, cols) = (table.Puzzle.Rows, table.Puzzle.Cols);
        Remove(rows, cols, levelNumber);
        var points = table.stones.Select(static (stone, k) => new SolutionPoint { index = k + 1, iIndex = stone.iSolution, jIndex = stone.jSolution });
        myData.levels.Add(new() { tableName = TableName(rows, cols), levelNumber = levelNumber, solutions = [.. points] });
        return true;
    }

    bool Remove(int rows, int cols, int levelNumber)
    {
        var found = Find(rows, cols, levelNumber);
        if (found >= 0) myData.levels.RemoveAt(found);
        return found >= 0;
    }
}
