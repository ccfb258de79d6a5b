using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Frame;

/// <summary>Settings that live for the whole run. The start scene makes their object; every reader finds it by its name.</summary>
public sealed class GlobalVariables : Component
{
    public const string ObjectName = "_ZV Global Variable - do not destroy";

    /// <summary>App, machine and player as key=value pairs joined by "&amp;": every request to a server carries them.</summary>
    public string global_app_query = "";

    /// <summary>The game's name in small letters and digits.</summary>
    public string global_app_name = "";

    public string global_app_build_id = "";

    /// <summary>"pread" while the start scene opens the game, "postad" when it was opened again to quit.</summary>
    public string global_postpread = "";

    /// <summary>The machine is slow: it draws fewer pixels.</summary>
    public bool optimizeAppSlow;

    /// <summary>Pixels of the picture, and how many of them are drawn; the same on a fast machine. Set when the start scene is left.</summary>
    public int optimizeOriginalWidth, optimizeOriginalHeight, newResolutionWidth, newResolutionHeight;

    // What the cross-promotion spots show, in the server's order, with the number it sends and the pictures fetched ahead.
    public string[]? appSpotlistArrayAndroid, appSpotlistArrayIOS, appSpotlistArrayIOSPremium, appSpotlistArrayWindows;
    public int appSpotNumberAndroid, appSpotNumberIOS, appSpotNumberIOSPremium, appSpotNumberWindows;
    public readonly List<Texture?> appSpotsImgAndroid = [], appSpotsImgIOS = [], appSpotsImgIOSPremium = [], appSpotsImgWindows = [];
    public string[]? shopSpotlistArrayAndroid, shopSpotlistArrayIOS, shopSpotlistArrayWindows;
    public int shopSpotNumberAndroid, shopSpotNumberIOS, shopSpotNumberWindows;
    public readonly List<Texture?> shopSpotsImgAndroid = [], shopSpotsImgIOS = [], shopSpotsImgWindows = [];

    /// <summary>What every request for an advertisement must honour.</summary>
    public bool familyApp, ageVerification, TagForChildDirectedTreatment;

    /// <summary>The year of birth that the age gate was told; 0: none yet.</summary>
    public int ageVerifYear;

    /// <summary>The settings of this run, or null before the start scene has run.</summary>
    public static GlobalVariables? Find() => Scenes.Find(ObjectName)?.Find<GlobalVariables>();
}
