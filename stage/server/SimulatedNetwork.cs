using Playhouse.Game.Ads;

namespace Playhouse.Stage.Server;

/// <summary>An advertising network that shows test pages, fails when it is told to, and remembers what it was asked.</summary>
public sealed class SimulatedNetwork : IAdNetwork
{
    SimulatedAd? rewarded;

    /// <summary>Loads of full-screen advertisements fail.</summary>
    public bool Fails { get; set; }

    public bool BannersFail { get; set; }

    /// <summary>Loads get no answer.</summary>
    public bool IsMute { get; set; }

    /// <summary>A full-screen advertisement pauses the game while it shows, as on a phone.</summary>
    public bool Pauses { get; set; } = true;

    /// <summary>Every object that it has made.</summary>
    public List<SimulatedAd> Ads { get; } = [];

    public bool IsAvailable => true;

    public INetworkAd Rewarded => rewarded ??= Make(AdShape.Rewarded, "");

    public INetworkAd Interstitial(string unitId) => Make(AdShape.Interstitial, unitId);

    public INetworkAd Banner(string unitId, bool atTop) => Make(atTop ? AdShape.TopBanner : AdShape.BottomBanner, unitId);

    SimulatedAd Make(AdShape shape, string unitId)
    {
        Ads.Add(new(this, shape, unitId));
        return Ads[^1];
    }
}

public enum AdShape { Interstitial, Rewarded, TopBanner, BottomBanner }
