using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>The levels: goal arrangements by board size and number.</summary>
public sealed class GameStateData : OnePerScene<GameStateData>
{
    /// <summary>Where the level constructor writes, below the data folder.</summary>
    public static readonly string FILE_NAME_XML = Path.Combine("Zelvora 15 Puzzle", "Levels", Table.XML_LEVEL_NAME + ".xml");

    public ManagerData myData = new();

    /// <summary>An empty or unreadable text gives no levels: every board then lies row by row.</summary>
    public void LoadData(string text) => myData = GameStateXML.Read<ManagerData>(text, Table.XML_LEVEL_NAME);

    public void SaveData()
    {
        var folder = Run.Settings.DataFolder ?? throw new InvalidOperationException("This run has no data folder to save levels in: name one with --data.");
        GameStateXML.CreateXML(Path.Combine(folder, FILE_NAME_XML), GameStateXML.SerializeObject(myData));
    }

    /// <summary>The goal cell of each stone, or null when there is no such level. A stone that the level forgot gets a cell outside the board.</summary>
    public Cell[]? Goals(int rows, int cols, int levelNumber)
    {
        var found = Find(rows, cols, levelNumber);
        if (found < 0) return null;
        var points = myData.levels[found].solutions ?? [];
        var goals = new Cell[rows * cols - 1];
        for (var stone = 1; stone <= goals.Length; stone++)
            if (points.Find(point => point?.index == stone) is { } its) goals[stone - 1] = new(its.iIndex, its.jIndex);
        return goals;
    }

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

    static string TableName(int rows, int cols) => $"{rows}x{cols}";

    int Find(int rows, int cols, int levelNumber) =>
        myData.levels.FindIndex(level => level.levelNumber == levelNumber && level.tableName == TableName(rows, cols));

    bool Remove(int rows, int cols, int levelNumber)
    {
        var found = Find(rows, cols, levelNumber);
        if (found >= 0) myData.levels.RemoveAt(found);
        return found >= 0;
    }
}
