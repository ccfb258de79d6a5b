using System.Globalization;
using System.Text.RegularExpressions;
using Playhouse.Engine.Graphics;
using SkiaSharp;

namespace Playhouse.Engine.Text;

/// <summary>Reads the colour tags of a rich text.</summary>
static partial class ColorTags
{
    /// <summary>The text without its tags, in stretches of one colour; an empty colour stands for the style's own.</summary>
    public static List<(string Words, SKColor Color)> Split(string text)
    {
        var stretches = new List<(string, SKColor)>();
        var at = 0;
        foreach (Match tagged in Tagged().Matches(text))
        {
            var rgba = uint.Parse(tagged.Groups[1].ValueSpan, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
            stretches.Add((text[at..tagged.Index], SKColors.Empty));
            stretches.Add((tagged.Groups[2].Value, new SKColor(rgba >> 8).WithAlpha((byte)rgba)));
            at = tagged.Index + tagged.Length;
        }
        stretches.Add((text[at..], SKColors.Empty));
        return stretches;
    }

    public static Color? ToColor(SKColor color) =>
        color == SKColors.Empty ? null : new Color(color.Red / 255f, color.Green / 255f, color.Blue / 255f, color.Alpha / 255f);

    [GeneratedRegex("<color=#([0-9a-fA-F]{8})>(.*?)</color>", RegexOptions.Singleline)]
    private static partial Regex Tagged();
}
