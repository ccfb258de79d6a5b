using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>The baby beside other things to play with: it laughs when it is touched, and now and then shows that it is there.</summary>
public sealed class BabyAnswers : Component
{
    const float LeastPause = 6, MostPause = 11; // seconds

    /// <summary>Triggers that it pulls by itself.</summary>
    public string[] Ideas = [];

    [NotCopied] Animator animator = null!;
    float next;

    protected override void Start()
    {
        animator = Get<Animator>();
        next = Time.Now + 1;
    }

    protected override void Update()
    {
        if (animator.State != BabyMoves.Idle || Run.Input.Pressed)
        {
            next = Time.Now + Random.Between(LeastPause, MostPause);
        }
        else if (Ideas.Length > 0 && Time.Now > next)
        {
            animator.Trigger(Random.Pick(Ideas));
            next = Time.Now + MostPause;
        }
    }

    public void TouchHead() => Answer("faceTouch", "faceTouchIndex", BabyMoves.FaceTouches);

    public void TouchBelly() => Answer("bodyTouch", "bodyTouchIndex", BabyMoves.BodyTouches);

    void Answer(string part, string variant, int variants)
    {
        animator.Set(variant, (animator.Whole(variant) + 1) % variants);
        animator.Trigger(part);
    }
}
