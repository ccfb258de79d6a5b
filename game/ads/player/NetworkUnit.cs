/*
 * Creates, loads and renews the advertisement of one kind for the player, which asks IsReady
 * during its walk over the order. Every load goes through LoadInTurn, which waits for a slot that
 * the player hands out, so an advertisement is not loaded yet when CreateAndLoad returns. What the
 * network tells comes back through the player's inbox to Handle, which retries a failed load,
 * passes the end of an advertisement to the player or marks the reward.
 */
using Playhouse.Engine;
using Playhouse.Engine.Routines;

namespace Playhouse.Game.Ads;

/// <summary>
/// Keeps one full-screen advertisement of a network ready. An interstitial gets a new object for every advertisement;
/// rewarded videos share the network's one, which is loaded again.
/// </summary>
public sealed class NetworkUnit(AdPlayer player, UnitKind kind)
{
    const int MostRetries = 5; // in a run

    string myOrientation = AdScreen.Orientation;
    /// <summary>
    /// Not set back after a load that succeeds: the five retries are for the whole life of the
    /// unit.
    /// </summary>
    int correctErrorsTimes;
    /// <summary>
    /// Both stay true once set. The second keeps CreateAndLoad from listening again to the shared
    /// rewarded object, which would handle each event twice; for interstitials it remains false, as
    /// each new object needs its own listener.
    /// </summary>
    bool isExcluded, listensToRewarded;

    public UnitKind Kind => kind;

    public INetworkAd? Ad { get; private set; }

    public bool IsActive => player.Allows(kind) && !isExcluded;

    string UnitId => kind.UnitId(player.Settings);

    bool LacksId => kind.NeedsId && UnitId == "";

    Log? Debug => player.Debug;

    public void CreateAndLoad()
    {
        if (LacksId) return;
        if (player.IsWeakDevice && kind.IsExcludedWhenWeak(player.Settings))
        {
            isExcluded = true;
            // Without the second flag off, AskForOrder would go on telling the server that
            // rewarded videos are wanted.
            if (kind.IsRewarded) (player.Settings.AdmobIncentiveActive, player.Settings.AdmobIncentiveActiveIOS) = (false, false);
            return;
        }
        Tell(kind.Creating.Before);
        Stop();
        // The listener holds on to this very object, so that a late event from a replaced one can
        // be told from those of the current Ad.
        var made = Ad = kind.IsRewarded ? AdNetwork.Current.Rewarded : AdNetwork.Current.Interstitial(UnitId);
        if (!listensToRewarded) player.Inbox.Listen(made, (what, message) => Handle(made, what, message));
        listensToRewarded = kind.IsRewarded;
        LoadInTurn();
        if (kind.Timing != null) Debug?.Info($"{kind.Timing} timeSinceStartup: {Run.Current.Time.RealNow} waittime: {player.waitTimeUntilStarInitGoogle}");
        Tell(kind.Creating.After);
    }

    public void Stop()
    {
        // The rewarded object belongs to the network and is used again, so only the reference to
        // it is dropped.
        if (!kind.IsRewarded) Ad?.Destroy();
        Ad = null;
    }

    public void Restart()
    {
        Tell(kind.Restarting);
        CreateAndLoad();
    }

    /// <summary>Whether it can show now. One without an object makes a new one for the next time.</summary>
    internal bool IsReady()
    {
        if (!IsActive || LacksId) return false;
        if (kind.IsRewarded) Run.Current.Log.Info("VAD**** 1");
        if (Ad != null) return Ad.IsLoaded;
        Debug?.Info($"VAD*adOrder[actualAd]: {kind.Entry} NULL REFERENCE EXCEPTION catched! there is no object");
        CreateAndLoad();
        // The new object still has to wait for its slot and load, so the walk goes on to the next
        // entry.
        return false;
    }

    /// <summary>Asks for the next advertisement.</summary>
    internal void Renew()
    {
        if (kind.IsRewarded) LoadInTurn();
        else CreateAndLoad();
        myOrientation = AdScreen.Orientation;
    }

    internal void OnRotate(string orientation)
    {
        // The orientations are only logged, not compared: each call on an active unit loads anew.
        if (!IsActive) return;
        if (kind.IsRewarded)
        {
            LoadInTurn();
            return;
        }
        Debug?.Info($"VAD*{kind.Name} rotation {myOrientation} != {orientation}");
        CreateAndLoad();
    }

    /// <summary>
    /// The age marks and the slot are taken now, not when the wait is over.
    /// </summary>
    void LoadInTurn() => player.Begin(waitLoadAd(player.setAgePermissions(new()), player.ReserveLoadSlot()));

    IEnumerator<Wait> waitLoadAd(AdRequest request, float slot)
    {
        Debug?.Info($"{kind.Loading} init wait to init: start  {player.waitTimeUntilStarInitGoogle}");
        while (Run.Current.Time.RealNow < slot) yield return Wait.Frame;
        if (kind.IsRewarded) request.UnitId = UnitId;
        // Ad is read after the wait, so nothing is loaded if Stop has dropped it meanwhile.
        Ad?.Load(request);
        Debug?.Info($"{kind.Loading} init wait to init: done  {slot}");
    }

    void Handle(INetworkAd sender, AdEvent what, string message)
    {
        switch (what)
        {
            case AdEvent.Loaded: HandleInterstitialLoaded(); break;
            case AdEvent.FailedToLoad: HandleInterstitialFailedToLoad(sender, message); break;
            case AdEvent.Opened: HandleInterstitialOpened(); break;
            case AdEvent.Closed: HandleInterstitialClosed(sender); break;
            case AdEvent.LeftApplication: HandleInterstitialLeftApplication(); break;
            case AdEvent.Rewarded: HandleRewardBasedVideoRewarded(); break;
        }
    }

    void HandleInterstitialLoaded() => Debug?.Info(kind.Handler + "Loaded event received.");

    void HandleInterstitialOpened() => Debug?.Info(kind.Handler + "Opened event received");

    void HandleInterstitialLeftApplication() => Debug?.Info(kind.Handler + "LeftApplication event received");

    void HandleInterstitialFailedToLoad(INetworkAd sender, string message)
    {
        Debug?.Info($"{kind.Handler}FailedToLoad event received with message: {message}");
        // A failure of the advertisement that is running ends it instead of starting a retry.
        // Otherwise only the current object counts: with 0 to 4 retries behind it a new one is
        // made, with 5 it is left as it is.
        if (player.Runs(sender)) player.Closed(sender);
        else if (sender == Ad && correctErrorsTimes < MostRetries) Retry();
    }

    void Retry()
    {
        Tell(kind.Retrying);
        CreateAndLoad();
        correctErrorsTimes++;
    }

    void HandleInterstitialClosed(INetworkAd sender)
    {
        Debug?.Info(kind.Handler + "Closed event received");
        player.Closed(sender);
    }

    void HandleRewardBasedVideoRewarded()
    {
        // EndBreak answers a rewarded request with this mark, and Ask clears it for the next one.
        player.isRewarded = true;
        Debug?.Info("Admob HandleRewardBasedVideoRewarded event received.");
    }

    void Tell(string? line)
    {
        // The line is a format: {0} becomes familyApp, and a literal brace must be doubled or
        // Format throws while debug messages are on.
        if (line != null) Debug?.Info(string.Format(line, player.familyApp));
    }
}
