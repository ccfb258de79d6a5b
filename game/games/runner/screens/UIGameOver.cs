using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>How far the run came, the best one so far, and the coins.</summary>
public sealed class UIGameOver : Component
{
    /// <summary>Preference: the most metres of a run.</summary>
    public const string Best = "HigherScore";

    const string Shown = "GameStarted"; // preference
    const int LogGroup = 2;

    public Label CurrentScore = new(), BestScore = new(), TotalCoins = new(), CoinsEarn = new();

    /// <summary>For a new best.</summary>
    public SceneObject Party = new("Party") { Active = false, Components = { new Confetti() } };

    /// <summary>Shown, and hidden, when the screen opens.</summary>
    public List<SceneObject> EnableObject = [], DisableObject = [];

    bool isLeaving;

    public void RestartGame()
    {
        if (isLeaving) return;
        isLeaving = true;
        AdBreak.Ask(this, _ => Scenes.Load("Game"));
    }

    protected override void SwitchedOn()
    {
        isLeaving = false;
        Run.Prefs.SetInt(Shown, Run.Prefs.GetInt(Shown, 1) + 1);
        var metres = (int)MyCharacter.MetersRun;
        Party.Active = Run.Prefs.GetInt(Best) < metres;
        if (Party.Active) Run.Prefs.SetInt(Best, metres);
        CurrentScore.Set(metres);
        BestScore.Set(Run.Prefs.GetInt(Best));
        LevelLog.Send(metres, LogGroup, "1");
        foreach (var item in EnableObject) item.Active = true;
        foreach (var item in DisableObject) item.Active = false;
        TotalCoins.Set(ShopData.CoinsInHand);
        CoinsEarn.Set(MyCharacter.Coins);
    }
}
