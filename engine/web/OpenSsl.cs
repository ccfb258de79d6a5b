using System.Runtime.InteropServices;

namespace Playhouse.Engine.Web;

/// <summary>On Linux .NET leaves secure connections to the system's OpenSSL, and ends the program at the first one when there is none.</summary>
static class OpenSsl
{
    static readonly Lazy<bool> isThere = new(static () => !OperatingSystem.IsLinux()
        || Array.Exists(["3", "1.1", "1.0.2", "1.0.0", "10"], static version => NativeLibrary.TryLoad("libssl.so." + version, out _)));

    public static bool IsThere => isThere.Value;
}
