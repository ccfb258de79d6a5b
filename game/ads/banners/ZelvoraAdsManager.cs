/*
 * Runs a fixed list of banner sources as a small state machine. GetMyAdsPriorityList starts at the
 * first entry, checkAds shows an entry and sets its times, and Update then polls the active banner
 * through Result and lets Follow wait, keep it or go on to the next. Update acts only while
 * readyToShowAds is set; checkBanner starts the list when it is not. Scenes, Place and the loading
 * screens can hold everything back, and without a network the house banner takes over.
 */
using Playhouse.Engine.Device;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// On the object "ZelvoraAdsManager", for the whole run: keeps at most one banner on the screen. It tries the networks in a fixed order,
/// goes on to the next when one fails, and begins anew every minute.
/// </summary>
public sealed partial class ZelvoraAdsManager : Component, IBanners
{
    public const string ObjectName = "ZelvoraAdsManager";

    /// <summary>
    /// Only the values count, in this order: 7, 1, 2, 3, 4, 5, 6, which is AdX, AdMob, Server,
    /// InMobi, Smaato, Unused, Microsoft.
    /// </summary>
    const string myAdsPriorityList = "a1=7&a2=1&a3=2&a4=3&a5=4&a6=5&a7=6";
    const float TimeToLoad = 5; // seconds
    const string NotSupported = "OSnotSupported";

    /// <summary>A network's code is its number here plus one.</summary>
    enum Entry { AdMob, Server, InMobi, Smaato, Unused, Microsoft, AdX }

    static readonly int[] localAdsPriorityList = [.. AppQuery.Pairs(myAdsPriorityList).Select(static pair => int.Parse(pair.Value))];

    public bool debug, printDebugLog, printDebugStreamer;
    public bool activateAdmob = true, activateZelvora = true, activateHouseAd = true, activateAdx = true;

    /// <summary>Seconds of game time after which a working banner is asked for anew.</summary>
    const float SecondsToWaitCheck = 60;

    /// <summary>Only their number counts: a higher code selects the first network.</summary>
    public int[] priorityAdsProviderCodeArray = [1, 2, 3, 4, 5, 6, 7];

    /// <summary>Build indices of scenes without a banner.</summary>
    public int[] dontShowBannerOnLevel = [];

    /// <summary>The banner that needs no network has been started.</summary>
    public bool showHouseAdBanner;

    /// <summary>The banners have been removed for a scene without one.</summary>
    public bool levelNoAds = true;

    /// <summary>
    /// Filled by Wake from the children that Make creates; the names there and in Wake must agree.
    /// </summary>
    IBanner adMobBannerAndroidScript = null!, adxBannerScript = null!, MicrosoftBannerScript = null!;
    IBanner ZelvoraBannerScript = null!, ZelvoraHouseAdScript = null!;
    Entry activeBanner;
    int actualPriorityBannerPosition;
    /// <summary>
    /// waitTimeToChangeAd is when a working banner gives way to a new run of the list,
    /// giveTheAdSomeTime the deadline of one that is still loading.
    /// </summary>
    float waitTimeToChangeAd, giveTheAdSomeTime; // game time; 0: none
    bool readyToShowAds;

    public bool dontShowBannerNow { get; set; }

    /// <summary>A scene is on its way, behind the spinner or behind the doors.</summary>
    public static bool dontShowBannerLoading => loadingActivityIndicator.dontShowBannerLoading;

    public static ZelvoraAdsManager? Find() => Scenes.Find(ObjectName)?.Find<ZelvoraAdsManager>();

    BannerLog? Debug => debug ? new("ZAM - ", printDebugLog, printDebugStreamer) : null;

    bool SceneHasNone => dontShowBannerOnLevel.Contains(Scenes.Active.Index);

    public static SceneObject Make(params int[] scenesWithout) => new(ObjectName)
    {
        Components = { new ZelvoraAdsManager { dontShowBannerOnLevel = scenesWithout } },
        Children =
        {
            new("AdMobBanner Android IOS") { Components = { new ZelvoraAdMobAndroidIOSAdapter() } },
            new("AdxBanner") { Components = { new ZelvoraAdxAdapter() } },
            new("ZelvoraBanner") { Components = { new ZelvoraBanner() } },
            new("ZelvoraHouseMultiAd") { Components = { new ZelvoraHouseAd() } },
            new("WindowsBanner") { Components = { new ZelvoraWindowsPhoneAdapter() } },
        },
    };

    /// <summary>Starts the list, unless it runs or the scene has no banner.</summary>
    public void checkBanner()
    {
        // While the list runs this does nothing, so a scene load does not disturb the banner that
        // shows.
        if (!readyToShowAds && !dontShowBannerNow && !SceneHasNone) GetMyAdsPriorityList();
    }

