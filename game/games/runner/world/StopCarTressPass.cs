using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A zone in which cars stop for good, as at a crossing.</summary>
public sealed class StopCarTressPass : Component
{
    protected override void ContactBegan(Contact contact) => Stop(contact.Object);

    protected override void TriggerEntered(Collider other) => Stop(other.Object);

    static void Stop(SceneObject other)
    {
        if (other.FindAbove<MovingForward>() is { } car) car.isStopMovment = true;
    }
}
