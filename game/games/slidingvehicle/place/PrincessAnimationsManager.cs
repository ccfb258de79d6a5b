/*
 * Plays a randomly picked clip of the model once, then waits before picking the next, endlessly.
 * The rest is added to the clip's own length so that no clip is cut short: after a 2-second clip
 * the next starts 3.1 to 4.3 seconds from its beginning.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Moves a figure by itself: one of its movements after the other, by chance.</summary>
public sealed class PrincessAnimationsManager : OnePerScene<PrincessAnimationsManager>
{
    const float Fade = 0.7f, LeastRest = 1.1f, MostRest = 2.3f; // seconds

    protected override void Start() => Begin(PlayAnimations());

    IEnumerator<Wait> PlayAnimations()
    {
        var (player, clips) = (Get<ClipPlayer>(), Get<Model>().AllClips);
        while (true)
        {
            var clip = Random.Pick(clips);
            player.Play(clip.Name, Fade, loops: false);
            yield return Wait.Seconds(clip.Length + Random.Between(LeastRest, MostRest));
        }
    }
}
