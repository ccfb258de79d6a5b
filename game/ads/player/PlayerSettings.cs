namespace Playhouse.Game.Ads;

/// <summary>What the player of advertisement breaks may show, and its ids at the networks.</summary>
public sealed class PlayerSettings
{
    /// <summary>The order of networks until the server has sent one; for each edition.</summary>
    public string[] adOrder = ["admobinterstitial", "adxinterstitial", "zelvorainterstitial"], adOrderIOS = [], adOrderWSA = [];

    /// <summary>Seconds from which a timed request draws its wait; the upper bound is left out.</summary>
    public int videoTimedMinWait = 200, videoTimedMaxWait = 500;

    public bool ZelvoraInterstitialActive = true, ZelvoraNoConnectionActive;
    public bool AdmobActive = true, AdmobActiveIOS = true, AdmobIncentiveActive, AdmobIncentiveActiveIOS;
    public bool AdxActive = true, AdxActive1 = true, AdxActive2 = true, AdxActive3 = true;
    public bool WindowsInterstitalActive = true, VungleActive, VungleActiveWindows = true;

    /// <summary>The server is asked for the order at every break.</summary>
    public bool getPrioList = true;

    public string adMobPublisherId = "", adMobPublisherIdAmazon = "", adMobPublisherIdSamsung = "", adMobPublisherIdHuawei = "";
    public string adMobPublisherIdIOSiPhone = "", adMobPublisherIdIOSiPad = "", adMobPublisherIdWindowsPhone = "";
    public string adMobIncentivePublisherId = "", adMobIncentivePublisherIdIOS = "";
    public string adxPublisherId = "", adxPublisherId1 = "", adxPublisherId2 = "", adxPublisherId3 = "";
    public string adxPublisherIdIOS = "", adxPublisherIdIOS1 = "", adxPublisherIdIOS2 = "", adxPublisherIdIOS3 = "";
    public string VungleIdWindows = "", WindowsStoreApplicationId = "", WindowsStoreVideoUnitId = "";
    public string WindowsPhoneApplicationId = "", WindowsPhoneVideoUnitId = "";

    /// <summary>Ids of the first AdX slot for three groups of languages.</summary>
    public string firstWorldCode = "", secondWorldCode = "", thirdWorldCode = "";

    /// <summary>A machine with no more processors or megabytes than this is weak.</summary>
    public int StopProcessorLimit = 2, StopMemoryLimit = 1024;

    public bool ZelvoraInterstitialExcludeWithBadDevice, AdxExcludeWithBadDevice, AdmobIncentiveExcludeWithBadDevices;
    public string AdmobCodeForBadDeviceAndroid = "", AdmobCodeForBadDeviceIOS = "";

    public bool debugMessages;

    /// <summary>Every order that the server sends counts as not received.</summary>
    public bool testMode;

    public bool testAdx;

    /// <summary>These settings for one player, which changes them as it learns about server and machine; empty ids are filled in.</summary>
    public PlayerSettings ForPlayer(AdSettings all)
    {
        var own = (PlayerSettings)MemberwiseClone();
        if (adOrderWSA.Length == 0) own.adOrderWSA = ["windowsinterstitial", "zelvorainterstitial"];
        own.adMobPublisherId = all.OrStandard(adMobPublisherId);
        own.adMobPublisherIdIOSiPhone = all.OrStandard(adMobPublisherIdIOSiPhone);
        own.adMobPublisherIdIOSiPad = all.OrStandard(adMobPublisherIdIOSiPad);
        own.adMobPublisherIdWindowsPhone = all.OrStandard(adMobPublisherIdWindowsPhone);
        own.adxPublisherId = testAdx ? all.TestId : all.OrStandard(adxPublisherId);
        own.adxPublisherIdIOS = all.OrStandard(adxPublisherIdIOS);
        own.VungleIdWindows = all.OrStandard(VungleIdWindows, "NO VungleIdWindows FOUND!!!! - Setting id to standard id.");
        own.WindowsStoreApplicationId = all.OrStandard(WindowsStoreApplicationId);
        own.WindowsStoreVideoUnitId = all.OrStandard(WindowsStoreVideoUnitId);
        own.WindowsPhoneApplicationId = all.OrStandard(WindowsPhoneApplicationId);
        own.WindowsPhoneVideoUnitId = all.OrStandard(WindowsPhoneVideoUnitId);
        return own;
    }
}
