namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>What lies in front of what, from the sky to the points of a run.</summary>
static class Layers
{
    public const int Clouds = -40, Weather = -35, Flyer = -34, Visitors = -30, Sign = -25, Hollows = -21, Ripples = -19, Well = -18, Gate = -17, Lamps = -16;
    public const int Lanes = -7, Ghosts = -6, Shades = -5, Blocks = 0, Fuses = 1, Held = 3, Awning = 5, Glow = 5;
    public const int Taken = 6, Lasers = 10, Sparks = 15, Points = 20;
}
