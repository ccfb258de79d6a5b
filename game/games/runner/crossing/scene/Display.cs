/*
 * Builds the interface over the field and keeps it in step with the Round. The constructor makes
 * the end page and the counters, and Page later joins them with the stick and the buttons into one
 * canvas, once the baby exists. Crossing calls Show after each change of the Round and switches
 * GameOverPanel and IsPaused. In the other direction, buttons and pointing hands look up the
 * running Crossing when they are used, because the display is made before the game.
 */
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner.Crossing;

/// <summary>What lies over the field: the way out, pause, three counters, the stick, and the page at the end.</summary>
public sealed class Display
{
    static readonly TextStyle numbers = new(54, Palette.Ink), result = new(96, Palette.Ink);

    readonly Texture pauseSprite = Run.Current.Content.Get<Texture>("ui/pause"), resumeSprite = Run.Current.Content.Get<Texture>("ui/play");
    /// <summary>
    /// The button, like the pause page below, is made in a field initialiser, which cannot use
    /// instance members; that is why TogglePause and Rest are static.
    /// </summary>
    readonly PictureButton pauseButton =
        new("Pause", "ui/pause", PictureButton.Corner(Anchor.TopRight), new Button(TogglePause) { IgnoresTremor = true }) { Delay = 0.1f };
    readonly Label scoreText = new("", numbers), itemsRemainingText = new("", numbers), totalItemsText = new("", numbers), resultText = new("", result);

    /// <summary>A large way back into a game that stands still.</summary>
    readonly SceneObject rest = Rest();

    /// <summary>They would stick out behind the page at the end.</summary>
    readonly SceneObject counters = new("Counters");

    /// <param name="restart">A button of the page at the end, as the next one.</param>
    public Display(Action restart, Action mainMenu)
    {
        // The result label goes into the page here, so Show can go on changing it while the page
        // is hidden.
        GameOverPanel = OverPage.Make(resultText, restart, mainMenu);
        GameOverPanel.Components.Add(new InPlaceOf(counters));
        // The pills are 214 wide and their centres lie 236 apart, which leaves a gap of 22 between
        // neighbours.
        counters.Children.Add(new Pill("Score", "ui/star", scoreText, new(Anchor.Top, 214, 88, -236, 62)));
        counters.Children.Add(new Pill("Items", "crossing/toys", itemsRemainingText, new(Anchor.Top, 214, 88, 0, 62)));
        counters.Children.Add(new Pill("Coins", "crossing/coin", totalItemsText, new(Anchor.Top, 214, 88, 236, 62)));
    }

    /// <summary>
    /// Looks for the base type, so it serves both games. Crossing.Pause ignores the press while the
    /// end page is open.
    /// </summary>
    static Action TogglePause { get; } = Calls.On<Crossing>(static game => game.Pause());

    public SceneObject GameOverPanel { get; }

    /// <summary>
    /// A radius of 140 on a box of 280 makes the stick's ground a full circle.
    /// </summary>
    public SceneObject Joystick { get; } = new("Joystick")
    {
        Components =
        {
            new Place(Anchor.BottomLeft, 280, 280, 28, -16), new Box(Color.White.Fade(0.42f)) { Radius = 140 },
            new Stick { Reach = 40 }, new Group(),
        },
        Children =
        {
            Way("Ahead", Anchor.Top, 0, 22),
            Way("Back", Anchor.Bottom, 0, -22),
            Way("Left", Anchor.Left, 22, 0),
            Way("Right", Anchor.Right, -22, 0),
            new("Knob") { Components = { new Place(Anchor.Center, 140, 140), new Image("ui/round_orange") } },
        },
    };

    /// <summary>The picture of the pause button tells it.</summary>
    public bool IsPaused
    {
        // The pause page's own Active flag is the state, so there is no second flag to keep in
        // step.
        get => rest.Active;
        set
        {
            // The picture shows what the next press does: play while paused, pause while running.
            pauseButton.Get<Image>().Picture = value ? resumeSprite : pauseSprite;
            rest.Active = value;
        }
    }

    /// <summary>
    /// Has to be called after the Round has changed, since it only copies values. The first level
    /// starts at 0/1 with a score of 0, so without confetti; the first toy makes it 1/1 and 500,
    /// and the confetti is on from then. The end page is filled each time too, so ending the game
    /// needs only to switch it on.
    /// </summary>
    public void Show(Round round)
    {
        scoreText.Set(round.Score);
        itemsRemainingText.Text = $"{round.ItemsPicked}/{round.ItemsToPick}";
        totalItemsText.Set(round.TotalItemsPicked);
        resultText.Set(round.Score);
        GameOverPanel.Child("Confetti").Active = round.Score > 0;
    }

    /// <summary>
    /// To be called once for a display: it adds a component to the joystick and a child to the
    /// baby, and a second call would add them again.
    /// </summary>
    public SceneObject Page(SceneObject baby, Action leave)
    {
        Joystick.Components.Add(new GivesWay(baby));
        // This hand points at the stick only when the lessons are over and nothing has been scored
        // yet. During a lesson the other hand, in Way below, points at the next goal instead.
        var hint = PointingHand.WhenIdle(() => !IsPaused && Run.Current.Scenes.Find<Crossing>() is { IsLesson: false, Round.Score: 0 } ? Joystick : null);
        hint.Components.Add(new Canvas { Depth = 101, TakesTouches = false });
        baby.Children.Add(hint); // and gone with it: then there is nobody to steer
        return new("Display")
        {
            Components = { new Canvas() },
            Children =
            {
                new("Field") { Components = { Place.Fill(0), new FieldStick(baby, Joystick) } },
                Joystick,
                rest,
                new PictureButton("Home", "ui/home", Anchor.TopLeft, leave),
                pauseButton,
                counters,
                new("Way") { Components = { new PointingHand(() => IsLesson && !IsPaused ? Nearest(baby) : null) } },
            },
        };
    }

    static PausePage Rest()
    {
        var resume = new PictureButton("Resume", "ui/play", new Place(Anchor.Center, 360, 360), TogglePause);
        return new("Rest", 0.3f) { Children = { resume, PointingHand.OnMenu(() => resume) } };
    }

    /// <summary>
    /// With no Crossing in the scene the pattern fails and this is false, so no lesson hand is
    /// shown.
    /// </summary>
    static bool IsLesson => Run.Current.Scenes.Find<Crossing>() is { IsLesson: true };

    /// <summary>
    /// Null leaves the hand without a goal. Both checks are needed: one baby is switched off by a
    /// hit, while the other stays active and flies with Hitted set.
    /// </summary>
    static SceneObject? Nearest(SceneObject baby) =>
        baby.ActiveInTree && !baby.Get<RudIvevaer>().Hitted ? Run.Current.Scenes.Find<Crossing>()?.NearestGoal(baby.WorldPosition) : null;

    /// <summary>A dot on the stick's rim: a press there leads that way.</summary>
    static SceneObject Way(string name, Anchor side, float x, float y) => new(name)
    {
        Components = { new Place(side, 32, 32, x, y), new Box(Palette.Orange) { Radius = 16 } },
    };

    /// <summary>Hides something as long as its own object is seen.</summary>
    sealed class InPlaceOf(SceneObject other) : Component
    {
        protected override void SwitchedOn() => other.Active = false;

        protected override void SwitchedOff() => other?.Active = true;
    }
}
