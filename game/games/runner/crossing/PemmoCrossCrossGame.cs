using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The game of the games page, for both shapes of window.</summary>
public sealed class PemmoCrossCrossGame(Display display) : Crossing(display)
{
    const float LastLook = 5; // seconds of traffic between the hit and the panel

    public required SceneObject[] PickPointsPortrait { get; init; }
    public required SceneObject[] PickPointsLandscape { get; init; }

    protected override IReadOnlyList<SceneObject> Places => Run.Screen.IsWide ? PickPointsLandscape : PickPointsPortrait;

    public override void GameOver() => Begin(EndGame());

    public void Restart() => Way.To(Scenes.Active.Name, doors: false, withBreak: true);

    /// <summary>Back to the page that the player came from.</summary>
    public void ToMainMenu()
    {
        ReturnState.RestoreGravity();
        Way.To(HubPages.Name(Run.Prefs.GetInt(HubPages.LastPage)));
    }

    IEnumerator<Wait> EndGame()
    {
        yield return Wait.Seconds(LastLook);
        Play(OverSound);
        GameOverPanel.Active = true;
    }
}
