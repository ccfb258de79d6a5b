namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>How far the player is with a level, as it is stored.</summary>
public sealed class LevelData
{
    public int ID { get; set; }
    public bool isLocked { get; set; } = true;
    public int starsNumber { get; set; }
}
