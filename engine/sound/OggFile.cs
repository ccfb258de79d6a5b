/*
 * Measures a Vorbis file from its raw bytes when it is made, without decoding it. NVorbis does the
 * decoding, through a reader that the first Decode creates and later calls move forward.
 */
using System.Buffers.Binary;
using NVorbis;

namespace Playhouse.Engine.Sound;

sealed class OggFile : SoundFile
{
    const int IdentificationStart = 28;

    readonly byte[] data;
    readonly float[] part;
    VorbisReader? reader;

    /// <summary>Reads the identification packet, and the count of samples that the last page carries.</summary>
    public OggFile(byte[] data)
    {
        this.data = data;
        var packet = data.AsSpan(IdentificationStart);
        if (!packet.StartsWith("\u0001vorbis"u8)) throw new InvalidDataException("no Vorbis stream");
        Channels = packet[11];
        Frequency = BinaryPrimitives.ReadInt32LittleEndian(packet[12..]);
        var lastPage = data.AsSpan().LastIndexOf("OggS"u8);
        // Clamping keeps the cast from wrapping: a negative count becomes -1 and a huge one
        // int.MaxValue, and Check refuses both.
        Samples = (int)Math.Clamp(BinaryPrimitives.ReadInt64LittleEndian(data.AsSpan(lastPage + 6)), -1, int.MaxValue);
        Check();
        part = new float[4096 * Channels];
    }

    public override int Decode(short[] target, int done)
    {
        // The reader keeps its own place, so done must be what the last call returned. It only
        // sets where target is filled: stereo with 4096 done goes on at 8192.
        reader ??= new(new MemoryStream(data));
        var at = done * Channels;
        var count = Math.Min(reader.ReadSamples(part, 0, part.Length), target.Length - at);
        for (var i = 0; i < count; i++) target[at + i] = Whole(part[i]);
        // At the end of the stream this returns Samples, even if fewer came, so that a caller
        // counting up to Samples stops.
        return count == 0 ? Samples : done + count / Channels;
    }
}
