using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Physics;

/// <summary>Two touching colliders, seen from the side that is told about it.</summary>
/// <param name="Normal">Away from the other collider.</param>
/// <param name="Velocity">How this side moved relative to the other just before they met.</param>
public readonly record struct Contact(Collider Other, Vector3 Point, Vector3 Normal, Vector3 Velocity)
{
    public SceneObject Object => Other.Object;

    /// <summary>Units per second.</summary>
    public float Speed => Velocity.Length();
}
