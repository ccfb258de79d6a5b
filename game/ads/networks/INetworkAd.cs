namespace Playhouse.Game.Ads;

/// <summary>One advertisement of a network: a full screen or a banner.</summary>
public interface INetworkAd
{
    /// <summary>What happened, and the network's message when a load failed. It may be raised on any thread.</summary>
    event Action<AdEvent, string> Reported;

    bool IsLoaded { get; }

    void Load(AdRequest request);
    void Show();
    void Hide();
    void Destroy();
}

public enum AdEvent { Loaded, FailedToLoad, Opened, Closed, LeftApplication, Rewarded }
