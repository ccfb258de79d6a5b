using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Games.Match3;

/// <summary>Switches between the pages, which are made of the panels below its object.</summary>
public sealed class UIServer(string defaultPage, Page[] pages) : Component
{
    readonly Dictionary<string, HashSet<string>> dPages = pages.ToDictionary(static page => page.name, static page => page.panels.ToHashSet());
    CPanel[] dPanels = [];

    public static UIServer main => Scenes.Get<UIServer>();

    public string? currentPage { get; private set; }
    public string? previousPage { get; private set; }

    // These last as long as the scene, so no visit inherits them from the one before.
    internal Dictionary<int, LevelButton> LevelButtons { get; } = [];
    internal LevelProfile? LevelInPlay { get; set; }
    internal int MovingPanels { get; set; }

    /// <summary>Dropped while a panel moves.</summary>
    public void ShowPage(string p)
    {
        if (MovingPanels > 0 || p == currentPage) return;
        var entries = dPages.GetValueOrDefault(p) ?? throw new ArgumentException($"There is no page \"{p}\".");
        (previousPage, currentPage) = (currentPage, p);
        foreach (var panel in dPanels)
            if (!entries.Contains("?" + panel.Object.Name)) panel.SetActive(entries.Contains(panel.Object.Name));
    }

    public void ShowPreviousPage() => ShowPage(previousPage ?? defaultPage);

    public void HideAll()
    {
        foreach (var panel in dPanels) panel.SetActive(false);
    }

    public void SetPause(bool p)
    {
        if (p) Time.Hold(this);
        else Time.Release(this);
    }

    protected override void Wake()
    {
        dPanels = [.. Object.AllBelow<CPanel>(alsoInactive: true)];
        foreach (var panel in dPanels) panel.Object.Foresee();
    }

    protected override void Start() => ShowPage(defaultPage);
}
