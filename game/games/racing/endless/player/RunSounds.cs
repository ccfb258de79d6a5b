/*
 * Holds the loops and single sounds of a run for TwoDEndlessPlayerControl. StartRun calls Begin,
 * each physics step of a running game calls Follow, and Die calls End. Sources wraps each source
 * that exists in a scene object of its own; without flight there are no jet and step loops.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What is heard of the player.</summary>
public sealed class RunSounds(string motor, bool flies)
{
    const float CoinVolume = 0.5f; // several ring at once

    readonly AudioSource EngineAudio = Loop(motor, 0.55f), WindAudio = Loop("effects/wind_loop", 0.18f), PickUpAudio = new();
    readonly AudioSource? jetpackAudio = flies ? Steady("effects/runner_jet_loop", 0.35f) : null;
    readonly AudioSource? footstepsAudio = flies ? Steady("effects/endless_steps_loop", 0.5f) : null;

    public Clip CoinPickupClip { get; } = Sound("effects/coin");
    public Clip BoostPickupClip { get; } = Sound("effects/rocket");
    public Clip SlowPickupClip { get; } = Sound("effects/bubble");
    public Clip GroundHitClip { get; } = Sound("effects/crash_soft");

    /// <summary>They go along with the player.</summary>
    public IEnumerable<SceneObject> Sources =>
        new[] { EngineAudio, WindAudio, PickUpAudio, jetpackAudio, footstepsAudio }.OfType<AudioSource>()
            .Select(static source => new SceneObject("Sound") { Components = { source } });

    /// <summary>
    /// Coins are told apart by comparing the clip itself, so pass the one from CoinPickupClip to
    /// get the lower volume.
    /// </summary>
    public void Play(Clip clip) => PickUpAudio.PlayOneShot(clip, clip == CoinPickupClip ? CoinVolume : 1);

    public void Begin()
    {
        EngineAudio.Play();
        WindAudio.Play();
    }

    public void End()
    {
        EngineAudio.Stop();
        WindAudio.Stop();
        // These two are silenced by switching them off; Begin leaves them alone, and the next
        // Follow picks one again.
        jetpackAudio?.Enabled = false;
        footstepsAudio?.Enabled = false;
    }

    /// <param name="speed">Units a second.</param>
    public void Follow(float speed, bool jetpackActive)
    {
        // The starting speed of 3 gives pitch 2, and a speed of 6 gives 4. The caller leaves a
        // boost out of the speed.
        EngineAudio.Pitch = WindAudio.Pitch = speed / 1.5f;
        jetpackAudio?.Enabled = jetpackActive;
        footstepsAudio?.Enabled = !jetpackActive;
    }

    static AudioSource Loop(string name, float volume) => new(name) { Loop = true, Volume = volume };

    /// <summary>Heard whenever it is switched on.</summary>
    static AudioSource Steady(string name, float volume) => new(name) { Loop = true, Volume = volume, PlayOnStart = true, Enabled = false };

    static Clip Sound(string name) => Engine.Run.Current.Content.Get<Clip>(name);
}
