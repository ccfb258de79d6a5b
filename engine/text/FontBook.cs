using System.Text;
using Playhouse.Engine.Content;

namespace Playhouse.Engine.Text;

/// <summary>Finds the font that has a letter: the one asked for, else a Noto cut that knows the script.</summary>
public sealed class FontBook(ContentStore content)
{
    const string FallbackPrefix = "Noto";

    readonly Lazy<Font[]> fallbacks = new(() => Load(content));

    public Font this[string name] => content.Get<Font>(name);

    /// <summary>Lays out a word beside the main thread: the first text of a program takes long, and a child waits for it.</summary>
    internal void WarmUp() => Task.Run(() =>
    {
        var style = new TextStyle();
        TextShaper.Shape("Play", this, this[style.Font], style, 0, 0, []);
    });

    /// <summary>
    /// The font for a letter that <paramref name="wanted"/> lacks; <paramref name="japanese"/> chooses between the two looks of shared
    /// signs.
    /// </summary>
    internal Font For(int letter, Font wanted, bool japanese)
    {
        if (wanted.Has(letter)) return wanted;
        Font? found = null;
        foreach (var font in fallbacks.Value)
        {
            if (!font.Has(letter)) continue;
            found ??= font;
            if (!japanese || font.Face.FamilyName.EndsWith("JP")) return font;
        }
        return found ?? wanted;
    }

    internal static bool IsJapanese(ReadOnlySpan<char> text) => text.IndexOfAnyInRange('\u3040', '\u30FF') >= 0;

    /// <summary>Marks and unseen signs belong to the letter before them and stay in its font.</summary>
    internal static bool JoinsPrevious(Rune letter) => letter.Value is >= 0x200B and <= 0x200D or 0x2060 || Rune.GetUnicodeCategory(letter) is
        System.Globalization.UnicodeCategory.NonSpacingMark or System.Globalization.UnicodeCategory.SpacingCombiningMark
        or System.Globalization.UnicodeCategory.EnclosingMark;

    static Font[] Load(ContentStore content)
    {
        var folder = Path.Combine(content.Folder, Font.Folder);
        if (!Directory.Exists(folder)) return [];
        return Directory.GetFiles(folder, FallbackPrefix + "*.?tf")
            .Select(static path => Path.GetFileName(path))
            .OrderBy(static name => name.Contains("JP") ? 2 : name.Contains("KR") ? 1 : 0) // Chinese first: it has the most signs
            .ThenBy(static name => name, StringComparer.Ordinal)
            .Select(content.Get<Font>)
            .ToArray();
    }
}
