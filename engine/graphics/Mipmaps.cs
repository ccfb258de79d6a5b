using System.Runtime.CompilerServices;
using Rectangle = System.Drawing.Rectangle;

namespace Playhouse.Engine.Graphics;

/// <summary>Mipmaps: a picture that is drawn small is drawn from a smaller version of it, or it would flicker.</summary>
static class Mipmaps
{
    /// <summary>The picture, then each version half as large as the one before it, down to a single pixel.</summary>
    public static uint[][] Of(int width, int height, uint[] pixels)
    {
        var all = new List<uint[]> { pixels };
        while (width > 1 || height > 1)
        {
            var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
            var half = GC.AllocateUninitializedArray<uint>(halfWidth * halfHeight);
            Halve(all[^1], width, height, half);
            all.Add(half);
            (width, height) = (halfWidth, halfHeight);
        }
        return [.. all];
    }

    /// <summary>Each pixel becomes the mean of four. Both may be the same memory.</summary>
    public static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> to) =>
        Halve(from, width, height, to, new(0, 0, Math.Max(1, width / 2), Math.Max(1, height / 2)));

    /// <param name="part">The pixels of the smaller picture that are made anew.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> to, Rectangle part)
    {
        const uint even = 0x00FF00FF;
        var (right, below) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        var halfWidth = Math.Max(1, width / 2);
        for (var y = part.Top; y < part.Bottom; y++)
            for (var x = part.Left; x < part.Right; x++)
            {
                var first = 2 * (y * width + x);
                var (a, b, c, d) = (from[first], from[first + right], from[first + below], from[first + below + right]);
                var low = (a & even) + (b & even) + (c & even) + (d & even) + 0x00020002 >> 2 & even;
                var high = (a >> 8 & even) + (b >> 8 & even) + (c >> 8 & even) + (d >> 8 & even) + 0x00020002 >> 2 & even;
                to[y * halfWidth + x] = low | high << 8;
            }
    }

    /// <summary>The pixels of the next smaller version that some pixels of a picture go into.</summary>
    public static Rectangle Half(Rectangle part, int width, int height) => Rectangle.FromLTRB(
        part.Left / 2, part.Top / 2, Math.Min((part.Right + 1) / 2, Math.Max(1, width / 2)), Math.Min((part.Bottom + 1) / 2, Math.Max(1, height / 2)));
}
