namespace Playhouse.Game.Frame;

/// <summary>The banner manager on the object "ZelvoraAdsManager", as pages know it that keep banners away while they show.</summary>
public interface IBanners
{
    /// <summary>No banner in the current scene.</summary>
    bool dontShowBannerNow { get; set; }

    /// <summary>Removes every banner and stops the rotation.</summary>
    void deactivateAds();

    /// <summary>Starts the rotation anew.</summary>
    void activateAds();
}
