using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// On the object "ZelvoraVideoAds", for the whole run: plays the advertisement breaks that scenes ask for, in an order that the server sends.
/// This file is its start: it learns the player's age, and which networks to use.
/// </summary>
public sealed partial class AdPlayer : Component
{
    const string ObjectName = "ZelvoraVideoAds";
    const string HouseEntry = "zelvorainterstitial";
    const int Slots = 30;
    const int waitFramesBeforeActivating = 10;
    const float Timeout1 = 5, Timeout2 = 15; // seconds

    public PlayerSettings Settings { get; private set; } = null!;

    /// <summary>The names of what may be shown; the first that is ready is.</summary>
    public string[] adOrder = [];

    public bool ageVerification, familyApp, over13 = true, over16 = true;

    /// <summary>The year of birth; 0: not known.</summary>
    public int age;

    internal Log? Debug => Settings.debugMessages ? Log : null;

    internal bool IsWeakDevice => Run.Device.Cores <= Settings.StopProcessorLimit || Run.Device.Memory <= Settings.StopMemoryLimit;

    public static SceneObject Make() => new(ObjectName)
    {
        Components = { new AdPlayer(), new AdxCodeChanger() },
        Children = { new("Interstitial") { Components = { new zelvoraInterstitial() } }, NoConnectionPage.Make() },
    };

    protected override void Wake()
    {
        Object.Name = ObjectName;
        Settings = AdSettings.Current.Player.ForPlayer(AdSettings.Current);
        if (Scenes.Find<AdPlayer>() != this)
        {
            Object.Remove();
            return;
        }
        Object.Keep();
        adOrder = Settings.adOrder;
    }

    protected override void Start()
    {
        actualOrientation = AdScreen.Orientation;
        Begin(StartLater());
    }

    protected override void WhenRemoved()
    {
        if (Units.Length > 0) Debug?.Info("VAD*on application quit!");
        foreach (var unit in Units) unit.Stop();
        if (showingAd) Run.Sound.Paused = false;
    }

    /// <summary>Adds what a network must know about the player's age.</summary>
    public AdRequest setAgePermissions(AdRequest builder)
    {
        var marks = new AgeMarks(builder, Debug, "VAD");
        marks.Introduce(familyApp, age);
        if (!over13 || GlobalVariables.Find() is { TagForChildDirectedTreatment: true }) marks.AsChild(over13);
        else if (!over16) marks.AsUnderAgeOfConsent(over16);
        marks.LimitContent(DateTime.Now.Year - age);
        return builder;
    }

    IEnumerator<Wait> StartLater()
    {
        Debug?.Info("VAD-----Start Later");
        for (var i = 0; i < waitFramesBeforeActivating && Scenes.Active.Index == 0; i++) yield return Wait.EndOfFrame;
        GlobalVariables? global;
        while ((global = GlobalVariables.Find()) is not { global_app_name.Length: > 0 }) yield return Wait.EndOfFrame;
        (ageVerification, familyApp) = (global.ageVerification, global.familyApp);
        Settings.adMobPublisherId = StoreIds.Choose(global.global_app_build_id,
            Settings.adMobPublisherId, Settings.adMobPublisherIdAmazon, Settings.adMobPublisherIdSamsung, Settings.adMobPublisherIdHuawei);
        Debug?.Info($"VAD----age-verification----------------------------- familyapp:{familyApp} age:{ageVerification}");

        if (ageVerification)
        {
            while (global.ageVerifYear == 0) yield return Wait.EndOfFrame;
            TakeAge(global.ageVerifYear);
        }
        if (ageVerification || !familyApp) yield return Begin(ChooseNetworks());

        Debug?.Info("VAD---age verification: " + global.ageVerifYear);
        if (IsWeakDevice && Settings.AdmobCodeForBadDeviceAndroid != "") Settings.adMobPublisherId = Settings.AdmobCodeForBadDeviceAndroid;
        CreateUnits();
        if (Settings.ZelvoraInterstitialActive) zelvoraInterstitialInit();
    }

    void TakeAge(int year)
    {
        var years = DateTime.Now.Year - year;
        (age, over13, over16) = (year, AgeMarks.IsOver13(years), AgeMarks.IsOver16(years));
        Debug?.Info($"VAD----age is {DateTime.Now.Year} - {age} = {years}");
    }

    /// <summary>Of the networks that are switched on, only those stay on that the server names.</summary>
    IEnumerator<Wait> ChooseNetworks()
    {
        allowedNetworks = [];
        Debug?.Info("VAD=deactivation all");
        if (!ZVNetwork.ZVOnline()) yield break;
        var web = AskForOrder(atStart: true);
        while (!web.status) yield return Wait.EndOfFrame;
        if (OrderIn(web) is { } order)
        {
            adOrder = [.. order.Select(static entry => SaysDoNotAsk(entry) ? "" : entry)];
            if (order.Any(SaysDoNotAsk)) Settings.getPrioList = false;
        }
        timeToWaitTillNewList = 0;
        allowedNetworks = [.. adOrder.Skip(actualAd)];
    }

    /// <summary>Among the networks the server may also say that it need not be asked at every break.</summary>
    static bool SaysDoNotAsk(string entry) => entry.Contains("DONTgetPrioList");

    ZVWeb AskForOrder(bool atStart)
    {
        if (ageVerification) adOrder = [HouseEntry];
        var mayReward = Allows(UnitKind.Rewarded) || Settings.AdmobIncentiveActiveIOS;
        var form = Form.OfApp(); // at the start its fields come in another order
        if (playNow) form.Add("s", "y");
        if (mayReward && !atStart) form.Add("incentive", "true");
        if (age > 0) form.Add("y", age.ToString());
        if (atStart) form.Add("getPrioList", "y");
        if (mayReward && atStart) form.Add("incentive", "true");
        return ServerCall.Text(Script.AdPriorityURL.Address, form, Timeout1, Timeout2);
    }

    /// <summary>The entries of the server's reply as they stand; null when none was received.</summary>
    string[]? OrderIn(ZVWeb web)
    {
        var received = web.error == null && !Settings.testMode;
        Debug?.Info($"VAD---list received: {received}  {web.textResult}");
        return received ? [.. web.textResult.Split(',', Slots + 1).Take(Slots)] : null;
    }

    void zelvoraInterstitialInit()
    {
        const string weak = "VAD*zelvora Interstitial************************************ bad device?";
        if (IsWeakDevice) Debug?.Info(weak);
        if (IsWeakDevice && Settings.ZelvoraInterstitialExcludeWithBadDevice)
        {
            Debug?.Info(weak + " YES");
            Settings.ZelvoraInterstitialActive = false;
            return;
        }
        House.interstitialActive = true;
    }
}
