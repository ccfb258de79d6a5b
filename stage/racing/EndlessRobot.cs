using System.Numerics;
using Playhouse.Engine.Graphics;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Racing.Endless;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Racing;

/// <summary>
/// Flies through the doll's house, or drives through the traffic, with one finger and a child's delay: it thinks through where each height
/// would lead and takes the way that keeps the most room.
/// </summary>
public sealed class EndlessRobot
{
    const int Delay = 15; // updates from seeing to doing
    const float Foresight = 4, Step = 0.1f; // seconds
    const float Rise = 3.5f, Sink = 2.9f, Steering = 3.4f; // units a second
    const float HeroRadius = 0.42f, CloudRadius = 0.7f, PartRadius = 0.2f, Room = 0.35f; // units
    const float CarLength = 1.95f, CarWidth = 0.84f;

    /// <summary>What a change of mind costs: who goes to and fro gets nowhere.</summary>
    const float Loyalty = 20;

    static readonly float[] heights = [.. Enumerable.Range(0, 16).Select(static i => -2.25f + 0.3f * i)], lanes = [-2.35f, -2, -0.4f, 1.4f, 3.1f];

    readonly Player player;
    readonly TwoDEndlessPlayerControl game;
    readonly Queue<float> seen = [];
    float[] decided = [];
    float chosen;
    bool holds;

    public EndlessRobot(Player player) => (this.player, game) = (player, player.The<TwoDEndlessPlayerControl>());

    public bool IsOver => game.dead;

    /// <summary>Starts the run and plays until it ends, or for so many seconds.</summary>
    public void Play(double seconds)
    {
        player.Tap(0.5f, 0.5f);
        for (var i = 0; i < seconds * 60 && !IsOver; i++)
        {
            Go();
            player.Update();
        }
        LetGo();
    }

    /// <summary>For moves files: plays on beside them until the run ends.</summary>
    public static void Begin(Player player)
    {
        var robot = new EndlessRobot(player);
        robot.Hold(0.5f, 0.5f);
        robot.GoOn();
    }

    void GoOn()
    {
        Go();
        if (IsOver) LetGo();
        else player.After(1 / 60.0, GoOn);
    }

    void Go()
    {
        seen.Enqueue(Choose());
        if (seen.Count <= Delay) return;
        var goal = seen.Dequeue();
        if (game.TopDownRacer) PointAt(goal);
        else if (game.Object.Position.Y < goal) Hold(0.6f, 0.5f);
        else LetGo();
    }

    void Hold(float x, float y)
    {
        if (holds) player.Move(x, y);
        else player.Press(x, y);
        holds = true;
    }

    void LetGo()
    {
        if (holds) player.Release();
        holds = false;
    }

    void PointAt(float lane)
    {
        var at = Camera.GetMain().WorldToScreen(game.Object.Parent!.PointToWorld(new Vector3(game.Object.Position.X + 3, lane, 0)));
        Hold(at.X / player.Run.Screen.Width, 1 - at.Y / player.Run.Screen.Height);
    }

    /// <summary>Of equally safe heights the nearest, or the one that it is on the way to.</summary>
    float Choose()
    {
        var own = game.Object.Position;
        decided = [.. seen];
        return chosen = game.TopDownRacer
            ? lanes.MinBy(lane => Danger(lane, Steering, Steering, RoomToCars) + 0.04f * MathF.Abs(lane - own.Y)
                + (lane > TrafficScene.MiddleOfRoad ? 0.4f : 0) - (lane == chosen ? Loyalty : 0))
            : heights.MinBy(height => Danger(height, Rise, Sink, RoomToObstacles) + 0.04f * MathF.Abs(height - own.Y));
    }

    /// <summary>How close it would come to things on the way to a height and along it; what comes soon weighs more.</summary>
    float Danger(float goal, float up, float down, Func<Vector3, float, float> roomAt)
    {
        var (place, danger) = (game.Object.Position, 0f);
        var speed = MathF.Max(3, game.rigid.Velocity.X);
        for (var time = 0f; time < Foresight; time += Step)
        {
            place.X += speed * Step;
            // Until the hand follows, it does what was decided before.
            var now = (int)(time * 60) is var update && update < decided.Length ? decided[update] : goal;
            place.Y += Math.Clamp(now - place.Y, -down * Step, up * Step);
            var room = roomAt(place, time);
            if (room < 0) return danger + 100 * (Foresight - time);
            danger += (1 - room / Room) * (1.2f - time / Foresight);
        }
        return danger;
    }

    float RoomToCars(Vector3 own, float time)
    {
        var room = Room;
        foreach (var car in player.Run.Scenes.All<enemycarcontrol>())
        {
            var velocity = car.Get<Body>().Velocity;
            var away = Vector3.Abs(car.Object.Position + new Vector3(velocity.X, velocity.Z, 0) * time - own);
            room = MathF.Min(room, MathF.Max(away.X - CarLength, away.Y - CarWidth));
        }
        return room;
    }

    /// <summary>Beams count also while they are off.</summary>
    float RoomToObstacles(Vector3 own, float time)
    {
        var room = Room;
        foreach (var item in game.Get<GeneratorScript>().Placed)
        {
            var away = own - item.Position;
            if (MathF.Abs(away.X) > 2.5f) continue;
            if (item.Tag == Tags.BoltCloud) room = MathF.Min(room, away.Length() - CloudRadius - HeroRadius);
            if (item.Find<LaserScript>() is not { } laser) continue;
            var angle = float.DegreesToRadians(item.Turn.Z + laser.rotationSpeed * time);
            var turned = Vector3.Transform(away, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -angle));
            if (laser.SquirrelRun)
                foreach (var part in laser.Bees) room = MathF.Min(room, Vector3.Distance(turned, part.Position) - PartRadius - HeroRadius);
            else room = MathF.Min(room, MathF.Max(MathF.Abs(turned.X), MathF.Abs(turned.Y) - item.Get<BoxCollider>().Size.Y / 2) - HeroRadius);
        }
        return room;
    }
}
