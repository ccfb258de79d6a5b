using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>
/// The system's sound, which speakers and microphones open from threads of their own. SDL ends the program when a PulseAudio server has no
/// device, for then it copies a name that is null; so the server is asked first. When its last device goes while the game plays, SDL's own
/// listener is told at the same moment as ours would be, and nothing can hold it back. Servers as systems set them up are never without a
/// device: they put a silent one in its place (module-always-sink).
/// </summary>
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
            if (isLost || PulseMicrophone.ServerHasNoDevice() || !Open()) return false;
            users++;
            return true;
        }
    }

    /// <summary>
    /// With PulseAudio, SDL looks out for new devices on a thread of the lowest priority, which takes the lock that the sound needs whenever
    /// a piece is wanted. On a busy machine all would wait for it. With this hint it keeps the usual priority, and then gets a high one
    /// where the system grants that.
    /// </summary>
    static bool Open()
    {
        const int high = -15;
        if (OperatingSystem.IsLinux()) SDL_SetHint(SDL_HINT_THREAD_PRIORITY_POLICY, "rr");
        bool opens = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_ResetHint(SDL_HINT_THREAD_PRIORITY_POLICY);
        if (!opens || !OperatingSystem.IsLinux() || SDL_GetCurrentAudioDriver() != "pulseaudio") return opens;
        foreach (var task in Directory.GetDirectories("/proc/self/task"))
        {
            try
            {
                var isItsOwn = File.ReadAllText(task + "/comm").StartsWith("Pulse", StringComparison.Ordinal);
                if (isItsOwn) SDL_SetLinuxThreadPriority(long.Parse(Path.GetFileName(task)), high);
            }
            catch (IOException)
            {
                // the thread has ended meanwhile
            }
        }
        return true;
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
    /// <param name="hasDevice">Whether the caller still finds what it needs.</param>
    public static bool IsLost(Func<bool> hasDevice)
    {
        if (isLost || hasDevice()) return isLost;
        Thread.Sleep(SwitchMilliseconds); // when a device was unplugged, the system leads its stream to another
        if (!hasDevice()) isLost = true;
        return isLost;
    }

    /// <summary>
    /// There is nothing to play on. Perhaps the sound server was only late, and SDL took another driver; it chooses anew after everybody has
    /// let go.
    /// </summary>
    public static void GiveUp() => isLost = true;
}
