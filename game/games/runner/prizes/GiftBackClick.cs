using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>Leads from the gift to the fortune wheel.</summary>
public sealed class GiftBackClick : Component
{
    public SceneObject GiftRoot = null!, WheelRoot = null!;

    public void BackClick()
    {
        WheelRoot.Active = true;
        GiftRoot.Active = false;
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void SwitchedOff() => Run.BackKey.Leave(this);

    bool TakeBackKey()
    {
        BackClick();
        return true;
    }
}
