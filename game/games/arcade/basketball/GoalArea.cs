using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>A trigger just below the ring: what leaves it has been through the basket, whichever way it went.</summary>
public sealed class GoalArea : OnePerScene<GoalArea>
{
    public const string Fail = "Ball_Fail";

    /// <summary>Where the ring's middle is: throws of up to nine tenths of a second come down there.</summary>
    public static readonly Vector3 Ring = new(0, 2.25f, 3);

    /// <summary>How far it hangs below the ring.</summary>
    public const float Below = 0.58f;

    /// <summary>Triggers of the baby's joys.</summary>
    public static readonly string[] Joys = ["action_5", "Happy_1", "Happy_2", "Happy_3", "Happy_4"];

    public required Particles psStar;
    public required Clip scoreClip;
    public required Animator BabyAnimator;

    public int score { get; private set; }

    public void Rejoice() => BabyAnimator.Trigger(Random.Pick(Joys));

    public void FailAnimation() => BabyAnimator.Trigger(Fail);

    protected override void TriggerEntered(Collider other) => Get<AudioSource>().Play();

    protected override void TriggerLeft(Collider other)
    {
        if (other.Object.Find<ShotBall>() is not { } ball) return;
        ball.isGoalHit = true;
        score++;
        Get<AudioSource>().PlayOneShot(scoreClip);
        psStar.Play();
        Rejoice();
    }
}
