using System.Numerics;

namespace Playhouse.Engine.Sound;

/// <summary>How loud and how high a piece of sound is.</summary>
public static class Signal
{
    /// <summary>Bins of a spectrum; they reach up to half of the mix's frequency.</summary>
    public const int Bins = 1024;

    const int Window = 2 * Bins;
    const float HertzPerBin = Mixer.Frequency / 2f / Bins;
    const float QuietestDecibels = -160, ZeroDecibels = 0.1f, LowestPeak = 0.02f;

    static readonly float[] blackmanHarris = [.. Enumerable.Range(0, Window).Select(static i => Weight(2 * Math.PI * i / Window))];
    static readonly float weights = blackmanHarris.Sum();
    static readonly Fourier fourier = new(Window);

    /// <summary>Root of the mean square.</summary>
    public static float Rms(ReadOnlySpan<float> samples)
    {
        var sum = 0f;
        foreach (var sample in samples) sum += sample * sample;
        return samples.Length == 0 ? 0 : MathF.Sqrt(sum / samples.Length);
    }

    /// <summary>A level in dB, where an <see cref="Rms"/> of 0.1 is 0 and nothing is below -160.</summary>
    public static float Decibels(float rms) => Math.Max(QuietestDecibels, 20 * MathF.Log10(rms / ZeroDecibels));

    /// <summary>Fills <see cref="Bins"/> bins from 2048 samples. A full sine wave peaks at 1.</summary>
    public static void Spectrum(ReadOnlySpan<float> samples, Span<float> bins)
    {
        Span<Vector2> values = stackalloc Vector2[Window];
        for (var i = 0; i < Window; i++) values[fourier.PlaceOf(i)] = new(samples[i] * blackmanHarris[i], 0);
        fourier.Transform(values);
        for (var i = 0; i < bins.Length; i++) bins[i] = values[i].Length() * 2 / weights;
    }

    /// <summary>The strongest tone of a spectrum in Hz, found between its bins; 0 when all is faint.</summary>
    public static float Pitch(ReadOnlySpan<float> bins)
    {
        var (strongest, peak) = (0, LowestPeak);
        for (var i = 0; i < bins.Length; i++)
            if (bins[i] > peak) (strongest, peak) = (i, bins[i]);
        if (strongest == 0 || strongest == bins.Length - 1) return strongest * HertzPerBin;
        var below = bins[strongest - 1] / peak;
        var above = bins[strongest + 1] / peak;
        return (strongest + 0.5f * (above * above - below * below)) * HertzPerBin;
    }

    static float Weight(double x) => (float)(0.35875 - 0.48829 * Math.Cos(x) + 0.14128 * Math.Cos(2 * x) - 0.01168 * Math.Cos(3 * x));
}
