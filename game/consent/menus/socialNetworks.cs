/*
 * Shows a menu of links for as long as socialActive is true. The icon sets that flag; Update then
 * calls HoldGame once, DrawGui draws the buttons, and a button or the back key ends the showing.
 * Each way out arrives at Close, which lets the game go on and resets both flags for the next
 * showing. A link closes the menu at once, while cancel goes through a routine that waits a moment
 * first.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>The menu of the maker's pages on social networks.</summary>
public sealed class socialNetworks : PictureMenu
{
    public const string ObjectName = "Social Networks Menu";

    const float CloseDelay = 0.02f; // seconds on the wall

    /// <summary>The first frame of this showing is over.</summary>
    bool fistTime;

    public bool socialActive;

    public socialNetworks() : base("Social Menu", LargeScreens)
    {
        // Addresses and IsOffered are settled here, once, at construction; HasLinks reads
        // Publisher.Current afresh on each call.
        var links = Publisher.Current;
        setToFront = -1_500_000;
        imageBackground = new("consent/social_menu",
            new("facebook", First with { Y = 7 }, "consent/people", () => Visit(links.FacebookPage, "facebook")) { IsOffered = links.FacebookPage != "" },
            new("twitter", Second with { Y = 7 }, "consent/messages", () => Visit(links.TwitterPage, "twitter")) { IsOffered = links.TwitterPage != "" },
            new("youtube", First, "consent/videos", () => Visit(links.YouTubePage, null)) { IsOffered = links.YouTubePage != "" },
            new("more", Second, "consent/more_apps", ShowMoreApps) { IsOffered = MoreAppsAddress != "" },
            new("cancel", Third, "ui/close", Cancel));
    }

    public MenuFace imageBackground { get; }

    /// <summary>At least one of its buttons leads somewhere.</summary>
    public static bool HasLinks => Publisher.Current is not { FacebookPage: "", TwitterPage: "", YouTubePage: "" } || MoreAppsAddress != "";

    static string MoreAppsAddress => Servers.Current.Address(MoreAppsPath + "?socialnetworks");

    public static SceneObject Make() => new(ObjectName)
    {
        Components = { new socialNetworks { Middle = true, imageSizePortrait = 1.92f, imageSizeLandscape = 1.1f } },
    };

    public void resumeAgain() => LetGameGoOn();

    public IEnumerator<Wait> doSocialActive()
    {
        // During this wait both flags stay true: the menu is still drawn, the back key is still
        // taken, and Update does not hold the game again.
        yield return Wait.RealSeconds(CloseDelay);
        Close(null);
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Menu, TakeBackKey);

    protected override void SwitchedOff() => Close(null);

    protected override void Update()
    {
        if (!socialActive || fistTime) return;
        fistTime = true;
        HoldGame();
    }

    protected override void DrawGui() => Draw(imageBackground, socialActive);

    bool TakeBackKey()
    {
        if (!socialActive) return false;
        Cancel();
        return true;
    }

    void Visit(string page, string? choice)
    {
        // Closing comes first, so the flags are reset before the device leaves for the link. A
        // null choice, as for youtube, reports nothing.
        Close(choice);
        Run.Device.OpenLink(page);
    }

    void ShowMoreApps()
    {
        Close("more");
        Begin(getRedirect(MoreAppsAddress));
    }

    void Cancel()
    {
        resumeAgain();
        Begin(doSocialActive());
    }

    /// <param name="choice">What is reported, if anything.</param>
    void Close(string? choice)
    {
        // After Cancel this is the second call, and SwitchedOff may come with no hold at all, so
        // LetGameGoOn must bear unmatched calls.
        resumeAgain();
        (socialActive, fistTime) = (false, false);
        if (choice != null) Analytics.Log("socialnetwork", "socialnetwork", choice);
    }
}
