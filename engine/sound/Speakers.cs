using System.Collections.Concurrent;
using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// Gives each voice a <see cref="Line"/> to the system's speakers, and looks after them on a thread of its own. The system moves the
/// sound when devices come and go; without any, this thread asks again now and then.
/// </summary>
sealed unsafe class Speakers : IDisposable
{
    /// <summary>Frames that the system takes at once: what a busy machine may be late by, and what a tap waits for.</summary>
    const int DeviceFrames = 1024;

    const int RestMilliseconds = 8, LookSeconds = 1;
    const int FirstRetrySeconds = 1, LastRetrySeconds = 30;

    readonly Mixer mixer;
    readonly Thread thread;
    readonly ManualResetEventSlim quit = new();
    readonly Lock opening = new();
    readonly ConcurrentQueue<Line> begun = new();
    readonly List<Line> lines = [];
    SDL_AudioDeviceID device;

    public Speakers(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new(Work) { Name = "Speakers", IsBackground = true };
        thread.Start();
    }

    public bool IsOpen { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    /// <summary>The voice sounds at once, however late a busy machine wakes the thread.</summary>
    public void Begin(Voice voice)
    {
        if (voice.Line != null || voice.IsDone) return;
        lock (opening)
            if (IsOpen) begun.Enqueue(voice.Line = new(voice, device));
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
                IsOpen = true;
                Play();
                pause = FirstRetrySeconds;
                Close();
            }
            SdlAudio.Stop(atOnce: quit.IsSet);
        }
        while (!quit.Wait(TimeSpan.FromSeconds(pause)));
    }

    void Play()
    {
        var looked = Environment.TickCount64;
        var gain = 1f;
        do
        {
            while (begun.TryDequeue(out var line)) lines.Add(line);
            for (var i = lines.Count - 1; i >= 0; i--)
            {
                if (GoesOn(lines[i])) continue;
                lines[i].End();
                lines.RemoveAt(i);
            }
            if (gain != mixer.Gain) SDL_SetAudioDeviceGain(device, gain = mixer.Gain);
            if (Environment.TickCount64 - looked <= LookSeconds * 1000) continue;
            if (SdlAudio.IsLost(device)) return;
            looked = Environment.TickCount64;
        }
        while (!quit.Wait(RestMilliseconds));
    }

    /// <summary>A voice that fails falls silent; the others go on.</summary>
    bool GoesOn(Line line)
    {
        try
        {
            return line.GoOn();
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
        foreach (var line in lines) line.Lose();
        lines.Clear();
        SDL_CloseAudioDevice(device);
    }
}
