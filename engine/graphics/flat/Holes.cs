using System.Runtime.CompilerServices;

namespace Playhouse.Engine.Graphics;

/// <summary>A thick outline leaves pinpricks in letters such as "o" and "8". They are closed.</summary>
sealed class Holes
{
    const uint Full = uint.MaxValue;

    readonly List<(int Pixel, uint Was)> gap = [];

    /// <summary>The pixels of gaps that are too large to be closed, or have a way to the edge of the picture.</summary>
    bool[] stays = [];

    /// <summary>Fills every gap of at most some pixels that has no way to the edge of the picture.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // or the first letter would wait for its loop to be compiled again
    public void Fill(Span<uint> pixels, int width, int height, int largest)
    {
        if (stays.Length < pixels.Length) stays = new bool[pixels.Length];
        Array.Clear(stays, 0, pixels.Length);
        for (int y = 0, start = 0; y < height; y++)
            for (var x = 0; x < width; x++, start++)
            {
                if (pixels[start] == Full || stays[start]) continue;
                var isEdge = x == 0 || y == 0 || x == width - 1 || y == height - 1;
                if (isEdge || stays[start - 1] || stays[start - width]) stays[start] = true;
                else Close(pixels, width, height, start, largest);
            }
    }

    /// <summary>Fills the gap around a pixel, unless it turns out to be large or open.</summary>
    void Close(Span<uint> pixels, int width, int height, int start, int largest)
    {
        gap.Clear();
        Take(pixels, start);
        var isOpen = false;
        for (var i = 0; i < gap.Count; i++)
        {
            var at = gap[i].Pixel;
            var (x, y) = (at % width, at / width);
            isOpen = gap.Count > largest || x == 0 || y == 0 || x == width - 1 || y == height - 1
                || stays[at - 1] || stays[at + 1] || stays[at - width] || stays[at + width];
            if (isOpen) break;
            Take(pixels, at - 1);
            Take(pixels, at + 1);
            Take(pixels, at - width);
            Take(pixels, at + width);
        }
        if (!isOpen) return;
        foreach (var (at, was) in gap) (pixels[at], stays[at]) = (was, true);
    }

    void Take(Span<uint> pixels, int at)
    {
        if (pixels[at] == Full) return;
        gap.Add((at, pixels[at]));
        pixels[at] = Full;
    }
}
