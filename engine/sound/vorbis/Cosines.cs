using System.Numerics;

namespace Playhouse.Engine.Sound;

/// <summary>Turns the tones of a block into samples.</summary>
sealed class Cosines(int size)
{
    readonly Fourier fourier = new(size / 2);
    readonly Vector2[] values = new Vector2[size / 2];
    readonly Vector2[] turns = [.. Enumerable.Range(0, size / 2).Select(i => Fourier.Turn(-Math.PI * (i + 0.125) / size))];

    /// <summary>Adds up cosines: each tone k at each sample i as cos(π / size · (i + ½) · (k + ½)).</summary>
    public void Transform(Span<float> tones)
    {
        for (var i = 0; i < values.Length; i++) values[fourier.PlaceOf(i)] = Fourier.Times(new(tones[2 * i], tones[^(2 * i + 1)]), turns[i]);
        fourier.Transform(values);
        for (var i = 0; i < values.Length; i++)
        {
            var value = Fourier.Times(values[i], turns[i]);
            (tones[2 * i], tones[^(2 * i + 1)]) = (value.X, -value.Y);
        }
    }
}
