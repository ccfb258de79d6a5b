using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;

namespace Playhouse.Engine.Platform;

/// <summary>A sentence for whoever started the program: on the console, and in a box of the system where nobody sees the console.</summary>
public static partial class Notice
{
    /// <summary>After so many milliseconds nobody is there to close the box, and the program ends.</summary>
    const int Patience = 60_000;

    /// <summary>Programs of Linux desktops that show a box.</summary>
    static readonly (string Program, string[] Arguments)[] boxes =
    [
        ("zenity", ["--info", "--no-markup", "--title", "{0}", "--text", "{1}"]),
        ("kdialog", ["--title", "{0}", "--msgbox", "{1}"]),
        ("xmessage", ["-center", "{1}"]),
    ];

    /// <summary>Tells it; after that the program can only end.</summary>
    /// <param name="withLibraries">What came with the program can be used; a damaged library would end it.</param>
    public static void Show(string title, string text, int exitCode, bool withLibraries = true)
    {
        Write(text);
        if (Console.IsErrorRedirected) ShowInBox(title, text, exitCode, withLibraries);
        Ending.SkipLastCalls();
    }

    /// <summary>On the console only.</summary>
    public static void Write(string line) => Try(() => Console.Error.WriteLine(line));

    static void ShowInBox(string title, string text, int exitCode, bool withLibraries)
    {
        if (OperatingSystem.IsLinux())
        {
            if (Array.Exists(boxes, box => ShowWith(box.Program, box.Arguments, title, text))) return;
            withLibraries &= NativeLibrary.TryLoad("libXrandr.so.2", out _); // without it SDL's own box ends the program
        }
        using var end = new Timer(_ => End(exitCode), null, Patience, Timeout.Infinite);
        Try(() => ShowBox(title, text, withLibraries));
    }

    static unsafe void ShowBox(string title, string text, bool withLibraries)
    {
        const uint information = 0x40, inFront = 0x10000;
        if (OperatingSystem.IsWindows()) MessageBoxW(0, text, title, information | inFront);
        else if (withLibraries) SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, text, null);
    }

    /// <summary>False when there is no such program.</summary>
    static bool ShowWith(string program, string[] arguments, string title, string text)
    {
        try
        {
            using var box = Process.Start(program, arguments.Select(argument => string.Format(argument, title, text)));
            if (!box.WaitForExit(Patience)) box.Kill();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    static void End(int exitCode)
    {
        Ending.SkipLastCalls();
        Environment.Exit(exitCode);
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
