using System.Numerics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>
/// Shows once what nobody would guess: a finger that stays down blows bubbles and, when the first sweet has been hit, that a short tap sends
/// the rocket somewhere. The hand only shows it, with bubbles that hit nothing and a small rocket; the child's own rocket waits for the child.
/// The same bubbles go with the hand that comes later, to who hits nothing.
/// </summary>
public sealed class Lesson(Burst crumbs) : Component
{
    /// <summary>Preference: 1 once it has been shown.</summary>
    public const string Seen = "ShooterLesson";

    const float Beginning = 0.4f; // seconds
    const float Lands = 0.35f, Blows = 1.5f, Rests = 0.6f; // seconds of a long touch: until the finger is down, of the bubbles, in the air
    const float Round = Lands + Blows + Rests;
    const float BubbleFlight = 0.45f; // seconds to the sweet
    const float Ahead = 3.6f, Border = 2.1f; // units from the ship to the sweet, and from there to where things vanish
    const float Flight = 1.1f, Flights = 3; // seconds of the small rocket, and how often it flies

    /// <summary>Where the small rocket may fly to.</summary>
    static readonly Vector3[] stops = [new(3.4f, 0, 1.2f), new(-3.4f, 0, 1.2f), new(3.4f, 0, -1.8f), new(-3.4f, 0, -1.8f)];

    readonly SceneObject goal = new("Goal") { Active = false, Children = { Space.Lying("target", 1.5f) } };
    readonly SceneObject small = new("Small rocket") { Active = false, Children = { Space.Lying("rocket", 0.5f) } };
    readonly SceneObject sweet = new("Sweet") { Active = false, Children = { Sweets.Toy("cookie", 0xF2BC7A) } };

    readonly SceneObject[] bubbles =
        [.. Enumerable.Range(0, 3).Select(static _ => new SceneObject("Bubble") { Active = false, Children = { Shots.Bubble(Shots.First, 0.6f) } })];

    float began; // the first long touch

    /// <summary>How far the hand's finger is lifted, 0 to 1, while it shows long touches. Below 0 it presses, so that one sees how long.</summary>
    public float Lifted => Pressed < 0 ? -Pressed / Lands : Pressed < Blows ? -Pressed / Blows : Math.Min(1, (Pressed - Blows) / Lands);

    /// <summary>Its own hand points at something now.</summary>
    public bool IsShowing => sweet.Active || goal.Active;

    /// <summary>Seconds since the hand's finger came down.</summary>
    float Pressed => (Time.Now - began) % Round - Lands;

    static Player Ship => Player.Instance;

    static GameControllerSCN Game => GameControllerSCN.Instance;

    public SceneObject Make()
    {
        var made = new SceneObject("Lesson") { Components = { this }, Children = { goal, small, sweet } };
        foreach (var bubble in bubbles) made.Children.Add(bubble);
        return made;
    }

    protected override void Start()
    {
        if (Run.Prefs.GetInt(Seen) == 0) Begin(Show());
    }

    protected override void Update()
    {
        var target = Ship.Shooting || !Ship.InControl ? null : sweet.Active ? sweet : Game.Hint;
        for (var i = 0; i < bubbles.Length; i++)
        {
            var flown = Pressed / BubbleFlight - (float)i / bubbles.Length;
            bubbles[i].Active = target != null && flown > 0 && Pressed < Blows;
            if (target == null) continue;
            var way = target.WorldPosition - Ship.Object.WorldPosition;
            bubbles[i].Position = Ship.Object.WorldPosition + Vector3.Normalize(way) * float.Lerp(Ship.BulletPoint, way.Length(), flown % 1);
        }
    }

    IEnumerator<Wait> Show()
    {
        var start = Ship.Target;
        yield return Wait.Seconds(Beginning);
        yield return Begin(ShowBubbles());
        while (Game.Score.ToPoints == 0 || Ship.Shooting) yield return Wait.Frame;
        if (Ship.Target == start) yield return Begin(ShowFlight(start));
        Run.Prefs.SetInt(Seen, 1);
    }

    IEnumerator<Wait> ShowBubbles()
    {
        began = Time.Now;
        sweet.Position = Game.Field.Clamp(Ship.Object.WorldPosition + Ship.ShipModel.Forward * Ahead, Border);
        var hand = Point(sweet, () => Lifted);
        while (Time.Now - began < Round - Rests && !Ship.Shooting) yield return Wait.Frame;
        crumbs.At(sweet.WorldPosition, 25, 0xF2BC7A);
        End(hand, sweet);
    }

    /// <summary>Until the child's own rocket is sent somewhere.</summary>
    IEnumerator<Wait> ShowFlight(Vector3 start)
    {
        goal.Position = stops.Select(static stop => Game.Field.Clamp(stop, Border)).MaxBy(Room);
        var hand = Point(goal, null);
        for (var time = 0f; time < Flights * Flight && Ship.Target == start; time += Time.Delta)
        {
            var from = Ship.Object.WorldPosition;
            small.Active = true;
            small.Position = Vector3.Lerp(from, goal.Position, time / Flight % 1);
            small.Rotation = SceneObject.Looking(goal.Position - from, Vector3.UnitY);
            yield return Wait.Frame;
        }
        small.Active = false;
        End(hand, goal);
    }

    /// <summary>Units from a place to the nearest sweet.</summary>
    float Room(Vector3 place)
    {
        var room = float.PositiveInfinity;
        foreach (var asteroid in Scenes.All<Asteroid>()) room = MathF.Min(room, Vector3.Distance(asteroid.Object.WorldPosition, place));
        return room;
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
