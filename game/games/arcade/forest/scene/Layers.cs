namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>What moves through what: food meets animals and the hedge, and nothing else.</summary>
static class Layers
{
    public const int Baby = 8, Food = 9, Animals = 10, Bits = 11;

    /// <summary>Holds until the scene closes.</summary>
    public static void Part()
    {
        foreach (var (layer, other) in new[] { (Food, 0), (Food, Baby), (Food, Food), (Food, Bits), (Animals, Animals), (Animals, Bits), (Baby, Bits) })
            Engine.Run.Current.Physics.Ignore(layer, other);
    }
}
