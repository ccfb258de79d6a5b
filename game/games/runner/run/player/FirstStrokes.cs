using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// A hand shows each stroke, in every run, before the first thing that asks for it, until the child has made that stroke itself. A beginner who
/// has run against the kerb is shown the way back, for the next bump ends the run.
/// </summary>
public sealed class FirstStrokes : Component
{
    /// <summary>Preference: a bit for each kind of stroke that the child has made.</summary>
    const string Made = "RunnerStrokes";

    const int Side = 1, Up = 2, Down = 4;
    const int Practised = 400; // metres of the best run

    /// <summary>Seconds before a thing at which the hand comes. Whoever copies it clears the thing.</summary>
    const float BeforeWall = 3, BeforeJump = 1.6f;

    /// <summary>Later than this the hand would only be in the way.</summary>
    const float TooLate = 1;

    static readonly Vector3 low = new(0, -0.6f, 0), high = new(0, 1.8f, 0), aside = new(1.6f, 0.4f, 0);

    StreetView view = null!;
    SceneObject? hand;

    public static void Learn(enumSwiptType stroke)
    {
        var prefs = Run.Current.Prefs;
        var known = prefs.GetInt(Made);
        var all = known | stroke switch { enumSwiptType.Up => Up, enumSwiptType.Down => Down, _ => Side };
        if (all != known) prefs.SetInt(Made, all);
    }

    protected override void Start() => view = new(Run.Physics);

    protected override void Update()
    {
        if (hand != null || MyCharacter.Instance is not { gameStartTime: >= 0, isGameOver: false, Riding.Ride: not Ride.Flight } player) return;
        if (Wanted(player) is not var (from, to)) return;
        var place = player.Object.WorldPosition;
        hand = PointingHand.Stroke(place + from, place + to);
        hand.SetParent(player.Object);
    }

    (Vector3 From, Vector3 To)? Wanted(MyCharacter player)
    {
        var known = Run.Prefs.GetInt(Made);
        var isInDanger = player.Chase.isPoliceIsNear && Run.Prefs.GetInt(UIGameOver.Best) < Practised;
        if (known == (Side | Up | Down) && !isInDanger) return null;
        var (lane, z, speed) = (Street.Order.IndexOf(player.Running.CurrentPosition), player.Object.WorldPosition.Z, player.Running.RunningSpeed);
        var (obstacle, away) = view.Ahead(lane, z, speed * BeforeWall);
        if (obstacle != Obstacle.None && away < speed * TooLate) return null;
        return obstacle switch
        {
            Obstacle.Low when away < speed * BeforeJump && (known & Up) == 0 => (low, high),
            Obstacle.Hanging when away < speed * BeforeJump && (known & Down) == 0 => (high, low),
            Obstacle.Wall when (known & Side) == 0 => Aside(lane, z, away),
            Obstacle.None when isInDanger && lane is 0 or 3 => Aside(lane, z, 0),
            _ => null,
        };
    }

    /// <summary>To a free lane, towards the middle if possible.</summary>
    (Vector3, Vector3)? Aside(int lane, float z, float away)
    {
        const float room = 10;
        var inward = lane < 2 ? 1 : -1;
        foreach (var way in new[] { inward, -inward })
            if (lane + way is >= 0 and <= 3 && view.IsFree(lane + way, z - room / 2, z + away + room)) return (aside with { X = -way * aside.X }, aside with { X = way * aside.X });
        return null;
    }
}
