using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Lets the back key lead one scene back, or ask whether to end the program. A button may do the same.</summary>
public sealed class EscapeEvent(UIEvents events) : Component
{
    /// <summary>None: the key leads where it always does.</summary>
    public string? sceneName;

    public bool leaveTheApplication;

    /// <summary>False when there is nothing to do.</summary>
    public bool OnClick()
    {
        if (leaveTheApplication) events.ShowExitConfirmDialog();
        else if (sceneName != null) events.LoadSceneAsync(sceneName);
        return leaveTheApplication || sceneName != null;
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, OnClick);
}
