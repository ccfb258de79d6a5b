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

    /// <param name="point">Of the screen.</param>
    /// <param name="worldPoint">Becomes the point that was hit, if any was.</param>
    public bool CheckInputRayCast(Vector2 point, ref Vector3 worldPoint)
    {
        var ray = (hockeyTableCamera ?? cam!).RayAt(point);
        if (!Run.Physics.Raycast(ray.Start, ray.Direction, out var hit, Farthest)) return false;
        worldPoint = hit.Point;
        return hit.Object == Object;
    }
}
