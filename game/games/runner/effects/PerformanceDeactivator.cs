/*
 * Reads the low-end flag once, in Start; on such a device it switches off one object and, with
 * isAnimation set, two animation players, skipping whatever is null.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Takes decoration away on weak machines.</summary>
public sealed class PerformanceDeactivator : Component
{
    /// <summary>Also holds these still.</summary>
    public bool isAnimation;

    public SceneObject? g;
    public ClipPlayer? myAnimation;
    public Animator? myAnimator;

    protected override void Start()
    {
        if (!Peformance.isLowEndDevice) return;
        if (isAnimation && myAnimation != null) myAnimation.Enabled = false;
        if (isAnimation && myAnimator != null) myAnimator.Enabled = false;
        if (g != null) g.Active = false;
    }
}
