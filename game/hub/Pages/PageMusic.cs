using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Plays while its page is open. The main page has to be silent, or the baby hears itself.</summary>
public sealed class PageMusic(string song) : Component
{
    public float Volume = 0.5f;

    protected override void Start()
    {
        Run.Sound.Music.Volume = Volume;
        Run.Sound.Music.Play(song);
    }

    protected override void SwitchedOff() => Run.Sound.Music.Stop(0.4f);
}
