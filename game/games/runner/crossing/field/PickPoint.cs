/*
 * Turns its object by 10 degrees in each Update and, when the player enters its trigger, hides it
 * and reports the pick to the scene's Crossing.
 */
using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>A place where something lies that spins until the baby takes it.</summary>
public sealed class PickPoint : Component
{
    static readonly Quaternion turn = Quaternion.CreateFromAxisAngle(Vector3.UnitY, 10 * MathF.PI / 180);

    protected override void Update() => Object.Rotation *= turn;

    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        // An inactive place counts as free when LayOut chooses places for a later level.
        Object.Active = false;
        ExplodeParticle.Explode("Picked", Object.WorldPosition + Vector3.UnitY);
        Scenes.Get<Crossing>().PickItem();
    }
}
