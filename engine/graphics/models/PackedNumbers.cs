using System.Buffers.Binary;

namespace Playhouse.Engine.Graphics;

/// <summary>
/// Models of a published folder, which is sent around as a ZIP file: each number is stored as its difference from the one before, and the bytes
/// of each block are sorted by their place in the number (a delta filter), so that they zip to two thirds. <c>game/models.targets</c> packs them.
/// </summary>
static class PackedNumbers
{
    const uint Magic = 0x4B434150;
    const int HeaderSize = 8, BlockSize = 4096;

    /// <summary>How a block was packed: the bytes of a number, and those from one number to the next of its kind.</summary>
    static readonly (int Width, int Step)[] kinds = [(1, 2), (1, 4), (1, 12), (2, 2), (4, 8), (4, 12)];

    /// <summary>The file as it was; one that was never packed stays as it is.</summary>
    public static byte[] Unpack(byte[] data)
    {
        if (data.Length < HeaderSize || BinaryPrimitives.ReadUInt32LittleEndian(data) != Magic) return data;
        var made = new byte[BinaryPrimitives.ReadInt32LittleEndian(data.AsSpan(4))];
        var from = HeaderSize;
        for (var at = 0; at < made.Length; at += BlockSize)
        {
            var kind = data[from];
            var block = made.AsSpan(at, Math.Min(BlockSize, made.Length - at));
            var packed = data.AsSpan(from + 1, block.Length);
            packed.CopyTo(block);
            if (kind > 0) Unpack(packed, block, kinds[kind - 1].Width, kinds[kind - 1].Step);
            from += 1 + block.Length;
        }
        return made;
    }

    static void Unpack(ReadOnlySpan<byte> packed, Span<byte> block, int width, int step)
    {
        var rows = block.Length / step;
        for (var place = 0; place < step; place += width)
        {
            var number = 0u;
            for (var row = 0; row < rows; row++)
            {
                var change = 0u;
                for (var i = 0; i < width; i++) change |= (uint)packed[(place + i) * rows + row] << 8 * i;
                number += (change >> 1) ^ (uint)-(int)(change & 1);
                for (var i = 0; i < width; i++) block[row * step + place + i] = (byte)(number >> 8 * i);
            }
        }
    }
}
