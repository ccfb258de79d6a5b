using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The same stage in another city.</summary>
public sealed class clsBlockLevelsWithCity
{
    public int CityID;
    public List<SceneObject> blocks = [];
    public SceneObject? StartBlock, EndBlock;
}
