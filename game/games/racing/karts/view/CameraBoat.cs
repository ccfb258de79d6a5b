using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Looks ahead from a point of the boat, and never dips into the water.</summary>
public sealed class CameraBoat(SceneObject target) : Component
{
    const float Lowest = 1.3f;

    protected override void LateUpdate()
    {
        var place = target.WorldPosition;
        Object.WorldPosition = place with { Y = MathF.Max(place.Y, Lowest) };
        Object.WorldRotation = SceneObject.Looking(target.Forward, target.Up);
    }
}
