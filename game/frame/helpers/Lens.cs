using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Lets a camera see enough to either side in a window of any shape.</summary>
/// <param name="view">Degrees from top to bottom in a wide window.</param>
public sealed class Lens(float view) : Component
{
    /// <summary>Width by height; narrower pictures show more above and below instead.</summary>
    public float Narrow { get; init; } = 1.3f;

    protected override void SwitchedOn() => LateUpdate();

    protected override void LateUpdate()
    {
        var camera = Get<Camera>();
        var half = MathF.Tan(float.DegreesToRadians(view / 2)) * MathF.Max(1, Narrow / camera.Aspect);
        camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(half));
    }
}
