using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>One step back from a scene that the runner's menu opens.</summary>
public sealed class BackToMenu : Component
{
    public void Leave() => Way.To("MainMenue");

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, () =>
    {
        Leave();
        return true;
    });
}
