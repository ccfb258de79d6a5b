using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;

namespace Playhouse.Game.Games.Puzzles.Board2048;

/// <summary>What one 2048 game looks like. Its pictures are "01" to "16", one for each doubling.</summary>
public sealed record Look(string Pictures, string Background, string Party, Color Board, Color Cell, string Music);

/// <summary>A board of toys that grow up. Both games are this scene in two looks.</summary>
public sealed class GameScene(Look look) : Scene
{
    public static readonly Look Creatures = new("2048", "backgrounds/map_meadow", "backgrounds/stage", 0xFFF6E3, 0xE9D9B6, "music/play_2");
    public static readonly Look Shapes = new("2048_colour", "backgrounds/map_sea", "backgrounds/map_space", 0x3B6FB5, 0x2A5694, "music/play_0");

    const float BoardSize = 6.25f, HeroSize = 3.4f;

    /// <summary>Where the star of the party lands; its picture has some air below.</summary>
    const float Floor = -3.1f;

    static readonly TextStyle scoreStyle = new(44, Color.White) { Outline = 6, OutlineColor = 0x4A2C2A };
    static readonly TextStyle levelStyle = new(1.05f, Color.White) { Outline = 0.12f, OutlineColor = 0x7B4DDB };

    public override IEnumerable<SceneObject> Objects()
    {
        var camera = new SceneObject("Main Camera")
        {
            Position = new(0.02f, 1.25f, -20),
            Components = { new Camera { Flat = true, Size = 6, Clear = Clear.Depth } },
        };
        var hero = new Hero(Pictures("hero_"));
        var table = Table();
        var gameOver = GameOver();
        var levelView = LevelView();
        var game = new Game
        {
            Slider = Slider(), Table = table, GameOver = gameOver, MainCamera = camera, LevelView = levelView, Hero = hero,
        };
        return
        [
            new("Background") { Components = { new Canvas { Depth = -1 } }, Children = { new("Picture") { Components = { new Image(look.Background) { Fit = Fit.Cover } } } } },
            camera,
            new("Game") { Components = { game } },
            new("Controller") { Components = { new ZelvoraController(), new SceneMusic(look.Music) } },
            new("MoveSound") { Components = { new AudioSource("effects/slide") { Volume = 0.5f } } },
            new("New Level") { Components = { new AudioSource("effects/party_big") } },
            HeroAbove(hero),
            table,
            levelView,
            Display(),
            gameOver,
        ];
    }

    Texture[] Pictures(string kind) =>
        [.. Enumerable.Range(1, 16).Select(step => Run.Current.Content.Get<Texture>($"{look.Pictures}/{kind}{step:00}"))];

    SceneObject Table()
    {
        var table = new SceneObject("Table")
        {
            Children = { new("Board") { Position = new(0.02f, -0.02f, 0), Components = { new Sprite("ui/panel") { Size = new(BoardSize), Edge = 60, Tint = look.Board } } } },
        };
        for (var y = 0; y < Board.Size; y++)
            for (var x = 0; x < Board.Size; x++)
                table.Children.Add(new SceneObject($"Cell{x}_{y}")
                {
                    Position = Game.PlaceOf(x, y, -0.1f),
                    Components = { new Sprite("ui/panel") { Size = new(1.36f), Edge = 60, PixelsPerUnit = 200, Tint = look.Cell, DrawOrder = 1 } },
                });
        return table;
    }

    SceneObject Slider() => new("Tile")
    {
        Tag = "Tile",
        Active = false,
        Components = { new Sprite($"{look.Pictures}/01") { Size = new(1.08f), DrawOrder = 2 }, new Tile(Pictures("")), new TileAnimator() },
    };

    SceneObject HeroAbove(Hero hero) => new("Hero")
    {
        Position = new(0, 3.75f, 0.3f),
        Components = { hero },
        Children =
        {
            new("Picture") { Position = new(0, -HeroSize / 2, 0), Components = { new Sprite($"{look.Pictures}/hero_01") { Size = new(HeroSize), Pivot = new(0.5f, 1), DrawOrder = -1 } } },
            Confetti(rains: false),
        },
    };

