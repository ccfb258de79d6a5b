using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>When the target is reached the game stops for a cheer, until a finger is lifted. From then on a button leads to the next level.</summary>
public sealed class ButtonNextLevel : Component
{
    public const string Sound = "effects/party";

    public required SceneObject levelCompletedPopup { get; init; }

    protected override void Start()
    {
        ControlButtons.main.buttonNextLevel.Foresee();
        levelCompletedPopup.Foresee();
    }

    protected override void Update()
    {
        var (grid, button) = (Board.main.Grid, ControlButtons.main.buttonNextLevel);
        if (levelCompletedPopup.Active && IsReleased())
        {
            levelCompletedPopup.Active = false;
            if (grid.state == STATE.Paused) grid.state = STATE.Running;
            return;
        }
        var isOffered = grid is { state: not STATE.GameOver, HasReachedTarget: true, isTutorialGoing: false };
        if (button.Active == isOffered) return;
        button.Active = levelCompletedPopup.Active = isOffered;
        if (!isOffered) return;
        grid.state = STATE.Paused;
        Run.Sound.PlayOnce(Sound);
        Board.main.KeepWin();
    }

    static bool IsReleased()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Ended) return true;
        return false;
    }
}
