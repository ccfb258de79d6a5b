/*
 * Holds settings for other editions and fills the gaps in them from the common AdSettings. The
 * player shown here takes its order from adOrder, so a change to these lists does not alter its
 * breaks.
 */
namespace Playhouse.Game.Ads;

/// <summary>What a publisher may set for other editions of the game; this one never asks for it.</summary>
public sealed partial class PlayerSettings
{
    public string[] adOrderIOS = [], adOrderWSA = [];
    public bool AdmobActiveIOS = true, VungleActive, VungleActiveWindows = true;
    public string adMobPublisherIdIOSiPhone = "", adMobPublisherIdIOSiPad = "", adMobPublisherIdWindowsPhone = "", adMobIncentivePublisherIdIOS = "";
    public string adxPublisherIdIOS = "", adxPublisherIdIOS1 = "", adxPublisherIdIOS2 = "", adxPublisherIdIOS3 = "";
    public string VungleIdWindows = "", WindowsStoreApplicationId = "", WindowsStoreVideoUnitId = "";
    public string WindowsPhoneApplicationId = "", WindowsPhoneVideoUnitId = "", AdmobCodeForBadDeviceIOS = "";

    /// <summary>
    /// Only the ids named here go through OrStandard; adxPublisherIdIOS1 to 3,
    /// adMobIncentivePublisherIdIOS and AdmobCodeForBadDeviceIOS stay as they were set, even when
    /// empty.
    /// </summary>
    void FillOtherEditions(AdSettings all)
    {
        // Only an empty list is replaced: one with a single entry is kept and gets nothing added.
        // Both names are entries that StepIfReady knows, with the house's own screen as the second
        // choice.
        if (adOrderWSA.Length == 0) adOrderWSA = ["windowsinterstitial", "zelvorainterstitial"];
        adMobPublisherIdIOSiPhone = all.OrStandard(adMobPublisherIdIOSiPhone);
        adMobPublisherIdIOSiPad = all.OrStandard(adMobPublisherIdIOSiPad);
        adMobPublisherIdWindowsPhone = all.OrStandard(adMobPublisherIdWindowsPhone);
        adxPublisherIdIOS = all.OrStandard(adxPublisherIdIOS);
        VungleIdWindows = all.OrStandard(VungleIdWindows, "NO VungleIdWindows FOUND!!!! - Setting id to standard id.");
        WindowsStoreApplicationId = all.OrStandard(WindowsStoreApplicationId);
        WindowsStoreVideoUnitId = all.OrStandard(WindowsStoreVideoUnitId);
        WindowsPhoneApplicationId = all.OrStandard(WindowsPhoneApplicationId);
        WindowsPhoneVideoUnitId = all.OrStandard(WindowsPhoneVideoUnitId);
    }
}
