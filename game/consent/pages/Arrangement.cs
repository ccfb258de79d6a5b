using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Consent;

/// <summary>Where baby, bubble and card stand. Points are parts of the window, sizes are canvas units.</summary>
public sealed record Arrangement
{
    /// <summary>The middle of the rug in the wide garden, as parts of the picture.</summary>
    static readonly Vector2 rug = new(0.26f, 0.885f);

    /// <summary>The baby stands on the card.</summary>
    public static Arrangement Upright => new()
    {
        Fits = new(1080, 1920), Garden = Load("party_tall"), GardenPoint = new(0.5f, 0.475f), Feet = new(0.5f, 0.475f),
        Hero = 560, Bubble = new(920, 340), CardAt = new(0.5f, 0.468f), IsStacked = true,
    };

    /// <summary>The baby makes itself small for two long texts.</summary>
    public static Arrangement UprightForReading => Upright with
    {
        GardenPoint = new(0.5f, 0.44f),
        Feet = new(0.5f, 0.44f),
        Hero = 390,
        Bubble = new(1040, 460),
        CardAt = new(0.5f, 0.434f),
    };

    /// <summary>The baby stands on its rug, beside the card.</summary>
    public static Arrangement Wide => new()
    {
        Fits = new(1920, 1080), Garden = Load("party_wide"), GardenPoint = rug, Feet = rug,
        Hero = 630, Bubble = new(860, 320), CardAt = new(0.738f, 0.505f),
    };

    public static Arrangement Narrow => Wide with
    {
        Fits = new(1680, 1200),
        Feet = rug with { X = 0.225f },
        Hero = 640,
        Bubble = new(690, 430),
        CardAt = new(0.712f, 0.51f),
    };

    /// <summary>Canvas units that always fit into the window.</summary>
    public required Vector2 Fits { get; init; }

    public required Texture Garden { get; init; }

    /// <summary>The point of the garden's picture that lies under the baby's <see cref="Feet"/>.</summary>
    public required Vector2 GardenPoint { get; init; }

    public required Vector2 Feet { get; init; }
    public required float Hero { get; init; }
    public required Vector2 Bubble { get; init; }

    /// <summary>The card hangs there by its middle, or by its upper edge when it <see cref="IsStacked"/> below the baby.</summary>
    public required Vector2 CardAt { get; init; }

    public bool IsStacked { get; init; }

    static Texture Load(string name) => Run.Current.Content.Get<Texture>("consent/" + name);
}
