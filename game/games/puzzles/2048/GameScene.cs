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
    const float BoardSize = 6.25f;

    static readonly TextStyle scoreStyle = new(52, Color.White) { Outline = 6, OutlineColor = Palette.Ink };

    public override IEnumerable<SceneObject> Objects()
    {
        var camera = new SceneObject("Main Camera")
        {
            Position = new(0.02f, 1.25f, -20),
            Components = { new Camera { Flat = true, Size = 6, Clear = Clear.Depth } },
        };
        var table = TableWithCells();
        var hero = Hero.Make(look, new(0, 2.95f, 0.3f));
        var levelView = Party.Make("Level view", look.Party, x: 100);
        var gameOver = Party.Make("Game Over", look.Party, x: 200);
        gameOver.Children.Add(Again());
        var game = new Game
        {
            Table = table.Get<Table>()!, MainCamera = camera, Hero = hero.Get<Hero>()!, LevelView = levelView.Get<Party>()!, GameOver = gameOver.Get<Party>()!,
        };
        return
        [
            new("Background")
            {
                Components = { new Canvas { Depth = -1 } },
                Children = { new("Picture") { Components = { new Image(look.Background) { Fit = Fit.Cover } } } },
            },
            camera,
            new("Game") { Components = { game, new FirstStroke() } },
            new("Controller") { Components = { new ZelvoraController(), new SceneMusic(look.Music) } },
            new("MoveSound") { Components = { new AudioSource("effects/slide") { Volume = 0.5f } } },
            new("New Level") { Components = { new AudioSource("effects/party_big") { Volume = 0.6f } } },
            hero,
            table,
            levelView,
            Display(),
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
                    Position = new(0.02f, -0.02f, 0),
                    Components = { new Sprite("ui/panel") { Size = new(BoardSize), Edge = 60, Tint = look.Board } },
                },
            },
        };
        for (var y = 0; y < Board.Size; y++)
            for (var x = 0; x < Board.Size; x++)
                table.Children.Add(new SceneObject($"Cell{x}_{y}")
                {
                    Position = Table.PlaceOf(x, y, -0.1f),
                    Components = { new Sprite("ui/panel") { Size = new(1.36f), Edge = 60, PixelsPerUnit = 200, Tint = look.Cell, DrawOrder = 1 } },
                });
        return table;
    }

    SceneObject Slider() => new("Tile")
    {
        Tag = "Tile",
        Active = false,
        Components = { new Sprite($"{look.Pictures}/01") { Size = new(1.08f), DrawOrder = 2 }, new Tile(look.All()), new TileAnimator() },
    };

    static SceneObject Display() => new("Display")
    {
        Components = { new Canvas() },
        Children =
        {
            new HomeButton(),
            new PictureButton("New game", "ui/replay", Anchor.TopRight, Calls.On<Game>(game => game.newGame())) { Delay = 0.1f },
            Score("scoreText", "ui/star", Anchor.BottomLeft, 60),
            Score("hiScoreText", "ui/heart", Anchor.BottomRight, -60),
        },
    };

    static SceneObject Score(string name, string picture, Anchor corner, float x) => new(name + " plate")
    {
        Components = { new Place(corner, 400, 110, x, -60), new Box(Palette.Ink.Fade(0.25f)) { Radius = 55 } },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, 100, 100, 10, 0), new Image(picture) } },
            new(name) { Components = { new Place(Anchor.Right, 280, 90, -14, 0), new Label("0000000", scoreStyle) } },
        },
    };

    /// <summary>On the stage of the last party.</summary>
    static SceneObject Again() => new("Buttons")
    {
        Components = { new Canvas { Order = 10 } },
        Children =
        {
            new PictureButton("Again", "ui/replay", Place.At(0.5f, 0.84f, 300, 300), Calls.On<Game>(game => game.newGame())) { Delay = 0.6f },
        },
    };
}
