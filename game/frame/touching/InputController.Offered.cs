using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Frame.Touching;

/// <summary>A solid thing may be touched where it is seen; no scene has one at present.</summary>
public sealed partial class InputController
{
    const float Farthest = 100;

    /// <summary>The touch area is the object's own collider.</summary>
    public bool isRayCastChecker;

    /// <summary>Then the camera that looks at the colliders.</summary>
    public Camera? hockeyTableCamera;

    public bool CheckInputRayCast(ref Vector3 worldPoint)
    {
        if (hockeyTableCamera == null) throw new InvalidOperationException($"\"{Object.Path}\" needs a camera that looks at its collider.");
        var seen = cam!.WorldToScreen(worldPoint);
        var ray = hockeyTableCamera.RayAt(new(seen.X, seen.Y));
        if (!Run.Physics.Raycast(ray.Start, ray.Direction, out var hit, Farthest)) return false;
        worldPoint = hit.Point;
        return hit.Object == Object;
    }
}
