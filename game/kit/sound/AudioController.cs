using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The sounds of a level's end. The result chooses among them by their keys; each comes after its own delay.</summary>
public sealed class AudioController : Component
{
    public const string GameOver = "Game Over", NewRecord = "New Record";

    public List<AudioSetting> audioController { get; init; } = [];

    /// <param name="number">1 to 3.</param>
    public static string Star(int number) => "Star " + number;

    public IEnumerable<AudioSetting> SoundsFor(LevelCompleted end) => audioController.Where(sound => sound.key switch
    {
        "" => end.success,
        GameOver => !end.success,
        NewRecord => end.hasNewRecord,
        _ => Enumerable.Range(end.stars + 1, LevelManager.MostStars).All(missing => sound.key != Star(missing)),
    });

    public void Init(LevelCompleted end)
    {
        foreach (var sound in SoundsFor(end)) Begin(SoundOut(sound));
    }

    /// <summary>By the clock on the wall: a game may stand still behind its level's end.</summary>
    public static IEnumerator<Wait> SoundOut(AudioSetting sound)
    {
        if (sound.playAfterSeconds > 0) yield return Wait.RealSeconds(sound.playAfterSeconds);
        Run.Sound.PlayOnce(sound.audioClip, sound.volume);
    }
}
