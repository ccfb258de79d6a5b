using System.Runtime.CompilerServices;

namespace Playhouse.Engine.Graphics;

/// <summary>A picture that is drawn small is drawn from a smaller version of it, or it would flicker.</summary>
static class SmallerVersions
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
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> to)
    {
        const uint even = 0x00FF00FF;
        var (right, below) = (width > 1 ? 1 : 0, height > 1 ? width : 0);
        var (halfWidth, halfHeight) = (Math.Max(1, width / 2), Math.Max(1, height / 2));
        for (int y = 0, at = 0; y < halfHeight; y++)
            for (var x = 0; x < halfWidth; x++, at++)
            {
                var first = 2 * (y * width + x);
                var (a, b, c, d) = (from[first], from[first + right], from[first + below], from[first + below + right]);
                var low = (a & even) + (b & even) + (c & even) + (d & even) + 0x00020002 >> 2 & even;
                var high = (a >> 8 & even) + (b >> 8 & even) + (c >> 8 & even) + (d >> 8 & even) + 0x00020002 >> 2 & even;
                to[at] = low | high << 8;
            }
    }
}
