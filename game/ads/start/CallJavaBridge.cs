/*
 * Decides on Android what the start scene leads to: the next scene, the age question or the end of
 * the game. Wake collects the settings and picks the advertisement's address; Start completes the
 * query and the version label, then begins the request. The close button and the back key both
 * call Continue, which goes by prePostAd. That is set to quitting when an earlier opening has left
 * its GlobalVariables behind. The drawing code reads versionLabel, isLeaving and StopShowingPread,
 * so the moment each one changes decides what is on the screen.
 */
using System.Globalization;
using Playhouse.Engine;
using Playhouse.Engine.Device;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// On the object "PreAd" of the start scene: makes the run's settings, has the age asked for or shows an advertisement, and goes on to the hub.
/// Opened again, it shows another one and ends the game.
/// </summary>
public sealed partial class CallJavaBridge : Component
{
    /// <summary>
    /// Compared as plain text: with any other value Continue would still lead into the game, but
    /// Preload would do nothing.
    /// </summary>
    const string Starting = "pread", Quitting = "postad";

    /// <summary>Build index of the scene that comes next.</summary>
    const int NextLevel = 1;

    public bool useOptimizer = true;
    public bool debugOn;

    /// <summary>What greets the player, unless the age is being asked for.</summary>
    public required SceneObject logo;

    /// <summary>
    /// Wake overwrites these and the four flags below from Publisher.Current, so values assigned
    /// before it do not last.
    /// </summary>
    public string myAppName = "", myAppVersion = "", myBundleIdentifierAndroid = "", myBundleVersion = "";
    public int myBundleVersionCode;
    public bool familyApp, ageVerification, TagForChildDirectedTreatment, noAgeGateShow;

    /// <summary>"pread" or "postad": whether the way on leads into the game or out of it.</summary>
    public string prePostAd = Starting;

    /// <summary>
    /// Null until MakeGlobalVariables has run; on a platform other than Android, Wake returns
    /// before that.
    /// </summary>
    GlobalVariables settings = null!;
    string myQuery = "", versionPatch = "";

    /// <summary>
    /// With debugOn off this is null, so the calls through ?. are skipped and their messages are
    /// not even put together.
    /// </summary>
    Log? Debug => debugOn ? Log : null;

    /// <summary>Whether the machine has the services that advertising networks build on.</summary>
    public static bool IsPlayServicesAvailable() => AdNetwork.Current.IsAvailable;

    protected override void Wake()
    {
        if (Run.Device.Platform != Platform.Android)
        {
            Enabled = false;
            return;
        }
        if (Scenes.Find<CallJavaBridge>() != this) Object.Remove();
        if (!useOptimizer)
            foreach (var name in (string[])[OptimizeScreen.ObjectName, "Background Screen Optimizer"]) Hide(Scenes.Find(name));
        // The order matters from here: MakeGlobalVariables copies the fields that ReadSettings
        // fills, and it settles prePostAd and the build id, which the address and the query below
        // need.
        ReadSettings();
        Run.Prefs.SetInt("zvratingNoMoreSession", 0);
        FindDialogs();
        MakeGlobalVariables();
        myPreADUrl = (prePostAd == Quitting ? Script.myPostADUrl : Script.myPreADUrl).Address;
        myQuery = AppQuery.Build(myAppVersion, myBundleVersionCode, myAppName, settings.global_app_build_id);
        versionPatch = Scenes.Find("About")?.Find<About>()?.patchVersion().ToString(CultureInfo.InvariantCulture) ?? "";
        Run.Device.StorePage = Servers.Current.StorePage;
        SwitchSpinner(false);
    }

    protected override void Start()
    {
        Debug?.Info("Pread ----- Start");
        SettleAge();
        // The space keeps the label from being empty even if both parts are, and IsStarted relies
        // on that.
        versionLabel = $"{versionPatch} {ZGPVersion()}";
        if (Scenes.Find("About")?.Find<About>() is { } about) myQuery += "&" + about.alltogether;
        // Stored after About's part is appended and before the request begins, so the settings
        // hold the whole query by then.
        settings.global_app_query = myQuery;
        Run.Prefs.SetInt("HomeButtonPressedInGame", 0);
        Debug?.Info("Pread ----- Start at the End");
        Begin(GetAndroidPreAd());
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Dialog, TakeBackKey);

    /// <summary>Who comes back to the game wants to play on.</summary>
    protected override void Paused(bool away)
    {
        // This undoes Quitting: Continue then loads the next scene instead of ending the game.
        if (!away) prePostAd = Starting;
    }