    /// <summary>A party on a stage of its own, far from the board.</summary>
    SceneObject LevelView() => new("Level view")
    {
        Active = false,
        Position = new(100, 0, 0),
        Children =
        {
            new("Levels Camera") { Position = new(0, 0, -20), Components = { new Camera { Flat = true, Size = 6 } } },
            new("Background Level Done") { Components = { new Sprite(look.Party) { Size = new(6.75f, 12), DrawOrder = -1 } } },
            new("Star") { Position = new(0, 2.4f, -1), Components = { new Sprite("ui/star") { Size = new(4.6f), DrawOrder = 1 }, new ClipPlayer(Swing) { Loops = true } } },
            new("levelText") { Position = new(0, 2.25f, -2), Components = { new TextVisual("Level 2", levelStyle) { DrawOrder = 2 } } },
            new("Star of the party") { Position = new(0, Floor, -1), Components = { new Sprite { Size = new(3.4f), Pivot = new(0.5f, 1), DrawOrder = 1 }, new ClipPlayer(Hops) { Loops = true } } },
            Confetti(rains: true),
        },
    };

    static readonly MotionClip Swing = new("Swing")
    {
        Curves =
        {
            { Property.Turn, (0, new Vector3(0, 0, -6)), (0.6f, new Vector3(0, 0, 6)), (1.2f, new Vector3(0, 0, -6)) },
            { Property.Scale, (0, new Vector3(0.94f)), (0.3f, new Vector3(1.05f)), (0.6f, new Vector3(0.94f)), (0.9f, new Vector3(1.05f)), (1.2f, new Vector3(0.94f)) },
        },
    };

    static readonly MotionClip Hops = new("Hops")
    {
        Curves =
        {
            { Property.Y, (0, Floor), (0.25f, Floor + 0.65f, Ease.OutSine), (0.5f, Floor, Ease.InSine) },
            { Property.Scale, (0, new Vector3(1.1f, 0.9f, 1)), (0.12f, new Vector3(0.94f, 1.08f, 1)), (0.38f, new Vector3(0.97f, 1.04f, 1)), (0.5f, new Vector3(1.1f, 0.9f, 1)) },
        },
    };

    /// <summary>A burst around the hero, or a rain that goes on.</summary>
    static SceneObject Confetti(bool rains) => new("Confetti")
    {
        Position = new(0, rains ? 7 : 0, -3),
        Components =
        {
            new Particles("party/confetti")
            {
                Sheet = (2, 2), DrawOrder = 5, PlaysAtOnce = rains, Loops = rains, Warm = rains, Rate = rains ? 40 : 0, Bursts = rains ? [] : [new(0, 28)], Length = 0.5f,
                Source = rains ? Source.Box : Source.Point, SourceSize = new(7, 0.1f, 0.1f), Opening = 180, Speed = rains ? (0, 0.5f) : (3, 7),
                Life = rains ? 4.5f : (0.8f, 1.5f), Size = (0.16f, 0.34f), Spin = (-240, 240), Gravity = new(0, -5, 0), Drag = 1.6f,
                Colors = [0xFFC21A, 0xF2548B, 0x3DBB5E, 0x2F80ED, 0xFFFFFF], SizeOverLife = [0.6f, 1, 1, 0.7f],
            },
        },
    };

    static SceneObject Display() => new("Display")
    {
        Components = { new Canvas() },
        Children =
        {
            new("Home") { Components = { new Place(Anchor.TopLeft, 170, 170, 36, 36), new Image("ui/home"), new Button("Controller", "exit"), new PopIn() } },
            new("New game") { Components = { new Place(Anchor.TopRight, 170, 170, -36, 36), new Image("ui/replay"), new Button("Game", "newGame"), new PopIn { Delay = 0.1f } } },
            Score("scoreText", "ui/star", Anchor.BottomLeft, 60),
            Score("hiScoreText", "ui/heart", Anchor.BottomRight, -60),
        },
    };

    static SceneObject Score(string name, string picture, Anchor corner, float x) => new(name + " plate")
    {
        Components = { new Place(corner, 400, 110, x, -60), new Box(new Color(0x4A2C2A).Fade(0.25f)) { Radius = 55 } },
        Children =
        {
            new("Picture") { Components = { new Place(Anchor.Left, 100, 100, 10, 0), new Image(picture) } },
            new(name) { Components = { new Place(Anchor.Right, 260, 90, -24, 0), new Label("0000000", scoreStyle) } },
        },
    };

    /// <summary>Nothing moves any more: the sleeping one asks for a new game.</summary>
    static SceneObject GameOver() => new("Game Over")
    {
        Active = false,
        Components = { new Canvas { Order = 10 } },
        Children =
        {
            new("Shade") { Components = { new Box(new Color(0x4A2C2A).Fade(0.45f)), new Group { Opacity = 1 } } },
            new("Again") { Components = { Place.At(0.5f, 0.55f, 460, 460), new Image("ui/replay"), new Button("Game", "newGame"), new PopIn() } },
        },
    };
}
