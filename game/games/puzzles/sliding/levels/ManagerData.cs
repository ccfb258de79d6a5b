namespace Playhouse.Game.Games.Puzzles.Zelvora15Puzzle;

/// <summary>The level file. Its elements have the names of these types and fields.</summary>
public sealed class ManagerData
{
    public List<LevelData> levels = [];
}

/// <summary>Where the stones of a board belong.</summary>
public struct LevelData
{
    /// <summary>Rows and columns, as "4x5".</summary>
    public string tableName;

    public int levelNumber;
    public List<SolutionPoint> solutions;
}

/// <summary>A stone, its row and its column; all count from 1.</summary>
public sealed class SolutionPoint
{
    public int index, iIndex, jIndex;
}
