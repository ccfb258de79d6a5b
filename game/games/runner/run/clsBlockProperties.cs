using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A road block and its city.</summary>
public sealed class clsBlockProperties
{
    public int CityID;
    public required SceneObject Block;
}
