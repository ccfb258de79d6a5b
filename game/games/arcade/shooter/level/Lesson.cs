using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>
/// Shows once what nobody would guess: a finger that stays down blows bubbles, a short tap sends the rocket somewhere. The hand does it, and
/// the rocket obeys, until the child has done it, too, or has seen it twice.
/// </summary>
public sealed class Lesson(Burst crumbs) : Component
{
    /// <summary>Preference: 1 once it has been shown.</summary>
    public const string Seen = "ShooterLesson";

    const float Beginning = 1, Tap = 0.9f, Flight = 2, Pause = 0.6f; // seconds
    const float Lands = 0.35f, Blows = 1.8f, Rests = 0.9f; // seconds of a long touch: until the finger is down, of the bubbles, in the air
    const float Round = Lands + Blows + Rests;
    const int Times = 2;
    const float Safe = 8; // seconds: who looks on loses nothing

    static readonly Vector3[] stops = [new(3.2f, 0, 1.2f), new(0, 0, -1.6f)];

    readonly SceneObject goal = new("Goal") { Active = false, Children = { Space.Lying("target", 1.5f) } };

    /// <summary>What the hand blows bubbles at.</summary>
    public SceneObject Sweet { get; } = new("Sweet") { Active = false, Position = new(-3.2f, 0, 1.2f), Children = { Sweets.Toy("cookie", 0xF2BC7A) } };

    /// <summary>How far the hand's finger is lifted, 0 to 1, while it shows long touches.</summary>
    public static float LongTouch(float time) => time % Round < Lands ? 1 - time % Round / Lands : Math.Clamp((time % Round - Lands - Blows) / Lands, 0, 1);

    static Player Ship => Player.Instance;

    public SceneObject Make() => new("Lesson") { Components = { this }, Children = { goal, Sweet } };

    protected override void Start()
    {
        if (Run.Prefs.GetInt(Seen) == 0) Begin(Show());
    }

    IEnumerator<Wait> Show()
    {
        var start = Ship.Target;
        yield return Wait.Seconds(Beginning);
        yield return Begin(ShowBubbles());
        yield return Wait.Seconds(Pause);
        if (Ship.Target == start) yield return Begin(ShowFlight());
        Ship.Guide = null;
        Run.Prefs.SetInt(Seen, 1);
    }

    IEnumerator<Wait> ShowFlight()
    {
        Ship.Protect(Safe);
        var (hand, before) = (Point(goal, null), Ship.Target);
        foreach (var stop in stops)
        {
            goal.Position = stop;
            for (var time = 0f; time < Tap + Flight && Ship.Target == before; time += Time.Delta)
            {
                if (time >= Tap && before != stop)
                {
                    Ship.Guide = before = stop;
                    Ship.FlyTo(stop);
                }
                yield return Wait.Frame;
            }
            if (Ship.Target != before) break;
        }
        End(hand, goal);
    }

    IEnumerator<Wait> ShowBubbles()
    {
        Ship.Protect(Safe);
        var (time, next) = (0f, Lands);
        var hand = Point(Sweet, () => LongTouch(time));
        Ship.Guide = Sweet.Position;
        for (; time < Times * Round && !Ship.Shooting; time += Time.Delta)
        {
            if (time >= next && time % Round is > Lands and < Lands + Blows)
            {
                next = time + Ship.Bullets[0].FireRate;
                Ship.Blow();
            }
            yield return Wait.Frame;
        }
        crumbs.At(Sweet.WorldPosition, 25, 0xF2BC7A);
        End(hand, Sweet);
    }

    SceneObject Point(SceneObject at, Func<float>? lifted)
    {
        at.Active = true;
        var hand = new SceneObject("Hint") { Components = { new PointingHand(() => Time.Stands ? null : at) { Lifted = lifted } } };
        Scenes.Place(hand);
        return hand;
    }

    static void End(SceneObject hand, SceneObject at)
    {
        at.Active = false;
        hand.Remove();
    }
}
