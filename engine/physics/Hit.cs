using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>What a ray or a sweep met first.</summary>
/// <param name="Normal">Away from the surface that was hit.</param>
/// <param name="Distance">From the start to the point of contact, along the direction.</param>
public readonly record struct Hit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public SceneObject Object => Collider?.Object!;
}
