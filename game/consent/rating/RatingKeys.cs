namespace Playhouse.Game.Consent;

/// <summary>The preferences of both rating prompts.</summary>
public static class RatingKeys
{
    /// <summary>The earliest time of a prompt, as the ticks of the local time.</summary>
    public const string StartTime = "zvStartTime";

    /// <summary>1 to 5 from the star row, 10 for "already done"; above 0 nobody asks by itself again.</summary>
    public const string Stars = "zvstars";

    /// <summary>1 after a dismissal; the start scene clears it.</summary>
    public const string NoMoreThisSession = "zvratingNoMoreSession";

    public const string SaidYes = "posrater", WasInStore = "zvstarsalreadydone", Tries = "zvratingtries";

    /// <summary>1 once the star panel was answered: it opens no more at quitting.</summary>
    public const string PanelAnswered = "zvRatingPostad";
}
