/*
 * Pauses the music but stops both effect sources, so StartAudio brings back music and loop, not
 * single sounds.
 */
namespace Playhouse.Game.Games.Runner;

/// <summary>What any scene may use; none does at present.</summary>
public sealed partial class AudioManager
{
    public static void StopLooping(clsAudio fx)
    {
        // Leaves a loop alone if its clip is another one.
        if (Instance is { } manager && manager.looping.Clip == fx.Clip) manager.StopLoopAudio();
    }

    public void StopAllAudio()
    {
        Run.Sound.Music.Pause(0);
        single.Stop();
        looping.Stop();
    }

    public void StartAudio()
    {
        Run.Sound.Music.GoOn();
        if (looping.Clip != null) looping.Play();
    }
}
