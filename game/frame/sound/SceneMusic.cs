using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Frame;

/// <summary>A song for a part of a scene: it begins with its object and fades when that goes. A whole scene names its <see cref="Scene.Music"/>.</summary>
public sealed class SceneMusic(string song) : Component
{
    public static void Play(string name) => Run.Sound.Music.Play(name, MusicPlayer.SceneVolume);

    public static void Stop() => Run.Sound.Music.Stop(0.6f);

    protected override void SwitchedOn() => Play(song);

    protected override void SwitchedOff() => Stop();
}
