using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>Whenever its object is switched off, a sound gets another clip for the next time.</summary>
public sealed class RandomAudioClip(params Clip[] clipList) : Component
{
    protected override void SwitchedOff() => Get<AudioSource>().Clip = Random.Pick(clipList);
}
