/*
 * Hands its music to AudioManager 0.2 seconds after Start; without a clip, that call stops the
 * music instead.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Runner;

/// <summary>Begins the music of a scene.</summary>
public sealed class BackGroundMusic : Component
{
    public clsAudio Music = new();

    protected override void Start() => Begin(PlayMusic());

    IEnumerator<Wait> PlayMusic()
    {
        yield return Wait.Seconds(0.2f);
        AudioManager.PlayMusic(Music);
    }
}
