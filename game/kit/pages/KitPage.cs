using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Device;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Kit;

/// <summary>A scene of a game on the kit: what all of them need, and the parts from which the pages are made.</summary>
public abstract class KitPage(KitGame game) : Scene
{
    public static readonly TextStyle Number = new(76, Color.White) { Outline = 9, OutlineColor = Palette.Ink };
    public static readonly TextStyle Words = new(54, Color.White) { Outline = 7, OutlineColor = Palette.Ink };

    /// <summary>Width by height; beside a page in a wider window its painting goes on.</summary>
    const float WidestWindow = 2.4f;

    /// <summary>Seconds after which a hand shows the way on; who has won nothing yet does not wait for it.</summary>
    public static float HintPause(KitGame game) => game.LevelManager.GetLastUnlockedLevelInGroup(1) > 1 ? 2 : 0.5f;

    /// <summary>For the thing to touch.</summary>
    public static readonly MotionClip Breathes = new("Breathes")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (0.7f, new Vector3(1.07f, 1.07f, 1)), (1.4f, new Vector3(1, 1, 1)) } },
    };

    /// <summary>The pages take the shape of the window.</summary>
    public override Orientation Orientation => IsWide ? Orientation.Landscape : Orientation.Portrait;

    public override string? Music => game.MenuMusic;

    protected KitGame Game => game;

    /// <summary>The back key has a step to take inside the game.</summary>
    protected virtual bool HasWayBack => true;

    /// <summary>It is laid out for windows that are wider than usual.</summary>
    protected virtual bool FitsWideWindow => true;

    /// <summary>Without a run there is no window yet, and most will be wide.</summary>
    protected bool IsWide { get; } = !Run.Exists || Run.Current.Screen.IsWindowWide;

    public sealed override IEnumerable<SceneObject> Objects()
    {
        yield return new("Controller")
        {
            Components =
            {
                new ZelvoraController { destroyObjectName = [QuitButtonController.Name] }, new NextStep(),
                new SoundSwitches(KitSounds.Music, KitSounds.Effects),
            },
        };
        if (FitsWideWindow) yield return new("Shape") { Components = { new TakesWindow(Screen.WideShape, WidestWindow) } };
        if (game.QuitRules is { } rules && HasWayBack) yield return QuitButtonController.Make(game, rules);
        foreach (var item in Content()) yield return item;
    }

    protected abstract IEnumerable<SceneObject> Content();

    public static SceneObject Background(string picture) => new("Background") { Components = { new Image(picture) { Fit = Fit.Cover } } };

    /// <summary>A canvas for what stands in one column around the middle, whatever the picture's shape.</summary>
    public static Canvas Column(int depth = 100) => new() { Depth = depth, Reference = new(1080, 1500) };

    /// <summary>A place in such a column, counted from its middle.</summary>
    public static Place InColumn(float x, float y, float width, float height) => new(Anchor.Center, width, height, x, y);

    public static SceneObject Caption(string text, Place place) => new("Caption") { Components = { place, new Label(text, Words) } };

    /// <summary>For toys that lead nowhere: they squeak when they are squeezed.</summary>
    public static Button Squeaks() => new(static () => Run.Current.Sound.PlayOnce("effects/squeak_" + Run.Current.Random.Next(1, 4))) { Sound = "" };

    /// <summary>To the hub. It lies over the end of a level, too.</summary>
    protected static SceneObject WayHome() => new("Way home")
    {
        Components = { new Canvas { Depth = LevelEndPage.Depth + 10 } },
        Children = { new HomeButton() },
    };

    /// <summary>To the game's own pages, below the way home.</summary>
    protected SceneObject WayBack() => new("Way back")
    {
        Components = { new Canvas { Depth = 150 } },
        Children = { new ButtonLevels(game).With("Back", "ui/levels", PictureButton.BelowHome(0)) },
    };
}