    /// <summary>Leaves the start scene for the next one.</summary>
    public void myloadLevel()
    {
        // Set first, because from now on DrawGui shows no more than the version and Preload starts
        // nothing.
        isLeaving = true;
        ShowLogo();
        SwitchSpinner(true);
        if (useOptimizer && OptimizeScreen.Find() is { } optimizer)
        {
            // Combined with |=, so an earlier true survives; DrawGui then takes the poster away
            // while the optimizer works.
            StopShowingPread |= settings.optimizeAppSlow;
            Debug?.Info("Pread --- myloadLevel going through optimizer");
            optimizer.LoadLevelAndOptimize(NextLevel);
            return;
        }
        settings.optimizeAppSlow = false;
        Debug?.Info("Pread --- myloadLevel going NOT through optimizer");
        Way.To(NextLevel);
    }

    /// <summary>Has the next scene prepared while this one shows.</summary>
    public void Preload()
    {
        if (useOptimizer && prePostAd == Starting && !isLeaving) OptimizeScreen.Find()?.LoadLevel(NextLevel);
    }

    void Continue()
    {
        // Quitting wins over the age. With familyApp false and ageVerification true the age is
        // asked for; either flag the other way loads the next scene directly.
        if (prePostAd == Quitting) QuitWait();
        else if (familyApp || !ageVerification) myloadLevel();
        else ageVerif();
    }

    /// <summary>On, without a look at the age.</summary>
    void Leave()
    {
        if (prePostAd == Quitting) QuitWait();
        else myloadLevel();
    }

    void QuitWait()
    {
        Debug?.Info("CallJavaBridge: quit now");
        Run.Quit();
    }

    bool TakeBackKey()
    {
        // Until Start has set the label, or while stopGUI holds, the key does nothing here and
        // false is returned.
        if (stopGUI || !IsStarted) return false;
        Continue();
        return true;
    }

    bool IsStarted => versionLabel != "";

    void ReadSettings()
    {
        var edition = Publisher.Current;
        myBundleIdentifierAndroid = OrStandard(edition.AppId, nameof(myBundleIdentifierAndroid), "com.zelv.preadplugintest");
        myAppVersion = OrStandard(edition.AppVersion, nameof(myAppVersion), "1.0");
        myBundleVersion = OrStandard(edition.BundleVersion, nameof(myBundleVersion), "1.0");
        myAppName = AppQuery.CleanName(OrStandard(edition.AppName, nameof(myAppName), "Test"));
        myBundleVersionCode = edition.VersionCode;
        if (myBundleVersionCode == 0) WarnEmpty(nameof(myBundleVersionCode));
        (familyApp, ageVerification) = (edition.FamilyApp, edition.AgeGate);
        (TagForChildDirectedTreatment, noAgeGateShow) = (edition.ChildDirected, edition.SkipAgeQuestion);
    }

    void MakeGlobalVariables()
    {
        // The settings object is kept across scenes, so finding one means that this scene was
        // opened before in the same run.
        if (GlobalVariables.Find() is { } known)
        {
            (settings, prePostAd) = (known, Quitting);
        }
        else
        {
            settings = new();
            Scenes.Place(new(GlobalVariables.ObjectName) { Components = { settings } });
            settings.Object.Keep();
        }
        settings.global_postpread = prePostAd;
        // Once true, this stays true at later openings, while ageVerification below takes the new
        // value each time.
        settings.familyApp |= familyApp;
        settings.ageVerification = ageVerification;
        settings.global_app_name = myAppName;
        settings.global_app_build_id = AppQuery.Clean(myBundleIdentifierAndroid);
        settings.TagForChildDirectedTreatment = TagForChildDirectedTreatment;
    }

    string ZGPVersion()
    {
        var file = Path.Combine(Run.Content.Folder, "settings", "ZGPversion.txt");
        if (!File.Exists(file)) return "<=14";
        // Breaks and tabs vanish inside the text too: "1.\n5\r\n" becomes "1.5". Spaces stay.
        var version = string.Concat(File.ReadAllText(file).Split('\n', '\r', '\t'));
        Debug?.Info("Pread -----ZGP VERSION: " + version);
        return version;
    }

    static string OrStandard(string value, string name, string standard)
    {
        // Only "" is replaced; a value of blanks passes as it is.
        if (value != "") return value;
        WarnEmpty(name);
        return standard;
    }

    static void WarnEmpty(string name) => Log.Warning($"NO {name} in CallJavaBridge.cs FOUND!!!! - Setting id to standard id.");

    static void SwitchSpinner(bool on)
    {
        if (loadingActivityIndicator.Find() is { } spinner) spinner.Enabled = on;
    }

    static void Hide(SceneObject? item)
    {
        if (item != null) item.Active = false;
    }
}
