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

    /// <summary>Seconds of running before a thing at which the hand comes: time enough to copy it, and not so early that the jump is over too soon.</summary>
    const float BeforeWall = 2.4f, BeforeJump = 1.3f;

    /// <summary>A stroke so long after the hand still copies it (seconds).</summary>
    const float StillCopies = 1;

    /// <summary>Higher above the street the player is on a ramp or a roof, or jumps, and nothing down there is in its way.</summary>
    const float OnRoad = 1.2f;

    /// <summary>Later than this the hand would only be in the way.</summary>
    const float TooLate = 0.2f;

    static readonly Vector3 low = new(0, -0.6f, 0), high = new(0, 1.8f, 0), left = new(-1.6f, 0.4f, 0), right = new(1.6f, 0.4f, 0);

    StreetView view = null!;
    SceneObject? hand;
    enumSwiptType shown;
    float seen = float.NegativeInfinity;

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
        (shown, hand) = (stroke, PointingHand.Stroke(place + from, place + to));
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
            Obstacle.Low when away < speed * BeforeJump && (known & Up) == 0 => enumSwiptType.Up,
            Obstacle.Hanging when away < speed * BeforeJump && (known & Down) == 0 => enumSwiptType.Down,
            Obstacle.Wall when (known & Side) == 0 => Aside(lane, z, away),
            _ => null,
        };
    }

    enumSwiptType? WayBack(MyCharacter player)
    {
        var lane = Street.Order.IndexOf(player.Running.CurrentPosition);
        var isInDanger = player.Chase.isPoliceIsNear && lane is (0 or 3);
        return isInDanger && Run.Prefs.GetInt(UIGameOver.Best) < Practised ? Aside(lane, player.Object.WorldPosition.Z, 0) : null;
    }

    /// <summary>To a free lane, towards the middle if possible.</summary>
    enumSwiptType? Aside(int lane, float z, float away)
    {
        const float room = 10;
        var inward = lane < 2 ? 1 : -1;
        foreach (var way in new[] { inward, -inward })
        {
            var beside = lane + way;
            if (beside is < 0 or > 3 || !view.IsFree(beside, z - room / 2, z + away + room)) continue;
            return way < 0 ? enumSwiptType.left : enumSwiptType.Right;
        }
        return null;
    }

    /// <summary>Who only copies the hand is shown again.</summary>
    void Learn(enumSwiptType stroke)
    {
        if (Time.Now < seen + StillCopies && KindOf(shown) == KindOf(stroke)) return;
        var known = Run.Prefs.GetInt(Made);
        if ((known & KindOf(stroke)) == 0) Run.Prefs.SetInt(Made, known | KindOf(stroke));
    }

    static int KindOf(enumSwiptType stroke) => stroke switch { enumSwiptType.Up => Up, enumSwiptType.Down => Down, _ => Side };
}
