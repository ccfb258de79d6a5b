using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// In the first levels, until they are won, a hand helps. Who has had time to try sees where the piece makes a line, and the button that leads there.
/// Otherwise the hand shows one button after the other until the player knows what each does, and later how to go on to who scores nothing.
/// </summary>
public sealed class ButtonHint(ControlButtons controls) : Component
{
    const int LastLevel = 12, LastWithLines = Levels.FirstFree;

    /// <summary>Seconds without a move until a line is shown; fewer for who goes where the hand shows, and for who has just seen a lesson.</summary>
    const float TimeToTry = 4, TimeToGoOn = 0.7f, AfterLesson = 1.5f;

    Patience patience = new(10); // a piece falls about so long
    int seenScore, row;
    float since, wait, moved;
    Advice? advice;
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

        if (grid.isTutorialGoing) wait = AfterLesson;
        else if (isYoung && !grid.HasPieceInPlay) wait = TimeToTry;
        if (isYoung && grid.HasPieceInPlay) Think(grid);
        else (advice, since) = (null, Time.Now);
        var makesLine = grid.level <= LastWithLines && advice is { Run.Length: > 0 };
        var isDue = makesLine ? Time.Now - since > wait : patience.IsOver;
        var next = isDue && advice != null ? Next(advice) : null;
        if (!grid.isTutorialGoing) Board.main.Get<Marks>().Show(makesLine && isDue ? advice : null);
        shown = isYoung && !makesLine ? controls.NotFound ?? next : next;
    }

    /// <summary>Anew whenever the piece has fallen or was moved.</summary>
    void Think(Grid grid)
    {
        var (lowest, hasMoved) = ((int)grid.PieceRows.Bottom, controls.Moved != moved || Board.main.Pull != default);
        if (advice != null && lowest == row && !hasMoved) return;
        var before = advice;
        (advice, row, moved) = (grid.Advise(), lowest, controls.Moved);
        if (hasMoved && before != null) (since, wait) = (Time.Now, advice.Moves == 0 || advice.Moves < before.Moves ? TimeToGoOn : TimeToTry);
    }

    SceneObject Next(Advice moves) => moves switch
    {
        { Turns: true } => controls.buttonRotate,
        { Colours: > 0 } => controls.buttonChangeColor,
        { Shift: < 0 } => controls.buttonLeft,
        { Shift: > 0 } => controls.buttonRight,
        _ => controls.buttonDown,
    };
}
