namespace Playhouse.Game.Hub;

/// <summary>Makes a recorded voice easier to notice and nicer to hear.</summary>
static class VoiceFilter
{
    const float Rumble = 0.958f; // cuts what is below 150 Hz: lorries and fans, but no voice
    const float Loudest = 0.9f, MostGain = 30;
    const int Fade = 100; // samples, against clicks

    public static void CutRumble(Span<float> samples)
    {
        var (before, cut) = (samples[0], 0f);
        foreach (ref var sample in samples)
        {
            cut = Rumble * (cut + sample - before);
            before = sample;
            sample = cut;
        }
    }

    /// <summary>Whoever whispers is repeated as clearly as who shouts.</summary>
    public static void Polish(Span<float> spoken)
    {
        var peak = 0f;
        foreach (var sample in spoken) peak = MathF.Max(peak, MathF.Abs(sample));
        var gain = MathF.Min(MostGain, Loudest / MathF.Max(peak, 1e-6f));
        for (var i = 0; i < spoken.Length; i++)
            spoken[i] *= gain * Math.Min(1, Math.Min(i, spoken.Length - 1 - i) / (float)Fade);
    }
}
