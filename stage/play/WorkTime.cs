using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Playhouse.Stage.Play;

/// <summary>
/// Milliseconds that the calling thread really worked, so that a busy machine spoils no figure. Where the system doesn't tell, the clock on the wall.
/// </summary>
static unsafe partial class WorkTime
{
    const int ThreadClock = 3;

    public static double Now
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() * 1000.0 / Stopwatch.Frequency;
            var time = stackalloc nint[2]; // seconds, then nanoseconds
            return Read(ThreadClock, time) == 0 ? time[0] * 1000.0 + time[1] / 1e6 : 0;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, nint* time);
}
