using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Turns the player's kart round once it has driven back for some seconds: a small child wouldn't notice, and never arrive.</summary>
public sealed class SetsRight : Component
{
    const float Patience = 3.5f, Look = 0.25f; // seconds
    const float Back = 100; // degrees off the way

    protected override void Start() => Begin(Watch());

    IEnumerator<Wait> Watch()
    {
        var driver = Get<ExamplePlayerController>();
        var wrong = 0f;
        while (true)
        {
            yield return Wait.Seconds(Look);
            var course = Scenes.Get<Land>().Course;
            var (place, turn) = course.At(course.Along(Object.WorldPosition));
            wrong = driver.startRace && MathF.Abs(Smooth.AngleBetween(Object.Turn.Y, turn)) > Back ? wrong + Look : 0;
            if (wrong < Patience) continue;
            (Object.Position, Object.Turn, Get<Body>().Velocity) = (place, new(0, turn, 0), Vector3.Zero);
            Run.Sound.PlayOnce("effects/bounce");
        }
    }
}
