using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Shows the whole course on the map, which lies in the sky: ahead it would hide the next bend.</summary>
sealed class MapView : Component
{
    const float Above = 200; // units

    /// <summary>Height at which it begins, width and height, in parts of the picture.</summary>
    static readonly (float Y, float Width, float Height) wide = (0.775f, 0.15f, 0.21f), high = (0.76f, 0.3f, 0.13f);

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        var (y, width, height) = Run.Screen.IsWide ? wide : high;
        var (middle, course) = Scenes.Get<Land>().Course.Extent;
        var map = Get<Camera>();
        map.Object.Position = middle with { Y = Above };
        map.Viewport = new(map.Viewport.X, y, width, height);
        map.Size = MathF.Max(course.Y, course.X / map.Aspect) / 2;
    }
}
