using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub.Island;

/// <summary>What any scene may use; none does at present.</summary>
public sealed partial class GameManager
{
    /// <summary>As <see cref="ReturnToNavigationMode"/>, and another page of the hub is the last one.</summary>
    public void Next() => LeafThrough(1);

    public void Previous() => LeafThrough(-1);

    void LeafThrough(int step)
    {
        Run.Prefs.SetInt(HubPages.LastPage, Math.Clamp(Run.Prefs.GetInt(HubPages.LastPage) + step, HubPages.Games, HubPages.SecondBoard));
        ReturnToNavigationMode();
    }
}