    public void deactivateAds()
    {
        removeAllAds("all");
        // Update rests from here on, but only until activateAds or the next checkBanner, which a
        // scene load or Place can bring.
        readyToShowAds = false;
    }

    public void activateAds()
    {
        (showHouseAdBanner, giveTheAdSomeTime) = (false, 0);
        Debug?.Info("Activate Ads again - Start to show new banner");
        // The list begins at its first entry even if it is already running.
        GetMyAdsPriorityList();
    }

    /// <summary>Where the banners are from now on; it holds for later scenes too.</summary>
    public void Place(string position)
    {
        dontShowBannerNow = position == IBanner.Nowhere;
        foreach (var banner in (IBanner[])[MicrosoftBannerScript, adxBannerScript, adMobBannerAndroidScript, ZelvoraHouseAdScript])
            banner.SetPosition(position);
        // The publisher's own banner is not told of Nowhere. Clearing levelNoAds makes the next
        // Update remove it with the others, provided the list runs.
        if (dontShowBannerNow) levelNoAds = false;
        else ZelvoraBannerScript.SetPosition(position);
        // Lets ShowOffline start the house banner again if there is no network.
        showHouseAdBanner = false;
        checkBanner();
    }

    /// <param name="noRemove">"admob", "adx" or "zelvora" stays; "all" names none.</param>
    public void removeAllAds(string noRemove)
    {
        if (activateAdmob && noRemove != "admob") adMobBannerAndroidScript.RemoveAd();
        if (activateAdx && noRemove != "adx") adxBannerScript.RemoveAd();
        // The house banner goes whatever noRemove says. A network that is switched off is not
        // touched, so remove its banner before clearing its switch.
        ZelvoraHouseAdScript.RemoveAd();
        if (activateZelvora && noRemove != "zelvora") ZelvoraBannerScript.RemoveAd();
    }

    /// <summary>A banner that has loaded only after its turn, or when no banner may show any more, is taken off again.</summary>
    public void ShouldIBeActive(string adSystem)
    {
        // The network banners call this when they have loaded, possibly long after the list has
        // moved on to another entry.
        var isWanted = readyToShowAds && !IsHeldBack && !SceneHasNone;
        if (adSystem == "admob" && !(isWanted && activeBanner == Entry.AdMob)) adMobBannerAndroidScript.RemoveAd();
        if (adSystem == "adx" && !(isWanted && activeBanner == Entry.AdX)) adxBannerScript.RemoveAd();
    }

    bool IsHeldBack => dontShowBannerNow || dontShowBannerLoading;

    protected override void Wake()
    {
        // A second manager, such as one from a scene entered again, removes itself; the first one
        // is kept across scenes.
        if (Scenes.Find<ZelvoraAdsManager>() != this) Object.Remove();
        else Object.Keep();
        (adMobBannerAndroidScript, adxBannerScript) = (Child("AdMobBanner Android IOS"), Child("AdxBanner"));
        (ZelvoraBannerScript, ZelvoraHouseAdScript, MicrosoftBannerScript) = (Child("ZelvoraBanner"), Child("ZelvoraHouseMultiAd"), Child("WindowsBanner"));

        IBanner Child(string name) => Object.Child(name).Get<IBanner>();
    }

    protected override void SwitchedOn() => Scenes.Loaded += SceneLoaded;

    protected override void SwitchedOff() => Scenes.Loaded -= SceneLoaded;

    protected override void Update()
    {
        if (!readyToShowAds) return;
        // The banner is about to be removed, so its minute is void: at 0 the next OK in
        // KeepShowing starts the list anew.
        if (IsHeldBack) waitTimeToChangeAd = 0;
        if (IsHeldBack || SceneHasNone)
        {
            // levelNoAds makes the removal happen once for each such stretch and not in every
            // frame.
            if (!levelNoAds) removeAllAds("all");
            levelNoAds = true;
            return;
        }
        levelNoAds = false;
        if (testNoNetwork || !ZVNetwork.ZVOnline()) ShowOffline();
        else Follow(Result());
    }

    void SceneLoaded(LoadedScene scene) => checkBanner();

    void GetMyAdsPriorityList()
    {
        var first = localAdsPriorityList[0];
        Debug?.Info("GetMyAdsPriorityList - 1 started the priority list download");
        (readyToShowAds, actualPriorityBannerPosition) = (false, 0);
        Debug?.Info($"GetMyAdsPriorityList - 5 Start to set the actual ad 0 - checkAds(localAdsPriorityList[0]) ==> {first}");
        if (dontShowBannerNow || SceneHasNone) return;
        Debug?.Info($"GetMyAdsPriorityList - 6 showing now ad - readyToShowAds: {readyToShowAds} checkAds(localAdsPriorityList[0]) ==> {first}");
        checkAds(first);
    }

