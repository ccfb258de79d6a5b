using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On the player's body: what it meets, the player runs into.</summary>
public sealed class BodyCollider : Component
{
    public required Contacts Contacts { get; init; }

    protected override void TriggerEntered(Collider other) => Tell(other);

    protected override void TriggerStayed(Collider other) => Tell(other);

    void Tell(Collider other)
    {
        if (other.Object.Tag != "") Contacts.HandelOnCollistion(other, false);
    }
}
