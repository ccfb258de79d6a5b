using Playhouse.Engine;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;

namespace Playhouse.Game.Games.Runner;

/// <summary>
/// The sounds of a runner's scene. The first audio source on its object plays the music, the others are for effects: with all of them busy,
/// a further effect is left out.
/// </summary>
public sealed class AudioManager : Component
{
    const string MusicIsOff = "playSound", EffectsAreOff = "playFx"; // preferences
    const float SilentEnough = 0.1f;

    /// <summary>Build index of the scene that begins without any clips.</summary>
    const int SilentScene = 1;

    static readonly PerRun<AudioManager?> instance = new(static () => null);
    static readonly PerRun<Listeners> listeners = new(static () => new());

    public static AudioManager? Instance => instance.Value == null ? null : instance.Value;

    public static event Action<clsAudio>? OnPlaySoundFx { add => listeners.Value.PlaySoundFx += value; remove => listeners.Value.PlaySoundFx -= value; }
    public static event Action<clsAudio>? OnPlayMusic { add => listeners.Value.PlayMusic += value; remove => listeners.Value.PlayMusic -= value; }
    public static event Action<clsAudio>? onStopLooping { add => listeners.Value.StopLooping += value; remove => listeners.Value.StopLooping -= value; }
    public static event Action? onStopAudio { add => listeners.Value.StopAudio += value; remove => listeners.Value.StopAudio -= value; }
    public static event Action? onStopAllAudio { add => listeners.Value.StopAllAudio += value; remove => listeners.Value.StopAllAudio -= value; }
    public static event Action? onStartAllAudio { add => listeners.Value.StartAllAudio += value; remove => listeners.Value.StartAllAudio -= value; }

    /// <summary>Seconds within which a clip is not begun again.</summary>
    public float MassSoundThrishHole = 0.1f;

    /// <summary>Volume that music gains or loses in a second.</summary>
    public float smoothSoundTransistion = 0.5f;

    public int isMuteFx, isMuteSound;
    public bool isStarted;
    public AudioSource SoundAudio = null!;
    public List<AudioSource> AudioSourceLIst = [];
    public AudioSource? LoopAudioSource;

    /// <summary>By a clip's name: the game time before which it is not begun again.</summary>
    readonly Dictionary<string, float> SoundThrish = [];

    /// <summary>Game times at which the single sounds of the sources end.</summary>
    readonly Dictionary<AudioSource, float> busyUntil = [];

    public static void PlaySoundFx(clsAudio fx) => Instance?.HandleOnPlaySoundFx(fx);

    public static void PlayMusic(clsAudio fx) => listeners.Value.PlayMusic?.Invoke(fx);

    public static void StopLooping(clsAudio fx) => listeners.Value.StopLooping?.Invoke(fx);

    public static void StopAudio() => listeners.Value.StopAudio?.Invoke();

    public static void SetSounMute()
    {
        if (Instance is not { } manager) return;
        manager.isMuteSound = 1;
        manager.SoundAudio.Stop();
        Run.Prefs.SetInt(MusicIsOff, 1);
    }

    public static void SetSoundFxMute()
    {
        if (Instance is not { } manager) return;
        manager.isMuteFx = 1;
        Run.Prefs.SetInt(EffectsAreOff, 1);
    }

    public static void setSoundUnMute()
    {
        if (Instance is not { } manager) return;
        Run.Prefs.SetInt(MusicIsOff, 0);
        manager.isMuteSound = 0;
        manager.StartAudio();
    }

    public static void setSoundFxUnMute()
    {
        if (Instance is not { } manager) return;
        manager.isMuteFx = 0;
        Run.Prefs.SetInt(EffectsAreOff, 0);
    }

    /// <summary>Whether the player switched effects off; sources of their own ask this.</summary>
    internal static bool AreEffectsOff => Run.Prefs.GetInt(EffectsAreOff) == 1;

    public void StopLoopAudio()
    {
        if (LoopAudioSource != null) LoopAudioSource.Stop();
    }

    public void StopAllAudio()
    {
        ReadMutes();
        SoundAudio.Pause();
        foreach (var source in AudioSourceLIst) source.Stop();
        busyUntil.Clear();
        listeners.Value.StopAllAudio?.Invoke();
    }

    public void StartAudio()
    {
        ReadMutes();
        if (isMuteFx == 1 || isMuteSound == 1) return;
        if (SoundAudio.Clip != null) SoundAudio.Play();
        foreach (var source in AudioSourceLIst)
            if (source.Clip != null) source.Play();
        listeners.Value.StartAllAudio?.Invoke();
    }

