using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Shows the whole course from above, at the right side of the picture.</summary>
/// <param name="course">Its width and depth.</param>
public sealed class MapCamera(Vector2 course) : Component
{
    const float Wide = 0.75f, High = 0.5f; // where the map begins, in windows of either shape

    Camera _camera = null!;

    protected override void Wake() => _camera = Get<Camera>();

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        _camera.Viewport = _camera.Viewport with { X = Run.Screen.Width > Run.Screen.Height ? Wide : High };
        _camera.Size = MathF.Max(course.Y, course.X / _camera.Aspect) / 2;
    }
}
