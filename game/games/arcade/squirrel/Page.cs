/*
 * Builds the interface objects once in the constructor, and Make hangs them under a canvas. From
 * then on Show switches the parts on and off, while CanvasManager fades the two groups, Menu and
 * Continue; a part inside a group is seen only when it is active and its group is not faded out.
 * CanvasManager calls Point in each update to ease the size of the turn buttons. Presses go to
 * CanvasManager and Player, which are looked up at the moment of the press.
 */
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Games.Arcade.Common;

namespace Playhouse.Game.Games.Arcade.SquirrelTwist;

/// <summary>All that lies over the run. Of its parts only those are seen that were asked for last.</summary>
public sealed class Page
{
    const float Side = 250; // of the turn buttons

    static readonly TextStyle large = new(120, 0xFFFFFF) { Outline = 12, OutlineColor = Palette.Ink };
    static readonly TextStyle words = new(76, 0xFFFFFF) { Outline = 10, OutlineColor = Palette.Ink }, number = new(96);

    const float Swollen = 1.35f, Quick = 0.25f; // size, and part of the way there in an update

    readonly SceneObject[] parts, turns;
    readonly SceneObject menu, score, goOn;

    /// <summary>
    /// The labels, groups and Party have initialisers of their own, which run before this body, so
    /// they can be built in here.
    /// </summary>
    public Page()
    {
        // The label Score sits on this object, so the Score.Object that CanvasManager hands to
        // Show is the same one that is listed in parts.
        score = new("Score") { Components = { new Place(Anchor.Top, 500, 150, 0, 36), Score } };
        textStart = new Prompt("TextStart", new(Anchor.Bottom, 680, 170, -85, -8), words, "Tap to begin", "Tap any key to begin");
        // Instance is read only on the press: CanvasManager requires a Page, so it cannot exist
        // while this one is being built.
        buttonRestart = Choice("ButtonRestart", "ui/replay", 300, 0, 265, static () => CanvasManager.Instance.Restart());
        buttonFreeLife = Choice("ButtonFreeLife", "ui/round_cream", 230, 330, 265, static () => CanvasManager.Instance.GetLife());
        buttonFreeLife.Children.Add(new("Heart") { Components = { new Place(Anchor.Center, 160, 160, 0, -8), new Image("ui/heart") } });
        // The text is fixed and has to agree with FreeLives in CanvasManager, which is 2.
        buttonFreeLife.Children.Add(new("More")
        {
            Components =
            {
                new Place(Anchor.Center, 150, 80, 0, -12), new Label("+2", new TextStyle(70, 0xFFFFFF) { Outline = 8, OutlineColor = Palette.Ink }),
            },
        });
        scoreGameOverParent = new("scoreGameOverParent")
        {
            Components = { new Place(Anchor.Center, 760, 330, 0, -80), new PopIn() },
            Children =
            {
                Peek(),
                new("Panel") { Components = { new Image("ui/panel") { Edge = 60 } } },
                new("LastScore") { Components = { new Place(Anchor.Top, 500, 150, 0, 34), lastScoreGameOver } },
                new("Crown") { Components = { new Place(Anchor.Bottom, 110, 110, -100, -30), new Image("kit/record") } },
                new("BestScore") { Components = { new Place(Anchor.Bottom, 240, 100, 60, -34), bestScoreGameOver } },
            },
        };
        // Its children fade together through Menu. The offer to go on stays outside with a group
        // of its own, as it appears after a run, while Menu is still at 0.
        menu = new("Menu") { Components = { Menu }, Children = { textStart, scoreGameOverParent, Party, buttonRestart, buttonFreeLife } };
        goOn = Choice("Yes", "ui/play", 260, 160, 110, static () => CanvasManager.Instance.OnCLickedContinueYES());
        ContinuePart = new("Continue")
        {
            Components = { Continue },
            Children =
            {
                new("Offer")
                {
                    Components = { new Place(Anchor.Center, 860, 560, 0, 110) },
                    Children =
                    {
                        Peek(),
                        new("Panel") { Components = { new Image("ui/panel") { Edge = 60 } } },
                        new("Heart") { Components = { new Place(Anchor.Top, 220, 220, 0, 30), new Image("ui/heart"), new Breathes() } },
                        new("Lives") { Components = { new Place(Anchor.Top, 200, 150, 0, 44), continueText } },
                        goOn,
                        Choice("No", "ui/close", 200, -180, 110, static () => CanvasManager.Instance.OnCLickedContinueNO()),
                    },
                },
            },
        };
        LeftButton = Turn("Left", Anchor.BottomLeft, "ui/previous", 40, static () => Player.Instance.MoveLeft());
        RightButton = Turn("Right", Anchor.BottomRight, "ui/next", -40, static () => Player.Instance.MoveRight());
        turns = [LeftButton, RightButton];
        // A part that is missing here is never hidden by Show. The object menu is left out on
        // purpose of its children, which are switched one by one.
        parts = [score, textStart, scoreGameOverParent, Party, buttonRestart, buttonFreeLife, ContinuePart, LeftButton, RightButton];
    }