    protected override void SwitchedOn()
    {
        instance.Value = this;
        OnPlaySoundFx += HandleOnPlaySoundFx;
        OnPlayMusic += HandleOnPlayMusic;
        onStopLooping += HandleonStopLooping;
        onStopAudio += HandleStopSound;
        Scenes.Loaded += ForgetClips;
    }

    protected override void SwitchedOff()
    {
        OnPlaySoundFx -= HandleOnPlaySoundFx;
        OnPlayMusic -= HandleOnPlayMusic;
        onStopLooping -= HandleonStopLooping;
        onStopAudio -= HandleStopSound;
        Scenes.Loaded -= ForgetClips;
    }

    protected override void Start()
    {
        instance.Value = this;
        isMuteFx = isMuteSound = Run.Prefs.GetInt(MusicIsOff);
        AudioSourceLIst = [.. Object.Components.OfType<AudioSource>()];
        SoundAudio = AudioSourceLIst[0];
        AudioSourceLIst.RemoveAt(0);
    }

    protected override void WhenRemoved() => instance.Forget(this);

    void ForgetClips(LoadedScene scene)
    {
        if (scene.Index != SilentScene || Object.Scene != scene) return;
        foreach (var source in Object.Components.OfType<AudioSource>()) source.Clip = null;
    }

    void HandleOnPlaySoundFx(clsAudio fx)
    {
        if (isMuteFx == 1 || fx.Clip is not { } clip) return;
        if (SoundThrish.TryGetValue(clip.Name, out var next) && next > Time.Now) return;
        SoundThrish[clip.Name] = Time.Now + MassSoundThrishHole;
        if (fx.delay > 0) Begin(PlayLater(fx, clip));
        else Play(fx, clip);
    }

    IEnumerator<Wait> PlayLater(clsAudio fx, Clip clip)
    {
        yield return Wait.Seconds(fx.delay);
        Play(fx, clip);
    }

    void Play(clsAudio fx, Clip clip)
    {
        if (AudioSourceLIst.Find(IsFree) is not { } source) return;
        source.Pitch = fx.pitch;
        if (!fx.isLooping)
        {
            busyUntil[source] = Time.Now + clip.Length / MathF.Max(fx.pitch, 0.01f);
            source.PlayOneShot(clip, fx.Volume);
            return;
        }
        StopLoopAudio();
        (source.Clip, source.Volume, source.Loop) = (clip, fx.Volume, true);
        source.Play();
        LoopAudioSource = source;
    }

    bool IsFree(AudioSource source) => !source.IsPlaying && busyUntil.GetValueOrDefault(source) <= Time.Now;

    void HandleOnPlayMusic(clsAudio fx)
    {
        if (fx.Clip == null)
        {
            Begin(AduiosStop());
            return;
        }
        SoundAudio.Loop = true;
        (SoundAudio.Clip, SoundAudio.Pitch) = (fx.Clip, fx.pitch);
        if (isStarted && isMuteSound != 1)
        {
            SoundAudio.Play();
            Begin(FadeIn(fx.Volume));
            return;
        }
        isStarted = true;
        SoundAudio.Volume = fx.Volume;
        if (isMuteSound != 1) SoundAudio.Play();
    }

    IEnumerator<Wait> FadeIn(float volume)
    {
        do
        {
            SoundAudio.Volume += smoothSoundTransistion * Time.Delta;
            yield return Wait.Frame;
        } while (SoundAudio.Volume < volume);
    }

    void HandleStopSound() => Begin(AduiosStop());

    IEnumerator<Wait> AduiosStop()
    {
        do
        {
            SoundAudio.Volume -= smoothSoundTransistion * Time.Delta;
            yield return Wait.Frame;
        } while (SoundAudio.Volume > SilentEnough);
        SoundAudio.Stop();
    }

    void HandleonStopLooping(clsAudio fx)
    {
        if (AudioSourceLIst.Find(source => source.Clip == fx.Clip) is not { } found) return;
        found.Loop = false;
        found.Stop();
        found.Clip = null;
    }

    void ReadMutes() => (isMuteFx, isMuteSound) = (Run.Prefs.GetInt(EffectsAreOff), Run.Prefs.GetInt(MusicIsOff));

    sealed class Listeners
    {
        public Action<clsAudio>? PlaySoundFx, PlayMusic, StopLooping;
        public Action? StopAudio, StopAllAudio, StartAllAudio;
    }
}
