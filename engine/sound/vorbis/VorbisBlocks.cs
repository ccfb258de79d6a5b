using System.Collections.Concurrent;
using System.Text;

namespace Playhouse.Engine.Sound;

/// <summary>
/// Decodes a sound in the format Vorbis I, block after block. Each overlaps the one before, and what lies between their middles is then complete.
/// The steps are those of chapter 4.3 in its description (xiph.org/vorbis/doc): the floor (<see cref="Floor"/>, chapter 7), the residue
/// (<see cref="Residue"/>, chapter 8), inverse coupling (<see cref="Part"/>), the inverse MDCT (<see cref="Cosines"/>), and overlap-add
/// (<see cref="Overlap"/>) under a window (<see cref="FadeOf"/>). Chapter 4.2 has the head, chapter 3 the codebooks.
/// </summary>
sealed class VorbisBlocks
{
    /// <summary>Packets before the first block.</summary>
    const int Heads = 3;

    /// <summary>Hundreds of files share a handful of heads.</summary>
    static readonly ConcurrentDictionary<(int, int, int, string), VorbisHead> heads = new();

    readonly OggPackets packets;
    readonly BitReader bits;
    readonly VorbisHead head;
    readonly Cosines shorter, longer;
    readonly float[] shortFade, longFade, mixed;
    readonly float[][] outlines, samples;
    readonly bool[] silent;
    float[][] tones, before;
    int next = Heads, lengthBefore;

    public VorbisBlocks(byte[] data, int channels)
    {
        packets = new(data);
        bits = packets.Reader();
        var sizes = packets[0][28];
        var (brief, full) = (1 << (sizes & 15) - 1, 1 << (sizes >> 4) - 1);
        head = heads.GetOrAdd((channels, brief, full, Encoding.Latin1.GetString(packets[2])), _ =>
        {
            packets.Open(2, bits);
            return new(bits, channels, (brief, full));
        });
        (shorter, longer, shortFade, longFade) = (new(brief), new(full), FadeOf(brief), FadeOf(full));
        (outlines, samples, tones, before) = (Rows(), Rows(), Rows(), Rows());
        (silent, mixed) = (new bool[channels], new float[full * channels]);

        float[][] Rows() => [.. Enumerable.Range(0, channels).Select(_ => new float[full])];
    }

    /// <summary>Samples of each channel that the last block has completed.</summary>
    public int Count { get; private set; }

    public ReadOnlySpan<float> Samples(int channel) => samples[channel].AsSpan(0, Count);

    /// <summary>False when there are no more blocks.</summary>
    public bool Next()
    {
        if (next == packets.Count) return false;
        packets.Open(next++, bits);
        var (length, mapping) = head.ReadMode(bits);
        ReadTones(mapping, length);
        Count = lengthBefore == 0 ? 0 : (lengthBefore + length) / 2;
        for (var c = 0; c < tones.Length; c++)
        {
            (length == longFade.Length ? longer : shorter).Transform(tones[c].AsSpan(0, length));
            if (Count > 0) Overlap(before[c].AsSpan(0, lengthBefore), tones[c].AsSpan(0, length), samples[c]);
        }
        (tones, before, lengthBefore) = (before, tones, length);
        return true;
    }

    /// <summary>Goes to the block that completes a sample, and returns the first sample that it completes.</summary>
    public int Seek(int sample)
    {
        var (start, last) = (0, 0);
        for (next = Heads; next < packets.Count; next++)
        {
            packets.Open(next, bits);
            var length = head.ReadMode(bits).Length;
            var count = last == 0 ? 0 : (last + length) / 2;
            if (start + count > sample) break;
            (start, last) = (start + count, length);
        }
        (next, lengthBefore) = (Math.Max(Heads, next - 1), 0);
        Next();
        return start;
    }

    void ReadTones(VorbisHead.Mapping mapping, int length)
    {
        for (var c = 0; c < tones.Length; c++)
        {
            tones[c].AsSpan(0, length).Clear();
            silent[c] = !mapping.Floor.Read(bits, outlines[c].AsSpan(0, length));
            if (silent[c]) outlines[c].AsSpan(0, length).Clear();
        }
        foreach (var (size, turn) in mapping.Pairs) silent[size] = silent[turn] = silent[size] && silent[turn];
        mapping.Residue.Read(bits, tones, silent, length, mixed);
        for (var p = mapping.Pairs.Length - 1; p >= 0; p--) Part(tones[mapping.Pairs[p].Size].AsSpan(0, length), tones[mapping.Pairs[p].Turn]);
        for (var c = 0; c < tones.Length; c++)
            for (var i = 0; i < length; i++) tones[c][i] *= outlines[c][i];
    }

    /// <summary>Two channels are kept as the larger value and the difference.</summary>
    static void Part(Span<float> sizes, Span<float> turns)
    {
        for (var i = 0; i < sizes.Length; i++)
        {
            var (size, turn) = (sizes[i], turns[i]);
            var other = (size > 0) == (turn > 0) ? size - turn : size + turn;
            (sizes[i], turns[i]) = turn > 0 ? (size, other) : (other, size);
        }
    }

    /// <summary>Of each block only one half of its samples is worked out; the others mirror them.</summary>
    void Overlap(ReadOnlySpan<float> old, ReadOnlySpan<float> young, Span<float> target)
    {
        var fade = old.Length < young.Length ? Fade(old.Length) : Fade(young.Length);
        var late = (old.Length - young.Length) / 2;
        var begin = Math.Max(0, late);
        for (var i = 0; i < begin; i++) target[i] = Fall(old, i);
        for (var i = 0; i < fade.Length; i++) target[begin + i] = Fall(old, begin + i) * fade[^(i + 1)] + Rise(young, begin + i - late) * fade[i];
        for (var i = begin + fade.Length; i < Count; i++) target[i] = Rise(young, i - late);
    }

    float[] Fade(int length) => length == longFade.Length ? longFade : shortFade;

    static float Rise(ReadOnlySpan<float> block, int i)
    {
        var half = block.Length / 2;
        return i < half ? block[half + i] : -block[3 * half - 1 - i];
    }

    static float Fall(ReadOnlySpan<float> block, int i)
    {
        var half = block.Length / 2;
        return -block[i < half ? half - 1 - i : i - half];
    }

    static float[] FadeOf(int length) =>
        [.. Enumerable.Range(0, length).Select(i => (float)Math.Sin(Math.PI / 2 * Math.Pow(Math.Sin((i + 0.5) / length * Math.PI / 2), 2)))];
}
