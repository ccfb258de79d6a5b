using Playhouse.Engine.Device;

namespace Playhouse.Game.Consent;

/// <summary>A language as the table of texts names it, with the three-letter code that decides for Hindi and Persian.</summary>
public readonly record struct Language(string Name, string Code = "eng")
{
    public const string None = "Unknown";

    public static Language Of(SystemLanguage system) => new(NameOf(system), system.Long);

    /// <summary>Languages in a row, from names between spaces; "Chinese:hin" carries a code.</summary>
    public static Language[] Row(string names) =>
        [.. names.Split(' ').Select(static name => name.Split(':') is [var first, var code] ? new Language(first, code) : new Language(name))];

    static string NameOf(SystemLanguage system) => system.Short switch
    {
        "nb" or "nn" => "Norwegian",
        "zh" when system.Tag == "zh" => "Chinese",
        "zh" when system.Tag.Contains("Hans") => "ChineseSimplified",
        "zh" => system.Tag.Split('-').Any(static part => part is "Hant" or "TW" or "HK" or "MO") ? "ChineseTraditional" : "ChineseSimplified",
        _ => system.Name,
    };
}
