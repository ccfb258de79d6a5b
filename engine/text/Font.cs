using System.Collections.Concurrent;
using Playhouse.Engine.Content;
using SkiaSharp;

namespace Playhouse.Engine.Text;

/// <summary>One font file of the content folder.</summary>
public sealed class Font : IContent<Font>
{
    const int Quick = 128;

    /// <summary>Each file once for the whole program, however many runs read it: the shaping library never lets go of a face.</summary>
    static readonly ConcurrentDictionary<string, Font> files = new();
    static int count;

    readonly SKFont large;
    readonly ushort[] quickGlyphs = new ushort[Quick];
    readonly float[] quickWidths = new float[Quick];

    Font(SKTypeface face)
    {
        Face = face;
        Number = Interlocked.Increment(ref count);
        large = new(face, 1000) { Hinting = SKFontHinting.None, LinearMetrics = true };
        CapHeight = large.Metrics.CapHeight is > 300 and < 900 and var height ? height / 1000 : 0.7f;
        for (var letter = ' '; letter < Quick; letter++)
        {
            quickGlyphs[letter] = large.GetGlyph(letter);
            quickWidths[letter] = large.MeasureText([quickGlyphs[letter]]) / 1000;
        }
    }

    public static string Folder => "fonts";
    public static string[] Endings => [".ttf", ".otf"];

    /// <summary>Height of capitals and digits as a part of the font size.</summary>
    public float CapHeight { get; }

    internal SKTypeface Face { get; }
    internal int Number { get; }

    public static Font Read(string path, byte[] data) => files.GetOrAdd(path, _ =>
    {
        using var copy = SKData.CreateCopy(data); // held until the library has taken its share
        return new(SKTypeface.FromData(copy) ?? throw new InvalidDataException("not a font"));
    });

    public static Font StandIn(string path) => files.GetOrAdd("", static _ => new(SKTypeface.Default));

    internal bool Has(int letter) => large.GetGlyph(letter) != 0;

    /// <summary>Glyph and width (as a part of the font size) of a plain letter, without any shaping.</summary>
    internal (ushort Glyph, float Width) Plain(char letter) => (quickGlyphs[letter], quickWidths[letter]);
}
