using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// A break itself: the walk over the order starts the first advertisement that is ready, and keeps sound, menus and banners away until it
/// has ended.
/// A screen of the house has a step that is called twice: to start it, and when it is over.
/// </summary>
public sealed partial class AdPlayer
{
    const float LatestStart = 20; // seconds after the request

    /// <summary>Seconds after which the back key ends an advertisement of a network, and after which it ends by itself: it may never tell its end.</summary>
    const float MayBeLeft = 45, Longest = 180;
    const int CoverDepth = -200_000_000;

    BreakState state;

    /// <summary>What is to be done when the advertisement that runs is over, whatever has been asked for meanwhile.</summary>
    Action complete = static () => { };

    bool adSeen;
    float hasRun;
    int actualAd;

    /// <summary>From the request until its answer.</summary>
    public bool showingAd => state != BreakState.None;

    /// <summary>An advertisement or a screen of the house fills the window.</summary>
    public bool adStarted => state > BreakState.Asked;

    bool IsOfNetwork => state > BreakState.House;

    zelvoraInterstitial House => Object.GetBelow<zelvoraInterstitial>();

    /// <summary>Starts an advertisement or completes the one that ran; when none runs after that, the break is over.</summary>
    public void internalShowAd()
    {
        if (IsOfNetwork)
        {
            complete();
            EndBreak();
        }
        else if (state == BreakState.Asked && !StartFirstReady()) EndBreak();
    }

    /// <summary>The step of the house's own interstitial, which makes the second call itself.</summary>
    public void ZelvoraInterstitial()
    {
        if (!Settings.ZelvoraInterstitialActive || !showingAd) return;
        if (adStarted)
        {
            Debug?.Info(" VAD*zelvora Interstitial*********************************** adseen TRUE zelvora");
            EndHouseScreen(HouseEntry, House.myRedirectFilename);
            return;
        }
        Debug?.Info("VAD*zelvora Interstitial************************************ gestartet");
        StartHouseScreen();
        House.showZvInterstitial();
    }

    /// <summary>The step of the screen that shows while there is no network; it too makes the second call.</summary>
    public void ZelvoraNoConnection()
    {
        if (!Settings.ZelvoraNoConnectionActive || !showingAd) return;
        if (adStarted)
        {
            Debug?.Info(" VAD*zelvora No Connection Interstitial *********************************** adseen TRUE");
            EndHouseScreen("zelvoranoconnection", "no connection interstitial shown");
            return;
        }
        Debug?.Info("VAD*zelvora No Connection Interstitial ************************************ gestartet");
        StartHouseScreen();
        Object.GetBelow<zelvoraNoConnection>().showNoConnectionInterstitial();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Advertisement, TakeBackKey);

    protected override void DrawGui()
    {
        if (!IsOfNetwork) return;
        Gui.Depth = CoverDepth;
        Gui.Fill(AdScreen.Whole, Color.Black);
        Gui.HiddenButton(AdScreen.Whole);
    }

    /// <summary>No press gets past an advertisement.</summary>
    bool TakeBackKey()
    {
        if (!adStarted) return false;
        if (HasRunFor(MayBeLeft)) internalShowAd();
        else House.Close();
        return true;
    }

    /// <summary>A network's advertisement has shown for so many seconds.</summary>
    bool HasRunFor(float seconds) => IsOfNetwork && hasRun > seconds;

    /// <summary>False when there is nothing to show. What was started may be over already.</summary>
    bool StartFirstReady()
    {
        if (!ZVNetwork.ZVOnline())
        {
            Debug?.Info("VAD*ZelvoraNoConnection -------------------------");
            if (!Settings.ZelvoraNoConnectionActive) return false;
            loadingStatus();
            ZelvoraNoConnection();
            return true;
        }
        Debug?.Info("VAD+INTERNEAL_SHOWAD++++++++++++++++++++++++++ start ads");
        Run.Sound.Paused = true;
        Debug?.Info($"VAD*actualAd={actualAd} -- adOrder.Length={adOrder.Length}");
        if (Time.RealNow > playStartTime + LatestStart)
        {
            Debug?.Info("VAD*BREAK-----------------------------------");
            return false;
        }
        for (; actualAd < adOrder.Length; actualAd++)
        {
            if (StepIfReady(adOrder[actualAd]) is not { } step) continue;
            loadingStatus();
            hasRun = 0;
            step();
            return true;
        }
        return false;
    }

    Action? StepIfReady(string entry)
    {
        var isHouseReady = !incentive && Settings.ZelvoraInterstitialActive && House.isReady != "";
        if (entry == HouseEntry) return isHouseReady ? ZelvoraInterstitial : null;
        if (entry == "windowsinterstitial") return IsWindowsReady() ? WindowsInterstitial : null;
        var unit = Array.Find(Units, unit => unit.Kind.Entry == entry);
        return unit != null && unit.Kind.IsRewarded == incentive && unit.IsReady() ? () => StartUnit(unit) : null;
    }

    void StartHouseScreen()
    {
        deactivateQuitButtonController();
        Run.Sound.Paused = true;
        state = BreakState.House;
    }

    void EndHouseScreen(string network, string id)
    {
        quitControllerObject.ComesBackBy(Begin(waitActivateQuitMenu()));
        adSeen = true;
        EndBreak();
        Begin(adPlayedLog(network, id));
    }

    void CountAsSeen(string network)
    {
        adSeen = true;
        Begin(adPlayedLog(network, ""));
    }

    void EndBreak()
    {
        Debug?.Info("VAD*adend************************************************ 1");
        loadingActivated = false;
        activateBanners();
        activateQuitMenu();
        if (adSeen || !ZVNetwork.ZVOnline())
        {
            Debug?.Info("VAD*adend************************************************ 2");
            actualAd = 0;
        }
        Reply(incentive ? isRewarded : adSeen);
    }
}
