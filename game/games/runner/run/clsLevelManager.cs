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
