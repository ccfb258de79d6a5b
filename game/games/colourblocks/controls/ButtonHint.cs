using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// In the first levels, until they are won, a hand shows one button after the other until the player has tried what each does. Later it shows those
/// that bring blocks of a colour together to who scores nothing.
/// </summary>
public sealed class ButtonHint(ControlButtons controls) : Component
{
    const int LastLevel = 12;

    Patience patience = new(10); // a piece falls about so long
    int seenScore;
    SceneObject? shown;

    public static SceneObject Make(ControlButtons controls)
    {
        var hint = new ButtonHint(controls);
        return new("Button hint") { Components = { hint, new PointingHand(() => hint.shown) } };
    }

    protected override void Update()
    {
        var grid = Board.main.Grid;
        var isYoung = grid is { level: <= LastLevel, state: STATE.Running, isTutorialGoing: false, HasReachedTarget: false }
            && !Tutorial.main.handTutor.IsShown && ColourBlocksGame.Kit.LevelManager.GetStars(1, grid.level) == 0;
        if (isYoung && grid.score == seenScore) patience.Pass();
        else patience.Waited = 0;
        seenScore = grid.score;
        shown = isYoung ? controls.NotFound ?? (patience.IsOver && grid.HasPieceInPlay ? Next(grid.Advise()) : null) : null;
    }

    SceneObject Next((bool Turns, int Colours, int Shift) moves) => moves switch
    {
        { Turns: true } => controls.buttonRotate,
        { Colours: > 0 } => controls.buttonChangeColor,
        { Shift: < 0 } => controls.buttonLeft,
        { Shift: > 0 } => controls.buttonRight,
        _ => controls.buttonDown,
    };
}
