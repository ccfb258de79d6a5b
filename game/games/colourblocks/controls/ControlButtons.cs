using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.ColourBlocks;

/// <summary>The nine buttons beside the well, and the keys that do the same.</summary>
public sealed class ControlButtons : Component
{
    const float PieceWait = 0.05f, OtherWait = 0.5f; // seconds in which a button takes no second press
    const float DropTime = 0.099f; // seconds from row to row while the drop is held: six updates

    /// <summary>A button that moves the piece clicks softly: the piece itself is heard where it goes.</summary>
    const string MoveSound = Touches.Sound;

    public const string TurnSound = "effects/colourblocks_turn", ColoursSound = "effects/colourblocks_colours";

    /// <summary>Draws the eye to a button while it is taught.</summary>
    static readonly MotionClip shows = new("Button2x2Loop")
    {
        Curves = { { Property.Scale, (0, new Vector3(1, 1, 1)), (0.3f, new Vector3(1.16f, 1.16f, 1)), (0.6f, new Vector3(1, 1, 1)) } },
    };

    /// <summary>They do what Escape does.</summary>
    static readonly Key[] wayBack = [Key.Home, Key.Backspace, Key.Menu, Key.Return];

    public readonly SceneObject buttonLeft, buttonRight, buttonDown, buttonRotate, buttonChangeColor;
    public readonly SceneObject buttonHome, buttonPause, buttonNextLevel, buttonRestartLevel;

    readonly Dictionary<SceneObject, float> busyUntil = [];
    readonly HashSet<SceneObject> found = [];
    readonly Texture pause = Run.Content.Get<Texture>("ui/pause"), play = Run.Content.Get<Texture>("ui/play");
    bool wasButtonDown;
    float timeDown;

    public ControlButtons()
    {
        buttonLeft = Piece("Left", "left", MoveSound, static () => Grid.ButtonLeft());
        buttonRight = Piece("Right", "right", MoveSound, static () => Grid.ButtonRight());
        buttonDown = Piece("Down", "down", MoveSound, Drop);
        buttonRotate = Piece("Rotate", "rotate", TurnSound, static () => Grid.ButtonRotate());
        buttonChangeColor = Piece("Change colour", "colours", ColoursSound, static () => Grid.ButtonChangeColor());
        buttonHome = BesideHome(0, Make("Back", "ui/levels", Home));
        buttonPause = BesideHome(1, Make("Pause", "ui/pause", Pause)).InWide(PictureButton.BelowHome(0));
        buttonPause.Get<Button>().IgnoresTremor = true;
        buttonNextLevel = Make("Next level", "ui/next", static () => Grid.SetGameOver());
        buttonNextLevel.Components.Add(new ClipPlayer());
        buttonNextLevel.Active = false;
        buttonRestartLevel = BesideHome(2, Make("Restart", "ui/replay", Restart)).InWide(BelowBack());
    }

    public static ControlButtons main => Scenes.Get<ControlButtons>();

    /// <summary>The first of what a player needs that it has not done yet, with the button or in another way.</summary>
    public SceneObject? NotFound
    {
        get
        {
            ReadOnlySpan<SceneObject> needed = [buttonRight, buttonDown, buttonRotate, buttonChangeColor];
            foreach (var button in needed)
                if (!found.Contains(button)) return button;
            return null;
        }
    }

    /// <summary>The drop is held.</summary>
    public bool IsDropping => wasButtonDown;

    /// <summary>When the player has moved the piece last.</summary>
    public float Moved { get; private set; }

    /// <summary>Those that do something with the piece.</summary>
    public SceneObject[] PieceButtons => [buttonLeft, buttonDown, buttonRight, buttonRotate, buttonChangeColor];

    static Grid Grid => Board.main.Grid;

    /// <summary>When a level begins and whenever a new piece comes: a held drop ends, and the saved game is no longer the one that was left last.</summary>
    public void Init()
    {
        wasButtonDown = false;
        busyUntil.Clear();
        SavedGame.IsOffered = false;
    }

    /// <summary>The player has done with a key or a stroke what a button does.</summary>
    public void Answer(SceneObject button)
    {
        Find(button);
        Run.Sound.PlayOnce(button.Get<Button>().Sound);
    }

    /// <summary>While a lesson runs only the button is there that it shows.</summary>
    public void DisableAllButtons(SceneObject? shown = null)
    {
        foreach (var button in PieceButtons) button.Active = button == shown;
        buttonHome.Active = buttonPause.Active = buttonRestartLevel.Active = false;
        DisableAllButtonAnimations();
        shown?.Get<ClipPlayer>().Play(shows, loops: true);
    }

