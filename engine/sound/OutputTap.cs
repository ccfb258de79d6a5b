namespace Playhouse.Engine.Sound;

/// <summary>
/// Remembers the last half second of a source or of the whole mix. The mixer writes while the game reads: the ring is long enough
/// that they never meet.
/// </summary>
sealed class OutputTap
{
    const int Size = 32768, Mask = Size - 1;

    readonly float[] ring = new float[Size];
    long end;

    /// <summary>Adds the mean of both channels at a moment of the mix.</summary>
    public void Add(long clock, ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        if (end < clock + left.Length)
        {
            for (var at = Math.Max(end, clock + left.Length - Size); at < clock + left.Length; at++) ring[at & Mask] = 0;
            Volatile.Write(ref end, clock + left.Length);
        }
        for (var i = 0; i < left.Length; i++) ring[(clock + i) & Mask] += (left[i] + right[i]) * 0.5f;
    }

    /// <summary>Copies the samples that came before a moment of the mix.</summary>
    public void Read(long clock, Span<float> samples)
    {
        var known = Volatile.Read(ref end);
        for (var i = 0; i < samples.Length; i++)
        {
            var at = clock - samples.Length + i;
            samples[i] = at >= 0 && at < known && at >= known - Size ? ring[at & Mask] : 0;
        }
    }
}
