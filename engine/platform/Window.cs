using SDL;
using Silk.NET.OpenGL;
using static SDL.SDL3;

namespace Playhouse.Engine.Platform;

public delegate void SystemEvent(in SDL_Event happened);

/// <summary>The program's one window with its OpenGL context; offscreen it draws on machines without a screen.</summary>
public sealed unsafe class Window : IDisposable
{
    const int SmallestSide = 200;

    /// <summary>The most of the desktop that a window takes: its frame and the task bar need room, too.</summary>
    const float MostOfDesktop = 0.85f;

    readonly SDL_Window* window;
    readonly SDL_GLContextState* context;
    readonly int usualWidth, usualHeight;
    static bool isPrepared;

    Window(string title, int width, int height, SDL_WindowFlags flags)
    {
        Prepare();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_FLAGS, (int)SDL_GLContextFlag.SDL_GL_CONTEXT_FORWARD_COMPATIBLE_FLAG);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DOUBLEBUFFER, 1);
        (usualWidth, usualHeight) = (width, height);
        // As large as the screen to begin with: systems without a window manager know no full screen.
        SDL_Rect screen;
        if ((flags & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0 && SDL_GetDisplayBounds(SDL_GetPrimaryDisplay(), &screen))
            (width, height) = (screen.w, screen.h);
        else if ((flags & SDL_WindowFlags.SDL_WINDOW_RESIZABLE) != 0) (width, height) = Roomy(SDL_GetPrimaryDisplay());
        window = SDL_CreateWindow(title, width, height, flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
        if (window == null) throw UnsuitableComputerException.NoOpenGL();
        context = SDL_GL_CreateContext(window);
        if (context == null)
        {
            var error = UnsuitableComputerException.OldOpenGL();
            SDL_DestroyWindow(window); // it would cover the sentence
            throw error;
        }
        SDL_SetWindowMinimumSize(window, SmallestSide, SmallestSide);
        SDL_GL_SetSwapInterval(1);
        Measure();
    }

    /// <summary>Every event of the system, in the order in which they came. Whoever wants some subscribes.</summary>
    public event SystemEvent? Happened;

    /// <summary>The size in pixels changed.</summary>
    public event Action<int, int>? Resized;

    /// <summary>The window may have lost what was drawn to it.</summary>
    public event Action? Exposed;

    /// <summary>Width in pixels.</summary>
    public int Width { get; private set; }

    /// <summary>Height in pixels.</summary>
    public int Height { get; private set; }

    /// <summary>Pixels an inch, as the desktop's scale tells.</summary>
    public float Dpi => Device.Screen.UsualDpi * SDL_GetWindowDisplayScale(window);

    /// <summary>Wayland tells only that nothing of the window is seen.</summary>
    public bool Minimised => (SDL_GetWindowFlags(window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) != 0;

    public bool HasFocus => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) != 0;

    /// <summary>The player closed the window.</summary>
    public bool CloseRequested { get; private set; }

    /// <summary>Fills the desktop without changing the screen's mode.</summary>
    public bool FullScreen
    {
        get => (SDL_GetWindowFlags(window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set
        {
            SDL_SetWindowFullscreen(window, value);
            if (value) return;
            var (width, height) = Roomy(SDL_GetDisplayForWindow(window));
            SDL_SetWindowSize(window, width, height);
            SDL_SetWindowPosition(window, (int)SDL_WINDOWPOS_CENTERED, (int)SDL_WINDOWPOS_CENTERED); // Windows would leave the title bar above the screen
        }
    }

    public SDL_Window* Handle => window;

    public static Window Open(string title, int width, int height, bool fullScreen = false) =>
        new(title, width, height, SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | (fullScreen ? SDL_WindowFlags.SDL_WINDOW_FULLSCREEN : 0));

    /// <summary>A context to draw with where there is no screen. Pictures are taken from the run.</summary>
    public static Window Offscreen(int width = 540, int height = 960)
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        return new("", width, height, 0);
    }

    /// <summary>
    /// Does what only the main thread may do, and only while no other thread works: changes the environment and the locale, which sound
    /// libraries read at any time, and begins what all parts of SDL share.
    /// </summary>
    public static void Prepare()
    {
        if (!isPrepared)
        {
            // Mesa then draws beside the main thread, which saves several milliseconds a frame where there is no graphics card.
            if (!IsNewMesa()) SDL_setenv_unsafe("mesa_glthread", "true", 0);
            SDL_setenv_unsafe("MESA_DEBUG", "silent", 0);
            isPrepared = SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_EVENTS); // for good: sound may still need it when the window has gone
        }
        if (SDL_WasInit(SDL_InitFlags.SDL_INIT_VIDEO) != 0) return;
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) throw UnsuitableComputerException.NoVideo();
        XErrors.Ignore();
    }

    /// <summary>Gives every waiting event to its subscribers.</summary>
    public void Pump()
    {
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            switch (happened.Type)
            {
                case SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                    CloseRequested = true;
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                    Measure();
                    break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
                    Exposed?.Invoke();
                    break;
            }
            Happened?.Invoke(in happened);
        }
    }

    /// <summary>Waits, for a moment at most, until the system has given the window the size that it asked for.</summary>
    public void Settle() => SDL_SyncWindow(window);

    /// <summary>Shows what was drawn; waits for the screen where it can.</summary>
    public void Present() => SDL_GL_SwapWindow(window);

    public void Dispose()
    {
        SDL_GL_DestroyContext(context);
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    /// <summary>The OpenGL calls of the context that is current on this thread.</summary>
    internal static GL Functions() => GL.GetApi(static name => SDL_GL_GetProcAddress(name));

    /// <summary>It knows itself when that pays, and complains on the console of whoever decides for it. Its settings tell it apart.</summary>
    static bool IsNewMesa()
    {
        try
        {
            return OperatingSystem.IsLinux() && File.ReadAllText("/usr/share/drirc.d/00-mesa-defaults.conf").Contains("mesa_glthread_app_profile");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>The usual size, smaller where the desktop has no room for it: one that enlarges leaves fewer units.</summary>
    (int Width, int Height) Roomy(SDL_DisplayID display)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room)) return (usualWidth, usualHeight);
        var scale = Math.Max(1, SDL_GetDisplayContentScale(display)); // Windows and X11 count pixels
        var part = Math.Min(scale, MostOfDesktop * Math.Min((float)room.w / usualWidth, (float)room.h / usualHeight));
        return ((int)(usualWidth * part), (int)(usualHeight * part));
    }

    void Measure()
    {
        int width, height;
        if (!SDL_GetWindowSizeInPixels(window, &width, &height) || width <= 0 || height <= 0) return;
        if (width == Width && height == Height) return;
        (Width, Height) = (width, height);
        Resized?.Invoke(width, height);
    }
}
