/*
 * Plays the piano by itself when the page has been quiet long enough. Update watches for fingers,
 * dances and page changes, each of which restarts the wait, and otherwise begins the routine Play,
 * which strikes the keys through the PianoKeys on the same object. Notes therefore sound and light
 * up as if a finger had struck them.
 */
using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>Nobody plays? Then the baby shows how it goes: one run over the keys as a greeting, later songs that everybody knows.</summary>
public sealed class PianoLesson : Component
{
    const float GreetingPause = 0.9f, Patience = 5; // seconds
    const int Pause = -1;
    const string Clap = "action_5";

    static readonly (float NoteSeconds, int[] Keys)[] tunes =
    [
        (0.15f, [0, 2, 4, 7]),
        (0.5f, [0, 0, 4, 4, 5, 5, 4, Pause, 3, 3, 2, 2, 1, 1, 0]),
        (0.4f, [2, 1, 0, 1, 2, 2, 2, Pause, 1, 1, 1, Pause, 2, 4, 4]),
        (0.4f, [0, 1, 2, 0, 0, 1, 2, 0, 2, 3, 4, Pause, 2, 3, 4]),
        (0.4f, [2, 2, 3, 4, 4, 3, 2, 1, 0, 0, 1, 2, 2, 1, 1]),
    ];

    [NotCopied] Routine? lesson;
    float quietSince;
    int tune;

    protected override void Start() => quietSince = Time.Now;

    protected override void Update()
    {
        if (Run.Input.Holding || Get<PianoKeys>().Piano.isDancing)
        {
            quietSince = Time.Now;
            lesson?.Stop();
            tune = Math.Max(1, tune); // who plays needs no greeting
        }
        else if (ScreenLOader.Instance is { IsBusy: true })
        {
            quietSince = Time.Now;
        }
        else if (lesson is not { Done: false } && Time.Now - quietSince > (tune == 0 ? GreetingPause : Patience))
        {
            lesson = Begin(Play(tunes[tune]));
            // The greeting, number 0, comes once; after that the tunes go round as 1, 2, 3, 4 and
            // 1 again, since 4 % 4 + 1 is 1.
            tune = tune % (tunes.Length - 1) + 1;
        }
    }

    IEnumerator<Wait> Play((float NoteSeconds, int[] Keys) song)
    {
        foreach (var key in song.Keys)
        {
            // A pause strikes nothing but still takes the time of one note.
            if (key != Pause) Get<PianoKeys>().Strike(key);
            yield return Wait.Seconds(song.NoteSeconds);
        }
        if (song != tunes[0]) Get<PianoKeys>().Piano.anim.Trigger(Clap);
        // Counts the wait from the last note, not from the first; otherwise a tune longer than
        // Patience would be followed by the next one at once.
        quietSince = Time.Now;
    }
}
