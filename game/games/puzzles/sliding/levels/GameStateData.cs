using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>The levels: goal arrangements by board size and number.</summary>
public sealed partial class GameStateData : OnePerScene<GameStateData>
{
    public ManagerData myData = new();

    /// <summary>An empty or unreadable text gives no levels: every board then lies row by row.</summary>
    public void LoadData(string text) => myData = GameStateXML.Read<ManagerData>(text, Table.XML_LEVEL_NAME);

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

    static string TableName(int rows, int cols) => $"{rows}x{cols}";

    int Find(int rows, int cols, int levelNumber) =>
        myData.levels.FindIndex(level => level.levelNumber == levelNumber && level.tableName == TableName(rows, cols));
}
