/*
 * Builds the two pages of the game as trees of scene objects: Buttons makes the controls around
 * the ring together with the RotatorCanvasManager that runs them, and Intro makes the menu with
 * its bank of clouds. Presses go through Act to the manager's Instance, so they need that manager
 * to be in the scene. Buttons returns it beside the page, not inside it, and leaves both to the
 * caller.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Button = Playhouse.Engine.Interface.Button;

namespace Playhouse.Game.Games.Puzzles.Rotator;

/// <summary>The buttons around the ring, and the menu that lies over the game at first.</summary>
static class RotatorPages
{
    /// <summary>
    /// The loop runs from 0 through 7, so each row has eight puffs, spread from the top of the page
    /// to its bottom.
    /// </summary>
    const int CloudPuffs = 7;

    static readonly Color cloudColor = 0xF7FCFF, cloudShade = 0xCDE9F6;
    static readonly Vector2 leastRoom = new(1160, 1440); // canvas units that every window shows
    static readonly TextStyle lineStyle = new(52);
    /// <summary>
    /// A full turn ends where it began, so the loop shows no jump.
    /// </summary>
    static readonly MotionClip turning = new("Turning") { Curves = { { Property.Spin, (0, 0), (10, -360, Ease.Linear) } } };

    /// <summary>Around the ring.</summary>
    public static (SceneObject Page, RotatorCanvasManager Canvas) Buttons(Camera camera, Playmate playmate)
    {
        var line = new Label("", lineStyle);
        // SetButtonActive needs the Group on this button and the previous one. The two stand 600
        // units apart in both layouts: at -300 and 300 along the top, at -630 and -30 in the wide
        // corner, with the level's number between them.
        var next = Round("Next level", "ui/next", Corner(Anchor.Top, 300, 30), Act(static m => m.PlayNextLevel()), new Group(), Wide(0));
        var last = Round("Previous level", "ui/previous", Corner(Anchor.Top, -300, 30),
            Act(static m => m.OnClickedButtonPreviousLevel()), new Group(), Wide(-600));
        // Gear, sound and menu button share one place; the Spacing of the column draws them apart.
        var gear = Round("Settings", "ui/settings", Corner(Anchor.TopRight, -18, 30), Act(static m => m.OnClickedSetting()));
        var sound = new SwitchButton("Sound", "ui/sound", Corner(Anchor.TopRight, -18, 30), RotatorConstant.Sound);
        // Added to what the switch does itself, so one tap changes the sound and also folds the
        // column.
        sound.Get<Button>().Pressed += Act(static m => m.OnClickedSetting());
        var back = Round("Menu", "ui/levels", Corner(Anchor.TopRight, -18, 30), Act(static m => m.OnClickedOpenIntro()));
        var unlock = Round("Unlock", "rotator/plaster", Corner(Anchor.BottomLeft, 60, -60), Act(static m => m.OnClickedUnlock()));
        var column = new SceneObject("Settings column") { Components = { new FoldingColumn() }, Children = { back, sound, gear } };
        var canvas = new RotatorCanvasManager
        {
            camera = camera, playmate = playmate, m_levelText = line, gridLayoutGroup = column.Get<FoldingColumn>(),
            buttonNextLevel = next, buttonLastLevel = last, buttonSetting = gear, buttonUnlock = unlock,
        };
        var buttons = new SceneObject("Buttons")
        {
            Components = { new Canvas { Reference = leastRoom } },
            Children =
            {
                new("Level line")
                {
                    Components =
                    {
                        new Place(Anchor.Top, 430, 130, 0, 40), new WidePlace(new(Anchor.BottomRight, 430, 130, -190, -40)),
                        new Box(Palette.Cream) { Radius = 60, Rim = 8 },
                    },
                    Children = { new("Text") { Components = { Place.Fill(24), line } } },
                },
                last, next, unlock, new HomeButton(), column,
            },
        };
        return (buttons, canvas);
    }

    public static SceneObject Intro(Scenery scenery)
    {
        // Made ahead of the tree because the pointing hand needs it, too. It shares its centre
        // with the petals, which therefore turn around it.
        var play = new SceneObject("Play")
        {
            Components = { Place.At(0.5f, 0.44f, 380, 380), new Image("ui/play"), new Button(Act(static m => m.OnClickedPlayIntro())), new PopIn() },
        };
        return new("Intro menu")
        {
            Components = { new Canvas { Depth = 110, Reference = leastRoom }, new Group { Opacity = 0 }, new IntroMenu() },
            Children =
            {
                new("Sky") { Components = { new Image("rotator/sky") { Fit = Fit.Cover, Tint = 0xFFC3D6, StopsTouches = true } } },
                new("Place") { Components = { scenery.IntroPlace } },
                new("Container")
                {
                    Children =
                    {
                        new("Petals") { Components = { Place.At(0.5f, 0.44f, 960, 960), scenery.IntroPetals, new ClipPlayer(turning) { Loops = true } } },
                        play,
                        new SwitchButton("Intro sound", "ui/sound", Corner(Anchor.BottomRight, -60, -60), RotatorConstant.Sound),
                        new HomeButton(),
                        PointingHand.OnMenu(() => play),
                    },
                },
                Clouds(),
            },
        };
    }

    /// <summary>A bank of clouds as large as the page; its left edge is round, so that nobody sees a seam pass.</summary>
    static SceneObject Clouds()
    {
        var bank = new SceneObject("PanelHidder") { Components = { Place.Fill(), new Box(cloudColor) { Radius = 0, StopsTouches = true } } };
        // The shaded row comes first and reaches 70 units further, so it shows as a rim around the
        // lighter one.
        foreach (var (color, reach) in new[] { (cloudShade, IntroMenu.Edge), (cloudColor, IntroMenu.Edge - 70) })
            for (var i = 0; i <= CloudPuffs; i++)
            {
                // Sizes repeat in threes: a reach of 300 would give 600, 550, 500 and 600 again.
                // With half the size as radius each puff is a circle, and as it is centred on the
                // left edge, half of it stands out of the page.
                var size = 2 * reach - i % 3 * 50;
                bank.Children.Add(new("Puff") { Components = { Place.At(0, i / (float)CloudPuffs, size, size), new Box(color) { Radius = size / 2 } } });
            }
        // Comes last, to cover the inner halves of the puffs, whose shaded rims would otherwise
        // show on the bank.
        bank.Children.Add(new("Inside") { Components = { new Box(cloudColor) { Radius = 0 } } });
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
        // The offset counts from the button's middle, so half a button is added towards the
        // inside, and x and y stay distances from edge to edge. At the right edge the fraction is
        // 1: with a button of 100, an x of -18 becomes -18 - 50 = -68. Where the fraction is 0.5,
        // nothing is added.
        var at = corner.Fraction();
        return new()
        {
            Min = at, Max = at, Size = new(FoldingColumn.ButtonSize), Offset = new Vector2(x, y) + (new Vector2(0.5f) - at) * FoldingColumn.ButtonSize,
        };
    }

    /// <summary>In wide windows the ring reaches the top, so the level's number and the ways to others stand in the lower right corner.</summary>
    static WidePlace Wide(float x) => new(Corner(Anchor.BottomRight, x - 30, -30));

    /// <summary>
    /// Looks the manager up at each press, not when the page is built. The buttons have to exist
    /// before the manager that is given them, so they cannot hold it themselves.
    /// </summary>
    static Action Act(Action<RotatorCanvasManager> press) => () => press(RotatorCanvasManager.Instance);
}
