using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>The game of the runner's menu: it pays coins into the runner's purse and gets denser from level 11 on.</summary>
public sealed class CrossGame(Display display) : Crossing(display)
{
    const string Menu = "MainMenue";
    const int LastCalmLevel = 10;
    const float Denser = -0.1f; // seconds between cars

    int paid;

    public required SceneObject[] PickPoints { get; init; }

    protected override IReadOnlyList<SceneObject> Places => PickPoints;

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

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

    public override void GameOver() => GameOverPanel.Active = true;

    public void Restart() => GoOn(Scenes.Active.Name, doors: false);

    public void ToMainMenu() => GoOn(Menu, doors: true);

    /// <summary>The coins on display are in the purse at once, however the game is left.</summary>
    void Pay()
    {
        ShopData.CoinsInHand += Round.TotalItemsPicked - paid;
        paid = Round.TotalItemsPicked;
    }

    void GoOn(string scene, bool doors)
    {
        if (Way.IsFreeFor(scene)) AdBreak.Ask(this, _ => Way.To(scene, doors), instant: true);
    }

    /// <summary>To the runner's menu, without an advertisement.</summary>
    public void LeaveAtOnce() => Way.To(Menu);

    bool TakeBackKey()
    {
        LeaveAtOnce();
        return true;
    }
}
