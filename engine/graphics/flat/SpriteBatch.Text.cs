using Playhouse.Engine.Text;

namespace Playhouse.Engine.Graphics;

/// <summary>Texts: first all shadows, then all outlines, then the letters, so that no letter covers its neighbour.</summary>
public sealed partial class SpriteBatch
{
    const int SmallestLetter = 6, LargestLetter = 200;

    readonly LetterCase letters;

    /// <summary>Adds a laid-out text whose top left lies at the sheet's corner.</summary>
    /// <param name="pixels">Pixels of a unit of the sheet on the screen: letters are drawn for this size.</param>
    public void AddText(in Sheet sheet, TextLayout text, TextStyle style, Color tint, float pixels)
    {
        var size = Math.Clamp((int)MathF.Round(style.Size * pixels), SmallestLetter, LargestLetter);
        var unit = style.Size / size;
        if (style.ShadowColor.A > 0)
            AddLetters(sheet.Moved(style.ShadowOffset), text, size, unit, style.Outline / unit, style.ShadowBlur / unit, style.ShadowColor * tint);
        if (style.Outline > 0) AddLetters(sheet, text, size, unit, style.Outline / unit, 0, style.OutlineColor * tint);
        AddLetters(sheet, text, size, unit, 0, 0, style.Color * tint, tint);
    }

    /// <param name="tint">Given, letters with a colour of their own show it.</param>
    void AddLetters(in Sheet sheet, TextLayout text, int size, float unit, float outline, float blur, Color color, Color? tint = null)
    {
        var packed = color.Packed;
        if (packed == 0) return;
        foreach (var glyph in text.Glyphs)
        {
            var letter = letters.Get(glyph.Font, glyph.Number, size, outline, blur);
            if (letter.Place.Width == 0) continue;
            var place = new Area(glyph.Place.X + letter.Place.X * unit, glyph.Place.Y + letter.Place.Y * unit,
                letter.Place.Width * unit, letter.Place.Height * unit);
            AddShared(sheet, place, letter.Part, (glyph.Color * tint)?.Packed ?? packed);
        }
    }
}