    public void EnableAllButtons()
    {
        foreach (var button in PieceButtons) button.Active = true;
        buttonHome.Active = buttonPause.Active = buttonRestartLevel.Active = true;
        DisableAllButtonAnimations();
    }

    /// <summary>It swells once: this is what the player may have wanted.</summary>
    public static void Point(SceneObject button) => button.Get<ClipPlayer>().Play(shows, loops: false);

    protected override void SwitchedOn() => Run.BackKey.Listen(this, BackOrder.Game, TakeBackKey);

    protected override void Update()
    {
        buttonPause.Get<Image>().Picture = Grid.state == STATE.Paused ? play : pause;
        if (Grid.isTutorialGoing || Way.IsTaken) return;
        wasButtonDown &= Run.Input.Held(Key.Down) || buttonDown.Get<Button>().Held;
        timeDown += Time.Delta;
        if (wasButtonDown && timeDown >= DropTime) Drop();
        TakeKeys();
    }

    void TakeKeys()
    {
        if (Run.Input.TakesText) return;
        var grid = Grid;
        if (IsDown(Key.Right, buttonRight)) grid.ButtonRight();
        else if (IsDown(Key.Left, buttonLeft)) grid.ButtonLeft();
        else if (IsDown(Key.Down, buttonDown)) Drop();
        else if (IsDown(Key.Up, buttonRotate)) grid.ButtonRotate();
        else if (IsDown(Key.Space, buttonChangeColor)) grid.ButtonChangeColor();
        foreach (var key in wayBack)
            if (Run.Input.Down(key)) TakeBackKey();
    }

    bool IsDown(Key key, SceneObject button)
    {
        if (!Run.Input.Down(key)) return false;
        Answer(button);
        return true;
    }

    void Find(SceneObject button)
    {
        found.Add(button == buttonLeft ? buttonRight : button);
        Moved = Time.Now;
    }

    /// <summary>One row, and more while it is held.</summary>
    void Drop()
    {
        (wasButtonDown, timeDown) = (true, 0);
        Grid.ButtonDown();
    }

    bool TakeBackKey()
    {
        if (Grid.isTutorialGoing) return false;
        Run.Sound.PlayOnce(KitButton.Sound);
        Home();
        return true;
    }

    /// <summary>To the game's first page, which offers to go on from here.</summary>
    void Home()
    {
        if (NextStep.GoTo(ColourBlocksGame.Kit.EntryScene, OtherWait)) Board.main.Keep();
    }

    static void Restart()
    {
        RandomBackground.Instance.Prepare();
        NextStep.Do(Board.main.Init, OtherWait);
    }

    static void Pause()
    {
        if (Grid.state != STATE.GameOver) Grid.state = Grid.state == STATE.Paused ? STATE.Running : STATE.Paused;
    }

    void DisableAllButtonAnimations()
    {
        foreach (var button in PieceButtons)
        {
            button.Get<ClipPlayer>().Stop();
            button.Scale = Vector3.One;
        }
    }

    static SceneObject BesideHome(int number, SceneObject button)
    {
        button.Components.Add(PictureButton.BesideHome(number));
        return button;
    }

    static Place BelowBack()
    {
        var (below, beside) = (PictureButton.BelowHome(0), PictureButton.BesideHome(0));
        return new(Anchor.TopLeft, below.Size.X, below.Size.Y, beside.Offset.X, below.Offset.Y);
    }

    SceneObject Piece(string name, string picture, string sound, Action act)
    {
        SceneObject button = null!;
        button = Make(name, "colourblocks/" + picture, () =>
        {
            if (Grid is not { state: STATE.Running, isTutorialGoing: false }) return;
            Find(button);
            act();
        }, PieceWait);
        button.Get<Button>().Sound = sound;
        button.Components.Add(new ClipPlayer());
        button.Components.Add(new MaterialAlphaState());
        return button;
    }

    SceneObject Make(string name, string picture, Action act, float wait = OtherWait)
    {
        var made = new SceneObject(name) { Components = { new PressLight(), new Image(picture), new PopIn() } };
        made.Components.Add(new Button(() =>
        {
            if (Way.IsTaken || Grid.state == STATE.GameOver || Time.Now < busyUntil.GetValueOrDefault(made)) return;
            busyUntil[made] = Time.Now + wait;
            act();
        }));
        return made;
    }
}
