using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>Asks on the back key whether to quit, to see more apps or to play on. After a pause it greets the player with a resume screen.</summary>
public sealed class quitMenu : PictureMenu, IQuitMenu
{
    public const string ObjectName = "Quit Menu";

    const string QuitScene = "PrePostAd";

    bool rateDone, isAway;

    public bool quitActive, resumeActive;

    public quitMenu() : base("Quit Menu", [.. LargeScreens, (200, 1.5f)])
    {
        setToFront = -2_000_000;
        imageBackground = new("consent/quit_menu",
            new("quit", First, "ui/leave", Quit),
            new("more", Second, "consent/more_apps", ShowMoreApps) { IsOffered = MoreAppsAddress != "" },
            new("cancel", Third, "ui/play", Cancel));
        imageBackgroundResume = new("consent/resume_screen", new MenuButton(" ", new(49, 56, 154, 51), "ui/play", resumeAgain) { Opacity = 0.7f });
    }

    public MenuFace imageBackground { get; }
    public MenuFace imageBackgroundResume { get; }
    public bool doNotShowResume { get; set; }

    static string MoreAppsAddress => Servers.Current.MoreAppsAddress(MoreAppsPath + "?appquitmenu");

    static bool IsSocialMenuShown => Scenes.Find(socialNetworks.ObjectName)?.Find<socialNetworks>() is { socialActive: true };

    public static SceneObject Make() => new(ObjectName)
    {
        Components = { new quitMenu { Middle = true, imageSizePortrait = 1.92f, imageSizeLandscape = 1.1f } },
    };

    public void Open()
    {
        if (IsSocialMenuShown || resumeActive || Way.IsTaken) return;
        quitActive = true;
        HoldGame();
    }

    /// <summary>The next pause is expected: no resume screen follows it.</summary>
    public void SkipResume() => doNotShowResume = true;

    public void resumeAgain()
    {
        LetGameGoOn();
        (quitActive, resumeActive) = (false, false);
    }

    public IEnumerator<Wait> escCheck()
    {
        yield return Wait.EndOfFrame;
        Open();
    }

    /// <summary>Leaves for the quit scene once the rating prompt is through, after some seconds on the wall.</summary>
    public IEnumerator<Wait> rateWaitLoadScene(float time)
    {
        resumeAgain();
        if (loadingActivityIndicator.Find() is { } spinner) spinner.Begin(spinner.loadingTimer(time));
        yield return Wait.RealSeconds(time);
        if (rateDone) yield break;
        rateDone = true;
        waitLoadScene();
    }

    /// <summary>Leaves for the quit scene now, unless the player is on another way already.</summary>
    public void waitLoadScene()
    {
        if (!Way.IsFreeFor(QuitScene)) return;
        resumeAgain();
        Way.To(QuitScene);
    }

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Menu, TakeBackKey);

    protected override void SwitchedOff()
    {
        resumeAgain();
        imageBackground.Vanish();
        imageBackgroundResume.Vanish();
    }

    protected override void Paused(bool away)
    {
        isAway = away;
        if (!IsOn || IsSocialMenuShown || quitActive || Way.IsTaken) return;
        resumeActive = true;
        HoldGame();
    }

    protected override void DrawGui()
    {
        // Going away and coming back are one pause: the flag holds for both.
        if (resumeActive && doNotShowResume && !isAway)
        {
            doNotShowResume = false;
            resumeAgain();
        }
        Draw(imageBackground, quitActive);
        Draw(imageBackgroundResume, resumeActive && !doNotShowResume);
    }

    bool TakeBackKey()
    {
        if (quitActive) Cancel();
        else if (resumeActive) resumeAgain();
        else if (IsSocialMenuShown || HasPageAbove) return false;
        else Begin(escCheck());
        return true;
    }

    /// <summary>The games page, when it was started like a game, leads back to the main page.</summary>
    static bool HasPageAbove => HubPages.Current == HubPages.Games && Run.Prefs.GetInt(HubPages.LastPage) == HubPages.StartedAsGame;

    void Quit()
    {
        Close("quit_click");
        Scenes.Find("QuitController")?.Remove();
        var isTakenOver = Scenes.Find(RateItAutomatic.ObjectName)?.Find<RateItAutomatic>()?.quitRating() ?? false;
        if (isTakenOver) imageBackground.Vanish();
        else waitLoadScene();
    }

    void ShowMoreApps()
    {
        Close("more");
        Begin(getRedirect(MoreAppsAddress));
    }

    void Cancel() => Close("cancel");

    void Close(string choice)
    {
        resumeAgain();
        Analytics.Log("quit", "quit", choice);
    }
}
