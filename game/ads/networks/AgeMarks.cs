using Playhouse.Engine;

namespace Playhouse.Game.Ads;

/// <summary>What a request tells an advertising network about the player's age. Each mark is logged after a prefix, where a log is given.</summary>
readonly record struct AgeMarks(AdRequest Request, Log? Debug, string Prefix)
{
    const string Stars = "*setAgePermissions*********************************** ";

    public void Introduce(bool familyApp, int birthYear)
    {
        Debug?.Info($"{Prefix}----age is {DateTime.Now.Year} - {birthYear} = {DateTime.Now.Year - birthYear}");
        Debug?.Info($"{Prefix}*setAgePermissions************** familyAPP={familyApp} age= {birthYear}");
        if (!familyApp) return;
        Request.Extras["is_designed_for_families"] = "true";
        Debug?.Info($"{Prefix}{Stars}Family App ");
    }

    /// <param name="because">What the log names as the reason.</param>
    public void AsChild(object because)
    {
        Request.ChildDirected = true;
        Debug?.Info($"{Prefix}{Stars}Child treatment over13 = {because}");
    }

    public void AsUnderAgeOfConsent(object because)
    {
        Request.Extras["tag_for_under_age_of_consent"] = "true";
        Debug?.Info($"{Prefix}{Stars}Child treatment over16 = {because}");
    }

    public void LimitContent(int years)
    {
        var rating = years switch { <= 6 => "G", <= 11 => "PG", <= 17 => "T", _ => "MA" };
        Request.Extras["max_ad_content_rating"] = rating;
        Debug?.Info($"{Prefix}{Stars}max_ad_content_rating = {rating}");
    }

    public static bool IsOver13(int years) => years >= 13;

    public static bool IsOver16(int years) => years >= 16;
}
