/*
 * Ends a level when the player steps on it, by having the scene's Crossing open the next one.
 */
using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>Where the baby brings what it has found.</summary>
public sealed class ReturnPoint : Component
{
    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        // It stays off until PickItem finds the round complete again.
        Object.Active = false;
        ExplodeParticle.Explode("Delivered", Object.WorldPosition + Vector3.UnitY);
        Scenes.Get<Crossing>().NextPick();
    }
}
