/*
 * Works out a fast Fourier transform in place, without scaling the result. A caller stores each
 * sample at its PlaceOf index, then calls Transform, which leaves the value of frequency k at
 * index k.
 */
using System.Numerics;

namespace Playhouse.Engine.Sound;

/// <summary>Finds the tones in so many samples, a power of two.</summary>
sealed class Fourier(int size)
{
    readonly Vector2[] turns = [.. Enumerable.Range(0, size / 2).Select(i => Turn(-2 * Math.PI * i / size))];
    readonly int[] order = [.. Enumerable.Range(0, size).Select(i => Reversed(i, size))];

    public static Vector2 Turn(double angle) => new((float)Math.Cos(angle), (float)Math.Sin(angle));

    public static Vector2 Times(Vector2 a, Vector2 b) => new(a.X * b.X - a.Y * b.Y, a.X * b.Y + a.Y * b.X);

    /// <summary>Where each sample has to lie before <see cref="Transform"/>.</summary>
    public int PlaceOf(int sample) => order[sample];

    public void Transform(Span<Vector2> values)
    {
        // Each pass joins neighbouring transforms of half values into ones twice as long, so
        // shorter ones must be finished first.
        for (var half = 1; half < size; half *= 2)
            for (var start = 0; start < size; start += 2 * half)
            {
                var first = values.Slice(start, half);
                var second = values.Slice(start + half, half);
                for (var i = 0; i < first.Length; i++)
                {
                    // The table holds steps for the full size, so shorter passes skip through it:
                    // size 8, half 2, i 1 takes turns[2], minus 90 degrees.
                    var (a, b) = (first[i], Times(second[i], turns[i * (size / 2 / half)]));
                    (first[i], second[i]) = (a + b, a - b);
                }
            }
    }

    static int Reversed(int index, int size)
    {
        var reversed = 0;
        // Mirrors the index's bits: for size 8, 3 (011) becomes 6 (110).
        for (var bit = 1; bit < size; bit *= 2, index /= 2) reversed = reversed * 2 + index % 2;
        return reversed;
    }
}
