using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Consent;

/// <summary>What leaves the screen while a page shows: the spots, the social icon, the banners, and whatever else the page names.</summary>
sealed class Bystanders(params string[] more)
{
    const string BannerManager = "ZelvoraAdsManager";

    static readonly string[] always = ["Shop Spot Android", "App Spot Android", "Social Networks"];

    SceneObject[] hidden = [];

    /// <summary>False when there is no banner manager.</summary>
    public static bool TellBanners(string message)
    {
        var manager = Run.Current.Scenes.Find(BannerManager);
        manager?.Send(message);
        return manager != null;
    }

    public void Hide()
    {
        hidden = [.. always.Concat(more).Select(Run.Current.Scenes.Find).OfType<SceneObject>()];
        foreach (var item in hidden) item.Active = false;
        TellBanners("HoldBanners");
    }

    public void BringBack()
    {
        foreach (var item in hidden)
            if (item != null) item.Active = true;
        hidden = [];
        TellBanners("ReleaseBanners");
    }
}
