using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Ads;
using Playhouse.Game.Consent;
using Playhouse.Game.Frame;

namespace Playhouse.Game;

/// <summary>
/// Which scenes get which objects of advertising and consent. Hub, kit and games know neither room: they meet these objects by name,
/// and go on where one is missing.
/// </summary>
static class Fittings
{
    /// <summary>A row: the scenes that it is for, and what stands in each of them, after their own objects.</summary>
    static readonly (Func<SceneEntry, bool> IsFor, Func<SceneObject> Make)[] rows =
    [
        // Advertising. The pre-loaders come after the age gate, so that nothing is sent before it has been answered.
        (static scene => scene.Index == 1, static () => new("App spot pre-loader") { Components = { new appSpotPreDownload() } }),
        (static scene => scene.Index == 1, static () => new("Shop spot pre-loader") { Components = { new shopSpotPreDownload() } }),
        (HasBanner, static () => ZelvoraBannerController.Make(myPlacement.Top)),
        (static scene => !HasBanner(scene), static () => ZelvoraBannerController.Make(myPlacement.NoBanner)),
        (static scene => scene.Name == "Page_Main", static () => InWideOrHigh(appSpot.Make(placementList.RightTop, 42, new(Right: 1, Top: 47)))),
        (static scene => scene.Name == "Page_Main", static () => InWide(shopSpot.Make(Place.At(0.115f, 0.255f, 177, 177)), "Shop icon", 0.06f, 0.93f)),
        (static scene => scene.Name == "Page_Games", AppListPage.Make),
        (HasLevelEnd, static () => appSpot.Make(placementList.RightTop, 42, new(Overall: 4), active: false)),

        // Consent, rating and quit
        (static scene => scene.Name == "PrePostAd", AgeGate.Years),
        (static scene => scene.Name == "PrePostAd", AgeGate.Dialog),
        (static scene => scene.Name == "PrePostAd" && RatingPrompt.HasStore, static () => StarsPage.Make()),
        (static scene => scene.Name == "Page_Main" && RatingPrompt.HasStore,
            static () => InWide(StarsPage.Make(0.88f, 0.14f), "Rate us/Rate us icon", 0.94f, 0.93f)),
        (static scene => scene.Name == "Page_Main" && RatingPrompt.HasReader, static () => RatingPage.Make(watches: "Baby")),
        (static scene => scene.Name == "Page_Games" && RatingPrompt.HasReader, static () => RatingPage.Make()),
        (static scene => scene.Name == "Page_Games", quitMenu.Make),
        (static scene => scene.Name == "Page_Games", static () => InWide(SettingsPage.Make(0.12f, 0.17f), "Settings/Settings icon", 0.2f, 0.1f)),
        (static scene => scene.Name == "Page_Games" && socialNetworks.HasLinks, socialNetworks.Make),
        (static scene => scene.Name == "Page_Games" && socialNetworks.HasLinks, socialNetworksIcon.Make),
    ];

    /// <summary>Where one of its buttons stands in a wide page, in parts of the picture.</summary>
    static SceneObject InWide(SceneObject item, string button, float x, float y)
    {
        item.Child(button).Components.Add(new WidePlace(Place.At(x, y, 150, 150)));
        return item;
    }

    static SceneObject InWideOrHigh(SceneObject icon)
    {
        icon.Components.Add(new NeedsRoom());
        return icon;
    }

    /// <summary>These pages keep their top free for it; the games page and the games have buttons at both ends.</summary>
    static bool HasBanner(SceneEntry scene) => scene.Name is "Page_Main" or "Page_Dancing" or "Page_SoundBoard" or "Page_SBoard";

    static bool HasLevelEnd(SceneEntry scene) =>
        scene.Name.EndsWith("InApp_Game", StringComparison.Ordinal) || scene.Name is "InApp_Clear_Path" or "LumaBrix_Game";

    public static IEnumerable<SceneObject> For(SceneEntry scene) => rows.Where(row => row.IsFor(scene)).Select(static row => row.Make());
}
