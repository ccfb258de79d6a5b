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
    public required Animator anim;

    /// <summary>Plays the songs.</summary>
    public required AudioPlay helper;

    /// <summary>Plays the notes.</summary>
    public required AudioSource piano;

    public Clip[] songs = [];

    /// <summary>A note for each key.</summary>
    public Clip[] PinoSound = [];

    /// <summary>Further song buttons; they come out when the page starts.</summary>
    public SceneObject[] UGMusic = [];

    Zelvora_RudozevScript? mic;
    int song;

    /// <summary>A song is running.</summary>
    public bool isDancing { get; private set; }

    /// <summary>The song that is running, else -1.</summary>
    public int Song => isDancing ? song : -1;

    /// <summary>Seconds into the song.</summary>
    public float SongTime => isDancing ? helper.audio!.Time : 0;

    /// <summary>A key ends the dance and the note before it; the baby plays along, its hands where the key lies.</summary>
    public void PressPianoKey(int key)
    {
        Stop();
        anim.Trigger("note_" + key);
        piano.Stop();
        if (key >= 0 && key < PinoSound.Length) piano.PlayOneShot(PinoSound[key]);
    }

    /// <summary>Dances to any of the songs.</summary>
    public void Dance() => Dance(Random.Next(songs.Length));

    public void Dance(int songIndex)
    {
        if (songIndex < 0 || songIndex >= songs.Length) return;
        (song, isDancing) = (songIndex, true);
        helper.PlayAudio(songs[songIndex]);
        helper.SetRandomDanceAnim();
    }

    protected override void Start()
    {
        mic = Scenes.Find<Zelvora_RudozevScript>();
        foreach (var control in UGMusic) control.Active = true;
    }

    protected override void Update()
    {
        if (mic != null) Mirror(mic);
        if (!isDancing || helper.isPLaying()) return;
        Stop();
        anim.Trigger("isIdle");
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
}
