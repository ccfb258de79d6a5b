/*
 * Plays HitSound once through its own object's AudioSource when something tagged Player begins to
 * touch it.
 */
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Sounds when the player's boat bumps into it.</summary>
public sealed class BoatRacePlaySound : Component
{
    public Clip? HitSound { get; init; }

    protected override void ContactBegan(Contact contact)
    {
        // Racers gives this tag to the player's hull only.
        if (contact.Object.Tag == "Player" && HitSound != null) Get<AudioSource>().PlayOneShot(HitSound);
    }
}
