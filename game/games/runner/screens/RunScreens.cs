using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>What lies over a run that stands still, and over one that has ended.</summary>
static class RunScreens
{
    static readonly TextStyle big = new(170, 0x2F80ED);
    static readonly TextStyle plain = new(90);
    static readonly TextStyle small = new(64, Color.White) { Outline = 9, OutlineColor = 0x4A2C2A };

    /// <summary>Everything on it lies within 1400 x 1080 units, and so has room in a window of any shape.</summary>
    public static Canvas Sheet(int depth = 100) => new() { Depth = depth, Reference = new(1400, 1080) };

    public static SceneObject Pause()
    {
        var panel = new UIPauseMenue();
        panel.Mute = Sound("Mute", "ui/sound", () => panel.MuteSound());
        panel.UnMute = Sound("UnMute", "ui/sound_off", () => panel.UnMuteSound());
        return new("Pause Panel")
        {
            Active = false,
            Components = { Sheet(110), panel },
            Children =
            {
                Veil(),
                Knob("Home", "ui/home", -576, 240, ZelvoraController.Leave),
                Knob("Restart", "ui/replay", -288, 240, Calls.On<GUIScript>(static screen => screen.RestartGame())),
                Knob("Resume", "ui/play", 77, 380, () => panel.Resume()),
                panel.Mute, panel.UnMute,
            },
        };
    }

    public static SceneObject GameOver()
    {
        var screen = new UIGameOver { CurrentScore = new("0", big), BestScore = new("0", plain), CoinsEarn = new("0", plain), TotalCoins = new("0", small) };
        var again = new CountDownPlayAgain { myUIGameOver = screen, text = new("10", small) };
        return new("Game Over")
        {
            Active = false,
            Components = { Sheet(110), screen, again },
            Children =
            {
                Veil(),
                new("Baby") { Components = { new Place(Anchor.Center, 292, 292, 0, -390), new Image("runner/laughs"), new PopIn { Delay = 0.2f } } },
                new("Card")
                {
                    Components = { new Place(Anchor.Center, 980, 540, 0, -32), new Image("ui/panel") { Edge = 60, Fit = Fit.Stretch }, new PopIn() },
                    Children =
                    {
                        Line("Metres", "runner/metres", 0.3f, 190, screen.CurrentScore),
                        Line("Best", "ui/star", 0.6f, 110, screen.BestScore),
                        Line("Earned", "runner/coin", 0.81f, 110, screen.CoinsEarn),
                    },
                },
                Knob("Home", "ui/home", -230, 230, ZelvoraController.Leave, 389),
                Knob("Again", "ui/replay", 77, 290, () => screen.RestartGame(), 389),
                RunDisplay.Plate("Owned", "runner/coin", screen.TotalCoins, -40, 380, Anchor.TopRight),
                new("Seconds") { Components = { new Place(Anchor.Center, 140, 100, 307, 389), again.text } },
                screen.Party,
            },
        };
    }

    /// <summary>Back to the hub, in the corner.</summary>
    public static SceneObject Home() => new("Home")
    {
        Components = { new Place(Anchor.TopLeft, 180, 180, 36, 36), new Image("ui/home"), new Button(ZelvoraController.Leave), new PopIn() },
    };

    static SceneObject Veil() => new("Veil") { Components = { new Box(new Color(0x2B4A66).Fade(0.55f)) { Radius = 0, StopsTouches = true } } };

    static SceneObject Sound(string name, string picture, Action change) => Knob(name, picture, 461, 240, change);

    static SceneObject Knob(string name, string picture, float x, float size, Action pressed, float y = 0) => new(name)
    {
        Components = { new Place(Anchor.Center, size, size, x, y), new Image(picture), new Button(pressed), new PopIn() },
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
