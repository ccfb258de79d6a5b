using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On an obstacle's collider: what breaks with it.</summary>
public sealed class DestroyeParent : Component
{
    public SceneObject? Parent;
}
