/*
 * Assembles the coin game: a board of coins, the lens with its clock, the words, the pause menu
 * and the list of levels. Objects creates the RotatingCoinsControl first, since nearly everything
 * else is handed a reference to it, and then fills its fields while the tree is built. Labels,
 * images and the clock are made once and shared, so the display writes to the very components that
 * hang in the tree. A derived scene can replace the faces, the coin or its place and keep the
 * rest.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Physics;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Kit;

namespace Playhouse.Game.Games.Puzzles.FindFace;

/// <summary>At the fair: a board of coins, a magnifying glass that shows the face to look for, and the baby.</summary>
public class FindFaceScene : Scene
{
    const float Distance = 20; // of the coins from the camera
    const float CoinSize = 0.86f; // of its place
    /// <summary>
    /// The lens has a radius of 2.125, so the ring of beads at 2.15 runs just along its rim.
    /// </summary>
    const float LensWidth = 4.25f, ClockRadius = 2.15f;
    const int MostStars = 8, ListPages = 12;

    /// <summary>
    /// Each name is both the picture's path and the name by which a level asks for its sheet. The
    /// first serves levels that name none of these, so the order matters.
    /// </summary>
    static readonly string[] sheets = ["friends", "dressed", "moody", "bear", "cat", "pig", "monkey", "mouse", "baby"];
    /// <summary>
    /// Four rows share 9.2, so a cell is 2.3 high and a coin 2.3 * 0.86 = 1.98 wide.
    /// </summary>
    static readonly Vector2 boardSize = new(9.2f);

    static readonly Material gold = new(Palette.Yellow);
    static readonly TextStyle words = new(58, Color.White) { Outline = 8, OutlineColor = Palette.Ink };

    readonly Mesh form = CoinForm.Make();
    readonly ViewOrientation view = new();

    public sealed override Orientation Orientation => Orientation.Any;
    public override string? Music => "music/findface";

    /// <summary>
    /// A sheet of 5 by 5 gives 25 faces, enough for the 16 places of the board; a replacement must
    /// also offer at least 16. Every read makes new objects with a current sheet of their own, so
    /// use game.Faces once the game exists.
    /// </summary>
    protected virtual CoinFaces[] Faces =>
        [new SheetFaces([.. sheets.Select(static name => (name, Run.Current.Content.Get<Texture>("findface/" + name)))], 5, 5)];

    public override IEnumerable<SceneObject> Objects()
    {
        var content = Run.Current.Content;
        // The levels read here are there before the game wakes; its Wake then appends those of the
        // data folder. A missing text counts as an empty one.
        var game = new RotatingCoinsControl
        {
            Faces = Faces,
            loadedlevels = LevelFile.Read(content.Text("levels/findface.txt") ?? "", "findface.txt"),
            SoundFX = new(),
            StartAudio = content.Get<Clip>("effects/coins_turn"), CorrectAudio = content.Get<Clip>("effects/inapp_memory_correct"),
            WrongAudio = content.Get<Clip>("effects/wrong"), WinAudio = content.Get<Clip>("effects/Game_WIN"),
            LooseAudio = content.Get<Clip>("effects/fail_soft"),
            CoinAuraCorrect = CoinAura.Make(isRight: true, "ui/star", Color.White),
            CoinAuraIncorrect = CoinAura.Make(isRight: false, "findface/puff", Color.White),
        };
        // Made by the same method as the board's coins, because a deal shows faces on both in the
        // same way.
        game.mastercoin = Coin("Master coin");
        // Newest is at least 1, so without a level beyond entry 0 the index below would be out of
        // range. Other kinds of faces, or several kinds at once, skip this step.
        if (game.Faces is [SheetFaces faces] && game.LastLevel > 0)
        {
            // Whatever is on a coin now is unpacked behind the doors.
            faces.Begin(game.loadedlevels[game.Newest]);
            faces.Show(game.mastercoin, 0);
        }
        // The hand's z is -18, two units in front of the camera at -20 and well before the board.
        // Hint must be set here, as TouchHint.Make reads it below.
        var hand = TutorialHand.Make(new(-0.45f, -0.32f, -0.9f * Distance));
        (game.hand, game.Hint) = (hand.Get<TutorialHand>(), new(game));

        var playmate = Playmate.Make();
        playmate.Child("Baby").Components.Add(new Ticklish(playmate.Get<Playmate>().Rejoice));
        playmate.Child("Shade").Position = new(0.06f, 0.04f, 0.5f);
        var clock = BeadClock.Make(ClockRadius);
        var (level, stage) = (new Label("Level: 1", words), new Label("Stage: 1", words));
        var stars = Enumerable.Range(0, MostStars).Select(static _ => new Image("ui/star_empty")).ToArray();
        var (result, confetti) = (new Image(), new Confetti { Rains = false });
        var pauseMenu = PauseMenu(game);
        var tray = CoinTray.Make(Distance);
        game.Display = new()
        {
            Tray = tray.Get<CoinTray>(), Confetti = confetti,
            LevelID = level, StageID = stage, Clock = clock.Get<BeadClock>(), Stars = stars, PauseMenu = pauseMenu, Playmate = playmate.Get<Playmate>(),
            WinLooseImage = result, WinImage = content.Get<Texture>("kit/glad"), LooseImage = content.Get<Texture>("kit/oops"),
        };

        var play = new SceneObject("GamePanel")
        {
            Children =
            {
                view.Put(Board(game, tray), new(3.2f, 0), new(0, -2.15f)),
                view.Put(Glass(game.mastercoin, clock), new(-5.05f, 1.95f), new(-1.9f, 5.25f)),
                hand,
                TouchHint.Make(game.Hint),
                Words(level, stage, stars, result, game),
                pauseMenu,
            },
        };
        // Has to run before the tree is returned: it also sets game.LevelSelection, which the
        // "Game" object takes as a component.
        var list = List(game, play);
        return
        [
            view.Background(new("findface/fair"), new("findface/fair_tall")),
            new("Main Camera")
            {
                Position = new(0, 0, -Distance),
                Components = { new Camera { Clear = Clear.Depth, Far = 3 * Distance }, view },
            },
            new("Light") { Components = { new SceneLight { Floor = -20, ShadowReach = 2 * Distance } } },
            new("Controller") { Components = { new ZelvoraController() } },
            new("Confetti") { Components = { confetti } },
            new("Game") { Components = { game, game.SoundFX, game.Display, game.LevelSelection, new FineFaceGotoGameDirectly(game) } },
            view.Put(playmate, new(-7.3f, -5.05f, 1.45f), new(3.3f, 3f, 1.6f)),
            play,
            list,
            new("Way home")
            {
                Components = { new Canvas { Depth = 120 } },
                Children =
                {
                    new HomeButton(),
                },
            },
        ];
    }

    /// <summary>One unit wide.</summary>
    protected virtual SceneObject Coin(string name) => new(name) { Components = { new MeshVisual(form, gold, new Material { Gloss = 0.3f }) } };

    /// <summary>
    /// The coin is turned and scaled by coinid, whose Reset sets its scale to 1, so CoinSize sits
    /// on a parent where it survives. The collider is a sibling and stays whole while the coin
    /// shrinks; its radius of 0.47 reaches a little past the coin's 0.43. RotatingCoinsControl
    /// accepts a touch by the name "coincollider", so the two must agree.
    /// </summary>
    protected virtual SceneObject PlaceOf(SceneObject coin) => new("Coin place")
    {
        Components = { new coinid(coin) },
        Children =
        {
            new("Coin size") { Scale = new(CoinSize), Children = { coin } },
            new("coincollider") { Components = { new BallCollider { Radius = 0.47f } } },
        },
    };

    /// <summary>
    /// The place is a template: on waking, the table copies it to 4 by 4 cells, row by row, and
    /// adds each copy to game.coins. A coin's index there is its number in a deal.
    /// </summary>
    SceneObject Board(RotatingCoinsControl game, SceneObject tray)
    {
        var place = PlaceOf(Coin("Coin"));
        return new("Board")
        {
            Components = { new CreateUITable(place) { Size = boardSize, quadratic = true, useheigth = true, createcircles = true, coinscontrol = game } },
            Children = { tray },
        };
    }

    static SceneObject Glass(SceneObject mastercoin, SceneObject clock)
    {
        // Reset runs for the coins of the board and not for this one, so the size set here lasts
        // from deal to deal.
        mastercoin.Scale = new(LensWidth);
        return new("Coin3d")
        {
            Children =
            {
                new("Master place") { Children = { mastercoin } },
                new("Glass") { Components = { new Model("findface/glass") } },
                clock,
            },
        };
    }

    /// <summary>
    /// Eight stars in cells of 54 take 432 of the 440 units, so more stars need a wider place.
    /// </summary>
    static SceneObject Words(Label level, Label stage, Image[] stars, Image result, RotatingCoinsControl game) => new("Words")
    {
        Components = { new Canvas { Depth = 90 } },
        Children =
        {
            new SceneObject("Level") { Components = { Place.At(0.3f, 0.95f, 330, 76), level } }.InWide(Place.At(0.285f, 0.81f, 330, 76)),
            new SceneObject("Stage") { Components = { Place.At(0.7f, 0.95f, 330, 76), stage } }.InWide(Place.At(0.285f, 0.89f, 330, 76)),
            new SceneObject("Stars")
            {
                Components = { Place.At(0.5f, 0.895f, 440, 60), new Stack { Columns = MostStars, Cell = new(54), Gap = 0 } },
                Children = { stars.Select(static star => new SceneObject("Star") { Components = { star, new PopIn() } }) },
            }.InWide(Place.At(0.29f, 0.725f, 440, 60)),
            new PictureButton("Pause", "ui/pause", new Place(Anchor.TopRight, 130, 130, -16, 24), game.Pause),
            new SceneObject("WinLooseImage") { Active = false, Components = { Place.At(0.5f, 0.61f, 861, 800), result, new PopIn { Delay = 0.7f } } }
                .InWide(Place.At(0.667f, 0.575f, 861, 800)),
        },
    };

    /// <summary>
    /// Starts hidden. The game switches it together with the coins, which are gone while the menu
    /// is there.
    /// </summary>
    static SceneObject PauseMenu(RotatingCoinsControl game) => new("PauseMenu")
    {
        Active = false,
        Components = { new Canvas { Depth = 110 }, new HoldsTime() },
        Children =
        {
            new PictureButton("Play", "ui/play", Place.At(0.5f, 0.57f, 330, 330), game.ExiPause).InWide(Place.At(0.667f, 0.45f, 330, 330)),
            new PictureButton("Levels", "ui/levels", Place.At(0.5f, 0.74f, 190, 190), game.Exit) { Delay = 0.1f }.InWide(Place.At(0.667f, 0.76f, 190, 190)),
        },
    };

    /// <summary>
    /// Builds the pages and, as a side effect, the game's LevelSelection, which holds both the list
    /// and the play panel.
    /// </summary>
    static SceneObject List(RotatingCoinsControl game, SceneObject play)
    {
        var pages = new SceneObject[ListPages];
        for (var i = 0; i < ListPages; i++)
        {
            pages[i] = LevelGrid.Make("Page " + (i + 1), Place.At(0.5f, 0.61f, 900, 910), LevelSelectionButtons.columns, [])
                .InWide(Place.At(0.57f, 0.5f, 900, 910));
            pages[i].Get<Stack>().Cell = new(LevelFace.Size.X); // no stars below
            pages[i].Components.Add(new LevelSelectionButtons(game));
        }
        // The arrows are made before the LevelselectionBuild that needs them, so their actions
        // receive it as an argument instead of capturing it.
        var previous = Arrow("Previous", "ui/previous", 0.3f, 0.28f, Calls.On<LevelselectionBuild>(static list => list.PreviousPage()));
        var next = Arrow("Next", "ui/next", 0.7f, 0.86f, Calls.On<LevelselectionBuild>(static list => list.NextPage()));
        var list = new SceneObject("LevelSelection") { Components = { new Canvas() }, Children = { pages, previous, next } };
        game.LevelSelection = new()
        {
            levelselectionpage = [.. pages.Select(static page => page.Get<LevelSelectionButtons>())], PrevoisButton = previous, NextButton = next,
            List = list, Play = play,
        };
        return list;
    }

    static SceneObject Arrow(string name, string picture, float x, float wideX, Action turn) =>
        new PictureButton(name, picture, Place.At(x, 0.91f, 180, 180), new Button(turn) { IgnoresTremor = true }).InWide(Place.At(wideX, 0.5f, 150, 150));
}
