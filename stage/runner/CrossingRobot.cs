using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Runner.Crossing;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Runner;

/// <summary>Crosses the roads as a careful child does: it goes where no car will be, and waits where none comes.</summary>
/// <param name="byMouse">With the mouse on the stick, else with the arrow keys.</param>
public sealed class CrossingRobot(Player player, bool byMouse = false)
{
    const float Pace = 4.4f, Foresight = 1.3f, Step = 0.1f; // units a second, seconds
    const float Length = 2.1f, Width = 1.5f, BombRoom = 4.3f;
    const int Thinks = 4; // updates for which it holds a key or the stick

    static readonly Vector3[] ways = [.. from x in new[] { 0, -1, 1 } from z in new[] { 0, 1, -1 } select new Vector3(x, 0, z)];

    public Crossing Game { get; } = player.The<Crossing>();

    public bool IsOver => player.Run.Scenes.Find<RudIvevaer>() is not { Hitted: false };

    /// <summary>Plays until it has reached a level or been hit.</summary>
    public void Reach(int level, double atMost)
    {
        for (var left = atMost * 60; left > 0 && Game.Round.Level < level && !IsOver; left -= Thinks)
        {
            Go();
            player.Updates(Thinks);
        }
        player.Run.Input.ReleaseAll();
    }

    /// <summary>For moves files: plays on beside them until it is hit.</summary>
    public static void Begin(Player player) => new CrossingRobot(player).GoOn();

    void GoOn()
    {
        Go();
        if (!IsOver) player.After(Thinks / 60.0, GoOn);
    }

    void Go()
    {
        if (IsOver)
        {
            player.Run.Input.ReleaseAll();
            return;
        }
        var baby = player.The<RudIvevaer>().Object.WorldPosition;
        var goals = player.Run.Scenes.All<PickPoint>().Select(static p => p.Object.WorldPosition).ToList();
        if (goals.Count == 0) goals = [.. player.Run.Scenes.All<ReturnPoint>().Select(static p => p.Object.WorldPosition)];
        var goal = goals.Count == 0 ? baby : goals.MinBy(g => Vector3.Distance(g, baby));
        var chosen = ways.MinBy(way => Danger(baby, Walks(way)) * 100 + Vector3.Distance(baby + Walks(way) * 0.6f, goal));
        if (byMouse) PushStick(chosen);
        else PressKeys(chosen);
    }

    /// <summary>Two keys at once are faster than one, but the stick goes no further aslant.</summary>
    Vector3 Walks(Vector3 way) => byMouse ? way / MathF.Max(1, way.Length()) : way;

    void PressKeys(Vector3 way)
    {
        player.Run.Input.ReleaseAll();
        if (way.X != 0) player.Run.Input.PressKey(way.X > 0 ? Key.Right : Key.Left);
        if (way.Z != 0) player.Run.Input.PressKey(way.Z > 0 ? Key.Up : Key.Down);
    }

    void PushStick(Vector3 way)
    {
        var (middle, rim) = (Places.OnScreen(player.Run, player.Object("Joystick")), Places.OnScreen(player.Run, player.Object("Ahead")));
        var far = middle.Y - rim.Y;
        var (x, y) = (middle.X + way.X * far * player.Run.Screen.Height / player.Run.Screen.Width, middle.Y - way.Z * far);
        if (player.Run.Input.Holding) player.Move(x, y);
        else player.Press(x, y);
    }

    /// <summary>1 when something would hit it at once, less the later, 0 when nothing does. Leaving the field is as bad.</summary>
    float Danger(Vector3 baby, Vector3 way)
    {
        for (var time = 0f; time < Foresight; time += Step)
        {
            var at = baby + way * Pace * MathF.Min(time, 0.9f);
            if (time < 0.3f && (MathF.Abs(at.X) > 11.6f || at.Z is < -7.1f or > 7.5f)) return 1;
            foreach (var car in player.Run.Scenes.All<Car>())
            {
                var there = car.Object.WorldPosition + car.Get<Body>().Velocity * time;
                if (MathF.Abs(there.X - at.X) < Length && MathF.Abs(there.Z - at.Z) < Width) return 1 - time / Foresight * 0.9f;
            }
            foreach (var bomb in player.Run.Scenes.All<Bomb>())
            {
                var there = bomb.Object.WorldPosition + bomb.Get<Body>().Velocity * MathF.Min(time, 0.5f);
                if (Vector3.Distance(there with { Y = 0 }, at) < BombRoom) return 0.9f - time / Foresight * 0.8f;
            }
        }
        return 0;
    }
}
