using System.Numerics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Runner;
using Playhouse.Stage.Curve;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Runner;

/// <summary>Runs like a child that looks ahead: it changes to a free lane, jumps over what is low, and slides under what hangs. It only presses keys.</summary>
/// <param name="lapses">What a small child overlooks, or does too early and too late; none for a robot that runs on and on.</param>
public sealed class RunRobot(Player player, RunRobot.Lapses? lapses = null)
{
    /// <param name="Looks">Seconds of way that it looks ahead.</param>
    /// <param name="Dreams">How likely it overlooks what comes.</param>
    /// <param name="Late">Seconds by which its strokes usually miss the right moment.</param>
    public sealed record Lapses(float Looks, float Dreams, float Late, int Seed);

    const float Sight = 60;

    /// <summary>Updates for which it sees nothing when it has overlooked something.</summary>
    const int Dream = 45;

    /// <summary>Seconds of running before an obstacle at which a jump or a slide is begun.</summary>
    const float JumpAhead = 0.26f, SlideAhead = 0.3f;

    /// <summary>Units beside the baby that have to be free for a change of lane. Behind it is more than a bus: nothing is seen from within one.</summary>
    const float Behind = 6.5f, Ahead = 9;

    /// <summary>Updates without another key after a change of lane, and after a jump or a slide.</summary>
    const int AfterChange = 12, AfterJump = 6;

    /// <summary>In free units: what can be jumped or slid under, the most that coins count, and what a change has to bring.</summary>
    const float Passable = 25, MostCoins = 8, ChangeFrom = 4;

    static readonly int wishes = PhysicsWorld.LayerBit(Layers.PickUps);

    readonly StreetView view = new(player.Run.Physics);
    readonly List<Hit> seen = [];
    readonly Random random = new(lapses?.Seed ?? 1);
    Key? held, due;
    int waits, until;

    MyCharacter Baby => player.The<MyCharacter>();
    float Speed => MathF.Max(Baby.Running.RunningSpeed, 6);
    float Far => lapses == null ? Sight : MathF.Min(Sight, Speed * lapses.Looks);
    float Eye => Baby.Object.WorldPosition.Z + 1;

    /// <summary>For moves files: runs on beside them until the run is over.</summary>
    public static void Begin(Player player) => new RunRobot(player).GoOn();

    /// <summary>To be called before every update.</summary>
    public void Step()
    {
        if (held is { } key)
        {
            player.Run.Input.ReleaseKey(key);
            held = null;
        }
        if (due is { } planned)
        {
            if (--until <= 0) Press(planned);
            return;
        }
        if (--waits > 0 || !Baby.StartMovingFromIntro || Baby.isGameOver || Baby.Riding.IsFlying) return;
        if (Decide() is not { } wanted) return;
        if (lapses == null) Press(wanted);
        else if (random.NextSingle() < lapses.Dreams) waits = Dream;
        else (due, until) = (wanted, 1 + (int)(60 * lapses.Late * MathF.Abs(Kid.Gauss(random))));
    }

    /// <summary>Plays until the run is over, or for some seconds.</summary>
    public void Play(double seconds)
    {
        for (var i = 0; i < seconds * 60 && !Baby.isGameOver; i++)
        {
            Step();
            player.Update();
        }
    }

    void Press(Key wanted)
    {
        player.Run.Input.PressKey(wanted);
        (held, due, waits) = (wanted, null, wanted is Key.Left or Key.Right ? AfterChange : AfterJump);
    }

    void GoOn()
    {
        if (player.Run.Scenes.Find<MyCharacter>() == null) return;
        Step();
        player.After(1 / 60.0, GoOn);
    }

    Key? Decide()
    {
        var lane = Street.Order.IndexOf(Baby.Running.CurrentPosition);
        var (speed, early) = (Speed, 0.8f * (lapses?.Late ?? 0)); // a child aims earlier by what it is late on average
        var (kind, distance) = Look(lane);
        var best = lane;
        var value = Worth(lane, kind, distance);
        for (var other = Math.Max(0, lane - 1); other <= Math.Min(3, lane + 1); other++)
        {
            if (other == lane || !IsFreeBeside(other)) continue;
            var (there, away) = Look(other);
            var worth = Worth(other, there, away) - ChangeFrom;
            if (worth > value) (best, value) = (other, worth);
        }
        if (best != lane && (distance > speed * 0.25f || kind == Obstacle.Wall)) return best < lane ? Key.Left : Key.Right;
        if (!Baby.Running.CH.IsGrounded) return null;
        return kind switch
        {
            Obstacle.Low when distance < speed * (JumpAhead + early) + 1 => Key.Up,
            Obstacle.Hanging when distance < speed * (SlideAhead + early) + 1 => Key.Down,
            _ => null,
        };
    }

    /// <summary>Free units ahead count most; coins are a reason to change, too.</summary>
    float Worth(int lane, Obstacle kind, float distance) =>
        distance + (kind is Obstacle.Low or Obstacle.Hanging ? Passable : 0) + (distance > 15 ? Math.Min(MostCoins, Count(lane)) : 0);

    (Obstacle Kind, float Distance) Look(int lane) => view.Ahead(lane, Eye, Far);

    int Count(int lane)
    {
        var from = new Vector3(Street.Lanes[lane], Street.Surface + 0.7f, Eye);
        return player.Run.Physics.Raycast(from, Vector3.UnitZ, seen, Far / 2, wishes);
    }

    bool IsFreeBeside(int lane) => view.IsFree(lane, Eye - Behind, Eye + Ahead);
}
