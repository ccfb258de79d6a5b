using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>What a finger on the screen means: a place among the pieces, and the thing that it wants to touch there.</summary>
public static class Fingertip
{
    /// <summary>Small fingers may miss by this much.</summary>
    const float Width = 0.12f;

    /// <summary>Where a point of the screen lies among the pieces. No ray is cast at them: flat bodies reach far towards the eye.</summary>
    public static Vector3 OnField(Vector2 point)
    {
        var ray = Camera.GetMain().RayAt(point);
        return ray.Start - ray.Direction * (ray.Start.Z / ray.Direction.Z);
    }

    /// <summary>The thing that lies at a point of the field, or else the nearest one that the finger touches.</summary>
    public static SceneObject? Under(Vector3 at) => Nearest(at, reach: 0) ?? Nearest(at, Width);

    static SceneObject? Nearest(Vector3 at, float reach)
    {
        var found = new List<Collider>();
        Run.Current.Physics.OverlapBall(at, reach, found, triggers: false);
        return found.Select(static collider => collider.Body).OfType<Body>().MinBy(body => Vector3.DistanceSquared(body.Object.WorldPosition, at))?.Object;
    }
}
