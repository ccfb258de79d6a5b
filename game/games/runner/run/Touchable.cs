using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Something that acts when it is touched, whether one bumps into it or passes through.</summary>
public abstract class Touchable : Component
{
    protected sealed override void ContactBegan(Contact contact) => Touched(contact.Object);

    protected sealed override void TriggerEntered(Collider other) => Touched(other.Object);

    protected abstract void Touched(SceneObject other);
}
