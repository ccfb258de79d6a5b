using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;
using Playhouse.Game.Frame.Touching;
using Playhouse.Game.Games.Arcade.Common;
using static Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game;
using State = Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp.Game.State;

namespace Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

/// <summary>The table with all that moves on it.</summary>
public sealed partial class AirHockeyScene
{
    const float Beside = -6.2f; // a player's prize stands beside its paddle
    const float Through = 2; // units that the hand pushes a paddle on through the puck

    SceneObject Table(SceneObject pause, Animator calling)
    {
        var rink = new Rink();
        var zoom = View("Table Camera", 1, new CameraZoom { CanTurn = true });
        var camera = zoom.Get<Camera>();
        var puck = Puck(rink);
        var (one, lower) = Side(rink, camera, Player.PlayerOne);
        var (two, upper) = Side(rink, camera, Player.PlayerTwo);
        var borders = Borders().ToList();
        var gates = new[] { Player.PlayerOne, Player.PlayerTwo }.Select(static player => new PlayerGate(player)).ToList();
        var (goal, goals) = Sign("Goal", Signs.While(GameTable.IsGoal), new("hockey/goal") { Size = new(20, 9.2f) }, 0, 0);
        var (win, wins) = Sign("Win", Signs.Once(GameTable.IsWin), new("hockey/cup") { Size = new(7.4f) }, Beside, -11);
        var (lose, loses) = Sign("Lose", Signs.Once(GameTable.IsLose), new("hockey/medal") { Size = new(6.6f) }, Beside, 11, turn: 180);
        var table = new GameTable
        {
            Rink = rink, Pause = pause, View = zoom, PlayerButtons = [one, two], Gates = gates,
            Borders = [.. borders.Select(static border => border.Get<Border>())],
            tapToPauseAnimator = calling, goalAnimator = goals, youWinAnimator = wins, youLoseAnimator = loses,
        };
        var screen = Screen("Game Table", zoom, Surface(), puck, lower, upper, Score(Player.PlayerOne, -2.9f), Score(Player.PlayerTwo, 2.9f), goal, win, lose);
        screen.Components.Add(table);
        var keys = Item(-7.2f, 8, new("hockey/keys") { Size = new(6.6f, 4.6f), DrawOrder = 10 });
        keys.Components.Add(new StandsUpright());
        screen.Children.Add(keys);
        screen.Components.Add(new KeyFinger(keys));
        screen.Components.Add(new StrokeLesson(() =>
        {
            var (paddle, puck) = (new Vector3(rink.Paddles[0], 0), new Vector3(rink.Puck.X, Math.Min(rink.Puck.Y, 0), 0));
            return table.WaitsForTouch ? (paddle, puck + Through * Vector3.Normalize(puck - paddle)) : null;
        }));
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
        if (item.Find<Sprite>() is { } sprite) sprite.DrawOrder += lift;
        foreach (var child in item.Children) PutOnTable(child, lift);
    }

    SceneObject Puck(Rink rink)
    {
        var face = Item(0, 0, new() { Size = new(2.1f * Rink.PuckRadius), DrawOrder = 4 });
        face.Components.Add(new Dress((sprite, game) => sprite.Picture = pucks[(int)game.puckType - 1]));
        var glow = Item(0, 0, new("match3/ring") { Size = new(2.7f * Rink.PuckRadius), Tint = Palette.Yellow, DrawOrder = 3 });
        return new("Puck")
        {
            Components = { new Puck { Rink = rink, Face = face }, new Glow(glow), new StandsUpright() },
            Children = { Shade(2.6f * Rink.PuckRadius, 3), face, glow },
        };
    }

    static SceneObject Shade(float size, int order) => Item(0.25f, -0.4f, new("pairs/shade") { Size = new(size), DrawOrder = order });

    (ButtonPlayer Driver, SceneObject Half) Side(Rink rink, Camera camera, Player player)
    {
        var side = player == Player.PlayerOne ? -1 : 1;
        var sprite = new Sprite { Size = new(2.12f * Rink.PaddleRadius), DrawOrder = 7 };
        var glow = Item(0, 0, new("match3/ring") { Size = new(2.6f * Rink.PaddleRadius), Tint = Palette.Yellow, DrawOrder = 6 });
        var dress = new Dress((look, game) => look.Picture = paddles[(int)(player == Player.PlayerOne ? game.paddleTypePlayer1 : game.paddleTypePlayer2) - 1]);
        var figure = new SceneObject("Look")
        {
            Components = { new StandsUpright() },
            Children = { Shade(2.7f * Rink.PaddleRadius, 6), new("Figure") { Components = { sprite, dress } }, glow },
        };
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
            Components =
            {
                new Sprite("hockey/strip") { Size = new(way.Length() + 1.6f, 2.6f), Edge = 31, PixelsPerUnit = 25, Tint = 0xFFB01A, DrawOrder = 1 },
            },
        };
        return new("Border") { Components = { new Border(from, to), new Glow(light) }, Children = { light } };
    }

    static SceneObject Score(Player player, float y) => new(player + " Score")
    {
        Position = new(6.6f, y, 0),
        Components =
        {
            new Sprite("hockey/digits") { Sheet = (8, 1), Size = new(4.8f, 6.1f), DrawOrder = 0 }, new PlayerScoreView(player), new StandsUpright(),
        },
    };

    /// <summary>The animator's parent turns it towards a player.</summary>
    static (SceneObject, Animator) Sign(string name, StateMachine moves, Sprite look, float x, float y, float turn = 0)
    {
        var animator = new Animator(moves);
        look.DrawOrder = 20;
        var place = new SceneObject(name);
        var seat = new SceneObject("Seat")
        {
            Turn = new(0, 0, turn),
            Components = { new StandsUpright(place) },
            Children = { new("Look") { Components = { look } } },
        };
        place.Children.Add(new("Sign") { Position = new(x, y, 0), Components = { animator }, Children = { seat } });
        return (place, animator);
    }
}
