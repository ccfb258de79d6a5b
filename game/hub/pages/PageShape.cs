using System.Numerics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>
/// Gives a page two layouts: a wide window is filled, with the hero in its middle and the buttons to both sides; a high one has the
/// upright page. Buttons change their places by <see cref="WidePlace"/>.
/// </summary>
public sealed class PageShape : Component
{
    const float Narrowest = 1.2f, Widest = 2.4f; // width by height; beyond, the painting goes on beside the page

    /// <summary>What a wide page surely has; its units follow the height, as baby and painted room do.</summary>
    static readonly Vector2 leastSize = new(1440, 1080);

    readonly List<Action<bool>> layouts = [];

    public PageShape() => Order = -1;

    public Canvas Canvas()
    {
        var canvas = new Canvas();
        layouts.Add(isWide => canvas.Reference = isWide ? leastSize : null);
        return canvas;
    }

    /// <summary>Something that only one of the two layouts has.</summary>
    public SceneObject Only(bool inWide, SceneObject item)
    {
        layouts.Add(isWide => item.Active = isWide == inWide);
        return item;
    }

    /// <param name="layout">Called with true for a wide window, and again whenever the layout changes.</param>
    public void When(Action<bool> layout) => layouts.Add(layout);

    protected override void Wake() => Follow(anew: true);

    protected override void Update() => Follow(anew: false);

    protected override void SwitchedOff() => Run.Screen.FillsWindow = false;

    void Follow(bool anew)
    {
        var screen = Run.Screen;
        var shape = (float)screen.WindowWidth / screen.WindowHeight;
        var isWide = shape >= Narrowest;
        if (isWide) screen.FillsWindow = shape <= Widest; // also when a page for parents has given it back
        if (!anew && isWide == (screen.Orientation == Orientation.Landscape)) return;
        if (!isWide) screen.FillsWindow = false;
        screen.Orientation = isWide ? Orientation.Landscape : Orientation.Portrait;
        foreach (var layout in layouts) layout(isWide);
    }
}
