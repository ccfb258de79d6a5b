using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// When the target is reached the game stops for a cheer, until a finger is lifted. From then on a button leads to the next level; it hops at every
/// touch, for whoever plays on may not have seen it.
/// </summary>
public sealed class ButtonNextLevel : Component
{
    public const string Sound = "effects/party";

    /// <summary>Seconds in which the cheer is still seen when the game goes on: busy fingers end it at once.</summary>
    const float Lingers = 1.5f;

    bool isCheering;

    public required SceneObject levelCompletedPopup { get; init; }

    protected override void Start()
    {
        ControlButtons.main.buttonNextLevel.Foresee();
        levelCompletedPopup.Foresee();
    }

    protected override void Update()
    {
        var (grid, button) = (Board.main.Grid, ControlButtons.main.buttonNextLevel);
        if (button.Active && Run.Input.Pressed) button.Get<ClipPlayer>().Play(Companion.Hops);
        if (isCheering && IsReleased())
        {
            isCheering = false;
            Begin(TakeAway());
            if (grid.state == STATE.Paused) grid.state = STATE.Running;
            return;
        }
        var isOffered = grid is { state: not STATE.GameOver, HasReachedTarget: true, isTutorialGoing: false };
        if (button.Active == isOffered) return;
        button.Active = levelCompletedPopup.Active = isCheering = isOffered;
        if (!isOffered) return;
        grid.state = STATE.Paused;
        Run.Sound.PlayOnce(Sound);
        Board.main.KeepWin();
    }

    IEnumerator<Wait> TakeAway()
    {
        levelCompletedPopup.Get<PopIn>().Leave(after: Lingers);
        yield return Wait.Seconds(Lingers + PopIn.LeaveTime);
        if (!isCheering) levelCompletedPopup.Active = false;
    }

    static bool IsReleased()
    {
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Ended) return true;
        return false;
    }
}
