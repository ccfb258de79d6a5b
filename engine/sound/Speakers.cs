using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// Mixes on a thread of its own, just ahead of what the system's speaker takes, so that a late picture never crackles and a
/// tap sounds at once. The system moves the sound when devices come and go; without any, this thread asks again now and then.
/// </summary>
sealed unsafe class Speakers : IDisposable
{
    const int FramesAtOnce = 256, FrameBytes = 2 * sizeof(float);

    /// <summary>Frames that the system takes at once; the rest of the delay is what we keep ready for it.</summary>
    const int DeviceFrames = 512, MostAhead = 4096;

    const int FirstRetrySeconds = 1, LastRetrySeconds = 30, LookSeconds = 1;

    readonly Mixer mixer;
    readonly Thread thread;
    readonly ManualResetEventSlim quit = new();

    public Speakers(Mixer mixer)
    {
        this.mixer = mixer;
        thread = new(Work) { Name = "Speakers", IsBackground = true, Priority = ThreadPriority.Highest };
        thread.Start();
    }

    /// <summary>This thread mixes. Otherwise updates do, for the game's own ears.</summary>
    public bool IsOpen { get => Volatile.Read(ref field); private set => Volatile.Write(ref field, value); }

    public void Dispose()
    {
        quit.Set();
        thread.Join(TimeSpan.FromSeconds(1));
    }

    void Work()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DEVICE_SAMPLE_FRAMES, DeviceFrames.ToString());
        var pause = FirstRetrySeconds;
        do
        {
            pause = Math.Min(LastRetrySeconds, pause * 2);
            if (!SdlAudio.Start()) continue;
            var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = Mixer.Frequency };
            var stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, null, 0);
            if (stream != null)
            {
                SDL_ResumeAudioStreamDevice(stream);
                IsOpen = true;
                Feed(stream);
                pause = FirstRetrySeconds;
                IsOpen = false;
                SDL_DestroyAudioStream(stream);
            }
            SdlAudio.Stop(atOnce: quit.IsSet);
        }
        while (!quit.Wait(TimeSpan.FromSeconds(pause)));
    }

    void Feed(SDL_AudioStream* stream)
    {
        var frames = GC.AllocateArray<float>(FramesAtOnce * 2, pinned: true);
        var ahead = DeviceFrames + FramesAtOnce;
        var started = false;
        var looked = Environment.TickCount64;
        while (!quit.IsSet)
        {
            if (Environment.TickCount64 - looked > LookSeconds * 1000)
            {
                if (SdlAudio.IsLost(stream)) return;
                looked = Environment.TickCount64;
            }
            var waiting = SDL_GetAudioStreamQueued(stream) / FrameBytes;
            if (waiting >= ahead)
            {
                started = true;
                Thread.Sleep(1);
                continue;
            }
            if (waiting == 0 && started)
            {
                // Too late: this machine needs more in hand.
                ahead = Math.Min(MostAhead, ahead + FramesAtOnce);
                started = false;
            }
            mixer.Mix(frames);
            fixed (float* data = frames)
                if (!SDL_PutAudioStreamData(stream, (nint)data, frames.Length * sizeof(float))) return;
        }
    }
}
