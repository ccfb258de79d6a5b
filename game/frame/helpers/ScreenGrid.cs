using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;

namespace Playhouse.Game.Frame;

/// <summary>Size and place of what hangs on one of the nine points of the screen: banners, icons, menus.</summary>
public static class ScreenGrid
{
    const float Inch = 25.4f; // millimetres
    const float UsualDpi = 300;

    static readonly (float Above, float Divisor)[] sizeClasses = [(800, 2.3f), (600, 2.1f), (500, 2), (400, 1.9f), (300, 1.8f), (250, 1.7f), (200, 1.5f)];

    /// <summary>By how much things shrink on a large screen, by its diagonal in millimetres.</summary>
    public static float Divisor => DivisorAmong(sizeClasses);

    /// <summary>The same for things with size classes of their own, largest first.</summary>
    public static float DivisorAmong((float Above, float Divisor)[] classes)
    {
        var dpi = Run.Current.Screen.Dpi;
        var diagonal = Size.Length() * Inch / (dpi == 0 ? UsualDpi : dpi);
        foreach (var (above, divisor) in classes)
            if (diagonal > above) return divisor;
        return 1;
    }

    /// <summary>Width and height of the screen in pixels.</summary>
    public static Vector2 Size => new(Run.Current.Screen.Width, Run.Current.Screen.Height);

    /// <summary>The scale at which a picture just fits on the screen.</summary>
    public static float Proportion(Texture picture) => Math.Min(Size.X / picture.Width, Size.Y / picture.Height);

    /// <summary>The top left, in pixels, of something whose size and margins are units of <paramref name="scale"/> pixels.</summary>
    public static Vector2 Corner(Anchor anchor, Vector2 size, float scale, Margins margins = default)
    {
        var (at, free) = (anchor.Fraction(), Size - size * scale);
        return new(
            Along(at.X, free.X, scale * (margins.Overall + margins.Left), scale * (margins.Overall + margins.Right)),
            Along(at.Y, free.Y, scale * (margins.Overall + margins.Top), scale * (margins.Overall + margins.Bottom)));
    }

    static float Along(float at, float free, float before, float after) => at switch { 0 => before, 1 => free - after, _ => free / 2 };
}
