using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>Confirms: on the year list the picked year, on the consent dialog the consent.</summary>
public sealed class PlayButton : Component
{
    const string LogPath = "/android/ad/pread/age_gate.pl";
    const float LogTimeOut = 5, RedirectTimeOut = 15; // seconds

    static SceneObject Years => Scenes.GetAny(AgeGate.YearPage);
    static SceneObject GDPR => Scenes.GetAny(AgeGate.ConsentPage);

    public void OnClick()
    {
        var pick = Run.Prefs.GetInt(AgeKeys.Pick);
        if (AgeKeys.MayConsent(pick))
        {
            GDPR.Active = true;
            Years.Active = false;
            return;
        }
        Record(pick, AgeKeys.TooYoung);
        GDPR.Active = false;
        Scenes.Find("PreAd")?.Send("ageVerif");
    }

    /// <summary>The start scene goes on by itself once year and decision are stored.</summary>
    public void OnClickAfterGDPR()
    {
        var year = Run.Prefs.GetInt(AgeKeys.Pick);
        if (year <= 0 && Run.Prefs.GetInt(AgeKeys.BirthYear) == AgeKeys.NotAsked) year = AgeKeys.NotAsked;
        if (year <= 0)
        {
            GDPR.Get<ZVGDPR>().BackToYears();
            return;
        }
        Record(year, AgeKeys.Accepted);
        GDPR.Active = false;
    }

    /// <summary>Tells the server the year of birth; nobody waits for the answer.</summary>
    public static void ageLog(int year)
    {
        if (!ZVNetwork.ZVOnline()) return;
        Form form = [new("y", $"{year}"), .. Form.OfApp(ownApps: false)];
        ServerCall.Text(Servers.Current.Address(LogPath), form, LogTimeOut, RedirectTimeOut);
    }

    static void Record(int year, int decision)
    {
        Run.Prefs.SetInt(AgeKeys.BirthYear, year);
        Run.Prefs.SetInt(AgeKeys.Decision, decision);
        Run.Prefs.Save();
        if (GlobalVariables.Find() is { } settings) settings.ageVerifYear = year;
        ageLog(year);
    }
}
