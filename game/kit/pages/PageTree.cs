using Playhouse.Engine;
using Playhouse.Engine.Scenes;

namespace Playhouse.Game.Kit;

/// <summary>The objects of one page, known by their names: its tool, and its upright or its sideways layout.</summary>
public sealed class PageTree(string stem)
{
    public string Tool { get; } = stem + "_TOOL";
    public string Portrait { get; } = stem + "_PORTRAIT";
    public string Landscape { get; } = stem + "_LANDSCAPE";

    /// <summary>Shown or hidden, it is in the open scene.</summary>
    public bool Exists => Objects.Any();

    public bool IsShown => Objects.Any(static item => item.Active);
    public bool IsToolShown => Objects.Any(item => item.Active && item.Name == Tool);
    public bool IsLayoutShown => Objects.Any(item => item.Active && item.Name != Tool);

    IEnumerable<SceneObject> Objects => new[] { Tool, Portrait, Landscape }.Select(Run.Current.Scenes.FindAny).OfType<SceneObject>();

    public void GiveWayTo(PageTree other)
    {
        foreach (var item in Objects) item.Active = false;
        foreach (var item in other.Objects) item.Active = true;
    }
}
