using System.Buffers.Binary;

namespace Playhouse.Engine.Sound;

/// <summary>Reads the bits of one packet after the other, the lowest first. Once a packet is over, only zeros come.</summary>
sealed class BitReader(byte[] data)
{
    long at, end;

    public bool IsOver => at > end;

    public void Open(int start, int length) => (at, end) = (start * 8L, (start + length) * 8L);

    /// <summary>The next 32 bits.</summary>
    public uint Peek()
    {
        if (at >= end) return 0;
        var bytes = data.AsSpan((int)(at >> 3));
        return (uint)((bytes.Length >= 8 ? BinaryPrimitives.ReadUInt64LittleEndian(bytes) : Last(bytes)) >> (int)(at & 7));
    }

    public void Skip(int bits) => at += bits;

    public int Read(int bits)
    {
        var value = (int)(Peek() & (uint)((1UL << bits) - 1));
        at += bits;
        return value;
    }

    public bool ReadFlag() => Read(1) == 1;

    static ulong Last(ReadOnlySpan<byte> bytes)
    {
        var value = 0UL;
        for (var i = 0; i < bytes.Length; i++) value |= (ulong)bytes[i] << 8 * i;
        return value;
    }
}
