using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using static Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game;
using Button = Playhouse.Game.Frame.Touching.Button;
using State = Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game.State;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>The screens between the matches, and what lies over a table that stands still.</summary>
public sealed partial class AirHockeyScene
{
    /// <summary>From the slowest opponent to the fastest; each has one more star.</summary>
    static readonly (Mode Mode, Color Pad)[] opponents = [(Mode.Easy, 0x8BE3A0), (Mode.Medium, 0xFFE27A), (Mode.Hard, 0xFFBE7A), (Mode.Insane, 0xFFA3C2)];

    /// <summary>Behind these buttons comes an advertisement.</summary>
    static readonly string[] withBreak = ["Start Button", "1 Player", "Resume"];

    static SceneObject Back() => new("Way back")
    {
        Components = { new Canvas() },
        Children = { Corner("Back", Anchor.TopRight, "ui/back", static () => Game.Instance.Pages.Back()) },
    };

    /// <param name="name">Of the button's parent.</param>
    static SceneObject Press(string name, float x, float y, Sprite look, float size, params ButtonAct[] acts)
    {
        look.Size ??= new(size);
        var button = Button.Make("Button", look, size, acts);
        if (withBreak.Contains(name)) button.Get<Button>().Pressed += () => AdBreak.Ask(button.Get<Button>(), static _ => { });
        return new(name) { Position = new(x, y, -10), Components = { new Lively { Delay = 0.02f * Math.Abs(x), Rock = 1.2f } }, Children = { button } };
    }

    static SceneObject Start(float y, float size) =>
        Press("Start Button", 0, y, new("ui/play"), size, new ButtonChangeGameState(State.GameStarted));

    static SceneObject MainMenu()
    {
        var one = Press("1 Player", -5.2f, -1.2f, new("hockey/one"), PadSize, new ButtonChangeGameState(State.Difficulty));
        var title = new SceneObject("Title") { Components = { new Sprite("hockey/title") { Size = new(19.6f, 12.2f) } } };
        return Screen("Main Menu",
            Surface(),
            new("Title place") { Position = new(0, 10.4f, 0), Children = { Lively.Around(title, rock: 1) } },
            one,
            Press("2 Players", 5.2f, -1.2f, new("hockey/two"), PadSize,
                new ButtonChangeGameMode(Mode.TwoPlayers), new ButtonChangeGameState(State.GameStarted)),
            Press("To Settings", -3.9f, -12, new("ui/settings"), RoundSize, new ButtonChangeGameState(State.Settings)),
            Press("To About", 3.9f, -12, new("ui/eyes"), RoundSize, new ButtonChangeGameState(State.About)),
            PointingHand.OnMenu(() => one, patience: 5));
    }

