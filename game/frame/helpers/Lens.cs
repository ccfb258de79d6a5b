using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Lets a camera see enough to either side in a window of any shape.</summary>
/// <param name="view">Degrees from top to bottom in a wide window.</param>
public sealed class Lens(float view) : Component
{
    const float UprightFrom = 0.8f; // width by height

    /// <summary>Width by height; narrower pictures show more above and below instead.</summary>
    public float Narrow { get; init; } = 1.3f;

    /// <summary>The same for upright pictures, where that should be closer.</summary>
    public float? Upright { get; init; }

    /// <summary>Width by height that a picture shows at least.</summary>
    public float Least(float aspect) => aspect < UprightFrom ? Upright ?? Narrow : Narrow;

    protected override void SwitchedOn() => LateUpdate();

    protected override void LateUpdate()
    {
        var camera = Get<Camera>();
        var half = MathF.Tan(float.DegreesToRadians(view / 2)) * MathF.Max(1, Least(camera.Aspect) / camera.Aspect);
        camera.FieldOfView = float.RadiansToDegrees(2 * MathF.Atan(half));
    }
}
