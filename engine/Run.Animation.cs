using Playhouse.Engine.Animation;

namespace Playhouse.Engine;

public sealed partial class Run
{
    TweenList? tweens;

    /// <summary>The running tweens, to stop them by object or scene.</summary>
    public TweenList Tweens => tweens ??= new(this);

    partial void StepTweens() => tweens?.Step();
}
