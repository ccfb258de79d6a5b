using System.Numerics;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Bounce;

/// <summary>A fixed number of channels for effects, taken in turn, and two for music, which flow into each other.</summary>
public sealed class SoundController : OnePerScene<SoundController>
{
    const float FadePeriod = 0.01f, FadeStep = 0.0025f;

    readonly AudioSource[] _musicChannels = new AudioSource[2];
    AudioSource[] channels = [];
    int channel, _musicChannel;
    float _currentMusicVol, _fadeTo;

    public int _audioChannels { get; init; } = 10;
    public float _masterVol { get; set; } = 0.5f;
    public float _soundVol { get; set; } = 1;
    public float _musicVol { get; set; } = 1;
    public Clip[] _audioClips { get; init; } = [];

    protected override void Wake()
    {
        base.Wake();
        if (!Object.Removed) AddChannels();
    }

    public void AddChannels()
    {
        channels = [.. Enumerable.Range(0, _audioChannels).Select(i => Channel("AudioChannel " + i, new()))];
        for (var i = 0; i < _musicChannels.Length; i++) _musicChannels[i] = Channel("MusicChannel " + i, new() { Loop = true, Volume = 0 });
    }

    public void Play(Clip clip, float volume, float pitch)
    {
        var source = NextChannel();
        (source.Volume, source.Pitch) = (_masterVol * volume * _soundVol, pitch);
        source.Play(clip);
    }

    public void Play(int clip, float volume, float pitch)
    {
        if (clip < _audioClips.Length) Play(_audioClips[clip], volume, pitch);
        else NextChannel();
    }

    public void Play(Clip clip, float volume, float pitch, Vector3 position)
    {
        Play(clip, volume, pitch);
        channels[channel].Object.WorldPosition = position;
    }

    public void PlayMusic(Clip? clip, float volume, float pitch, bool fade)
    {
        if (!fade) _musicChannels[_musicChannel].Volume = 0;
        _musicChannel = 1 - _musicChannel;
        _currentMusicVol = volume;
        var current = _musicChannels[_musicChannel];
        current.Clip = clip;
        var full = _masterVol * volume * _musicVol;
        if (fade)
        {
            _fadeTo = full;
            SetTimer(nameof(FadeUpMusic), FadePeriod, FadePeriod);
            SetTimer(nameof(FadeDownMusic), FadePeriod, FadePeriod);
        }
        else current.Volume = full;
        current.Pitch = pitch;
        current.Play();
    }

    public void StopMusic(bool fade) => PlayMusic(null, 0, 1, fade);

    public void FadeUpMusic()
    {
        var current = _musicChannels[_musicChannel];
        if (current.Volume < _fadeTo) current.Volume = MathF.Min(_fadeTo, current.Volume + FadeStep);
        else StopTimer(nameof(FadeUpMusic));
    }

    public void FadeDownMusic()
    {
        var other = _musicChannels[1 - _musicChannel];
        other.Volume = MathF.Max(0, other.Volume - FadeStep);
        if (other.Volume > 0) return;
        other.Stop();
        StopTimer(nameof(FadeDownMusic));
    }

    public void UpdateMusicVolume()
    {
        foreach (var source in _musicChannels) source.Volume = _currentMusicVol * _masterVol * _musicVol;
    }

    public void StopAll()
    {
        foreach (var source in channels) source.Stop();
    }

    AudioSource NextChannel()
    {
        channel = (channel + 1) % channels.Length;
        return channels[channel];
    }

    AudioSource Channel(string name, AudioSource source)
    {
        Scenes.Place(new(name) { Components = { source } }, Object);
        return source;
    }
}
