/*
 * Tells the first opening of the start scene from a later one by whether the kept settings object
 * is already there. Wake finds or makes that object and fills it; Start reads it to build the
 * query, so Wake has to come first. Start then quits, or begins a routine that waits ShowTime and
 * calls myloadLevel.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>On the object "PreAd" of the start scene: makes the run's settings and goes on to the hub. Opened again, it ends the game.</summary>
public sealed class CallJavaBridge : Component
{
    /// <summary>Build index of the scene that comes next.</summary>
    public int nextLevel = 1;

    public float ShowTime = 2; // seconds

    public string myAppName = "Playhouse", myAppVersion = "1.0", myBundleIdentifier = "playhouse";
    public int myBundleVersionCode = 1;
    public bool familyApp = true, ageVerification, TagForChildDirectedTreatment = true;

    GlobalVariables settings = null!;

    protected override void Wake()
    {
        if (GlobalVariables.Find() is { } known)
        {
            settings = known;
            // Start quits on this value, and CheckOptimization begins no test on it.
            settings.global_postpread = "postad";
        }
        else
        {
            settings = new() { global_postpread = "pread" };
            var item = new SceneObject(GlobalVariables.ObjectName) { Components = { settings } };
            Scenes.Place(item);
            // Without this the object would go with the scene, and a second opening would look
            // like the first.
            item.Keep();
        }
        settings.global_app_name = AppQuery.CleanName(myAppName);
        settings.global_app_build_id = AppQuery.Clean(myBundleIdentifier);
        (settings.familyApp, settings.ageVerification) = (familyApp, ageVerification);
        settings.TagForChildDirectedTreatment = TagForChildDirectedTreatment;
        // Gives an age of about four: in 2030 the year becomes 2026. Without the tag the year
        // stays as it was.
        if (TagForChildDirectedTreatment) settings.ageVerifYear = DateTime.Now.Year - 4;
        Run.Device.StorePage = Servers.Current.StorePage;
        SwitchSpinner(false);
    }

    protected override void Start()
    {
        settings.global_app_query = AppQuery.Build(myAppVersion, myBundleVersionCode, settings.global_app_name, settings.global_app_build_id);
        // Appends to the query, so the line that builds it must come before.
        if (Scenes.Find("About")?.Get<About>() is { } about) settings.global_app_query += "&" + about.alltogether;
        Run.Prefs.SetInt("HomeButtonPressedInGame", 0);
        if (settings.global_postpread == "postad") Run.Quit();
        else Begin(GoOn());
    }

    /// <summary>Leaves the start scene for the next one.</summary>
    public void myloadLevel()
    {
        SwitchSpinner(true);
        // The optimiser lets a running speed test finish first; without it the scene loads at
        // once.
        if (Scenes.Find("Optimize Screen Resolution")?.Get<OptimizeScreen>() is { } optimizer) optimizer.LoadLevelAndOptimize(nextLevel);
        else Scenes.Load(nextLevel);
    }

    IEnumerator<Wait> GoOn()
    {
        yield return Wait.Seconds(ShowTime);
        myloadLevel();
    }

    static void SwitchSpinner(bool on)
    {
        if (Scenes.Find("Loading Indicator")?.Get<loadingActivityIndicator>() is { } spinner) spinner.Enabled = on;
    }
}
