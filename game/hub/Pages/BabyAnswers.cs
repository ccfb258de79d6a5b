using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>On pages where the baby has no ideas of its own, it still laughs when it is touched.</summary>
public sealed class BabyAnswers : Component
{
    public void TouchHead() => Answer("faceTouch", BabyMoves.FaceTouches);

    public void TouchBelly() => Answer("bodyTouch", BabyMoves.BodyTouches);

    void Answer(string part, int variants)
    {
        var animator = Get<Animator>();
        animator.Set(part + "Index", (animator.Whole(part + "Index") + 1) % variants);
        animator.Trigger(part);
    }
}
