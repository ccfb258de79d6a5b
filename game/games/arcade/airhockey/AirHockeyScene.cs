using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Engine.Sound;
using Playhouse.Engine.Text;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Playhouse.Game.Games.Arcade.Common;
using static Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game;
using Button = Playhouse.Game.Frame.Touching.Button;
using State = Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game.State;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>A table in an arena of toys, seen from straight above. Menus lie where the table lies: within 25 x 38 units.</summary>
public sealed class AirHockeyScene : Scene
{
    /// <summary>What lies on the table has a camera of its own.</summary>
    public const int TableLayer = 1;

    const float RoundSize = 5.6f, PadSize = 9.6f;

    static readonly string[] sounds = ["menu_select", "menu_cancel", "press", "game_start", "goal", "placing_puck", "puck_hit", "paddle_hit", "border_hit"];
    static readonly string[] tunes = ["music/hockey_0", "music/hockey_1"];

    static readonly Color[] ices = [0xE4F4FF, 0xD9FBE8, 0xFFE3EC, 0xECE2FF, 0xFFEBD3, 0xFFF9CF, 0xCFF3F2];

    /// <summary>Who is how fast: the picture, and how many stars the victory is worth.</summary>
    static readonly (Mode Mode, string Picture, Color Pad)[] opponents =
    [
        (Mode.Easy, "pairs/duck", 0x8BE3A0), (Mode.Medium, "pairs/dog", 0xFFE27A), (Mode.Hard, "pairs/lion", 0xFFBE7A), (Mode.Insane, "pairs/rocket", 0xFFA3C2),
    ];

    static readonly (string Picture, float X, int Row)[] friends =
    [
        ("lion", 17.5f, 0), ("pig", 24.2f, 0), ("cow", 30.7f, 0), ("frog", 16.4f, 1), ("elephant", 23, 1), ("sheep", 29.5f, 1), ("owl", 18, 2), ("cat", 24.6f, 2), ("bird", 31, 2),
        ("dog", -17, 1), ("duck", -23.7f, 1), ("cat", -30, 1), ("bee", -18.4f, 2), ("frog", -25, 2), ("pig", -31, 2),
    ];

    static readonly float[] benches = [-9.4f, -1.6f, 6.1f];

    readonly Texture[] paddles = Pictures("paddle", 8), pucks = Pictures("puck", 8);

    public override Orientation Orientation => Orientation.Portrait;

