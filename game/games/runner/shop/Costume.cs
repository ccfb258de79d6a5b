using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the baby puts on from its wardrobe, in other colours.</summary>
/// <param name="Clothes">Numbers of the wardrobe. A hat 0: none.</param>
public sealed record Costume(int Clothes, int Hat = 0)
{
    /// <summary>By the names of the materials.</summary>
    public Dictionary<string, Color> Colors { get; init; } = [];

    /// <summary>Its headgear leaves no room for locks.</summary>
    public bool IsCovered { get; init; }
}
