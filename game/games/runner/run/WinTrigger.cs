using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On the finish of a stage, whose collider is tagged "WinTrigger".</summary>
public sealed class WinTrigger : Component
{
    /// <summary>Where the player walks.</summary>
    public SceneObject GoToPoint = null!;

    /// <summary>The house; it gets "Open".</summary>
    public Animator Anm = null!;
}
