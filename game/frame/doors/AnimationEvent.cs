using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>What the moments of an animation may call.</summary>
public sealed partial class AnimationEvent : Component
{
    /// <summary>The doors whose movement this animation is.</summary>
    public ScreenLOader? SL;

    public void FinishAnimation()
    {
        if (SL is { } doors) doors.FinishAnimation();
    }
}
