/*
 * Sorts what the player touches by tag or name and changes the run accordingly. Coins, speed and
 * boost time are only counted here; the physics step turns the last two into velocity. Harmful
 * contacts end in Die, whose state RunResult reads to show the end page, while the shield that
 * Revive starts holds them off.
 */
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What the player touches.</summary>
public sealed partial class TwoDEndlessPlayerControl
{
    const string Floor = "floor";

    /// <summary>What appears at the end of a run, at a coin, and on the player for a while.</summary>
    public required Pool playerdeadspawn { get; init; }
    public required Pool PickupEffect { get; init; }
    public required Pool BoostEffect { get; init; }
    public required Pool SlowDownEffect { get; init; }
    public required Pool UndestructableEffect { get; init; }

    protected override void TriggerEntered(Collider other)
    {
        var tag = other.Object.Tag;
        if (tag == Tags.Coin) CollectCoin(other);
        else if ((tag == obstacletag || tag == Tags.BoltCloud) && !indestructable) HitByLaser(other);
        else if (tag == Tags.SpeedDown) SpeedDown(other);
        else if (tag == Tags.Boost) SpeedUp(other);
    }

    protected override void ContactBegan(Contact contact)
    {
        // Only a player that may not ground dies on the floor, which is known by its object's
        // name.
        if (!canGround && contact.Object.Name == Floor && !dead && !indestructable) Die();
    }

    public void CollectCoin(Collider coin)
    {
        coins++;
        coin.Object.Active = false;
        PickupEffect.Take(coin.Object.WorldPosition, coin.Object.WorldRotation);
        Sounds.Play(Sounds.CoinPickupClip);
    }

    public void HitByLaser(Collider obstacle)
    {
        // Several obstacles can be met before the run is cleared away; only the first one counts.
        if (dead) return;
        Sounds.Play(Sounds.GroundHitClip);
        var touched = obstacle.Object;
        if (TopDownRacer) touched.Find<ParallaxScroll>()?.DespawnThis();
        else
        {
            // A part of a swarm, or an obstacle as a whole.
            var swarm = touched.Parent?.Find<LaserScript>();
            (swarm?.Object ?? touched).Find<AudioSource>()?.Play();
            // A part of a swarm bursts alone, while the obstacle itself is removed as a whole.
            swarm?.DestroyLaser(touched);
        }
        Die();
    }

    public void SpeedDown(Collider pickup)
    {
        // Takes one unit a second off, never below the starting speed. The next hundred-metre mark
        // stays as it was: slowed from step 2 to 1 at 250 metres, the player is back at 2 at 301.
        if (DistanceStep > 0) DistanceStep--;
        Sounds.Play(Sounds.SlowPickupClip);
        TakeWithIt(SlowDownEffect, pickup);
    }

    void SpeedUp(Collider pickup)
    {
        Sounds.Play(Sounds.BoostPickupClip);
        // Boosts add up: with 1 second left, another makes it 4.
        currentboosttime += boostime;
        TakeWithIt(BoostEffect, pickup);
    }

    /// <summary>An effect that flies along with the player, in place of the pickup.</summary>
    void TakeWithIt(Pool effect, Collider pickup)
    {
        effect.Take(Object.WorldPosition, pickup.Object.WorldRotation, Object);
        // The collider sits on a child, so its parent is what the generator has to remove; a
        // pickup without a parent would fail here.
        Get<GeneratorScript>().RemoveObject(pickup.Object.Parent!);
    }

    void Die()
    {
        playerdeadspawn.Take(Object.WorldPosition, Object.WorldRotation);
        // Hidden only, so that Revive can show it again.
        PlayerRenderer.Active = false;
        foreach (var stream in extusiasts) stream.Stop();
        Sounds.End();
        State = RunState.Over;
    }

    /// <summary>Nothing can hurt the player for some seconds.</summary>
    public IEnumerator<Wait> Indestructabel(float seconds)
    {
        // The time runs from the revival, not from the tap that follows: of 3 seconds, a tap after
        // 2 leaves 1.
        var shield = UndestructableEffect.Take(Object.WorldPosition, Object.WorldRotation, Object);
        indestructable = true;
        yield return Wait.Seconds(seconds);
        indestructable = false;
        Pool.Return(shield);
    }
}
