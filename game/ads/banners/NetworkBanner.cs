/*
 * Shows one network banner and keeps its state for the manager, which calls ShowAd and then polls
 * CheckAd. ShowAd creates a view or reloads the one at hand. The view's events come back through
 * the inbox, which Update has delivered, and Handle turns them into the flags that CheckAd reads.
 * A turned screen, a loaded scene or a new place replaces the view through createBanner.
 * Subclasses supply the unit id, the test request and the log.
 */
using Playhouse.Engine;
using Playhouse.Engine.Device;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>The banner of an advertising network, which draws it itself. Without the network's software it fails at once.</summary>
/// <param name="adSystem">Its name for the manager.</param>
/// <param name="label">The small letters at its edge.</param>
public abstract class NetworkBanner(string adSystem, string label) : Component, IBanner
{
    const int LabelDepth = -99_999_999;
    const int UnknownYear = 1900;

    readonly Inbox inbox = new();
    readonly BannerStrip strip = new(label);

    /// <summary><see cref="IBanner.Top"/> or <see cref="IBanner.Bottom"/>.</summary>
    public string placement = IBanner.Bottom;

    /// <summary>
    /// Null until createBanner succeeds, and again after Discard; a banner that is merely hidden
    /// keeps its view.
    /// </summary>
    INetworkAd? bannerView;
    string myOrientation = "", previousOrientation = "";
    /// <summary>
    /// In CheckAd error outranks adOK. adLoaded matters only for the label and is false again with
    /// each new view.
    /// </summary>
    bool error, adOK, adLoaded, levelWasLoaded;

    protected abstract string UnitId { get; }

    /// <summary>What is sent in place of the player's age while the banner is being tested.</summary>
    protected abstract AdRequest? TestRequest { get; }

    /// <summary>How its debug lines begin: in general, for events, and for changes of place.</summary>
    protected abstract (string General, string Events, string Placing) Prefix { get; }

    protected abstract Log? Debug { get; }

    protected bool HasView => bannerView != null;

    protected static bool IsIOS => Run.Device.Platform == Platform.IOS;

    public virtual void ShowAd()
    {
        (myOrientation, error, adOK) = (AdScreen.Orientation, false, HasView);
        // A view is reused only in the orientation it was last used in: removed in portrait and
        // shown again in portrait it is reloaded, in landscape it is replaced.
        if (bannerView == null || previousOrientation != myOrientation) createBanner();
        else Reload();
        // adOK still tells whether a view existed before this call, so a first view is not shown
        // here.
        if (adOK) bannerView?.Show();
        previousOrientation = myOrientation;
    }

    public virtual void RemoveAd()
    {
        bannerView?.Hide();
        (error, adOK, previousOrientation, myOrientation) = (false, false, AdScreen.Orientation, "");
    }

    public virtual void RefreshAd()
    {
        (error, adOK) = (false, HasView);
        if (bannerView != null) bannerView.Show();
        else createBanner();
    }

    public string CheckAd()
    {
        if (error) return IBanner.Error;
        // An orientation that is neither landscape nor portrait does not count as a turn.
        var hasTurned = (AdScreen.IsLandscape || AdScreen.IsPortrait) && myOrientation != AdScreen.Orientation;
        if (hasTurned)
        {
            Debug?.Info($"{Prefix.Placing} CHECKAD change Orientation (make {AdScreen.Orientation}) " +
                $"orientation now: {myOrientation} banner created = {HasView}");
            myOrientation = AdScreen.Orientation;
        }
        // Without a view nothing is rebuilt, so a failed banner waits for the next ShowAd. adOK
        // survives the rebuild; an error from it is reported by the next call.
        if (HasView && (hasTurned || levelWasLoaded)) createBanner();
        levelWasLoaded = false;
        return adOK ? IBanner.OK : IBanner.NotYet;
    }

