namespace Playhouse.Game.Ads;

/// <summary>What a network is told when it is asked for an advertisement.</summary>
public sealed class AdRequest
{
    public Dictionary<string, string> Extras { get; } = [];

    /// <summary>The player is to be treated as a child.</summary>
    public bool ChildDirected { get; set; }

    /// <summary>For the object of rewarded videos, which has no id of its own.</summary>
    public string UnitId { get; set; } = "";

    /// <summary>Asks for a test advertisement.</summary>
    public string TestDevice { get; init; } = "";
}
