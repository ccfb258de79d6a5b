using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>A camera that hangs behind the baby and comes closer where a ride stands in between.</summary>
sealed class KeepsInSight : Component
{
    const float HeadHeight = 2.2f, Gap = 0.9f, Closest = 0.3f; // units, and a part of the way
    const float BackTime = 0.7f; // seconds; it comes closer at once

    Vector3 place, turn;
    float part = 1, speed;

    protected override void Wake() => (place, turn) = (Object.Position, Object.Turn);

    protected override void SwitchedOn() => (part, speed) = (1, 0);

    protected override void LateUpdate()
    {
        var boom = Object.Parent!;
        var head = boom.WorldPosition + new Vector3(0, HeadHeight, 0);
        var way = boom.PointToWorld(place) - head;
        var length = way.Length();
        var free = Run.Physics.Raycast(head, way, out var hit, length + Gap, PhysicsWorld.LayerBit(IslandScene.RideLayer), triggers: false)
            ? Math.Clamp((hit.Distance - Gap) / length, Closest, 1) : 1;
        if (free < part) (part, speed) = (free, 0);
        else part = Smooth.Damp(part, free, ref speed, BackTime);
        Object.WorldPosition = head + way * part;
        Object.Turn = turn * part; // from near by it looks ahead
    }
}
