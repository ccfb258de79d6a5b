using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.TapGame;

/// <summary>
/// The player's hand, on "Main Camera": finds what a finger taps, and keeps the score. Pieces that burst are counted in
/// <see cref="destroyed"/>; whichever of them is scored first has the points for all that were counted since the last one.
/// </summary>
public sealed class clickdetecting_csharp(Skin skin) : Component
{
    /// <summary>Small fingers may miss by this much.</summary>
    const float FingerWidth = 0.12f;

    readonly List<Collider> found = [];
    Level level;
    Leaving leaving;

    /// <summary>Pieces counted since the last scoring.</summary>
    public int destroyed;

    public int counterScore;

    /// <summary>The points of the last award.</summary>
    public int scorePoints = 30;

    public string comboSound = "";
    public int lastClickQuantity;

    /// <summary>How many equal bursts came in a row.</summary>
    public int lastClickCount = 1;

    /// <summary>Where the last tap met a thing: points appear there.</summary>
    public Vector3 objectposition;

    public Color color = Color.White;

    /// <summary>A finger found a thing that falls; called before the thing itself knows.</summary>
    public event Action<SceneObject>? Touching;

    /// <summary>So many pieces earned points; the second is the one that was scored.</summary>
    public event Action<int, SceneObject>? Scored;

    protected override void Start() => level = Level.Of(skin.Kit());

    protected override void Update()
    {
        if (Time.Scale == 0) return;
        foreach (var finger in Run.Input.Fingers)
            if (finger.Phase == FingerPhase.Began && !Run.Interface.Has(finger) && Under(finger.Position) is { } item) Tap(item);
    }

    public void Tap(SceneObject item)
    {
        objectposition = item.WorldPosition;
        Touching?.Invoke(item);
        if (item.GetBelow<PieceLife>() is { } life)
        {
            color = life.Color;
            life.Wobble(1);
        }
        foreach (var component in item.Components)
            if (component is ITapped tapped)
            {
                tapped.Tapped(this);
                return;
            }
    }

    public void startScoreCalculations(SceneObject toDestroy) => Begin(scoresCalculation(toDestroy));

    /// <summary>A piece without a neighbour was tapped.</summary>
    public void substractScore()
    {
        counterScore = Math.Max(0, counterScore - skin.WrongTouchCost(level.Group, level.InGroup));
        (lastClickQuantity, lastClickCount) = (0, 0);
        Report();
    }

    IEnumerator<Wait> scoresCalculation(SceneObject toDestroy)
    {
        // Neighbours that were told in the meantime count themselves before this goes on, in the next frame.
        yield return Wait.Seconds(0.001f);
        var count = destroyed;
        var award = skin.AwardFor(count);
        if (award.Points > 0)
        {
            (scorePoints, comboSound) = (award.Points, award.Sound);
            counterScore += scorePoints;
            FlyingPoints.Show(objectposition, scorePoints, color);
            FlyingStars.Show(objectposition, count);
            Run.Sound.PlayOnce(award.Sound, 0.7f);
        }
        if (count > 0) Combo(count);
        if (award.Points > 0)
        {
            Scored?.Invoke(count, toDestroy);
            if (toDestroy.Parent is { } container) Sparks.Here?.Startle(objectposition, container);
        }
        // Too few only fizzle out, so that everybody hears which taps pay.
        if (count > 0) leaving = award.Points > 0 ? Leaving.Burst : Leaving.Fizzle;
        Piece.Leave(toDestroy, leaving);
        destroyed = 0;
        Report();
    }

    void Combo(int count)
    {
        if (count == lastClickQuantity && count >= 3)
        {
            lastClickCount++;
            if (lastClickCount >= 2)
            {
                counterScore += skin.ComboShare(lastClickCount) * scorePoints;
                FlyingPoints.ShowCombo(objectposition, lastClickCount);
                Run.Sound.PlayOnce(comboSound, 0.9f, 1 + 0.12f * Math.Min(lastClickCount, 6));
            }
        }
        else lastClickCount = 1;
        lastClickQuantity = count;
    }

    void Report()
    {
        if (Scenes.Find<winlost_csharp>() is { } timer) timer.counterScore = counterScore;
    }

    /// <summary>The thing that falls at a point of the screen, or the nearest one that the finger touches.</summary>
    SceneObject? Under(Vector2 point)
    {
        var ray = Get<Camera>().RayAt(point);
        if (ray.Direction.Z <= 0) return null;
        var at = ray.Start - ray.Direction * (ray.Start.Z / ray.Direction.Z);
        Run.Physics.OverlapBall(at, FingerWidth, found, triggers: false);
        SceneObject? nearest = null;
        var least = float.MaxValue;
        foreach (var collider in found)
        {
            if (collider.Body is not { } body) continue;
            var away = Vector3.DistanceSquared(body.Object.WorldPosition, at);
            if (away >= least) continue;
            (nearest, least) = (body.Object, away);
        }
        return nearest;
    }
}
