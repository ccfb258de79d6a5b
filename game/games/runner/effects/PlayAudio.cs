/*
 * Hands its sound to AudioManager each time the component is switched on.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Sounds whenever its object appears.</summary>
public sealed class PlayAudio : Component
{
    public clsAudio audioClip = new();

    protected override void SwitchedOn() => AudioManager.PlaySoundFx(audioClip);
}
