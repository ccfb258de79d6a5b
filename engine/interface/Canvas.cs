using System.Numerics;
using Playhouse.Engine.Scenes;

namespace Playhouse.Engine.Interface;

/// <summary>
/// The screen as a sheet that its object's children are laid out on. It counts in units of a screen of 1080 x 1920
/// (or 1920 x 1080), whatever the window's size.
/// </summary>
public sealed class Canvas : Component
{
    const float ShortSide = 1080, LongSide = 1920;

    List<Element>? elements;

    /// <summary>Cameras with a higher depth draw over this canvas. Canvases of the same depth lie in the order in which they were switched on.</summary>
    public int Depth { get; set; } = 100;

    /// <summary>Width and height that always fit on the screen. Unset: 1080 x 1920, turned with the screen.</summary>
    public Vector2? Reference { get; set; }

    /// <summary>Whether fingers reach the canvas.</summary>
    public bool TakesTouches { get; set; } = true;

    /// <summary>
    /// Laid out over the whole window and drawn beside the picture too, which slow machines feel. A <see cref="Reference"/> then fits
    /// the window; without one a unit is as large as on other canvases.
    /// </summary>
    public bool FillsWindow { get; init; }

    /// <summary>Picture pixels of one unit.</summary>
    public float Scale
    {
        get
        {
            var screen = Run.Screen;
            if (FillsWindow && Reference is { } least) return Math.Min(screen.WindowWidth / least.X, screen.WindowHeight / least.Y);
            var reference = Reference ?? (screen.IsWide ? new(LongSide, ShortSide) : new(ShortSide, LongSide));
            return Math.Min(screen.Width / reference.X, screen.Height / reference.Y);
        }
    }

    /// <summary>Width and height of the screen in units.</summary>
    public Vector2 Size => (FillsWindow ? new(Run.Screen.WindowWidth, Run.Screen.WindowHeight) : new Vector2(Run.Screen.Width, Run.Screen.Height)) / Scale;

    protected internal override void SwitchedOn() => Run.Interface.Add(this);

    protected internal override void SwitchedOff() => Run.Interface.Remove(this);

    /// <summary>Everything as last laid out. The last element lies on top.</summary>
    internal List<Element> Elements => elements ??= [];

    internal void Arrange()
    {
        Elements.Clear();
        var pane = new Pane { ToPicture = Matrix3x2.CreateScale(Scale), Size = Size, Opacity = 1, TakesTouches = TakesTouches, FillsWindow = FillsWindow };
        if (FillsWindow) pane.ToPicture.Translation = new(-Run.Screen.Left, -Run.Screen.Top);
        ArrangeContent(Object, pane);
    }

    void ArrangeContent(SceneObject item, Pane pane)
    {
        var components = item.Components;
        for (var i = 0; i < components.Count; i++)
            if (components[i] is Element { IsOn: true } element) element.Shape(ref pane);
        if (pane.Opacity <= 0) return;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not Element { IsOn: true } element) continue;
            element.Pane = pane;
            if (pane.Clip != null) element.Pane = pane with { Opacity = pane.Opacity * pane.Seen };
            Elements.Add(element);
        }

        var scroll = item.Find<ScrollView>();
        var arranger = item.Find<Stack>();
        scroll?.BeginContent(ref pane);
        arranger?.BeginContent(pane.Size);
        for (var i = 0; i < item.Children.Count; i++)
        {
            var child = item.Children[i];
            if (!child.ActiveInTree) continue;
            var childPane = pane;
            childPane.Corner = Vector2.Zero;
            var place = child.Find<Place>();
            place?.Arrange(ref childPane, pane.Size);
            arranger?.Arrange(ref childPane, place != null);
            scroll?.Extend(childPane);
            Put(ref childPane, child, place?.Pivot ?? new(0.5f));
            ArrangeContent(child, childPane);
        }
        scroll?.EndContent();
    }

    /// <summary>Brings a child's rectangle to its corner, then moves it as its object says. Turns out of the picture's plane make it narrow.</summary>
    static void Put(ref Pane pane, SceneObject item, Vector2 pivot)
    {
        var corner = pane.Corner;
        var (position, rotation, scale) = (item.Position, item.Rotation, item.Scale);
        if (!rotation.IsIdentity || scale != Vector3.One)
        {
            var turned = Matrix4x4.CreateFromQuaternion(rotation);
            var point = pivot * pane.Size;
            var shape = new Matrix3x2(turned.M11 * scale.X, -turned.M12 * scale.X, -turned.M21 * scale.Y, turned.M22 * scale.Y, 0, 0);
            pane.ToPicture = Matrix3x2.CreateTranslation(-point) * shape
                * Matrix3x2.CreateTranslation(corner + point + new Vector2(position.X, position.Y)) * pane.ToPicture;
            return;
        }
        pane.Move(corner + new Vector2(position.X, position.Y));
    }
}
