/*
 * Makes the small parts that pop-ups and pages are composed of. Item makes an object from
 * components and With hangs children on it and returns the parent, so whole trees can be written
 * as one nested expression. Card relies on both: its face is inset more in height than in width
 * and shifted, so a rim of 22 is 22 wide on one long side and 35.2 on the other.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Match3;

/// <summary>The pieces that the pages are put together from.</summary>
static class Widgets
{
    public const float ButtonSize = 150, Margin = 30;

    public static readonly Color Sand = 0xF6E2BC;

    /// <summary>White letters for a coloured ground.</summary>
    public static TextStyle Bright(float size) => new(size, Color.White) { Outline = size / 9, OutlineColor = TextStyle.Ink };

    /// <summary>
    /// Takes the position first and the size second, the reverse of Place, and counts from the
    /// parent's centre.
    /// </summary>
    public static Place At(float x, float y, float width, float height) => new(Anchor.Center, width, height, x, y);

    public static SceneObject Item(string name, params Component[] components)
    {
        var item = new SceneObject(name);
        foreach (var component in components) item.Components.Add(component);
        return item;
    }

    /// <summary>
    /// Changes the item it is given. A lazy query is run here, so its objects are made at this
    /// moment.
    /// </summary>
    public static SceneObject With(this SceneObject item, params IEnumerable<SceneObject> children)
    {
        foreach (var child in children) item.Children.Add(child);
        return item;
    }

    /// <summary>A cream slab in a coloured rim.</summary>
    public static SceneObject Card(Place place, Color rim, float rimWidth, params Component[] more) =>
        Item("Card", [place, new Box(rim) { Radius = 44 + rimWidth, Rim = rimWidth * 0.6f }, .. more]).With(
            Item("Face", new Place { Min = new(0), Max = new(1), Size = new(-2 * rimWidth, -2.6f * rimWidth), Offset = new(0, -0.3f * rimWidth) },
                new Image("ui/panel") { Edge = 60 }));

    public static SceneObject Home() =>
        new PictureButton("Home", "ui/home", new Place(Anchor.TopLeft, ButtonSize, ButtonSize, Margin, Margin), ZelvoraController.Leave);

    /// <summary>
    /// Counted from the right edge, so the margin inwards is negative.
    /// </summary>
    public static SceneObject Music(Skin skin) =>
        new SwitchButton("Music", "ui/music", new(Anchor.TopRight, ButtonSize, ButtonSize, -Margin, Margin), skin.Music);

    public static SceneObject Star(Place place, ScoreStar star) => Item($"{star.starType} star", place, new StarBurst(), new Image(), star);
}
