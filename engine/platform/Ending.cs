using System.Runtime.InteropServices;

namespace Playhouse.Engine.Platform;

/// <summary>
/// A program that ends runs the last calls of its libraries, which take down what threads of ours, of the driver and of the runtime still use:
/// it may then crash after all is done. On Linux the last call that was asked for comes first, so ours leaves out all others.
/// </summary>
static unsafe partial class Ending
{
    public static void SkipLastCalls()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var system) && NativeLibrary.TryGetExport(system, "_exit", out var end))
            on_exit(end, 0);
    }

    [LibraryImport("libc.so.6")]
    private static partial int on_exit(nint call, nint argument);
}
