using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>One pick-up of a table. Row 0 is tried at least every second time.</summary>
public sealed class clsItemsManagement
{
    public enumItemType ItemType;
    public SceneObject? Item;

    /// <summary>-1: any number; 1 or more: once a run.</summary>
    public int Max = -1;

    /// <summary>Metres between two of them; -1: any.</summary>
    public int MinDistance = -1;

    public int SpawnPercentage;

    /// <summary>Metres from which it appears.</summary>
    public int StartAt = -1;

    /// <param name="metres">Since the last one.</param>
    public bool IsFarEnough(float metres) => MinDistance == -1 || MinDistance < metres;
}
