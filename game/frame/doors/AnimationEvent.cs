using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>What the moments of an animation may call.</summary>
public sealed class AnimationEvent : Component
{
    /// <summary>The doors whose movement this animation is.</summary>
    public ScreenLOader? SL;

    public SceneObject? ActivateObject;

    public void FinishAnimation()
    {
        if (SL is { } doors) doors.FinishAnimation();
    }

    public void DisableMe() => (ActivateObject ?? Object).Active = false;

    /// <summary>Plays the particles on <see cref="ActivateObject"/>.</summary>
    public void Activate() => ActivateObject?.Send("Play");
}
