namespace Playhouse.Engine.Sound;

/// <summary>
/// A long piece as one voice hears it: decoded a few seconds ahead, around and around in one buffer. Behind its end the piece
/// begins again. One thread decodes while another listens.
/// </summary>
sealed class ClipStream
{
    /// <summary>Samples of each channel: almost three seconds of music.</summary>
    const int Size = 1 << 17;

    readonly Clip clip;
    readonly SoundFile file;
    readonly short[] samples;
    long end;

    public ClipStream(Clip clip, long start)
    {
        (this.clip, end) = (clip, start);
        file = clip.Open();
        file.Seek(clip.Wrapped(start));
        samples = new short[Size * clip.Channels];
    }

    /// <summary>Where the decoded samples end.</summary>
    public long End => Volatile.Read(ref end);

    /// <summary>Decodes a little more; false when there is no room. What lies before the first needed sample makes room.</summary>
    public bool DecodeNext(long firstNeeded)
    {
        if (end + Clip.Stretch > firstNeeded + Size) return false;
        var (from, place) = (clip.Wrapped(end), (int)end & (Size - 1));
        var count = Math.Min(Clip.Stretch, Math.Min(clip.Samples - from, Size - place));
        var target = samples.AsSpan(place * clip.Channels, count * clip.Channels);
        target[(file.Decode(target) * clip.Channels)..].Clear();
        if (from + count == clip.Samples) file.Seek(0);
        Volatile.Write(ref end, end + count);
        return true;
    }

    /// <summary>Copies samples out; before and behind a piece that does not repeat there is silence.</summary>
    public void Copy(long start, Span<float> target, bool loops)
    {
        for (var i = 0; i < target.Length; start++)
        {
            var isInside = loops || (start >= 0 && start < clip.Samples);
            var from = ((int)start & (Size - 1)) * clip.Channels;
            for (var c = 0; c < clip.Channels; c++) target[i++] = isInside ? samples[from + c] * (1 / 32768f) : 0;
        }
    }
}
