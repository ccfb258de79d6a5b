using System.Collections.Immutable;
using Playhouse.Engine.Graphics;

namespace Playhouse.Game.Games.TapGame;

/// <summary>The models, pictures and sounds of one tap game. Their files begin with one word, as "fish".</summary>
/// <param name="Bits">The picture of what flies about when a piece bursts.</param>
/// <param name="Lamps">The colour of the lights on the vessel's rim.</param>
public sealed record SkinArt(string Word, string Bits, Color Lamps)
{
    const int PlacesCount = 5, VoicesCount = 6;

    public string Pieces => $"tapgame/{Word}";

    /// <summary>Holds the vessel, the points of its wall, and who passes by.</summary>
    public string Vessel => $"tapgame/{Word}_vessel";

    public ImmutableArray<string> Places { get; } = [.. Enumerable.Range(0, PlacesCount).Select(n => $"tapgame/{Word}_place_{n}")];

    /// <summary>What pieces say now and then.</summary>
    public ImmutableArray<string> Voices { get; } = [.. Enumerable.Range(0, VoicesCount).Select(n => $"effects/{Word}_voice_{n}")];

    public string Sound(string name) => $"effects/{Word}_{name}";
}
