using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Keeps its object on another one.</summary>
public sealed class Chaser : Component
{
    public required SceneObject target;

    protected override void Update() => Object.WorldPosition = target.WorldPosition;
}
