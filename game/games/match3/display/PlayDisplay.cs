/*
 * Builds the object tree of the play screen under "Field". Make nests the card, the score bar and
 * the buttons, while Limit and Targets supply the rows that pair a picture with a counter.
 * Components such as Timer and ScoreBar then read the session themselves, so no state is kept
 * here. LimitInWorld goes the other way: it searches the running scenes for the finished tree, and
 * so needs that tree to exist.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using static Playhouse.Game.Games.Match3.Widgets;

namespace Playhouse.Game.Games.Match3;

/// <summary>
/// What stands around the board: the score bar above, limit and target on a card to the left (below it in an upright picture), and the buttons.
/// </summary>
static class PlayDisplay
{
    /// <summary>
    /// CardWidth also places the pause button: its offset of Margin + CardWidth - ButtonSize lines
    /// up its right edge with that of the card in the wide layout.
    /// </summary>
    const float CardWidth = 330, BarWidth = 660, StarSize = 84;

    static readonly Color track = Palette.Cream, fill = 0xFF6FA5;

    /// <summary>
    /// An item's first place is for an upright picture and its WidePlace for a wide one, so moving
    /// an item means checking both. Moves and Time lie on the same spot, and their masks choose
    /// between them.
    /// </summary>
    public static SceneObject Make(Skin skin, Pictures pictures) => new SceneObject("Field").With(
        Card(new(Anchor.BottomLeft, 640, 256, Margin, -Margin), skin.Accent, 14, new WidePlace(new(Anchor.Left, CardWidth, 690, Margin, 50))).With(
            Item("Level", new Place(Anchor.TopLeft, 270, 70, 30, 20), new WidePlace(new(Anchor.Top, 270, 80, 0, 34)),
                new Label("", new(60)), new LevelCounter()),
            Item("Limit", new Place(Anchor.BottomLeft, 270, 120, 30, -34), new WidePlace(new(Anchor.Top, 266, 130, 0, 124)),
                new Box(Sand) { Radius = 40 }).With(
                Item("Moves", new LimitationMask(Limitation.Moves)).With(Limit(pictures["swap"], 92, new MoveCounter())),
                Item("Time", new LimitationMask(Limitation.Time)).With(Limit(pictures["clock"], 60, new Timer()))),
            Item("Target", new Place(Anchor.Right, 290, 198, -30, -5), new WidePlace(new(Anchor.Top, 266, 376, 0, 272)), new Box(Sand) { Radius = 40 }).With(
                Targets(pictures))),
        Bar(skin),
        Home(),
        new PictureButton("Pause", "ui/pause", new Place(Anchor.TopLeft, ButtonSize, ButtonSize, Margin + CardWidth - ButtonSize, Margin), Pause),
        Music(skin),
        Item("Harvest", new Harvest()),
        Cheer.Make(pictures));

    /// <summary>The point behind the counter of moves or seconds.</summary>
    public static Vector2 LimitInWorld
    {
        get
        {
            // Either mask will do, since both have the "Limit" item as their parent. The box must
            // stay on that item, or this lookup no longer finds the card's pane.
            var pane = Run.Current.Scenes.GetAny<LimitationMask>().Object.Parent!.Get<Box>().Pane;
            // The pane's middle is turned into picture coordinates, then Y is flipped for the
            // camera: on a screen 1080 high, 200 becomes 880.
            var at = Vector2.Transform(pane.Size / 2, pane.ToPicture);
            return Camera.GetMain().ScreenToWorld(new(at.X, Run.Current.Screen.Height - at.Y), 1).AsVector2();
        }
    }

    /// <summary>What is still wanted, for every kind of target; masks leave the level's own.</summary>
    public static IEnumerable<SceneObject> Targets(Pictures pictures)
    {
        // The tick is both handed to TargetTick and hung below it. TargetTick sits on the parent,
        // so it can switch the tick off and still run to switch it on again.
        var tick = Item("Tick", At(0, -20, 150, 150), new Image("ui/tick"), new PopIn());
        // Made into an array because ColorTargetBar and the row must hold the same objects; a lazy
        // query would build a second set.
        SceneObject[] colors = [.. Enumerable.Range(0, LevelProfile.Colors).Select(id => Goal.Make(pictures.Chip(id), new ColorCounter(id)))];
        return
        [
            Single(FieldTarget.Score, pictures.Star, new TargetScoreCounter()),
            Single(FieldTarget.Jelly, pictures["jelly_1"], new JellyCounter()),
            Single(FieldTarget.Block, pictures["block_1"], new BlockCounter()),
            Single(FieldTarget.SugarDrop, pictures["sugar"], new SugarCounter()),
            Item("Colors", new ModeMask(FieldTarget.Color)).With(
                Item("Row", new GoalRow(), new ColorTargetBar(colors)).With(colors)),
            Item("Done", new TargetTick(tick)).With(tick),
        ];

        SceneObject Single(FieldTarget target, Texture picture, Counter counter) =>
            Item($"{target}", new ModeMask(target)).With(Item("Row", new GoalRow()).With(Goal.Make(picture, counter)));
    }

    static void Pause()
    {
        // The page is tested first, so the session is not touched on pages where there may be
        // none. A decided game can no longer be paused.
        if (UIServer.main.currentPage == "Field" && SessionAssistant.main.Session!.Outcome == Outcome.Open) UIServer.main.ShowPage("Pause");
    }

    static SceneObject[] Limit(Texture picture, float textSize, Component counter) =>
    [
        Item("Picture", new Place(Anchor.Left, 92, 92, 12), new Image(picture)),
        Item("Number", new Place(Anchor.Right, 150, 110, -12), new Label("", new(textSize)), counter),
    ];

    /// <summary>
    /// The notches get no horizontal offset here; ScoreBarNotch sets it from the star's score. A
    /// star at half the third star's score lands at 660 / 2 - 84 / 2 = 288, which centres it on the
    /// middle of the bar.
    /// </summary>
    static SceneObject Bar(Skin skin) => Item("Score", new Place(Anchor.Top, BarWidth + 250, 74, 0, 206),
        new WidePlace(new(Anchor.Top, BarWidth + 250, 74, -10, 12)), new Box(skin.Accent) { Radius = 37, Rim = 7 }).With(
        Item("Number", new Place(Anchor.Left, 180, 60, 20, -3), new Label("", new(52, skin.OnAccent)), new ScoreCounter { updateSpeed = 4 }),
        Item("Bar", new Place(Anchor.Right, BarWidth, 36, -40, -3), new Box(track) { Radius = 18 }).With(
        [
            Item("Fill", new Box(fill) { Radius = 18, Rim = 6 }, new ScoreBar()),
            .. Enum.GetValues<StarType>().Select(star =>
                Item("Notch", new Place(Anchor.Left, StarSize, StarSize), new ScoreBarNotch(star)).With(Star(Place.Fill(), new(skin, star)))),
        ]));
}
