/*
 * Fetches a picture from the publisher's server and draws it as a banner that can be tapped.
 * ShowAd and RefreshAd start the routine Fetch, which runs over several frames and leaves the
 * picture, its name and the outcome in fields that CheckAd and DrawGui read. RemoveAd does not
 * stop a running fetch but withdraws the wish to see its picture. After a failure new requests are
 * refused for a while.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The banner of the publisher's own server: one new picture each time it is shown.</summary>
public sealed class ZelvoraBanner : Component, IBanner
{
    const float Timeout1 = 2, PictureTimeout = 7, TapTimeout = 5; // seconds
    const float RestAfterFailure = 60; // seconds on the wall; the manager would ask again at once
    const float BannerSizeWidth = 320, BannerSizeHeight = 50;
    const int SetToFront = -1_000_000;

    readonly BannerStrip strip = new("zvi");

    public bool printDebug, showTestGUIButtons;
    public placementList? placement = placementList.MiddleBottom;
    public Margins margins;

    /// <summary>It is drawn.</summary>
    public bool showBanner;

    Routine? fetching;
    Texture? tempImage;
    string myBannerUrl = "", myPictureName = "";
    /// <summary>
    /// loadingStatus means that the picture now being fetched is still wanted on the screen.
    /// </summary>
    bool error, adOK, loadingStatus;
    float restUntil;

    public Area rectBanner => strip.rectBanner;

    public void ShowAd()
    {
        // ShowAd waits for a new picture, whereas RefreshAd alone leaves adOK as it was, so an
        // older picture still counts meanwhile.
        adOK = false;
        RefreshAd();
    }

    public void RefreshAd()
    {
        // After a failure at 100 seconds each call up to 160 gives Error at once, and the manager
        // goes on to the next network.
        error = myBannerUrl == "" || Time.RealNow < restUntil;
        if (error) return;
        Tell("Zelvora Banner --- create banner");
        loadingStatus = true;
        // A fetch still under way is used again; as loadingStatus is set once more, its picture
        // will be shown.
        if (fetching is not { Done: false }) fetching = Begin(Fetch());
    }

    /// <summary>
    /// adOK stays as it is, and CheckAd may go on saying OK until ShowAd clears it.
    /// </summary>
    public void RemoveAd() => (error, showBanner, loadingStatus) = (false, false, false);

    public string CheckAd() => error ? IBanner.Error : adOK ? IBanner.OK : IBanner.NotYet;

    /// <summary>
    /// A position for which OfBanner has no place leaves null here, where the house banner would
    /// keep its old place.
    /// </summary>
    public void SetPosition(string position) => placement = NinePlaces.OfBanner(position);

    protected override void Wake() => myBannerUrl = Script.myBannerUrl.For(Engine.Device.Platform.Android);

    protected override void DrawGui()
    {
        if (showTestGUIButtons && Gui.Button(new(250, 147, 90, 50), "Hide ZvB")) showBanner = false;
        if (showTestGUIButtons && Gui.Button(new(250, 200, 90, 50), "Show ZvB")) showBanner = true;
        if (!showBanner || tempImage == null) return;
        Gui.Depth = SetToFront;
        var isPressed = strip.Draw(tempImage, tempImage, new(BannerSizeWidth, BannerSizeHeight), placement, margins);
        if (printDebug) Tell($"Zelvora Banner---Show banner: rectBanner={rectBanner}");
        if (!isPressed) return;
        var myRedirectURL = Script.AppTap.For(Engine.Device.Platform.Android);
        Tell($"Zelvora Banner CLICKED myRedirectURL={myRedirectURL}///myPictureName={myPictureName}");
        // The picture's name tells the server which banner was tapped; Fetch sets name and picture
        // together, so they match.
        Begin(new Redirect(myRedirectURL, myPictureName, Form.OfApp().With("redirect_id", myPictureName).With("pl", "y"), Timeout1, TapTimeout).Send());
    }

    IEnumerator<Wait> Fetch()
    {
        TellBoth("");
        var web = ServerCall.Picture(myBannerUrl, AdForm.Plain(), Timeout1, PictureTimeout);
        while (!web.status) yield return Wait.Frame;
        if (web.error != null)
        {
            // The streamer gets only the first text; the error itself goes to the log alone.
            TellBoth(" - i have NO connection", " : " + web.error);
            (error, showBanner, restUntil) = (true, false, Time.RealNow + RestAfterFailure);
        }
        else
        {
            TellBoth(" - i have connection");
            (myPictureName, tempImage, adOK) = (web.filename, web.imageResult, true);
            // After a RemoveAd during the fetch the picture is kept but not drawn; a banner
            // already drawn stays drawn.
            showBanner |= loadingStatus;
        }
        loadingStatus = false;
    }

    void Tell(string line)
    {
        if (printDebug) Log.Info(line);
    }

    void TellBoth(string news, string detail = "")
    {
        Tell($"Zelvora Banner---t create banner{news}{detail}");
        if (printDebug) DebugStreamer.Write("ZvBanner---t create banner" + news);
    }
}
