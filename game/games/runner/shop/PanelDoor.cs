using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Closes its panel with a cross or the back key.</summary>
public sealed class PanelDoor : Component
{
    public Action? Closed;

    public void Close()
    {
        Object.Active = false;
        Closed?.Invoke();
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Menu, () =>
    {
        Close();
        return true;
    });
}
