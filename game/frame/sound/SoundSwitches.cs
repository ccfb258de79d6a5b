using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>In the scenes of a game: nothing is heard of what its player has switched off. Games play on as if it were.</summary>
public sealed class SoundSwitches(SoundSwitch? music, SoundSwitch? effects) : Component
{
    /// <summary>Seconds in which the music goes and comes back.</summary>
    public float Fade { get; init; }

    /// <summary>Music that is switched on again has gone on meanwhile; else it begins anew.</summary>
    public bool PlaysOn { get; init; }

    protected override void SwitchedOn() => Apply(1);

    protected override void Update() => Apply(Fade > 0 ? Time.RealDelta / Fade : 1);

    /// <summary>Outside, the baby has to be heard.</summary>
    protected override void SwitchedOff() => (Run.Sound.MusicVolume, Run.Sound.EffectsVolume) = (1, 1);

    /// <param name="step">The most that the music's volume changes.</param>
    void Apply(float step)
    {
        var left = (music is { IsOn: false } ? 0 : 1) - Run.Sound.MusicVolume;
        if (left > 0 && Run.Sound.MusicVolume == 0 && !PlaysOn) Run.Sound.Music.BeginAnew();
        Run.Sound.MusicVolume += Math.Clamp(left, -step, step);
        Run.Sound.EffectsVolume = effects is { IsOn: false } ? 0 : 1;
    }
}
