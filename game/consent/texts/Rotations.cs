/*
 * Lists languages as strings that Language.Row splits at each single space, so every added name
 * needs exactly one space before it.
 */
namespace Playhouse.Game.Consent;

/// <summary>The order in which each page steps through its languages when a developer checks the texts.</summary>
static class Rotations
{
    const string Fewer = "English Afrikaans Belarusian Bulgarian Czech Danish Dutch Estonian Greek Hebrew Korean Lithuanian Norwegian Slovak Ukrainian";
    const string Common = "German Italian Spanish French Russian Vietnamese Turkish Thai Swedish Romanian Portuguese Polish Japanese Indonesian Hungarian";

    public static readonly Language[] Age = Language.Row($"{Language.None} {Fewer} {Common} Finnish Arabic Chinese:zho Chinese:hin Chinese");

    /// <summary>
    /// The code outranks the name when TextTable looks up texts: "Finnish:hin" asks for the Hindi
    /// block first, plain "Finnish" for the Finnish one.
    /// </summary>
    public static readonly Language[] Consent = Language.Row($"{Language.None} {Fewer} {Common} Arabic Chinese Finnish:hin Finnish");

    public static readonly Language[] Rating =
        Language.Row($"{Language.None} English {Common} Finnish Arabic ChineseSimplified Hindi:hin Persian:fas ChineseTraditional");

    public static readonly Language[] Stars = Language.Row($"{Language.None} English {Common} Finnish Arabic ChineseTraditional");
}
