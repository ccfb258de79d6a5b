/*
 * Plays randomly picked clips, one after another, while the player is inside the trigger. Entering
 * begins a routine that repeats until isStopPLaying is set, and audioOn keeps a further entry from
 * beginning a second one meanwhile. Leaving resets both flags and cuts off the sound that is
 * playing.
 */
using Playhouse.Engine;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>A zone in which one sound after the other is heard while the player runs through.</summary>
public sealed class PlayRandomSoundWhenCharacterPay : Component
{
    public List<clsAudio> AudioList = [];
    public bool audioOn, isStopPLaying = true;

    protected override void Wake()
    {
        Get<Collider>().IsTrigger = true;
        if (Object.Find<AudioSource>() == null) Object.Add<AudioSource>();
    }

    protected override void SwitchedOn() => audioOn = false;

    protected override void TriggerEntered(Collider other)
    {
        if (other.Object.Tag != Tags.Player) return;
        isStopPLaying = false;
        if (!audioOn) Begin(PlaySounds());
        audioOn = true;
    }

    protected override void TriggerLeft(Collider other)
    {
        if (other.Object.Tag != Tags.Player) return;
        (audioOn, isStopPLaying) = (false, true);
        Get<AudioSource>().Stop();
    }

    IEnumerator<Wait> PlaySounds()
    {
        do
        {
            var sound = Random.Pick(AudioList);
            // A picked sound without a clip ends the routine.
            if (sound.Clip is not { } clip) yield break;
            Get<AudioSource>().Play(clip);
            // Waits for the clip and one second of silence; isStopPLaying is read only after that.
            yield return Wait.Seconds(clip.Length + 1);
        } while (!isStopPLaying);
    }
}
