using System.Collections.Immutable;

namespace Playhouse.Game.Games.Runner;

/// <summary>Measures of the street, by which everything is placed that lies on it.</summary>
public static class Street
{
    /// <summary>Height of the road.</summary>
    public const float Surface = 0.6f;

    public const float LaneWidth = 2.6f;

    /// <summary>The middles of the lanes, from left to right.</summary>
    public static readonly ImmutableArray<float> Lanes = [-3.9f, -1.3f, 1.3f, 3.9f];

    /// <summary>What the lanes are called, from left to right.</summary>
    public static readonly ImmutableArray<enumposition> Order = [enumposition.Left, enumposition.Left1, enumposition.Rigt1, enumposition.Right];

    /// <summary>Where the player stands when a run begins, along the start block.</summary>
    public const float Start = 45;
}
