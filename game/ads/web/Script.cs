/*
 * Lists the server scripts and folders and turns each into an address for a platform. An entry
 * holds only paths; For puts the platform's prefix before the right one and lets Servers.Current
 * add the host. Address does this anew at each reading, with the platform of the current run.
 */
using Playhouse.Engine;
using Playhouse.Engine.Device;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>A script or folder of the advertising servers: its path on the host of each edition.</summary>
public sealed record Script(string Android, string IOS, string Windows)
{
    /// <summary>
    /// Each begins and ends with a slash, so the paths below must not start with one.
    /// </summary>
    const string OnAndroid = "/android/ad/", OnIOS = "/games/ad/", OnWindows = "/games/wp/ad/";

    public static readonly Script myPreADUrl = new("pread/pread.pl", "pread/pread_plinx.pl", "pread/pread.pl");
    public static readonly Script myPostADUrl = new("postad/postad.pl");
    public static readonly Script PreAdTap = new("pread/redirect.pl");
    public static readonly Script AdPriorityURL =
        new("videoad/videoad_plinx_android.pl", "videoad/videoad_plinx_iphone.pl", "videoad/videoad_plinx_wp.pl");
    public static readonly Script adPlayedLogURL = new("videoad/adnw_plinx.pl");
    public static readonly Script myInterstitialUrl = new("interstitial/interstitial_plinx.pl", "interstitial/interstitial.pl");
    public static readonly Script InterstitialTap = new("interstitial/interstitial_redirect_plinx.pl", "interstitial/interstitial_redirect.pl");
    public static readonly Script myBannerUrl = new("houseads/houseads.pl");
    public static readonly Script AppList = new("appspot/appspot_list.pl"), AppIcons = new("appspot/"), AppTap = new("appspot/redirect.pl");
    public static readonly Script ShopList = new("shopspot/shopspot_list.pl"), ShopIcons = new("shopspot/"), ShopTap = new("shopspot/redirect.pl");

    /// <summary>
    /// The second path serves both iOS and Windows, whose prefixes still differ.
    /// </summary>
    Script(string android, string others) : this(android, others, others) { }

    Script(string everywhere) : this(everywhere, everywhere) { }

    /// <summary>The address for the edition that is running; "" without a host.</summary>
    public string Address => For(Run.Current.Device.Platform);

    /// <summary>
    /// Platforms not named here get the Android path. PreAdTap on iOS gives
    /// /games/ad/pread/redirect.pl.
    /// </summary>
    public string For(Platform edition) => Servers.Current.Address(edition, edition switch
    {
        Platform.IOS => OnIOS + IOS,
        Platform.WindowsPhone => OnWindows + Windows,
        _ => OnAndroid + Android,
    });
}