    public Label Score { get; } = new("0", large);
    public Group Menu { get; } = new();
    public Group Continue { get; } = new();
    public Label continueText { get; } = new("3", new TextStyle(110, 0xFFFFFF));
    public Label lastScoreGameOver { get; } = new("0", new TextStyle(150));
    public Label bestScoreGameOver { get; } = new("0", number);
    /// <summary>
    /// CanvasManager also reads whether this is active to tell if it waits for a start, so showing
    /// or hiding it changes more than the picture.
    /// </summary>
    public SceneObject textStart { get; }
    public SceneObject scoreGameOverParent { get; }

    /// <summary>For a new best score.</summary>
    public SceneObject Party { get; } = new("Party") { Active = false, Components = { new Confetti(), new PlaySound("effects/party") } };

    public SceneObject buttonRestart { get; }
    public SceneObject buttonFreeLife { get; }
    public SceneObject ContinuePart { get; }
    public SceneObject LeftButton { get; }
    public SceneObject RightButton { get; }

    /// <summary>
    /// The hand on the menu gets a function and not a button, since the button to press changes
    /// later: goOn while the offer is open, buttonRestart otherwise.
    /// </summary>
    public SceneObject Make() => new("Canvas")
    {
        Components = { new Canvas() },
        Children =
        {
            LeftButton, RightButton, score, menu, ContinuePart,
            new HomeButton(),
            new("Hint") { Components = { new PointingHand(static () => CanvasManager.Instance.Hint) } },
            PointingHand.OnMenu(() => ContinuePart.Active ? goOn : buttonRestart),
        },
    };

    /// <summary>Shows these parts and hides the others.</summary>
    public void Show(params ReadOnlySpan<SceneObject> shown)
    {
        // Party goes off with each call that does not name it, so CanvasManager has to switch it
        // on after Show, not before.
        foreach (var part in parts) part.Active = shown.Contains(part);
    }

    /// <summary>Swells one of the turn buttons.</summary>
    public void Point(SceneObject? button)
    {
        // Each call covers a quarter of what is left: from 1 the size goes to 1.0875, then to
        // about 1.153. With null, or an object that is no turn button, both go back towards 1.
        foreach (var one in turns) one.Scale = new(one.Scale.X + ((one == button ? Swollen : 1) - one.Scale.X) * Quick);
    }

    /// <summary>The squirrel looks over a panel's edge: it has only tumbled into the water.</summary>
    static SceneObject Peek() => new("Peek")
    {
        Components = { new Place(Anchor.Top, 400, 400, 0, -270), new Image("squirrel/peek"), new PopIn { Delay = 0.25f } },
    };

    static SceneObject Choice(string name, string picture, float size, float x, float y, Action press) =>
        new PictureButton(name, picture, new Place(Anchor.Center, size, size, x, y), press) { Delay = 0.15f };

    static SceneObject Turn(string name, Anchor corner, string picture, float x, Action press) =>
        new PictureButton(name, picture, new Place(corner, Side, Side, x, -40), new Button(press) { Sound = "", IgnoresTremor = true });
}
