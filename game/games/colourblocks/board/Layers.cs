namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What lies in front of what in the well.</summary>
static class Layers
{
    public const int Well = -10, Lanes = -6, Blocks = 0, Fuses = 1, Held = 3, Glow = 5, Taken = 6, Lasers = 10, Sparks = 15, Points = 20;
}
