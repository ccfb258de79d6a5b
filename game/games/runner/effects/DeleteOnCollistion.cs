using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Keeps a place free: every obstacle that touches it disappears.</summary>
public sealed class DeleteOnCollistion : Component
{
    protected override void ContactBegan(Contact contact) => Delete(contact.Object);

    protected override void TriggerEntered(Collider other) => Delete(other.Object);

    static void Delete(SceneObject other)
    {
        if (other.Tag == Tags.Obstacles) (other.Find<DestroyeParent>()?.Parent ?? other).Remove();
    }
}
