using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>Stands in the scene to which the island leads: whoever left by the house comes back to the page from which the island was entered.</summary>
sealed class WayBack : Component
{
    static readonly PerRun<int?> page = new(static () => null);

    /// <summary>The page to which the player returns, if it comes from the island.</summary>
    public static int? Page => page.Value;

    public static void Remember() => page.Value = HubPages.Number(Run.Current.Prefs.GetText(ReturnState.OriginalLevel));

    public static void Forget() => page.Value = null;

    protected override void Wake()
    {
        if (page.Value is { } origin) Run.Prefs.SetInt(HubPages.LastPage, origin);
        Forget();
    }
}
