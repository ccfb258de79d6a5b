using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What the pages of the runner have in common.</summary>
static class RunScreens
{
    public const int Depth = 110; // of pages over the run

    public static readonly Color Shade = 0x2B4A66;

    public static readonly TextStyle Plain = new(90), Count = new(66);
    public static readonly TextStyle Huge = new(420, Color.White) { Outline = 34, OutlineColor = Palette.Ink };

    /// <summary>For the button that is meant.</summary>
    public static readonly MotionClip Breathing = new("Breathing")
    {
        Curves = { { Property.Scale, (0, new Vector3(1)), (0.5f, new Vector3(1.08f)), (1, new Vector3(1)) } },
    };

    /// <summary>Everything on it lies within 1400 x 1080 units, and so has room in a window of any shape.</summary>
    public static Canvas Sheet(int depth = 100) => new() { Depth = depth, Reference = new(1400, 1080) };

    /// <summary>Dims all that lies below, and keeps touches from it.</summary>
    public static SceneObject Veil() => new("Veil") { Components = { new Box(Shade.Fade(0.55f)) { Radius = 0, StopsTouches = true } } };

    /// <summary>When a page with one way on has been seen, a touch anywhere takes it. It lies below the page's buttons.</summary>
    public static SceneObject Anywhere(Action goOn) => new("Anywhere") { Components = { new Button(goOn) { Sound = "" }, new PopIn { Delay = 2.5f } } };

    /// <summary>How much there is of a thing.</summary>
    public static SceneObject Pill(string name, string picture, Label count, Place place) => new(name)
    {
        Components = { place, new Box(Palette.Cream) { Radius = 52, Rim = 9 }, new PopIn() },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, 96, 96, 2, -4), new Image(picture) } },
            new("Number") { Components = { new Place(Anchor.Right, place.Size.X - 104, 80, -14, -4), count } },
        },
    };
}
