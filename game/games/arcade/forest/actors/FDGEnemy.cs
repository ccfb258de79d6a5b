using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>A hungry animal that walks along its lane until it has had enough.</summary>
/// <param name="hunger">One helping is worth 5.</param>
public sealed class FDGEnemy(float hunger) : Component
{
    const string TouchTargetTag = "Player";
    const float HurtTime = 1; // seconds that it chews
    const float NearlyFull = 0.2f; // of its hunger is left
    const float Flow = 0.15f; // seconds from one movement to the next
    const float FasterSteps = 0.2f; // for each metre a second

    readonly Clip soundHurt = Run.Content.Get<Clip>("effects/squeak_1"), soundHitTarget = Run.Content.Get<Clip>("effects/giggle_toy");
    float eaten, moveSpeed = 1;
    bool isSpawning = true, isDead;

    /// <summary>Comes when the animal has had enough, and goes with it.</summary>
    public required SceneObject DeathEffect { get; init; }

    /// <summary>Shown below the animal when it is nearly full.</summary>
    public required SceneObject LowHealthEffect { get; init; }

    public TouchFunction[] TouchFunctions { get; init; } = [];

    /// <summary>How much more it wants.</summary>
    public float Hunger => hunger - eaten;

    /// <summary>Somebody touched it: it calls, and shows its wish larger for a moment.</summary>
    public void Ask()
    {
        PlaySound.Once(soundHurt);
        Object.FindBelow<Wish>()?.Swell();
    }

    public void SetSpeed(float speed) => moveSpeed = speed;

    /// <param name="change">Below 0 for food.</param>
    public IEnumerator<Wait> ChangeHealth(float change)
    {
        if (isDead) yield break;
        eaten -= change;
        var health = hunger - eaten;
        if (health <= NearlyFull * hunger) LowHealthEffect.Active = true;
        if (health <= 0) Die();
        if (isDead || change >= 0) yield break;
        Play(AnimalMoves.Eat, Flow);
        PlaySound.Once(soundHurt);
        yield return Wait.Seconds(HurtTime);
        Play(AnimalMoves.Walk, Flow);
    }

    public void Die()
    {
        isDead = true;
        var game = FDGGameController.Instance;
        DeathEffect.Copy(Object.WorldPosition).Scale = Object.Scale;
        game.ChangeKillCount(1);
        game.HitBonus(Object);
        game.ChangeStreak(1);
        Object.Remove();
    }

    protected override void Start() => Begin(PlayAnimation(AnimalMoves.Spawn));

    protected override void Update()
    {
        if (!isSpawning) Object.Position += Object.Forward * moveSpeed * Time.Delta;
    }

    protected override void TriggerEntered(Collider other)
    {
        if (isDead || other.Object.Tag != TouchTargetTag) return;
        foreach (var function in TouchFunctions) function.Call(Object, other.Object);
        Begin(PlayAnimation(AnimalMoves.Attack));
        PlaySound.Once(soundHitTarget);
    }

    /// <summary>Does one thing, then walks on.</summary>
    IEnumerator<Wait> PlayAnimation(MotionClip first)
    {
        Play(first, 0);
        yield return Wait.Seconds(first.Length);
        if (first == AnimalMoves.Spawn) isSpawning = false;
        Play(AnimalMoves.Walk, Flow);
    }

    void Play(MotionClip clip, float fade)
    {
        var player = Get<ClipPlayer>();
        player.Speed = clip == AnimalMoves.Walk ? moveSpeed * FasterSteps + 1 : 1;
        player.Play(clip, fade, loops: clip == AnimalMoves.Walk || clip == AnimalMoves.Eat);
    }
}
