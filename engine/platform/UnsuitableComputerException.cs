using System.Runtime.InteropServices;
using SDL;

namespace Playhouse.Engine.Platform;

/// <summary>This computer lacks what every game needs. The message tells its owner what is missing and what to do.</summary>
public sealed class UnsuitableComputerException : Exception
{
    const string ForDebian = "On Debian or Ubuntu this command installs it: sudo apt install libgl1 libegl1";

    UnsuitableComputerException(string advice, string? cause = null) : base(advice) => Cause = cause ?? SDL3.SDL_GetError() ?? "";

    /// <summary>What the system said.</summary>
    public string Cause { get; }

    internal static UnsuitableComputerException NoVideo() => HasDesktop && !(Has("libX11.so.6") && Has("libXext.so.6")) ? NoOpenGL()
        : new("No screen was found.\nStart the game on the desktop of a computer, not from afar.");

    internal static UnsuitableComputerException NoOpenGL() => new("The software that draws the game (OpenGL) is missing.\n"
        + (OperatingSystem.IsLinux() ? ForDebian : "Install the newest driver of the graphics card."));

    internal static UnsuitableComputerException OldOpenGL() =>
        new("The game needs OpenGL 3.3, and this computer's is older.\nInstall the newest driver of the graphics card.");

    /// <param name="cause">What the driver says of a shader.</param>
    internal static UnsuitableComputerException BadDriver(string cause) =>
        new("The driver of the graphics card cannot draw the game.\nInstall the newest one.", cause);

    /// <summary>A library that lies beside the program does not load: it asks the system for more than that has.</summary>
    public static UnsuitableComputerException OldSystem(DllNotFoundException missing) => new("This computer's system is too old for the game.\n"
        + (OperatingSystem.IsLinux() ? "Debian 12, Ubuntu 22.04, Fedora 35 and all newer ones play it." : "Update it, then try again."), missing.Message);

    static bool HasDesktop => OperatingSystem.IsLinux()
        && (Environment.GetEnvironmentVariable("DISPLAY") ?? Environment.GetEnvironmentVariable("WAYLAND_DISPLAY")) is { Length: > 0 };

    static bool Has(string library) => NativeLibrary.TryLoad(library, out _);
}
