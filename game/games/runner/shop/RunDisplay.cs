/*
 * Builds the object tree of the screen over a run and wires it to GUIScript. Make first creates
 * the five powers, then hands their images, labels and hands to a GUIScript, and finally places
 * the same objects in the tree, so whatever the script changes is what the player sees. The nested
 * Power class lays out one button, whose press reaches a POwerUpButtons that sits beside the
 * script on the root object.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Runner;

/// <summary>The screen over a run: distance, coins and lives on top, the powers in stock on the right.</summary>
static class RunDisplay
{
    /// <summary>
    /// Also sets the step of the column: 156 and a gap of 18 put the buttons 174 apart, at 190,
    /// 364, 538, 712 and 886.
    /// </summary>
    const float ButtonSize = 156;

    internal static readonly TextStyle Number = new(62, Color.White) { Outline = 9, OutlineColor = Palette.Ink };
    static readonly TextStyle count = new(44, Color.White);

    /// <summary>Where the lives are counted, on pages over the run, too.</summary>
    public static Place AtLives => new(Anchor.Top, 210, 104, 325, 40);

    /// <param name="pause">The panel that lies over a run that stands still.</param>
    public static SceneObject Make(SceneObject pause)
    {
        // The number is the row in the column, counted from the top. It must differ for each
        // power, or two buttons cover each other.
        var shield = new Power("Super Power", "runner/shield", 0, static buttons => buttons.StartShiledAction());
        var springs = new Power("Spring Shoes", "runner/springs", 1, static buttons => buttons.StartJumpBall());
        var magnet = new Power("Magnet", "runner/magnet", 2, static buttons => buttons.StartMagnet());
        var kart = new Power("Kart", "runner/kart", 3, static buttons => buttons.StartKart());
        var jet = new Power("Jet", "runner/rocket", 4, static buttons => buttons.StartJet());
        // Made ahead of the script, since each is needed twice: as a field of GUIScript and inside
        // the badge of the ride.
        var (ride, rideTime) = (new Image("runner/bike"), Clock());
        // The pairing matters: picture, number and hand of one power must go to the fields that
        // UpdatePuwerUpas reads together with that power's stock, or a button would show the count
        // of another.
        var screen = new GUIScript
        {
            Score = new("0", Number), Coins = new("0", Number), Keys = new("0", Number), PaueRoot = pause,
            SupperPowerImage = shield.Picture, SuperPowerTimer = shield.Timer, SupperPowerNumber = shield.Number, HandSupperPower = shield.Hand,
            SpringShoueImage = springs.Picture, SpringShoueTimer = springs.Timer, SpringShoueNumber = springs.Number, HandShoue = springs.Hand,
            MagnetImage = magnet.Picture, MagnetTimer = magnet.Timer, MagnetNumbrs = magnet.Number, HandMagnet = magnet.Hand,
            kartImagel = kart.Picture, kartNumber = kart.Number, HandWheel = kart.Hand,
            JetIMage = jet.Picture, JetTimer = jet.Timer, JetNumber = jet.Number, HandRocket = jet.Hand,
            vehicale = ride, TimerVehicale = rideTime,
            Motor_Bike_Sprite = Picture("runner/bike"), JumperSprite = Picture("runner/ball"), Jet_Sprite = Picture("runner/jet_pack"),
            VehicleBadge = new("Vehicle")
            {
                Active = false,
                Components = { new Place(Anchor.TopLeft, 200, 200, 40, 232), new Image("ui/round_cream"), new PopIn() },
                Children = { Within(ride, 22), Within(rideTime, 8) },
            },
            GiftScore = Marker("Gift", "runner/gift", 0), RobotScore = Marker("Robot", "runner/robot", 1), PotionScore = Marker("Potion", "runner/potion", 2),
        };
        // The script and POwerUpButtons share this object, and the buttons get the script as
        // Screen, because a press must refresh the counts. The markers and the badge of the ride
        // are placed here though they start switched off.
        return new("Display")
        {
            Components = { RunScreens.Sheet(), screen, new POwerUpButtons { Screen = screen, AudioClip = new("effects/ui_on") } },
            Children =
            {
                new PictureButton("Pause", "ui/pause", Anchor.TopLeft, Calls.On<GUIScript>(static s => s.Pause())),
                new Pill("Metres", "runner/metres", screen.Score, new(Anchor.Top, 300, 104, -280, 40)),
                new Pill("Coins", "runner/coin", screen.Coins, new(Anchor.Top, 270, 104, 45, 40)),
                new Pill("Lives", "ui/heart", screen.Keys, AtLives),
                screen.VehicleBadge,
                screen.GiftScore, screen.RobotScore, screen.PotionScore,
                shield.Button, springs.Button, magnet.Button, kart.Button, jet.Button,
            },
        };
    }

    /// <summary>Lights up once such a thing was picked up.</summary>
    static SceneObject Marker(string name, string picture, int place) => new(name + " Found")
    {
        Active = false,
        Components = { new Place(Anchor.Top, 92, 92, -110 + 110 * place, 160), new Image(picture), new PopIn() },
    };

    /// <summary>Fills up while a power lasts.</summary>
    static Image Clock() => new("runner/clock") { Filling = Filling.Clockwise, Filled = 0 };

    /// <summary>
    /// Gives the image an object of its own that fills its parent except for the margin. On a power
    /// button the clock has margin 6 and the picture 20, so the clock reaches further out.
    /// </summary>
    static SceneObject Within(Image image, float margin) => new("Picture") { Components = { Place.Fill(margin), image } };

    /// <summary>A button for a power in stock.</summary>
    sealed class Power
    {
        /// <summary>
        /// Row 2, for example, lands at 190 + 2 * 174 = 538 and pops in after 0.12 seconds, so the
        /// column appears from top to bottom.
        /// </summary>
        public Power(string name, string picture, int place, Action<POwerUpButtons> start)
        {
            // Assigned before Button, whose tree takes it in. It starts pale like the disc
            // beneath, until UpdatePuwerUpas finds stock and brightens both.
            Picture = new(picture) { Tint = Color.White.Fade(GUIScript.Pale) };
            // GUIScript relies on this nesting. Show tints the picture and the Image on its
            // parent, so the picture must lie directly under the button. UpdatePuwerUpas switches
            // the parent of the number, so the number must lie directly in the badge; otherwise
            // something else would vanish at a stock of 0.
            Button = new(name)
            {
                Components =
                {
                    new Place(Anchor.TopRight, ButtonSize, ButtonSize, -36, 190 + place * (ButtonSize + 18)),
                    new Image("ui/round_cream") { Tint = Color.White.Fade(GUIScript.Pale) }, new Button(Calls.On(start)) { Sound = "" },
                    new PopIn { Delay = 0.06f * place },
                },
                Children =
                {
                    Within(Picture, 20),
                    Within(Timer, 6),
                    new("Badge")
                    {
                        Active = false,
                        Components = { new Place(Anchor.BottomRight, 66, 66, 8, 8), new Box(Palette.Pink) { Radius = 33 } },
                        Children = { new("Number") { Components = { Number } } },
                    },
                    Hand,
                },
            };
        }

        public SceneObject Button { get; }
        public Image Picture { get; }
        /// <summary>
        /// Initialised, like the number and the hand, before the constructor body runs, which is
        /// why the tree built there can use all three.
        /// </summary>
        public Image Timer { get; } = Clock();
        /// <summary>
        /// Inside this class the name hides the text style Number of the outer class; the label
        /// uses the smaller style, count.
        /// </summary>
        public Label Number { get; } = new("0", count);
        /// <summary>
        /// Stays off until UpdatePuwerUpas picks this power for a hint, and is switched off again
        /// after HintTime.
        /// </summary>
        public SceneObject Hand { get; } = new("Hand")
        {
            Active = false,
            Turn = new(0, 0, -90), // the finger points to the right
            Components = { new Place(Anchor.Left, 130, 130, -40, 24) { Pivot = new(0.5f) }, new Image("ui/hand"), new PopIn() },
        };
    }

    /// <summary>
    /// Gives the bare texture, which GUIScript keeps for the rides, where the other pictures here
    /// are Image components.
    /// </summary>
    static Texture Picture(string name) => Engine.Run.Current.Content.Get<Texture>(name);
}
