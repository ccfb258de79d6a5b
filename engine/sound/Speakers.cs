using System.Collections.Concurrent;
using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// Gives each voice a <see cref="Line"/> to the system's speakers, and looks after them. The system moves the sound when devices come and go;
/// without any, this thread asks again now and then. All streams are led to the device when it opens, and stay: SDL can block for good when one
/// comes or goes, or the device's loudness changes, while the system changes over to another device.
/// </summary>
sealed unsafe class Speakers : IDisposable
{
    /// <summary>Frames that the system takes at once: what a busy machine may be late by, and what a tap waits for.</summary>
    const int DeviceFrames = 1024;

    const int RestMilliseconds = 8, LookSeconds = 1;

    /// <summary>So many looks at a device that takes nothing, and its server has gone: SDL's PipeWire driver does not tell.</summary>
    const int MostIdleLooks = 3;

    const int FirstRetrySeconds = 1, LastRetrySeconds = 30;

    /// <summary>For all voices, and those that fade away after them.</summary>
    const int Streams = 96;

    readonly Mixer mixer;
    readonly Thread thread;
    readonly ManualResetEventSlim quit = new();
    readonly Lock opening = new();
    readonly ConcurrentStack<nint> free = [];
    readonly ConcurrentQueue<Line> begun = new();
    readonly List<Line> lines = [];

    /// <summary>All devices that were listed since this one opened.</summary>
    readonly HashSet<SDL_AudioDeviceID> known = [];

    SDL_AudioDeviceID device;
    SDL_AudioStream* silence;
    int idleLooks;

    public Speakers(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new(Work) { Name = "Speakers", IsBackground = true };
        thread.Start();
    }

    public bool IsOpen { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    /// <summary>Something can still be heard that is over in the mix.</summary>
    public bool AreBehind { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    /// <summary>The voice sounds at once, however late a busy machine wakes the thread.</summary>
    public void Begin(Voice voice)
    {
        if (voice.Line != null || voice.IsDone) return;
        lock (opening)
        {
            if (!IsOpen || !free.TryPop(out var stream)) return;
            var line = voice.Line = new(voice, (SDL_AudioStream*)stream);
            GoesOn(line);
            begun.Enqueue(line);
        }
    }

    public void Dispose()
    {
        quit.Set();
        thread.Join(TimeSpan.FromSeconds(1));
    }

    void Work()
    {
        SDL_SetCurrentThreadPriority(SDL_ThreadPriority.SDL_THREAD_PRIORITY_HIGH); // .NET's own setting does nothing on Linux
        var pause = FirstRetrySeconds;
        do
        {
            pause = Math.Min(LastRetrySeconds, pause * 2);
            if (!SdlAudio.Start()) continue;
            var pieces = SDL_GetCurrentAudioDriver() == "pulseaudio" ? 2 : 1; // the others keep a second one in hand by themselves
            SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, (pieces * DeviceFrames).ToString());
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Frequency };
            device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format);
            if (device != 0)
            {
                for (var i = 0; i < Streams; i++) free.Push((nint)SDL_CreateAudioStream(&format, &format));
                foreach (var stream in free) SDL_BindAudioStream(device, (SDL_AudioStream*)stream);
                free.TryPop(out var own);
                silence = (SDL_AudioStream*)own;
                IsOpen = true;
                Play();
                pause = FirstRetrySeconds;
                Close();
            }
            else SdlAudio.GiveUp();
            SdlAudio.Stop(atOnce: quit.IsSet);
        }
        while (!quit.Wait(TimeSpan.FromSeconds(pause)));
    }

    void Play()
    {
        long looked = 0;
        do
        {
            while (begun.TryDequeue(out var line)) lines.Add(line);
            for (var i = lines.Count - 1; i >= 0; i--)
            {
                if (GoesOn(lines[i])) continue;
                SDL_ClearAudioStream(lines[i].Stream);
                free.Push((nint)lines[i].Stream);
                lines.RemoveAt(i);
            }
            AreBehind = lines.Exists(static line => line.Voice.IsDone);
            if (Environment.TickCount64 - looked <= LookSeconds * 1000) continue;
            if (SdlAudio.IsLost(HasDevice)) return;
            looked = Environment.TickCount64;
        }
        while (!quit.Wait(RestMilliseconds));
    }

    /// <summary>
    /// A device that has gone is listed no longer, and plays into nowhere; it keeps its name as long as somebody uses it. Others may have
    /// the same name.
    /// </summary>
    bool HasDevice()
    {
        idleLooks = SDL_GetCurrentAudioDriver() != "pipewire" || TakesSilence() ? 0 : idleLooks + 1;
        using var found = SDL_GetAudioPlaybackDevices();
        var listed = new SDL_AudioDeviceID[found?.Count ?? 0];
        for (var i = 0; i < listed.Length; i++) listed[i] = found![i];
        known.UnionWith(listed);
        var isGone = known.Except(listed).Any(gone => SDL_GetAudioDeviceName(gone) == SDL_GetAudioDeviceName(device));
        return !isGone && idleLooks <= MostIdleLooks;
    }

    /// <summary>Whether any of what was laid ready at the last look has been played.</summary>
    bool TakesSilence()
    {
        const int samples = 2048;
        if (SDL_GetAudioStreamQueued(silence) == samples * sizeof(float)) return false;
        SDL_ClearAudioStream(silence);
        var none = stackalloc float[samples];
        return SDL_PutAudioStreamData(silence, (nint)none, samples * sizeof(float));
    }

    /// <summary>A voice that fails falls silent; the others go on.</summary>
    bool GoesOn(Line line)
    {
        try
        {
            return line.GoOn(mixer.Gain);
        }
        catch (Exception error)
        {
            mixer.Silence(line.Voice, error);
            return false;
        }
    }

    void Close()
    {
        lock (opening) IsOpen = false;
        while (begun.TryDequeue(out var line)) lines.Add(line);
        foreach (var lost in lines)
        {
            lost.Voice.Line = null; // it goes on in the game, and gets a new line when there is another device
            free.Push((nint)lost.Stream);
        }
        lines.Clear();
        known.Clear();
        (AreBehind, idleLooks) = (false, 0);
        free.Push((nint)silence);
        SDL_CloseAudioDevice(device);
        while (free.TryPop(out var stream)) SDL_DestroyAudioStream((SDL_AudioStream*)stream);
    }
}
