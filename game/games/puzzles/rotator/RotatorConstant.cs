using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Keys and measures of the game.</summary>
public static class RotatorConstant
{
    /// <summary>Every pass of the ring begins with a rest in which the sticks swell three times. Without it quick fingers meet a ring that turns.</summary>
    public static readonly bool AnimLineAtEachTurn = false;

    /// <summary>World units from top to bottom, as long as the ring has its full size.</summary>
    public const float ViewHeight = 40;

    public const float LINE_WIDHT = 6;
    public const string LAST_LEVEL_PLAYED = "RotatorLEVEL_PLAYED", LEVEL_UNLOCKED = "RotatorLEVEL";

    /// <summary>For sounds and music.</summary>
    public static readonly SoundSwitch Sound = new("RotatorSOUND_ON");
}
