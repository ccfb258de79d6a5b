using System.Globalization;

namespace Playhouse.Engine.Device;

/// <summary>The language that the system speaks: "de", "deu", "German". Without one it is English.</summary>
public sealed class SystemLanguage
{
    public SystemLanguage(CultureInfo culture)
    {
        if (culture.Name == "") culture = CultureInfo.GetCultureInfo("en");
        (Short, Long, Tag) = (culture.TwoLetterISOLanguageName, culture.ThreeLetterISOLanguageName, culture.Name);
        while (!culture.IsNeutralCulture && culture.Parent.Name != "") culture = culture.Parent;
        Name = culture.EnglishName;
    }

    public SystemLanguage(string tag) : this(CultureInfo.GetCultureInfo(tag)) { }

    /// <summary>Two letters, as "de".</summary>
    public string Short { get; }

    /// <summary>Three letters, as "deu".</summary>
    public string Long { get; }

    /// <summary>With script and country where they are known, as "zh-Hant-TW".</summary>
    public string Tag { get; }

    /// <summary>In English, as "German".</summary>
    public string Name { get; }
}
