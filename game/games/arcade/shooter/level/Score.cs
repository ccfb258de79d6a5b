namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>The points of a level. What is shown runs after what was earned, quickly at first.</summary>
public sealed class Score
{
    public const int MaxMultiplier = 100;

    /// <summary>Seconds between two steps of the number that is shown.</summary>
    public const float CountTime = 0.01f;

    /// <summary>Of a score as it is shown, with zeros in front.</summary>
    public const int Digits = 9;

    public const int Most = 999_999_999;

    const float Part = 0.1f;

    public int Shown { get; private set; }
    public int ToPoints { get; private set; }
    public int Multiplier { get; private set; } = 1;

    public void AddPoints(int points) => ToPoints += points * Multiplier;

    public void SetMultiplier(int amount) => Multiplier = amount;

    public void AddMultiplier(int amount)
    {
        if (Multiplier < MaxMultiplier) Multiplier += amount;
    }

    /// <summary>One step of the number that is shown.</summary>
    public void Count()
    {
        if (Shown < ToPoints) Shown += (int)MathF.Ceiling((ToPoints - Shown) * Part);
    }

    public static void Write(int score, Span<char> digits) => score.TryFormat(digits, out _, "D9", System.Globalization.CultureInfo.InvariantCulture);
}
