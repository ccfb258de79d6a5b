using System.Numerics;

namespace Playhouse.Engine.Text;

/// <summary>
/// A text broken into lines and letters, ready to draw at any scale. Made again only when something about it changed.
/// Capitals and digits stand in the middle of their line, so that a centred word looks centred.
/// </summary>
public sealed class TextLayout
{
    readonly List<Glyph> glyphs = [];
    char[] text = [];
    int length = -1;
    (string Font, float Size, float LineHeight, float Width, float Align) shape;

    /// <summary>Width of the longest line and height of all lines.</summary>
    public Vector2 Size { get; private set; }

    public int Lines { get; private set; }

    internal List<Glyph> Glyphs => glyphs;

    /// <summary>The room that a text needs; it wraps at <paramref name="width"/> unless that is 0.</summary>
    public static Vector2 Measure(string text, TextStyle style, float width = 0)
    {
        var layout = new TextLayout();
        layout.Set(text, style, width);
        return layout.Size;
    }

    /// <param name="width">Lines wrap here; 0: only where the text says so.</param>
    /// <param name="align">Where short lines stand: 0 left, 0.5 in the middle, 1 right.</param>
    public void Set(ReadOnlySpan<char> newText, TextStyle style, float width = 0, float align = 0.5f)
    {
        var newShape = (style.Font, style.Size, style.LineHeight, width, align);
        if (shape == newShape && length == newText.Length && newText.SequenceEqual(text.AsSpan(0, length))) return;
        shape = newShape;
        length = newText.Length;
        if (text.Length < length) text = new char[Math.Max(length, 16)];
        newText.CopyTo(text);

        glyphs.Clear();
        var fonts = Run.Current.Fonts;
        var font = fonts[style.Font];
        if (width <= 0 && IsNumber(newText)) SetNumber(newText, font, style);
        else (Size, Lines) = TextShaper.Shape(newText, fonts, font, style, width, align, glyphs);
    }

    /// <summary>Counters and clocks change all the time: their signs simply follow each other.</summary>
    void SetNumber(ReadOnlySpan<char> number, Font font, TextStyle style)
    {
        var (x, baseline) = (0f, BaseLine(font, style));
        foreach (var sign in number)
        {
            var (glyph, width) = font.Plain(sign);
            glyphs.Add(new(font, glyph, new(x, baseline)));
            x += width * style.Size;
        }
        Size = new(x, style.LineHeight * style.Size);
        Lines = 1;
    }

    internal static float BaseLine(Font font, TextStyle style) => (style.LineHeight + font.CapHeight) / 2 * style.Size;

    static bool IsNumber(ReadOnlySpan<char> text) => text.Length > 0 && !text.ContainsAnyExcept("0123456789+-.,:/% ");
}
