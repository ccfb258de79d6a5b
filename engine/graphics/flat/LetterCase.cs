/*
 * Draws glyphs with Skia and keeps their places in the shared texture, so that later texts only
 * look them up. Get rounds outline and blur into a key and returns the kept letter while its
 * generation is still the atlas's. Otherwise Draw paints the glyph into the reused paper, has
 * pinpricks closed and hands the pixels to the atlas.
 */
using Playhouse.Engine.Text;
using SkiaSharp;

namespace Playhouse.Engine.Graphics;

/// <summary>The glyph cache: every letter that was drawn lately, white, in each size, thickness and softness that texts asked for.</summary>
sealed class LetterCase(Atlas atlas)
{
    readonly Dictionary<LetterKey, Letter> letters = [];
    readonly Holes holes = new();

    /// <summary>Large letters come in the middle of play: each would leave a quarter of a megabyte behind.</summary>
    uint[] paper = [];

    public Letter Get(Font font, ushort glyph, int size, float outline, float blur)
    {
        // Rounds to quarter pixels: an outline of 1.3 becomes 5 and is drawn as 1.25, so near
        // sizes share a letter.
        var key = new LetterKey(font.Number, glyph, (ushort)size, (ushort)(outline * 4 + 0.5f), (ushort)(blur * 4 + 0.5f));
        if (letters.TryGetValue(key, out var letter) && letter.Generation == atlas.Generation) return letter;
        // A missing key leaves generation 0 here, so only an outdated letter clears the rest.
        if (letters.Count > 0 && letter.Generation != 0) letters.Clear(); // everything moved out
        letter = Draw(font, glyph, size, key.Outline / 4f, key.Blur / 4f);
        // A letter the atlas did not take is not kept; the next call tries again.
        if (letter.Generation != 0) letters[key] = letter;
        return letter;
    }

    unsafe Letter Draw(Font font, ushort glyph, int size, float outline, float blur)
    {
        using var skia = new SKFont(font.Face, size) { Hinting = SKFontHinting.None, Subpixel = true };
        using var path = skia.GetGlyphPath(glyph);
        // A glyph without shape, such as a space, is kept with no width, and AddLetters skips it.
        if (path == null || path.IsEmpty) return new(atlas.Generation, default, default);

        var bounds = path.TightBounds;
        // Outline 2 and blur 1.5 give 6 pixels on each side.
        var more = outline + blur * 2 + 1;
        bounds.Inflate(more, more);
        var (left, top) = ((int)MathF.Floor(bounds.Left), (int)MathF.Floor(bounds.Top));
        var (width, height) = ((int)MathF.Ceiling(bounds.Right) - left, (int)MathF.Ceiling(bounds.Bottom) - top);
        var (fullWidth, fullHeight) = (Atlas.Padded(width), Atlas.Padded(height));

        using var soft = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
        using var paint = new SKPaint
        {
            Color = Color.White.Packed, IsAntialias = true, MaskFilter = soft,
            Style = outline > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
            StrokeWidth = outline * 2, StrokeJoin = SKStrokeJoin.Round,
        };
        var count = fullWidth * fullHeight;
        if (paper.Length < count) paper = GC.AllocateUninitializedArray<uint>(count);
        fixed (uint* pixels = paper)
        {
            using var surface = SKSurface.Create(new SKImageInfo(fullWidth, fullHeight, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)pixels);
            var canvas = surface.Canvas;
            // The paper still holds older pixels.
            canvas.Clear();
            canvas.Translate(Atlas.Border - left, Atlas.Border - top);
            canvas.DrawPath(path, paint);
        }

        // An outline of 2 closes gaps of up to 16 pixels.
        if (outline > 0 && blur == 0) holes.Fill(paper.AsSpan(0, count), fullWidth, fullHeight, (int)(4 * outline * outline));
        if (atlas.Add(fullWidth, fullHeight, paper) is not { } part) return default;
        // Cuts the padding off: 20 of 32 inner pixels keep 20/32 of the part.
        part = part with { Width = part.Width * width / (fullWidth - 2 * Atlas.Border), Height = part.Height * height / (fullHeight - 2 * Atlas.Border) };
        return new(atlas.Generation, new(left, top, width, height), part);
    }
}
