using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>When the target is reached the game stops for a cheer; from then on a button leads to the next level. It begins large, in the cheer.</summary>
public sealed class ButtonNextLevel : Component
{
    public const string Sound = "effects/party";

    static readonly Key[] answers = [Key.Space, Key.Return, Key.Left, Key.Right, Key.Up, Key.Down];

    /// <summary>Shown until a finger is lifted or a key pressed.</summary>
    public required SceneObject levelCompletedPopup { get; init; }

    bool wasOffered;
    float cheered; // seconds

    protected override void Update()
    {
        var (grid, button) = (Board.main.Grid, ControlButtons.main.buttonNextLevel);
        var isOffered = grid is { state: not STATE.GameOver, HasReachedTarget: true, isTutorialGoing: false };
        cheered += Time.RealDelta;
        if (levelCompletedPopup.Active && (!isOffered || IsAnswered()))
        {
            levelCompletedPopup.Active = false;
            if (isOffered) grid.state = STATE.Running;
        }
        button.Active = isOffered && !levelCompletedPopup.Active;
        if (wasOffered == isOffered) return;
        wasOffered = isOffered;
        if (!isOffered) return;
        (levelCompletedPopup.Active, button.Active, cheered) = (true, false, 0);
        grid.state = STATE.Paused;
        Run.Sound.PlayOnce(Sound);
        Board.main.KeepWin();
    }

    /// <summary>A finger that still held a button when the cheer came means nothing by it.</summary>
    bool IsAnswered()
    {
        if (Array.Exists(answers, Run.Input.Down)) return true;
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Ended && finger.Seconds < cheered) return true;
        return false;
    }
}
