using System.Buffers.Binary;
using System.Numerics;

namespace Playhouse.Engine.Sound;

/// <summary>Turns codes of different lengths into numbers, and those into short rows of values.</summary>
sealed class Codebook
{
    /// <summary>Codes up to this length, nearly all that come, are found at once.</summary>
    const int FastBits = 9;

    const int LengthBits = 6, Sync = 0x564342, MostDimensions = 64, MostNumbers = 1 << 16;

    /// <summary>Values in a row.</summary>
    public readonly int Dimensions;

    /// <summary>The rows of all numbers; empty in a book of mere numbers.</summary>
    public readonly float[] Rows = [];

    // A hit is a number and the length of its code.
    readonly int[] fast = new int[1 << FastBits];
    readonly uint[] longCodes;
    readonly int[] longHits;

    public Codebook(BitReader bits)
    {
        var sync = bits.Read(24);
        Dimensions = bits.Read(16);
        var count = bits.Read(24);
        if (sync != Sync || Dimensions is < 1 or > MostDimensions || count > MostNumbers) throw new InvalidDataException("a codebook is damaged");
        var lengths = ReadLengths(bits, count);
        (longCodes, longHits) = GiveCodes(lengths);
        var kind = bits.Read(4);
        if (kind > 0) Rows = ReadRows(bits, lengths.Length, isGrid: kind == 1);
    }

    public int Next(BitReader bits)
    {
        var ahead = bits.Peek();
        var hit = fast[ahead & (1 << FastBits) - 1];
        if (hit == 0) hit = FindLong(ahead);
        bits.Skip(hit & (1 << LengthBits) - 1);
        return hit >> LengthBits;
    }

    static int[] ReadLengths(BitReader bits, int count)
    {
        var lengths = new int[count];
        if (bits.ReadFlag())
        {
            var length = bits.Read(5) + 1;
            for (var i = 0; i < lengths.Length; length++)
            {
                var same = bits.Read(32 - BitOperations.LeadingZeroCount((uint)(lengths.Length - i)));
                lengths.AsSpan(i, same).Fill(length);
                i += same;
                if (bits.IsOver) throw new InvalidDataException("a codebook is cut off");
            }
            return lengths;
        }
        var hasGaps = bits.ReadFlag();
        for (var i = 0; i < lengths.Length; i++)
            if (!hasGaps || bits.ReadFlag()) lengths[i] = bits.Read(5) + 1;
        return lengths;
    }

    /// <summary>Each number in turn gets the lowest code of its length that is still free. Codes lie at the top of 32 bits.</summary>
    (uint[], int[]) GiveCodes(int[] lengths)
    {
        const long None = -1;
        var free = new long[33];
        free.AsSpan(1).Fill(None);
        var longOnes = new SortedList<uint, int>();
        for (var number = 0; number < lengths.Length; number++)
        {
            var length = lengths[number];
            if (length == 0) continue;
            var from = length;
            while (free[from] == None) from--;
            var code = free[from];
            free[from] = None;
            for (var l = from + 1; l <= length; l++) free[l] = code + (1L << 32 - l);
            var hit = number << LengthBits | length;
            if (length > FastBits) longOnes.Add((uint)code, hit);
            else
                for (var i = Reversed((uint)code); i < fast.Length; i += 1U << length) fast[i] = hit;
        }
        return ([.. longOnes.Keys], [.. longOnes.Values]);
    }

    int FindLong(uint ahead)
    {
        var at = Array.BinarySearch(longCodes, Reversed(ahead));
        return longHits[at >= 0 ? at : ~at - 1];
    }

    /// <summary>A grid names the steps of one dimension, and every number is a point in it.</summary>
    float[] ReadRows(BitReader bits, int count, bool isGrid)
    {
        var (lowest, step) = (Fraction(bits), Fraction(bits));
        var size = bits.Read(4) + 1;
        var addsUp = bits.ReadFlag();
        var steps = isGrid ? (int)Math.Floor(Math.Pow(count, 1.0 / Dimensions) + 1e-9) : count * Dimensions;
        var values = new float[steps];
        for (var i = 0; i < steps; i++) values[i] = bits.Read(size) * step + lowest;
        var rows = new float[count * Dimensions];
        for (var number = 0; number < count; number++)
        {
            var sum = 0f;
            for (int i = 0, rest = number; i < Dimensions; i++, rest /= steps)
            {
                var at = number * Dimensions + i;
                rows[at] = values[isGrid ? rest % steps : at] + sum;
                if (addsUp) sum = rows[at];
            }
        }
        return rows;
    }

    static float Fraction(BitReader bits)
    {
        var value = (uint)bits.Read(32);
        var size = Math.ScaleB(value & 0x1FFFFF, (int)(value >> 21 & 0x3FF) - 788);
        return (float)(value >> 31 == 1 ? -size : size);
    }

    static uint Reversed(uint value)
    {
        value = value >> 1 & 0x55555555 | (value & 0x55555555) << 1;
        value = value >> 2 & 0x33333333 | (value & 0x33333333) << 2;
        value = value >> 4 & 0x0F0F0F0F | (value & 0x0F0F0F0F) << 4;
        return BinaryPrimitives.ReverseEndianness(value);
    }
}
