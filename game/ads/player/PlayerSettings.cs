namespace Playhouse.Game.Ads;

/// <summary>What the player of advertisement breaks may show, and its ids at the networks.</summary>
public sealed partial class PlayerSettings
{
    /// <summary>The order of networks until the server has sent one.</summary>
    public string[] adOrder = ["admobinterstitial", "adxinterstitial", "zelvorainterstitial"];

    /// <summary>Seconds from which a timed request draws its wait; the upper bound is left out.</summary>
    public int videoTimedMinWait = 200, videoTimedMaxWait = 500;

    public bool ZelvoraInterstitialActive = true, ZelvoraNoConnectionActive;
    public bool AdmobActive = true, AdmobIncentiveActive, AdmobIncentiveActiveIOS;
    public bool AdxActive = true, AdxActive1 = true, AdxActive2 = true, AdxActive3 = true;
    public bool WindowsInterstitalActive = true;

    /// <summary>The server is asked for the order at every break.</summary>
    public bool getPrioList = true;

    public string adMobPublisherId = "", adMobPublisherIdAmazon = "", adMobPublisherIdSamsung = "", adMobPublisherIdHuawei = "";
    public string adMobIncentivePublisherId = "";
    public string adxPublisherId = "", adxPublisherId1 = "", adxPublisherId2 = "", adxPublisherId3 = "";

    /// <summary>Ids of the first AdX slot for three groups of languages.</summary>
    public string firstWorldCode = "", secondWorldCode = "", thirdWorldCode = "";

    /// <summary>A machine with no more processors or megabytes than this is weak.</summary>
    public int StopProcessorLimit = 2, StopMemoryLimit = 1024;

    public bool ZelvoraInterstitialExcludeWithBadDevice, AdxExcludeWithBadDevice, AdmobIncentiveExcludeWithBadDevices;
    public string AdmobCodeForBadDeviceAndroid = "";

    public bool debugMessages;

    /// <summary>Every order that the server sends counts as not received.</summary>
    public bool testMode;

    public bool testAdx;

    /// <summary>These settings for one player, which changes them as it learns about server and machine; empty ids are filled in.</summary>
    public PlayerSettings ForPlayer(AdSettings all)
    {
        var own = (PlayerSettings)MemberwiseClone();
        own.adMobPublisherId = all.OrStandard(adMobPublisherId);
        own.adxPublisherId = testAdx ? all.TestId : all.OrStandard(adxPublisherId);
        own.FillOtherEditions(all);
        return own;
    }
}