    public void SetPosition(string position)
    {
        if (position == IBanner.Nowhere) bannerView?.Hide();
        // Nowhere ends here as well and leaves placement as it was; naming the same edge again
        // costs no new view.
        if (position is not (IBanner.Top or IBanner.Bottom) || position == placement) return;
        (placement, error) = (position, false);
        Debug?.Info(Prefix.Placing + " set rotation");
        // Without a view the new edge is only noted, and the next createBanner reads it.
        if (!HasView) return;
        adOK = true;
        Debug?.Info(Prefix.Placing + " set rotation 1111");
        createBanner();
    }

    protected void Reload() => bannerView?.Load(TestRequest ?? WithAge(new()));

    protected virtual void createBanner()
    {
        Debug?.Info($"{Prefix.General} create date - smart banner - {placement}");
        Discard();
        if (!AdNetwork.Current.IsAvailable || Run.Device.Platform == Platform.WindowsPhone)
        {
            error = true;
            return;
        }
        var made = bannerView = AdNetwork.Current.Banner(UnitId, atTop: placement == IBanner.Top);
        // Listening begins before the load, so that no event of that load is missed.
        Listen(made);
        Reload();
        Debug?.Warning(Prefix.General + " Banner Created");
        levelWasLoaded = false;
    }

    protected override void SwitchedOn() => Scenes.Loaded += SceneLoaded;

    protected override void SwitchedOff() => Scenes.Loaded -= SceneLoaded;

    protected override void WhenRemoved() => Discard();

    protected override void Update() => inbox.Deliver();

    protected override void DrawGui()
    {
        if (!adOK || !adLoaded) return;
        Gui.Depth = LabelDepth;
        strip.DrawLabel(atTop: placement == IBanner.Top);
    }

    void SceneLoaded(LoadedScene scene) => levelWasLoaded = true;

    void Listen(INetworkAd view) => inbox.Listen(view, (what, message) =>
    {
        // Events of a view that has since been replaced may still arrive; they must not change the
        // flags of its successor.
        if (view == bannerView) Handle(what, message);
    });

    void Handle(AdEvent what, string message)
    {
        Debug?.Info(what switch
        {
            AdEvent.Loaded => $"{Prefix.Events} HandleAdLoaded event received.",
            AdEvent.FailedToLoad => $"{Prefix.Events} HandleAdFailedToLoad: {message}",
            _ => $"{Prefix.Events} HandleAd{what} event received",
        });
        switch (what)
        {
            case AdEvent.Loaded:
                (error, adOK, adLoaded) = (false, true, true);
                // The flags are set first because the manager may answer with RemoveAd, whose adOK
                // = false must have the last word.
                Object.FindAbove<ZelvoraAdsManager>()?.ShouldIBeActive(adSystem);
                break;
            case AdEvent.FailedToLoad:
                error = true;
                // With the view gone, the next ShowAd creates a new one instead of reloading the
                // failed one.
                Discard();
                break;
            case AdEvent.Opened:
                (error, adOK) = (false, true);
                break;
        }
    }

    void Discard()
    {
        bannerView?.Hide();
        bannerView?.Destroy();
        (bannerView, adLoaded) = (null, false);
    }

    /// <summary>Without an age gate a banner tells only whether this is a family app.</summary>
    AdRequest WithAge(AdRequest request)
    {
        var global = GlobalVariables.Find();
        // Without GlobalVariables the year is 1900, which makes the player more than a hundred
        // years old.
        var birthYear = global?.ageVerifYear ?? UnknownYear;
        var years = DateTime.Now.Year - birthYear;
        var marks = new AgeMarks(request, Debug, Prefix.General);
        marks.Introduce(global is { familyApp: true }, birthYear);
        if (global is not { ageVerification: true }) return request;
        // At most one of the two marks is set. The tag for child-directed treatment brings the
        // child's mark at whatever age.
        if (!AgeMarks.IsOver13(years) || global.TagForChildDirectedTreatment) marks.AsChild(years);
        else if (!AgeMarks.IsOver16(years)) marks.AsUnderAgeOfConsent(years);
        marks.LimitContent(years);
        return request;
    }
}
