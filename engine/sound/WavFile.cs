/*
 * Walks the chunks of a WAV file once, in the constructor, and then hands out its data chunk as
 * 16-bit values. The constructor keeps a view of the bytes and how they are laid out; Decode
 * converts from where next stands and moves it on, and Seek sets it anew.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;

namespace Playhouse.Engine.Sound;

sealed class WavFile : SoundFile
{
    const int Extensible = 0xFFFE, Fractions = 3;

    readonly ReadOnlyMemory<byte> body;
    readonly int format, bytes;
    /// <summary>
    /// Counts single values, not samples: with 2 channels, Seek(100) makes it 200.
    /// </summary>
    int next;

    public WavFile(byte[] data)
    {
        for (var at = 12; at + 8 <= data.Length;)
        {
            var size = BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(at + 4));
            // A size that is negative or runs past the end is cut, so a file that breaks off still
            // gives what is there.
            var chunk = data.AsMemory(at + 8, Math.Clamp(size, 0, data.Length - at - 8));
            if (data.AsSpan(at).StartsWith("fmt "u8))
            {
                var head = chunk.Span;
                format = BinaryPrimitives.ReadUInt16LittleEndian(head);
                if (format == Extensible) format = BinaryPrimitives.ReadUInt16LittleEndian(head[24..]);
                Channels = BinaryPrimitives.ReadUInt16LittleEndian(head[2..]);
                Frequency = BinaryPrimitives.ReadInt32LittleEndian(head[4..]);
                bytes = BinaryPrimitives.ReadUInt16LittleEndian(head[14..]) / 8;
            }
            else if (data.AsSpan(at).StartsWith("data"u8))
            {
                body = chunk;
                break;
            }
            // Chunks begin at even offsets: one of 5 bytes takes 8 + 5 + 1.
            at += 8 + chunk.Length + chunk.Length % 2;
        }
        if (bytes is < 1 or > 4 || format is not (1 or Fractions)) throw new InvalidDataException($"WAV format {format} with {bytes * 8} bits");
        Samples = body.Length / bytes / Math.Max(1, Channels);
        Check();
    }

    public override int Decode(Span<short> target)
    {
        var source = body.Span[(next * bytes)..];
        var count = Math.Min(target.Length, source.Length / bytes);
        for (var i = 0; i < count; i++)
        {
            var sample = source.Slice(i * bytes, bytes);
            // A single byte has its middle at 128, so 0 becomes -32768 and 255 becomes 32512. Of
            // longer whole numbers the last two bytes are the highest, and the rest is dropped.
            target[i] = format == Fractions ? Whole(MemoryMarshal.Read<float>(sample))
                : bytes == 1 ? (short)(sample[0] - 128 << 8)
                : BinaryPrimitives.ReadInt16LittleEndian(sample[^2..]);
        }
        next += count;
        return count / Channels;
    }

    public override void Seek(int sample) => next = sample * Channels;
}
