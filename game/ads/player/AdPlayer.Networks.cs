using Playhouse.Engine.Device;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The advertisements of outside networks. They take the player away from the game, and are over when the player is back.</summary>
public sealed partial class AdPlayer
{
    const float LoadSpacing = 0.2f; // seconds

    /// <summary>So many updates after the player's return the advertisement counts as over, should the network say nothing.</summary>
    const int UpdatesAfterReturn = 2;

    internal readonly Inbox Inbox = new();

    /// <summary>The names in the server's first order; null where it is not asked, and every network that is switched on may be used.</summary>
    string[]? allowedNetworks;

    /// <summary>The advertisement that runs; none for the Windows edition's.</summary>
    INetworkAd? runningAd;

    string actualOrientation = "";
    long backSince;
    bool isAway;

    /// <summary>The moment on the wall of the last load that has been planned.</summary>
    public float waitTimeUntilStarInitGoogle;

    /// <summary>The interstitials have been destroyed until the next request.</summary>
    public bool adstopped;

    /// <summary>None until the start is complete.</summary>
    public NetworkUnit[] Units { get; private set; } = [];

    public void StopAllInterstitial()
    {
        Debug?.Info("VAD*stop all interstitials");
        if (adstopped) return;
        var endsBreak = Interstitials.Any(unit => unit.Ad != null && Runs(unit.Ad));
        foreach (var unit in Interstitials) unit.Stop();
        adstopped = true;
        Debug?.Info("VAD--- AD stopped");
        if (endsBreak) internalShowAd();
    }

    public void RestartAllInterstitial()
    {
        if (!adstopped) return;
        foreach (var unit in Interstitials) unit.Restart();
        adstopped = false;
        Debug?.Info("VAD--- AD restartet");
    }

    /// <summary>An advertisement is made for one shape of the screen.</summary>
    public void OnRotate(string orientation)
    {
        foreach (var unit in Units) unit.OnRotate(orientation);
    }

    internal bool Allows(UnitKind kind) => kind.IsOn(Settings) && (allowedNetworks == null || allowedNetworks.Contains(kind.Entry));

    /// <summary>The moment for one more load: the networks get them one after the other.</summary>
    internal float ReserveLoadSlot() => waitTimeUntilStarInitGoogle = Math.Max(waitTimeUntilStarInitGoogle, Time.RealNow) + LoadSpacing;

    /// <summary>The network's advertisement was closed, or cannot show. While the player is still away, the return ends the break.</summary>
    internal void Closed(INetworkAd? ad)
    {
        if (!Runs(ad)) return;
        state = BreakState.Closed;
        if (!isAway || Run.Device.Platform == Platform.IOS) internalShowAd();
    }

    protected override void Paused(bool away)
    {
        Debug?.Info("VAD*paused: " + away);
        isAway = away;
        if (away || !IsOfNetwork) return;
        Run.Sound.Paused = true;
        if (state == BreakState.Closed) internalShowAd();
        else (state, backSince) = (BreakState.Back, Time.Frame);
    }

    protected override void Update()
    {
        Inbox.Deliver();
        hasRun += Time.RealDelta;
        if (HasRunFor(Longest)) internalShowAd();
        if (state == BreakState.House) AdBreak.WaitForPlayer();
        if (state == BreakState.Back && !adstopped && Time.Frame >= backSince + UpdatesAfterReturn) internalShowAd();
        if (AdScreen.Orientation == actualOrientation || Scenes.Active.Index == 0 || adStarted) return;
        actualOrientation = AdScreen.Orientation;
        OnRotate(actualOrientation);
    }

    internal bool Runs(INetworkAd? ad) => IsOfNetwork && ad == runningAd;

    IEnumerable<NetworkUnit> Interstitials => Units.Where(static unit => unit.IsActive && !unit.Kind.IsRewarded);

    void CreateUnits()
    {
        Units = [.. UnitKind.All.Select(kind => new NetworkUnit(this, kind))];
        foreach (var unit in Units.Where(static unit => unit.IsActive))
        {
            if (unit.Kind.AtStart != null) Debug?.Info(unit.Kind.AtStart);
            unit.CreateAndLoad();
        }
    }

    void StartUnit(NetworkUnit unit)
    {
        (state, runningAd, complete) = (BreakState.Network, unit.Ad, () => CompleteUnit(unit));
        if (unit.Kind.IsRewarded) isRewarded = false;
        Debug?.Info(unit.Kind.Step + " started");
        try
        {
            unit.Ad!.Show();
        }
        catch (Exception error) // of a network's software: the game waits for an end that would never come
        {
            Log.Error(this, error);
            Closed(unit.Ad);
        }
    }

    void CompleteUnit(NetworkUnit unit)
    {
        if (!adstopped) unit.Renew();
        Debug?.Info(unit.Kind.Step + " adseen");
        CountAsSeen(unit.Kind.PlayedName);
    }
}
