using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>
/// Shows once what nobody would guess: a finger that stays down blows bubbles, a short tap sends the rocket somewhere. The hand does it, and
/// the rocket obeys, until the child does it, too. It ends before the first shield does, and its bubbles hit nothing.
/// </summary>
public sealed class Lesson(Burst crumbs) : Component
{
    /// <summary>Preference: 1 once it has been shown.</summary>
    public const string Seen = "ShooterLesson";

    const float Beginning = 0.5f, Tap = 0.7f, Flight = 1.2f; // seconds
    const float Lands = 0.35f, Blows = 1.5f, Rests = 0.6f; // seconds of a long touch: until the finger is down, of the bubbles, in the air
    const float Round = Lands + Blows + Rests;
    const float BubbleFlight = 0.45f; // seconds to the sweet

    static readonly Vector3 stop = new(3.2f, 0, 1.2f);

    readonly SceneObject goal = new("Goal") { Active = false, Position = stop, Children = { Space.Lying("target", 1.5f) } };

    readonly SceneObject sweet = new("Sweet") { Active = false, Position = new(-3.2f, 0, 1.2f), Children = { Sweets.Toy("cookie", 0xF2BC7A) } };

    readonly SceneObject[] bubbles =
        [.. Enumerable.Range(0, 2).Select(static _ => new SceneObject("Bubble") { Active = false, Children = { Shots.Bubble(0xFFFFFF, 0.6f) } })];

    /// <summary>How far the hand's finger is lifted, 0 to 1, while it shows long touches. Below 0 it presses, so that one sees how long.</summary>
    public static float LongTouch(float time)
    {
        time %= Round;
        return time < Lands ? 1 - time / Lands : time < Lands + Blows ? (Lands - time) / Blows : Math.Min(1, (time - Lands - Blows) / Lands);
    }

    static Player Ship => Player.Instance;

    public SceneObject Make()
    {
        var made = new SceneObject("Lesson") { Components = { this }, Children = { goal, sweet } };
        foreach (var bubble in bubbles) made.Children.Add(bubble);
        return made;
    }

    protected override void Start()
    {
        if (Run.Prefs.GetInt(Seen) == 0) Begin(Show());
    }

    IEnumerator<Wait> Show()
    {
        var start = Ship.Target;
        yield return Wait.Seconds(Beginning);
        yield return Begin(ShowBubbles());
        if (Ship.Target == start) yield return Begin(ShowFlight(start));
        Ship.Guide = null;
        Run.Prefs.SetInt(Seen, 1);
    }

    IEnumerator<Wait> ShowBubbles()
    {
        var time = 0f;
        var hand = Point(sweet, () => LongTouch(time));
        Ship.Guide = sweet.Position;
        for (; time < Round - Rests && !Ship.Shooting; time += Time.Delta)
        {
            for (var i = 0; i < bubbles.Length; i++)
            {
                var flown = (time - Lands) / BubbleFlight - (float)i / bubbles.Length;
                bubbles[i].Active = flown > 0;
                bubbles[i].Position = Vector3.Lerp(Ship.Muzzle, sweet.Position, flown % 1);
            }
            yield return Wait.Frame;
        }
        crumbs.At(sweet.WorldPosition, 25, 0xF2BC7A);
        foreach (var bubble in bubbles) bubble.Active = false;
        End(hand, sweet);
    }

    IEnumerator<Wait> ShowFlight(Vector3 start)
    {
        var hand = Point(goal, null);
        for (var time = 0f; time < Tap && Ship.Target == start; time += Time.Delta) yield return Wait.Frame;
        if (Ship.Target == start)
        {
            Ship.Guide = stop;
            Ship.FlyTo(stop);
            yield return Wait.Seconds(Flight);
        }
        End(hand, goal);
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
