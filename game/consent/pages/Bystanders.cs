using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>What leaves while a page shows: the spots, the social icon, the banners, the hub's baby with its voice and ears, and more.</summary>
sealed class Bystanders(params string[] more)
{
    static readonly string[] always = ["Shop Spot Android", "App Spot Android", "Social Networks", "Baby"];

    SceneObject[] hidden = [];
    bool? hadNoBanner;

    public static IBanners? Banners => Run.Current.Scenes.Find("ZelvoraAdsManager")?.Find<IBanners>();

    public void Hide()
    {
        hidden = [.. always.Concat(more).Select(Run.Current.Scenes.Find).OfType<SceneObject>()];
        foreach (var item in hidden) item.Active = false;
        if (Banners is { } banners) (hadNoBanner, banners.dontShowBannerNow) = (banners.dontShowBannerNow, true);
    }

    public void BringBack()
    {
        foreach (var item in hidden)
            if (item != null) item.Active = true;
        if (Banners is { } banners && hadNoBanner is { } before) banners.dontShowBannerNow = before;
        (hidden, hadNoBanner) = ([], null);
    }
}
