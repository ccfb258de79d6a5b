namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>What a won level is worth.</summary>
public static class Rating
{
    public const int SECONDS_FOR_THREE_STARS = 30, SECONDS_FOR_TWO_STARS = 60, SECONDS_FOR_ONE_STAR = 90;

    const int HintCosts = 100;

    /// <summary>Whoever took a hint can't have the third star.</summary>
    public static int Stars(float seconds, int hints) => seconds > SECONDS_FOR_TWO_STARS ? 1 : seconds > SECONDS_FOR_THREE_STARS || hints > 0 ? 2 : 3;

    public static int Score(BestResult result, int hints)
    {
        var effort = MathF.Max(17.23f, result.Moves * result.Seconds);
        var points = (int)(98765.125f / effort + 357.5432f);
        return points * 10 - HintCosts * hints;
    }
}
