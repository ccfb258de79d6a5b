/*
 * Finds a clip by its file name and plays it through its object's AudioSource, as Button does for
 * presses and releases.
 */
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Frame.Touching;

/// <summary>Plays a scene's sounds by their names.</summary>
public sealed class AudioController : OnePerScene<AudioController>
{
    public required Clip[] audioClips;

    public void PlaySound(string name)
    {
        // An unknown name plays nothing.
        if (FindAudioClipByName(name) is { } clip) Get<AudioSource>().PlayOneShot(clip);
    }

    /// <param name="name">Without its folder.</param>
    public Clip? FindAudioClipByName(string name)
    {
        // Case counts, and the first match wins.
        foreach (var clip in audioClips)
            if (Path.GetFileName(clip.Name.AsSpan()).SequenceEqual(name)) return clip;
        return null;
    }
}
