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
    public static SceneObject Veil() => new("Veil") { Components = { PageVeil.Make(0.55f) } };

    /// <summary>When a page with one way on has been seen, a touch anywhere takes it. It lies below the page's buttons.</summary>
    public static SceneObject Anywhere(Action goOn) => new("Anywhere") { Components = { new Button(goOn) { Sound = "" }, new PopIn { Delay = 2.5f } } };
}
