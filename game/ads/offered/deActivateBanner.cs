using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Ads;

/// <summary>For a panel: moves the banner, or takes it away, each time its object is switched on. Switching it off changes nothing.</summary>
public sealed class deActivateBanner : Component
{
    public bool activateBannerAds = true;
    public myPlacement adPlacement;
    public bool debugOn;

    protected override void SwitchedOn()
    {
        if (ZelvoraAdsManager.Find() == null || (activateBannerAds && adPlacement == myPlacement.NoBanner)) return;
        if (debugOn) Log.Info("deActivateBanner--- " + (activateBannerAds ? "ACTIVATE " + adPlacement.ToString().ToUpperInvariant() : "DEACTIVATE"));
        (activateBannerAds ? adPlacement : myPlacement.NoBanner).Apply();
    }
}
