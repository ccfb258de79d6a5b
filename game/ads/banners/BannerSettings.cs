namespace Playhouse.Game.Ads;

/// <summary>The publisher's ids for banners at the advertising networks.</summary>
public sealed class BannerSettings
{
    public string adMobPublisherId = "", adMobPublisherIdAmazon = "", adMobPublisherIdSamsung = "", adMobPublisherIdHuawei = "", adMobPublisherIdIOS = "";
    public string adxPublisherId = "", adxPublisherIdIOS = "";
    public string wpApplicationIdWSA = "", wpAdUnitIdWSA = "", wpApplicationIdPhone = "", wpAdUnitIdPhone = "";
}
