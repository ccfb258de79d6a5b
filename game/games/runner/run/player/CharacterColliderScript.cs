using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a collider beside the player: what it meets, the player touches sideways.</summary>
public sealed class CharacterColliderScript : Component
{
    public required Contacts Contacts { get; init; }

    protected override void TriggerEntered(Collider other) => Tell(other);

    protected override void TriggerStayed(Collider other) => Tell(other);

    void Tell(Collider other)
    {
        if (other.Object.Tag != "" && Contacts.MovesTowards(Object.Position.X)) Contacts.HandelOnCollistion(other, true);
    }
}
