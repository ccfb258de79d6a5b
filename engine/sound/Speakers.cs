using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// Gives each voice a <see cref="Line"/> to the system's speakers, and looks after them. The system moves the sound when devices come and go;
/// without any, this thread asks again now and then. It alone asks SDL for a device: that can block for good while the system changes over to
/// another one, and then only the sound stops, not the game.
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
    readonly AutoResetEvent wake = new(false);
    readonly List<Line> lines = [];
    SDL_AudioDeviceID device;

    public Speakers(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new(Work) { Name = "Speakers", IsBackground = true };
        thread.Start();
    }

    public bool IsOpen { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    /// <summary>There is something new to be heard.</summary>
    public void Wake() => wake.Set();

    public void Dispose()
    {
        quit.Set();
        wake.Set();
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
        while (!quit.IsSet)
        {
            Begin();
            for (var i = lines.Count - 1; i >= 0; i--)
            {
                if (GoesOn(lines[i])) continue;
                lines[i].End();
                lines.RemoveAt(i);
            }
            if (gain != mixer.Gain) SDL_SetAudioDeviceGain(device, gain = mixer.Gain);
            if (Environment.TickCount64 - looked > LookSeconds * 1000)
            {
                if (SdlAudio.IsLost(device)) return;
                looked = Environment.TickCount64;
            }
            wake.WaitOne(RestMilliseconds);
        }
    }

    void Begin()
    {
        foreach (ref readonly var place in mixer.Voices)
            if (Volatile.Read(in place) is { MaySound: true, IsDone: false, Line: null } voice) lines.Add(voice.Line = new(voice, device));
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
        IsOpen = false;
        foreach (var line in lines) line.Lose();
        lines.Clear();
        SDL_CloseAudioDevice(device);
    }
}
