/*
 * Plays effects through two sources of its own, one for single sounds and one for loops, and
 * passes music on to the player of the run. Static calls look up the manager of the scene each
 * time, and without one an effect is silently dropped. An effect goes from PlaySoundFx through the
 * repeat check and its delay to Play.
 */
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The sounds of a runner's scene. Whoever wants one carries a <see cref="clsAudio"/> and hands it over here.</summary>
public sealed partial class AudioManager : Component
{
    const float MassSoundThrishHole = 0.1f; // seconds within which a clip is not begun again
    const float smoothSoundTransistion = 0.5f; // volume that music gains in a second

    readonly AudioSource single = new(), looping = new() { Loop = true };
    readonly Dictionary<Clip, float> next = [];

    public static AudioManager? Instance => Scenes.Find<AudioManager>();

    public static SoundSwitch Music { get; } = new("playSound", on: 0);
    static SoundSwitch StoredEffects { get; } = new("playFx", on: 0);

    /// <summary>Every scene begins with effects as the music is switched.</summary>
    public SoundSwitch Effects { get; } = new() { IsOn = Music.IsOn };

    public static void PlaySoundFx(clsAudio fx) => Instance?.HandleOnPlaySoundFx(fx);

    public static void PlayMusic(clsAudio fx)
    {
        if (fx.Clip is not { } clip)
        {
            StopAudio();
            return;
        }
        // The fade grows with the volume: 1 takes 2 seconds, 0.5 takes 1.
        Run.Sound.Music.Play(clip, fx.Volume, fx.Volume / smoothSoundTransistion, cuts: true);
    }

    /// <summary>Fades the music out.</summary>
    public static void StopAudio() => Run.Sound.Music.Stop();

    public static void SetSounMute() => Music.IsOn = false;

    public static void setSoundUnMute() => Music.IsOn = true;

    public static void SetSoundFxMute() => SwitchEffects(false);

    public static void setSoundFxUnMute() => SwitchEffects(true);

    public void StopLoopAudio() => looping.Stop();

    protected override void Wake()
    {
        Object.Add(single);
        Object.Add(looping);
    }

    /// <summary>
    /// Music belongs to the run and not to this object, so it has to be stopped here.
    /// </summary>
    protected override void SwitchedOff() => StopAudio();

    static void SwitchEffects(bool on)
    {
        StoredEffects.IsOn = on;
        Instance?.Effects.IsOn = on;
    }

    void HandleOnPlaySoundFx(clsAudio fx)
    {
        // The wait counts from the request, even for a delayed sound: a clip asked for at 2 s is
        // refused until 2.1 s.
        if (fx.Clip is not { } clip || next.GetValueOrDefault(clip) > Time.Now) return;
        next[clip] = Time.Now + MassSoundThrishHole;
        if (fx.delay > 0) Object.After(fx.delay, () => Play(fx, clip));
        else Play(fx, clip);
    }

    void Play(clsAudio fx, Clip clip)
    {
        if (!fx.isLooping)
        {
            single.PlayOneShot(clip, fx.Volume, fx.pitch);
            return;
        }
        (looping.Volume, looping.Pitch) = (fx.Volume, fx.pitch);
        // All loops share this source, so a new one also changes the volume and pitch of the last.
        looping.Play(clip);
    }
}
