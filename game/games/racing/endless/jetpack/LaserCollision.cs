using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>On a beam of the hero: what it meets is gone. It points to the right.</summary>
/// <param name="length">In units, as the next one.</param>
public sealed class LaserCollision(float length, float thickness) : Component
{
    const float Depth = 2;

    readonly List<Collider> met = [];

    /// <summary>What is left of a car.</summary>
    public Pool? Puff { get; init; }

    protected override void PhysicsUpdate()
    {
        var middle = Object.PointToWorld(new(length / 2, 0, 0));
        Run.Physics.OverlapBox(middle, new(length, thickness, Depth), met, Object.WorldRotation);
        foreach (var collider in met)
        {
            if (!collider.IsOn) continue; // went with one before it
            var item = collider.Object;
            if (item.Tag == Tags.Obstacle) item.Parent?.Find<LaserScript>()?.DestroyLaser(item);
            else if (item.Tag == Tags.EnemyCar && item.Find<ParallaxScroll>() is { } car) Blow(car);
        }
    }

    void Blow(ParallaxScroll car)
    {
        Puff?.Take(car.Object.WorldPosition, Quaternion.Identity);
        car.DespawnThis();
    }
}
