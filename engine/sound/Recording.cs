/*
 * Collects interleaved stereo as 16-bit samples in a buffer of fixed size, and writes what has
 * come so far behind a WAV header. Add and Save belong to one thread at a time, while IsFull may
 * be asked from another.
 */
using System.Runtime.InteropServices;
using System.Text;

namespace Playhouse.Engine.Sound;

/// <summary>Some seconds of the mix, kept until they are written as a WAV file.</summary>
sealed class Recording(string path, float seconds)
{
    const int FrameBytes = 4;

    /// <summary>
    /// Two shorts a frame: 2 seconds at 48 kHz take 192000.
    /// </summary>
    readonly short[] samples = new short[(int)(seconds * Mixer.Frequency) * 2];
    int count;

    public bool IsFull => Volatile.Read(ref count) == samples.Length;

    public void Add(ReadOnlySpan<float> frames)
    {
        var at = count;
        // What no longer fits is dropped.
        for (var i = 0; i < frames.Length && at < samples.Length; i++) samples[at++] = (short)MathF.Round(frames[i] * short.MaxValue);
        // Published after the samples, so whoever sees the new count sees them too.
        Volatile.Write(ref count, at);
    }

    public void Save()
    {
        using var file = new BinaryWriter(File.Create(path), Encoding.ASCII);
        var body = MemoryMarshal.AsBytes(samples.AsSpan(0, count));
        file.Write("RIFF"u8);
        // Bytes after this field: 4 for WAVE, 24 for the format chunk, 8 for the data chunk's
        // head, then the samples.
        file.Write(36 + body.Length);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Mixer.Frequency);
        file.Write(Mixer.Frequency * FrameBytes);
        file.Write((short)FrameBytes);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(body.Length);
        file.Write(body);
    }
}
