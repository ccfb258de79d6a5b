namespace Playhouse.Game.Games.Runner;

/// <summary>How often a pick-up appeared in this run, and where the last time.</summary>
public sealed class clsSpawnedItems
{
    public int SpawnTimes, LastSpawnPoint;
    public enumItemType ItemType;
}
