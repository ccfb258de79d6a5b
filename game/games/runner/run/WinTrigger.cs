using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On the finish of a stage, whose collider is tagged "WinTrigger".</summary>
public sealed class WinTrigger : Component
{
    /// <summary>Where the player walks.</summary>
    public required SceneObject GoToPoint;

    /// <summary>The house; it gets "Open".</summary>
    public required Animator Anm;
}
