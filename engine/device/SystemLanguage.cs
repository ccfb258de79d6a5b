/*
 * Turns a locale tag into a short code, a long code and an English name. Ask finds the player's
 * tag, from environment variables on Linux and through SDL elsewhere, and hands it to the
 * constructor, which cuts it into parts and looks the first one up in a fixed table. An empty tag
 * becomes English, so Ask passes one on when the system names no language. Machine takes its
 * starting Language from Ask.
 */
using System.Runtime.InteropServices;
using SDL;

namespace Playhouse.Engine.Device;

/// <summary>The language that the system speaks: "de", "deu", "German". Without one it is English.</summary>
public sealed class SystemLanguage
{
    /// <summary>
    /// Rows are parted by commas and trimmed of line breaks; splitting into at most three pieces
    /// keeps names such as "Western Frisian" whole. A code listed twice would make ToDictionary
    /// throw when the type is first used.
    /// </summary>
    static readonly Dictionary<string, string[]> known = """
        af afr Afrikaans, ak aka Akan, am amh Amharic, ar ara Arabic, as asm Assamese, az aze Azerbaijani, be bel Belarusian, bg bul Bulgarian,
        bm bam Bambara, bn ben Bangla, bo bod Tibetan, br bre Breton, bs bos Bosnian, ca cat Catalan, ce che Chechen, cs ces Czech,
        cv chv Chuvash, cy cym Welsh, da dan Danish, de deu German, dz dzo Dzongkha, ee ewe Ewe, el ell Greek, en eng English, eo epo Esperanto,
        es spa Spanish, et est Estonian, eu eus Basque, fa fas Persian, ff ful Fula, fi fin Finnish, fo fao Faroese, fr fra French,
        fy fry Western Frisian, ga gle Irish, gd gla Scottish Gaelic, gl glg Galician, gu guj Gujarati, gv glv Manx, ha hau Hausa, he heb Hebrew,
        hi hin Hindi, hr hrv Croatian, hu hun Hungarian, hy hye Armenian, ia ina Interlingua, id ind Indonesian, ig ibo Igbo, ii iii Sichuan Yi,
        is isl Icelandic, it ita Italian, ja jpn Japanese, jv jav Javanese, ka kat Georgian, ki kik Kikuyu, kk kaz Kazakh, kl kal Kalaallisut,
        km khm Khmer, kn kan Kannada, ko kor Korean, ks kas Kashmiri, ku kur Kurdish, kw cor Cornish, ky kir Kyrgyz, lb ltz Luxembourgish,
        lg lug Ganda, ln lin Lingala, lo lao Lao, lt lit Lithuanian, lu lub Luba-Katanga, lv lav Latvian, mg mlg Malagasy, mi mri Māori,
        mk mkd Macedonian, ml mal Malayalam, mn mon Mongolian, mr mar Marathi, ms msa Malay, mt mlt Maltese, my mya Burmese, nb nob Norwegian,
        nd nde North Ndebele, ne nep Nepali, nl nld Dutch, nn nno Norwegian, no nor Norwegian, om orm Oromo, or ori Odia, os oss Ossetic,
        pa pan Punjabi, pl pol Polish, ps pus Pashto, pt por Portuguese, qu que Quechua, rm roh Romansh, rn run Rundi, ro ron Romanian,
        ru rus Russian, rw kin Kinyarwanda, sa san Sanskrit, sc srd Sardinian, sd snd Sindhi, se sme Northern Sami, sg sag Sango, si sin Sinhala,
        sk slk Slovak, sl slv Slovenian, sn sna Shona, so som Somali, sq sqi Albanian, sr srp Serbian, su sun Sundanese, sv swe Swedish,
        sw swa Swahili, ta tam Tamil, te tel Telugu, tg tgk Tajik, th tha Thai, ti tir Tigrinya, tk tuk Turkmen, to ton Tongan, tr tur Turkish,
        tt tat Tatar, ug uig Uyghur, uk ukr Ukrainian, ur urd Urdu, uz uzb Uzbek, vi vie Vietnamese, wo wol Wolof, xh xho Xhosa, yi yid Yiddish,
        yo yor Yoruba, zh zho Chinese, zu zul Zulu
        """.Split(',').Select(static row => row.Trim().Split(' ', 3)).ToDictionary(static row => row[0]);

    /// <param name="tag">As "de", "de-AT", "zh-Hant" or "zh_TW.UTF-8".</param>
    public SystemLanguage(string tag)
    {
        // Drops the encoding or modifier first, then cuts at the separators: "zh_TW.UTF-8" becomes
        // "zh_TW", then "zh" and "TW".
        var parts = tag.Split('.', '@')[0].Split('-', '_');
        // An empty tag still splits into one empty part, so parts[0] exists.
        if (parts[0] is "" or "C" or "POSIX") parts = ["en"];
        // A code missing from the table serves for all three values: "fil" gives "fil" as Short,
        // Long and Name.
        Short = parts[0].ToLowerInvariant();
        (Long, Name) = known.TryGetValue(Short, out var row) ? (row[1], row[2]) : (Short, Short);
        // Hans outranks the region: "zh-Hans-HK" is Simplified, "zh-HK" Traditional. Bare "zh"
        // stays "Chinese".
        if (Short == "zh" && parts.Length > 1)
            Name += !parts.Contains("Hans") && parts.Any(static part => part is "Hant" or "TW" or "HK" or "MO") ? "Traditional" : "Simplified";
    }

    /// <summary>Two letters, as "de".</summary>
    public string Short { get; }

    /// <summary>Three letters, as "deu".</summary>
    public string Long { get; }

    /// <summary>In English, as "German"; "ChineseSimplified" and "ChineseTraditional" where the script is known.</summary>
    public string Name { get; }

    /// <summary>What the player has chosen for the desktop.</summary>
    internal static unsafe SystemLanguage Ask()
    {
        if (OperatingSystem.IsLinux())
        {
            string[] settings = ["LC_ALL", "LC_MESSAGES", "LANG"];
            // The first variable that is set and not empty wins, so LC_ALL overrides LANG.
            return new(settings.Select(Environment.GetEnvironmentVariable).FirstOrDefault(static set => !string.IsNullOrEmpty(set)) ?? "");
        }
        using var wanted = SDL3.SDL_GetPreferredLocales();
        // A locale without a country gives "de-", whose empty second part matters only for "zh-",
        // which counts as Simplified.
        return new(wanted?.Count > 0 ? $"{Marshal.PtrToStringUTF8((nint)wanted[0].language)}-{Marshal.PtrToStringUTF8((nint)wanted[0].country)}" : "");
    }
}
