using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The game of the runner's menu: it pays coins into the runner's purse and gets denser from level 11 on.</summary>
public sealed class CrossGame(Display display) : Crossing(display)
{
    const string Menu = "MainMenue";
    const int LastCalmLevel = 10;
    const float Denser = -0.1f; // seconds between cars

    bool restartGame;
    int paid;

    public required SceneObject[] PickPoints { get; init; }

    protected override IReadOnlyList<SceneObject> Places => PickPoints;

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    protected override void Start()
    {
        LevelLog.Send(Round.Level, 1, "0");
        base.Start();
    }

    public override void NextPick()
    {
        base.NextPick();
        Pay();
        if (Round.Level > LastCalmLevel) Get<CarManager>().AddSpawnTime(Denser);
    }

    public override void PickItem()
    {
        base.PickItem();
        Pay();
    }

    /// <summary>However many hits end it, a game is over once.</summary>
    public override void GameOver()
    {
        if (GameOverPanel.Active) return;
        Time.Scale = 0;
        GameOverPanel.Active = true;
    }

    public void Restart() => GoOn(restart: true);

    public void ToMainMenu() => GoOn(restart: false);

    /// <summary>The coins on display are in the purse at once, however the game is left.</summary>
    void Pay()
    {
        ShopData.CoinsInHand += Round.TotalItemsPicked - paid;
        paid = Round.TotalItemsPicked;
    }

    void GoOn(bool restart)
    {
        restartGame = restart;
        AdBreak.Ask(this, _ => Go(), instant: true);
    }

    void Go()
    {
        Time.Scale = 1;
        if (restartGame) Scenes.Load(Scenes.Active.Name);
        else Way.To(Menu);
    }

    /// <summary>To the runner's menu, without an advertisement.</summary>
    public void LeaveAtOnce() => Way.To(Menu);

    bool TakeBackKey()
    {
        LeaveAtOnce();
        return true;
    }
}
