using System.Runtime.InteropServices;
using SDL;

namespace Playhouse.Engine.Platform;

/// <summary>A sentence for whoever started the program: on the console, and in a box of the system where nobody sees the console.</summary>
public static partial class Notice
{
    /// <summary>After so many milliseconds nobody is there to close the box, and the program ends.</summary>
    const int Patience = 60_000;

    public static void Show(string title, string text, int exitCode)
    {
        Try(() => Console.Error.WriteLine(text));
        if (!Console.IsErrorRedirected) return;
        using var end = new Timer(_ => Environment.Exit(exitCode), null, Patience, Timeout.Infinite);
        Try(() => ShowBox(title, text));
    }

    /// <summary>Windows has a box of its own: SDL may be the very thing that is missing.</summary>
    static unsafe void ShowBox(string title, string text)
    {
        const uint information = 0x40, inFront = 0x10000;
        if (OperatingSystem.IsWindows()) MessageBoxW(0, text, title, information | inFront);
        else SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null);
    }

    [LibraryImport("user32.dll", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);

    /// <summary>Where there is neither a console nor a box, the exit code must do.</summary>
    static void Try(Action show)
    {
        try
        {
            show();
        }
        catch (Exception) { }
    }
}
