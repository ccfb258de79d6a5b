using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Common;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>Lets the player draw the chosen figure in one path, dot by dot.</summary>
public sealed class ConnectGameManager : Component
{
    /// <summary>From a dot's middle, for one as large as a peg; small fingers miss.</summary>
    const float Reach = 0.63f;

    const float LookTime = 2; // seconds for each peg that the hand shows by turns

    /// <summary>Figures of the first world.</summary>
    static readonly Lessons lessons = new(4, static figure => DataManager.instance[World.All[0]].levelsData[figure - 1].starsNumber > 0);

    public required ConnectDotsTimer timer;
    public required DraggingLine draggingLine;
    public WinDialog winDialog = null!;
    public required Shape currentShape;

    /// <summary>A glow below the dot that was reached last.</summary>
    public required SceneObject brightElement;

    public required Playmate Playmate;
    public required Sparkles Sparkles;

    Drawing drawing = null!;
    int[] ways = [];
    Patience patience = new(3);
    bool isRunning, enableDragging, isLesson, isNew, wasStuck;

    /// <summary>
    /// What the hand shows in the first figures, until each has been drawn. Who has drawn nothing yet is led from peg to peg: no way through the
    /// first figure is wrong. In the fourth not every peg is a good beginning: who was stuck is shown one that is, and so is who hesitates. On the way
    /// it shows by turns where the path may go; which way is good, the player finds out.
    /// </summary>
    public SceneObject? PegToShow
    {
        get
        {
            if (!isRunning || !isLesson) return null;
            if (drawing.End == null) return isNew || wasStuck || patience.IsOver ? Peg(currentShape.Figure.Path[0]) : null;
            return ways.Length > 0 && (isNew || patience.IsOver) ? Peg(ways[(int)(patience.Waited / LookTime) % ways.Length]) : null;
        }
    }

    /// <summary>No line leads on from where the path ends: it must be begun anew.</summary>
    public bool IsStuck { get; private set; }

    /// <summary>Begins the figure anew.</summary>
    public void ResetGame()
    {
        if (!isRunning) return;
        timer.Reset();
        brightElement.Active = false;
        (enableDragging, IsStuck, patience.Waited) = (false, false, 0);
        draggingLine.Reset();
        drawing = new(currentShape.Figure);
        currentShape.Clear();
    }

    protected override void Start()
    {
        var figure = Array.IndexOf(World.All[0].shapes, currentShape.Figure);
        isLesson = figure >= 0 && lessons.Has(figure + 1);
        isNew = isLesson && figure == 0;
        isRunning = true;
        ResetGame();
    }

    protected override void Update()
    {
        if (!isRunning) return;
        patience.Pass();
        if (enableDragging) OnScreenClick(isNew: false);
        if (isRunning && Run.Input.Pressed && !Run.Interface.IsTouched)
        {
            OnScreenClick(isNew: true);
            enableDragging = isRunning && drawing.End != null; // unless that was the last dot
            if (enableDragging) draggingLine.isLerping = false;
        }
        if (!Run.Input.Holding) enableDragging = false;
        if (!isRunning || drawing.End is not { } end) return;
        draggingLine.SetFirstPoint(PlaceOf(currentShape.Dots[end]));
        if (enableDragging) draggingLine.Follow(Pointer);
        else draggingLine.LerpToFirstPoint();
    }

    Vector2 Pointer => Camera.GetMain().ScreenToWorld(Run.Input.MousePosition, 0) is var at ? new(at.X, at.Y) : default;

    /// <param name="isNew">The finger has just come down: a dot that the path cannot reach answers too.</param>
    void OnScreenClick(bool isNew)
    {
        var (at, reach) = (Pointer, Reach * currentShape.Figure.PegSize);
        foreach (var dot in currentShape.Dots)
            if (Vector2.Distance(at, PlaceOf(dot)) < reach && !OnDotClickOrMove(dot) && isNew) dot.Wiggle();
    }

    /// <summary>False when the path cannot go there.</summary>
    bool OnDotClickOrMove(Dot dot)
    {
        if (drawing.End == null)
        {
            drawing.Begin(dot.ID);
        }
        else
        {
            if (!drawing.GoTo(dot.ID, out var line)) return false;
            currentShape.ShowRun(line, drawing.Runs(line), drawing.Progress);
            if (drawing.IsComplete)
            {
                OnLevelComplete();
                return true;
            }
        }
        patience.Waited = 0;
        currentShape.Visit(dot);
        Sparkles.FlyFrom(dot.Object, 6);
        brightElement.WorldPosition = dot.Object.WorldPosition;
        brightElement.Active = true;
        Run.Sound.PlayOnce($"effects/combo_{1 + (currentShape.counter - 1) % 12}");
        ways = [.. drawing.Ways];
        IsStuck = ways.Length == 0;
        if (!IsStuck) return true;
        wasStuck = true;
        Playmate.Wonder();
        return true;
    }

    void OnLevelComplete()
    {
        timer.Stop();
        isRunning = enableDragging = false;
        draggingLine.SetFirstPoint(PlaceOf(currentShape.Dots[drawing.End!.Value]));
        draggingLine.isLerping = true;
        brightElement.Active = false;
        var stars = currentShape.Figure.StarsFor(timer.timeInSeconds);
        DataManager.instance.Finish(World.selectedWorld!, World.selectedLevel, stars);
        Playmate.Dance();
        winDialog.Show(stars, currentShape);
    }

    SceneObject Peg(int dot) => currentShape.Dots[dot].Object;

    static Vector2 PlaceOf(Dot dot) => dot.Object.WorldPosition is var at ? new(at.X, at.Y) : default;
}
