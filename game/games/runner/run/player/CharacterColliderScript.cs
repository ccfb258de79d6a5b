using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a collider of the player: what the one in the middle meets, the player runs into; what those beside it meet, it touches sideways.</summary>
public sealed class CharacterColliderScript : Component
{
    public required Contacts Contacts { get; init; }

    protected override void TriggerEntered(Collider other) => Tell(other);

    protected override void TriggerStayed(Collider other) => Tell(other);

    void Tell(Collider other)
    {
        var side = Object.Position.X;
        if (other.Object.Tag != "" && Contacts.MovesTowards(side)) Contacts.HandelOnCollistion(other, isCharacterController: side != 0);
    }
}
