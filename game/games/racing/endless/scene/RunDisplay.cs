/*
 * Builds the tree of objects that lies over a run, and keeps the labels, places and objects that
 * other code changes while it goes on. The constructor makes the energy frame and the hint, which
 * need the head and the hand. Page then joins them with the counters, the shooting button and the
 * end page under one canvas. FillGameOver adds to the one GameOver object at each call, so Page is
 * meant to be called once for a display.
 */
using System.Globalization;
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
    const float ResultWidth = 820, ResultHeight = 880;

    static readonly TextStyle numbers = new(58, Palette.Ink), words = new(46, 0xFFFFFF);
    static readonly TextStyle distance = new(150) { Outline = 14 }, coins = new(84) { Outline = 10 }, choice = new(56) { Outline = 8 };

    readonly Canvas canvas = new();
    readonly string shoot;

    /// <param name="shoot">A picture for the button that shoots.</param>
    /// <param name="head">Over this floats the bar of energy.</param>
    /// <param name="hand">Asks for the first tap.</param>
    /// <param name="showsTimes">For developers: how long pictures take.</param>
    public RunDisplay(string shoot, SceneObject head, PointingHand hand, bool showsTimes = false)
    {
        // Stays null otherwise, and Page then leaves out the row of frame times with its two
        // choices.
        if (showsTimes) Times = new("", numbers);
        this.shoot = shoot;
        // Shared by the frame and the billboard: the billboard writes the offset of this very
        // object in its LateUpdate, and that moves the frame. A second Place with the same numbers
        // would leave the frame in the middle of the canvas.
        var place = new Place(Anchor.Center, 162, 24);
        EnergyFrame = new("Energy")
        {
            Active = false,
            Components = { place, new Box(Palette.Violet) { Radius = 12 } },
            Children = { new("Bar") { Components = { Energy, new Box(Color.White) { Radius = 6 } } } },
        };
        // Sits on the head and not on the frame, which starts inactive, so the place can follow
        // the head before the frame is shown.
        head.Components.Add(new EndlessBillboard(head, canvas, place));
        Hint = new("Tap") { Components = { hand } };
    }

    public Label Coins { get; } = new("0", numbers);
    public Label Distance { get; } = new("0", numbers);
    public Label EndCoins { get; } = new("0", coins);
    public Label EndDistance { get; } = new("", distance);
    public Label EndButton { get; } = new("", choice);
    public SceneObject EnergyFrame { get; }
    public Label? Times { get; }
    /// <summary>
    /// Leaves an even margin of 6 in the frame: 150 + 2 * 6 = 162 across and 12 + 2 * 6 = 24 down.
    /// </summary>
    public Place Energy { get; } = new(Anchor.Left, 150, 12, 6, 0);
    public Button ShootButton { get; } = new(Calls.On<TwoDEndlessPlayerControl>(static player => player.StartRun())) { Sound = "" };
    public SceneObject Hint { get; }
    public SceneObject GameOver { get; } = new("Game over") { Active = false };

    /// <param name="counters">Beside that of the distance.</param>
    public SceneObject Page(params SceneObject[] counters)
    {
        // Held under one object because EndPage receives the counters and the shooting button as a
        // whole. The home button, the hint and the end page stay outside it.
        var duringRun = new SceneObject("During a run")
        {
            Children =
            {
                new Pill("Distance", Flag, Distance, new(Anchor.TopRight, 270, 96, -40, 40)),
                counters,
                new PictureButton("Shoot", "ui/round_violet", new Place(Anchor.BottomLeft, 250, 250, 36, -36), ShootButton)
                {
                    Delay = 0.1f,
                    Children = { new("Picture") { Components = { new Place(Anchor.Center, 176, 176, 0, -6), new Image(shoot) } } },
                },
            },
        };
        FillGameOver(duringRun);
        var page = new SceneObject("Display") { Components = { canvas }, Children = { EnergyFrame, duringRun, new HomeButton(), Hint, GameOver } };
        if (Times != null) page.Children.Add(Speed(Times));
        return page;
    }

    /// <summary>
    /// Wraps the one Coins label, and the caller hands the result to Page as a counter. The traffic
    /// scene asks for y = 156: the distance pill starts at 40 and is 96 high, so 20 units stay free
    /// between them.
    /// </summary>
    public SceneObject CoinCounter(float x, float y) => new Pill("Coins", Coin, Coins, new(Anchor.TopRight, 270, 96, x, y));

    /// <summary>Without a new text for every picture.</summary>
    internal static void ShowNumber(Label label, string before, int number, string after)
    {
        // 11 is the longest an int can get, as in -2147483648, so the number fits whatever its
        // value. The buffer lies on the stack, which suits the short texts before and after, but
        // not long ones.
        Span<char> text = stackalloc char[before.Length + after.Length + 11];
        before.CopyTo(text);
        number.TryFormat(text[before.Length..], out var digits, default, CultureInfo.InvariantCulture);
        after.CopyTo(text[(before.Length + digits)..]);
        // Cuts off the unused end of the buffer. With "+" before, 250 and " m" after, the buffer
        // has 14 characters, digits is 3 and the label gets the first 6, "+250 m".
        label.Set(text[..(before.Length + digits + after.Length)]);
    }

    /// <summary>How long pictures take, and a choice of how many there are.</summary>
    static SceneObject Speed(Label times) => new("Times")
    {
        Components = { new Place(Anchor.BottomLeft, 600, 80, 40, -30), times, new FrameTimes(times) },
        Children = { Choice("Every sync", 0, static times => times.VSynchOne()), Choice("Every second sync", 320, static times => times.VSynchTwo()) },
    };

    /// <summary>
    /// Each choice is 300 wide, so the steps of 320 in x leave a gap of 20.
    /// </summary>
    static SceneObject Choice(string text, float x, Action<FrameTimes> chosen) => new(text)
    {
        Components = { new Place(Anchor.TopLeft, 300, 80, x, -90), new Box(Palette.Green) { Radius = 38 }, new Button(Calls.On(chosen)) },
        Children = { new("Text") { Components = { Place.Fill(8), new Label(text, words) } } },
    };

    /// <summary>Beside the baby, which floats up to the child: how far it came, and the one way on.</summary>
    void FillGameOver(SceneObject duringRun)
    {
        // The face of the button and also what EndPage receives, so both work on the same image.
        var clock = new Image("ui/round_yellow") { Filling = Filling.Clockwise };
        var restart = new Button(Calls.On<RunResult>(static run => run.RestartGame()));
        // A bare point for the hand, 150 to the right of the button's middle and 90 above it. That
        // is about 175 from the middle, still within the round button's radius of 200.
        var rim = new SceneObject("Rim") { Components = { new Place(Anchor.Center, 1, 1, 150, -90), new Group() } };
        var again = new SceneObject("Again")
        {
            Components = { new Place(Anchor.Bottom, 400, 400, 0, -58), clock, restart, new PopIn { Delay = 0.7f } },
            Children = { new("Picture") { Components = { new Place(Anchor.Center, 330, 330), new Image("ui/play") } }, rim },
        };
        GameOver.Components.Add(new EndPage(duringRun, clock));
        // Two places of the same size keep the page clear of the bubble from Rescue. In upright
        // pictures the bubble stays at 0.69 of the height, and the page lies 440 below the middle.
        // In wide ones the bubble is at 0.29 of the width, and the page moves 420 to the right.
        GameOver.Children.Add(new("Result")
        {
            Components = { new Place(Anchor.Center, ResultWidth, ResultHeight, 0, 440), new WidePlace(new(Anchor.Center, ResultWidth, ResultHeight, 420, 20)) },
            Children =
            {
                Item("Sign", new(Anchor.TopRight, 640, 312, -10, 18), new Box(Palette.Cream.Fade(0.94f)) { Radius = 90, Rim = 10 }, 0.8f),
                new Rays(new(Anchor.TopLeft, 480, 480, -60, -90), Palette.Yellow.Fade(0.6f)),
                Item("Cup", new(Anchor.TopLeft, 330, 330, 15, -15), new Image("hockey/cup"), 0.9f),
                Item("Metres", new(Anchor.TopRight, 470, 190, 0, 30), EndDistance, 1),
                Item("Coin", new(Anchor.TopRight, 100, 100, -300, 214), new Image(Coin), 1.1f),
                Item("Coins", new(Anchor.TopRight, 200, 110, -90, 208), EndCoins, 1.1f),
                again,
                Item("Words", new(Anchor.Bottom, 500, 90), EndButton, 1.1f),
            },
        });
        // In the middle of the button the hand would hide the picture and the words below.
        GameOver.Children.Add(PointingHand.WhenIdle(() => rim));
    }

    /// <summary>
    /// The delays set the order of appearance: the button at 0.7, then the sign at 0.8, the cup,
    /// the metres, and last the coins and the words at 1.1.
    /// </summary>
    static SceneObject Item(string name, Place place, Element look, float delay) => new(name) { Components = { place, look, new PopIn { Delay = delay } } };
}
