using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What lies over a run that stands still, and over one that has ended.</summary>
static class RunScreens
{
    public static readonly Color Shade = 0x2B4A66;

    const int Depth = 110;

    static readonly TextStyle big = new(170, Palette.Blue);
    static readonly TextStyle plain = new(90);
    static readonly TextStyle count = new(66);
    static readonly TextStyle small = new(64, Color.White) { Outline = 9, OutlineColor = Palette.Ink };
    static readonly TextStyle huge = new(420, Color.White) { Outline = 34, OutlineColor = Palette.Ink };

    /// <summary>For the button that is meant.</summary>
    public static readonly MotionClip Breathing = new("Breathing")
    {
        Curves = { { Property.Scale, (0, new Vector3(1)), (0.5f, new Vector3(1.08f)), (1, new Vector3(1)) } },
    };

    /// <summary>Everything on it lies within 1400 x 1080 units, and so has room in a window of any shape.</summary>
    public static Canvas Sheet(int depth = 100) => new() { Depth = depth, Reference = new(1400, 1080) };

    /// <summary>Dims all that lies below, and keeps touches from it.</summary>
    public static SceneObject Veil(float dark = 0.55f) => new("Veil") { Components = { new Box(Shade.Fade(dark)) { Radius = 0, StopsTouches = true } } };

    /// <returns>The panel, and the countdown that follows it.</returns>
    public static (SceneObject Panel, SceneObject CountDown) Pause()
    {
        var panel = new UIPauseMenue { CountDownValue = new("Number") { Active = false, Components = { new Label("", huge), new PopIn(), new Countdown(2, holds: true) } } };
        panel.Mute = new PictureButton("Mute", "ui/sound", new Place(Anchor.Center, 210, 210, 560), panel.MuteSound);
        panel.UnMute = new PictureButton("UnMute", "ui/sound_off", new Place(Anchor.Center, 210, 210, 560), panel.UnMuteSound);
        var pause = new SceneObject("Pause Panel")
        {
            Active = false,
            Components = { Sheet(Depth), panel, new HoldsTime() },
            Children =
            {
                Veil(),
                new PictureButton("Home", "ui/home", new Place(Anchor.Center, 210, 210, -580), ZelvoraController.Leave),
                new PictureButton("Menu", "ui/levels", new Place(Anchor.Center, 210, 210, -340), panel.MainMenue),
                new PictureButton("Restart", "ui/replay", new Place(Anchor.Center, 210, 210, -100), Calls.On<GUIScript>(static screen => screen.RestartGame())),
                new PictureButton("Resume", "ui/play", new Place(Anchor.Center, 360, 360, 240), panel.ResumeWithCountDown),
                panel.Mute, panel.UnMute,
            },
        };
        return (pause, new("Countdown") { Components = { Sheet(Depth) }, Children = { panel.CountDownValue } });
    }

    /// <summary>The offer to go on after a crash. What may follow it is set on its <see cref="MyProgress"/>.</summary>
    public static SceneObject Revive()
    {
        var panel = new ReviewUI { KeyNeeded = new("1", huge with { Size = 150, Outline = 16 }), RemainingUI = new("9", count), ForGround = new() };
        panel.BuyButtonsRoot = ShopPanels.Lives(Depth + 8, staysOpen: true, panel.CloseMoreLives);
        panel.BuyButtonsRoot.Components.Add(new HoldsTime());
        var heart = new PictureButton("Revive", "ui/round_green", new Place(Anchor.Center, 400, 400, 0, 40), panel.ReviewNow);
        heart.Components.Add(new ClipPlayer(Breathing) { Loops = true });
        heart.Children.Add(new("Heart") { Components = { new Place(Anchor.Center, 290, 290, 0, 4), new Image("ui/heart") } });
        heart.Children.Add(new("Lives") { Components = { new Place(Anchor.Center, 200, 170, 0, -4), panel.KeyNeeded } });
        panel.ReviewRoot = new("Revive Root")
        {
            Active = false,
            Children =
            {
                new("Revive Panel")
                {
                    Components = { Sheet(Depth), panel },
                    Children =
                    {
                        Veil(),
                        new("Baby") { Components = { new Place(Anchor.Center, 300, 300, 0, -320), new Image("runner/hopes"), new PopIn() } },
                        heart,
                        new("Time")
                        {
                            Components = { new Place(Anchor.Center, 820, 84, 0, 340), new Box(Palette.Cream) { Radius = 42 }, new PopIn { Delay = 0.1f } },
                            Children = { new("Bar") { Components = { Place.Fill(12), new Box(Palette.Orange) { Radius = 30 }, panel.ForGround } } },
                        },
                        new PictureButton("Menu", "ui/levels", new Place(Anchor.Center, 220, 220, -450, 40), panel.LoadMainMenue),
                        Pill("Owned", "ui/heart", panel.RemainingUI, new(Anchor.Center, 230, 104, 440, 0)),
                    },
                },
                panel.BuyButtonsRoot,
            },
        };
        panel.ForGround.MyRoot = panel.ReviewRoot;
        return panel.ReviewRoot;
    }

