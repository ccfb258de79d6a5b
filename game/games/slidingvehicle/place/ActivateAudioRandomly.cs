/*
 * Silences the object's audio source for 0.1 seconds, then switches it on again if effects are on,
 * which makes a play-on-start sound begin anew. The routine reads that setting once per round, so
 * a change can take a whole pause to be heard.
 */
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Lets a sound that plays when it is switched on come back after pauses.</summary>
public sealed class ActivateAudioRandomly : Component
{
    const float Off = 0.1f;

    public float minSeconds { get; init; } = 7;
    public float maxSeconds { get; init; } = 17;

    protected override void SwitchedOn() => Begin(RandomlySetAudio());

    IEnumerator<Wait> RandomlySetAudio()
    {
        var source = Get<AudioSource>();
        while (true)
        {
            source.Enabled = false;
            yield return Wait.Seconds(Off);
            source.Enabled = KitSounds.Effects.IsOn;
            yield return Wait.Seconds(Random.Between(minSeconds, maxSeconds));
        }
    }
}
