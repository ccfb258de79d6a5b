using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// In the first levels, until they are won, a hand shows one button after the other until the player has tried what each does. Later it shows the
/// arrows to who scores nothing and lets the pieces fall where they came in: now one side, now the other.
/// </summary>
public sealed class ArrowHint(ControlButtons controls) : Component
{
    const int LastLevel = 3;
    const float Pause = 1; // seconds

    /// <summary>Cells from the middle at which a piece counts as moved aside.</summary>
    const int Aside = 2;

    Patience patience = new(6);
    int seenScore;
    bool isYoung, isLeft;

    SceneObject? Shown => isYoung ? controls.NotFound ?? Arrow : null;

    SceneObject? Arrow => !patience.IsOver ? null : isLeft ? controls.buttonLeft : controls.buttonRight;

    public static SceneObject Make(ControlButtons controls)
    {
        var hint = new ArrowHint(controls);
        return new("Arrow hint") { Components = { hint }, Children = { PointingHand.OnMenu(() => hint.Shown, Pause) } };
    }

    protected override void Update()
    {
        var grid = Board.main.Grid;
        isYoung = grid is { level: <= LastLevel, state: STATE.Running, isTutorialGoing: false, HasReachedTarget: false }
            && ColourBlocksGame.Kit.LevelManager.GetStars(1, grid.level) == 0;
        var isLost = isYoung && grid.score == seenScore;
        seenScore = grid.score;
        if (!isLost) patience.Waited = 0;
        else if (Math.Abs(grid.PieceAside) < Aside) patience.Pass();
        else if (patience.Waited > 0) (patience.Waited, isLeft) = (0, grid.PieceAside > 0);
    }
}
