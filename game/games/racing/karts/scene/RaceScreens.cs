/*
 * Builds the interface of a race as object trees: the menu, which is there at first, and the race
 * screen and panels, which start switched off. Labels and most controls are made with their
 * properties, and the constructor then hangs them into pages, so others can change a text or a
 * button without searching the tree. Buttons and pedals hold no state of the race; they pass each
 * touch on through Calls or a Pedal to the managers and the player's components. RaceScene adds
 * the speedometer to Controls afterwards and gives Onwards to the finale.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Racing.Karts;

/// <summary>What lies over the water: the level menu, the race's numbers and controls, and the panels after it.</summary>
public sealed class RaceScreens
{
    const float Size = 240, Margin = 36, Gap = 20;
    const float HintPause = 5, FirstHintPause = 0.8f; // seconds; the first one until a stage is won

    static readonly TextStyle number = new(190) { Outline = 16, Color = Palette.Orange };

    /// <summary>For what is counted and won; and for the rest, which must not spoil the party.</summary>
    public static readonly TextStyle Loud = new(290) { Outline = 22, Color = Palette.Orange }, Quiet = new(62) { Outline = 10, Color = Palette.Violet };

    /// <summary>Small children read the pictures; the words are for the others.</summary>
    static readonly TextStyle sign = new(28) { LineHeight = 1.05f }, digit = new(66) { Outline = 10 };

    /// <summary>
    /// The labels exist before the constructor body runs, which puts them into their pages. Their
    /// texts are filled from outside, through these properties.
    /// </summary>
    public Label LevelText { get; } = new("", number);
    public Label CountDown { get; } = new("", Loud);
    public Label LevelNo { get; } = new("", sign);
    public Label LapText { get; } = new("", sign);
    public Label PlaceText { get; } = new("Place:\n–", sign);

    /// <summary>On the cup beside that text.</summary>
    public Label PlaceNumber { get; } = new("", digit);
    public Label NextLevelText { get; } = new("", number);

    public SceneObject Left { get; } = Steering("Left", "ui/previous", -1);
    public SceneObject Right { get; } = Steering("Right", "ui/next", 1);
    public SceneObject Brake { get; }
    /// <summary>
    /// Has the very place and size of Left, 240 wide at a margin of 36, so the two cover each other
    /// if both are shown. The player's controller is given both.
    /// </summary>
    public SceneObject BrakeAtLeft { get; }

    /// <summary>For tablets, which can be leaned.</summary>
    public SceneObject Sensitivity { get; } = new("Sensitivity")
    {
        Components =
        {
            new Place(Anchor.Top, 420, 60, 0, 210), new Box(Palette.Cream) { Radius = 30 },
            new Slider
            {
                Least = 0.5f, Most = 3, Value = 1,
                Changed = static _ => Calls.On<ExamplePlayerController>(static driver => driver.OnValueChanged())(),
            },
        },
        Children = { new("Knob") { Components = { new Place(Anchor.Center, 90, 90), new Image("ui/round_orange") } } },
    };

    /// <summary>
    /// Like the slider, it drops the new value and only tells the controller that something
    /// changed; RaceScene hands the controller both objects.
    /// </summary>
    public SceneObject LeanSwitch { get; } = new("Lean switch")
    {
        Components =
        {
            new Place(Anchor.Top, 130, 130, 320, 175),
            new Toggle { Changed = static _ => Calls.On<ExamplePlayerController>(static driver => driver.SensibilityChanged())() },
        },
        Children =
        {
            new("On") { Components = { new Image("ui/round_green") } },
            new("Off") { Components = { new Image("ui/round_grey") } },
        },
    };

    public SceneObject Menu { get; }
    public SceneObject Race { get; }

    /// <summary>What the player drives with, and the map.</summary>
    public SceneObject Controls { get; }

    public SceneObject NextLevelUI { get; }
    /// <summary>
    /// Makes the same call as NextLevelUI, but has another picture and neither number nor confetti.
    /// </summary>
    public SceneObject Restart { get; }

    /// <summary>Leads on while the party still goes on, where the panels will have their buttons.</summary>
    public SceneObject Onwards { get; }

    /// <param name="brake">The picture of the brake.</param>
    /// <param name="menuView">Where the menu looks from.</param>
    /// <param name="map">The camera above the course.</param>
    /// <param name="changesView">For a button that changes the view, or none.</param>
    public RaceScreens(string brake, SceneObject menuView, SceneObject map, Action? changesView)
    {
        // Made here and not at its property, because the picture is known only from the
        // constructor's argument.
        Brake = Braking("Brake", brake, new(Anchor.Right, 210, 210, -Margin, 124));
        BrakeAtLeft = Braking("Brake at left", brake, new(Anchor.BottomLeft, Size, Size, Margin, -Margin));
        var begin = Calls.On<CircuitManager>(static race => race.InitStage());
        // Only this button has the key. The touch area over the baby shares the action but not the
        // key, so one press of Space doesn't begin the stage twice.
        var press = new Button(begin) { Key = Key.Space };
        // Takes the same corner and size as Go gives the buttons after a race, so the way on is
        // found in one place throughout.
        var start = new PictureButton("Start", "ui/play", new Place(Anchor.BottomRight, 290, 290, -50, -36), press) { Delay = 0.2f };
        Menu = new("Level menu")
        {
            Components = { new SceneMusic("music/menu_3") },
            Children =
            {
                menuView,
                new("Menu page")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        new("Baby touch")
                        {
                            Components = { new Place(Anchor.Center, 380, 340, 0, 20), new WidePlace(new(Anchor.Center, 380, 340, 0, 100)), new Button(begin) },
                        },
                        new HomeButton(),
                        StageChoice.Make(LevelText),
                        DifficultyChoice.Make(),
                        start,
                        PointingHand.OnMenu(() => start, Engine.Run.Current.Prefs.GetInt(CircuitManager.LastLevelPlayed) > 1 ? HintPause : FirstHintPause),
                    },
                },
            },
        };
        // Kept apart from the signs for place and laps, so it can be switched off alone while they
        // stay. The two touch areas meet at 0.5 and steer just as Left and Right do.
        Controls = new("Controls")
        {
            Children =
            {
                map,
                new("Controls page")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Beside("Left of the boat", Place.Between(0, 0.15f, 0.5f, 0.72f), -1),
                        Beside("Right of the boat", Place.Between(0.5f, 0.15f, 1, 0.72f), 1),
                        Left, Right, Brake, BrakeAtLeft, Sensitivity, LeanSwitch,
                        new("Steering hint") { Components = { new PointingHand(new SteeringHint(Left, Right).Wanted) } },
                    },
                },
            },
        };
        // Holds Controls as well, so switching this off also takes away the map and the pedals.
        Race = new("Race screen")
        {
            Active = false,
            Children =
            {
                Controls,
                new("Race page")
                {
                    Components = { new Canvas() },
                    Children =
                    {
                        Back(),
                        Sign("Place", "hockey/cup", PlaceText, 0, PlaceNumber),
                        Sign("Laps", "endless/flag", LapText, 1),
                        new("Countdown") { Components = { new Place(Anchor.Center, 1300, 420, 0, -210), CountDown, new PopIn() } },
                    },
                },
            },
        };
        // Without an action there is neither the camera button nor the sign with the stage's
        // number, so LevelNo is then on no page. The pages are looked up by name: renaming one
        // above means renaming it here.
        if (changesView != null)
        {
            var change = new Button(changesView) { Key = Key.C };
            Race.Child("Race page").Children.Add(Sign("Level", "ui/star", LevelNo, 2));
            Controls.Child("Controls page").Children.Add(
                new PictureButton("Change view", "island/camera", new Place(Anchor.TopRight, 150, 150, -24, 24), change) { Delay = 0.15f });
        }
        // All ways on make this one call, after a win or not; nothing here tells it which button
        // was pressed.
        var next = Calls.On<BoatCircuitManager>(static race => race.LoadAd());
        NextLevelUI = Panel("Next level", next, "ui/play", NextLevelText);
        Restart = Panel("Restart", next, "ui/replay", null);
        // The order of the children matters: Finale shows the first after a win and the second
        // after any other place. Neither has a key, unlike the panels' buttons, which listen to
        // Space.
        Onwards = new("Onwards")
        {
            Components = { new Canvas { Depth = 105 } },
            Children = { Go("After a win", "ui/play", next), Go("After the others", "ui/replay", next) },
        };
    }

    /// <summary>
    /// A new button on each call, since the race page and both panels need their own.
    /// </summary>
    static SceneObject Back() => new PictureButton("Back", "ui/back", Anchor.TopLeft, Calls.On<CircuitManager>(static race => race.ToMenu()));

    /// <param name="number">On the picture.</param>
    static SceneObject Sign(string name, string picture, Label label, int place, Label? number = null)
    {
        // Signs stand in a row by their place: 0, 1 and 2 start at 222, 436 and 650. With a width
        // of 196 that leaves 18 between them, and each pops in 0.05 seconds after the one before.
        var look = new SceneObject("Picture") { Components = { new Place(Anchor.Left, 112, 112, -8, -8), new Image(picture) } };
        if (number != null) look.Children.Add(new("Number") { Components = { Place.Fill(0), number } });
        return new(name)
        {
            Components =
            {
                new Place(Anchor.TopLeft, 196, 92, 222 + place * 214, 66), new Box(Palette.Cream) { Radius = 40, Rim = 7 },
                new PopIn { Delay = 0.05f * place },
            },
            Children = { look, new("Text") { Components = { new Place(Anchor.Right, 88, 80, -10, -4), label } } },
        };
    }

    /// <summary>
    /// Left starts at 36, and Right at 36 + 240 + 20 = 296. Static, as the properties above are set
    /// from it before the constructor body runs.
    /// </summary>
    static SceneObject Steering(string name, string picture, int side) =>
        Held(name, picture, new(Anchor.BottomLeft, Size, Size, side < 0 ? Margin : Margin + Size + Gap, -Margin), Towards(side));

    /// <summary>Small children touch where they want to go.</summary>
    static SceneObject Beside(string name, Place place, int side) => new(name) { Components = { place, Towards(side) } };

    /// <summary>
    /// Press and release must name the same side, or a let-go button would go on steering. Each
    /// control gets its own pedal.
    /// </summary>
    static Pedal<SteeringButtons> Towards(int side) => new(buttons => buttons.Press(side), buttons => buttons.Release(side));

    /// <summary>
    /// Letting go calls Throttle, so the player drives on without a pedal for it.
    /// </summary>
    static SceneObject Braking(string name, string picture, Place place) =>
        Held(name, picture, place, new Pedal<ExamplePlayerController>(static driver => driver.Brake(), static driver => driver.Throttle()));

    static SceneObject Held(string name, string picture, Place place, Control pedal) =>
        new(name) { Components = { place, new Image(picture), pedal, new PopIn { Delay = 0.1f } } };

    /// <summary>
    /// Start in the menu has the same place, so a change here should be made there too.
    /// </summary>
    static SceneObject Go(string name, string picture, Action go, Key? key = null) =>
        new PictureButton(name, picture, new Place(Anchor.BottomRight, 290, 290, -50, -36), new Button(go) { Key = key });

    /// <summary>The party goes on behind it.</summary>
    /// <param name="number">Beside the button, the stage that comes next.</param>
    static SceneObject Panel(string name, Action go, string picture, Label? number)
    {
        // Kept in a variable because the pointing hand at the end needs this same button.
        var on = Go("Go", picture, go, Key.Space);
        var page = new SceneObject(name)
        {
            Active = false,
            Components = { new Canvas { Depth = 110 } },
            Children = { Back(), on },
        };
        // A number marks the panel of a win, so the confetti depends on it too.
        if (number != null)
        {
            // Centred above the button: its middle is 85 + 110 = 195 from the right, like the
            // button's 50 + 145. The button ends at 36 + 290 = 326 from below, which leaves 18 up
            // to 344.
            page.Children.Add(new SceneObject("Number")
            {
                Components =
                {
                    new Place(Anchor.BottomRight, 220, 220, -85, -344), new Box(Palette.Cream) { Radius = 80, Rim = 14 }, new PopIn { Delay = 0.1f },
                },
                Children = { new("Text") { Components = { Place.Fill(0), number } } },
            });
            page.Children.Add(new SceneObject("Confetti") { Components = { new Confetti() } });
        }
        page.Children.Add(PointingHand.OnMenu(() => on));
        return page;
    }
}
