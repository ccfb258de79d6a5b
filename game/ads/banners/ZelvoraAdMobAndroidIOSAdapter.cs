/*
 * Supplies AdMob's unit id, test request and log prefixes to NetworkBanner, which does the
 * showing, loading and polling.
 */
using Playhouse.Engine;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>AdMob's banner, with an id for each store.</summary>
public sealed class ZelvoraAdMobAndroidIOSAdapter() : NetworkBanner("admob", "mda")
{
    const string Line = "Admob android/ios banner:";

    public bool printDebugs, testAdMob;

    /// <summary>
    /// Null while printDebugs is off; the callers' ?. then skips the building of the text too.
    /// </summary>
    protected override Log? Debug => printDebugs ? Log : null;

    protected override (string General, string Events, string Placing) Prefix => (Line, Line, Line);

    /// <summary>
    /// A test request replaces the one with the age marks altogether, since Reload builds that only
    /// when this is null.
    /// </summary>
    protected override AdRequest? TestRequest => testAdMob ? new() { TestDevice = AdSettings.Current.TestDevice } : null;

    protected override string UnitId
    {
        get
        {
            var (all, ids) = (AdSettings.Current, AdSettings.Current.Banners);
            // iOS has a single id; elsewhere the build id picks one of four, each replaced by
            // OrStandard's choice where needed before the pick.
            if (IsIOS) return all.OrStandard(ids.adMobPublisherIdIOS);
            return StoreIds.Choose(GlobalVariables.Find()?.global_app_build_id ?? "", all.OrStandard(ids.adMobPublisherId),
                all.OrStandard(ids.adMobPublisherIdAmazon), all.OrStandard(ids.adMobPublisherIdSamsung), all.OrStandard(ids.adMobPublisherIdHuawei));
        }
    }

    public override void RemoveAd()
    {
        if (HasView) Debug?.Info(Line + " removing banner");
        base.RemoveAd();
    }
}
