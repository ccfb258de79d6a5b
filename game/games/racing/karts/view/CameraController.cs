using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Chases a kart and looks at it, step by step with the physics: a body of its own shows it between two steps, as the kart is shown.</summary>
public sealed class CameraController(SceneObject target) : Component
{
    Vector3 velocity;

    /// <summary>Along the target's own axes.</summary>
    public Vector3 followOffset { get; init; } = new(0, 2, -5);

    /// <summary>Seconds.</summary>
    public float smoothTime { get; init; } = 1;

    protected override void PhysicsUpdate()
    {
        Object.WorldPosition = Smooth.Damp(Object.WorldPosition, target.PointToWorld(followOffset), ref velocity, smoothTime);
        Object.LookAt(target.WorldPosition);
    }
}
