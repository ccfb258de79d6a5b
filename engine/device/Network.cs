using System.Net.NetworkInformation;

namespace Playhouse.Engine.Device;

/// <summary>Whether the machine is connected, as of the last second. The system is asked beside the game, which waits a moment for it, not longer.</summary>
public sealed class Network
{
    const float Fresh = 1; // seconds

    readonly Time time;
    readonly Func<bool> ask;
    volatile bool connected = true;
    Task look = Task.CompletedTask;
    float nextLook;
    bool isLost;

    /// <summary>For how long a question may hold up the game.</summary>
    internal TimeSpan Patience { get; init; } = TimeSpan.FromMilliseconds(4);

    /// <param name="ask">Asks the system.</param>
    public Network(Time time, Func<bool> ask)
    {
        (this.time, this.ask) = (time, ask);
        if (!time.IsByHand) look = Task.Run(Look); // the first takes long
    }

    public bool IsOnline
    {
        get
        {
            if (isLost) return false;
            if (time.IsByHand || time.RealNow < nextLook) return connected;
            if (look.IsCompleted) (look, nextLook) = (Task.Run(Look), time.RealNow + Fresh);
            look.Wait(Patience);
            return connected;
        }
        set => connected = value;
    }

    /// <summary>Counts as offline for the rest of the run: this computer cannot reach any server.</summary>
    /// <returns>False when that was known already.</returns>
    internal bool GiveUp() => !Interlocked.Exchange(ref isLost, true);

    void Look()
    {
        try
        {
            connected = ask();
        }
        catch (NetworkInformationException) { } // not known: as before
    }
}
