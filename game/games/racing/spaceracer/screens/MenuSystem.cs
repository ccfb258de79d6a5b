using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Racing.SpaceRacer;

/// <summary>Leads from page to page and back.</summary>
public sealed class MenuSystem : Component
{
    /// <summary>On the restart menu.</summary>
    public required SceneObject ContinueButton;

    readonly Dictionary<string, MenuScreen> screens = [];
    readonly Stack<MenuScreen> screenHistory = new();

    public HUD HUD { get; private set; } = null!;

    public MenuScreen? CurrentScreen => screenHistory.TryPeek(out var top) ? top : null;

    public MenuScreen GetScreen(string name) => screens[name];

    public void ShowContinueButton(bool status) => ContinueButton.Active = status;

    /// <summary>The page before it goes first.</summary>
    public void ShowScreen(MenuScreen? screen, float fade, Action? callback = null)
    {
        if (screen == null)
        {
            Log.Warning("Attempting to show null Menu Screen");
            return;
        }
        var before = CurrentScreen;
        screenHistory.Push(screen);
        if (before == null) screen.Show(fade, TransitionDirection.Forward, callback);
        else before.Hide(fade, TransitionDirection.Forward, () => screen.Show(fade, TransitionDirection.Forward, callback));
    }

    public void GoBack(float fade, Action? callback = null)
    {
        if (!screenHistory.TryPop(out var left)) return;
        if (CurrentScreen is { } below) left.Hide(fade, TransitionDirection.Back, () => below.Show(fade, TransitionDirection.Back, callback));
        else left.Hide(fade, TransitionDirection.Back, callback);
    }

    public void ExitAll(float fade, Action? callback = null)
    {
        if (!screenHistory.TryPop(out var top)) return;
        screenHistory.Clear();
        top.Hide(fade, TransitionDirection.Back, callback);
    }

    protected override void Wake()
    {
        foreach (var screen in Scenes.All<MenuScreen>()) screens.Add(screen.Object.Name, screen);
        HUD = Scenes.Find<HUD>()!;
    }

    protected override void Start()
    {
        foreach (var screen in screens.Values)
            if (screen != CurrentScreen) screen.Object.Active = false;
    }
}
