using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>What the two kinds of spots and their pre-loaders differ in.</summary>
/// <param name="Name">As its debug lines begin.</param>
/// <param name="Editions">The first one whose word is in an object's name is that object's.</param>
public sealed record SpotKind(string Name, Script myIconList, Script myIconUrl, Script myRedirectURL, PictureStore Store, SpotEdition[] Editions)
{
    public const float ListTimeout1 = 4, ListTimeout2 = 10; // seconds
    public const float FirstWait = 2; // seconds of game time, in which the scene has the machine to itself

    public static readonly SpotKind App = new("Appspot", Script.AppList, Script.AppIcons, Script.AppTap, PictureStore.AppIcons,
    [
        new("Android", Platform.Android, static g => (g.appSpotlistArrayAndroid, g.appSpotNumberAndroid, g.appSpotsImgAndroid)),
        new("IOS Premium", Platform.IOS, static g => (g.appSpotlistArrayIOSPremium, g.appSpotNumberIOSPremium, g.appSpotsImgIOSPremium)),
        new("IOS Free", Platform.IOS, static g => (g.appSpotlistArrayIOS, g.appSpotNumberIOS, g.appSpotsImgIOS)),
        new("Windows Phone", Platform.WindowsPhone, static g => (g.appSpotlistArrayWindows, g.appSpotNumberWindows, g.appSpotsImgWindows)),
    ]);

    public static readonly SpotKind Shop = new("Shopspot", Script.ShopList, Script.ShopIcons, Script.ShopTap, PictureStore.ShopIcons,
    [
        new("Android", Platform.Android, static g => (g.shopSpotlistArrayAndroid, g.shopSpotNumberAndroid, g.shopSpotsImgAndroid)),
        new("IOS", Platform.IOS, static g => (g.shopSpotlistArrayIOS, g.shopSpotNumberIOS, g.shopSpotsImgIOS)),
        new("Windows", Platform.WindowsPhone, static g => (g.shopSpotlistArrayWindows, g.shopSpotNumberWindows, g.shopSpotsImgWindows)),
    ]);
}

/// <param name="Preloaded">What has been fetched ahead for this edition.</param>
public sealed record SpotEdition(string Word, Platform Platform, Func<GlobalVariables, (string[]? Names, int Number, List<Texture?> Pictures)> Preloaded);
