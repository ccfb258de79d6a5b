using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>The system's sound, which speakers and microphones open from threads of their own.</summary>
static unsafe class SdlAudio
{
    const int SwitchMilliseconds = 300;

    static readonly Lock starting = new();
    static int users;
    static volatile bool isLost;

    public static bool Start()
    {
        lock (starting)
        {
            if (isLost || PulseMicrophone.ServerHasNoDevice() || !SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return false;
            users++;
            return true;
        }
    }

    /// <param name="atOnce">The program ends. Else the main thread does it after all that SDL still wants to tell it about lost devices.</param>
    public static void Stop(bool atOnce)
    {
        if (atOnce) End();
        else SDL_RunOnMainThread(&End, 0, wait_complete: false);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void End(nint nothing) => End();

    static void End()
    {
        lock (starting)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            if (--users == 0) isLost = false;
        }
    }

    /// <summary>
    /// The sound server has ended, perhaps to begin anew. SDL finds the new one only after everybody has let go of the old one, so whoever
    /// sees this stops, and starts again.
    /// </summary>
    /// <param name="speaker">What the caller plays into, if anything: a microphone may be unplugged without another in its place.</param>
    public static bool IsLost(SDL_AudioStream* speaker)
    {
        if (isLost || HasDevice(speaker)) return isLost;
        Thread.Sleep(SwitchMilliseconds); // when a device was unplugged, the system leads its stream to another
        return isLost |= !HasDevice(speaker);
    }

    /// <summary>A device that has gone is listed no longer, and plays into nowhere.</summary>
    static bool HasDevice(SDL_AudioStream* stream)
    {
        using var speakers = SDL_GetAudioPlaybackDevices();
        using var microphones = SDL_GetAudioRecordingDevices();
        var name = stream == null ? null : SDL_GetAudioDeviceName(SDL_GetAudioStreamDevice(stream));
        return IsIn(speakers, name) || IsIn(microphones, name);
    }

    static bool IsIn(SDLArray<SDL_AudioDeviceID>? devices, string? name)
    {
        for (var i = 0; i < devices?.Count; i++)
            if (name == null || SDL_GetAudioDeviceName(devices[i]) == name) return true;
        return false;
    }
}
