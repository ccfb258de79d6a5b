/*
 * Turns the setup packet of a Vorbis stream into the modes by which its sound packets are decoded.
 * The constructor reads codebooks, floors, residues, mappings and modes in just this order:
 * nothing else marks where each begins, and later ones point to earlier ones by index. ReadMode
 * then opens each block and leaves the reader where the floors start.
 */
using System.Numerics;

namespace Playhouse.Engine.Sound;

/// <summary>What the head of a file tells about its blocks.</summary>
sealed class VorbisHead
{
    public sealed record Mapping((int Size, int Turn)[] Pairs, Floor Floor, Residue Residue);

    sealed record Mode(bool IsLong, Mapping Mapping);

    readonly (int Short, int Long) lengths;
    readonly Mode[] modes;

    /// <param name="lengths">Tones of short and of long blocks.</param>
    public VorbisHead(BitReader bits, int channels, (int Short, int Long) lengths)
    {
        this.lengths = lengths;
        // The packet's type and the six letters "vorbis", a byte each.
        bits.Skip(7 * 8);
        Codebook[] books = [.. Several(bits, 8, () => new Codebook(bits))];
        // Time transforms, without use in Vorbis I; read only to get past them.
        _ = Several(bits, 6, () => bits.Read(16));
        var floors = Several(bits, 6, () => new Floor(bits, books));
        var residues = Several(bits, 6, () => new Residue(bits, books));
        var mappings = Several(bits, 6, () => ReadMapping(bits, channels, floors, residues));
        modes = Several(bits, 6, () =>
        {
            var isLong = bits.ReadFlag();
            bits.Skip(32);
            return new Mode(isLong, mappings[bits.Read(8)]);
        });
        if (bits.IsOver) throw new InvalidDataException("the head is cut off");
    }

    /// <summary>Reads how a block begins.</summary>
    public (int Length, Mapping Mapping) ReadMode(BitReader bits)
    {
        bits.Skip(1);
        // Three modes take SizeOf(2) = 2 bits; a single one takes none and is index 0.
        var (isLong, mapping) = modes[bits.Read(SizeOf(modes.Length - 1))];
        if (isLong) bits.Skip(2); // the neighbours' lengths, which they tell themselves
        return (isLong ? lengths.Long : lengths.Short, mapping);
    }

    static Mapping ReadMapping(BitReader bits, int channels, Floor[] floors, Residue[] residues)
    {
        bits.Skip(16);
        if (bits.ReadFlag()) throw new InvalidDataException("channels of several kinds");
        var size = SizeOf(channels - 1);
        (int, int)[] pairs = bits.ReadFlag() ? Several(bits, 8, () => (bits.Read(size), bits.Read(size))) : [];
        bits.Skip(2 + 8);
        return new(pairs, floors[bits.Read(8)], residues[bits.Read(8)]);
    }

    /// <summary>
    /// The stream holds the count less one, so a stored 0 still gives one entry.
    /// </summary>
    static T[] Several<T>(BitReader bits, int size, Func<T> read)
    {
        var all = new T[bits.Read(size) + 1];
        for (var i = 0; i < all.Length; i++) all[i] = read();
        return all;
    }

    /// <summary>
    /// Bits needed to write the number: 5 gives 32 - 29 = 3, and 0 gives 0.
    /// </summary>
    static int SizeOf(int number) => 32 - BitOperations.LeadingZeroCount((uint)number);
}
