using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Shows what was won at the wheel. A touch closes it, and the wheel can be spun again.</summary>
public sealed class WheelGIfts : Component
{
    const float Shown = 0.5f; // seconds before a touch counts

    public PrizeStand Stand = null!;

    /// <summary>Hidden when it opens.</summary>
    public List<SceneObject> DisableObjects = [];

    public Wheel _wheel = null!;

    /// <summary>The wheel with its stand; its buttons.</summary>
    public SceneObject WheelRoot = null!, GameRootUI = null!;

    /// <summary>After a run: the seconds left to spin, and the way on to its result.</summary>
    public SceneObject? txtTime;

    public Action? Next;

    /// <summary>Game time.</summary>
    public float WaitForToCheckExit;

    /// <param name="won">Nothing: a thief has taken all.</param>
    public void WitOutCharacter(Prize? won)
    {
        if (won == null) Stand.ShowThief();
        else Stand.Show(won);
    }

    protected override void SwitchedOn()
    {
        foreach (var item in DisableObjects) item.Active = false;
        WheelRoot.Active = false;
        WaitForToCheckExit = Time.Now + Shown;
        _wheel.isWheelActive = false;
        Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);
    }

    protected override void Update()
    {
        if (Run.Input.Pressed) TakeBackKey();
    }

    bool TakeBackKey()
    {
        if (Time.Now > WaitForToCheckExit) AdBreak.Ask(this, _ => GoBack(), instant: true);
        return true;
    }

    void GoBack()
    {
        Stand.Object.Active = false;
        WheelRoot.Active = GameRootUI.Active = true;
        _wheel.setWheelActive();
        if (txtTime != null) txtTime.Active = true;
        Object.Active = false;
    }
}