    /// <param name="display">The screen of the run, which goes.</param>
    public static SceneObject GameOver(SceneObject display)
    {
        var screen = new UIGameOver
        {
            CurrentScore = new("0", big), BestScore = new("0", plain), CoinsEarn = new("0", plain), TotalCoins = new("0", count), DisableObject = { display },
        };
        return Result("Game Over", screen,
        [
            new("Baby") { Components = { new Place(Anchor.Center, 292, 292, 0, -390), new Image("runner/laughs"), new PopIn { Delay = 0.2f } } },
            Card(
                Line("Metres", "runner/metres", 0.3f, 190, screen.CurrentScore), Line("Best", "ui/star", 0.6f, 110, screen.BestScore),
                Line("Earned", "runner/coin", 0.81f, 110, screen.CoinsEarn)),
            new PictureButton("Home", "ui/home", new Place(Anchor.Center, 220, 220, -390, 389), ZelvoraController.Leave),
            new PictureButton("Menu", "ui/levels", new Place(Anchor.Center, 220, 220, -140, 389), screen.MainMenue),
            new PictureButton("Again", "ui/replay", new Place(Anchor.Center, 290, 290, 160, 389), screen.RestartGame),
            Pill("Owned", "runner/coin", screen.TotalCoins, new(Anchor.TopLeft, 330, 104, 40, 40)),
            screen.Party,
        ]);
    }

    /// <param name="display">The screen of the run, which goes.</param>
    public static SceneObject GameWin(SceneObject display)
    {
        var screen = new UIGameOverWin
        {
            CurrentScore = new("0", plain), Coins = new("0", plain), LevelNo = new("1", huge with { Size = 150, Outline = 14 }), DisableWithDealy = display,
        };
        var party = new SceneObject("Party") { Active = false, Components = { new Confetti() } };
        screen.EnableObject.Add(party);
        screen.nextLevel = new PictureButton("Next", "ui/next", new Place(Anchor.Center, 300, 300, 225, 389), screen.Next);
        screen.CommingSoonButton = new PictureButton("Map", "ui/tick", new Place(Anchor.Center, 300, 300, 225, 389), screen.Next);
        screen.LastLvelBackGround = new("Rays") { Components = { new Place(Anchor.Center, 900, 900, 0, -330), new Image("kit/rays") { Tint = Palette.Yellow.Fade(0.8f) } } };
        screen.winMessage = new("Baby") { Components = { new Place(Anchor.Center, 300, 300, 330, -330), new Image("runner/laughs"), new PopIn { Delay = 0.4f } } };
        screen.LastLevelGatRoot = new("Next Star") { Components = { new Place(Anchor.Center, 220, 220, 330, -310), new Image("ui/star_empty"), new PopIn { Delay = 0.4f } } };
        return Result("GameOverWin", screen,
        [
            screen.LastLvelBackGround,
            Card(Line("Metres", "runner/metres", 0.48f, 150, screen.CurrentScore), Line("Earned", "runner/coin", 0.77f, 140, screen.Coins)),
            new("Stage")
            {
                Components = { new Place(Anchor.Center, 430, 430, 0, -320), new Image("ui/star"), new PopIn { Delay = 0.2f } },
                Children = { new("Number") { Components = { new Place(Anchor.Center, 230, 170, 0, 22), screen.LevelNo } } },
            },
            screen.winMessage, screen.LastLevelGatRoot,
            new PictureButton("Home", "ui/home", new Place(Anchor.Center, 210, 210, -500, 389), ZelvoraController.Leave),
            new PictureButton("Menu", "ui/levels", new Place(Anchor.Center, 210, 210, -275, 389), screen.MainMenue),
            new PictureButton("Restart", "ui/replay", new Place(Anchor.Center, 210, 210, -50, 389), screen.Restart),
            screen.nextLevel, screen.CommingSoonButton,
            party,
        ]);
    }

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

    static SceneObject Result(string name, ResultScreen screen, SceneObject[] parts)
    {
        var again = new CountDownPlayAgain { myUIGameOver = screen, text = new("10", small) };
        var (characters, karts) = (CharacterSelectionPopup.ForCharacters(), CharacterSelectionPopup.ForKarts());
        (screen.CharactersS, screen.CarS) = (characters.Get<CharacterSelectionPopup>()!, karts.Get<CharacterSelectionPopup>()!);
        var page = new SceneObject(name) { Active = false, Components = { Sheet(Depth), screen, again }, Children = { Veil() } };
        foreach (var part in parts) page.Children.Add(part);
        page.Children.Add(new("Seconds") { Components = { new Place(Anchor.Center, 140, 100, 450, 389), again.text } });
        page.Children.Add(characters);
        page.Children.Add(karts);
        return page;
    }

    static SceneObject Card(params SceneObject[] lines)
    {
        var card = new SceneObject("Card") { Components = { new Place(Anchor.Center, 980, 540, 0, -32), new Image("ui/panel") { Edge = 60, Fit = Fit.Stretch }, new PopIn() } };
        foreach (var line in lines) card.Children.Add(line);
        return card;
    }

    static SceneObject Line(string name, string picture, float y, float size, Label text) => new(name)
    {
        Components = { Place.At(0.5f, y, 760, size) },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, size, size, 40, 0), new Image(picture) } },
            new("Number") { Components = { new Place(Anchor.Right, 500, size, -20, 0), text } },
        },
    };
}
