using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The song of a scene: it begins with the object and fades when the object goes, unless the next scene plays the same one.</summary>
public sealed class SceneMusic(string song) : Component
{
    /// <summary>Leaves room for effects and voices.</summary>
    public const float Volume = 0.55f;

    protected override void SwitchedOn()
    {
        Run.Sound.Music.Volume = Volume;
        Run.Sound.Music.Play(song);
    }

    protected override void SwitchedOff() => Run.Sound.Music.Stop(0.6f);
}
