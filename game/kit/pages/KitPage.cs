using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>A scene of a game on the kit: what all of them need, and the parts from which the pages are made.</summary>
public abstract class KitPage(KitGame game) : Scene
{
    public static readonly TextStyle Number = new(76, Color.White) { Outline = 9, OutlineColor = 0x4A2C2A };

    /// <summary>Lies over a page while something else is asked.</summary>
    public static readonly Color Shade = new Color(0x43398C).Fade(0.5f);

    /// <summary>For the thing to touch.</summary>
    public static readonly MotionClip Breathes = new("Breathes")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (0.7f, new Vector3(1.07f, 1.07f, 1)), (1.4f, new Vector3(1, 1, 1)) } },
    };

    protected KitGame Game => game;

    protected virtual string Music => game.MenuMusic;

    public sealed override IEnumerable<SceneObject> Objects() =>
    [
        new("Controller") { Components = { new ZelvoraController(), new NextStep(), new SoundSwitches(), new SceneMusic(Music) } },
        new("QuitController") { Components = { new QuitButtonController(game) } },
        new("Developer window") { Components = { new DeveloperWindow(game) } },
        .. Content(),
    ];

    protected abstract IEnumerable<SceneObject> Content();

    protected SceneObject Background() => new("Background") { Components = { new Image(game.Background) { Fit = Fit.Cover } } };

    /// <summary>A button with a picture. It acts when it is let go, on a press that began here.</summary>
    public static SceneObject Button(string name, string picture, Place place, string target, string method, float delay = 0) => new(name)
    {
        Components = { place, new Image(picture), new Button(Calls.Message(target, method)) { OnRelease = true }, new PopIn { Delay = delay } },
    };

    /// <summary>For toys that lead nowhere: they squeak when they are squeezed.</summary>
    public static Button Squeaks() => new(static () => Run.Current.Sound.PlayOnce("effects/squeak_" + Run.Current.Random.Next(1, 4))) { Sound = "" };

    protected static SceneObject BackButton() => Button("Back", "ui/back", Corner(), "QuitController", nameof(QuitButtonController.StepBack));

    protected static Place Corner() => new(Anchor.TopLeft, 150, 150, 30, 30);
}
