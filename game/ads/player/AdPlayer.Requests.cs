using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>
/// The messages with which scenes ask for a break. Each is answered once, with "ZelvoraVideoAdFinished" and whether something was seen;
/// only a timed request that comes too early is not.
/// </summary>
public sealed partial class AdPlayer
{
    const string Answer = "ZelvoraVideoAdFinished";
    const float FirstPause = 7; // seconds after an advertisement, until the server has told its own

    /// <summary>Who gets the answer of the break that is under way.</summary>
    SceneObject? MessageBackObject;

    /// <summary>The kind of the newest request: it passes the pause between advertisements; it wants a rewarded video.</summary>
    bool playNow, incentive;

    float waitStartTimeSave, playStartTime; // seconds on the wall

    /// <summary>The moment on the wall at which the pause between two advertisements ends.</summary>
    public float timeToWaitTillNewList;

    public bool isRewarded;

    public void ZelvoraShowVideoAd(SceneObject sender) => Ask(sender, instant: false, rewarded: false);

    public void ZelvoraShowVideoAdInstant(SceneObject sender) => Ask(sender, instant: true, rewarded: false);

    public void ZelvoraShowVideoAdForReal(SceneObject sender)
    {
        RestartAllInterstitial();
        var earlier = MessageBackObject;
        MessageBackObject = sender;
        if (showingAd)
        {
            if (earlier != null && earlier != sender) earlier.Send(Answer, false); // or its scene would wait for ever
            return;
        }
        (state, adSeen, actualAd) = (BreakState.Asked, false, 0);
        waitStartTimeSave = playStartTime = Time.RealNow;
        var hasSource = Script.AdPriorityURL.Address != "" || AdNetwork.Current.IsAvailable || InterstitialWindowsReady;
        var isWorthAsking = hasSource && ZVNetwork.ZVOnline();
        if (isWorthAsking || Settings.ZelvoraNoConnectionActive)
        {
            Debug?.Info("VAD---ZelvoraShowVideoAdForReal 1");
            Begin(GetMyAdsPriorityList());
            return;
        }
        Debug?.Info("VAD---ZelvoraShowVideoAdForReal 2");
        Reply(false);
    }

    void Ask(SceneObject sender, bool instant, bool rewarded)
    {
        (playNow, incentive, isRewarded) = (instant, rewarded, false);
        ZelvoraShowVideoAdForReal(sender);
    }

    /// <summary>The last thing that a break does: the asker may ask again within the call.</summary>
    void Reply(bool seen)
    {
        state = BreakState.None;
        Run.Sound.Paused = false;
        if (MessageBackObject != null) MessageBackObject.Send(Answer, seen);
    }

    IEnumerator<Wait> GetMyAdsPriorityList()
    {
        Debug?.Info($"VAD---GetMyAdsPriorityList---->>>>> {timeToWaitTillNewList} < {Time.RealNow}  playNow: {playNow}");
        if (timeToWaitTillNewList >= Time.RealNow && !playNow)
        {
            Debug?.Info("VAD---GetMyAdsPriorityList---->>>>> 5");
            Reply(false);
            yield break;
        }
        if (Settings.getPrioList)
        {
            loadingStatus();
            var web = AskForOrder(atStart: false);
            while (!web.status) yield return Wait.Frame;
            if (OrderIn(web) is { } order)
            {
                adOrder = order;
                PauseFor(order[0].Split(':').ElementAtOrDefault(1));
            }
        }
        if (state == BreakState.Asked) internalShowAd();
    }

    /// <summary>Tells the server what was seen; it answers with the pause until the next advertisement.</summary>
    IEnumerator<Wait> adPlayedLog(string adnetwork, string ad_id)
    {
        const string prefix = "VAD ++++++++++++++ ";
        if (!ZVNetwork.ZVOnline()) yield break;
        timeToWaitTillNewList = Time.RealNow + FirstPause;
        Form form = [new("ad_network", adnetwork), new("ad_id", ad_id), .. Form.OfApp(ownApps: false)];
        var web = ServerCall.Text(Script.adPlayedLogURL.Address, form, Timeout1, Timeout2);
        while (!web.status) yield return Wait.Frame;
        if (web.error == null)
        {
            Debug?.Info(prefix + "Wait time/text received: " + web.textResult);
            PauseFor(web.textResult);
            Debug?.Info(prefix + (timeToWaitTillNewList > 0 ? $"1. time to wait {timeToWaitTillNewList}" : "2. time to wait "));
        }
        Debug?.Info(prefix + "just logged the ad for " + adnetwork);
        Analytics.Log("interstitial", "ad_network", adnetwork);
    }

    /// <param name="seconds">Anything but a whole number above 0 ends the pause.</param>
    void PauseFor(string? seconds) => timeToWaitTillNewList = int.TryParse(seconds, out var number) && number >= 1 ? Time.RealNow + number : 0;
}
