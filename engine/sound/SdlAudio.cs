using static SDL.SDL3;

namespace Playhouse.Engine.Sound;

/// <summary>The system's sound, which speakers and microphones open from threads of their own.</summary>
static class SdlAudio
{
    static readonly Lock starting = new();

    public static bool Start()
    {
        lock (starting) return SDL_InitSubSystem(SDL.SDL_InitFlags.SDL_INIT_AUDIO);
    }

    public static void Stop()
    {
        lock (starting) SDL_QuitSubSystem(SDL.SDL_InitFlags.SDL_INIT_AUDIO);
    }
}
