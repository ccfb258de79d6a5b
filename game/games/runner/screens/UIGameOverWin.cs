using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>A stage was won; the next one waits. After the last one the map does.</summary>
public sealed class UIGameOverWin : ResultScreen
{
    const int LastStage = 59;
    const float Moment = 0.02f; // seconds

    public Label Coins = new(), LevelNo = new();

    /// <summary>The way to the next stage.</summary>
    public required SceneObject nextLevel;

    /// <summary>The next star to win.</summary>
    public required SceneObject LastLevelGatRoot;

    /// <summary>In their place after the last one: the way to the map, and a special praise.</summary>
    public required SceneObject CommingSoonButton, winMessage, LastLvelBackGround;

    /// <summary>Hidden a moment after the screen has opened.</summary>
    public required SceneObject DisableWithDealy;

    static int Won => LevelManager.Instance!.CurrentLevelNo;

    public override void GoOn() => Next();

    public void Next()
    {
        Run.Prefs.SetInt(StartFlags.IsInfinity, 0);
        Leave(Won >= LastStage ? "select level" : "Game");
    }

    /// <summary>The next stage is current since this one was won: that is the one which starts.</summary>
    public void Restart() => Leave("Game");

    protected override void SwitchedOn()
    {
        var isLast = Won >= LastStage;
        CommingSoonButton.Active = winMessage.Active = LastLvelBackGround.Active = isLast;
        nextLevel.Active = LastLevelGatRoot.Active = !isLast;
        LevelNo.Set(Won + 1);
        Coins.Set(MyCharacter.Coins);
        Open(dances: true);
        Begin(HideLater());
        Offer();
    }

    IEnumerator<Wait> HideLater()
    {
        yield return Wait.Seconds(Moment);
        DisableWithDealy.Active = false;
    }
}
