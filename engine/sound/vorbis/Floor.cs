/*
 * Turns a few coded heights per block into a curve of loudness factors, one for each tone. The
 * constructor reads the layout that all blocks share: where the points lie, their neighbours and
 * the codebooks for their heights. Read then takes one block's heights from its packet, and Draw
 * makes them absolute and joins them with lines. Nothing is kept from one block to the next, but
 * the bits must be read in exactly this order.
 */
using System.Numerics;

namespace Playhouse.Engine.Sound;

/// <summary>The outline of a block's tones: straight lines from point to point, in steps of half a decibel.</summary>
sealed class Floor
{
    sealed record Group(int Points, int Bits, Codebook? Chooser, Codebook?[] Books);

    /// <summary>
    /// Entry 255 is 1, and each one below is about 0.55 decibels quieter.
    /// </summary>
    static readonly float[] loudness = [.. Enumerable.Range(0, 256).Select(static i => (float)Math.Pow(10, (i - 255) * 0.02734375))];
    /// <summary>
    /// Heights for each step: the highest one times its step stays within the loudness table, as 85
    /// * 3 = 255.
    /// </summary>
    static readonly int[] ranges = [256, 128, 86, 64];

    readonly Group[] groups;
    readonly int step, range;

    /// <summary>Where the points lie, and for each the nearest before it in the file on both sides.</summary>
    readonly int[] places, lower, higher;

    /// <summary>The points from left to right.</summary>
    readonly int[] order;

    public Floor(BitReader bits, Codebook[] books)
    {
        if (bits.Read(16) != 1) throw new InvalidDataException("a kind of outline that nobody writes any more");
        int[] kinds = [.. Enumerable.Range(0, bits.Read(5)).Select(_ => bits.Read(4))];
        // Kinds are numbered from 0, and groups of the same kind share one description. The -1
        // makes this empty when there are no groups.
        Group[] made = [.. Enumerable.Range(0, kinds.Append(-1).Max() + 1).Select(_ => ReadGroup(bits, books))];
        groups = [.. kinds.Select(kind => made[kind])];
        step = bits.Read(2) + 1;
        range = ranges[step - 1];
        var size = bits.Read(4);
        places = [0, 1 << size, .. Enumerable.Range(0, groups.Sum(static group => group.Points)).Select(_ => bits.Read(size))];
        order = [.. Enumerable.Range(0, places.Length).OrderBy(i => places[i])];
        // With places 0, 128, 64, 32 the last point has point 0 as its lower neighbour and point 2
        // as its higher one. The first two points have no use for theirs.
        lower = [.. places.Select((place, i) => Enumerable.Range(0, i).Where(j => places[j] < place).DefaultIfEmpty().MaxBy(j => places[j]))];
        higher = [.. places.Select((place, i) => Enumerable.Range(0, i).Where(j => places[j] > place).DefaultIfEmpty().MinBy(j => places[j]))];
    }

    /// <summary>Draws the outline of a block; false when the channel is silent.</summary>
    public bool Read(BitReader bits, Span<float> outline)
    {
        if (!bits.ReadFlag()) return false;
        Span<int> heights = stackalloc int[places.Length];
        var size = 32 - BitOperations.LeadingZeroCount((uint)range - 1);
        (heights[0], heights[1]) = (bits.Read(size), bits.Read(size));
        var at = 2;
        foreach (var group in groups)
        {
            // One code picks the books for all points of the group, lowest bits first: with 2 bits
            // each, 6 means book 2, then book 1.
            var choice = group.Chooser?.Next(bits) ?? 0;
            for (var i = 0; i < group.Points; i++, choice >>= group.Bits)
                heights[at++] = group.Books[choice & (1 << group.Bits) - 1]?.Next(bits) ?? 0;
        }
        // A packet that ends too early counts as silence, and the outline stays untouched.
        if (bits.IsOver) return false;
        Draw(heights, outline);
        return true;
    }

    static Group ReadGroup(BitReader bits, Codebook[] books)
    {
        var (points, size) = (bits.Read(3) + 1, bits.Read(2));
        var chooser = size > 0 ? books[bits.Read(8)] : null;
        // Books are stored one higher, as 0 stands for none; a point without a book gets distance
        // 0.
        return new(points, size, chooser, [.. Enumerable.Range(0, 1 << size).Select(_ => bits.Read(8) is > 0 and var book ? books[book - 1] : null)]);
    }

    /// <summary>A height is told as its distance from the line between its neighbours. Points without any are left out.</summary>
    void Draw(Span<int> heights, Span<float> outline)
    {
        Span<bool> counts = stackalloc bool[places.Length];
        counts[0] = counts[1] = true;
        // Neighbours come earlier in the file, so their heights are final by now.
        for (var i = 2; i < places.Length; i++)
        {
            var (left, right, distance) = (lower[i], higher[i], heights[i]);
            var line = Between(places[left], heights[left], places[right], heights[right], places[i]);
            // Even a point that is left out needs its height on the line, since later points may
            // measure from it.
            heights[i] = line;
            if (distance == 0) continue;
            counts[left] = counts[right] = counts[i] = true;
            heights[i] += Signed(distance, line, range - line);
        }
        var (x, y) = (0, heights[0] * step);
        foreach (var i in order.AsSpan(1))
        {
            if (!counts[i]) continue;
            DrawLine(outline, x, y, places[i], heights[i] * step);
            (x, y) = (places[i], heights[i] * step);
        }
        if (x < outline.Length) outline[x..].Fill(loudness[y]);
    }

    /// <summary>Small numbers go up and down in turn, larger ones to the side that has more room.</summary>
    static int Signed(int distance, int below, int above)
    {
        // With 10 below and 246 above, 18 gives 9 and 19 gives -10; from 20 on only the way up is
        // left, so 20 gives 10 and 21 gives 11.
        if (distance >= 2 * Math.Min(below, above)) return above > below ? distance - below : above - distance - 1;
        return distance % 2 == 1 ? -(distance + 1) / 2 : distance / 2;
    }

    /// <summary>
    /// The division comes before the sign, so it rounds towards y0: a quarter of the way from 10 to
    /// 5 is 9, not 8.
    /// </summary>
    static int Between(int x0, int y0, int x1, int y1, int x) => y0 + Math.Sign(y1 - y0) * (Math.Abs(y1 - y0) * (x - x0) / (x1 - x0));

    /// <summary>
    /// Whole numbers only, with the remainder carried along: from (0, 0) to (4, 6) it draws 0, 1,
    /// 3, 4. The end point is left to the next line.
    /// </summary>
    static void DrawLine(Span<float> outline, int x0, int y0, int x1, int y1)
    {
        var (width, height, sign) = (x1 - x0, Math.Abs(y1 - y0), Math.Sign(y1 - y0));
        var (whole, rest, error, y) = (height / width * sign, height % width, 0, y0);
        for (var x = x0; x < Math.Min(x1, outline.Length); x++)
        {
            outline[x] = loudness[y];
            y += whole;
            error += rest;
            if (error < width) continue;
            error -= width;
            y += sign;
        }
    }
}
