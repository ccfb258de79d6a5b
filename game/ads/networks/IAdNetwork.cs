namespace Playhouse.Game.Ads;

/// <summary>The software of an advertising network. It makes the objects that load and show its advertisements.</summary>
public interface IAdNetwork
{
    bool IsAvailable { get; }

    /// <summary>The one object for rewarded videos.</summary>
    INetworkAd Rewarded { get; }

    INetworkAd Interstitial(string unitId);

    INetworkAd Banner(string unitId, bool atTop);
}
