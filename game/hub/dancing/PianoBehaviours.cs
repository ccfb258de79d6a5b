using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Hub;

/// <summary>
/// The dancing page: keys that sound, and songs to which the baby dances. Whether it dances is the one thing that lights, ball and
/// particles look at, so that they always agree.
/// </summary>
public sealed class PianoBehaviours : Component
{
    const float BeatSeconds = 0.5f; // in every song, the first beat at its start
    const int BeatsInStep = 8;

    static readonly string[] notes = Names("note_", BabyMoves.Notes), dances = Names("dance_", BabyMoves.Dances);

    public int animStatesNumber = BabyMoves.Dances;

    public Animator anim = null!;

    /// <summary>Plays the songs.</summary>
    public AudioPlay helper = null!;

    /// <summary>Plays the notes.</summary>
    public AudioSource piano = null!;

    public Clip[] songs = [];

    /// <summary>A note for each key.</summary>
    public Clip[] PinoSound = [];

    int song = -1, beat, lastDance;

    /// <summary>A song is running.</summary>
    public bool isDancing { get; private set; }

    /// <summary>The song that is running, else -1.</summary>
    public int Song => isDancing ? song : -1;

    /// <summary>Seconds into the song.</summary>
    public float SongTime => isDancing ? helper.audio!.Time : 0;

    /// <summary>A key ends the dance; the baby plays along, its hands where the key lies.</summary>
    public void PressPianoKey(int key)
    {
        Stop();
        anim.Trigger(notes[Math.Clamp(key * (notes.Length - 1) / Math.Max(1, PinoSound.Length - 1), 0, notes.Length - 1)]);
        if (key >= 0 && key < PinoSound.Length) piano.PlayOneShot(PinoSound[key]);
    }

    /// <summary>Dances to any song but the last one.</summary>
    public void Dance() => Dance(song < 0 ? Random.Next(songs.Length) : (song + 1 + Random.Next(songs.Length - 1)) % songs.Length);

    public void Dance(int songIndex)
    {
        if (songIndex < 0 || songIndex >= songs.Length) return;
        (song, beat, isDancing) = (songIndex, 0, true);
        helper.PlayAudio(songs[songIndex]);
        TakeStep();
    }

    /// <summary>Silence; the baby goes back to the keys.</summary>
    public void StopDancing()
    {
        if (!isDancing) return;
        Stop();
        anim.Trigger("isIdle");
    }

    protected override void Update()
    {
        if (!isDancing) return;
        if (!helper.isPLaying())
        {
            StopDancing();
            return;
        }
        var now = (int)(SongTime / BeatSeconds);
        if (now == beat) return;
        beat = now;
        // Somebody tickled it out of its dance?
        var hasStopped = anim.State == BabyMoves.Idle && anim.NextState == null;
        if (hasStopped || beat % BeatsInStep == 0) TakeStep();
    }

    void TakeStep()
    {
        lastDance = (lastDance + 1 + Random.Next(animStatesNumber - 1)) % animStatesNumber;
        anim.Trigger(dances[lastDance]);
    }

    void Stop()
    {
        isDancing = false;
        helper.StopAudio();
        anim.ResetTrigger(dances[lastDance]); // a step that has not begun yet
    }

    static string[] Names(string kind, int count) => [.. Enumerable.Range(0, count).Select(i => kind + i)];
}
