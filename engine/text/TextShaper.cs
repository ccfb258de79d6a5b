using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;
using SkiaSharp;
using Topten.RichTextKit;

namespace Playhouse.Engine.Text;

/// <summary>Breaks a text of any script into lines and letters.</summary>
static partial class TextShaper
{
    /// <summary>No font has a picture for it.</summary>
    const string Tab = "    ";

    const int FirstThai = 0x0E00, FirstVietnamese = 0x1E00, LastGreek = 0x1FFF;
    const float Widen = 1.1f;

    /// <summary>Unseen; no line breaks here.</summary>
    const string Joiner = "\u2060";

    public static (Vector2 Size, int Lines) Shape(
        ReadOnlySpan<char> text, FontBook fonts, Font font, TextStyle style, float width, float align, List<Glyph> glyphs)
    {
        var used = new FontsUsed();
        var block = new TextBlock
        {
            FontMapper = used,
            MaxWidth = width > 0 ? width : null,
            Alignment = TextAlignment.Left,
            BaseDirection = TextDirection.Auto,
        };
        var japanese = FontBook.IsJapanese(text);
        foreach (var (words, color) in style.ColorTags ? ColorTags.Split(text.ToString()) : [(text.ToString(), SKColors.Empty)])
        {
            var whole = BetweenSyllables().Replace(words.Replace("\t", Tab), Joiner);
            AddRuns(block, used, whole, fonts, font, new() { FontSize = style.Size, TextColor = color }, japanese);
        }
        block.Layout();
        while (CutsWord(block)) // a word that is too wide for a line keeps together: who draws it makes it smaller
        {
            block.MaxWidth *= Widen;
            block.Layout();
        }

        var size = Vector2.Zero;
        foreach (var line in block.Lines) size.X = Math.Max(size.X, Ends(line).Right - Ends(line).Left);
        var lineHeight = style.LineHeight * style.Size;
        var baseline = TextLayout.BaseLine(font, style);
        foreach (var line in block.Lines)
        {
            var (left, right) = Ends(line);
            var move = (size.X - (right - left)) * align - left;
            foreach (var run in line.Runs)
            {
                if (run.RunKind != FontRunKind.Normal) continue;
                var color = ColorTags.ToColor(run.Style.TextColor);
                for (var i = 0; i < run.Glyphs.Length; i++)
                {
                    var place = run.GlyphPositions[i];
                    var raised = place.Y - line.YCoord - line.BaseLine;
                    glyphs.Add(new(used.Find(run.Typeface) ?? font, run.Glyphs[i], new(place.X + move, baseline + raised), color));
                }
            }
            baseline += lineHeight;
        }
        size.Y = lineHeight * block.Lines.Count;
        return (size, block.Lines.Count);
    }

    /// <summary>Whether a line ends within a word. From Thai on, scripts may break between any two letters, but for a few Latin and Greek ones.</summary>
    static bool CutsWord(TextBlock block)
    {
        for (var number = 1; number < block.Lines.Count; number++)
        {
            var (last, next) = (block.Lines[number - 1].Runs.MaxBy(static run => run.End), block.Lines[number].Runs.MinBy(static run => run.Start));
            if (last is { Length: > 0 } && next is { Length: > 0 } && IsJoined(last.CodePoints[^1]) && IsJoined(next.CodePoints[0])) return true;
        }
        return false;

        static bool IsJoined(int sign) => sign is < FirstThai or (>= FirstVietnamese and <= LastGreek) && Rune.IsLetter((Rune)sign);
    }

    /// <summary>Korean lines break between words; the library would break them anywhere.</summary>
    [GeneratedRegex("(?<=[가-힣])(?=[가-힣,.?!)])")]
    private static partial Regex BetweenSyllables();

    /// <summary>Left and right end of what is seen of a line; spaces at its end do not count.</summary>
    static (float Left, float Right) Ends(TextLine line)
    {
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var run in line.Runs)
        {
            if (run.RunKind != FontRunKind.Normal) continue;
            left = Math.Min(left, run.XCoord);
            right = Math.Max(right, run.XCoord + run.Width);
        }
        return left > right ? (0, 0) : (left, right);
    }

    static void AddRuns(TextBlock block, FontsUsed used, ReadOnlySpan<char> text, FontBook fonts, Font wanted, Style look, bool japanese)
    {
        var (start, at, current) = (0, 0, wanted);
        foreach (var letter in text.EnumerateRunes())
        {
            var font = (at > 0 && FontBook.JoinsPrevious(letter)) || letter.Value < ' ' ? current : fonts.For(letter.Value, wanted, japanese);
            if (font != current)
            {
                if (at > start) Add(start, at, text);
                (start, current) = (at, font);
            }
            at += letter.Utf16SequenceLength;
        }
        Add(start, text.Length, text);

        void Add(int from, int to, ReadOnlySpan<char> text) =>
            block.AddText(text[from..to], new Style { FontFamily = used.Name(current), FontSize = look.FontSize, TextColor = look.TextColor });
    }

    /// <summary>Hands our fonts to the library by name, so that it never looks for fonts of the machine.</summary>
    sealed class FontsUsed : FontMapper
    {
        readonly List<Font> fonts = [];

        public string Name(Font font)
        {
            if (!fonts.Contains(font)) fonts.Add(font);
            return fonts.IndexOf(font).ToString();
        }

        public Font? Find(SKTypeface face) => fonts.Find(f => f.Face == face);

        public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => fonts[int.Parse(style.FontFamily)].Face;
    }
}
