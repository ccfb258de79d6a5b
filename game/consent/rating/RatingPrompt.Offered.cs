namespace Playhouse.Game.Consent;

/// <summary>What a developer may set; no scene does at present.</summary>
public abstract partial class RatingPrompt
{
    /// <summary>Each start forgets when to ask and what was answered.</summary>
    public bool testResetPlayerprefs;
}
