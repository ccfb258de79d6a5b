using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.BasketBallName;

/// <summary>After some baskets another ball rolls in, and day, evening, snow and night take turns.</summary>
/// <param name="balls">One for each of them.</param>
public sealed class Moods(GoalArea goal, Shooter shooter, SceneObject[] balls, SceneObject court) : Component
{
    const int Snow = 2;

    /// <summary>Baskets with which the next one comes: small children see two or three, and who throws well has time to look.</summary>
    static readonly int[] changes = [2, 4, 8, 14, 21, 30, 40, 50];

    readonly SceneObject bare = court.Child("still"), snow = court.Child("snow"), flakes = court.Child("Flakes"), lamps = court.Child("lamps");

    /// <summary>Counted from 0, on and on.</summary>
    public int Number { get; private set; }

    protected override void Wake() => Update();

    protected override void Update()
    {
        if (Number < changes.Length && goal.score >= changes[Number]) Number++;
        var mood = Number % balls.Length;
        shooter.ball = balls[mood];
        bare.Active = mood != Snow;
        snow.Active = flakes.Active = mood == Snow;
        lamps.Active = mood % 2 == 1; // in the evening and at night
    }
}
