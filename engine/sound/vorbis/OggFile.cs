using System.Buffers.Binary;

namespace Playhouse.Engine.Sound;

/// <summary>A Vorbis stream in an Ogg file. The bytes are moved about when it is decoded.</summary>
sealed class OggFile : SoundFile
{
    const int IdentificationStart = 28;

    readonly byte[] data;
    VorbisBlocks? blocks;

    /// <summary>Samples of the last block that were given out already.</summary>
    int given;

    /// <summary>Reads the identification packet, and the count of samples that the last page carries.</summary>
    public OggFile(byte[] data)
    {
        this.data = data;
        var packet = data.AsSpan(IdentificationStart);
        if (!packet.StartsWith("\u0001vorbis"u8)) throw new InvalidDataException("no Vorbis stream");
        Channels = packet[11];
        Frequency = BinaryPrimitives.ReadInt32LittleEndian(packet[12..]);
        var lastPage = data.AsSpan().LastIndexOf("OggS"u8);
        Samples = (int)Math.Clamp(BinaryPrimitives.ReadInt64LittleEndian(data.AsSpan(lastPage + 6)), -1, int.MaxValue);
        Check();
    }

    public override int Decode(Span<short> target)
    {
        blocks ??= new(data, Channels);
        var wanted = target.Length / Channels;
        for (var done = 0; ;)
        {
            var count = Math.Min(wanted - done, blocks.Count - given);
            for (var c = 0; c < Channels; c++)
            {
                var samples = blocks.Samples(c).Slice(given, count);
                for (int i = 0, to = done * Channels + c; i < count; i++, to += Channels) target[to] = Whole(samples[i]);
            }
            (done, given) = (done + count, given + count);
            if (done == wanted || !blocks.Next()) return done;
            given = 0;
        }
    }

    public override void Seek(int sample)
    {
        blocks ??= new(data, Channels);
        var start = blocks.Seek(sample);
        blocks.Next();
        given = Math.Min(blocks.Count, sample - start);
    }
}
