using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Puzzles.Common;
using Button = Playhouse.Engine.Interface.Button;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>A smiling flower that turns above a meadow, and a column of lollipops that want to sit on its ring.</summary>
public sealed class RotatorScene : Scene
{
    const float BadgeWidth = 5.8f;

    const int CloudPuffs = 7;

    static readonly Color CloudColor = 0xF7FCFF, CloudShade = 0xCDE9F6;

    static readonly Vector2 leastRoom = new(1160, 1440); // canvas units that every window shows

    static readonly TextStyle levelStyle = new(2.2f), lineStyle = new(52);
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Spin, (0, 0), (10, -360, Ease.Linear) } } };

    public override Orientation Orientation => Orientation.Portrait;

    public override IEnumerable<SceneObject> Objects()
    {
        var garden = Garden.Of(Garden.NumberOf(Math.Clamp(Run.Current.Prefs.GetInt(RotatorConstant.LAST_LEVEL_PLAYED, 1), 1, Level.maxLevel)));
        var playmate = Playmate.Make();
        var camera = new Camera { Flat = true, Size = RotatorConstant.ViewHeight / 2, Clear = Clear.Depth, Far = 100, Background = garden.Sky };
        var cloud = Cloud(playmate);
        var bowl = Bowl.Make();
        var company = new SceneObject("Company") { Children = { cloud, bowl } };
        var view = new RingView { Camera = camera, Company = company, Cloud = cloud, Bowl = bowl };
        var scenery = new Scenery(garden);
        var (circle, game) = Circle(view, scenery);
        var (buttons, intro, canvas) = Buttons(camera, playmate.Get<Playmate>()!, scenery.IntroPlace);
        return
        [
            Background(scenery),
            new("View")
            {
                Components = { view },
                Children = { new("Main Camera") { Position = new(0, RingView.Height, -10), Components = { camera, new SceneMusic(garden.Tune) }, Children = { company } } },
            },
            new("Light") { Components = { new SceneLight { Floor = -40 } } },
            new("Controller") { Components = { new ZelvoraController(), new TwoLayouts(), new SoundSwitches(RotatorConstant.Sound, RotatorConstant.Sound) } },
            circle,
            new("Game") { Components = { new RotatorLevelManager(), game } },
            buttons,
            intro,
            new("Canvas Manager") { Components = { canvas } },
            PointingHand.WhenIdle(() => game is { canShoot: true, Dots: [var first, ..] } && !IntroMenu.Instance.IsOn ? first.Object : null),
        ];
    }

    /// <summary>The sky takes the camera's colour, also beside the picture.</summary>
    static SceneObject Background(Scenery scenery) => new("Background")
    {
        Components = { new Canvas { Depth = -1 }, scenery },
        Children =
        {
            new("Sky") { Components = { new Image("rotator/sky") { Fit = Fit.Cover }, new UpdateColorEqualCamColor() } },
            new("Place before") { Components = { scenery.PlaceBefore } },
            new("Place") { Components = { scenery.Place } },
        },
    };

    /// <summary>The baby watches from above and stays in the picture while the rings change.</summary>
    static SceneObject Cloud(SceneObject playmate)
    {
        (playmate.Position, playmate.Scale) = (new(0, 0.5f, -1), new(2.3f));
        return new("Cloud")
        {
            Components = { new Sprite("backgrounds/cloud_0") { Size = new(10, 4), DrawOrder = -8 } },
            Children = { playmate },
        };
    }

    static (SceneObject, RotatorGameManager) Circle(RingView view, Scenery scenery)
    {
        var number = new TextVisual("1", levelStyle) { DrawOrder = 9 };
        var face = new Sprite("rotator/smile") { Size = new(Scenery.MiddleSize), DrawOrder = 7 };
        var look = new SceneObject("Look")
        {
            Components = { scenery.Middle, new Flower(face) },
            Children =
            {
                new("Face") { Components = { face } },
                new("Badge")
                {
                    Position = new(0, -2.75f, 0),
                    Components = { new Sprite("ui/pill_cream") { Size = new(BadgeWidth, 2.65f), DrawOrder = 8 } },
                    Children = { new("Number") { Position = new(0, 0.1f, 0), Components = { number } } },
                },
            },
        };
        var middle = new SceneObject("Flower") { Children = { look } };
        var centre = new SceneObject("SpriteCircleCenter") { Children = { middle } };
        var petals = new SceneObject("Petals") { Components = { scenery.Petals } };
        var border = new SceneObject("Border") { Children = { petals } };
        var pool = new Pool(DotManager.Make()) { Stock = 20, Most = 30 };
        var game = new RotatorGameManager
        {
            CircleTransform = centre, CircleBorder = border, petals = petals, middle = middle, textNumLevel = number, flower = look.Get<Flower>()!,
            dots = pool, view = view,
        };
        return (new("Circle") { Components = { pool }, Children = { border, centre } }, game);
    }

    static (SceneObject, SceneObject, RotatorCanvasManager) Buttons(Camera camera, Playmate playmate, Image introPlace)
    {
        var line = new Label("", lineStyle);
        var next = Round("Next level", "ui/next", Corner(Anchor.Top, 300, 30), Act(static m => m.PlayNextLevel()), new Group(), Wide(0));
        var last = Round("Previous level", "ui/previous", Corner(Anchor.Top, -300, 30), Act(static m => m.OnClickedButtonPreviousLevel()), new Group(), Wide(-600));
        var gear = Round("Settings", "ui/settings", Corner(Anchor.TopRight, -18, 30), Act(static m => m.OnClickedSetting()));
        var sound = new SwitchButton("Sound", "ui/sound", Corner(Anchor.TopRight, -18, 30), RotatorConstant.Sound);
        sound.Get<Button>()!.Pressed += Act(static m => m.OnClickedSetting());
        var back = Round("Menu", "ui/levels", Corner(Anchor.TopRight, -18, 30), Act(static m => m.OnClickedOpenIntro()));
        var unlock = Round("Unlock", "rotator/plaster", Corner(Anchor.BottomLeft, 60, -60), Act(static m => m.OnClickedUnlock()));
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
                new("Level line")
                {
                    Components = { new Place(Anchor.Top, 430, 130, 0, 40), new WidePlace(new(Anchor.BottomRight, 430, 130, -190, -40)), new Box(Palette.Cream) { Radius = 60, Rim = 8 } },
                    Children = { new("Text") { Components = { Place.Fill(24), line } } },
                },
                last, next, unlock, new HomeButton(), column,
            },
        };
        return (buttons, Intro(introPlace), canvas);
    }

    static SceneObject Intro(Image place) => new("Intro menu")
    {
        Components = { new Canvas { Depth = 110, Reference = leastRoom }, new Group { Opacity = 0 }, new IntroMenu() },
        Children =
        {
            new("Sky") { Components = { new Image("rotator/sky") { Fit = Fit.Cover, Tint = 0xFFC3D6, StopsTouches = true } } },
            new("Place") { Components = { place } },
            new("Container")
            {
                Children =
                {
                    new("Petals") { Components = { Place.At(0.5f, 0.44f, 960, 960), new Image("rotator/petals_0"), new ClipPlayer(turning) { Loops = true } } },
                    new("Play")
                    {
                        Components = { Place.At(0.5f, 0.44f, 380, 380), new Image("ui/play"), new Button(Act(static m => m.OnClickedPlayIntro())), new PopIn() },
                    },
                    new SwitchButton("Intro sound", "ui/sound", Corner(Anchor.BottomRight, -60, -60), RotatorConstant.Sound),
                    new HomeButton(),
                },
            },
            Clouds(),
        },
    };

    /// <summary>A bank of clouds as large as the page; its left edge is round, so that nobody sees a seam pass.</summary>
    static SceneObject Clouds()
    {
        var bank = new SceneObject("PanelHidder") { Components = { Place.Fill(), new Box(CloudColor) { Radius = 0, StopsTouches = true } } };
        foreach (var (color, reach) in new[] { (CloudShade, IntroMenu.Edge), (CloudColor, IntroMenu.Edge - 70) })
            for (var i = 0; i <= CloudPuffs; i++)
            {
                var size = 2 * reach - i % 3 * 50;
                bank.Children.Add(new("Puff") { Components = { Place.At(0, i / (float)CloudPuffs, size, size), new Box(color) { Radius = size / 2 } } });
            }
        bank.Children.Add(new("Inside") { Components = { new Box(CloudColor) { Radius = 0 } } });
        return bank;
    }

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

    /// <summary>In wide windows the ring reaches the top, so the level's number and the ways to others stand in the lower right corner.</summary>
    static WidePlace Wide(float x) => new(Corner(Anchor.BottomRight, x - 30, -30));

    static Action Act(Action<RotatorCanvasManager> press) => () => press(RotatorCanvasManager.Instance);
}
