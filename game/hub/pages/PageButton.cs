using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Hub;

/// <summary>The round buttons of the hub's pages. Places are fractions of the page from its top left.</summary>
static class PageButton
{
    public const float Size = 190;

    const float ArrowSize = 92;

    /// <param name="picture">Of the folder "ui".</param>
    public static SceneObject Make(string name, string picture, float x, float y, Action pressed, float size = Size) =>
        new PictureButton(name, "ui/" + picture, Place.At(x, y, size, size), pressed) { Delay = 0.2f + 0.3f * x };

    /// <summary>Back to the baby, at once.</summary>
    public static SceneObject Home(float x, float y) => Make("Home", "home", x, y, Ask(static pages => pages.ToHome()));

    /// <summary>On in the ring of pages: the picture of the page that comes, and an arrow.</summary>
    public static SceneObject Next(string picture, float x, float y) =>
        WithArrow(Make("Next", picture, x, y, Ask(static pages => pages.Next())), "ui/next", Anchor.BottomRight, 1);

    public static SceneObject Previous(string picture, float x, float y) =>
        WithArrow(Make("Previous", picture, x, y, Ask(static pages => pages.Previous())), "ui/previous", Anchor.BottomLeft, -1);

    /// <summary>Where something stands in a wide page: canvas units from the middle, part of the height.</summary>
    public static WidePlace Wide(float x, float y, float size) =>
        new(new() { Min = new(0.5f, y), Max = new(0.5f, y), Offset = new(x, 0), Size = new(size) });

    public static SceneObject InWide(this SceneObject button, float x, float y, float size) => button.InWide(Wide(x, y, size));

    public static Action Ask(Action<TransitionButtons> wish) => Calls.On(wish);

    static SceneObject WithArrow(SceneObject button, string picture, Anchor corner, int side)
    {
        button.Children.Add(new("Arrow") { Components = { new Place(corner, ArrowSize, ArrowSize, side * 14, 14), new Image(picture) } });
        return button;
    }
}
