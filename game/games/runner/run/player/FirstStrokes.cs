using System.Numerics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// A hand shows the stroke that the next thing asks for, in every run, until the child makes it without the hand.
/// A beginner who has run against the kerb is shown the way back, for the next bump may end the run.
/// </summary>
public sealed class FirstStrokes : Component
{
    /// <summary>Preference: a bit for each kind of stroke that the child has made by itself.</summary>
    const string Made = "RunnerStrokes";

    const int Side = 1, Up = 2, Down = 4;
    const int Practised = 400; // metres of the best run
    const int FirstStages = 3;

    /// <summary>Seconds of running before a thing at which the hand comes.</summary>
    const float BeforeWall = 2.4f, BeforeCoins = 2;

    /// <summary>Seconds before a thing at which a jump or a slide takes the player safely past it.</summary>
    const float InTime = 0.4f;

    /// <summary>Seconds: anything sooner is chance.</summary>
    const float Quickest = 0.7f;

    /// <summary>Metres on which the hand points to coins, too.</summary>
    const int Beginning = 400;

    /// <summary>A stroke so long after the hand still copies it (seconds).</summary>
    const float StillCopies = 1;

    /// <summary>Higher above the street the player is on a ramp or a roof, or jumps, and nothing down there is in its way.</summary>
    const float OnRoad = 1.2f;

    /// <summary>Later than this the hand would only be in the way.</summary>
    const float TooLate = 0.6f;

    static readonly Vector3 low = new(0, -0.6f, 0), high = new(0, 1.8f, 0), left = new(-1.6f, 0.4f, 0), right = new(1.6f, 0.4f, 0);

    StreetView view = null!;
    SceneObject? hand;
    enumSwiptType shown;
    float came, seen = float.NegativeInfinity;

    /// <summary>Seconds in which this child copies a stroke. The hand comes later for a quick one, who would else have landed too soon.</summary>
    float reaction = 1.6f;

    /// <summary>What the hand shows now.</summary>
    public enumSwiptType? Shown => hand != null ? shown : null;

    protected override void Start()
    {
        view = new(Run.Physics);
        MyCharacter.Instance!.Steering.Steered = Learn;
    }

    protected override void Update()
    {
        if (hand != null) seen = Time.Now;
        else if (MyCharacter.Instance is { State: RunState.Running } player) Show(player);
    }

    void Show(MyCharacter player)
    {
        if (((player.Riding.IsFlying ? null : Lesson(player)) ?? WayBack(player)) is not { } stroke) return;
        var (from, to) = stroke switch
        {
            enumSwiptType.left => (right, left),
            enumSwiptType.Right => (left, right),
            enumSwiptType.Up => (low, high),
            _ => (high, low),
        };
        var place = player.Object.WorldPosition;
        (shown, came, hand) = (stroke, Time.Now, PointingHand.Stroke(place + from, place + to, presses: 0));
        hand.SetParent(player.Object);
    }

    enumSwiptType? Lesson(MyCharacter player)
    {
        var known = Run.Prefs.GetInt(Made);
        if (known == (Side | Up | Down) || player.Object.WorldPosition.Y > Street.Surface + OnRoad) return null;
        var (lane, z, speed) = (Street.Order.IndexOf(player.Running.CurrentPosition), player.Object.WorldPosition.Z, player.Running.RunningSpeed);
        var (obstacle, away) = view.Ahead(lane, z, speed * BeforeWall);
        if (away < speed * TooLate) return null;
        return obstacle switch
        {
            Obstacle.Low when away < speed * (reaction + InTime) && (known & Up) == 0 => enumSwiptType.Up,
            Obstacle.Hanging when away < speed * (reaction + InTime) && (known & Down) == 0 => enumSwiptType.Down,
            Obstacle.Wall when (known & Side) == 0 => Aside(lane, z, away),
            Obstacle.None when (known & Side) == 0 && MyCharacter.MetersRun < Beginning => ToCoins(lane, z, speed * BeforeCoins),
            _ => null,
        };
    }

    enumSwiptType? WayBack(MyCharacter player)
    {
        var lane = Street.Order.IndexOf(player.Running.CurrentPosition);
        var isInDanger = player.Chase.isPoliceIsNear && lane is (0 or 3);
        var isEarly = LevelManager.Instance is { _InfinityMode: true } or { CurrentLevelNo: < FirstStages };
        if (!isInDanger || !isEarly || Run.Prefs.GetInt(UIGameOver.Best) >= Practised) return null;
        return Aside(lane, player.Object.WorldPosition.Z, 0);
    }

    /// <summary>To a free lane.</summary>
    enumSwiptType? Aside(int lane, float z, float away)
    {
        const float room = 10;
        return Beside(lane, other => view.IsFree(other, z - room / 2, z + away + room));
    }

    /// <summary>To a lane in which coins begin, while there are none in the player's own.</summary>
    enumSwiptType? ToCoins(int lane, float z, float sight)
    {
        const float row = 10;
        return Beside(lane, other =>
        {
            var away = view.ToPickUp(other, z, sight);
            return away > sight / 2 && away < sight && view.ToPickUp(lane, z + away, row) == row && view.IsFree(other, z - row / 2, z + away);
        });
    }

    /// <summary>To the next lane if it suits, towards the middle if possible.</summary>
    static enumSwiptType? Beside(int lane, Func<int, bool> suits)
    {
        var inward = lane < 2 ? 1 : -1;
        foreach (var way in new[] { inward, -inward })
            if (lane + way is >= 0 and <= 3 && suits(lane + way)) return way < 0 ? enumSwiptType.left : enumSwiptType.Right;
        return null;
    }

    /// <summary>Who only copies the hand is shown again.</summary>
    void Learn(enumSwiptType stroke)
    {
        if (Time.Now < seen + StillCopies && KindOf(shown) == KindOf(stroke))
        {
            reaction = Math.Clamp(Time.Now - came, Quickest, reaction);
            if (hand != null) hand.Get<PointingHand>().Leave(); // else it would be copied twice
            return;
        }
        var known = Run.Prefs.GetInt(Made);
        if ((known & KindOf(stroke)) == 0) Run.Prefs.SetInt(Made, known | KindOf(stroke));
    }

    static int KindOf(enumSwiptType stroke) => stroke switch { enumSwiptType.Up => Up, enumSwiptType.Down => Down, _ => Side };
}
