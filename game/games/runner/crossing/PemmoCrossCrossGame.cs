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

    protected override IReadOnlyList<SceneObject> Places => Run.Screen.Width > Run.Screen.Height ? PickPointsLandscape : PickPointsPortrait;

    public override void GameOver() => Begin(EndGame());

    public void Restart()
    {
        Time.Scale = 1;
        AdBreak.Ask(this, _ => Scenes.Load(Scenes.Active.Name));
    }

    public void ToMainMenu(int sceneIndex)
    {
        Time.Scale = 1;
        Scenes.Load(sceneIndex);
    }

    IEnumerator<Wait> EndGame()
    {
        yield return Wait.Seconds(LastLook);
        Time.Scale = 0;
        Play(OverSound);
        GameOverPanel.Active = true;
    }
}
