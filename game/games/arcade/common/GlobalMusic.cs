using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Arcade.Common;

/// <summary>Lets the song of a scene play as loudly as the player wants it.</summary>
public sealed class GlobalMusic : Component
{
    /// <summary>Preference: how loud the song is, 0 to 1. The games share it.</summary>
    const string PlayerPref = "SoundVolume";

    public static float Volume
    {
        get => Run.Prefs.GetFloat(PlayerPref, 1) is >= 0 and <= 1 and var known ? known : 1;
        set
        {
            Run.Prefs.SetFloat(PlayerPref, value);
            Run.Sound.Music.Volume = MusicPlayer.SceneVolume * value;
        }
    }

    public static SceneObject Make() => new("MusicSource") { Components = { new GlobalMusic() } };

    protected override void Wake() => Volume = Volume;
}
