/*
 * Keeps the open pages on a stack whose top is the current one. ShowScreen pushes a page, GoBack
 * pops one and returns to the page below, and ExitAll empties the stack. Wake must have gathered
 * the pages before GetScreen can find them by name.
 */
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Leads from page to page and back.</summary>
public sealed class MenuSystem : Component
{
    const float Fade = 0.5f; // seconds

    /// <summary>On the restart menu.</summary>
    public required SceneObject ContinueButton;

    readonly Dictionary<string, MenuScreen> screens = [];
    readonly Stack<MenuScreen> screenHistory = new();

    public HUD HUD { get; private set; } = null!;

    public MenuScreen? CurrentScreen => screenHistory.TryPeek(out var top) ? top : null;

    public MenuScreen GetScreen(string name) => screens[name];

    public void ShowContinueButton(bool status) => ContinueButton.Active = status;

    /// <summary>The page before it goes first.</summary>
    public void ShowScreen(MenuScreen screen)
    {
        // Read before the push, which changes CurrentScreen at once although the old page is still
        // fading. The new one follows in the callback, so a change of page takes 0.5 + 0.5 = 1 s.
        var before = CurrentScreen;
        screenHistory.Push(screen);
        if (before == null) screen.Show(Fade, TransitionDirection.Forward);
        else before.Hide(Fade, TransitionDirection.Forward, () => screen.Show(Fade, TransitionDirection.Forward));
    }

    public void GoBack()
    {
        if (!screenHistory.TryPop(out var left)) return;
        // After the pop CurrentScreen is already the page to return to, or null when the last page
        // was left.
        if (CurrentScreen is { } below) left.Hide(Fade, TransitionDirection.Back, () => below.Show(Fade, TransitionDirection.Back));
        else left.Hide(Fade, TransitionDirection.Back);
    }

    public void ExitAll()
    {
        if (!screenHistory.TryPop(out var top)) return;
        screenHistory.Clear();
        // Hiding the top is enough, as the pages below were hidden when they were covered.
        top.Hide(Fade, TransitionDirection.Back);
    }

    protected override void Wake()
    {
        // Object names are the keys, so two pages with the same name throw here.
        foreach (var screen in Scenes.All<MenuScreen>()) screens.Add(screen.Object.Name, screen);
        HUD = Scenes.Get<HUD>();
    }

    protected override void Start()
    {
        // Spares a page that was opened before this Start ran.
        foreach (var screen in screens.Values)
            if (screen != CurrentScreen) screen.Object.Active = false;
    }
}
