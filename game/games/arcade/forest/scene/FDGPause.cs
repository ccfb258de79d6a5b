using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>On a tip: the game stands still until it has been read.</summary>
public sealed class FDGPause : Component
{
    public void Resume()
    {
        Object.Active = false;
        Object.Remove();
    }

    protected override void SwitchedOn()
    {
        Time.Hold(this);
        Run.BackKey.Listen(this, BackOrder.Menu, TakeBackKey);
    }

    bool TakeBackKey()
    {
        Resume();
        return true;
    }
}
