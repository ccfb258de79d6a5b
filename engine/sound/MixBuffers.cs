namespace Playhouse.Engine.Sound;

/// <summary>Where one voice is worked out, and the sum of all.</summary>
sealed class MixBuffers
{
    public readonly float[] Left = new float[Mixer.MostFrames], Right = new float[Mixer.MostFrames];
    public readonly float[] SumLeft = new float[Mixer.MostFrames], SumRight = new float[Mixer.MostFrames];
    float[] source = new float[4 * Mixer.MostFrames];

    /// <summary>Reads a clip at any speed, with a smooth curve through its samples.</summary>
    /// <param name="stream">Holds the samples of a long piece.</param>
    public void Render(Clip clip, ClipStream? stream, double from, double step, bool loops, int count)
    {
        var first = (long)Math.Floor(from) - 1;
        var needed = ((int)(from + step * count - first) + 4) * clip.Channels;
        if (source.Length < needed) source = new float[needed * 2];
        if (stream != null) stream.Copy(first, source.AsSpan(0, needed), loops);
        else clip.Copy(first, source.AsSpan(0, needed), loops);
        Curve(Left, clip.Channels, 0, from - first, step, count);
        if (clip.Channels == 1) Left.AsSpan(0, count).CopyTo(Right);
        else Curve(Right, clip.Channels, 1, from - first, step, count);
    }

    /// <summary>Multiplies by gains that glide, so that no change clicks.</summary>
    public void Scale(float leftFrom, float leftTo, float rightFrom, float rightTo, int count)
    {
        Glide(Left.AsSpan(0, count), leftFrom, leftTo);
        Glide(Right.AsSpan(0, count), rightFrom, rightTo);
    }

    public void AddUp(int count)
    {
        for (var i = 0; i < count; i++)
        {
            SumLeft[i] += Left[i];
            SumRight[i] += Right[i];
        }
    }

    /// <summary>Places are counted in parts of 2^32, which is much faster than in fractions.</summary>
    void Curve(float[] target, int stride, int channel, double start, double step, int count)
    {
        const double One = 1L << 32;
        var place = (long)(start * One);
        var way = (long)(step * One);
        var samples = source.AsSpan(channel);
        for (var i = 0; i < count; i++, place += way)
        {
            var t = (uint)place * (float)(1 / One);
            var at = ((int)(place >> 32) - 1) * stride;
            float before = samples[at], a = samples[at + stride], b = samples[at + 2 * stride], after = samples[at + 3 * stride];
            target[i] = a + 0.5f * t * (b - before + t * (2 * before - 5 * a + 4 * b - after + t * (3 * (a - b) + after - before)));
        }
    }

    static void Glide(Span<float> samples, float from, float to)
    {
        if (from == 1 && to == 1) return;
        var step = (to - from) / samples.Length;
        for (var i = 0; i < samples.Length; i++) samples[i] *= from + step * (i + 1);
    }
}
