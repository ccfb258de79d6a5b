/*
 * Lays out text in many scripts and checks the glyphs, the line breaks, the alignment and the
 * memory used. Each test opens a run first, then calls Set on a TextLayout and looks at the lines,
 * glyphs and size that it leaves behind. The same layout can be set again and again, which the
 * tests of alignment and of the counter rely on.
 */
using Playhouse.Engine.Text;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Text;

public class TextLayoutTests
{
    static readonly TextStyle style = new(50);

    [Theory]
    [InlineData("Xin chào! Cześć! ČŽ ß!", false)]
    [InlineData("Γειά σου! Привет!", false)]
    [InlineData("مرحبا! العب!", true)]
    [InlineData("שלום! בוא נשחק!", true)]
    [InlineData("नमस्ते! खेलो!", false)]
    [InlineData("สวัสดี! เล่น!", false)]
    [InlineData("안녕! 놀자!", false)]
    [InlineData("こんにちは 你好 ★!", false)]
    public void Every_script_has_its_letters_and_runs_its_way(string text, bool endsLeft)
    {
        using var run = TestRun.Of();
        var layout = new TextLayout();
        layout.Set(text, style);
        Assert.Equal(1, layout.Lines);
        // Glyph 0 is what a font gives for a letter it lacks.
        Assert.All(layout.Glyphs, static glyph => Assert.NotEqual(0, glyph.Number));
        // Each text ends with an exclamation mark, so that glyph must stand at the far left when
        // the script runs leftwards and at the far right otherwise.
        var end = endsLeft ? layout.Glyphs.MinBy(static g => g.Place.X) : layout.Glyphs.MaxBy(static g => g.Place.X);
        Assert.Equal(end.Font.Plain('!').Glyph, end.Number);
    }

    [Fact]
    public void Long_lines_wrap_and_stand_where_they_are_aligned()
    {
        using var run = TestRun.Of();
        var layout = new TextLayout();
        foreach (var (align, line) in new[] { (0f, 0f), (0.5f, 0.5f), (1f, 1f) })
        {
            layout.Set("A rather long line\nno", style, width: 300, align);
            // The first sentence wraps once and the line feed begins the third line.
            Assert.Equal(3, layout.Lines);
            Assert.InRange(layout.Size.X, 100, 300);
            // The last two glyphs are the "no" of the last line. A glyph's place is its left edge,
            // so the width of the "o" is added.
            var (first, last) = (layout.Glyphs[^2].Place.X, layout.Glyphs[^1].Place.X + TextLayout.Measure("o", style).X);
            // The free space is shared out by the alignment: a line of 60 in a size of 280 starts
            // at 110 when centred.
            Assert.Equal((layout.Size.X - (last - first)) * line, first, 0.5f);
        }
    }

    /// <summary>
    /// A single word keeps its one line even when it is wider than the limit. Thai puts no spaces
    /// between words, so its breaks must be found in another way.
    /// </summary>
    [Theory]
    [InlineData("Horizontally", 1)]
    [InlineData("Grid SAVED successfully !", 3)]
    [InlineData("Now\nГоризонтально", 2)]
    [InlineData("ầầầầầầầầầầầầầầầầ", 1)]
    [InlineData("ב השלוםשלוםשלום", 2)]
    [InlineData("สวัสดีสวัสดีสวัสดีสวัสดี", 3)]
    public void A_word_that_is_too_wide_for_a_line_is_never_cut(string text, int lines)
    {
        using var run = TestRun.Of();
        var layout = new TextLayout();
        layout.Set(text, style, width: 190);
        Assert.Equal(lines, layout.Lines);
    }

    [Fact]
    public void A_counter_that_runs_costs_nothing()
    {
        using var run = TestRun.Of();
        var layout = new TextLayout();
        Span<char> digits = stackalloc char[4];
        // The first count fills what is kept for later, and the second must then allocate nothing.
        Count(layout, digits);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Count(layout, digits);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // The last number set is 1999, whose width is that of "a1999" less that of "a".
        Assert.Equal(TextLayout.Measure("a1999", style).X - TextLayout.Measure("a", style).X, layout.Size.X, 1f);

        // Static, so it captures nothing and makes no closure. The digits are passed as a span,
        // without a string for each number.
        static void Count(TextLayout layout, Span<char> digits)
        {
            for (var number = 1000; number < 2000; number++)
            {
                number.TryFormat(digits, out _);
                layout.Set(digits, style);
            }
        }
    }
}
