using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a road block: one of these has to follow it, as the inside of a tunnel its mouth.</summary>
public sealed class DependenceScript : Component
{
    public List<SceneObject> Dependence = [];
}
