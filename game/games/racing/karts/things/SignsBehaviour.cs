using System.Numerics;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Karts may knock it about: when it is switched on again, it stands where it stood first.</summary>
public sealed class SignsBehaviour : Component
{
    (Vector3 Place, Quaternion Turn)? initial;

    protected override void SwitchedOn()
    {
        initial ??= (Object.WorldPosition, Object.WorldRotation);
        (Object.WorldPosition, Object.WorldRotation) = initial.Value;
        if (Object.Find<Body>() is { } body) (body.Velocity, body.Spin) = (Vector3.Zero, Vector3.Zero);
    }
}
