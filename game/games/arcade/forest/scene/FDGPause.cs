using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>On a tip: the game stands still until it has been read.</summary>
public sealed class FDGPause : Component
{
    public void Resume()
    {
        if (Object == null) return;
        Object.Active = false;
        Object.Remove();
        if (Scenes.Find<FDGPause>() == null) Time.Scale = 1; // another tip may lie below
    }

    protected override void SwitchedOn()
    {
        Time.Scale = 0;
        Run.BackKey.Listen(this, BackOrder.Menu, TakeBackKey);
    }

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    bool TakeBackKey()
    {
        Resume();
        return true;
    }
}
