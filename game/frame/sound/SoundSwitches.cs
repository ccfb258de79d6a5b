using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>In the scenes of a game: nothing is heard of what its player has switched off. Games play on as if it were.</summary>
public sealed class SoundSwitches(SoundSwitch? music, SoundSwitch? effects) : Component
{
    protected override void SwitchedOn() => Apply();

    protected override void Update() => Apply();

    /// <summary>Outside, the baby has to be heard.</summary>
    protected override void SwitchedOff() => (Run.Sound.MusicVolume, Run.Sound.EffectsVolume) = (1, 1);

    void Apply() => (Run.Sound.MusicVolume, Run.Sound.EffectsVolume) = (music is { IsOn: false } ? 0 : 1, effects is { IsOn: false } ? 0 : 1);
}
