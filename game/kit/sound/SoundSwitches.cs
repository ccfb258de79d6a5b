using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The player's switches for music and for sounds: one pair for all games on the kit, in force while their scenes are open.</summary>
public sealed class SoundSwitches : Component
{
    float music, effects;

    public static bool Music
    {
        get => Run.Prefs.GetInt("MusicActive", 1) == 1;
        set => Set("MusicActive", value);
    }

    public static bool Sounds
    {
        get => Run.Prefs.GetInt("SoundsActive", 1) == 1;
        set => Set("SoundsActive", value);
    }

    protected override void SwitchedOn()
    {
        (music, effects) = (Run.Sound.MusicVolume, Run.Sound.EffectsVolume);
        Apply();
    }

    /// <summary>Outside, the baby has to be heard.</summary>
    protected override void SwitchedOff() => (Run.Sound.MusicVolume, Run.Sound.EffectsVolume) = (music, effects);

    void Apply() => (Run.Sound.MusicVolume, Run.Sound.EffectsVolume) = (Music ? music : 0, Sounds ? effects : 0);

    static void Set(string key, bool on)
    {
        Run.Prefs.SetInt(key, on ? 1 : 0);
        Scenes.Find<SoundSwitches>()?.Apply();
    }
}
