namespace Playhouse.Game.Games.Match3;

/// <summary>What lies in front of what in the world.</summary>
static class Layers
{
    public const int Sky = -30, Stars = -29, Arch = -28, Fliers = -27, Clouds = -26, Land = -20;
    public const int FrameRim = -8, Frame = -7, Floor = -6, Tile = -5, Jelly = -4, Marks = -3;
    public const int Aura = -1, Sign = 0, Chip = 1, Blocker = 2, Wall = 4, Rays = 5;

    /// <summary>Added to the layer of whatever has left the board.</summary>
    public const int Foreground = 10;

    public const int Lights = 14, Splashes = 16, Numbers = 18, Bangs = 19;
}
