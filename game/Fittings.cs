using Playhouse.Engine.Scenes;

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
    ];

    public static IEnumerable<SceneObject> For(SceneEntry scene) => rows.Where(row => row.IsFor(scene)).Select(static row => row.Make());
}
