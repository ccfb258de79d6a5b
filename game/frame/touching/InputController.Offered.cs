using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame.Touching;

/// <summary>A solid thing may be touched where it is seen; no scene has one at present.</summary>
public sealed partial class InputController
{
    const float Farthest = 100;

    /// <summary>The touch area is the object's own collider.</summary>
    public bool isRayCastChecker;

    /// <summary>The camera that looks at the colliders. Unset: the one that shows the object.</summary>
    public Camera? hockeyTableCamera;

    public bool CheckInputRayCast(ref Vector3 worldPoint)
    {
        var (seen, camera) = (cam!.WorldToScreen(worldPoint), hockeyTableCamera != null ? hockeyTableCamera : cam);
        var ray = camera.RayAt(new(seen.X, seen.Y));
        if (!Run.Physics.Raycast(ray.Start, ray.Direction, out var hit, Farthest)) return false;
        worldPoint = hit.Point;
        return hit.Object == Object;
    }
}
