using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Gives the map room for the whole course, in wide and in high pictures, and lies round it.</summary>
sealed class MapFrame(Camera map) : Component
{
    const float Overhang = 8; // canvas units
    const float Above = 200; // units

    /// <summary>Height at which it begins, width and height, in parts of the picture.</summary>
    static readonly (float Y, float Width, float Height) wide = (0.5f, 0.235f, 0.33f), high = (0.64f, 0.47f, 0.2f);

    protected override void SwitchedOn() => Update();

    protected override void Update()
    {
        var (y, width, height) = Run.Screen.IsWide ? wide : high;
        var (middle, course) = Scenes.Get<Land>().Course.Extent;
        map.Object.Position = middle with { Y = Above };
        var shown = map.Viewport = new(map.Viewport.X, y, width, height);
        map.Size = MathF.Max(course.Y, course.X / map.Aspect) / 2;
        var place = Get<Place>();
        place.Min = new(shown.X, 1 - shown.Y - shown.Height);
        place.Max = new(shown.X + shown.Width, 1 - shown.Y);
        place.Size = new Vector2(2 * Overhang);
    }
}
