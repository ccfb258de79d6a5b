using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>Plays songs, one at a time.</summary>
public sealed class AudioPlay : Component
{
    /// <summary>The first source of the page unless given.</summary>
    public AudioSource? audio;

    protected override void Start() => audio ??= Scenes.Find<AudioSource>();

    public void PlayAudio(Clip clip) => audio?.Play(clip);

    public void StopAudio() => audio?.Stop();

    public bool isPLaying() => audio is { IsPlaying: true };
}