    public override IEnumerable<SceneObject> Objects()
    {
        var playmate = Playmate.Make();
        (playmate.Position, playmate.Scale) = (new(-20.4f, -18.3f, 0), new(8.2f));
        var pause = Corner("Pause", Anchor.TopRight, "ui/pause", static () => Game.Instance.gameState = State.GamePaused);
        var calling = new Animator(Signs.Calling(GameTable.CanPlayAnim));
        pause.Components.Add(calling);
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
            new("Audio") { Components = { new AudioSource(), new AudioController { GameName = "hockey", audioClips = [.. sounds.Select(static name => Sound(name))] } } },
            new("Music") { Components = { new DisableOnStates(State.GamePaused) { musicClips = tunes } } },
            new("Controller") { Components = { new ZelvoraController { doNotCheckKeyEscape = true }, new FillsWindow() } },
            new("Game") { Components = { game, new IceHockeyGotoGameDirectly() } },
            playmate,
            Friends(playmate.Get<Playmate>()!),
            game.mainMenu, game.about, game.settings, game.settingsChangePaddles, game.settingsChangePuck, game.difficulty,
            game.gameTable, game.gamePaused, game.gameOver,
            new("Corners") { Components = { new Canvas() }, Children = { Corner("Home", Anchor.TopLeft, "ui/home", ZelvoraController.Leave) } },
        ];
    }

    static Clip Sound(string name) => Run.Current.Content.Get<Clip>("effects/" + name);

    static Texture[] Pictures(string name, int count) => [.. Enumerable.Range(1, count).Select(i => Run.Current.Content.Get<Texture>($"hockey/{name}_{i}"))];

    /// <param name="depth">Below 0: sees all but the table.</param>
    static SceneObject View(string name, int depth, CameraZoom zoom) => new(name)
    {
        Position = new(0, 0, -60),
        Components = { new Camera { Flat = true, Clear = Clear.Depth, Far = 120, Depth = depth, Layers = depth < 0 ? ~(1u << TableLayer) : 1u << TableLayer }, zoom },
    };

    static SceneObject Friends(Playmate baby)
    {
        var confetti = new Confetti { Rains = false };
        var fans = new SceneObject("Fans") { Components = { new Fans(baby, confetti) } };
        foreach (var (picture, x, row) in friends)
            fans.Children.Add(new(picture)
            {
                Position = new(x, benches[row], 30 + row),
                Components = { new Sprite("pairs/" + picture) { Size = new(7 - row * 0.5f), Tint = 0xE9F0FA, DrawOrder = -20 - row } },
            });
        return new("Hall") { Children = { fans, new("Confetti") { Components = { confetti } } } };
    }

    /// <summary>Buttons in the corners of the window. Their fingers never reach the paddles.</summary>
    static SceneObject Corner(string name, Anchor anchor, string picture, Action pressed) => new(name)
    {
        Components = { new Place(anchor, 150, 150, anchor == Anchor.TopLeft ? 18 : -18, 18), new Image(picture), new PopIn(), new Engine.Interface.Button(pressed) { Reach = 8 } },
    };

    static SceneObject Back() => new("Way back")
    {
        Components = { new Canvas() },
        Children = { Corner("Back", Anchor.TopRight, "ui/back", static () => Game.Instance.Back()) },
    };

    static SceneObject Item(float x, float y, Sprite look, params SceneObject[] children)
    {
        var item = new SceneObject("Picture") { Position = new(x, y, 0), Components = { look } };
        foreach (var child in children) item.Children.Add(child);
        return item;
    }

    /// <param name="name">Of the button's parent; some names bring an advertisement.</param>
    static SceneObject Press(string name, float x, float y, Sprite look, float size, params Component[] actions)
    {
        look.Size ??= new(size);
        var button = Button.Make("Button", look, size, [.. actions, new AsksForBreak()]);
        return new(name) { Position = new(x, y, -10), Components = { new Lively { Delay = 0.02f * Math.Abs(x), Rock = 1.2f } }, Children = { button } };
    }

    static SceneObject Screen(string name, params SceneObject[] things)
    {
        var screen = new SceneObject(name) { Active = false };
        foreach (var thing in things) screen.Children.Add(thing);
        return screen;
    }

    static SceneObject MainMenu()
    {
        var one = Press("1 Player", -5.2f, -1.2f, new("hockey/one"), PadSize, new ButtonChangeGameState(State.Difficulty));
        var title = new SceneObject("Title") { Components = { new Sprite("hockey/title") { Size = new(19.6f, 12.2f) } } };
        return Screen("Main Menu",
            Surface(),
            new("Title place") { Position = new(0, 10.4f, 0), Children = { Lively.Around(title, rock: 1) } },
            one,
            Press("2 Players", 5.2f, -1.2f, new("hockey/two"), PadSize, new ButtonChangeGameMode(Mode.TwoPlayers), new ButtonChangeGameState(State.GameStarted)),
            Press("To Settings", -3.9f, -12, new("ui/settings"), RoundSize, new ButtonChangeGameState(State.Settings)),
            Press("To About", 3.9f, -12, new("ui/eyes"), RoundSize, new ButtonChangeGameState(State.About)),
            PointingHand.WhenIdle(() => one, patience: 5));
    }

    static SceneObject Difficulty()
    {
        var screen = Screen("Difficulty", Back(), Surface());
        for (var i = 0; i < opponents.Length; i++)
        {
            var (mode, picture, pad) = opponents[i];
            var button = Press(mode.ToString(), i % 2 * 10.4f - 5.2f, 6.2f - i / 2 * 12.6f, new("sliding/pad") { Tint = pad }, PadSize + 0.8f,
                new ButtonChangeGameMode(mode), new ButtonChangeGameState(State.GameStarted));
            var face = button.Children[0];
            face.Children.Add(Item(0, 0.9f, new(picture) { Size = new(7.4f), DrawOrder = 1 }));
            for (var star = 0; star <= i; star++) face.Children.Add(Item((star - i / 2f) * 2.1f, -3.8f, new("ui/star") { Size = new(2.2f), DrawOrder = 2 }));
            screen.Children.Add(button);
        }
        var easiest = screen.Children[2];
        screen.Children.Add(PointingHand.WhenIdle(() => easiest, patience: 5));
        return screen;
    }

    SceneObject Settings()
    {
        var paddle = Press("To Paddles", -5.2f, 0.2f, new("sliding/pad") { Tint = 0x8FC4FF }, PadSize, new ButtonChangeGameState(State.SettingsChangePaddles));
        paddle.Children[0].Children.Add(Item(0, 0.2f, new() { Size = new(7.2f), DrawOrder = 1 }));
        paddle.Children[0].Children[0].Components.Add(new Dress((sprite, game) => sprite.Picture = paddles[(int)game.paddleTypePlayer1 - 1]));
        var puck = Press("To Puck", 5.2f, 0.2f, new("sliding/pad") { Tint = 0xFFE27A }, PadSize, new ButtonChangeGameState(State.SettingsChangePuck));
        puck.Children[0].Children.Add(Item(0, 0.2f, new() { Size = new(5.6f), DrawOrder = 1 }));
        puck.Children[0].Children[0].Components.Add(new Dress((sprite, game) => sprite.Picture = pucks[(int)game.puckType - 1]));
        return Screen("Settings",
            Back(),
            Surface(),
            Switch("Particles", -6.9f, "hockey/sparks", Game.Settings.Particles),
            Switch("Sounds", 0, "ui/sound", Game.Settings.Sounds),
            Switch("Vibration", 6.9f, "hockey/shaking", Game.Settings.Vibrate),
            paddle,
            puck,
            Press("Start Button", 0, -11.6f, new("ui/play"), 8, new ButtonChangeGameState(State.GameStarted)));
    }

    static SceneObject Switch(string name, float x, string picture, Game.Settings setting)
    {
        var cross = Item(0, 0, new("tapgame/cross") { Size = new(5), DrawOrder = 2 });
        var button = Press(name, x, 10.4f, new(picture), 6.2f, new ButtonChangeSettings(setting, cross));
        button.Children[0].Children.Add(cross);
        return button;
    }

    /// <summary>Both halves of the table, each with all paddles for the player who sits there.</summary>
    SceneObject Paddles()
    {
        var screen = Screen("Settings Change Paddles", Back(), Surface(), Press("Start Button", 0, 0, new("ui/play"), RoundSize, new ButtonChangeGameState(State.GameStarted)));
        foreach (var player in new[] { Player.PlayerOne, Player.PlayerTwo })
            for (var i = 0; i < paddles.Length; i++)
            {
                var type = (PaddleType)(i + 1);
                var y = (player == Player.PlayerOne ? -6.4f : 12) - i / 4 * 5.6f;
                screen.Children.Add(Chooser($"{player} {type}", i % 4 * 5 - 7.5f, y, paddles[i], 4.6f,
                    game => Take(game, player, type), game => (player == Player.PlayerOne ? game.paddleTypePlayer1 : game.paddleTypePlayer2) == type));
            }
        return screen;
    }

    /// <summary>Both players never have the same: who wants the other's paddle changes with him.</summary>
    static void Take(Game game, Player player, PaddleType type)
    {
        var (own, other) = player == Player.PlayerOne ? (game.paddleTypePlayer1, Player.PlayerTwo) : (game.paddleTypePlayer2, Player.PlayerOne);
        if (game.GetPaddleType(other) == type) game.SetPaddleType(other, own);
        game.SetPaddleType(player, type);
    }

    /// <summary>Pucks in a ring, and below them the ice that they slide on.</summary>
    SceneObject Pucks()
    {
        var screen = Screen("Settings Change Puck", Back(), Surface(), Press("Start Button", 0, 3.4f, new("ui/play"), RoundSize, new ButtonChangeGameState(State.GameStarted)));
        for (var i = 0; i < pucks.Length; i++)
        {
            var type = (PuckType)(i + 1);
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / pucks.Length);
            screen.Children.Add(Chooser(type.ToString(), 7 * sin, 3.4f + 7 * cos, pucks[i], 4, game => game.SetPuckType(type), game => game.puckType == type));
        }
        for (var i = 0; i < ices.Length; i++)
        {
            var type = (TableType)(i + 1);
            var ice = Chooser(type.ToString(), (i < 4 ? i * 5 - 7.5f : i * 5 - 25), i < 4 ? -8 : -12.8f, Run.Current.Content.Get<Texture>("ui/round_cream"), 4.2f,
                game => game.SetTableType(type), game => game.tableType == type);
            ice.GetBelow<Button>(alsoInactive: true)!.defaultColor = ice.GetBelow<Sprite>(alsoInactive: true)!.Tint = Strong(ices[i]);
            screen.Children.Add(ice);
        }
        return screen;
    }

    static Color Strong(Color color) => new(color.R * color.R * color.R, color.G * color.G * color.G, color.B * color.B * color.B);

    static SceneObject Chooser(string name, float x, float y, Texture picture, float size, Action<Game> choose, Func<Game, bool> isChosen)
    {
        var mark = Item(0, 0, new("match3/halo") { Size = new(size * 1.42f), DrawOrder = -1 });
        var button = Press(name, x, y, new(picture), size, new Choice(choose, isChosen, mark));
        button.Children[0].Children.Add(mark);
        return button;
    }

    /// <summary>A paddle shows what it does: it pushes the puck into the other one's goal.</summary>
    SceneObject About()
    {
        var paddle = Item(0, -12, new(paddles[0]) { Size = new(5), DrawOrder = 3 },
            Item(1.6f, -1.8f, new("ui/hand") { Size = new(6), Pivot = PointingHand.FingerTip, DrawOrder = 5 }));
        paddle.Components.Add(new ClipPlayer(new MotionClip("Strokes")
        {
            Curves =
            {
                { Property.X, (0, -5), (0.7f, -5), (1.2f, 0), (1.5f, 0), (3.4f, -5) },
                { Property.Y, (0, -12), (0.7f, -12), (1.2f, -10), (1.5f, -7.4f, Ease.InQuad), (2, -8.4f), (3.4f, -12) },
            },
        })
        { Loops = true });
        var puck = Item(0, -4, new(pucks[1]) { Size = new(3), DrawOrder = 2 });
        puck.Components.Add(new ClipPlayer(new MotionClip("Goes in")
        {
            Curves =
            {
                { Property.X, (0, 0), (1.5f, 0), (2, 9.2f, Ease.Linear), (2.5f, 0, Ease.Linear), (3.4f, 0) },
                { Property.Y, (0, -4), (1.5f, -4), (2, 7, Ease.Linear), (2.5f, 17.2f, Ease.Linear), (3.1f, 17.2f), (3.2f, -4, Ease.Hold), (3.4f, -4) },
                { Property.Scale, (0, Vector3.One), (2.7f, Vector3.One), (3.1f, Vector3.Zero), (3.2f, Vector3.Zero), (3.4f, Vector3.One, Ease.OutBack) },
            },
        })
        { Loops = true });
        return Screen("About", Back(), Surface(), paddle, puck);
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
                Components = { new Sprite("hockey/ice") { Size = new(21.6f, 36.6f), DrawOrder = -9 }, new Dress(static (sprite, game) => sprite.Tint = ices[(int)game.tableType - 1]) },
            },
        },
    };

    SceneObject Table(SceneObject pause, Animator calling)
    {
        var rink = new Rink();
        var zoom = View("Table Camera", 1, new CameraZoom());
        var camera = zoom.Get<Camera>()!;
        var puck = Puck(rink);
        var (one, lower) = Side(rink, camera, Player.PlayerOne);
        var (two, upper) = Side(rink, camera, Player.PlayerTwo);
        var borders = Borders().ToList();
        var gates = new[] { Player.PlayerOne, Player.PlayerTwo }.Select(static player => new PlayerGate(player)).ToList();
        var (goal, goals) = Sign("Goal", Signs.While(GameTable.IsGoal), new("hockey/goal") { Size = new(20, 9.2f) }, 0);
        var (win, wins) = Sign("Win", Signs.Once(GameTable.IsWin), new("hockey/cup") { Size = new(8) }, -7.2f);
        var (lose, loses) = Sign("Lose", Signs.Once(GameTable.IsLose), new("hockey/medal") { Size = new(7) }, 7.4f, turn: 180);
        var table = new GameTable
        {
            Rink = rink, Pause = pause, View = zoom, PlayerButtons = [one, two], Borders = [.. borders.Select(static border => border.Get<Border>()!)], Gates = gates,
            tapToPauseAnimator = calling, goalAnimator = goals, youWinAnimator = wins, youLoseAnimator = loses,
        };
        var screen = Screen("Game Table", zoom, Surface(), puck, lower, upper, Score(Player.PlayerOne, -4.3f), Score(Player.PlayerTwo, 4.3f), goal, win, lose);
        screen.Components.Add(table);
        var keys = Item(-7.2f, 8, new("hockey/keys") { Size = new(6.6f, 4.6f), DrawOrder = 10 });
        screen.Children.Add(keys);
        screen.Components.Add(new KeyFinger(keys));
        screen.Components.Add(new StrokeLesson(() => table.WaitsForTouch ? (one.paddle.Object.Position, new Vector3(rink.Puck, 0)) : null));
        foreach (var border in borders) screen.Children.Add(border);
        foreach (var gate in gates) screen.Children.Add(new(gate.Player + " Goal") { Components = { gate } });
        PutOnTable(screen);
        screen.Children.Add(new("Way to pause") { Components = { new Canvas() }, Children = { pause } });
        return screen;
    }

    /// <param name="lift">Brings it so far to the front.</param>
    static void PutOnTable(SceneObject item, int lift = 0)
    {
        item.Layer = TableLayer;
        if (item.Get<Sprite>() is { } sprite) sprite.DrawOrder += lift;
        foreach (var child in item.Children) PutOnTable(child, lift);
    }

    SceneObject Puck(Rink rink)
    {
        var face = Item(0, 0, new() { Size = new(2.1f * Rink.PuckRadius), DrawOrder = 4 });
        face.Components.Add(new Dress((sprite, game) => sprite.Picture = pucks[(int)game.puckType - 1]));
        var glow = Item(0, 0, new("match3/ring") { Size = new(2.7f * Rink.PuckRadius), Tint = 0xFFC21A, DrawOrder = 3 });
        return new("Puck")
        {
            Components = { new Puck { Rink = rink, Face = face }, new Glow(glow) },
            Children = { Shade(2.6f * Rink.PuckRadius, 3), face, glow },
        };
    }

    static SceneObject Shade(float size, int order) => Item(0.25f, -0.4f, new("pairs/shade") { Size = new(size), DrawOrder = order });

    (ButtonPlayer Driver, SceneObject Half) Side(Rink rink, Camera camera, Player player)
    {
        var side = player == Player.PlayerOne ? -1 : 1;
        var sprite = new Sprite { Size = new(2.12f * Rink.PaddleRadius), DrawOrder = 7 };
        var glow = Item(0, 0, new("match3/ring") { Size = new(2.6f * Rink.PaddleRadius), Tint = 0xFFC21A, DrawOrder = 6 });
        var dress = new Dress((look, game) => look.Picture = paddles[(int)(player == Player.PlayerOne ? game.paddleTypePlayer1 : game.paddleTypePlayer2) - 1]);
        var figure = new SceneObject("Look") { Children = { Shade(2.7f * Rink.PaddleRadius, 6), new("Figure") { Components = { sprite, dress } }, glow } };
        var sparks = new Particles("match3/sparkle")
        {
            PlaysAtOnce = false, Loops = false, Length = 0.1f, Bursts = [new(0, 9)], Source = Source.Circle, SourceSize = new(0.4f), Speed = (9, 22), Drag = 3,
            Life = (0.25f, 0.5f), Size = (0.8f, 1.8f), SizeOverLife = [1, 0.2f], Colors = [0xFFFFFF, 0xFFE27A, 0x9FE0FF], DrawOrder = 9,
        };
        var spray = new SceneObject("Sparks") { Components = { sparks } };
        var paddle = new Paddle(player) { Sparks = sparks, Look = figure };
        var body = new SceneObject("Paddle") { Position = new(0, side * 12, 0), Components = { paddle, new Glow(glow) }, Children = { figure } };
        var zone = new SceneObject("Zone") { Position = new(0, side * 8.45f, 0), Scale = new(16.8f, 11.7f, 1) };
        var driver = new ButtonPlayer { paddle = paddle, playerZone = zone, Rink = rink };
        var area = new SceneObject("Touch area")
        {
            Position = new(0, side * 9.6f, 0),
            Components = { new InputController { cam = camera, width = 26, height = 19 }, new EnableInputOnState(State.GameStarted), driver },
        };
        return (driver, new(player.ToString()) { Children = { zone, area, body, spray } });
    }

    static IEnumerable<SceneObject> Borders()
    {
        var (x, y, mouth) = (Rink.Edge.X + Rink.PuckRadius, Rink.Edge.Y + Rink.PuckRadius, Rink.Mouth + Rink.PuckRadius);
        foreach (var right in new[] { -1, 1 })
            foreach (var up in new[] { -1, 1 })
            {
                yield return Edge(new(right * x, up * y), new(right * x, 0));
                yield return Edge(new(right * x, up * y), new(right * mouth, up * y));
                yield return Edge(new(right * mouth, up * y), new(right * mouth, up * (y + 2)));
            }
    }

    static SceneObject Edge(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var (middle, turn) = ((from + to) / 2, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
        var light = new SceneObject("Light")
        {
            Position = new(middle, 0), Turn = new(0, 0, turn), Active = false,
            Components = { new Sprite("hockey/strip") { Size = new(way.Length() + 1.6f, 2.6f), Edge = 31, PixelsPerUnit = 25, Tint = 0xFFB01A, DrawOrder = 1 } },
        };
        return new("Border") { Components = { new Border(from, to), new Glow(light) }, Children = { light } };
    }

    static SceneObject Score(Player player, float y) => new(player + " Score")
    {
        Position = new(7.1f, y, 0),
        Components = { new Sprite("hockey/digits") { Sheet = (8, 1), Size = new(6.4f, 8.1f), DrawOrder = 0 }, new PlayerScoreView(player) },
    };

    /// <summary>The animator's parent turns it towards a player.</summary>
    static (SceneObject, Animator) Sign(string name, StateMachine moves, Sprite look, float y, float turn = 0)
    {
        var animator = new Animator(moves);
        look.DrawOrder = 20;
        var seat = new SceneObject("Seat") { Position = new(0, y, 0), Turn = new(0, 0, turn), Children = { new("Look") { Components = { look } } } };
        return (new(name) { Children = { new("Sign") { Components = { animator }, Children = { seat } } } }, animator);
    }

    static SceneObject Paused()
    {
        var resume = Press("Resume", 0, 1.5f, new("ui/play"), 11, new ButtonChangeGameState(State.GameStarted));
        var again = Press("Again", -4.4f, -9, new("ui/replay"), RoundSize, new GoesBack());
        return Over("Game Menu Pause", resume, again, ToMenu(4.4f, -9));
    }

    static SceneObject Finished() => Over("Game Over", Press("Again", 0, 0, new("ui/replay"), 7, new ButtonChangeGameState(State.GameStarted)), ToMenu(-7, 0));

    static SceneObject ToMenu(float x, float y) => Press("To Menu", x, y, new("ui/levels"), RoundSize, new ButtonChangeGameState(State.MainMenu));

    /// <summary>Lies over the frozen table; its first button is the one that most children want.</summary>
    static SceneObject Over(string name, params SceneObject[] things)
    {
        var screen = Screen(name, [.. things, PointingHand.WhenIdle(() => things[0], patience: 5)]);
        PutOnTable(screen, lift: 30);
        return screen;
    }
}
