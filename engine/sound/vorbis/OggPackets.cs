namespace Playhouse.Engine.Sound;

/// <summary>The packets of an Ogg file with a single stream. They are moved together within its bytes.</summary>
sealed class OggPackets
{
    const int CountAt = 26, FullPart = 255;

    readonly byte[] data;
    readonly int[] ends;

    public OggPackets(byte[] data)
    {
        this.data = data;
        var found = new List<int>();
        var end = 0;
        for (var page = 0; page + CountAt < data.Length && data.AsSpan(page).StartsWith("OggS"u8);)
        {
            var parts = data.AsSpan(page + CountAt + 1, data[page + CountAt]).ToArray();
            page += CountAt + 1 + parts.Length;
            foreach (var part in parts)
            {
                data.AsSpan(page, part).CopyTo(data.AsSpan(end));
                page += part;
                end += part;
                if (part < FullPart) found.Add(end);
            }
        }
        ends = [.. found];
    }

    public int Count => ends.Length;

    public ReadOnlySpan<byte> this[int packet] => data.AsSpan(StartOf(packet), ends[packet] - StartOf(packet));

    public BitReader Reader() => new(data);

    public void Open(int packet, BitReader bits) => bits.Open(StartOf(packet), ends[packet] - StartOf(packet));

    int StartOf(int packet) => packet == 0 ? 0 : ends[packet - 1];
}
