/*
 * Draws the developer's buttons when showTestGUIButtons is on; they change the fields that the
 * manager's Update and Result read in their next run.
 */
namespace Playhouse.Game.Ads;

/// <summary>Buttons with which a developer tries the banners.</summary>
public sealed partial class ZelvoraAdsManager
{
    const int ButtonDepth = -1_100_000;

    public bool showTestGUIButtons;

    /// <summary>Behaves as if there were no network.</summary>
    public bool testNoNetwork;

    protected override void DrawGui()
    {
        if (!showTestGUIButtons) return;
        Gui.Depth = ButtonDepth;
        if (Gui.Button(new(250, 261, 90, 60), testNoNetwork ? "Network ON" : "Network OFF")) testNoNetwork = !testNoNetwork;
        DrawSwitch(661, "Admob", ref activateAdmob);
        DrawSwitch(861, "Adx", ref activateAdx);
    }

    void DrawSwitch(float top, string network, ref bool isOn)
    {
        var on = Gui.Button(new(350, top, 150, 60), "Activate " + network.ToUpperInvariant());
        // Both buttons are called before either result is tested, because the call also draws the
        // button.
        var off = Gui.Button(new(350, top + 60, 150, 60), "DEACTIVATE " + network.ToUpperInvariant());
        if (!on && !off) return;
        // This has to precede the change of isOn: removeAllAds skips a network that is switched
        // off, so its banner would stay on the screen.
        removeAllAds("all");
        isOn = on;
        Log.Info(network + (on ? " activated" : " DEactivated"));
    }
}
