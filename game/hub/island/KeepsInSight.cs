using System.Collections.Immutable;
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>A camera that hangs behind the baby. Where a ride stands in between it rises above that, or comes closer.</summary>
sealed class KeepsInSight : Component
{
    const float HeadHeight = 2.2f, Gap = 0.9f, Closest = 0.75f; // units, and a part of the way
    const float LooksDown = 0.85f; // part of what it has risen: the baby stands low in the picture, and the way ahead is seen
    const float RiseTime = 0.3f, NearTime = 0.18f, BackTime = 0.7f; // seconds

    /// <summary>Degrees that it may rise by, and how much of the way must be free there.</summary>
    static readonly ImmutableArray<(float Lift, float Free)> tries = [(0, 0.95f), (11, 0.85f), (22, 0)];

    Vector3 place, turn;
    float part = 1, speed, lift, liftSpeed;

    protected override void Wake() => (place, turn) = (Object.Position, Object.Turn);

    protected override void SwitchedOn() => (part, speed, lift, liftSpeed) = (1, 0, 0, 0);

    protected override void LateUpdate()
    {
        var boom = Object.Parent!;
        var head = boom.WorldPosition + new Vector3(0, HeadHeight, 0);
        lift = Smooth.Damp(lift, BestLift(boom, head), ref liftSpeed, RiseTime);
        var way = Way(boom, lift);
        var free = Free(head, way);
        part = Smooth.Damp(part, free, ref speed, free < part ? NearTime : BackTime);
        Object.WorldPosition = head + way * part;
        Object.Turn = turn * (1 + part) / 2 + new Vector3(lift * LooksDown, 0, 0); // from near by it looks ahead
    }

    float BestLift(SceneObject boom, Vector3 head)
    {
        foreach (var (lift, least) in tries)
            if (Free(head, Way(boom, lift)) >= least) return lift;
        return tries[^1].Lift;
    }

    /// <summary>From the head to the camera, when that is so many degrees higher.</summary>
    Vector3 Way(SceneObject boom, float lift) =>
        Vector3.Transform(Vector3.Transform(place - new Vector3(0, HeadHeight, 0), SceneObject.FromTurn(new(lift, 0, 0))), boom.WorldRotation);

    /// <summary>The part of the way on which nothing stands.</summary>
    static float Free(Vector3 head, Vector3 way)
    {
        var length = way.Length();
        var blocked = Run.Physics.Raycast(head, way, out var hit, length + Gap, 1 << Layers.Ride, triggers: false);
        return blocked ? Math.Clamp((hit.Distance - Gap) / length, Closest, 1) : 1;
    }
}
