using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>The baby, which throws food down its lane.</summary>
/// <param name="animator">Of the baby's figure.</param>
public sealed class FDGPlayer(Animator animator) : Component
{
    /// <summary>What the figure can do besides resting.</summary>
    public const string Throw = "Throw", Fall = "Fall";

    public const float FallTime = 2.2f; // seconds

    const float ShotSpeed = 10, ShootRate = 0.2f; // metres a second, seconds between two
    const float GameOverDelay = 1.5f; // seconds

    readonly Clip soundShoot = Run.Content.Get<Clip>("effects/whoosh_2"), soundDie = Run.Content.Get<Clip>("voice/oh_no");
    float shootRateCount;
    bool isDead;

    /// <summary>By kind of food.</summary>
    public required SceneObject[] ShotObjects { get; init; }

    /// <summary>Where food leaves the hand.</summary>
    public required SceneObject ShotSource { get; init; }

    public required SceneObject ShootEffect { get; init; }

    /// <summary>Takes the figure's place when it has fallen.</summary>
    public required SceneObject DeathEffect { get; init; }

    public void Shoot(int kind)
    {
        if (isDead || shootRateCount < ShootRate) return;
        shootRateCount = 0;
        var from = ShotSource.WorldPosition;
        ShotObjects[kind].Copy(from).Get<Body>().Velocity = new(0, 0, ShotSpeed);
        ShootEffect.Copy(from);
        animator.Enter(Throw, fade: 0.04f);
        PlaySound.Once(soundShoot);
    }

    /// <summary>An animal was not fed in time.</summary>
    public IEnumerator<Wait> Die()
    {
        if (isDead) yield break;
        isDead = true;
        var game = FDGGameController.Instance;
        game.Begin(game.GameOver(GameOverDelay));
        Run.Sound.PlayOnce(soundDie);
        animator.Enter(Fall, fade: 0.1f);
        yield return Wait.Seconds(FallTime);
        DeathEffect.Copy(Object.WorldPosition);
        Object.Remove();
    }

    protected override void Update()
    {
        if (shootRateCount < ShootRate) shootRateCount += Time.Delta;
    }
}
