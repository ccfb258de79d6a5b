using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Turns slowly about the world's upright axis.</summary>
public class SimpleTurn : Component
{
    const float Speed = 12 * MathF.PI / 180; // radians a second

    protected override void Update() =>
        Object.WorldRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, Speed * Time.Delta) * Object.WorldRotation;
}
