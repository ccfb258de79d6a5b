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
    const float Pause = 2.5f; // seconds between two strokes that show the free way out
    const int LastLesson = 5;

    /// <summary>How long it waits for the camera, which looks at the main vehicle first.</summary>
    public const float secondsToWait = 2.2f;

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

    /// <summary>For who has only tapped a vehicle: that it can be drawn; as long as the game is new, also that the main one can leave.</summary>
    public void ShowDrag(Block block)
    {
        var isWayFree = ShowsMoves && SolverButton.Instance.IsWayFree;
        if (isWayFree) block = Grid.Instance.blocks[0];
        var (from, way) = (block.Object.Position, block.FindFreeWay());
        if (isWayFree) way = new(Exit.Instance.Object.Position.X - from.X, 0, 0);
        if (isEnabledHand || stroke != null || way == default || block.cv is not { } view) return;
        var start = Grid.Instance.Object.PointToWorld(from - new Vector3(0, 0, Grid.Grip));
        stroke = PointingHand.Take(start - view.Looks.WorldPosition, plainly: false, (view.Looks, Grid.Instance.Object.PointToWorld(from + way) - Grid.Instance.Object.PointToWorld(from)));
    }

    protected override void Update()
    {
        var wait = Constructor.wasCameraCarsZoomAnimation ? LeastWait : secondsToWait;
        IsMoving = isEnabledHand && Time.Now - startTime >= wait;
        Other?.Active = stroke == null && !isEnabledHand;
        ShowWayOut();
        if (!IsMoving) return;
        if (isSecondMovement) Pull(mainHorizBlock, horizStart, horizEnd, 1 - VerticalPart);
        else Pull(verticalBlock, verticalStart, verticalEnd, VerticalPart);
    }

    /// <summary>The first levels, until each was won once, are lessons.</summary>
    static bool ShowsMoves => Constructor.Instance is { isEnabled: false, Place: { Group: 1, Level: <= LastLesson } place }
        && VehicleGame.Kit.LevelManager.GetStars(place.Group, place.Level) == 0;

    /// <summary>A tap moves nobody, so a free way is shown as a stroke.</summary>
    void ShowWayOut()
    {
        if (stroke != null && Grid.Instance.state == STATE.Finished) stroke.Remove();
        rested = stroke == null && !Grid.Instance.isMovingBlock ? rested + Time.Delta : 0;
        if (rested < Pause || !PlayDisplay.Invites(Pause) || !ShowsMoves || !SolverButton.Instance.IsWayFree) return;
        if (Grid.Instance.blocks is [var main, ..]) ShowDrag(main);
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
