using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>The object that sounds in every scene of the runner.</summary>
static class RunnerSound
{
    const int EffectSources = 12;

    /// <param name="song">What begins with the scene; the run chooses by itself.</param>
    public static SceneObject Make(string? song = null)
    {
        var sound = new SceneObject("Audio") { Components = { new AudioManager { Order = -8 } } };
        if (song != null) sound.Components.Add(new BackGroundMusic { Music = new(song) { Volume = 0.5f } });
        for (var i = 0; i <= EffectSources; i++) sound.Components.Add(new AudioSource());
        return sound;
    }
}
