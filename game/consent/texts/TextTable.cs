/*
 * Parses the text file once into blocks keyed by screen and language, from which For picks one
 * with fallbacks. A missing file gives an empty table, and For then returns an empty dictionary
 * instead of failing.
 */
using Playhouse.Engine;

namespace Playhouse.Game.Consent;

/// <summary>All that the pages for parents say, by screen, language and element: "content/texts/consent.txt".</summary>
public sealed class TextTable
{
    const string File = "texts/consent.txt";

    static readonly PerRun<TextTable> current = new(static () => new(Run.Current.Content.Text(File) ?? ""));

    readonly Dictionary<(string Screen, string Language), Dictionary<string, string>> blocks = [];

    TextTable(string text)
    {
        Dictionary<string, string> block = [];
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.StartsWith('['))
            {
                block = [];
                // A header such as [stars English German] files one shared block under both
                // languages, so the lines after it count for both.
                var names = line.Trim('[', ']').Split(' ');
                foreach (var language in names.Skip(1)) blocks[(names[0], language)] = block;
            }
            else if (!line.StartsWith('#'))
            {
                // Splits at the first " = " only, so the text itself may contain another. The
                // quotes are required and dropped, and a written \n becomes a line break.
                if (line.Split(" = ", 2) is [var element, ['"', .. var words, '"']]) block[element] = words.Replace("\\n", "\n");
                else Run.Current.Log.Error($"content \"{File}\" has a line that is no text: {line}");
            }
        }
    }

    public static TextTable Current => current.Value;

    public IEnumerable<string> Languages(string screen) => blocks.Keys.Where(key => key.Screen == screen).Select(static key => key.Language);

    /// <summary>A screen's texts by element: those that the code decides on, else the language's, else the English ones.</summary>
    public IReadOnlyDictionary<string, string> For(string screen, Language language)
    {
        // With code "hin" the Hindi block wins over the language's own name.
        var byCode = language.Code switch { "hin" => "Hindi", "per" or "fas" => "Persian", _ => "" };
        foreach (var name in (string[])[byCode, language.Name, "English"])
            if (blocks.TryGetValue((screen, name), out var found)) return found;
        return new Dictionary<string, string>();
    }
}
