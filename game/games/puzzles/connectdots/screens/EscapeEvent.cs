using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Lets the back key lead one scene back.</summary>
public sealed class EscapeEvent(UIEvents events) : Component
{
    public required string sceneName;

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, OnClick);

    bool OnClick()
    {
        events.LoadSceneAsync(sceneName);
        return true;
    }
}
