using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Lets the camera see the whole board, whatever the picture's shape, and the world beside it as far as there is room.</summary>
public sealed class ViewFit : Component
{
    /// <summary>Half of what must be seen, for a distance of 1.</summary>
    const float LeastWidth = 0.475f, LeastHeight = 0.43f;

    protected override void Update()
    {
        var camera = Get<Camera>();
        camera.FieldOfView = 2 * float.RadiansToDegrees(MathF.Atan(MathF.Max(LeastHeight, LeastWidth / camera.Aspect)));
    }
}
