namespace Playhouse.Game.Games.Runner;

/// <summary>What makes a city: its toys, its floor, what lines its streets, and the pieces of which they consist.</summary>
public sealed class Town
{
    /// <summary>Its model, and the beginning of its blocks' names.</summary>
    public required string Name { get; init; }

    public required Ground Ground { get; init; }

    public required Dictionary<string, Frontage> Sides { get; init; }

    /// <summary>The first one is easy, for it comes every second time.</summary>
    public required BlockPlan[] Blocks { get; init; }

    public static Town[] All() => [ToyTown.Make(), China.Make(), Italy.Make()];
}
