/*
 * Picks a voice clip, plays it if effects are on, and waits for its length plus up to 2.3 seconds,
 * endlessly. With effects off the loop goes on in silence, so talking resumes only with the next
 * pick.
 */
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Lets a figure talk by itself, with pauses.</summary>
public sealed class PrincessVoicesManager : OnePerScene<PrincessVoicesManager>
{
    const float MostRest = 2.3f; // seconds

    public required Clip[] soundsList { get; init; }

    protected override void Start() => Begin(PlayVoices());

    IEnumerator<Wait> PlayVoices()
    {
        while (true)
        {
            var voice = Random.Pick(soundsList);
            if (KitSounds.Effects.IsOn) Get<AudioSource>().PlayOneShot(voice);
            yield return Wait.Seconds(voice.Length + Random.Between(0, MostRest));
        }
    }
}
