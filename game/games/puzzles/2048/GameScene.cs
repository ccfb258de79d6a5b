/*
 * Builds the object tree of a 2048 board, with the Look supplying pictures, colours and music.
 * Objects first makes the parts that others refer to, then hands their components to BoardView and
 * Game, and last returns the roots of the scene. The private helpers each build one branch: the
 * table with its cells, the tile that is copied, the plates for the scores and the replay button.
 * Play itself happens in the components that are wired together here.
 */
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>A board of toys that grow up. Both games are this scene in two looks.</summary>
public sealed class GameScene(Look look) : Scene
{
    /// <summary>World units along each side.</summary>
    public const float BoardSize = 6.25f;

    /// <summary>
    /// Static, so they hold no Game: one is passed in when the button calls.
    /// </summary>
    static readonly Action NewGame = Calls.On<Game>(game => game.newGame()), PlayAgain = Calls.On<Game>(game => game.PlayAgain());
    static readonly TextStyle scoreStyle = new(54);

    /// <summary>
    /// Since either shape of window can occur, the score plates and the replay button carry a
    /// WidePlace beside their ordinary place.
    /// </summary>
    public override Orientation Orientation => Orientation.Any;
    public override string? Music => look.Music;

    public override IEnumerable<SceneObject> Objects()
    {
        var hero = Hero.Make(look);
        // Hero.Cheer ends by moving the hero to zero, so a position set on the hero itself would
        // be lost; the seat is what can be placed.
        var seat = new SceneObject("Hero's seat") { Children = { hero } };
        // BoardView and the picture object below must get this same instance, or the view would
        // hold a place that belongs to no picture.
        var background = Place.Fill();
        var camera = new SceneObject("Main Camera")
        {
            Position = new(0, 0, -20),
            Components = { new Camera { Flat = true, Clear = Clear.Depth }, new BoardView(seat, hero.Child("Next"), background) },
        };
        var table = TableWithCells();
        var levelView = Party.Make("Level view", look.Party, x: 100);
        var gameOver = Party.Make("Game Over", look.Party, x: 200);
        gameOver.Children.Add(Again());
        var besideBoard = new SceneObject("Beside the board")
        {
            Children =
            {
                new PictureButton("New game", "ui/replay", new(Anchor.TopRight, 116, 116, -32, 32), new Button(NewGame) { OnRelease = true }) { Delay = 0.1f },
                Score("scoreText", "ui/star", Anchor.BottomLeft, 60, -190),
                Score("hiScoreText", "ui/heart", Anchor.BottomRight, -60, -60),
            },
        };
        // Takes components out of objects made above, so those have to be built first.
        var game = new Game
        {
            Table = table.Get<Table>(), mainCamera = camera, BesideBoard = besideBoard, Hero = hero.Get<Hero>(),
            LevelView = levelView.Get<Party>(), gameOver = gameOver.Get<Party>(),
        };
        // The lesson gets Moves through a lambda and so reads the current count, not the one at
        // building time.
        return
        [
            new("Background")
            {
                Components = { new Canvas { Depth = -1 } },
                Children = { new("Picture") { Components = { background, new Image(look.Background) { Fit = Fit.Cover } } } },
            },
            camera,
            new("Game") { Components = { game, new Strokes(), new DrawLesson(game.Example, () => game.Moves) } },
            new("Controller") { Components = { new ZelvoraController(), new TurnsWithWindow(), new FillsWindow() } },
            new("MoveSound") { Components = { new AudioSource("effects/slide") { Volume = 0.5f } } },
            new("New Level") { Components = { new AudioSource("effects/party_big") { Volume = 0.6f } } },
            seat,
            table,
            levelView,
            Display(besideBoard),
            gameOver,
        ];
    }

    SceneObject TableWithCells()
    {
        var table = new SceneObject("Table")
        {
            Components = { new Table(Slider()) },
            Children =
            {
                new("Board")
                {
                    // Centres the panel on a grid of four: columns run from -2.2 to -2.2 + 3 *
                    // 1.48 = 2.24, whose middle is 0.02, and rows mirror that to -0.02.
                    Position = new(0.02f, -0.02f, 0),
                    Components = { new Sprite("ui/panel") { Size = new(BoardSize), Edge = 60, Tint = look.Board } },
                },
            },
        };
        // Cells lie at z -0.1 behind the tiles' default of -0.2. They are 1.36 wide at steps of
        // 1.48, which leaves gaps of 0.12.
        for (var y = 0; y < Board.SIZE; y++)
            for (var x = 0; x < Board.SIZE; x++)
                table.Children.Add(new SceneObject($"Cell{x}_{y}")
                {
                    Position = Table.PlaceOf(x, y, -0.1f),
                    Components = { new Sprite("ui/panel") { Size = new(1.36f), Edge = 60, PixelsPerUnit = 200, Tint = look.Cell, DrawOrder = 1 } },
                });
        return table;
    }

    /// <summary>
    /// A template that stays inactive and is not among the scene's roots; Table.Add copies it, then
    /// activates the copy and sets its value.
    /// </summary>
    SceneObject Slider() => new("Tile")
    {
        Tag = "Tile",
        Active = false,
        Components = { new Sprite($"{look.Pictures}/01") { Size = new(1.08f), DrawOrder = 2 }, new Tile(look.All()), new TileAnimator() },
    };

    /// <summary>Its buttons wait until the finger is lifted on them, for strokes begin everywhere.</summary>
    static SceneObject Display(SceneObject besideBoard) => new("Display")
    {
        Components = { new Canvas() },
        Children =
        {
            new PictureButton("Home", "ui/home", PictureButton.Corner(Anchor.TopLeft), new Button(ZelvoraController.Leave) { OnRelease = true }),
            besideBoard,
        },
    };

    /// <param name="y">From the middle, in a wide window, where both stand on the board's right.</param>
    static SceneObject Score(string name, string picture, Anchor corner, float x, float y)
    {
        // The x counts only in the corner place, the y only in the wide one: "scoreText" sits at
        // 60, -60 from its corner, or at -50, -190 from the right.
        var plate = new Pill(name + " plate", picture, new("0000000", scoreStyle), new(corner, 400, 110, x, -60))
        {
            Components = { new WidePlace(new(Anchor.Right, 360, 110, -50, y)) },
        };
        // The scene's name for a score goes to the text, not to the plate around it.
        plate.Child("Number").Name = name;
        return plate;
    }

    /// <summary>On the stage of the last party.</summary>
    static SceneObject Again()
    {
        var again = new PictureButton("Again", "ui/replay", Place.At(0.5f, 0.84f, 300, 300), new Button(PlayAgain) { OnRelease = true })
        {
            Delay = 0.6f, Components = { new WidePlace(Place.At(0.5f, 0.87f, 230, 230)) },
        };
        // Becomes a child of the "Game Over" party, which is inactive until Party.Begin.
        return new("Buttons") { Components = { new Canvas { Order = 10 } }, Children = { again, PointingHand.OnMenu(() => again) } };
    }
}
