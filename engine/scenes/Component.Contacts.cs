using Playhouse.Engine.Physics;

namespace Playhouse.Engine.Scenes;

/// <summary>
/// What physics tells the components of a collider's object and of its body's object, after each step.
/// Switched-off components hear it too. Nothing is said about a collider that was switched off or removed.
/// </summary>
public abstract partial class Component
{
    protected internal virtual void ContactBegan(Contact contact) { }

    /// <summary>Every step while they touch and one of them is awake.</summary>
    protected internal virtual void ContactStayed(Contact contact) { }

    protected internal virtual void ContactEnded(Contact contact) { }

    /// <summary>A collider reached a trigger: either of the two may be this object's own.</summary>
    protected internal virtual void TriggerEntered(Collider other) { }

    protected internal virtual void TriggerStayed(Collider other) { }
    protected internal virtual void TriggerLeft(Collider other) { }
}
