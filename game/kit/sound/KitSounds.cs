using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>The player's switches: one pair for all games on the kit.</summary>
public static class KitSounds
{
    public static SoundSwitch Music { get; } = new("MusicActive");
    public static SoundSwitch Effects { get; } = new("SoundsActive");
}
