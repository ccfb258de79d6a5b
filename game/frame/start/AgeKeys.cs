namespace Playhouse.Game.Frame;

/// <summary>The preferences of age and consent.</summary>
public static class AgeKeys
{
    /// <summary>The year last picked in the list.</summary>
    public const string Pick = "ZVmyAgeSelection";

    /// <summary>The confirmed year of birth; 0: none yet.</summary>
    public const string BirthYear = "ZVAVerification";

    /// <summary><see cref="Accepted"/>, <see cref="TooYoung"/>, or 0 while undecided.</summary>
    public const string Decision = "ZVGDPRset";

    public const string AgeTag = "ZV_AGE_TAG";

    public const int Accepted = 1, TooYoung = 2;

    /// <summary>From this age on, a player is asked for consent.</summary>
    public const int AgeOfConsent = 16;

    /// <summary>Stored as the year of birth by an edition that does not ask for it.</summary>
    public const int NotAsked = 1900;

    public static bool MayConsent(int birthYear) => DateTime.Now.Year - birthYear >= AgeOfConsent;
}
