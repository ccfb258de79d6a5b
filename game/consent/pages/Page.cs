using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Consent;

/// <summary>What the pages for parents are built from: a garden that fills the window, the baby, its speech bubble, and a card to answer on.</summary>
static class Page
{
    /// <summary>In front of every page of the hub, behind the doors.</summary>
    public const int Depth = 500;

    public const float CardWidth = 880, TallCard = 980;

    const float AfterTheCard = 0.15f; // seconds until its buttons arrive

    /// <summary>Below the baby a card with a long text takes the window's width.</summary>
    const float ReadingWidth = 1040;

    public static readonly TextStyle Title = new(76) { LineHeight = 1.25f };
    public static readonly TextStyle Prose = new(48) { Font = "Fredoka-Medium", LineHeight = 1.16f };

    static readonly TextStyle onButton = new(58, Color.White) { ShadowColor = TextStyle.Ink.Fade(0.3f), ShadowOffset = new(0, 4), LineHeight = 1.1f };

    /// <summary>A page, switched off. Its parts find their places for every shape of window.</summary>
    public static SceneObject Make(string name, params SceneObject[] parts) => Make(name, Arrangement.Upright, parts);

    public static SceneObject Make(string name, Arrangement upright, params SceneObject[] parts)
    {
        var layouts = new resolutionCheck(
            Layout("Portrait", new(upright)), Layout("Landscape", new(Arrangement.Wide)), Layout("Cube", new(Arrangement.Narrow, whenHigh: upright)));
        return Holding(new(name)
        {
            Active = false,
            Components = { new Canvas { Depth = Depth }, new WholeWindow(), layouts },
            Children =
            {
                layouts.Portrait, layouts.Landscape, layouts.Cube,
                new("Garden") { Components = { new Place(), new Slot(SlotKind.Garden), new Image { Fit = Fit.Stretch, StopsTouches = true } } },
            },
        }, parts);
    }

    /// <summary>One of several views of a page, switched off.</summary>
    public static SceneObject View(string name, params SceneObject[] parts) => Holding(new(name) { Active = false }, parts);

    /// <summary>What the baby says.</summary>
    public static SceneObject Bubble(string element, TextStyle style) => new("Bubble")
    {
        Components = { new Place(), new Slot(SlotKind.Bubble), new PopIn { Delay = 0.12f } },
        Children =
        {
            BubbleShape(0xCFE2EE, 0),
            BubbleShape(Color.White, -10),
            Words(element, style, Inset(42, 12, 32)),
        },
    };

    /// <summary>The baby as a picture of the consent folder.</summary>
    public static SceneObject Portrait(string picture) =>
        Hero(new("Portrait") { Components = { new PopIn(), new Breathe(), new Image("consent/" + picture) } });

    /// <summary>The square in which the baby stands, with its shadow.</summary>
    public static SceneObject Hero(SceneObject baby) => new("Hero")
    {
        Components = { new Place(), new Slot(SlotKind.Hero) },
        Children = { new("Shadow") { Components = { Place.Between(0.26f, 0.915f, 0.74f, 1), new Image("consent/shadow") { Fit = Fit.Stretch } } }, baby },
    };

    public static SceneObject Card(float height, params SceneObject[] parts) => Card(new(CardWidth, height), new(CardWidth, height), parts);

    /// <summary>A tall card for a long text; <paramref name="uprightHeight"/> is its height below the baby.</summary>
    public static SceneObject ReadingCard(float uprightHeight, params SceneObject[] parts) =>
        Card(new(CardWidth, TallCard), new(ReadingWidth, uprightHeight), parts);

    /// <summary>Stretches with the card, keeping these distances from its edges.</summary>
    public static Place Inset(float sides, float top, float bottom) =>
        new() { Min = new(0), Max = new(1), Size = new(-2 * sides, -top - bottom), Offset = new(0, (top - bottom) / 2) };

    /// <summary>A label that takes the text of the element that it is named after.</summary>
    public static SceneObject Words(string element, TextStyle style, Place place) =>
        new(element) { Components = { place, new FittedLabel(style), new Label("", style) { Wraps = true } } };

    /// <summary>A row across the card, from its top.</summary>
    public static Place Row(float top, float height, float width = 720) => new(Anchor.Top, width, height, 0, top);

    /// <summary>A long button with words on it, and a picture before them where one is named.</summary>
    public static SceneObject Pill(string name, string element, string color, Place place, Button? button, string? picture = null)
    {
        var height = place.Size.Y;
        var indent = picture == null ? 0 : height * 0.6f;
        var words = new Place { Min = new(0), Max = new(1), Size = new(-height * 0.55f - indent, -height * 0.26f), Offset = new(indent / 2, -height * 0.03f) };
        SceneObject pill = new(name)
        {
            Components = { place, new Image("ui/pill_" + color) { Edge = 63, EdgeScale = height / 128 } },
            Children = { Words(element, onButton, words) },
        };
        if (button != null) pill.Components.Add(button);
        if (picture != null)
            pill.Children.Add(new("Picture") { Components = { new Place(Anchor.Left, indent, indent, height * 0.2f, -3), new Image(picture) } });
        return pill;
    }

    /// <summary>Sits on the card's upper right corner.</summary>
    public static SceneObject Close(Action close) =>
        new PictureButton("Close", "ui/close", new Place(Anchor.TopRight, 130, 130, 26, -30), close) { Delay = AfterTheCard };

    /// <summary>Sits on the card's upper left corner.</summary>
    public static SceneObject Back(Action back) =>
        new PictureButton("Back", "ui/back", new Place(Anchor.TopLeft, 130, 130, -12, -28), back) { Delay = AfterTheCard };

    /// <summary>A button on a page of the hub that opens one of these pages.</summary>
    public static SceneObject Door(string name, string picture, float x, float y, Action open) => new(name)
    {
        Components = { new Canvas() },
        Children = { new PictureButton(name + " icon", picture, Place.At(x, y, 150, 150), open) },
    };

    public static SceneObject With(this SceneObject item, params Component[] components)
    {
        foreach (var component in components) item.Components.Add(component);
        return item;
    }

    public static SceneObject OnlyIf(this SceneObject item, bool isShown)
    {
        item.Active = isShown;
        return item;
    }

    static SceneObject Card(Vector2 beside, Vector2 below, SceneObject[] parts) => Holding(new("Card")
    {
        Components =
        {
            new Place(), new Slot(SlotKind.Card) { CardSize = (beside, below) }, new PopIn { Delay = 0.05f },
            new Image("ui/panel_blue") { Edge = 60, EdgeScale = 1.5f },
        },
    }, parts);

    /// <summary>Twice, one a little above the other, it looks as thick as the buttons.</summary>
    static SceneObject BubbleShape(Color color, float down) => new("Shape")
    {
        Position = new(0, down, 0),
        Components = { new Box(color) { Radius = 80 } },
        Children = { new("Tail") { Turn = new(0, 0, 45), Components = { new Place(Anchor.Bottom, 80, 80, -130, 28), new Box(color) { Radius = 12 } } } },
    };

    static SceneObject Holding(SceneObject parent, SceneObject[] children)
    {
        foreach (var child in children) parent.Children.Add(child);
        return parent;
    }

    static SceneObject Layout(string name, PageLayout layout) => new(name) { Active = false, Components = { layout } };
}
