/*
 * Computes a square texture whose brightness falls smoothly from the middle to nothing at the rim.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Hub;

/// <summary>A round patch of light without an edge, for sprites that glow.</summary>
static class SoftLight
{
    const int Size = 64;

    public static Texture Make()
    {
        var pixels = new uint[Size * Size];
        for (var y = 0; y < Size; y++)
            for (var x = 0; x < Size; x++)
            {
                var away = 2 * new Vector2(x + 0.5f - Size / 2, y + 0.5f - Size / 2).Length() / Size;
                var light = Math.Clamp(1 - away, 0, 1);
                // The multiplication copies one byte into all four channels: light 0.5 gives 127,
                // so 0x7F7F7F7F. Colour thus fades together with opacity.
                pixels[y * Size + x] = (uint)(255 * light * light * (3 - 2 * light)) * 0x01010101;
            }
        return Texture.FromPixels(Size, Size, pixels);
    }
}
