/*
 * Plays the tune on PianoKeys after nine seconds without touch or dancing, and stops it as soon as
 * either begins.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Hub;

/// <summary>Nobody plays? Then the baby shows how it goes, with a song that everybody knows.</summary>
public sealed class PianoLesson : Component
{
    const float Patience = 9, NoteSeconds = 0.5f;
    const int Pause = -1;

    static readonly int[] tune = [0, 0, 4, 4, 5, 5, 4, Pause, 3, 3, 2, 2, 1, 1, 0];

    [NotCopied] Routine? lesson;
    float quietSince;

    protected override void Start() => quietSince = Time.Now;

    protected override void Update()
    {
        if (Run.Input.Holding || Get<PianoKeys>().Piano.isDancing)
        {
            quietSince = Time.Now;
            lesson?.Stop();
        }
        else if (Time.Now - quietSince > Patience)
        {
            // Set ahead to the tune's end, so it can't start twice: 15 steps of 0.5 seconds make
            // 7.5, and the next lesson comes 16.5 seconds from now at the earliest.
            quietSince = Time.Now + tune.Length * NoteSeconds;
            lesson = Begin(Play());
        }
    }

    IEnumerator<Wait> Play()
    {
        foreach (var key in tune)
        {
            if (key != Pause) Get<PianoKeys>().Strike(key);
            yield return Wait.Seconds(NoteSeconds);
        }
    }
}
