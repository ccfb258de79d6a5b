using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Hides the button of the game that the player is in: it is named like the switcher's main scene.</summary>
public sealed class ControlGameIcons : Component
{
    protected override void Wake()
    {
        if (ZelvoraLoadLevel.Instance is not { } switcher) return;
        if (Scenes.AllAny<Button>().Find(b => b.Object.Name == switcher.mainSceneName) is { } own) own.Object.Active = false;
    }
}
