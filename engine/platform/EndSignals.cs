using System.Runtime.InteropServices;

namespace Playhouse.Engine.Platform;

/// <summary>Log out, shut down, Ctrl+C: the game ends as when its window is closed, so that all is stored.</summary>
sealed class EndSignals : IDisposable
{
    /// <summary>After so many milliseconds the system may end the program itself.</summary>
    const int Patience = 60_000;

    readonly PosixSignalRegistration[] listeners;
    volatile bool came;

    public EndSignals() => listeners = Array.ConvertAll(
        [PosixSignal.SIGINT, PosixSignal.SIGTERM, PosixSignal.SIGHUP, PosixSignal.SIGQUIT], kind => PosixSignalRegistration.Create(kind, Take));

    public bool Came => came;

    public void Dispose() => Array.ForEach(listeners, static listener => listener.Dispose());

    /// <summary>Called beside the game. As soon as it returns the signal has its usual effect.</summary>
    void Take(PosixSignalContext signal)
    {
        came = true;
        Thread.Sleep(Patience);
    }
}
