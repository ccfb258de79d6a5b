using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>Until somebody has steered, knows which button turns to where the course goes.</summary>
sealed class SteeringHint(Course course, SceneObject left, SceneObject right)
{
    const float Ahead = 16, Straight = 12; // units, degrees

    bool isKnown;

    public SceneObject? Wanted()
    {
        if (isKnown || Run.Current.Scenes.Find<ExamplePlayerController>() is not { startRace: true } driver) return null;
        isKnown = driver.kart.Steering != 0;
        var place = driver.Object.WorldPosition;
        var goal = course.At(course.Along(place) + Ahead).Place;
        var way = Vector3.Transform(goal - place, Quaternion.Conjugate(driver.Object.WorldRotation));
        var angle = float.RadiansToDegrees(MathF.Atan2(way.X, way.Z));
        return angle < -Straight ? left : angle > Straight ? right : null;
    }
}
