using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Button = Playhouse.Engine.Interface.Button;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>A smiling flower that turns above a meadow, and a column of lollipops that want to sit on its ring.</summary>
public sealed class RotatorScene : Scene
{
    const float MiddleSize = 4.7f;

    static readonly Vector2 leastRoom = new(1160, 1500); // canvas units that every window shows

    static readonly TextStyle levelStyle = new(1.25f), lineStyle = new(52);
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Spin, (0, 0), (10, -360, Ease.Linear) } } };

    public override Orientation Orientation => Orientation.Portrait;

    public override IEnumerable<SceneObject> Objects()
    {
        var playmate = Playmate.Make();
        var camera = new Camera { Flat = true, Size = RotatorConstant.ViewHeight / 2, Clear = Clear.Depth, Far = 100, Background = RotatorConstant.BackgroundColor };
        var (circle, game) = Circle();
        var (buttons, intro, canvas) = Buttons(camera, playmate.Get<Playmate>()!);
        return
        [
            Background(),
            new("Main Camera") { Position = new(0, 2, -10), Components = { camera, new SceneMusic("music/rotator") }, Children = { Cloud(playmate) } },
            new("Light") { Components = { new SceneLight { Floor = -40 } } },
            new("Controller") { Components = { new ZelvoraController(), new FillsWindow(), new SoundSwitches(RotatorConstant.Sound, RotatorConstant.Sound) } },
            circle,
            new("Game") { Components = { new RotatorLevelManager(), game } },
            buttons,
            intro,
            new("Canvas Manager") { Components = { canvas } },
            PointingHand.WhenIdle(() => game is { Level: 1, canShoot: true, Dots: [var first, ..] } && !IntroMenu.Instance.IsOn ? first.Object : null),
        ];
    }

    /// <summary>The sky takes the camera's colour, also beside the picture.</summary>
    static SceneObject Background() => new("Background")
    {
        Components = { new Canvas { Depth = -1 } },
        Children =
        {
            new("Sky") { Components = { new Image("rotator/sky") { Fit = Fit.Cover }, new UpdateColorEqualCamColor() } },
            new("Meadow") { Components = { new Image("rotator/meadow") { Fit = Fit.Cover } } },
        },
    };

    /// <summary>The baby watches from above and stays in the picture while the rings change.</summary>
    static SceneObject Cloud(SceneObject playmate)
    {
        (playmate.Position, playmate.Scale) = (new(0, 0.5f, -1), new(2.3f));
        return new("Cloud")
        {
            Position = new(0, 7.9f, 40),
            Components = { new Sprite("backgrounds/cloud_0") { Size = new(10, 4), DrawOrder = -8 } },
            Children = { playmate },
        };
    }

    static (SceneObject, RotatorGameManager) Circle()
    {
        var number = new TextVisual("1", levelStyle) { DrawOrder = 9 };
        var face = new Sprite("rotator/smile") { Size = new(MiddleSize), DrawOrder = 7 };
        var look = new SceneObject("Look")
        {
            Components = { new Sprite("rotator/middle") { Size = new(MiddleSize), Tint = RotatorConstant.DotColor, DrawOrder = 6 }, new Flower(face) },
            Children =
            {
                new("Face") { Components = { face } },
                new("Badge")
                {
                    Position = new(0, -1.55f, 0),
                    Components = { new Sprite("ui/pill_cream") { Size = new(3.3f, 1.5f), DrawOrder = 8 } },
                    Children = { new("Number") { Position = new(0, 0.06f, 0), Components = { number } } },
                },
            },
        };
        var middle = new SceneObject("SpriteCircleCenter") { Children = { look } };
        var petals = new SceneObject("Petals") { Components = { new Sprite("rotator/petals") { Size = new(2.2f) } } };
        var border = new SceneObject("Border") { Children = { petals } };
        var pool = new Pool(DotManager.Make()) { Stock = 20, Most = 30 };
        var game = new RotatorGameManager
        {
            CircleTransform = middle, CircleBorder = border, petals = petals, textNumLevel = number, flower = look.Get<Flower>()!, dots = pool,
        };
        return (new("Circle") { Components = { pool }, Children = { border, middle } }, game);
    }

    static (SceneObject, SceneObject, RotatorCanvasManager) Buttons(Camera camera, Playmate playmate)
    {
        var line = new Label("", lineStyle);
        var next = Round("Next level", "ui/next", Corner(Anchor.Top, 300, 30), Act(static m => m.PlayNextLevel()), new Group());
        var last = Round("Previous level", "ui/previous", Corner(Anchor.Top, -300, 30), Act(static m => m.OnClickedButtonPreviousLevel()), new Group());
        var gear = Round("Settings", "ui/settings", Corner(Anchor.TopRight, -18, 30), Act(static m => m.OnClickedSetting()));
        var sound = new SwitchButton("Sound", "ui/sound", Corner(Anchor.TopRight, -18, 30), RotatorConstant.Sound);
        sound.Get<Button>()!.Pressed += Act(static m => m.OnClickedSetting());
        var back = Round("Menu", "ui/levels", Corner(Anchor.TopRight, -18, 30), Act(static m => m.OnClickedOpenIntro()));
        var unlock = Round("Unlock", "rotator/plaster", Corner(Anchor.BottomLeft, 60, -60), Act(static m => m.HideButtonUnlock()));
        var column = new SceneObject("Settings column") { Components = { new FoldingColumn() }, Children = { back, sound, gear } };
        var canvas = new RotatorCanvasManager
        {
            camera = camera, playmate = playmate, m_levelText = line, gridLayoutGroup = column.Get<FoldingColumn>()!,
            buttonNextLevel = next, buttonLastLevel = last, buttonSetting = gear, buttonUnlock = unlock,
        };
        var buttons = new SceneObject("Buttons")
        {
            Components = { new Canvas { Reference = leastRoom } },
            Children =
            {
                new("Level line") { Components = { new Place(Anchor.Top, 440, FoldingColumn.ButtonSize, 0, 30), new Box(Palette.Cream) { Radius = 60, Rim = 8 } }, Children = { new("Text") { Components = { Place.Fill(24), line } } } },
                last, next, unlock, new HomeButton(), column,
            },
        };
        return (buttons, Intro(), canvas);
    }

    static SceneObject Intro() => new("Intro menu")
    {
        Components = { new Canvas { Depth = 110, Reference = leastRoom }, new Group { Opacity = 0 }, new IntroMenu() },
        Children =
        {
            new("Sky") { Components = { new Image("rotator/sky") { Fit = Fit.Cover, Tint = 0xFFC3D6, StopsTouches = true } } },
            new("Meadow") { Components = { new Image("rotator/meadow") { Fit = Fit.Cover } } },
            new("Container")
            {
                Children =
                {
                    new("Petals") { Components = { Place.At(0.5f, 0.44f, 960, 960), new Image("rotator/petals"), new ClipPlayer(turning) { Loops = true } } },
                    new("Play")
                    {
                        Components = { Place.At(0.5f, 0.44f, 380, 380), new Image("ui/play"), new Button(Act(static m => m.OnClickedPlayIntro())), new PopIn() },
                    },
                    new SwitchButton("Intro sound", "ui/sound", Corner(Anchor.BottomRight, -60, -60), RotatorConstant.Sound),
                    new HomeButton(),
                },
            },
            new("PanelHidder")
            {
                Components = { new Box(RotatorConstant.DotColor) { Radius = 0, StopsTouches = true } },
                Children = { new("Flower") { Components = { Place.At(0.5f, 0.44f, 960, 960), new Image("rotator/petals") } } },
            },
        },
    };

    static SceneObject Round(string name, string picture, Place place, Action press, params Component[] more)
    {
        var button = new SceneObject(name) { Components = { place, new Image(picture), new Button(press) } };
        foreach (var component in more) button.Components.Add(component);
        return button;
    }

    /// <summary>Turns about its middle.</summary>
    static Place Corner(Anchor corner, float x, float y)
    {
        var at = corner.Fraction();
        return new()
        {
            Min = at, Max = at, Size = new(FoldingColumn.ButtonSize), Offset = new Vector2(x, y) + (new Vector2(0.5f) - at) * FoldingColumn.ButtonSize,
        };
    }

    static Action Act(Action<RotatorCanvasManager> press) => () => press(RotatorCanvasManager.Instance);
}
