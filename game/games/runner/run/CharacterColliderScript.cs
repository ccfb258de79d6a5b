using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>On a collider beside the player: what it meets, the player touches sideways.</summary>
public sealed class CharacterColliderScript : Component
{
    public MyCharacter MyChar = null!;

    protected override void TriggerEntered(Collider other) => Tell(other);

    protected override void TriggerStayed(Collider other) => Tell(other);

    void Tell(Collider other)
    {
        if (other.Object.Tag != "" && MyChar.MovesTowards(Object.Position.X)) MyChar.HandelOnCollistion(other, true);
    }
}
