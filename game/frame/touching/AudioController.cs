using Playhouse.Engine;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Frame.Touching;

/// <summary>Plays a scene's sounds by their names, and keeps sounds and music silent while they are switched off.</summary>
public sealed class AudioController : OnePerScene<AudioController>
{
    static readonly PerRun<HashSet<string>> silentGames = new(static () => []);

    public required Clip[] audioClips;
    public SceneMusic? musicBackground;

    /// <summary>Whose sounds these are: every game has a switch of its own.</summary>
    public required string GameName { get; init; }

    /// <summary>Lasts for the run and is not stored.</summary>
    public bool areSoundsEnabled
    {
        get => !silentGames.Value.Contains(GameName);
        set
        {
            if (value) silentGames.Value.Remove(GameName);
            else silentGames.Value.Add(GameName);
        }
    }

    public void PlaySound(string name)
    {
        if (areSoundsEnabled && FindAudioClipByName(name) is { } clip) Get<AudioSource>().PlayOneShot(clip);
    }

    /// <param name="name">Without its folder.</param>
    public Clip? FindAudioClipByName(string name)
    {
        foreach (var clip in audioClips)
            if (Path.GetFileName(clip.Name.AsSpan()).SequenceEqual(name)) return clip;
        return null;
    }

    protected override void Update() => musicBackground?.Enabled = areSoundsEnabled;
}
