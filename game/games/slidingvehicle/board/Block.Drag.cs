using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Routines;

namespace Playhouse.Game.Games.SlidingVehicle;

public sealed partial class Block
{
    /// <summary>A finger that is quicker goes in several steps, so that the vehicle comes close to its neighbour and never jumps over it.</summary>
    const float LongestStep = 0.1f;

    /// <summary>A vehicle that is let go nearer to where it was has not moved.</summary>
    const float LeastMove = 0.1f;

    const float SplashTime = 0.77f; // seconds

    Vector3 lastTouchPos, takenAt;
    float min, max;
    bool playSplashAquaEffect, isHooting;
    int holder; // the finger's number

    public TOUCH_MODE touchMode { get; private set; }

    /// <summary>It is held.</summary>
    public bool wasTouch { get; private set; }

    /// <summary>Where the finger is on the board.</summary>
    public Vector3 currTouchPos { get; private set; }

    /// <summary>Where the vehicle was when it was taken.</summary>
    public Vector3 startedPos { get; private set; }

    public void SetInputSelection()
    {
        (touchMode, wasTouch, Grid.Instance.lastTouchedBlock) = (TOUCH_MODE.OnDown, true, this);
        startedPos = currTouchPos = Object.Position;
    }

    public void SetInputDrag(Vector3 point) => (touchMode, lastTouchPos, currTouchPos) = (TOUCH_MODE.OnDrag, currTouchPos, point);

    public void SetInputUp() => (touchMode, wasTouch) = (TOUCH_MODE.OnUp, false);

    /// <summary>Does what the finger, or the hand of the lesson, has told.</summary>
    public void UpdateInputUp()
    {
        if (touchMode == TOUCH_MODE.OnDrag) MoveBlock(canMoveTransform: true);
        else if (touchMode == TOUCH_MODE.OnUp) LetGo();
    }

    /// <summary>A whole move at once, as hints and the undo button make it.</summary>
    public void Shift(float vector)
    {
        startedPos = Object.Position;
        Object.Position += Axis * vector;
        SetIJ();
        currTouchPos = Object.Position;
        MoveBlock(canMoveTransform: false);
        Grid.Instance.lastTouchedBlock = this;
    }

    /// <summary>A step of a drag; or only what is seen and heard of a move, when the vehicle was placed already.</summary>
    public void MoveBlock(bool canMoveTransform)
    {
        if (cv is not { } view) return;
        if (canMoveTransform) Slide(Vector3.Dot(currTouchPos - lastTouchPos, Axis), view);
        else Begin(Splash());
        view.ActivateMoveSound(canMoveTransform);
        view.Drive(isForwards: Vector3.Dot(Object.Position - startedPos, Axis) >= 0);
    }

    /// <summary>As far as it can go, forwards or back, whichever is longer; zero when others stand before and behind.</summary>
    public Vector3 FindFreeWay()
    {
        var (start, longest) = (Object.Position, Vector3.Zero);
        foreach (var step in new[] { -Axis * Grid.Instance.cellWidth, Axis * Grid.Instance.cellWidth })
        {
            var way = Vector3.Zero;
            while (IsFree(start + way + step)) way += step;
            if (way.Length() >= longest.Length()) longest = way;
        }
        Object.Position = start;
        return longest;

        bool IsFree(Vector3 place)
        {
            Object.Position = place;
            var at = Vector3.Dot(place, Axis);
            return at >= min && at <= max && !CheckRectIntersect();
        }
    }

    protected override void Update()
    {
        var grid = Grid.Instance;
        if (isMain) LevelEnd.Instance.CheckSolution(this);
        if (grid.state == STATE.Finished) return;
        UpdateInput();
        if (Seasons.Instance.Current == Kit.Season.Summer) UpdateSplashAquaScooterEffect();
    }

    /// <summary>Further ones neither take nor move a vehicle.</summary>
    static Finger? FirstFinger
    {
        get
        {
            foreach (var finger in Run.Input.Fingers)
                if (finger is { IsDown: true, GaveWay: false }) return finger;
            return null;
        }
    }

    void UpdateInput()
    {
        if (!Hand.IsHandEnabled()) CheckSelection();
        if (Grid.Instance.lastTouchedBlock != this || !wasTouch) return;
        if (!Hand.IsHandEnabled()) CheckTouchInput();
        UpdateInputUp();
    }

    void CheckSelection()
    {
        if (wasTouch || TouchingFinger is not { } finger) return;
        SetInputSelection();
        Follow(finger);
    }

    /// <summary>The one that has just come down on this vehicle.</summary>
    Finger? TouchingFinger
    {
        get
        {
            if (FirstFinger is not { Phase: FingerPhase.Began } finger || Run.Interface.Has(finger) || cv is not { } view) return null;
            var ray = Grid.Instance.vehiclesCamera.RayAt(finger.Position);
            return Run.Physics.Raycast(ray.Start, ray.Direction, out var hit) && hit.Object == view.planeView ? finger : null;
        }
    }

    void Follow(Finger finger)
    {
        (touchMode, holder) = (TOUCH_MODE.OnDown, finger.Number);
        takenAt = currTouchPos = Grid.Instance.PointAt(finger.Position);
        cv!.ActivateStopSound(false);
        cv!.ActivateStartSound(true);
    }

    /// <summary>Only the first finger counts. While it rests, so does the vehicle.</summary>
    void CheckTouchInput()
    {
        if (FirstFinger is not { } finger || finger.Number != holder) SetInputUp();
        else if (finger.Phase == FingerPhase.Moved) SetInputDrag(Grid.Instance.PointAt(finger.Position));
        else if (touchMode == TOUCH_MODE.OnDrag) SetInputDrag(currTouchPos);
    }

    void LetGo()
    {
        cv?.Rest();
        touchMode = TOUCH_MODE.Init;
        SetIJ();
        var vector = Vector3.Dot(Object.Position - startedPos, Axis);
        if (Vector3.Distance(currTouchPos, takenAt) <= LeastMove) Hand.Instance.AnswerTap(this);
        if (MathF.Abs(vector) <= LeastMove) return;
        var grid = Grid.Instance;
        grid.moves.Add(new(this, vector));
        SolverButton.Instance.needToSolve = true;
        grid.state = STATE.Running;
    }

    void Slide(float way, CarView view)
    {
        var steps = (int)MathF.Ceiling(MathF.Abs(way) / LongestStep);
        for (var i = 0; i < steps; i++)
        {
            var before = Object.Position;
            var at = Vector3.Dot(before, Axis);
            Object.Position += Axis * (Math.Clamp(at + way / steps, min, max) - at);
            if (!CheckRectIntersect()) continue;
            Object.Position = before;
            if (!isHooting) Begin(Hoot(view));
            return;
        }
    }

    IEnumerator<Wait> Hoot(CarView view)
    {
        isHooting = true;
        view.ActivateHornSound(true);
        yield return Wait.Seconds(view.HornLength);
        view.ActivateHornSound(false);
        isHooting = false;
    }

    IEnumerator<Wait> Splash()
    {
        playSplashAquaEffect = true;
        yield return Wait.Seconds(SplashTime);
        playSplashAquaEffect = false;
    }

    void UpdateSplashAquaScooterEffect()
    {
        var grid = Grid.Instance;
        cv?.ShowSplash((playSplashAquaEffect || grid.isMovingBlock) && grid.lastTouchedBlock == this);
    }
}
