using System.Runtime.InteropServices;
using SDL;

namespace Playhouse.Engine.Platform;

/// <summary>
/// Xlib ends the program when it is asked about a window that has just gone, as happens while full screen ends. No such error is worth that:
/// the first is told on the console, and the game goes on.
/// </summary>
static unsafe partial class XErrors
{
    static int count;

    public static void Ignore()
    {
        if (SDL3.SDL_GetCurrentVideoDriver() == "x11") XSetErrorHandler(&GoOn);
    }

    [UnmanagedCallersOnly]
    static int GoOn(nint display, XError* error)
    {
        try
        {
            if (Interlocked.Increment(ref count) == 1) Console.Error.WriteLine($"warning: X error {error->Code} in request {error->Request}.{error->Part}");
        }
        catch (Exception) { } // the console may be gone
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged<nint, XError*, int> handler);

    [StructLayout(LayoutKind.Sequential)]
    readonly struct XError
    {
        readonly int type;
        readonly nint display;
        readonly nuint resource, serial;
        public readonly byte Code, Request, Part;
    }
}
