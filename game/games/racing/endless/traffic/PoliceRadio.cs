using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What all police cars of a scene hear: one call at a time.</summary>
public sealed class PoliceRadio(AudioSource policeRadioAudio, params Clip[] policeRadioClips) : Component
{
    public AudioSource PoliceRadioAudio => policeRadioAudio;

    public void PlayRadioClip()
    {
        if (!policeRadioAudio.IsPlaying) policeRadioAudio.Play(Random.Pick(policeRadioClips));
    }
}
