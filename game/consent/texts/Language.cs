using Playhouse.Engine.Device;

namespace Playhouse.Game.Consent;

/// <summary>A language as the table of texts names it, with the three-letter code that decides for Hindi and Persian.</summary>
public readonly record struct Language(string Name, string Code = "eng")
{
    public const string None = "Unknown";

    public static Language Of(SystemLanguage system) => new(system.Name, system.Long);

    /// <summary>Languages in a row, from names between spaces; "Chinese:hin" carries a code.</summary>
    public static Language[] Row(string names) =>
        [.. names.Split(' ').Select(static name => name.Split(':') is [var first, var code] ? new Language(first, code) : new Language(name))];
}