    void checkAds(int selectedAdsProvider)
    {
        // Code 7 becomes entry 6, AdX; with seven codes an 8 would become AdMob.
        var entry = selectedAdsProvider > priorityAdsProviderCodeArray.Length ? Entry.AdMob : (Entry)(selectedAdsProvider - 1);
        // For Unused the previous entry stays active. In this list that is Smaato, whose result is
        // empty, so the next Update goes on to Microsoft.
        if (entry != Entry.Unused) activeBanner = entry;
        var isWindows = Run.Device.Platform == Platform.WindowsPhone;
        switch (entry)
        {
            case Entry.AdMob: Show(adMobBannerAndroidScript, "Admob", "admob", activateAdmob && !isWindows); break;
            case Entry.Server: Show(ZelvoraBannerScript, "Zelvora", "zelvora", activateZelvora); break;
            case Entry.AdX: Show(adxBannerScript, "ADX", "adx", activateAdx); break;
            case Entry.InMobi: Debug?.Info("Start inmobi"); break;
            case Entry.Smaato: Debug?.Info("Start smaato"); break;
            case Entry.Microsoft: Debug?.Info("Check Microsoft Banner"); break;
        }
        // This is set even for an entry that shows nothing, because Update must run for Follow to
        // pass on to the next one.
        waitTimeToChangeAd = Time.Now + SecondsToWaitCheck;
        (readyToShowAds, levelNoAds) = (true, false);
    }

    void Show(IBanner banner, string name, string adSystem, bool isOn)
    {
        Debug?.Info($"Check {name} Banner");
        if (!isOn) return;
        // Its own banner is spared, so that a network can reload the view it has instead of hiding
        // it first.
        removeAllAds(adSystem);
        banner.ShowAd();
        Debug?.Info($"Start {name} Banner");
    }

    /// <summary>
    /// Entries without a banner and AdMob or AdX when switched off give a text that is neither OK
    /// nor NotYet, which sends Follow to the next entry at once.
    /// </summary>
    string Result() => activeBanner switch
    {
        Entry.AdMob when activateAdmob => adMobBannerAndroidScript.CheckAd(),
        Entry.AdX when activateAdx => adxBannerScript.CheckAd(),
        Entry.Server => ZelvoraBannerScript.CheckAd(),
        Entry.Microsoft => NotSupported,
        _ => "",
    };

    void Follow(string result)
    {
        // The first NotYet sets the deadline: at 100 seconds it becomes 105, and until then later
        // calls return on the next line.
        if (result == IBanner.NotYet && giveTheAdSomeTime == 0) giveTheAdSomeTime = Time.Now + TimeToLoad;
        if (result == IBanner.NotYet && giveTheAdSomeTime >= Time.Now) return;
        // Cleared on each way out, so that the next entry gets its own five seconds.
        giveTheAdSomeTime = 0;
        if (result == IBanner.OK) KeepShowing();
        else TryNext(result);
    }

    void KeepShowing()
    {
        ZelvoraHouseAdScript.RemoveAd();
        showHouseAdBanner = false;
        // A banner started at 100 seconds is left alone up to 160; after that the list begins
        // again with its first entry.
        if (Time.Now <= waitTimeToChangeAd) return;
        Debug?.Info($"Update - Start to show new banner. readyToShowAds= {readyToShowAds} - Time: {Time.Now}");
        GetMyAdsPriorityList();
    }

    void TryNext(string result)
    {
        // The seven entries have positions 0 to 6; after position 6 the list begins again.
        if (actualPriorityBannerPosition + 1 < localAdsPriorityList.Length)
        {
            Debug?.Info($"Update - Show the next banner - result: {result} activeBanner: {(int)activeBanner} - Time: {Time.Now}");
            checkAds(localAdsPriorityList[++actualPriorityBannerPosition]);
            return;
        }
        Debug?.Info($"Update - Show FIRST banner - Time: {Time.Now}");
        GetMyAdsPriorityList();
    }

    void ShowOffline()
    {
        if (showHouseAdBanner) return;
        Debug?.Info($"NO NETWORK NOW SHOW HOUSEBANNER 1 {activateHouseAd}");
        if (!activateHouseAd) return;
        removeAllAds("all");
        // Set even if the house banner has no picture to show; it keeps this method from starting
        // it again in every frame.
        showHouseAdBanner = true;
        waitTimeToChangeAd = 0; // the banner that was removed would answer for one that shows
        Debug?.Info("NO NETWORK NOW SHOW HOUSEBANNER");
        ZelvoraHouseAdScript.ShowAd();
    }
}
