using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>
/// Shows once what nobody would guess: a short tap sends the rocket somewhere, a finger that stays down blows bubbles. The hand shows each
/// until the child has done it, or some time has passed.
/// </summary>
public sealed class Lesson : Component
{
    /// <summary>Preference: 1 once it has been shown.</summary>
    public const string Seen = "ShooterLesson";

    const float Beginning = 1.4f, Patience = 7, Pause = 0.8f; // seconds
    const float Round = 2.6f, Lifts = 0.5f; // seconds that the hand takes for one long touch, and of those in the air
    const float Faint = 0.9f;

    readonly SceneObject goal = new("Goal") { Active = false, Position = new(5, 0, 2.2f) };
    readonly SceneObject sweet = new("Sweet") { Active = false, Position = new(-5, 0, 1.4f) };
    readonly Particles way = new("shooter/bubble")
    {
        PlaysAtOnce = false, InWorld = true, Source = Source.Cone, Opening = 1, SourceSize = Vector3.Zero, Most = 60, DrawOrder = 15,
        ColorOverLife = [Color.White.Fade(Faint), Color.White.Fade(Faint), Color.White.Fade(0)],
    };

    readonly SceneObject nose;

    public Lesson()
    {
        goal.Children.Add(Space.Lying("target", 1.5f));
        sweet.Children.Add(Sweets.Toy("cookie", 0xF2BC7A));
        nose = new("Way") { Components = { way } };
    }

    public SceneObject Make() => new("Lesson") { Components = { this }, Children = { goal, sweet, nose } };

    protected override void Start()
    {
        if (Run.Prefs.GetInt(Seen) == 0) Begin(Show());
    }

    IEnumerator<Wait> Show()
    {
        yield return Wait.Seconds(Beginning);
        var (ship, start) = (Player.Instance, Player.Instance.Target);
        ship.Protect(Patience + Pause); // who still looks on loses nothing
        var hand = Point(goal, null);
        (way.Colors, way.Speed, way.Size, way.Rate) = ([0xFFE27A], 5, 0.32f, 6);
        for (var time = 0f; time < Patience && ship.Target == start; time += Time.Delta)
        {
            Lead(ship, goal);
            yield return Wait.Frame;
        }
        End(hand, goal);
        yield return Wait.Seconds(Pause);

        ship.Protect(Patience);
        var began = Time.Now;
        hand = Point(sweet, () => Math.Clamp(1 - MathF.Min((Time.Now - began) % Round, Round - (Time.Now - began) % Round) * 2 / Lifts, 0, 1));
        (way.Colors, way.Speed, way.Size, way.Rate) = ([0xFFF3A6], 11, 0.5f, 4);
        for (var time = 0f; time < Patience && !ship.Shooting; time += Time.Delta)
        {
            Lead(ship, sweet);
            yield return Wait.Frame;
        }
        End(hand, sweet);
        Run.Prefs.SetInt(Seen, 1);
    }

    static SceneObject Point(SceneObject at, Func<float>? lifted)
    {
        at.Active = true;
        var hand = new SceneObject("Hint") { Components = { new PointingHand(() => at) { Lifted = lifted } } };
        Scenes.Place(hand);
        return hand;
    }

    /// <summary>Bubbles run from the ship to the place.</summary>
    void Lead(Player ship, SceneObject to)
    {
        var (from, distance) = (ship.Object.WorldPosition, Vector3.Distance(ship.Object.WorldPosition, to.WorldPosition));
        nose.WorldPosition = from;
        var ahead = Vector3.Normalize(to.WorldPosition - from + new Vector3(0, 0, 0.001f));
        nose.WorldRotation = SceneObject.Looking(Vector3.Cross(ahead, Vector3.UnitY), ahead); // a cone opens upwards
        way.Life = distance / way.Speed.From;
        if (!way.IsPlaying) way.Play();
    }

    void End(SceneObject hand, SceneObject at)
    {
        way.Stop();
        at.Active = false;
        hand.Remove();
    }
}
