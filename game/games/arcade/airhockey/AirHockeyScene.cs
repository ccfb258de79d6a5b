using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using State = Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game.State;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A table in an arena of toys, seen from straight above. Menus lie where the table lies: within 25 x 38 units.</summary>
public sealed partial class AirHockeyScene : Scene
{
    /// <summary>What lies on the table has a camera of its own.</summary>
    public const int TableLayer = 1;

    const float RoundSize = 5.6f, PadSize = 9.6f;

    static readonly string[] sounds = ["menu_select", "menu_cancel", "press", "game_start", "goal", "placing_puck", "puck_hit", "paddle_hit", "border_hit"];
    static readonly string[] tunes = ["music/hockey_0", "music/hockey_1"];

    static readonly Color[] ices = [0xE4F4FF, 0xD9FBE8, 0xFFE3EC, 0xECE2FF, 0xFFEBD3, 0xFFF9CF, 0xCFF3F2];

    static readonly (string Picture, float X, int Row)[] friends =
    [
        ("lion", 17.5f, 0), ("pig", 24.2f, 0), ("cow", 30.7f, 0), ("frog", 16.4f, 1), ("elephant", 23, 1), ("sheep", 29.5f, 1),
        ("owl", 18, 2), ("cat", 24.6f, 2), ("bird", 30.6f, 2),
        ("dog", -30, 1), ("bee", -18.4f, 2), ("frog", -25, 2), ("pig", -30.6f, 2),
    ];

    static readonly float[] benches = [-9.4f, -1.6f, 6.1f];

    readonly Texture[] paddles = Pictures("paddle", 8), pucks = Pictures("puck", 8);

    public override Orientation Orientation => Orientation.Portrait;

    public override IEnumerable<SceneObject> Objects()
    {
        var playmate = Playmate.Make();
        var pause = Corner("Pause", Anchor.TopRight, "ui/pause", static () => Game.Instance.gameState = State.GamePaused);
        var calling = new Animator(Signs.Calling(GameTable.CanPlayAnim));
        pause.Components.Add(calling);
        var clips = sounds.Select(static name => Run.Current.Content.Get<Clip>("effects/" + name)).ToArray();
        var game = new Game
        {
            mainMenu = MainMenu(), about = About(), settings = Settings(), settingsChangePaddles = Paddles(), settingsChangePuck = Pucks(),
            difficulty = Difficulty(), gameTable = Table(pause, calling), gamePaused = Paused(), gameOver = Finished(),
        };
        return
        [
            new("Arena") { Components = { new Canvas { Depth = -2 }, new Image("hockey/arena") { Fit = Fit.Cover } } },
            View("Main Camera", -1, new CameraZoom { fromZoom = 19 }),
            new("Light") { Components = { new SceneLight { Floor = -60 } } },
            new("Audio") { Components = { new AudioSource(), new AudioController { audioClips = clips }, new SoundSwitches(Game.Sounds, Game.Sounds) } },
            new("Music") { Components = { new DisableOnStates(State.GamePaused) { musicClips = tunes } } },
            new("Controller") { Components = { new ZelvoraController { doNotCheckKeyEscape = true }, new FillsWindow() } },
            new("Game") { Components = { game, game.Pages, new IceHockeyGotoGameDirectly() } },
            playmate,
            Friends(playmate, game.gameTable.GetBelow<CameraZoom>(alsoInactive: true)),
            game.mainMenu, game.about, game.settings, game.settingsChangePaddles, game.settingsChangePuck, game.difficulty,
            game.gameTable, game.gamePaused, game.gameOver,
            new("Corners") { Components = { new Canvas() }, Children = { Corner("Home", Anchor.TopLeft, "ui/home", ZelvoraController.Leave) } },
        ];
    }

    static Texture[] Pictures(string name, int count) => [.. Enumerable.Range(1, count).Select(i => Run.Current.Content.Get<Texture>($"hockey/{name}_{i}"))];

    /// <param name="depth">Below 0: sees all but the table.</param>
    static SceneObject View(string name, int depth, CameraZoom zoom) => new(name)
    {
        Position = new(0, 0, -60),
        Components =
        {
            new Camera { Flat = true, Clear = Clear.Depth, Far = 120, Depth = depth, Layers = depth < 0 ? ~(1u << TableLayer) : 1u << TableLayer },
            zoom,
        },
    };

    static SceneObject Friends(SceneObject baby, CameraZoom match)
    {
        var confetti = new Confetti { Rains = false };
        var fans = new SceneObject("Fans") { Components = { new Fans(baby.Get<Playmate>(), confetti) } };
        foreach (var (picture, x, row) in friends)
            fans.Children.Add(new(picture)
            {
                Position = new(x, benches[row], 30 + row),
                Components = { new Sprite("pairs/" + picture) { Size = new(7 - row * 0.5f), Tint = 0xE9F0FA, DrawOrder = -20 - row } },
            });
        return new("Hall") { Components = { new Seats(baby, fans, match) }, Children = { fans, new("Confetti") { Components = { confetti } } } };
    }

    /// <summary>Buttons in the corners of the window. Their fingers never reach the paddles.</summary>
    static SceneObject Corner(string name, Anchor anchor, string picture, Action pressed) =>
        new PictureButton(name, picture, new(anchor, 150, 150, anchor == Anchor.TopLeft ? 18 : -18, 18), new Engine.Interface.Button(() =>
        {
            AudioController.Instance.PlaySound("menu_select");
            pressed();
        })
        { Sound = "", Reach = 8 });

    static SceneObject Item(float x, float y, Sprite look, params SceneObject[] children)
    {
        var item = new SceneObject("Picture") { Position = new(x, y, 0), Components = { look } };
        foreach (var child in children) item.Children.Add(child);
        return item;
    }

    static SceneObject Screen(string name, params SceneObject[] things)
    {
        var screen = new SceneObject(name) { Active = false };
        foreach (var thing in things) screen.Children.Add(thing);
        return screen;
    }

    /// <summary>The ice in its colour, and the rail round it.</summary>
    static SceneObject Surface() => new("Surface")
    {
        Position = new(0, 0, 20),
        Components = { new Sprite("hockey/table") { Size = new(25.4f, 38), DrawOrder = -8 } },
        Children =
        {
            new("Ice")
            {
                Components =
                {
                    new Sprite("hockey/ice") { Size = new(22.4f, 36.6f), DrawOrder = -9 },
                    new Dress(static (sprite, game) => sprite.Tint = ices[(int)game.tableType - 1]),
                },
            },
        },
    };
}
