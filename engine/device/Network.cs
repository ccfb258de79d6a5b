using System.Net.NetworkInformation;

namespace Playhouse.Engine.Device;

/// <summary>Whether the machine is connected. Asking costs nothing: the system is asked beside the game, at most once a second.</summary>
public sealed class Network(Time time)
{
    const float Fresh = 1; // seconds

    volatile bool connected = true;
    float nextLook;

    public bool IsOnline
    {
        get
        {
            if (!time.IsByHand && time.RealNow >= nextLook)
            {
                nextLook = time.RealNow + Fresh;
                ThreadPool.UnsafeQueueUserWorkItem(static me => me.Look(), this, preferLocal: false);
            }
            return connected;
        }
        set => connected = value;
    }

    void Look()
    {
        try
        {
            connected = NetworkInterface.GetIsNetworkAvailable();
        }
        catch (NetworkInformationException) { } // not known: as before
    }
}
