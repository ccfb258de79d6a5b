using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The back key presses the button on its object.</summary>
public sealed class appListExit : Component
{
    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Dialog, Press);

    bool Press()
    {
        Get<Button>().Push();
        return true;
    }
}
