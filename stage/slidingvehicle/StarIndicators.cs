using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Games.SlidingVehicle;

namespace Playhouse.Stage.SlidingVehicle;

/// <summary>Three stars that empty while a level is played: they tell a designer how much time is left for each.</summary>
public sealed class StarIndicators : Component
{
    /// <summary>From the first star to the third: when it begins to empty, and when nothing of it is left.</summary>
    static readonly (int From, int To)[] times =
    [
        (Rating.SECONDS_FOR_TWO_STARS, Rating.SECONDS_FOR_ONE_STAR), (Rating.SECONDS_FOR_THREE_STARS, Rating.SECONDS_FOR_TWO_STARS),
        (0, Rating.SECONDS_FOR_THREE_STARS),
    ];

    public static SceneObject Make() => new("Stars")
    {
        Components = { new Canvas { TakesTouches = false }, new StarIndicators() },
        Children =
        {
            times.Select(static (_, star) => new SceneObject($"Star {star + 1}")
            {
                Components = { new Place(Anchor.Bottom, 90, 90, 100 * (star - 1), -16), new Image("ui/star_empty") },
                Children = { new("Full") { Components = { new Image("ui/star") } } },
            }),
        },
    };

    /// <summary>The part of a star that is left, 0 to 1.</summary>
    public static float Left(int star, float seconds)
    {
        var (from, to) = times[star];
        return Math.Clamp(1 - (seconds - from) / (to - from), 0, 1);
    }

    protected override void Update()
    {
        for (var star = 0; star < times.Length; star++) Object.Children[star].Child("Full").Get<Image>().Filled = Left(star, Grid.Instance.gameTimeDuration);
    }
}
