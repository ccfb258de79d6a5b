using Playhouse.Engine;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>
/// The boat race: later stages have more laps, goodies lie about in new places each time, and after a race a panel leads on, by way of an
/// advertisement.
/// </summary>
public sealed class BoatCircuitManager(Circuit circuit) : CircuitManager(circuit)
{
    /// <summary>Stages from one lap more to the next; at least 1.</summary>
    const int IncrementLapsEvery = 10;

    readonly List<SceneObject> SGoodies = [];

    /// <summary>Where goodies may appear.</summary>
    SceneObject[] goodiesSpawnPoint => Land.GoodiePlaces;

    /// <summary>Templates.</summary>
    public required SceneObject[] Goodies { get; init; }

    /// <summary>Shown after a race that was won.</summary>
    public SceneObject NextLevelUI { get; } = circuit.Screens.NextLevelUI;

    /// <summary>Shown after one that was lost.</summary>
    public SceneObject Restart { get; } = circuit.Screens.Restart;

    public Label LevelNo { get; } = circuit.Screens.LevelNo;
    public Label txtNExtLevel { get; } = circuit.Screens.NextLevelText;

    public override int totalLapsToWin => stageNumber / IncrementLapsEvery + 1;

    public override void InitStage()
    {
        (NextLevelUI.Active, Restart.Active) = (false, false);
        base.InitStage();
        LevelNo.Text = $"Level\n{stageNumber}";
        Log.Info($"{stageNumber / IncrementLapsEvery}  {IncrementLapsEvery} {stageNumber}");
        LapCompleted();
    }

    public override void RestartLevel()
    {
        base.RestartLevel();
        UpdateItems();
    }

    public override void NextLevel()
    {
        base.NextLevel();
        UpdateItems();
    }

    /// <summary>The way on from both panels.</summary>
    public void LoadAd()
    {
        (NextLevelUI.Active, Restart.Active) = (false, false);
        AdBreak.Ask(this, _ =>
        {
            if (HasWon) NextLevel();
            else RestartLevel();
        });
    }

    /// <summary>Lays out new goodies, at about every second place.</summary>
    public void UpdateItems()
    {
        foreach (var goodie in SGoodies) goodie.Remove();
        SGoodies.Clear();
        foreach (var point in goodiesSpawnPoint)
            if (Random.Next(2) == 0) SGoodies.Add(Random.Pick(Goodies).Copy(point.WorldPosition));
    }

    protected override void EnterLand()
    {
        base.EnterLand();
        UpdateItems();
    }

    protected override bool LeaveMenu()
    {
        Scenes.Get<ZelvoraController>().exit();
        return true;
    }

    protected override void LapCompleted() => lapText.Text = $"Laps:\n{Math.Min(LapsEarned + 1, totalLapsToWin)}/{totalLapsToWin}";

    protected override void Finish(bool won)
    {
        inGameMenu.Active = false;
        txtNExtLevel.Set(Following);
        (won ? NextLevelUI : Restart).Active = true;
    }
}
