using Playhouse.Engine.Scenes;
using Playhouse.Game.Consent;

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
        // Advertising

        // Consent, rating and quit
        (static scene => scene.Name == "PrePostAd", AgeGate.Years),
        (static scene => scene.Name == "PrePostAd", AgeGate.Dialog),
        (static scene => scene.Name == "PrePostAd" && RatingPrompt.HasStore, static () => StarsPage.Make()),
        (static scene => scene.Name == "Page_Main" && RatingPrompt.HasStore, static () => StarsPage.Make(0.88f, 0.14f)),
        (static scene => scene.Name == "Page_Main" && RatingPrompt.HasStore, static () => RatingPage.Make(watches: "Baby")),
        (static scene => scene.Name == "Page_Games" && RatingPrompt.HasStore, static () => RatingPage.Make()),
        (static scene => scene.Name == "Page_Games", quitMenu.Make),
        (static scene => scene.Name == "Page_Games", static () => SettingsPage.Make(0.12f, 0.17f)),
        (static scene => scene.Name == "Page_Games" && socialNetworks.HasLinks, socialNetworks.Make),
        (static scene => scene.Name == "Page_Games" && socialNetworks.HasLinks, socialNetworksIcon.Make),
    ];

    public static IEnumerable<SceneObject> For(SceneEntry scene) => rows.Where(row => row.IsFor(scene)).Select(static row => row.Make());
}
