using System.Numerics;
using Playhouse.Engine.Physics;

namespace Playhouse.Game.Games.Runner;

/// <summary>What lies ahead on a lane, as somebody sees it who stands on the street.</summary>
public sealed class StreetView(PhysicsWorld physics)
{
    const float Ankles = 0.35f, Knee = 0.7f, Head = 1.9f;

    /// <summary>So much farther away is what stands behind a hurdle or a bar, and not above or below it.</summary>
    const float Apart = 3;

    static readonly int ground = PhysicsWorld.LayerBit(0), pickUps = PhysicsWorld.LayerBit(Layers.PickUps);

    readonly List<Hit> seen = [];

    /// <summary>The nearest thing within sight that would hurt.</summary>
    /// <param name="lane">0 to 3, from the left.</param>
    /// <param name="from">Along the street.</param>
    public (Obstacle Kind, float Distance) Ahead(int lane, float from, float sight)
    {
        var (low, high) = (First(lane, Ankles, from, sight), First(lane, Head, from, sight));
        var nearest = MathF.Min(low, high);
        if (nearest > sight) return (Obstacle.None, sight);
        if (low < high - Apart) return (Obstacle.Low, low);
        return (high < low - Apart ? Obstacle.Hanging : Obstacle.Wall, nearest);
    }

    /// <summary>A lane between two points along the street.</summary>
    public bool IsFree(int lane, float from, float to) => First(lane, Ankles, from, to - from) > to - from && First(lane, Head, from, to - from) > to - from;

    /// <summary>How far away the nearest thing is that can be picked up; as far as one looks, if there is none.</summary>
    public float ToPickUp(int lane, float from, float sight) =>
        physics.Raycast(new(Street.Lanes[lane], Street.Surface + Knee, from), Vector3.UnitZ, out var hit, sight, pickUps) ? hit.Distance : sight;

    float First(int lane, float height, float from, float sight)
    {
        physics.Raycast(new(Street.Lanes[lane], Street.Surface + height, from), Vector3.UnitZ, seen, sight, Layers.ObstacleBit | ground);
        foreach (var hit in seen)
        {
            if (hit.Object.Find<ExtraTages>() != null) break; // a ramp leads over all that is behind it
            if (hit.Object.Tag is Tags.Obstacles or Tags.TrashCan or Tags.Manhole) return hit.Distance;
        }
        return float.PositiveInfinity;
    }
}
