/*
 * Decides on first contact whether thrown food was wanted, then plays the matching effect and
 * removes itself; the streak grows elsewhere, when an animal is full.
 */
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Food on its way. It ends at the first thing that it meets.</summary>
/// <param name="targetTag">Who likes it.</param>
public sealed class FDGShot(string targetTag) : Component
{
    public const float ShotDamage = 5;

    readonly Clip soundHit = Run.Content.Get<Clip>("effects/munch"), soundMiss = Run.Content.Get<Clip>("effects/splash");
    bool isOver;

    public required SceneObject HitEffect { get; init; }

    protected override void TriggerEntered(Collider other)
    {
        // Several contacts may arrive before the removal takes hold; only the first counts.
        if (isOver) return;
        isOver = true;
        var met = other.Object;
        if (met.Tag == targetTag)
        {
            // Negative means eating: an animal with hunger 10 is full after two helpings of 5.
            met.Send(nameof(FDGEnemy.ChangeHealth), -ShotDamage);
            HitEffect.Copy(Object.WorldPosition);
            PlaySound.Once(soundHit);
        }
        else
        {
            FDGGameController.Instance.ResetStreak();
            // Parented to what was met, so the splash moves along with it.
            HitEffect.Copy(Object.WorldPosition).SetParent(met);
            PlaySound.Once(soundMiss);
        }
        Object.Remove();
    }
}
