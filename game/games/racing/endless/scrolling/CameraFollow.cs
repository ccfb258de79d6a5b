using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Stays beside the player along the way, at the distance that it has at the start.</summary>
public sealed class CameraFollow(SceneObject targetObject) : Component
{
    float distanceToTarget;

    protected override void Start() => distanceToTarget = Object.Position.X - targetObject.Position.X;

    /// <summary>When the player has moved.</summary>
    protected override void LateUpdate() => Object.Position = Object.Position with { X = targetObject.Position.X + distanceToTarget };
}
