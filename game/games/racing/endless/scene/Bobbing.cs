using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>Floats upright and sways a little, however its place is turned.</summary>
sealed class Bobbing : Component
{
    const float Lean = 9, Pace = 2.6f; // degrees, radians a second

    protected override void Update() =>
        Object.WorldRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(Lean) * MathF.Sin(Time.Now * Pace));
}
