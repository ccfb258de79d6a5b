/*
 * Draws a randomly chosen picture from the game's own content and opens that app's store page when
 * it is tapped. Wake collects pictures and app ids, ShowAd has Pick choose one of them, and
 * DrawGui draws it while showHouseAdBanner is set. The manager starts it when there is no network
 * and does not poll its CheckAd.
 */
using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The banner that needs no network: one of the pictures that came with the game. Without such pictures, or without a store, there is none.</summary>
public sealed class ZelvoraHouseAd : Component, IBanner
{
    const int Depth = -90_000_000;

    readonly BannerStrip strip = new("zha");

    public placementList placement = placementList.MiddleBottom;
    const float BannerWidth = 320, BannerHeight = 50;
    public bool debug, printDebugLog, printDebugStreamer, testBannerOnStart;

    /// <summary>It is drawn.</summary>
    public bool showHouseAdBanner;

    Texture[] houseAdBanner = [];
    /// <summary>
    /// Runs parallel to houseAdBanner: the same index gives a picture and the app it advertises.
    /// </summary>
    string[] houseAdBannerLink = [];
    Texture singleHouseAdBanner = null!;
    string singleHouseAdBannerLink = "";
    Vector2 screenSize;

    public Area rectBanner => strip.rectBanner;

    BannerLog Lines => new("Zelvora House Ad - ", printDebugLog, printDebugStreamer);

    public void ShowAd()
    {
        if (debug) Lines.Info("Create House Ad Banner");
        Pick();
    }

    public void RefreshAd() => ShowAd();

    public void RemoveAd() => showHouseAdBanner = false;

    /// <summary>
    /// There is no Error here; without pictures the answer stays NotYet.
    /// </summary>
    public string CheckAd() => showHouseAdBanner ? IBanner.OK : IBanner.NotYet;

    /// <summary>
    /// Keeps the present place when OfBanner has none for the position.
    /// </summary>
    public void SetPosition(string position) => placement = NinePlaces.OfBanner(position) ?? placement;

    protected override void Wake()
    {
        // Both arrays come from this one filtered list, which keeps their indices in step. Without
        // a store page nothing passes, and no banner can be picked.
        var apps = AdSettings.Current.Apps.FindAll(static app => app.Banner != "" && Servers.Current.StorePage != "");
        houseAdBanner = [.. apps.Select(static app => Run.Content.Get<Texture>(app.Banner))];
        houseAdBannerLink = [.. apps.Select(static app => app.Id)];
    }

    protected override void Start()
    {
        // Pick needs the arrays that Wake has filled.
        if (!testBannerOnStart) return;
        Lines.Info("Force Create Banner on Start.");
        Pick();
    }

    protected override void DrawGui()
    {
        if (!showHouseAdBanner) return;
        // A turned or resized screen brings a new pick, and Pick stores the new size so that this
        // happens once for each change.
        if (screenSize != ScreenGrid.Size) Pick();
        Gui.Depth = Depth;
        var isPressed = strip.Draw(singleHouseAdBanner, houseAdBanner[0], new(BannerWidth, BannerHeight), placement);
        if (isPressed) Run.Device.OpenLink(Servers.Current.StorePage + singleHouseAdBannerLink);
    }

    void Pick()
    {
        // Without pictures nothing changes, so showHouseAdBanner stays false and DrawGui does not
        // reach houseAdBanner[0].
        if (houseAdBanner is not [var first, ..]) return;
        if (debug) Lines.Info($"CreateHouseAdBanner()---houseAdBanner[0].height={first.Height} / houseAdBanner[0].width={first.Width}");
        // With three pictures this gives 0, 1 or 2, and the same one may come up twice running.
        var pick = Random.Next(houseAdBanner.Length);
        (singleHouseAdBanner, singleHouseAdBannerLink) = (houseAdBanner[pick], houseAdBannerLink[pick]);
        (screenSize, showHouseAdBanner) = (ScreenGrid.Size, true);
    }
}
