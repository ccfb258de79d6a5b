using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// The system's microphones. Opening one can take a second and may ask the player for leave, so a thread of its own does it;
/// a refused or missing one is silence. Between two words a device may rest, ready for the next one.
/// </summary>
sealed unsafe class SystemEar : Ear
{
    const int LookSeconds = 1, RestSeconds = 10;
    const int FirstRetrySeconds = 1, LastRetrySeconds = 30;

    sealed record Wish(string? Device, int Frequency);

    readonly Log log;
    readonly Thread thread;
    readonly AutoResetEvent changed = new(false);
    readonly Lock taking = new();
    readonly AutoGain gain = new();

    // Until the system has answered, the usual is assumed: there is one.
    volatile string[] devices = ["Microphone"];
    volatile Wish? wish;
    volatile bool isReady, rests, quit;

    Wish? opened;
    SDL_AudioStream* stream;
    PulseMicrophone? pulse;
    long restingSince;

    public SystemEar(Log log)
    {
        this.log = log;
        thread = new(Work) { Name = "Microphone", IsBackground = true };
        thread.Start();
    }

    public override IReadOnlyList<string> Devices => devices;

    public override float Gain => gain.Decibels;

    public override void Open(string? device, int frequency)
    {
        isReady = false;
        wish = new(device, frequency);
        changed.Set();
    }

    public override void Close(bool rests)
    {
        if (wish == null && this.rests == rests) return;
        isReady = false;
        this.rests = rests;
        wish = null;
        changed.Set();
    }

    public override int Take(Span<float> samples)
    {
        if (!isReady || !taking.TryEnter()) return 0;
        try
        {
            if (!isReady) return 0;
            int bytes;
            fixed (float* target = samples) bytes = SDL_GetAudioStreamData(stream, (nint)target, samples.Length * sizeof(float));
            var count = Math.Max(0, bytes / sizeof(float));
            gain.Apply(samples[..count]);
            return count;
        }
        finally
        {
            taking.Exit();
        }
    }

    public override void Dispose()
    {
        quit = true;
        changed.Set();
        thread.Join(TimeSpan.FromSeconds(1));
    }

    void Work()
    {
        for (var pause = FirstRetrySeconds; !quit; pause = Math.Min(LastRetrySeconds, 2 * pause))
        {
            if (SdlAudio.Start() && Listen()) pause = FirstRetrySeconds;
            devices = [];
            if (!quit) changed.WaitOne(TimeSpan.FromSeconds(pause));
        }
    }

    /// <summary>Until there is nothing left to listen with; false when there was nothing from the start.</summary>
    bool Listen()
    {
        var hasListened = false;
        for (; !quit && !SdlAudio.IsLost(HasDevice); hasListened = true)
        {
            Look();
            Follow(wish);
            changed.WaitOne(TimeSpan.FromSeconds(LookSeconds));
        }
        Shut();
        SdlAudio.Stop(atOnce: quit);
        return hasListened;
    }

    /// <summary>A microphone may be unplugged without another in its place; a server that plays is still there.</summary>
    static bool HasDevice()
    {
        using var speakers = SDL_GetAudioPlaybackDevices();
        using var microphones = SDL_GetAudioRecordingDevices();
        return speakers?.Count > 0 || microphones?.Count > 0;
    }

    void Follow(Wish? wanted)
    {
        if (wanted == null)
        {
            if (stream == null) return;
            if (restingSince == 0) restingSince = Environment.TickCount64;
            if (rests && Environment.TickCount64 - restingSince < RestSeconds * 1000) SDL_PauseAudioStreamDevice(stream);
            else Shut();
            return;
        }
        if (pulse is { HasEnded: true }) Shut();
        var isRefused = stream == null && ReferenceEquals(opened, wanted);
        if (isRefused || (isReady && opened == wanted)) return;
        if (stream == null || opened != wanted)
        {
            Shut();
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = wanted.Frequency };
            if (wanted.Device == null)
            {
                stream = SDL_CreateAudioStream(&format, &format);
                pulse = PulseMicrophone.Open(stream, wanted.Frequency, log);
                if (pulse == null) SDL_DestroyAudioStream(stream);
            }
            if (pulse == null) stream = SDL_OpenAudioDeviceStream(Find(wanted.Device), &format, null, 0);
            opened = wanted;
            if (stream == null) return;
        }
        SDL_ClearAudioStream(stream);
        SDL_ResumeAudioStreamDevice(stream);
        restingSince = 0;
        lock (taking) isReady = ReferenceEquals(wish, wanted);
    }

    void Shut()
    {
        lock (taking)
        {
            isReady = false;
            pulse?.Close();
            pulse = null;
            if (stream != null) SDL_DestroyAudioStream(stream);
            stream = null;
        }
        (opened, restingSince) = (null, 0);
    }

    /// <summary>Lists the microphones anew. When they changed, one that is gone gives way to the system's choice, and a refused one is asked again.</summary>
    void Look()
    {
        using var found = SDL_GetAudioRecordingDevices();
        var names = new string[found?.Count ?? 0];
        for (var i = 0; i < names.Length; i++) names[i] = SDL_GetAudioDeviceName(found![i]) ?? "Microphone";
        if (names.AsSpan().SequenceEqual(devices)) return;
        devices = names;
        var isGone = opened?.Device is { } mine && !names.Contains(mine);
        if (stream == null || isGone) Shut();
    }

    static SDL_AudioDeviceID Find(string? name)
    {
        using var found = SDL_GetAudioRecordingDevices();
        for (var i = 1; name != null && i < found?.Count; i++)
            if (SDL_GetAudioDeviceName(found[i]) == name) return found[i];
        return SDL_AUDIO_DEVICE_DEFAULT_RECORDING;
    }
}
