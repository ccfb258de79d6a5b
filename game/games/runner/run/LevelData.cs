using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>One stage of a map, or one stretch of an endless run.</summary>
public sealed class clsLevelManager
{
    /// <summary>The stage's number; the stretch's length in metres.</summary>
    public int LevelNo;

    /// <summary>Units per second.</summary>
    public float Speed = 5;

    public int NumberOfBlocksToSpawn = 8;
    public SceneObject? StartBlock, EndBlock;

    /// <summary>How many of a hundred obstacle points are filled.</summary>
    public int ObsticlsSpawnPercentage;

    public List<clsItemsManagement> ItemManager = [];
    public List<SceneObject> LevelBlocks = [];
    public List<clsBlockLevelsWithCity> BlockLevelWithCity = [];
}

/// <summary>The same stage in another city.</summary>
public sealed class clsBlockLevelsWithCity
{
    public int CityID;
    public List<SceneObject> blocks = [];
    public SceneObject? StartBlock, EndBlock;
}

/// <summary>Which pick-ups a stretch of an endless run offers.</summary>
public sealed class clsItemsManagementHead
{
    /// <summary>Length in metres.</summary>
    public int Score;

    public List<clsItemsManagement> Items = [];
}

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
}

/// <summary>One set of road pictures.</summary>
public sealed class ClsRoadMetrial
{
    public List<Texture> Materials = [];
}
