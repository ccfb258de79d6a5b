using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What lies over a run that stands still, and over one that has ended.</summary>
static class RunScreens
{
    static readonly TextStyle big = new(120, Color.White) { Outline = 14, OutlineColor = 0x4A2C2A };
    static readonly TextStyle small = new(64, Color.White) { Outline = 9, OutlineColor = 0x4A2C2A };

    public static SceneObject Pause()
    {
        var panel = new UIPauseMenue();
        panel.Mute = Sound("Mute", "ui/sound", () => panel.MuteSound());
        panel.UnMute = Sound("UnMute", "ui/sound_off", () => panel.UnMuteSound());
        return new("Pause Panel")
        {
            Active = false,
            Components = { new Canvas { Depth = 110 }, panel },
            Children =
            {
                Veil(),
                Knob("Home", "ui/home", 0.3f, 240, ZelvoraController.Leave),
                Knob("Resume", "ui/play", 0.5f, 380, () => panel.Resume()),
                panel.Mute, panel.UnMute,
            },
        };
    }

    public static SceneObject GameOver()
    {
        var screen = new UIGameOver { CurrentScore = new("0", big), BestScore = new("0", small), CoinsEarn = new("0", small), TotalCoins = new("0", small) };
        var again = new CountDownPlayAgain { myUIGameOver = screen, text = new("10", small) };
        return new("Game Over")
        {
            Active = false,
            Components = { new Canvas { Depth = 110 }, screen, again },
            Children =
            {
                Veil(),
                Line("Metres", "runner/metres", 0.22f, 200, screen.CurrentScore),
                Line("Best", "ui/star", 0.4f, 120, screen.BestScore),
                Line("Earned", "runner/coin", 0.52f, 120, screen.CoinsEarn),
                Knob("Home", "ui/home", 0.36f, 240, ZelvoraController.Leave, 0.78f),
                Knob("Again", "ui/replay", 0.56f, 320, () => screen.RestartGame(), 0.78f),
                new("Seconds") { Components = { Place.At(0.69f, 0.78f, 140, 100), again.text } },
            },
        };
    }

    static SceneObject Veil() => new("Veil") { Components = { new Box(new Color(0x2B4A66).Fade(0.55f)) { Radius = 0, StopsTouches = true } } };

    static SceneObject Sound(string name, string picture, Action change) => Knob(name, picture, 0.7f, 240, change);

    static SceneObject Knob(string name, string picture, float x, float size, Action pressed, float y = 0.5f) => new(name)
    {
        Components = { Place.At(x, y, size, size), new Image(picture), new Button(pressed), new PopIn() },
    };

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
