using Playhouse.Engine.Physics;
using Playhouse.Game.Games.Racing.SpaceRacer;
using Playhouse.Stage.Play;

namespace Playhouse.Stage.Racing;

/// <summary>
/// Flies as far as it can: it looks for a way between the toys that the ship can really take, for it needs a moment to turn, and holds the
/// mouse on the side to which that leads.
/// </summary>
public sealed class SpaceRobot(Player player)
{
    const float Beat = 0.08f; // seconds in which the ship gains or loses half its speed to the side
    const int Beats = 26, Paces = 5, Straight = Paces / 2; // how far it looks ahead; full left, half, none, half, full right
    const float Widest = 46, Room = 0.9f, Comfort = 4; // units: to either side, and around toys what it needs and what it likes
    const float Dislike = 0.5f, Effort = 0.03f, Bump = 50; // in beats
    const int Thinks = 3; // updates

    readonly PlayerControl ship = player.Run.Scenes.GetAny<PlayerControl>();
    readonly LevelXManager track = player.The<LevelXManager>();
    int side;

    public bool IsOver => !ship.Object.Active;

    /// <summary>Flies for some seconds of game time, or until it crashes.</summary>
    public void Fly(double seconds)
    {
        for (var left = seconds * 60; left > 0 && !IsOver; left -= Thinks)
        {
            Hold(Choose());
            player.Updates(Thinks);
        }
        Hold(0);
    }

    /// <summary>For moves files: flies on beside them until it crashes.</summary>
    public static void Begin(Player player) => new SpaceRobot(player).GoOn();

    void GoOn()
    {
        Hold(IsOver ? 0 : Choose());
        if (!IsOver) player.After(Thinks / 60.0, GoOn);
    }

    void Hold(int wanted)
    {
        if (wanted == side) return;
        if (side != 0) player.Release();
        if (wanted != 0) player.Press(wanted < 0 ? 0.35f : 0.65f, 0.55f);
        side = wanted;
    }

    /// <summary>-1 is left, 1 right.</summary>
    int Choose()
    {
        var full = ship.steerSpeed * (ship.SpeedMultiplier + 1) / 2;
        var cell = full * Beat / Straight;
        var half = (int)(Widest / cell);
        var costs = Costs(cell, half, MathF.Max(ship.Speed, 20) * Beat);
        var pace = Math.Clamp((int)MathF.Round(ship.Steer / full * Straight) + Straight, 0, Paces - 1);

        // From the far end back to the ship: the least that the way from each place costs, at each pace to the side.
        var columns = 2 * half + 1;
        var (cost, next) = (new float[Paces, columns], new float[Paces, columns]);
        for (var beat = Beats - 1; beat > 0; beat--)
        {
            for (var p = 0; p < Paces; p++)
                for (var x = 0; x < columns; x++) next[p, x] = costs[beat, x] + Best(cost, p, x).Cost;
            (cost, next) = (next, cost);
        }
        return Best(cost, pace, half).Hand;

        (float Cost, int Hand) Best(float[,] from, int p, int x)
        {
            var best = (Cost: float.MaxValue, Hand: 0);
            for (var hand = -1; hand <= 1; hand++)
            {
                var (then, isHalf) = (p + hand, p is 1 or Paces - 2);
                if (then is < 0 or >= Paces || (hand == 0 && isHalf)) continue;
                var at = Math.Clamp(x + then - Straight, 0, columns - 1);
                var found = from[then, at] + Effort * Math.Abs(then - Straight);
                if (found < best.Cost) best = (found, hand == 0 ? Math.Sign(then - Straight) : hand);
            }
            return best;
        }
    }

    float[,] Costs(float cell, int half, float row)
    {
        var costs = new float[Beats, 2 * half + 1];
        foreach (var block in track.Blocks)
            foreach (var collider in block.Toys)
            {
                var toy = (CapsuleCollider)collider;
                var at = toy.Object.PointToWorld(toy.Offset);
                var hits = toy.Radius + ship.collisionRadius + Room;
                var reach = hits + Comfort;
                for (var beat = Math.Max(0, (int)((at.Z - reach) / row)); beat < Beats && beat * row < at.Z + reach; beat++)
                    for (var x = Math.Max(0, (int)((at.X - reach) / cell) + half); x <= 2 * half && (x - half) * cell < at.X + reach; x++)
                    {
                        var (aside, ahead) = ((x - half) * cell - at.X, MathF.Max(0, MathF.Abs(beat * row - at.Z) - row / 2));
                        var away = MathF.Sqrt(aside * aside + ahead * ahead);
                        if (away < reach) costs[beat, x] = MathF.Max(costs[beat, x], away < hits ? Bump : Dislike * (reach - away) / Comfort);
                    }
            }
        return costs;
    }
}
