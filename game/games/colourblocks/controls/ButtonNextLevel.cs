using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>When the target is reached the game stops for a cheer; from then on a button leads to the next level.</summary>
public sealed class ButtonNextLevel : Component
{
    public const string Sound = "effects/party";

    static readonly Key[] answers = [Key.Space, Key.Return, Key.Left, Key.Right, Key.Up, Key.Down];

    /// <summary>Shown until a finger is lifted or a key pressed.</summary>
    public required SceneObject levelCompletedPopup { get; init; }

    protected override void Update()
    {
        var (grid, button) = (Board.main.Grid, ControlButtons.main.buttonNextLevel);
        var isOffered = grid is { state: not STATE.GameOver, HasReachedTarget: true, isTutorialGoing: false };
        if (levelCompletedPopup.Active && (!isOffered || IsAnswered()))
        {
            levelCompletedPopup.Active = false;
            if (isOffered) grid.state = STATE.Running;
            return;
        }
        if (button.Active == isOffered) return;
        button.Active = isOffered;
        if (!isOffered) return;
        levelCompletedPopup.Active = true;
        grid.state = STATE.Paused;
        Run.Sound.PlayOnce(Sound);
        Board.main.KeepWin();
    }

    static bool IsAnswered()
    {
        if (Array.Exists(answers, Run.Input.Down)) return true;
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Ended) return true;
        return false;
    }
}
