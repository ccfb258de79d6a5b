using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>An attempt: the ring turns, and each tap shoots the first lollipop that waits onto it. None may touch another.</summary>
public sealed class RotatorGameManager : OnePerScene<RotatorGameManager>
{
    public const float FlightTime = 0.1f;

    /// <summary>From one that waits to the next, in world units.</summary>
    public const float sizeDot = 1.1f * DotManager.Size;

    /// <summary>From the ring down to the first one that waits.</summary>
    public const float FirstWaits = 2 + 2 * sizeDot;

    const float PulseTime = 0.2f, PulseWidth = 3 * RotatorConstant.LINE_WIDHT;
    const int Pulses = 3;
    const int LeastTurn = 360, MostTurn = 500; // degrees
    const float ButtonsPart = 0.9f; // above and right of it the screen belongs to the buttons
    const int Scale = 12; // notes of the beep

    /// <summary>The ring's radius as a part of the view's half height.</summary>
    const float positionCircle = 0.68f;

    /// <summary>World units from its middle to its border.</summary>
    public const float LargestRing = positionCircle * RotatorConstant.ViewHeight / 2;

    /// <summary>The column moves up in as many five-hundredths of a second.</summary>
    readonly float speed = 60;

    readonly List<DotManager> onRing = [];
    Level record = new(1);
    float flown;
    DotManager? flying;

    public required SceneObject CircleTransform, CircleBorder;
    public required TextVisual textNumLevel;
    public required Flower flower;
    public required Pool dots;

    public required RingView view;

    /// <summary>Every pass of the ring begins with a rest in which the sticks swell.</summary>
    public bool AnimLineAtEachTurn { get; init; }

    /// <summary>The flower, which is as large as the ring.</summary>
    public required SceneObject petals, middle;

    /// <summary>Those that wait; the first one is shot next.</summary>
    public List<DotManager> Dots { get; } = [];

    public IReadOnlyList<DotManager> OnRing => onRing;

    public bool canShoot { get; private set; }
    public bool isGameOver { get; private set; } = true;
    public bool success { get; private set; }

    /// <summary>The ring's radius in world units.</summary>
    public float positionTouchBorder { get; private set; }

    /// <summary>Counts the levels that were built, so that nothing that was begun for an older one acts on a newer.</summary>
    public int Attempt { get; private set; }

    public int Level
    {
        get;
        private set => textNumLevel.Text = (field = value).ToString(System.Globalization.CultureInfo.InvariantCulture);
    }

