/*
 * Eases its own object towards the other's world position in each late update, starting on that
 * very position and without speed whenever it is switched on.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub.Island;

/// <summary>Follows another object's place softly, but not its turn.</summary>
sealed class StaysWith(SceneObject other) : Component
{
    const float Seconds = 0.12f;

    Vector3 speed;

    protected override void SwitchedOn() => (Object.WorldPosition, speed) = (other.WorldPosition, Vector3.Zero);

    protected override void LateUpdate() => Object.WorldPosition = Smooth.Damp(Object.WorldPosition, other.WorldPosition, ref speed, Seconds);
}
