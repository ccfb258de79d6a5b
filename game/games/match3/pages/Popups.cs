/*
 * Builds the pop-ups for a level's start, a pause, a used-up limit, victory and defeat. Each
 * public method hands a title and content to Popup, which lays them on a card under a crown, adds
 * a veil if asked and lets a hand point at the main button. That button has to come from Foremost,
 * because Popup knows it by its ClipPlayer. Presses go on to SessionAssistant, to UIServer or, at
 * the start, to a StarLevelButton.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using static Playhouse.Game.Games.Match3.Widgets;

namespace Playhouse.Game.Games.Match3;

/// <summary>The pop-ups before, during and after a level. Each says in pictures what its words say.</summary>
sealed class Popups(Skin skin, Pictures pictures)
{
    const float Width = 880, Height = 700, Big = 230, Small = 160;
    const float Dimmed = 0.24f, HardlyDimmed = 0.08f; // a level may begin by itself at once: then the bright map must not flash

    /// <summary>
    /// Begins and ends at the same size, so the loop shows no jump.
    /// </summary>
    static readonly MotionClip beckon = new("Beckon") { Curves = { { Property.Scale, (0, Vector3.One), (0.5f, new Vector3(1.08f)), (1, Vector3.One) } } };

    /// <summary>
    /// Looked up at each press, not when the pop-up is built. Inside this class the name hides the
    /// type Session, so its constants are written Match3.Session.
    /// </summary>
    static SessionAssistant Session => SessionAssistant.main;

    public SceneObject Start()
    {
        // One instance is both the button's action and a component on it, so it is made first and
        // added once the button exists.
        var play = new StarLevelButton();
        var button = Foremost("Play", "ui/play", play.OnClick);
        button.Components.Add(play);
        return Popup("LevelSelectedPopup", Title("", new LevelCounter()), veil: HardlyDimmed,
            Item("Goals", At(0, -85, Width - 130, 230), new Box(Sand) { Radius = 50 }).With(GoalPreview.Make(pictures)),
            Item("Sentence", At(0, 92, Width - 100, 90), new Label("", new(31)) { Wraps = true }, new TargetDescriptionDisplay()),
            Item("Stars", At(-255, 205, 240, 80)).With(Enum.GetValues<StarType>().Select(star =>
                Star(At(78 * ((int)star - 1), 0, 84, 84), new(skin, star) { fromCurrentScore = false }))),
            Best(255, 205),
            new PictureButton("Back", "ui/close", At(Width / 2 - 30, 30 - Height / 2, 130, 130), static () => Session.Quit()),
            button);
    }

    /// <summary>
    /// The periods 2.4, 2.7 and 3 seconds keep the three sleepers from swaying in step. Resume goes
    /// back to the page shown before this one, or to the default page if there was none.
    /// </summary>
    public SceneObject Pause() => Popup("Pause", Title("Pause"), veil: Dimmed,
        Item("Sleepers", At(0, 10, 0, 0)).With(new[] { 2, 0, 5 }.Select((id, i) =>
            Item("Sleeper", At(220 * (i - 1), 0, 220, 220), new Image(pictures.Chip(id, "_blink")),
                new Drift { Reach = new(0, 8), Period = 2.4f + 0.3f * i }))),
        Leave(), Again(), Foremost("Resume", "ui/play", static () => UIServer.main.ShowPreviousPage()));

    public SceneObject NoMore(Limitation limit)
    {
        // Any limit other than Moves is treated as time, here and in the choice of the action
        // below; the two must agree.
        var (name, title, picture, gift) = limit == Limitation.Moves
            ? ("NoMoreMoves", "No more moves", "swap", Match3.Session.ExtraMoves)
            : ("NoMoreTime", "No more time", "clock", Match3.Session.ExtraTime);
        Action add = limit == Limitation.Moves ? static () => Session.AddExtraMoves() : static () => Session.AddExtraTime();
        return Popup(name, Title(title), veil: Dimmed,
            Item("Gift", At(0, 0, 620, 300), new Box(Sand) { Radius = 60 }).With(
                Item("Picture", At(-150, 0, 240, 240), new Image(pictures[picture])),
                Item("Number", At(130, 0, 300, 200), new Label($"+{gift}", new(170, 0x2FA850)))),
            Leave(),
            new PictureButton("Give up", "ui/close", Beside(1), static () => Session.Continue()),
            Foremost("More", "ui/tick", add));
    }

    public SceneObject Win(bool isLast)
    {
        // Lays the stars out in an arch around the one whose value is 1: that one stands upright
        // at (0, -85), while value 0 gives (-235, -50) with a turn of 12 degrees. The delays grow
        // by 0.4 seconds for each value, so they come one after another. The query is lazy and
        // runs once, when the content is put together below.
        var stars = Enum.GetValues<StarType>().Select(star =>
        {
            var (side, size) = ((int)star - 1, star == StarType.Second ? 270 : 215);
            var item = Star(At(235 * side, -85 + 35 * Math.Abs(side), size, size), new(skin, star) { Delay = 0.7f + 0.4f * (int)star });
            item.Turn = new(0, 0, -12 * side);
            return item;
        });
        // After the last level there is no next one, so going to the map becomes the main button
        // and the small one for it is left out.
        SceneObject[] ways = isLast
            ? [Foremost("Levels", "ui/levels", static () => Session.Quit())]
            : [Leave(), Foremost("Next", "ui/next", static () => Session.PlayNextLevel())];
        var popup = Popup(isLast ? "LastYouWin" : "YouWin", isLast ? Title("Champion!") : Title("", new LevelCounter()), veil: 0,
        [
            new Rays(At(0, -60, 560, 560), skin.Accent.Fade(0.4f)),
            .. stars,
            Item("Score", At(0, 130, 400, 130), new Label("", new(112)), new ScoreCounter()),
            Best(280, 170),
            Again(),
            .. ways,
        ]);
        // Added after the main button, yet the hand still finds that button, since the cup carries
        // no ClipPlayer.
        if (isLast) popup.Child("Card").With(Item("Cup", At(-330, 215, 330, 330), new Image("kit/champion")));
        return popup.With(Item("Confetti", new Confetti()));
    }

    /// <summary>
    /// The main button itself replays, so there is no small Again beside it.
    /// </summary>
    public SceneObject Lose() => Popup("YouLose", Title("Try again!"), veil: 0,
        Item("Goals", At(0, 0, Width - 130, 350), new Box(Sand) { Radius = 50 }).With(
            PlayDisplay.Targets(pictures)),
        Leave(), Foremost("Again", "ui/replay", static () => Session.RestartLevel()));

    /// <param name="veil">How much what lies behind it is dimmed; then it takes no touches.</param>
    SceneObject Popup(string name, SceneObject title, float veil, params SceneObject[] content)
    {
        // The card's face is already its first child, so title, content and crown follow it in
        // that order.
        var card = Card(At(0, 10, Width, Height), skin.Accent, 22).With(content.Prepend(title));
        // Hangs on the card, not on the pop-up, so that it moves and grows with the card when a
        // clip plays.
        var crown = Item("Crown", At(0, -Height / 2 - 62, 750, 200), new Image(pictures["crown"]), new Drift { Reach = new(0, 5), Period = 1.6f });
        var popup = new SceneObject(name);
        if (veil > 0) popup.With(Item("Veil", PageVeil.Make(veil)));
        // The button is searched for when the hand asks, not now. Last throws if nothing matches,
        // so each pop-up needs a child of the card with a ClipPlayer.
        return popup.With(card.With(crown), PointingHand.OnMenu(() => card.Children.Last(static child => child.Find<ClipPlayer>() != null), patience: 5));
    }

    SceneObject Title(string text, params Component[] more) => Item("Title", [At(0, -262, 640, 110), new Label(text, new(84, skin.Accent)), .. more]);

    /// <summary>
    /// Picture and number take 76 + 146 = 222 of the 230 in width, which leaves a gap of 8 between
    /// them.
    /// </summary>
    SceneObject Best(float x, float y) => Item("Best", At(x, y, 230, 80)).With(
        Item("Picture", new Place(Anchor.Left, 76, 76), new Image("kit/record")),
        Item("Number", new Place(Anchor.Right, 146, 70), new Label("", new(52)) { Anchor = Anchor.Left }, new BestScoreCounter(skin)));

    /// <summary>
    /// Its centre lies 10 above the card's lower edge, so with a height of 230 it hangs 105 below
    /// it. The ClipPlayer makes it beckon, in real time so that held game time does not stop it,
    /// and is also the mark by which Popup finds it.
    /// </summary>
    static SceneObject Foremost(string name, string picture, Action act) =>
        new PictureButton(name, picture, At(0, Height / 2 - 10, Big, Big), new Button(act) { Key = Key.Space })
        {
            Components = { new ClipPlayer(beckon) { Loops = true, RealTime = true } },
        };

    /// <summary>Back to the map.</summary>
    static SceneObject Leave() => new PictureButton("Levels", "ui/levels", Beside(-1), static () => Session.Quit());

    /// <summary>
    /// Takes the same place as "Give up" in NoMore, so a pop-up can hold only one of the two.
    /// </summary>
    static SceneObject Again() => new PictureButton("Again", "ui/replay", Beside(1), static () => Session.RestartLevel());

    /// <param name="side">Of the foremost button: -1 for left, 1 for right.</param>
    static Place Beside(int side) => At(290 * side, Height / 2 - 20, Small, Small);
}
