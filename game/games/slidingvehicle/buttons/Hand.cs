using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>
/// Plays the very first level once, to show how it is done: it drags one vehicle out of the way and the main one to the exit. Then the
/// level begins anew.
/// </summary>
public sealed class Hand : OnePerScene<Hand>
{
    const float seconds = 2.3f, VerticalPart = 0.39f;
    const float LeastWait = 0.29f, Ends = 1.17f;
    const float distanceRange = 0.5f;
    const float Pause = 2.5f, Patience = 8; // seconds between two strokes: while moves are shown, and later

    static readonly Lessons lessons = VehicleGame.Kit.LevelManager.Lessons(5);

    /// <summary>How long it waits for the camera, which looks at the main vehicle first.</summary>
    public float secondsToWait { get; init; } = 5.5f;

    static readonly Vector2 verticalStart = new(1, 3), verticalEnd = new(1, -3), horizStart = new(-4, 1), horizEnd = new(4.7f, 1);

    static readonly PerRun<bool> started = new(static () => false);

    Block verticalBlock = null!, mainHorizBlock = null!;
    bool isEnabledHand, isSecondMovement;
    float startTime, rested;
    SceneObject? stroke;

    /// <summary>The hand that points at buttons. It is away while this one draws.</summary>
    public SceneObject? Other { get; set; }

    /// <summary>For developers: it plays whenever the first level begins.</summary>
    public bool isDebugMode;

    /// <summary>It has played in this run.</summary>
    public static bool wasStarted
    {
        get => started.Value;
        private set => started.Value = value;
    }

    /// <summary>It is seen, and drags something.</summary>
    public bool IsMoving { get; private set; }

    /// <summary>It plays, or waits for its turn: nobody else may.</summary>
    public static bool IsHandEnabled() => Instance.isEnabledHand;

    /// <summary>Lets it play if this level is the one. To be asked whenever a level was built.</summary>
    public bool CheckHand()
    {
        var blocks = Grid.Instance.blocks;
        isEnabledHand = (!wasStarted || isDebugMode) && Constructor.Instance is { isEnabled: false, levelNumber: 1 }
            && blocks is [{ isMain: true }, { isMain: false }];
        if (!isEnabledHand) return false;
        (mainHorizBlock, verticalBlock, isSecondMovement) = (blocks[0], blocks[1], false);
        (startTime, wasStarted) = (Time.Now, true);
        Take(verticalBlock, verticalStart);
        return true;
    }

    /// <summary>For who has only tapped a vehicle: it leans to where it can go, and the hand shows how it gets there.</summary>
    public void AnswerTap(Block block)
    {
        if (isEnabledHand) return;
        var way = block.FindFreeWay();
        if (block.cv is { } view && way != default) Lean.Towards(view.Looks, InWorld(block, way));
        if (ShowsMoves) ShowMove();
        else ShowDrag(block, way);
    }

    protected override void Update()
    {
        var wait = Constructor.wasCameraCarsZoomAnimation ? LeastWait : secondsToWait;
        IsMoving = isEnabledHand && Time.Now - startTime >= wait;
        ShowAgain();
        Other?.Active = stroke == null && !isEnabledHand;
        if (!IsMoving) return;
        if (isSecondMovement) Pull(mainHorizBlock, horizStart, horizEnd, 1 - VerticalPart);
        else Pull(verticalBlock, verticalStart, verticalEnd, VerticalPart);
    }

    static bool ShowsMoves => Constructor.Instance is { isEnabled: false, Place: { Group: 1 } place } && lessons.Has(place.Level);

    /// <summary>A tap moves nobody, so it is shown whenever nothing happens that vehicles are drawn.</summary>
    void ShowAgain()
    {
        var grid = Grid.Instance;
        if (stroke != null && grid.state == STATE.Finished) stroke.Remove();
        rested = stroke == null && !grid.isMovingBlock ? rested + Time.Delta : 0;
        var pause = ShowsMoves ? Pause : Patience;
        if (rested < pause || !PlayDisplay.Invites(pause)) return;
        if (ShowsMoves) ShowMove();
        else if (grid.blocks.Where(static block => block.FindFreeWay() != default).ToArray() is [_, ..] free) ShowWay(Random.Pick(free));

        void ShowWay(Block block) => ShowDrag(block, block.FindFreeWay());
    }

    /// <summary>The next one on the way out.</summary>
    void ShowMove()
    {
        if (SolverButton.Instance.FindMove() is var (block, way)) ShowDrag(block, way);
    }

    void ShowDrag(Block block, Vector3 way)
    {
        if (stroke != null || way == default || block.cv is not { } view) return;
        var start = Grid.Instance.Object.PointToWorld(block.Object.Position - new Vector3(0, 0, Grid.Grip));
        stroke = PointingHand.Take(start - view.Looks.WorldPosition, plainly: Grid.Instance.moves.Count == 0, (view.Looks, InWorld(block, way)));
    }

    static Vector3 InWorld(Block block, Vector3 way)
    {
        var (board, from) = (Grid.Instance.Object, block.Object.Position);
        return board.PointToWorld(from + way) - board.PointToWorld(from);
    }

    void Pull(Block block, Vector2 from, Vector2 to, float part)
    {
        var at = new Vector2(Object.Position.X, Object.Position.Y);
        if (Vector2.Distance(at, to) < distanceRange)
        {
            block.SetInputUp();
            if (isSecondMovement)
            {
                isEnabledHand = false;
                Begin(LoadLevelAfterSeconds(Ends));
                return;
            }
            block.UpdateInputUp();
            isSecondMovement = true;
            Take(mainHorizBlock, horizStart);
            return;
        }
        var step = new Vector3((to - from) / (seconds * part) * Time.Delta, 0);
        block.SetInputDrag(block.Object.Position + step);
        Object.Position += step;
    }

    void Take(Block block, Vector2 at)
    {
        Object.Position = new(at, Object.Position.Z);
        block.SetInputSelection();
    }

    static IEnumerator<Wait> LoadLevelAfterSeconds(float after)
    {
        yield return Wait.Seconds(after);
        if (Grid.Instance.wasHandTutorial) Constructor.Instance.LoadSameLevel(); // else the player has begun it anew already
    }
}
