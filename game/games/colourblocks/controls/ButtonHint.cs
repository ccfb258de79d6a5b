using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// In the first levels, until they are won, a hand helps. Who has had time to try sees where the piece makes a line, and the button that leads there.
/// Otherwise the hand shows one button after the other until the player knows what each does, and later how to go on to who scores nothing.
/// In all other levels it only shows a button that the player has not found, to who scores nothing.
/// </summary>
public sealed class ButtonHint(ControlButtons controls) : Component
{
    const int LastWithLines = Levels.FirstFree;

    static readonly Lessons lessons = ColourBlocksGame.Kit.LevelManager.Lessons(12);

    /// <summary>Seconds without a move until a line is shown, and then the hand; fewer for who follows it, and for who has just seen a lesson.</summary>
    static readonly (float Line, float Hand) usual = (4, 5.2f), following = (0.7f, 0.7f), afterLesson = (1.5f, 2.7f);

    /// <summary>How long the hand presses, and from one press to the next: what falls while a button is held is held.</summary>
    static readonly (float Press, float Round) taps = (0.15f, 0.9f), holds = (1.3f, 1.9f);

    /// <summary>Longer than a piece falls. From then on the help stays, for wild taps would send it away before it is seen.</summary>
    Patience patience = new(15);

    int seenScore, row;
    float since, moved;
    (float Line, float Hand) wait;
    Advice? advice;
    SceneObject? shown;

    public static SceneObject Make(ControlButtons controls)
    {
        var hint = new ButtonHint(controls);
        return new("Button hint") { Components = { hint, new PointingHand(() => hint.shown) { Lifted = hint.Lift, FromLeft = true } } };
    }

    protected override void Update()
    {
        var grid = Board.main.Grid;
        var isPlaying = grid is { state: STATE.Running, isTutorialGoing: false, HasReachedTarget: false } && !Tutorial.main.handTutor.IsShown;
        var isYoung = isPlaying && grid.level <= lessons.Count;
        if (isPlaying && grid.score == seenScore) patience.Pass();
        else patience.Waited = 0;
        seenScore = grid.score;

        if (grid.isTutorialGoing) wait = afterLesson;
        else if (isYoung && !grid.HasPieceInPlay) wait = usual;
        if (isYoung && grid.HasPieceInPlay) Think(grid);
        else (advice, row, since) = (null, -1, Time.Now);
        var isFirst = grid.level <= LastWithLines;
        var makesLine = isFirst && advice is { Run.Length: > 0 };
        var quiet = patience.IsOver ? float.PositiveInfinity : Time.Now - since;
        if (!grid.isTutorialGoing) Board.main.Get<Marks>().Show(makesLine && quiet > wait.Line ? advice : null);
        if (advice == null) shown = patience.IsOver && grid.HasPieceInPlay ? controls.NotFound : null;
        else if (patience.IsOver || (makesLine && quiet > wait.Hand)) shown = Next(advice);
        else shown = isFirst && !makesLine ? controls.NotFound : null;
    }

    /// <summary>Anew whenever the piece has fallen or was moved; not for who has won the level once.</summary>
    void Think(Grid grid)
    {
        var (lowest, hasMoved) = ((int)grid.PieceRows.Bottom, controls.Moved != moved || Board.main.Pull != default);
        if (lowest == row && !hasMoved) return;
        var before = advice;
        (row, moved) = (lowest, controls.Moved);
        advice = lessons.Has(grid.level) ? grid.Advise() : null;
        if (!hasMoved || before == null) return;
        var isOnWay = advice is { Moves: 0 } || advice?.Moves < before.Moves;
        (since, wait) = (Time.Now, isOnWay ? following : usual);
    }

    /// <summary>How far the finger is off its button, 0 to 1.</summary>
    float Lift()
    {
        var (press, round) = shown == controls.buttonDown ? holds : taps;
        return Math.Max(0, MathF.Sin(MathF.PI * (Time.Now % round - press) / (round - press)));
    }

    /// <summary>The colours come last: wild taps change them all the time.</summary>
    SceneObject Next(Advice moves) => moves switch
    {
        { Turns: true } => controls.buttonRotate,
        { Shift: < 0 } => controls.buttonLeft,
        { Shift: > 0 } => controls.buttonRight,
        { Colours: > 0 } => controls.buttonChangeColor,
        _ => controls.buttonDown,
    };
}
