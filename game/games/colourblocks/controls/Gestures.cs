using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>
/// Strokes on the well move the piece by as many cells as the finger went. A stroke upwards turns it, a tap changes its colours.
/// </summary>
public sealed class Gestures : Component
{
    const float CLICK_TIME = 0.17f, ClickReach = 0.5f, Swipe = 0.7f; // seconds, cells, cells
    const float Lift = 0.6f; // cells that a piece gives way to a stroke upwards
    const float SlowStroke = 0.5f; // seconds after which a stroke has followed the piece down

    Vector2? lastPos;
    float timeStart;

    /// <summary>So many cells aside or down a finger, or the hand of a lesson, holds the piece, which it will move when it lets go.</summary>
    public Vector2 Pull { get; private set; }

    /// <summary>What a finger has done to follow the last piece to its end is over: a new stroke begins where it is.</summary>
    public void BeginPiece()
    {
        if (lastPos is not { } began || Run.Input.Lead is not { } finger || Time.Now - timeStart <= SlowStroke) return;
        var at = Board.main.CellAt(finger.Position);
        if (Vector2.Distance(at, began) >= Swipe) lastPos = at;
    }

    /// <summary>The hand of a lesson lets go: the board makes the move.</summary>
    public void LetGo() => Pull = default;

    protected override void Update()
    {
        Pull = default;
        if (Tutorial.main.handTutor.Way is var way && way != default) Feel(way);
        if (Board.main.Grid is not { state: STATE.Running, isTutorialGoing: false } || Way.IsTaken)
        {
            lastPos = null;
            return;
        }
        if (Run.Input.Lead is { } finger) Follow(finger);
    }

    void Follow(Finger finger)
    {
        var at = Board.main.CellAt(finger.Position);
        if (finger.Phase == FingerPhase.Began)
        {
            lastPos = !Run.Interface.Has(finger) && Board.main.Sight.Has(at) ? at : null;
            timeStart = Time.Now;
        }
        if (lastPos is not { } began) return;
        if (finger.IsDown)
        {
            var way = at - began;
            Feel(way.Y > Math.Abs(way.X) ? new(0, Board.main.RowsFor(way.Y)) : way);
            return;
        }
        lastPos = null;
        if (finger.Phase == FingerPhase.Ended && IsWithin(at.X, Grid.cols)) Tell(at - began);
    }

    void Feel(Vector2 way)
    {
        var grid = Board.main.Grid;
        Pull = Math.Abs(way.X) > Math.Abs(way.Y)
            ? new(Math.Clamp(way.X, -grid.RoomAside(-1), grid.RoomAside(1)), 0)
            : new(0, Math.Clamp(way.Y, -Lift, grid.RoomBelow()));
    }

    void Tell(Vector2 way)
    {
        var grid = Board.main.Grid;
        var (across, along) = (Math.Abs(way.X), Math.Abs(way.Y));
        if (way.Length() < ClickReach)
        {
            if (Time.Now - timeStart <= CLICK_TIME) Do(grid.ButtonChangeColor, ControlButtons.main.buttonChangeColor);
            else ControlButtons.Point(ControlButtons.main.buttonChangeColor); // too slow for a tap: there it goes at any pace
        }
        else if (across >= Swipe && across > along && way.X > 0) Do(() => grid.GestureRight(across), ControlButtons.main.buttonRight);
        else if (across >= Swipe && across > along) Do(() => grid.GestureLeft(across), ControlButtons.main.buttonLeft);
        else if (along >= Swipe && along > across && way.Y < 0) Do(grid.ButtonRotate, ControlButtons.main.buttonRotate);
        else if (along >= Swipe && along > across) Do(() => grid.GestureDown(Board.main.RowsFor(along)), ControlButtons.main.buttonDown);

        static void Do(Action move, SceneObject button)
        {
            ControlButtons.main.Answer(button);
            move();
        }
    }

    /// <summary>Cells are counted by their middles.</summary>
    static bool IsWithin(float at, int cells) => at >= -0.5f && at <= cells - 0.5f;
}
