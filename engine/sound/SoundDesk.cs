using System.Diagnostics;

namespace Playhouse.Engine.Sound;

/// <summary>Everything that a run lets be heard: sounds of the interface, music, and the sources of its scenes.</summary>
public sealed class SoundDesk
{
    const float UpdateSeconds = 1 / 60f;

    /// <summary>How loud music stays while somebody speaks, and the part of the way there and back that it goes in an update.</summary>
    const float DuckedMusic = 0.4f, DuckSpeed = 0.08f, ReturnSpeed = 0.02f;

    /// <summary>Lines are recorded louder than all else, for the mouths that follow them.</summary>
    const float Speech = 0.56f;

    /// <summary>Ten balloons that burst at once sound like this many; at once is within so many seconds.</summary>
    const int MostAtOnce = 3;
    const float AtOnce = 0.15f;

    /// <summary>Seconds of a sound that are decoded before it begins, for a busy machine wakes the decoder late.</summary>
    const float FirstPart = 0.15f;

    /// <summary>Samples; a voice is silent for less between two of its waves.</summary>
    const int ShortestLook = 1024;

    readonly Run run;
    readonly Speakers? speakers;
    readonly Decoder? decoder;
    readonly float[] share = new float[2 * Mixer.Frequency / 4];
    float ducking = 1;
    long mixed = Stopwatch.GetTimestamp();
    int fresh;

    internal SoundDesk(Run run)
    {
        this.run = run;
        Mixer = new(run.Log, waits: run.Time.IsByHand);
        Music = new(this);
        if (!run.Time.IsByHand) (speakers, decoder) = (new(Mixer), new(Mixer));
    }

    internal Mixer Mixer { get; }

    /// <summary>What decoding and mixing have allocated within updates.</summary>
    public long BytesOfMixing { get; private set; }

    public MusicPlayer Music { get; }

    /// <summary>A speaker of the system plays.</summary>
    public bool IsLive => speakers is { IsOpen: true };

    /// <summary>Clips from the folder "music", 0 to 1.</summary>
    public float MusicVolume { get; set; } = 1;

    /// <summary>All other clips, 0 to 1.</summary>
    public float EffectsVolume { get; set; } = 1;

    /// <summary>Every source waits, except those that ignore it. Sounds of the interface go on.</summary>
    public bool Paused { get; set; }

    /// <summary>The player is away: nothing at all is heard, and later all goes on where it was.</summary>
    public bool Away
    {
        get;
        set
        {
            field = value;
            foreach (var voice in Mixer.Voices)
                if (voice != null) Tell(voice);
        }
    }

    /// <summary>Plays a sound that belongs to no object: it goes on when the scene changes or the game is paused.</summary>
    public void PlayOnce(string name, float volume = 1, float pitch = 1) => PlayOnce(run.Content.Get<Clip>(name), volume, pitch);

    public void PlayOnce(Clip clip, float volume = 1, float pitch = 1)
    {
        if (IsCrowded(clip)) return;
        Start(new(clip, null) { Volume = volume, Pitch = pitch, IgnoresPause = true });
    }

    /// <summary>The last samples of the whole mix at 48 kHz; exactly 0 when nothing played.</summary>
    public void LastSamples(Span<float> samples) => Mixer.ReadOutput(samples);

    /// <summary>
    /// Whether anything louder than a level was played since the last update. On a busy machine that may be long ago, and the speakers may still
    /// play what is over in the mix.
    /// </summary>
    public bool WasHeard(float level)
    {
        if (speakers is { AreBehind: true }) return true;
        var last = share.AsSpan(0, Math.Max(fresh, ShortestLook));
        LastSamples(last);
        foreach (var sample in last)
            if (sample > level) return true;
        return false;
    }

    /// <summary>Keeps the next seconds of the mix as a WAV file, which is written when they are over or the run ends.</summary>
    public void Record(string path, float seconds)
    {
        FinishRecording();
        Mixer.Recording = new(path, seconds);
    }

    /// <summary>Lets somebody measure all that is mixed from now on.</summary>
    public void ListenIn(MixListener listener) => Mixer.Listener = listener;

    internal bool IsCrowded(Clip clip)
    {
        var same = 0;
        foreach (var voice in Mixer.Voices)
            if (voice != null && voice.Clip == clip && voice.Position <= AtOnce * clip.Frequency && !voice.Ends) same++;
        return same >= MostAtOnce;
    }

    internal Voice Start(Voice voice)
    {
        voice.IsMusic = voice.Clip.IsMusic;
        Tell(voice);
        if (decoder != null && !voice.Clip.IsLong) voice.Clip.Decode((int)Math.Min(voice.Clip.Samples, FirstPart * voice.Clip.Frequency));
        if (!voice.IsMusic) speakers?.Begin(voice); // a new scene may still switch its song off
        Mixer.Add(voice);
        decoder?.Wake();
        return voice;
    }

    /// <summary>One update of all voices.</summary>
    internal void Update()
    {
        var speaks = false;
        var voices = Mixer.Voices;
        for (var i = 0; i < voices.Length; i++)
        {
            if (voices[i] is not { } voice) continue;
            Tell(voice);
            speakers?.Begin(voice);
            voice.Advance(UpdateSeconds);
            speaks |= voice.Clip.IsSpeech && voice.IsPlaying && !voice.Holds;
            if (!voice.IsDone || voice.IsPlaying) continue;
            Mixer.Remove(i);
            voice.Forget();
        }
        ducking += speaks ? (DuckedMusic - ducking) * DuckSpeed : (1 - ducking) * ReturnSpeed;
        MixHere();
        if (Mixer.Recording is { IsFull: true }) FinishRecording();
    }

    internal void Close()
    {
        speakers?.Dispose();
        decoder?.Dispose();
        FinishRecording();
    }

    /// <summary>For the game's own ears, whether or not speakers play the same voices.</summary>
    void MixHere()
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        var seconds = IsLive ? Stopwatch.GetElapsedTime(mixed).TotalSeconds : UpdateSeconds;
        mixed = Stopwatch.GetTimestamp();
        fresh = Math.Min(share.Length / 2, (int)Math.Round(seconds * Mixer.Frequency));
        Mixer.Mix(share.AsSpan(0, 2 * fresh));
        BytesOfMixing += GC.GetAllocatedBytesForCurrentThread() - before;
    }

    void Tell(Voice voice)
    {
        voice.Source?.Shape(voice);
        var level = voice.IsMusic ? MusicVolume : EffectsVolume;
        var isEnding = !voice.Loops || voice.FadeSpeed < 0;
        voice.Level = isEnding ? Math.Min(voice.Level, level) : level; // what was switched off is not heard at last on the way out
        voice.Tell(voice.Level * (voice.IsMusic ? ducking : voice.Clip.IsSpeech ? Speech : 1), Paused, Away);
    }

    void FinishRecording()
    {
        if (Mixer.Recording is not { } recording) return;
        Mixer.Recording = null;
        try
        {
            recording.Save();
        }
        catch (IOException error)
        {
            run.Log.Error($"the sound could not be kept: {error.Message}");
        }
    }
}
