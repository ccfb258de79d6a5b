using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>Sounds whenever its object appears.</summary>
public sealed class PlayAudio : Component
{
    public clsAudio audioClip = new();

    /// <summary>On the audio source of its own object.</summary>
    public bool useSelfAudioSource;

    protected override void SwitchedOn()
    {
        AudioManager.onStartAllAudio += GoOn;
        AudioManager.onStopAllAudio += Stop;
        if (useSelfAudioSource) PlayHere();
        else AudioManager.PlaySoundFx(audioClip);
    }

    protected override void SwitchedOff()
    {
        AudioManager.onStartAllAudio -= GoOn;
        AudioManager.onStopAllAudio -= Stop;
    }

    void PlayHere()
    {
        if (audioClip.Clip is not { } clip) return;
        var source = Get<AudioSource>();
        if (audioClip.isLooping) (source.Clip, source.Volume, source.Pitch, source.Loop) = (clip, audioClip.Volume, audioClip.pitch, true);
        if (AudioManager.AreEffectsOff) return;
        if (audioClip.isLooping) source.Play();
        else source.PlayOneShot(clip, audioClip.Volume);
    }

    void GoOn()
    {
        if (MyCharacter.Instance is { isGameOver: true } || !useSelfAudioSource || AudioManager.AreEffectsOff) return;
        if (audioClip.isLooping) Get<AudioSource>().Play();
    }

    void Stop()
    {
        if (useSelfAudioSource) Get<AudioSource>().Stop();
    }
}
