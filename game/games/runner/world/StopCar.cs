using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>A sensor in front of a car: the car waits while an obstacle or a ramp is in its way.</summary>
public sealed class StopCar : Component
{
    protected override void Start()
    {
        Get<Collider>().IsTrigger = true;
        if (Car != null) Car.Object.Tag = Tags.Obstacles;
    }

    protected override void ContactBegan(Contact contact) => Hold(contact.Object, true);

    protected override void ContactEnded(Contact contact) => Hold(contact.Object, false);

    protected override void TriggerEntered(Collider other) => Hold(other.Object, true);

    protected override void TriggerLeft(Collider other) => Hold(other.Object, false);

    MovingForward? Car => Object.FindAbove<MovingForward>();

    void Hold(SceneObject other, bool isInTheWay)
    {
        if (other.Tag != Tags.Obstacles && other.Find<ExtraTages>()?.Tages.Contains(ExtraTages.Ramp) != true) return;
        if (Car != null) Car.isStopMovment = isInTheWay;
    }
}