    SceneObject Difficulty()
    {
        var screen = Screen("Difficulty", Back(), Surface());
        for (var i = 0; i < opponents.Length; i++)
        {
            var (mode, pad) = opponents[i];
            var button = Press(mode.ToString(), i % 2 * 10.4f - 5.2f, 6.2f - i / 2 * 12.6f, new("sliding/pad") { Tint = pad }, PadSize + 0.8f,
                new ButtonChangeGameMode(mode), new ButtonChangeGameState(State.GameStarted));
            var face = button.Children[0];
            var paddle = Item(0, 1.1f, new() { Size = new(7), DrawOrder = 1 });
            paddle.Components.Add(new Dress((sprite, game) => sprite.Picture = paddles[(int)game.paddleTypePlayer2 - 1]));
            face.Children.Add(paddle);
            for (var star = 0; star <= i; star++) face.Children.Add(Item((star - i / 2f) * 2.1f, -3.2f, new("ui/star") { Size = new(2.2f), DrawOrder = 2 }));
            screen.Children.Add(button);
        }
        var easiest = screen.Children[2];
        screen.Children.Add(PointingHand.OnMenu(() => easiest, patience: 5));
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
            Start(-11.6f, 8));
    }

    static SceneObject Switch(string name, float x, string picture, Game.Settings setting)
    {
        var cross = Item(0, 0, new("tapgame/cross") { Size = new(5), DrawOrder = 2 });
        var button = Press(name, x, 10.4f, new(picture), 6.2f, new ButtonChangeSettings(setting, cross));
        button.Children[0].Children.Add(cross);
        button.Children[0].Get<Button>().IgnoresTremor = true;
        return button;
    }

    /// <summary>Both halves of the table, each with all paddles for the player who sits there.</summary>
    SceneObject Paddles()
    {
        var screen = Screen("Settings Change Paddles", Back(), Surface(), Start(0, RoundSize));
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
        var screen = Screen("Settings Change Puck", Back(), Surface(), Start(3.4f, RoundSize));
        for (var i = 0; i < pucks.Length; i++)
        {
            var type = (PuckType)(i + 1);
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / pucks.Length);
            screen.Children.Add(Chooser(type.ToString(), 7 * sin, 3.4f + 7 * cos, pucks[i], 4, game => game.SetPuckType(type), game => game.puckType == type));
        }
        for (var i = 0; i < ices.Length; i++)
        {
            var type = (TableType)(i + 1);
            var (x, y) = i < 4 ? (i * 5 - 7.5f, -8f) : (i * 5 - 25f, -12.8f);
            var ice = Chooser(type.ToString(), x, y, Run.Current.Content.Get<Texture>("ui/round_cream"), 4.2f,
                game => game.SetTableType(type), game => game.tableType == type);
            ice.GetBelow<Button>(alsoInactive: true).defaultColor = ice.GetBelow<Sprite>(alsoInactive: true).Tint = Strong(ices[i]);
            screen.Children.Add(ice);
        }
        return screen;
    }

    static Color Strong(Color color) => new(color.R * color.R * color.R, color.G * color.G * color.G, color.B * color.B * color.B);

    static SceneObject Chooser(string name, float x, float y, Texture picture, float size, Action<Game> choose, Func<Game, bool> isChosen)
    {
        var mark = Item(0, 0, new("match3/halo") { Size = new(size * 1.42f), DrawOrder = -1 });
        mark.Components.Add(new Dress((sprite, game) => sprite.Enabled = isChosen(game)));
        var button = Press(name, x, y, new(picture), size, new ButtonAct(() => choose(Game.Instance)));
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

    static SceneObject Paused()
    {
        var resume = Press("Resume", 0, 1.5f, new("ui/play"), 11, new ButtonChangeGameState(State.GameStarted));
        var again = Press("Again", -4.4f, -9, new("ui/replay"), RoundSize, new ButtonAct(static () => Game.Instance.Pages.Back()));
        var veil = Item(0, 0, new("hockey/strip")
        {
            Size = new(22.8f, 34.6f), Edge = 31, PixelsPerUnit = 25, Tint = new Color(0xD6EEFF).Fade(0.6f), DrawOrder = -1,
        });
        return Over("Game Menu Pause", resume, again, ToMenu(4.4f, -9), veil);
    }

    /// <summary>Its buttons come when the sign for the last goal has gone.</summary>
    static SceneObject Finished()
    {
        var screen = Over("Game Over", Press("Again", 0, 0, new("ui/replay"), 7, new ButtonChangeGameState(State.GameStarted)), ToMenu(-7, 0));
        foreach (var button in screen.Children) button.Find<Lively>()?.Delay = GameTable.GoalTime;
        return screen;
    }

    static SceneObject ToMenu(float x, float y) => Press("To Menu", x, y, new("ui/levels"), RoundSize, new ButtonChangeGameState(State.MainMenu));

    /// <summary>Lies over the frozen table; its first button is the one that most children want.</summary>
    static SceneObject Over(string name, params SceneObject[] things)
    {
        var screen = Screen(name, [.. things, PointingHand.OnMenu(() => things[0], patience: 5)]);
        PutOnTable(screen, lift: 30);
        foreach (var button in things.SelectMany(static thing => thing.Children)) button.Components.Add(new StandsUpright());
        return screen;
    }
}
