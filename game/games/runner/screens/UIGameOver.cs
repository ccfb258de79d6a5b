using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>How far the run came, the best one so far, and the coins.</summary>
public sealed class UIGameOver : ResultScreen
{
    /// <summary>Preference: the most metres of a run.</summary>
    public const string Best = "HigherScore";

    const string Shown = "GameStarted"; // preference
    const int LogGroup = 2;

    public Label BestScore = new(), CoinsEarn = new();

    /// <summary>For a new best.</summary>
    public SceneObject Party = PrizeTent.Party();

    public override void GoOn() => RestartGame();

    public void RestartGame() => Leave("Game");

    protected override void SwitchedOn()
    {
        Run.Prefs.SetInt(Shown, Run.Prefs.GetInt(Shown, 1) + 1);
        Offer();
        var isBest = MyCharacter.Instance is { IsBestRun: true };
        Open(dances: isBest);
        Party.Active = isBest;
        BestScore.Set(Run.Prefs.GetInt(Best));
        LevelLog.Send((int)MyCharacter.MetersRun, LogGroup, "1");
        CoinsEarn.Set(MyCharacter.Coins);
    }
}
