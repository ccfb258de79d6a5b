/*
 * Joins the walk of a break to a platform layer that is reached only through events. Once
 * InterstitialWindowsReady is true, the walk may start WindowsInterstitial, which raises the show
 * event; the layer then reports the end through InterstitialStatusResult or
 * InterstitialErrorReceived.
 */
namespace Playhouse.Game.Ads;

/// <summary>The interstitial of the Windows edition. A layer of that platform listens to the events and shows it; without one it is never ready.</summary>
public sealed partial class AdPlayer
{
    const string WindowsLog = "VAD*Windows***********************************";

    public bool InterstitialWindowsReady;

    public delegate void ShowWindowsInterstitial(AdPlayer sender);
    public delegate void RequestWindowsInterstitial(AdPlayer sender);
    public delegate void CloseWindowsInterstitial(AdPlayer sender);

    public event ShowWindowsInterstitial? ShowWindowsInterstitialEvent;
    public event RequestWindowsInterstitial? RequestWindowsInterstitialEvent;
    public event CloseWindowsInterstitial? CloseWindowsInterstitialEvent;

    public void InterstitialStatusResult(string status)
    {
        Debug?.Info($"{WindowsLog}InterstitialStatus: {status}");
        CloseWindowsInterstitialEvent?.Invoke(this);
        Closed(null);
    }

    public void InterstitialErrorReceived(string error)
    {
        Debug?.Info($"{WindowsLog}InterstitialErrorReceived: {error}");
        Closed(null);
    }

    bool IsWindowsReady()
    {
        if (!incentive && Settings.WindowsInterstitalActive && InterstitialWindowsReady) return true;
        Debug?.Info("VAD*adOrder[actualAd]: NOT FOUND");
        return false;
    }

    /// <summary>
    /// State and complete are set before the event is raised, as a listener may report the end
    /// within the call and internalShowAd runs complete only in a network state. No INetworkAd
    /// stands behind this one, so runningAd is null and both reports pass null to Closed.
    /// </summary>
    void WindowsInterstitial()
    {
        (state, runningAd, complete) = (BreakState.Network, null, CompleteWindowsInterstitial);
        Debug?.Info(WindowsLog + " started");
        if (ShowWindowsInterstitialEvent == null) return;
        blockCanvas();
        ShowWindowsInterstitialEvent(this);
    }

    void CompleteWindowsInterstitial()
    {
        resumeCanvas();
        // Cleared before the request, so that a listener with the next one at hand can set it
        // again within the call.
        InterstitialWindowsReady = false;
        RequestWindowsInterstitialEvent?.Invoke(this);
        Debug?.Info(WindowsLog + " adseen");
        CountAsSeen("windows");
    }
}
