using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>When the age gate and the consent dialog show. They store what they are told; this is what it means for the start.</summary>
public sealed partial class CallJavaBridge
{
    const int ChildAge = 4;

    public SceneObject? ageVerificationCanvas, GDPRCanvas;

    /// <summary>One of the two shows: nothing else is drawn, and the back key is theirs.</summary>
    public bool stopGUI;

    static int StoredYear => Run.Prefs.GetInt(AgeKeys.BirthYear);

    static bool IsDecided => StoredYear != 0 && Run.Prefs.GetInt(AgeKeys.Decision) != 0;

    /// <summary>Goes on when year and consent are known, else asks for what is missing.</summary>
    public void ageVerif()
    {
        var dialog = StoredYear == 0 ? ageVerificationCanvas : GDPRCanvas;
        if (IsDecided || dialog == null)
        {
            HideDialogs();
            settings.ageVerifYear = StoredYear;
            myloadLevel();
            return;
        }
        Show(dialog);
        Begin(GoOnWhenDecided());
    }

    IEnumerator<Wait> GoOnWhenDecided()
    {
        while (!IsDecided) yield return Wait.EndOfFrame;
        ageVerif();
    }

    void FindDialogs()
    {
        var gate = Scenes.FindAny("Zelvora Age Verification");
        if (ageVerification) ageVerificationCanvas = gate;
        else Hide(gate);
        GDPRCanvas = Scenes.FindAny("Zelvora GDPR");
    }

    void SettleAge()
    {
        if (TagForChildDirectedTreatment)
        {
            StoreYear(DateTime.Now.Year - ChildAge);
            Run.Prefs.SetInt(AgeKeys.Decision, AgeKeys.Accepted);
            Run.Prefs.SetInt(AgeKeys.Pick, ChildAge);
            return;
        }
        var wasInterrupted = ageVerification && StoredYear > 0 && !IsDecided;
        if (wasInterrupted) Forget(AgeKeys.Pick, AgeKeys.Decision, AgeKeys.BirthYear);
        if (noAgeGateShow && StoredYear < 1)
        {
            StoreYear(AgeKeys.NotAsked);
            Forget(AgeKeys.Pick, AgeKeys.Decision);
        }
        // Not every way on passes the age check, and a child must not count as grown up on the others.
        if (ageVerification && IsDecided) settings.ageVerifYear = StoredYear;
    }

    void StoreYear(int year)
    {
        Run.Prefs.SetInt(AgeKeys.BirthYear, year);
        settings.ageVerifYear = year;
    }

    void Show(SceneObject dialog)
    {
        stopGUI = true;
        HidePicture();
        logo.Active = false;
        Logo.SkipArrival(logo);
        if (dialog != ageVerificationCanvas) Hide(ageVerificationCanvas);
        dialog.Active = true;
    }

    void HideDialogs()
    {
        Hide(ageVerificationCanvas);
        Hide(GDPRCanvas);
    }

    static void Forget(params string[] keys)
    {
        foreach (var key in keys) Run.Prefs.Delete(key);
    }
}
