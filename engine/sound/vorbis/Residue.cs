/*
 * Decodes the detail of a block's tones by adding rows from codebooks onto them. The constructor
 * reads how the tones are cut into parts and which books each class of part uses in each pass. For
 * a block, the public Read either decodes every channel on its own or all of them as one
 * interleaved row, which it then deals out. The private Read goes through passes and parts, with
 * Choose unpacking the classes and Add the values.
 */
namespace Playhouse.Engine.Sound;

/// <summary>The fine parts of a block's tones, added up in several passes.</summary>
sealed class Residue
{
    const int Passes = 8;

    readonly int kind, begin, end, size;
    readonly Codebook chooser;
    readonly Codebook?[][] books;

    public Residue(BitReader bits, Codebook[] all)
    {
        kind = bits.Read(16);
        if (kind is not (1 or 2)) throw new InvalidDataException($"tones of kind {kind}");
        (begin, end, size) = (bits.Read(24), bits.Read(24), bits.Read(24) + 1);
        var count = bits.Read(6) + 1;
        chooser = all[bits.Read(8)];
        // One bit for each pass: 5 means books for passes 0 and 2. All these masks come before the
        // first book number, so they are read to the end here.
        int[] passes = [.. Enumerable.Range(0, count).Select(_ => bits.Read(3) | (bits.ReadFlag() ? bits.Read(5) << 3 : 0))];
        books = [.. passes.Select(used => Enumerable.Range(0, Passes).Select(pass => (used >> pass & 1) == 1 ? all[bits.Read(8)] : null).ToArray())];
    }

    /// <param name="channels">Their tones, which are 0 before.</param>
    /// <param name="length">Tones of a channel.</param>
    /// <param name="mixed">Room for the tones of all channels.</param>
    public void Read(BitReader bits, float[][] channels, ReadOnlySpan<bool> silent, int length, float[] mixed)
    {
        if (!silent.Contains(false)) return;
        if (kind == 1 || channels.Length == 1)
        {
            Read(bits, channels, silent, length);
            return;
        }
        mixed.AsSpan(0, length * channels.Length).Clear();
        // Interleaved channels share their codes, so a silent one among them is decoded as well.
        Read(bits, [mixed], [false], length * channels.Length);
        for (var c = 0; c < channels.Length; c++)
            for (int i = 0, from = c; i < length; i++, from += channels.Length) channels[c][i] = mixed[from];
    }

    void Read(BitReader bits, ReadOnlySpan<float[]> rows, ReadOnlySpan<bool> silent, int length)
    {
        // Blocks may be shorter than the range that was set up; what lies beyond their length has
        // no codes.
        var parts = Math.Max(0, Math.Min(end, length) - begin) / size;
        // Each row has room to spare, because a code fills several choices at once and the last
        // may reach beyond the parts.
        Span<byte> choices = stackalloc byte[rows.Length * (parts + chooser.Dimensions)];
        for (var pass = 0; pass < Passes; pass++)
            for (var part = 0; part < parts; part++)
            {
                // Classes are read only in the first pass, in between its values, and serve the
                // later passes too.
                if (pass == 0 && part % chooser.Dimensions == 0)
                    for (var r = 0; r < rows.Length; r++)
                        if (!silent[r]) Choose(chooser.Next(bits), choices.Slice(r * (parts + chooser.Dimensions) + part, chooser.Dimensions));
                for (var r = 0; r < rows.Length; r++)
                    if (!silent[r] && books[choices[r * (parts + chooser.Dimensions) + part]][pass] is { } book)
                        Add(bits, book, rows[r].AsSpan(begin + part * size, size));
                // What was added before the packet ran out stays.
                if (bits.IsOver) return;
            }
    }

    void Choose(int number, Span<byte> choices)
    {
        // The number's digits are the classes, the last one lowest: with 3 classes and 4 choices,
        // 47 gives 1, 2, 0, 2.
        for (var i = choices.Length - 1; i >= 0; i--, number /= books.Length) choices[i] = (byte)(number % books.Length);
    }

    static void Add(BitReader bits, Codebook book, Span<float> tones)
    {
        // One code covers as many tones as the book has dimensions: a part of 32 with 4 dimensions
        // takes 8 codes.
        for (var at = 0; at < tones.Length; at += book.Dimensions)
        {
            var row = book.Rows.AsSpan(book.Next(bits) * book.Dimensions, book.Dimensions);
            for (var i = 0; i < row.Length; i++) tones[at + i] += row[i];
        }
    }
}
