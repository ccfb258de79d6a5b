using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>With every tenth basket another ball rolls in, and day, evening, snow and night take turns.</summary>
/// <param name="balls">One for each of them.</param>
public sealed class Moods(GoalArea goal, Shooter shooter, SceneObject[] balls, SceneObject court) : Component
{
    const int BasketsEach = 10, Snow = 2;

    readonly SceneObject bare = court.Child("still"), snow = court.Child("snow"), flakes = court.Child("Flakes"), lamps = court.Child("lamps");

    /// <summary>Counted from 0, on and on.</summary>
    public int Number => goal.score / BasketsEach;

    protected override void Wake() => Update();

    protected override void Update()
    {
        var mood = Number % balls.Length;
        shooter.ball = balls[mood];
        bare.Active = mood != Snow;
        snow.Active = flakes.Active = mood == Snow;
        lamps.Active = mood % 2 == 1; // in the evening and at night
    }
}
