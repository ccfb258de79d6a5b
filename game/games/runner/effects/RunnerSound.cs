using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The object that sounds in every scene of the runner.</summary>
static class RunnerSound
{
    /// <param name="song">What begins with the scene; the run chooses by itself.</param>
    public static SceneObject Make(string? song = null)
    {
        var manager = new AudioManager { Order = -8 };
        var sound = new SceneObject("Audio") { Components = { manager, new SoundSwitches(AudioManager.Music, manager.Effects) } };
        if (song != null) sound.Components.Add(new BackGroundMusic { Music = new(song) { Volume = 0.5f } });
        return sound;
    }
}
