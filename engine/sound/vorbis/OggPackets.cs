/*
 * Strips the page headers from an Ogg file by moving the packets' bytes to the front of the same
 * array, and notes where each packet ends. The constructor does all of this, so whoever needs a
 * page header must read it before; afterwards packets are found by number, as spans or through a
 * BitReader.
 */
namespace Playhouse.Engine.Sound;

/// <summary>
/// The packets of an Ogg file with a single stream, moved together within its bytes. Behind a damaged page the next one is sought.
/// </summary>
sealed class OggPackets
{
    const int CountAt = 26, FullPart = 255;

    readonly byte[] data;
    readonly int[] ends;

    public OggPackets(byte[] data)
    {
        this.data = data;
        var found = new List<int>();
        for (int page = 0, end = 0, skipped; (skipped = data.AsSpan(page).IndexOf("OggS"u8)) >= 0 && page + skipped + CountAt < data.Length;)
        {
            page += skipped + CountAt + 1;
            // A copy, because the moved bytes may overwrite this table.
            var parts = data.AsSpan(page, Math.Min(data[page - 1], data.Length - page)).ToArray();
            if (page + parts.Length + parts.Sum(static part => part) > data.Length) continue;
            page += parts.Length;
            foreach (var part in parts)
            {
                // The end never overtakes the page, so no unread byte is lost.
                data.AsSpan(page, part).CopyTo(data.AsSpan(end));
                page += part;
                end += part;
                // A full part means that the packet goes on, even on the next page: 510 bytes are
                // 255, 255, 0.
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
