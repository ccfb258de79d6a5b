/*
 * Plays a first clip once, then alternates without end between a looping idle clip and a randomly
 * picked other one, in a routine that begins when the component is switched on.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Arcade.ForestDefenseGame;

/// <summary>Keeps a bystander busy: it arrives, rests, and now and then does something else.</summary>
public sealed class FDGIdleAnimation(MotionClip firstAnimation, MotionClip idleAnimation, params MotionClip[] randomAnimations) : Component
{
    const float ShortestRest = 3, LongestRest = 10; // seconds

    protected override void SwitchedOn() => Begin(Live());

    IEnumerator<Wait> Live()
    {
        // The player must sit on the same object.
        var player = Get<ClipPlayer>();
        player.Play(firstAnimation);
        yield return Wait.Seconds(firstAnimation.Length);
        while (true)
        {
            player.Play(idleAnimation, fade: 0.2f, loops: true);
            // The idle clip loops, so this wait alone decides when the next antic begins.
            yield return Wait.Seconds(Random.Between(ShortestRest, LongestRest));
            var antic = Random.Pick(randomAnimations);
            player.Play(antic, fade: 0.2f);
            yield return Wait.Seconds(antic.Length);
        }
    }
}
