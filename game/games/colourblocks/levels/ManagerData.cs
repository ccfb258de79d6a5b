namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The level file's content.</summary>
public sealed class ManagerData
{
    public List<LevelData> levels = [];

    /// <summary>A layout and the level that begins with it.</summary>
    public struct LevelData
    {
        public int levelNumber;
        public string? levelString;
    }
}