    public void CreateGame(int level)
    {
        Attempt++;
        if (!Time.IsByHand) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false); // now, while nothing moves
        Level = level;
        (canShoot, isGameOver, success, flying) = (false, true, false, null);
        StopRoutines();
        CircleBorder.StopTweens();
        DespawnAll();
        record = RotatorLevelManager.Instance.GetLevel(level);
        positionTouchBorder = record.sizeRayonRation * LargestRing;
        CircleBorder.Scale = Vector3.One;
        petals.Scale = middle.Scale = new(record.sizeRayonRation);
        view.Show(positionTouchBorder);
        flower.Smile();
        CreateDotOnCircle();
        CreateListDots();
        PositioningDotsToShoot();
        LaunchRotateCircle();
        (isGameOver, canShoot) = (false, true);
    }

    public void GameOver()
    {
        CircleBorder.StopTweens();
        foreach (var dot in Dots) dot.Object.StopTweens();
        Run.Sound.PlayOnce("effects/fail_soft", 0.5f);
        isGameOver = true;
        StopRoutines();
        flower.Wonder();
        RotatorCanvasManager.Instance.AnimationCameraGameOver();
    }

    public void DespawnAll()
    {
        onRing.Clear();
        Dots.Clear();
        dots.ReturnAll();
    }

    protected override void Update()
    {
        if (IntroMenu.Instance.IsOn || !Run.Input.Pressed || Run.Interface.IsTouched) return;
        var at = Run.Input.MousePosition;
        if (at.Y < ButtonsPart * Run.Screen.Height && at.X < ButtonsPart * Run.Screen.Width) OnTouch();
    }

    /// <summary>After the ring has turned.</summary>
    protected override void LateUpdate()
    {
        if (flying != null && !isGameOver) Fly(flying);
        foreach (var dot in onRing) dot.EndUpdate();
    }

    void OnTouch()
    {
        if (!isGameOver && canShoot && Dots.Count > 0) Begin(ShootDot(Dots[0]));
    }

    IEnumerator<Wait> ShootDot(DotManager dot)
    {
        canShoot = false;
        yield return Wait.Frame;
        Run.Sound.PlayOnce($"effects/combo_{Math.Min(record.numberDotsToCreate - Dots.Count + 1, Scale)}");
        Dots.RemoveAt(0);
        PositioningDotsToShoot();
        dot.Object.StopTweens();
        (flying, flown) = (dot, 0);
        dot.Object.WorldPosition = new(0, -2 * sizeDot - positionTouchBorder, 0);
        dot.EnableCollider();
    }

    /// <summary>Straight up onto the ring, unless something is in the way.</summary>
    void Fly(DotManager dot)
    {
        flown = Math.Min(1, flown + Time.Delta / FlightTime);
        dot.Object.WorldPosition = new(0, -positionTouchBorder - 2 * sizeDot * (1 - flown), 0);
        if (onRing.Min(dot.Touches) is { } part)
        {
            dot.Object.WorldPosition = new(Vector2.Lerp(dot.Before, dot.Now, part), 0); // it stops where it touches
            GameOver();
            return;
        }
        dot.EndUpdate();
        if (flown >= 1) Land(dot);
    }

    void Land(DotManager dot)
    {
        flying = null;
        dot.Object.SetParent(CircleBorder);
        dot.ActivateLine(positionTouchBorder);
        onRing.Add(dot);
        canShoot = true;
        flower.Catch();
        PositioningDotsToShoot();
        if (Dots.Count > 0) return;
        (success, isGameOver) = (true, true);
        Run.Sound.PlayOnce("effects/win");
        flower.Laugh();
        RotatorCanvasManager.Instance.AnimationCameraSuccess();
    }

    /// <summary>Spread evenly around the ring, which begins with the last one below.</summary>
    void CreateDotOnCircle()
    {
        for (var i = 0; i < record.numberDotsOnCircle; i++)
        {
            CircleBorder.Turn = new(0, 0, 360f * i / record.numberDotsOnCircle);
            var dot = TakeDot(new(0, -positionTouchBorder, 0), CircleBorder);
            dot.ActivateNum(false);
            dot.ActivateLine(positionTouchBorder);
            onRing.Add(dot);
        }
    }

    void CreateListDots()
    {
        for (var i = 1; i <= record.numberDotsToCreate; i++)
        {
            var dot = TakeDot(PlaceInColumn(i + 1), CircleTransform);
            dot.SetNum(i);
            dot.ActivateNum(true);
            Dots.Add(dot);
        }
    }

    DotManager TakeDot(Vector3 at, SceneObject parent) => dots.Take(at, Quaternion.Identity, parent).Get<DotManager>();

    Vector3 PlaceInColumn(int index) => new(0, -positionTouchBorder - FirstWaits - index * sizeDot, 0);

    void PositioningDotsToShoot()
    {
        for (var k = 0; k < Dots.Count; k++)
        {
            Dots[k].Object.StopTweens();
            Dots[k].Object.MoveInWorldTo(PlaceInColumn(k), speed / 500, Ease.OutBack);
        }
    }

    /// <summary>A moment of rest in which the sticks swell, then a turn of its own; after it comes the next pass.</summary>
    void LaunchRotateCircle()
    {
        if (!AnimLineAtEachTurn)
        {
            TurnOnce();
            return;
        }
        var pulsing = onRing.Count;
        CircleBorder.Over(PulseTime, part => SetWidth(pulsing, float.Lerp(RotatorConstant.LINE_WIDHT, PulseWidth, part)), Ease.OutQuad)
            .PingPong().Repeat(Pulses).WhenDone(TurnOnce);
    }

    /// <param name="count">Only those that sat on the ring when the pulse began.</param>
    void SetWidth(int count, float width)
    {
        for (var i = 0; i < count; i++) onRing[i].SetLineScale(width);
    }

    void TurnOnce()
    {
        var from = (CircleBorder.Turn.Z % 360 + 360) % 360;
        var to = record.rotateVector.Z * Random.Next(LeastTurn, MostTurn);
        CircleBorder.Over(record.rotateDelay, part => CircleBorder.Turn = new(0, 0, float.Lerp(from, to, part)), record.rotateEase.Curve())
            .WhenDone(LaunchRotateCircle);
    }
}
