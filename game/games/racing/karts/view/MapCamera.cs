using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Shows the whole course from above, at the right side of the picture.</summary>
/// <param name="course">Its width and depth.</param>
public sealed class MapCamera(Vector2 course) : Component
{
    /// <summary>In windows of either shape; it begins at three quarters of the width, or at half of it.</summary>
    static readonly Area wide = new(0.75f, 0.5f, 0.235f, 0.33f), high = new(0.5f, 0.64f, 0.47f, 0.2f);

    Camera _camera = null!;

    protected override void Wake() => _camera = Get<Camera>();

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        _camera.Viewport = Run.Screen.Width > Run.Screen.Height ? wide : high;
        _camera.Size = MathF.Max(course.Y, course.X / _camera.Aspect) / 2;
    }
}
