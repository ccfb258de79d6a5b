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

    static readonly string[] notes = [.. Enumerable.Range(0, BabyMoves.Notes).Select(static i => "note_" + i)];

    public int animStatesNumber = BabyMoves.Dances;

    public Animator anim = null!;

    /// <summary>Plays the songs.</summary>
    public AudioPlay helper = null!;

    /// <summary>Plays the notes.</summary>
    public AudioSource piano = null!;

    public Clip[] songs = [];

    /// <summary>A note for each key.</summary>
    public Clip[] PinoSound = [];

    /// <summary>Further song buttons; they come out when the page starts.</summary>
    public SceneObject[] UGMusic = [];

    [NotCopied] Zelvora_RudozevScript? mic;
    int song = -1, beat;

    /// <summary>A song is running.</summary>
    public bool isDancing { get; private set; }

    /// <summary>The song that is running, else -1.</summary>
    public int Song => isDancing ? song : -1;

    /// <summary>Seconds into the song.</summary>
    public float SongTime => isDancing ? helper.audio!.Time : 0;

    /// <summary>A key ends the dance; the baby plays along, its hands where the key lies.</summary>
    public void PressPianoKey(int key)
    {
        LeaveConversation();
        Stop();
        anim.Trigger(notes[Math.Clamp(key * (notes.Length - 1) / Math.Max(1, PinoSound.Length - 1), 0, notes.Length - 1)]);
        if (key >= 0 && key < PinoSound.Length) piano.PlayOneShot(PinoSound[key]);
    }

    /// <summary>Dances to any song but the last one.</summary>
    public void Dance() => Dance(song < 0 ? Random.Next(songs.Length) : (song + 1 + Random.Next(songs.Length - 1)) % songs.Length);

    public void Dance(int songIndex)
    {
        if (songIndex < 0 || songIndex >= songs.Length) return;
        LeaveConversation();
        (song, beat, isDancing) = (songIndex, 0, true);
        helper.PlayAudio(songs[songIndex]);
        helper.SetRandomDanceAnim();
    }

    /// <summary>Silence; the baby goes back to the keys.</summary>
    public void StopDancing()
    {
        if (!isDancing) return;
        Stop();
        anim.Trigger("isIdle");
    }

    protected override void Start()
    {
        mic = Scenes.Find<Zelvora_RudozevScript>();
        foreach (var control in UGMusic) control.Active = true;
    }

    protected override void Update()
    {
        if (mic != null) Mirror(mic);
        if (!isDancing) return;
        if (!helper.isPLaying())
        {
            StopDancing();
            return;
        }
        var now = (int)(SongTime / BeatSeconds);
        if (now == beat) return;
        beat = now;
        if (beat % BeatsInStep == 0) helper.SetRandomDanceAnim();
    }

    /// <summary>The baby listens and talks back at the piano too.</summary>
    void Mirror(Zelvora_RudozevScript ears)
    {
        anim.Set("IsListen", ears.isLisen);
        anim.Set("IsRudozev", ears.isRudozev);
    }

    void Stop()
    {
        isDancing = false;
        helper.StopAudio();
    }

    /// <summary>Keys and songs are answered at once, also in the middle of a conversation.</summary>
    void LeaveConversation()
    {
        if (mic is { isLisen: true } or { isRudozev: true }) mic.restartExternMic = true;
    }
}
