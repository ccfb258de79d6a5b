using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>Colours and keys of the game.</summary>
public static class RotatorConstant
{
    /// <summary>Every pass of the ring begins with sticks that swell three times.</summary>
    public static readonly bool AnimLineAtEachTurn = true;

    /// <summary>World units that every window shows; most show more to the sides.</summary>
    public const float ViewWidth = 22.5f, ViewHeight = 40;

    public const float LINE_WIDHT = 6;
    public const string LAST_LEVEL_PLAYED = "RotatorLEVEL_PLAYED", LEVEL_UNLOCKED = "RotatorLEVEL";

    /// <summary>For sounds and music.</summary>
    public static readonly SoundSwitch Sound = new("RotatorSOUND_ON");

    public static readonly Color FailColor = 0xF79AA0, SuccessColor = 0xFFDE70, BackgroundColor = 0xA6DCEE, DotColor = Palette.Pink;
}
