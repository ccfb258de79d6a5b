using System.Drawing;
using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Playhouse.Game.Hub.Painting;

/// <summary>The sheet that lies on the table: its paint, its lines, and what brush and bucket do to it. Points are its pixels from the top left.</summary>
public sealed class Paper
{
    public const int Width = 1320, Height = 990, Pixels = Width * Height;

    /// <summary>The bucket stops where a line is quite dark, and paints on below its soft edge.</summary>
    const byte Wall = 255;

    /// <summary>How far from a line that was hit the bucket looks for a place to pour.</summary>
    const int Slip = 10;

    static readonly Rectangle whole = new(0, 0, Width, Height);

    readonly Stack<int> seeds = new(4096);

    public Dab[] Dabs { get; private set; } = [];
    public byte[] Ink { get; } = new byte[Pixels];

    public bool IsBare => !MemoryMarshal.Cast<Dab, ushort>(Dabs.AsSpan()).ContainsAnyExcept(Dab.Of(Palette.Paper).Bits);

    public void Take(Dab[] dabs, Outlines outlines)
    {
        Dabs = dabs;
        outlines.Unpack(Ink);
    }

    /// <summary>Paints a straight piece with round ends; returns what it may have changed.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Rectangle Line(Vector2 from, Vector2 to, float radius, int paint)
    {
        var (low, high) = (Vector2.Min(from, to) - new Vector2(radius + 1), Vector2.Max(from, to) + new Vector2(radius + 2));
        var area = Rectangle.Intersect(Rectangle.FromLTRB((int)low.X, (int)low.Y, (int)high.X, (int)high.Y), whole);
        var way = to - from;
        var step = way / Math.Max(way.LengthSquared(), 1e-6f);
        var (solid, soft) = ((radius - 0.5f) * (radius - 0.5f), (radius + 0.5f) * (radius + 0.5f));
        for (var y = area.Top; y < area.Bottom; y++)
        {
            var row = Dabs.AsSpan(y * Width, Width);
            for (var x = area.Left; x < area.Right; x++)
            {
                var point = new Vector2(x + 0.5f, y + 0.5f) - from;
                var away = Vector2.DistanceSquared(point, way * Math.Clamp(Vector2.Dot(point, step), 0, 1));
                if (away <= solid) row[x] = Dab.Of(paint);
                else if (away < soft) row[x] = row[x].Painted(paint, (int)((radius + 0.5f - MathF.Sqrt(away)) * Dab.Full));
            }
        }
        return area;
    }

    /// <summary>Where the bucket would pour when it is tipped at a point: there, or just beside a line. Null when that would change nothing.</summary>
    public Point? PlaceToPour(Vector2 at, int paint)
    {
        for (var reach = 0; reach <= Slip; reach++)
            for (var way = 0; way < 8; way++)
            {
                var (sin, cos) = MathF.SinCos(way * MathF.Tau / 8);
                var place = new Point((int)(at.X + cos * reach), (int)(at.Y + sin * reach));
                if (!whole.Contains(place) || Ink[place.Y * Width + place.X] > 0) continue;
                return Dabs[place.Y * Width + place.X].Main == paint ? null : place;
            }
        return null;
    }

    /// <summary>Gives the patch of one paint around a place another paint, up to lines and other paints; returns the patch's bounds.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public Rectangle Fill(Point place, int paint)
    {
        var old = Dabs[place.Y * Width + place.X].Main;
        var bounds = new Rectangle(place, new(1, 1));
        if (old != paint) seeds.Push(place.Y * Width + place.X);
        while (seeds.TryPop(out var start))
        {
            if (!IsOpen(start, old)) continue;
            var row = start - start % Width;
            var end = OpenUntil(start, row + Width, old);
            while (start > row && IsOpen(start - 1, old)) start--;
            Replace(Dabs.AsSpan(start..end), old, paint);
            bounds = Rectangle.Union(bounds, new(start - row, row / Width, end - start, 1));
            if (row > 0) Sow(start - Width, end - Width, old);
            if (row + Width < Pixels) Sow(start + Width, end + Width, old);
        }
        return bounds;
    }

    /// <summary>Nearly all of a run is one plain paint, and that goes many pixels at a time.</summary>
    static void Replace(Span<Dab> run, int old, int paint)
    {
        var bits = MemoryMarshal.Cast<Dab, ushort>(run);
        var plain = Dab.Of(paint).Bits;
        bits.Replace(Dab.Of(old).Bits, plain);
        for (var x = 0; bits[x..].IndexOfAnyExcept(plain) is >= 0 and var next; x++)
        {
            x += next;
            run[x] = run[x].Replaced(old, paint);
        }
    }

    bool IsOpen(int pixel, int old) => Dabs[pixel].Has(old) && Ink[pixel] != Wall;

    /// <summary>One seed for every open run of a row.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Sow(int start, int end, int old)
    {
        while (start < end)
        {
            if (IsOpen(start, old))
            {
                seeds.Push(start);
                start = OpenUntil(start, end, old);
            }
            else start = Ink[start] == Wall ? start + 1 : AlikeUntil(start, end);
        }
    }

    int OpenUntil(int start, int end, int old)
    {
        if (Ink.AsSpan(start..end).IndexOf(Wall) is >= 0 and var wall) end = start + wall;
        while (start < end && Dabs[start].Has(old)) start = AlikeUntil(start, end);
        return start;
    }

    int AlikeUntil(int start, int end) =>
        MemoryMarshal.Cast<Dab, ushort>(Dabs.AsSpan(start..end)).IndexOfAnyExcept(Dabs[start].Bits) is >= 0 and var other ? start + other : end;
}
