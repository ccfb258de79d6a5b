using System.Runtime.InteropServices;
using SDL;

namespace Playhouse.Engine.Platform;

/// <summary>Xlib ends the program when it is asked about a window that has just gone, as happens while full screen ends. No such error is worth that.</summary>
static unsafe partial class XErrors
{
    public static void Ignore()
    {
        if (SDL3.SDL_GetCurrentVideoDriver() == "x11") XSetErrorHandler(&GoOn);
    }

    [UnmanagedCallersOnly]
    static int GoOn(nint display, nint error) => 0;

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged<nint, nint, int> handler);
}
