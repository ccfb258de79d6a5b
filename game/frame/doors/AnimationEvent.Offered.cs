using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>What any animation may call; none does at present.</summary>
public sealed partial class AnimationEvent
{
    public SceneObject? ActivateObject;

    public void DisableMe() => (ActivateObject ?? Object).Active = false;

    /// <summary>Plays the particles on <see cref="ActivateObject"/>.</summary>
    public void Activate() => ActivateObject?.Send("Play");
}
