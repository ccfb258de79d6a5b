using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>The roof of a tunnel: nobody jumps through it.</summary>
public sealed class TunnelPushDown : Component
{
    const float Down = -1; // units a second

    protected override void ContactBegan(Contact contact) => Push(contact.Object);

    protected override void TriggerEntered(Collider other) => Push(other.Object);

    static void Push(SceneObject other)
    {
        if (other.Tag == Tags.Player && other.FindAbove<MyCharacter>() is { } player) player.Running.Push(Down);
    }
}
