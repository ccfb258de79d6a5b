/*
 * Gives NetworkBanner the ids and log prefixes of AdX and adds a reload to RefreshAd; the other
 * overrides only log around the base methods.
 */
using Playhouse.Engine;

namespace Playhouse.Game.Ads;

/// <summary>AdX's banner: every refresh is a new request.</summary>
public sealed class ZelvoraAdxAdapter() : NetworkBanner("adx", "xda")
{
    const string Line = "Adx android/ios banner:";

    public bool printDebug, testAdx;

    protected override Log? Debug => printDebug ? Log : null;

    protected override (string General, string Events, string Placing) Prefix => (Line, "Adx banner:", "AdX android/ios banner:");

    /// <summary>
    /// In a test this request goes out in place of the one with the age marks.
    /// </summary>
    protected override AdRequest? TestRequest => testAdx ? new() { Extras = { ["color_bg"] = "FF0000" } } : null;

    protected override string UnitId
    {
        get
        {
            var all = AdSettings.Current;
            // A test changes the unit id as well as the request, and does so on both platforms.
            return testAdx ? all.TestId : all.OrStandard(IsIOS ? all.Banners.adxPublisherIdIOS : all.Banners.adxPublisherId);
        }
    }

    public override void ShowAd()
    {
        // Logged before the base call, which may create the view and so change HasView.
        Debug?.Info($"{Line} {(HasView ? "showing ad" : "create banner")} (orientation = {AdScreen.Orientation})");
        base.ShowAd();
    }

    public override void RemoveAd()
    {
        Debug?.Info(Line + " removing ad ");
        base.RemoveAd();
    }

    public override void RefreshAd()
    {
        // Does nothing without a view; the base method then creates one, and creating it loads it,
        // so one request is sent either way.
        Reload();
        base.RefreshAd();
    }

    protected override void createBanner()
    {
        base.createBanner();
        // The base method leaves no view when the network is unavailable, and HasView tells the
        // two outcomes apart.
        Debug?.Info(HasView ? $"{Line} Banner definition - 0 {placement}" : Line + " returning");
    }
}
