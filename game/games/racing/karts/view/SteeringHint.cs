using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Knows which button turns to where the course goes, in the first stages, for who hasn't turned the kart yet, or not for long.</summary>
sealed class SteeringHint(SceneObject left, SceneObject right)
{
    const float Ahead = 16, Straight = 12, Turned = 10; // units, degrees
    const float Forgets = 4; // seconds

    float straight, knownUntil;

    public SceneObject? Wanted()
    {
        if (Run.Current.Scenes.Find<ExamplePlayerController>() is not { startRace: true } driver) return null;
        if (!Run.Current.Scenes.Get<CircuitManager>().IsLesson) return null;
        var (now, heading) = (Run.Current.Time.Now, driver.Object.Turn.Y);
        if (driver.kart.Steering == 0) straight = heading;
        else if (MathF.Abs(Smooth.AngleBetween(straight, heading)) > Turned) knownUntil = now + Forgets;
        if (now < knownUntil) return null;

        var course = Run.Current.Scenes.Get<Land>().Course;
        var place = driver.Object.WorldPosition;
        var goal = course.At(course.Along(place) + Ahead).Place;
        var way = Vector3.Transform(goal - place, Quaternion.Conjugate(driver.Object.WorldRotation));
        var angle = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
        return angle < -Straight ? left : angle > Straight ? right : null;
    }
}
