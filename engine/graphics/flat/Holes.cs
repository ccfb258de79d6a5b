using System.Runtime.CompilerServices;

namespace Playhouse.Engine.Graphics;

/// <summary>A thick outline leaves pinpricks in letters such as "o" and "8". They are closed.</summary>
static class Holes
{
    const uint Full = uint.MaxValue;

    /// <summary>Fills every gap of at most some pixels that has no way to the edge of the picture.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // or the first letter would wait for its loop to be compiled again
    public static void Fill(uint[] pixels, int width, int height, int largest)
    {
        var known = new bool[pixels.Length];
        var gap = new List<int>();
        for (var start = 0; start < pixels.Length; start++)
        {
            if (known[start] || pixels[start] == Full) continue;
            gap.Clear();
            var open = false;
            Visit(start);
            for (var i = 0; i < gap.Count; i++)
            {
                var (x, y) = (gap[i] % width, gap[i] / width);
                if (x == 0 || y == 0 || x == width - 1 || y == height - 1)
                {
                    open = true;
                    continue;
                }
                Visit(gap[i] - 1);
                Visit(gap[i] + 1);
                Visit(gap[i] - width);
                Visit(gap[i] + width);
            }
            if (open || gap.Count > largest) continue;
            foreach (var at in gap) pixels[at] = Full;
        }

        void Visit(int at)
        {
            if (known[at] || pixels[at] == Full) return;
            known[at] = true;
            gap.Add(at);
        }
    }
}
