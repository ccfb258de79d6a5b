using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>After some baskets another ball rolls in, and day, evening, snow and night take turns. In each round of them every one has another ball.</summary>
/// <param name="balls">As many as there are times of day.</param>
public sealed class Moods(GoalArea goal, Shooter shooter, SceneObject[] balls, SceneObject court) : Component
{
    const int Snow = 2;

    readonly SceneObject bare = court.Child("still"), snow = court.Child("snow"), flakes = court.Child("Flakes"), lamps = court.Child("lamps");

    /// <summary>Counted from 0, on and on.</summary>
    public int Number => Milestones.Passed(goal.score);

    protected override void Wake() => Update();

    protected override void Update()
    {
        var (round, mood) = Math.DivRem(Number, balls.Length);
        shooter.ball = balls[(mood + round) % balls.Length];
        bare.Active = mood != Snow;
        snow.Active = flakes.Active = mood == Snow;
        lamps.Active = mood % 2 == 1; // in the evening and at night
    }
}
