using System.Numerics;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Hub;

/// <summary>Patches of light without an edge, for sprites that glow.</summary>
static class SoftLight
{
    const int Size = 64;

    /// <summary>A round one.</summary>
    public static Texture Spot() => Paint(static place => 1 - 2 * Vector2.Distance(place, new(0.5f)));

    /// <summary>It falls from the middle of the upper edge and grows wider and fainter.</summary>
    public static Texture Beam() => Paint(static place => (1 - MathF.Abs(place.X - 0.5f) / (0.04f + 0.46f * place.Y)) * (1 - place.Y));

    /// <param name="light">By the place in the picture, in fractions from its top left.</param>
    static Texture Paint(Func<Vector2, float> light)
    {
        var pixels = new uint[Size * Size];
        for (var i = 0; i < pixels.Length; i++)
        {
            var part = Math.Clamp(light(new Vector2(i % Size + 0.5f, i / Size + 0.5f) / Size), 0, 1);
            pixels[i] = (uint)(255 * part * part * (3 - 2 * part)) * 0x01010101;
        }
        return Texture.FromPixels(Size, Size, pixels);
    }
}
