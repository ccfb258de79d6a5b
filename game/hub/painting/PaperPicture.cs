/*
 * Keeps a texture in step with the sheet by turning the dab and the line darkness of a pixel into
 * one packed colour. A rectangle can be shown at once, or be handed to Spread, after which each
 * Update draws the next ring around a centre until the whole rectangle is covered. Both ways end
 * in the same row loop, which reads the paper as it is at that moment, so paint has to be on the
 * paper before its area is shown.
 */
using System.Drawing;
using System.Numerics;
using System.Runtime.CompilerServices;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Text;

namespace Playhouse.Game.Hub.Painting;

/// <summary>The picture of the paper, lines on top. Large changes spread in a circle, which also shares their work among some updates.</summary>
public sealed class PaperPicture(Paper paper)
{
    const float SpreadSpeed = 70; // pixels an update

    static readonly uint[] colors = [.. Palette.Colors.Select(static color => color.Packed)];
    static readonly uint ink = TextStyle.Ink.Packed;

    /// <summary>
    /// Empty means that no circle is under way; middle and radius count only while it is not.
    /// </summary>
    Rectangle spreadsOver;
    Vector2 middle;
    float radius;

    public Texture Texture { get; } = Texture.Plain(Palette.Colors[Palette.Paper], Paper.Width, Paper.Height);

    public bool IsSpreading => !spreadsOver.IsEmpty;

    public static uint ColorOf(Dab dab) => Mix(colors[dab.Under], colors[dab.Top], dab.Cover);

    public void Show(Rectangle area)
    {
        var pixels = Texture.Update(area.X, area.Y, area.Width, area.Height);
        for (var y = area.Top; y < area.Bottom; y++) Show(pixels, y, area.Left, area.Right);
    }

    /// <summary>Takes over what an earlier circle has not shown yet.</summary>
    public void Spread(Rectangle area, Vector2 from) =>
        (spreadsOver, middle, radius) = (IsSpreading ? Rectangle.Union(spreadsOver, area) : area, from, 0);

    public void Update()
    {
        if (!IsSpreading) return;
        var inner = radius;
        radius += SpreadSpeed;
        var reach = (int)radius + 1;
        var area = Rectangle.Intersect(spreadsOver, new((int)middle.X - reach, (int)middle.Y - reach, 2 * reach, 2 * reach));
        var pixels = Texture.Update(area.X, area.Y, area.Width, area.Height);
        for (var y = area.Top; y < area.Bottom; y++)
        {
            // Only the ring between the last radius and this one is drawn, as a run on either side
            // of the centre. Where a row misses the inner circle, inside is 0 and the runs meet at
            // x; a run that the clamping turns inside out draws nothing.
            var (x, outside, inside) = ((int)middle.X, HalfChord(radius, y), HalfChord(inner, y));
            Show(pixels, y, Math.Max(area.Left, x - outside), Math.Min(area.Right, x - inside));
            Show(pixels, y, Math.Max(area.Left, x + inside), Math.Min(area.Right, x + outside));
        }
        // The circle is done once it has passed the farthest corner, with 2 pixels to spare for
        // rounding. From the middle of a bare 1320 by 990 sheet that corner is 825 away, so the
        // twelfth update, at 840, is the last.
        var farthest = Vector2.Max(middle - new Vector2(spreadsOver.Left, spreadsOver.Top), new Vector2(spreadsOver.Right, spreadsOver.Bottom) - middle);
        if (radius > farthest.Length() + 2) spreadsOver = Rectangle.Empty;
    }

    static uint Mix(uint under, uint top, int cover)
    {
        const uint redAndBlue = 0x00FF00FF, green = 0x0000FF00, opaque = 0xFF000000;
        // The weights add up to 256, so that the shift by 8 can divide. The extra 1 from 128
        // upwards turns 255 into 256, which gives exactly the top colour; 0 gives exactly the
        // lower one.
        var (more, less) = ((uint)(cover + (cover >> 7)), (uint)(256 - cover - (cover >> 7)));
        var outer = ((top & redAndBlue) * more + (under & redAndBlue) * less) >> 8;
        var between = ((top & green) * more + (under & green) * less) >> 8;
        return (outer & redAndBlue) | (between & green) | opaque;
    }

    /// <summary>
    /// Rows above or below the circle would give a negative root, and count as 0 wide.
    /// </summary>
    int HalfChord(float of, int y) => (int)MathF.Sqrt(Math.Max(0, of * of - (y - middle.Y) * (y - middle.Y)));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Show(Span<uint> pixels, int y, int left, int right)
    {
        var (dabs, lines, paints) = (paper.Dabs, paper.Ink, colors);
        // Pixels are counted from the start of the sheet, in the texture's span as in the paper's
        // arrays, even when only a small area is updated.
        for (var pixel = y * Paper.Width + left; pixel < y * Paper.Width + right; pixel++)
        {
            var dab = dabs[pixel];
            var color = dab.Cover == 0 ? paints[dab.Under] : ColorOf(dab);
            pixels[pixel] = lines[pixel] == 0 ? color : Mix(color, ink, lines[pixel]);
        }
    }
}
