/*
 * Builds a whole page as one tree under a canvas, with small methods for the parts that have
 * children of their own. Home and Play open the card, and both of its answers close it, through
 * two shared actions that end in CardMoves. CardMoves fades the card's group and switches its
 * panel on and off. The other controls work without code of the scene's own.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Stage.Features;

/// <summary>A page made of pictures, texts and buttons: a list to scroll, a volume slider, a switch, and a card that pops up.</summary>
sealed class PageScene : Scene
{
    static readonly TextStyle title = new(130, Color.White)
    {
        Outline = 12, OutlineColor = Palette.Blue, ShadowColor = TextStyle.Ink.Fade(0.25f), ShadowOffset = new(0, 14), ShadowBlur = 6,
    };
    static readonly TextStyle number = new(110, Color.White);
    /// <summary>
    /// Each entry is the tail of a picture name, "ui/round_" plus the colour, so a new one needs a
    /// picture to match.
    /// </summary>
    static readonly string[] colors = ["pink", "green", "orange", "violet", "blue", "yellow"];
    /// <summary>
    /// The buttons get these actions without knowing the card: Calls.On supplies the CardMoves when
    /// an action is called. That allows them to be static and made before the page exists.
    /// </summary>
    static readonly Action open = Calls.On<CardMoves>(static card => card.Open()), close = Calls.On<CardMoves>(static card => card.Close());

    /// <summary>
    /// Order matters among the children: the sky fills the page and comes first, beneath the rest,
    /// and the card comes last, on top.
    /// </summary>
    public override IEnumerable<SceneObject> Objects() =>
    [
        new("Page")
        {
            Components = { new Canvas() },
            Children =
            {
                new("Sky") { Components = { new Box(Palette.Sky) { Radius = 0 } } },
                new("Floor") { Components = { Place.Between(0, 0.66f, 1, 1), new Box(Palette.Floor) { Radius = 0 } } },
                new("Title") { Components = { new Place(Anchor.Top, 700, 180, y: 60), new Label("Toys", title) } },
                new("Home")
                {
                    Components = { new Place(Anchor.TopLeft, 170, 170, 40, 60), new Image("ui/home"), new Button(open), new PopIn() },
                },
                SongSwitch(),
                new("List")
                {
                    Components = { Place.Between(0.05f, 0.16f, 0.95f, 0.66f), new ScrollView() },
                    Children =
                    {
                        new("Levels")
                        {
                            // The fixed height has to hold the levels: 21 in 3 columns are 7 rows,
                            // 7 * 250 + 6 * 50 = 2050 of 2100. The width needs 3 * 250 + 2 * 50 =
                            // 850 of 960. More levels need a greater height here.
                            Components = { new Place(Anchor.Top, 960, 2100), new Stack { Columns = 3, Cell = new(250, 250), Gap = 50, FromTop = true } },
                            Children = { Enumerable.Range(1, 21).Select(Level) },
                        },
                    },
                },
                Volume(),
                new("Play")
                {
                    Components =
                    {
                        new Place(Anchor.Bottom, 520, 190, y: -70),
                        new Image("ui/pill_blue") { Edge = 60, EdgeScale = 1.5f },
                        new Label("Play", new(100, Color.White)),
                        new Button(open),
                        new PopIn { Delay = 0.2f },
                    },
                },
                Card(),
            },
        },
    ];

    /// <summary>
    /// Colours repeat after six: level 1 is green and level 6 pink. Levels up to 14 can be pressed.
    /// The delay grows with the number, from 0.03 to 0.63 seconds, so the buttons appear one after
    /// another.
    /// </summary>
    static SceneObject Level(int level) => new($"Level {level}")
    {
        Components =
        {
            new Image("ui/round_" + colors[level % colors.Length]), new Label(level.ToString(), number),
            new Button { Usable = level <= 14 }, new PopIn { Delay = level * 0.03f },
        },
    };

    /// <summary>
    /// The toggle is handed no reference to its pictures; they are tied to it only as its children
    /// named On and Off.
    /// </summary>
    static SceneObject SongSwitch() => new("Music")
    {
        Components = { new Place(Anchor.TopRight, 170, 170, -40, 60), new Toggle { Value = true }, new PopIn() },
        Children =
        {
            new("On") { Components = { new Image("ui/music") } },
            new("Off") { Components = { new Image("ui/music_off") } },
        },
    };

    /// <summary>
    /// The track's radius is half the height of 60, which makes its ends round. The fill stays 8
    /// inside it, and the knob, at 130, stands out above and below.
    /// </summary>
    static SceneObject Volume() => new("Volume")
    {
        Components = { new Place(Anchor.Bottom, 760, 60, y: -360), new Slider { Value = 0.6f } },
        Children =
        {
            new("Track") { Components = { new Box(0x7FB6CC) { Radius = 30 } } },
            new("Fill") { Components = { Place.Fill(8), new Box(Palette.Yellow) } },
            new("Knob") { Components = { new Place(Anchor.Center, 130, 130), new Image("ui/slider_knob") } },
        },
    };

    static SceneObject Card() => new("Card")
    {
        Components = { new Group { Opacity = 0 }, new Box(TextStyle.Ink.Fade(0.45f)) { Radius = 0, StopsTouches = true }, new CardMoves() },
        Children =
        {
            new("Panel")
            {
                // Only the panel starts switched off. The card itself stays active, because
                // CardMoves sits on it and has to answer Open.
                Active = false,
                Components = { new Place(Anchor.Center, 860, 760), new Image("ui/panel") { Edge = 60, EdgeScale = 1.6f }, new PopIn() },
                Children =
                {
                    new("Question")
                    {
                        // Ends at half of the panel's 760, 380 from the top. The buttons reach 110
                        // + 250 = 360 up from the bottom, so they begin at 400 and clear the text.
                        Components = { Place.Between(0, 0.08f, 1, 0.5f, 70), new Label("Shall we play with the red car?", new(76)) { Wraps = true } },
                    },
                    new("Yes")
                    {
                        Components = { new Place(Anchor.Bottom, 250, 250, 170, -110), new Image("ui/tick"), new Button(close) },
                    },
                    new("No")
                    {
                        Components = { new Place(Anchor.Bottom, 250, 250, -170, -110), new Image("ui/close"), new Button(close) },
                    },
                },
            },
        },
    };

    sealed class CardMoves : Component
    {
        public void Open()
        {
            Get<Group>().Fade(1);
            Object.Child("Panel").Active = true;
        }

        public void Close()
        {
            Get<Group>().Fade(0);
            // The panel stays active for a quarter of a second, so that it can be seen fading
            // instead of vanishing at once.
            SetTimer(nameof(Hide), 0.25f);
        }

        /// <summary>
        /// Run by the timer through its name; nameof keeps the two in step when it is renamed.
        /// </summary>
        void Hide() => Object.Child("Panel").Active = false;
    }
}
