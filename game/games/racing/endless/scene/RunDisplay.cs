using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Endless;

/// <summary>What lies over both games: the way out, counters, the button that shoots, the hand that asks for a tap, and the page at the end.</summary>
public sealed class RunDisplay
{
    const string Flag = "endless/flag", Coin = "crossing/coin";

    static readonly TextStyle numbers = new(58, Palette.Ink), result = new(84, Palette.Ink), words = new(46, 0xFFFFFF);

    readonly Canvas canvas = new();
    readonly string shoot;

    /// <param name="shoot">A picture for the button that shoots.</param>
    /// <param name="head">Over this floats the bar of energy.</param>
    /// <param name="hand">Asks for the first tap.</param>
    /// <param name="showsTimes">For developers: how long pictures take.</param>
    public RunDisplay(string shoot, SceneObject head, PointingHand hand, bool showsTimes = false)
    {
        if (showsTimes) Times = new("", numbers);
        this.shoot = shoot;
        var place = new Place(Anchor.Center, 162, 24);
        EnergyFrame = new("Energy")
        {
            Active = false,
            Components = { place, new Box(Palette.Violet) { Radius = 12 } },
            Children = { new("Bar") { Components = { Energy, new Box(Color.White) { Radius = 6 } } } },
        };
        head.Components.Add(new EndlessBillboard(head, canvas, place));
        Hint = new("Tap") { Components = { hand } };
    }

    public Label Coins { get; } = new("0", numbers);
    public Label Distance { get; } = new("0", numbers);
    public Label EndCoins { get; } = new("0", result);
    public Label EndDistance { get; } = new("", result);
    public Label EndButton { get; } = new("", words);
    public SceneObject EnergyFrame { get; }
    public Label? Times { get; }
    public Place Energy { get; } = new(Anchor.Left, 150, 12, 6, 0);
    public Button ShootButton { get; } = new() { Sound = "" };
    public SceneObject Hint { get; }
    public SceneObject GameOver { get; } = new("Game over") { Active = false };

    /// <param name="counters">Beside that of the distance.</param>
    public SceneObject Page(params SceneObject[] counters)
    {
        FillGameOver();
        var page = new SceneObject("Display")
        {
            Components = { canvas },
            Children =
            {
                EnergyFrame,
                new HomeButton(),
                Counter("Distance", Flag, Distance, -40),
                new PictureButton("Shoot", "ui/round_violet", new Place(Anchor.BottomRight, 250, 250, -36, -36), ShootButton)
                {
                    Delay = 0.1f,
                    Children = { new("Picture") { Components = { new Place(Anchor.Center, 176, 176, 0, -6), new Image(shoot) } } },
                },
            },
        };
        foreach (var item in counters.Append(Hint).Append(GameOver)) page.Children.Add(item);
        if (Times != null) page.Children.Add(Speed(Times));
        return page;
    }

    public SceneObject CoinCounter(float x, float y) => Counter("Coins", Coin, Coins, x, y);

    public SceneObject Counter(string name, string picture, Label label, float x, float y = 40, float width = 270) => new(name)
    {
        Components = { new Place(Anchor.TopRight, width, 96, x, y), new Box(Palette.Cream) { Radius = 48, Rim = 7 }, new PopIn { Delay = 0.1f } },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, 104, 104, -14, -2), new Image(picture) } },
            new("Number") { Components = { new Place(Anchor.Right, width - 110, 80, -16, -4), label } },
        },
    };

    /// <summary>How long pictures take, and a choice of how many there are.</summary>
    static SceneObject Speed(Label times) => new("Times")
    {
        Components = { new Place(Anchor.BottomLeft, 600, 80, 40, -30), times },
        Children = { Choice("Every sync", 0, static player => player.VSynchOne()), Choice("Every second sync", 320, static player => player.VSynchTwo()) },
    };

    static SceneObject Choice(string text, float x, Action<TwoDEndlessPlayerControl> chosen) => new(text)
    {
        Components = { new Place(Anchor.TopLeft, 300, 80, x, -90), new Box(Palette.Green) { Radius = 38 }, new Button(Calls.On(chosen)) },
        Children = { new("Text") { Components = { Place.Fill(8), new Label(text, words) } } },
    };

    void FillGameOver()
    {
        var (picture, clock) = (new Image("ui/play"), new Image("ui/round_yellow") { Filling = Filling.Clockwise });
        var again = Calls.On<TwoDEndlessPlayerControl>(static player => player.RestartGame());
        GameOver.Components.Add(new ChoiceClock(picture, clock));
        var panel = new SceneObject("Panel")
        {
            Components = { new Place(Anchor.Center, 820, 620, 110, 30), new Image("ui/panel") { Edge = 60 }, new PopIn { Delay = 0.7f } },
            Children =
            {
                Result(Flag, EndDistance, -185),
                Result(Coin, EndCoins, 205),
                new("Again")
                {
                    Components = { new Place(Anchor.Bottom, 310, 310, 0, -112), clock, new Button(again), new PopIn { Delay = 0.9f } },
                    Children = { new("Picture") { Components = { new Place(Anchor.Center, 252, 252), picture } } },
                },
                new("Words")
                {
                    Components = { new Place(Anchor.Bottom, 420, 76, 0, -34), new Box(Palette.Green) { Radius = 38 } },
                    Children = { new("Text") { Components = { Place.Fill(8), EndButton } } },
                },
            },
        };
        GameOver.Children.Add(panel);
    }

    static SceneObject Result(string picture, Label label, float x) => new("Result")
    {
        Components = { new Place(Anchor.Top, 330, 120, x, 36) },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, 112, 112), new Image(picture) } },
            new("Number") { Components = { new Place(Anchor.Right, 208, 100), label } },
        },
    };
}
