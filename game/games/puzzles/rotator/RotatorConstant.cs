using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Keys and measures of the game.</summary>
public static class RotatorConstant
{
    /// <summary>World units from top to bottom, as long as the ring has its full size.</summary>
    public const float ViewHeight = 40;

    public const float LINE_WIDHT = 6;
    public const string LAST_LEVEL_PLAYED = "RotatorLEVEL_PLAYED", LEVEL_UNLOCKED = "RotatorLEVEL";

    /// <summary>For sounds and music.</summary>
    public static readonly SoundSwitch Sound = new("RotatorSOUND_ON");
}
