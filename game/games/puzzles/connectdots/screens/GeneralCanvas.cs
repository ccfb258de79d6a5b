using Playhouse.Engine;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.ConnectDots;

/// <summary>
/// Plays the music of all scenes of the game, and knows how loud the player likes music and effects. It stays from one scene to the next,
/// and goes when the player has left them.
/// </summary>
public sealed class GeneralCanvas : OnePerScene<GeneralCanvas>
{
    public const int Music = 0, Effects = 1;
    const float MusicVolume = 0.55f;

    /// <summary>The first plays the music. The second one's volume is that of every effect in these scenes.</summary>
    public readonly AudioSource[] audioSources = [new("music/connectdots") { Loop = true, PlayOnStart = true, Volume = MusicVolume }, new()];

    float usualVolume;

    public static GeneralCanvas instance => Instance;

    public static SceneObject Make()
    {
        var canvas = new GeneralCanvas();
        return new("GeneralCanvas") { Components = { canvas, canvas.audioSources[Music], canvas.audioSources[Effects] } };
    }

    /// <summary>From one scene to the next.</summary>
    public static void PlayLazerSound() => Run.Sound.PlayOnce("effects/page");

    protected override void Wake()
    {
        base.Wake();
        if (Object.Removed) return;
        usualVolume = Run.Sound.EffectsVolume;
        Object.Keep();
    }

    protected override void Update()
    {
        if (DotsPage.IsOpen) Run.Sound.EffectsVolume = audioSources[Effects].Volume;
        else Object.Remove();
    }

    protected override void WhenRemoved()
    {
        if (Scenes.FindAny<GeneralCanvas>() == null) Run.Sound.EffectsVolume = usualVolume;
    }
}
