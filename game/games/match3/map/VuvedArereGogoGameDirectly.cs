/*
 * Plays the two taps that lead from the map into a game, on the newest open level and then on the
 * play button. It goes through their OnClick methods, so their own guards apply.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>On entering from the hub, opens the newest level and starts it, as a child would.</summary>
public sealed class VuvedArereGogoGameDirectly : Component
{
    const float FirstWait = 0.1f, ClickTime = 0.5f;

    /// <summary>In the order of the map.</summary>
    public required LevelButton[] levelButtons;

    public required StarLevelButton sLevelButton;

    /// <summary>Hidden meanwhile.</summary>
    public required SceneObject[] DisbaleObject;

    protected override void Start() => Begin(GoDirectly());

    IEnumerator<Wait> GoDirectly()
    {
        yield return Wait.Seconds(FirstWait);
        // The flag holds for one entry only: it is cleared here, and the next entry starts a game
        // again.
        if (StartFlags.isStopLoadFurtMatch)
        {
            StartFlags.isStopLoadFurtMatch = false;
            yield break;
        }
        while (CPanel.uiAnimation > 0) yield return Wait.Frame;
        // Stops at the first locked button: with 1 to 3 open and 4 locked it takes 3.
        var newest = levelButtons.TakeWhile(static button => !button.IsLocked()).LastOrDefault();
        // The player may have left the map during the wait.
        if (newest == null || UIServer.main.currentPage != "LevelList") yield break;

        foreach (var item in DisbaleObject) item.Active = false;
        newest.OnClick();
        // StarLevelButton ignores a click while panels move, so this wait must outlast the
        // pop-up's arrival.
        yield return Wait.Seconds(ClickTime);
        sLevelButton.OnClick();
        yield return Wait.Seconds(ClickTime);
        foreach (var item in DisbaleObject) item.Active = true;
    }
}
