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
    int correctErrorsTimes;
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
            if (kind.IsRewarded) (player.Settings.AdmobIncentiveActive, player.Settings.AdmobIncentiveActiveIOS) = (false, false);
            return;
        }
        Tell(kind.Creating.Before);
        Stop();
        var made = Ad = kind.IsRewarded ? AdNetwork.Current.Rewarded : AdNetwork.Current.Interstitial(UnitId);
        if (!listensToRewarded) player.Inbox.Listen(made, (what, message) => Handle(made, what, message));
        listensToRewarded = kind.IsRewarded;
        LoadInTurn();
        if (kind.Timing != null) Debug?.Info($"{kind.Timing} timeSinceStartup: {Run.Current.Time.RealNow} waittime: {player.waitTimeUntilStarInitGoogle}");
        Tell(kind.Creating.After);
    }

    public void Stop()
    {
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
        if (!IsActive) return;
        if (kind.IsRewarded)
        {
            LoadInTurn();
            return;
        }
        Debug?.Info($"VAD*{kind.Name} rotation {myOrientation} != {orientation}");
        CreateAndLoad();
    }

    void LoadInTurn() => player.Begin(waitLoadAd(player.setAgePermissions(new()), player.ReserveLoadSlot()));

    IEnumerator<Wait> waitLoadAd(AdRequest request, float slot)
    {
        Debug?.Info($"{kind.Loading} init wait to init: start  {player.waitTimeUntilStarInitGoogle}");
        while (Run.Current.Time.RealNow < slot) yield return Wait.Frame;
        if (kind.IsRewarded) request.UnitId = UnitId;
        Ad?.Load(request);
        Debug?.Info($"{kind.Loading} init wait to init: done  {slot}");
    }

    void Handle(INetworkAd sender, AdEvent what, string message)
    {
        Debug?.Info(what switch
        {
            AdEvent.Rewarded => "Admob HandleRewardBasedVideoRewarded event received.",
            AdEvent.Loaded => $"{kind.Handler}{what} event received.",
            AdEvent.FailedToLoad => $"{kind.Handler}{what} event received with message: {message}",
            _ => $"{kind.Handler}{what} event received",
        });
        if (what == AdEvent.Closed) player.Closed(this);
        if (what == AdEvent.Rewarded) player.isRewarded = true;
        if (what != AdEvent.FailedToLoad || sender != Ad || correctErrorsTimes >= MostRetries) return;
        Tell(kind.Retrying);
        CreateAndLoad();
        correctErrorsTimes++;
    }

    void Tell(string? line)
    {
        if (line != null) Debug?.Info(string.Format(line, player.familyApp));
    }
}
