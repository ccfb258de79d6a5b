using Playhouse.Engine.Routines;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Ads;

/// <summary>What is kept out of an advertisement's way. Menus come back a moment late, so that the press which closed it cannot reach them.</summary>
public sealed partial class AdPlayer
{
    const float MenuDelay = 0.3f; // seconds

    readonly HiddenObject quitMenuObject = new("Quit Menu"), quitControllerObject = new("QuitController");
    readonly CanvasBlock canvases = new();

    bool loadingActivated;

    /// <summary>Takes the quit menu and the banners away, once a break.</summary>
    public void loadingStatus()
    {
        if (loadingActivated) return;
        loadingActivated = true;
        deactivateQuitMenu();
        deactivateBanners();
    }

    public void deactivateQuitMenu()
    {
        if (quitMenuObject.Hide()?.Find<IQuitMenu>() is { } menu) menu.doNotShowResume = true;
    }

    public void activateQuitMenu() => quitMenuObject.ComesBackBy(Begin(setquitMenuActive()));

    public void deactivateQuitButtonController() => quitControllerObject.Hide();

    public void activateQuitButtonController() => quitControllerObject.Show();

    public void deactivateBanners() => ZelvoraAdsManager.Find()?.deactivateAds();

    public void activateBanners() => ZelvoraAdsManager.Find()?.activateAds();

    public void blockCanvas() => canvases.blockCanvas();

    public void resumeCanvas() => canvases.resumeCanvas();

    IEnumerator<Wait> setquitMenuActive()
    {
        yield return Wait.RealSeconds(MenuDelay);
        quitMenuObject.Show();
    }

    IEnumerator<Wait> waitActivateQuitMenu()
    {
        yield return Wait.Seconds(MenuDelay);
        activateQuitButtonController();
    }
}
