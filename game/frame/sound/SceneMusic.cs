using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>The song of a scene: it begins with the object and fades when the object goes, unless the next scene plays the same one.</summary>
public sealed class SceneMusic(string song) : Component
{
    /// <summary>Leaves room for effects and voices.</summary>
    public const float Volume = 0.55f;

    public static void Play(string name)
    {
        Run.Sound.Music.Volume = Volume;
        Run.Sound.Music.Play(name);
    }

    public static void Stop() => Run.Sound.Music.Stop(0.6f);

    protected override void SwitchedOn() => Play(song);

    protected override void SwitchedOff() => Stop();
}
