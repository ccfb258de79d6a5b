using System.Numerics;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Arcade.Shooter;

/// <summary>All sounds of the game: ten channels for effects, taken in turn, and two for music, which fade into each other. It stays from scene to scene.</summary>
public sealed class SoundSpaceShooterController : OnePerScene<SoundSpaceShooterController>
{
    /// <summary>Part of the name of every scene of this game.</summary>
    const string Scene = " SCN";

    const float FadeTime = 0.01f, FadeStep = 0.0025f;
    const float Aside = 16; // units from the middle that sound from one side alone

    AudioSource[] channels = [], musicChannels = [];
    Ticker fade = new();
    int channel, musicChannel;
    float fadeTo, currentMusicVol;
    bool isFading;

    public int AudioChannels { get; init; } = 10;
    public float MasterVol { get; init; } = 0.5f;

    /// <summary>0 while sounds are switched off.</summary>
    public float SoundVol { get; set; } = 1;

    /// <summary>0 while music is switched off.</summary>
    public float MusicVol
    {
        get;
        set
        {
            field = value;
            UpdateMusicVolume();
        }
    } = 1;

    /// <summary>What plays now, or fades in.</summary>
    public Clip? Music => musicChannels[musicChannel].Clip;

    /// <summary>Clips that are known by their numbers.</summary>
    public Clip[] AudioClips { get; init; } = [];

    public void Play(Clip clip, float volume, float pitch) => Play(clip, volume, pitch, Vector3.Zero);

    /// <summary>Heard from where it happens on the field.</summary>
    public void Play(Clip clip, float volume, float pitch, Vector3 position)
    {
        channel = (channel + 1) % channels.Length;
        var source = channels[channel];
        (source.Volume, source.Pitch, source.Pan) = (MasterVol * volume * SoundVol, pitch, Math.Clamp(position.X / Aside, -1, 1));
        source.Play(clip);
    }

    /// <summary>A number without a clip is silent.</summary>
    public void Play(int audioClipIndex, float volume, float pitch)
    {
        if (audioClipIndex < AudioClips.Length) Play(AudioClips[audioClipIndex], volume, pitch);
    }

    /// <summary>Goes over to another piece, or to silence.</summary>
    public void PlayMusic(Clip? clip, float volume, bool fade)
    {
        if (!fade) musicChannels[musicChannel].Stop();
        musicChannel = 1 - musicChannel;
        var source = musicChannels[musicChannel];
        (currentMusicVol, isFading) = (volume, fade);
        fadeTo = MasterVol * volume * MusicVol;
        source.Clip = clip;
        if (fade) this.fade.Begin(FadeTime, FadeTime);
        else source.Volume = fadeTo;
        source.Play();
    }

    public void StopMusic(bool fade) => PlayMusic(null, 0, fade);

    /// <summary>Silences all sounds; the music plays on.</summary>
    public void StopAll()
    {
        foreach (var source in channels) source.Stop();
    }

    protected override void Wake()
    {
        base.Wake();
        if (Instance != this) return;
        Object.Keep();
        channels = Make("AudioChannel ", AudioChannels, loops: false);
        musicChannels = Make("MusicChannel ", 2, loops: true);
    }

    protected override void Update()
    {
        if (!Scenes.Active.Name.Contains(Scene, StringComparison.Ordinal))
        {
            Object.Remove();
            return;
        }
        fade.Pass(Time.Delta);
        while (fade.Ticks()) Fade();
    }

    void Fade()
    {
        var (current, other) = (musicChannels[musicChannel], musicChannels[1 - musicChannel]);
        if (isFading && current.Volume < fadeTo) current.Volume = MathF.Min(fadeTo, current.Volume + FadeStep);
        else isFading = false;
        if (other.Volume > 0) other.Volume = MathF.Max(0, other.Volume - FadeStep);
        else other.Stop();
        if (!isFading && other.Volume <= 0) fade.Stop();
    }

    /// <summary>What plays now is heard at once as loud as it should be; what fades out is only silenced.</summary>
    void UpdateMusicVolume()
    {
        if (musicChannels.Length == 0) return;
        isFading = false;
        musicChannels[musicChannel].Volume = fadeTo = currentMusicVol * MasterVol * MusicVol;
        if (MusicVol == 0) musicChannels[1 - musicChannel].Volume = 0;
    }

    AudioSource[] Make(string name, int count, bool loops)
    {
        var made = new AudioSource[count];
        for (var i = 0; i < count; i++)
        {
            made[i] = new() { Loop = loops, Volume = loops ? 0 : 1 };
            Scenes.Place(new(name + i) { Components = { made[i] } }, Object);
        }
        return made;
    }
}
