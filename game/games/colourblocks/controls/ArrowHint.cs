using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>In the levels that teach, a hand shows the arrows to who lets piece after piece fall where it came in: now one side, now the other.</summary>
public sealed class ArrowHint(ControlButtons controls) : Component
{
    const float Patience = 6;

    /// <summary>Cells from the middle at which a piece counts as moved aside.</summary>
    const int Aside = 2;

    float quiet;
    bool isLeft;

    SceneObject? Shown => quiet < Patience ? null : isLeft ? controls.buttonLeft : controls.buttonRight;

    public static SceneObject Make(ControlButtons controls)
    {
        var hint = new ArrowHint(controls);
        return new("Arrow hint") { Components = { hint, new PointingHand(() => hint.Shown) } };
    }

    protected override void Update()
    {
        var grid = Board.main.Grid;
        if (grid is not { level: < Levels.FirstFree, state: STATE.Running, isTutorialGoing: false, HasReachedTarget: false }) quiet = 0;
        else if (Math.Abs(grid.PieceAside) < Aside) quiet += Time.Delta;
        else if (quiet > 0) (quiet, isLeft) = (0, grid.PieceAside > 0);
    }
}
