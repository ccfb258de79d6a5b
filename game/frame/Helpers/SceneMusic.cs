using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The song of a scene: it begins with the object and fades when the object goes, unless the next scene plays the same one.</summary>
public sealed class SceneMusic(string song) : Component
{
    protected override void SwitchedOn() => Run.Sound.Music.Play(song);

    protected override void SwitchedOff() => Run.Sound.Music.Stop(0.6f);
}
