using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>A sound and how it is played.</summary>
public sealed class clsAudio
{
    public clsAudio() { }

    /// <param name="clip">A file of the sounds folder, as "effects/coin".</param>
    public clsAudio(string clip) => Clip = Engine.Run.Current.Content.Get<Clip>(clip);

    public Clip? Clip;
    public float Volume = 1, pitch = 1;

    /// <summary>Seconds of game time until it begins.</summary>
    public float delay;

    /// <summary>It repeats until it is stopped.</summary>
    public bool isLooping;
}
