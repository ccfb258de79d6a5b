using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

/// <summary>Looks for a way along some blocks, unit by unit, with everything there that could be. Moves take as long as at 24 units a second.</summary>
/// <param name="mirrored">Every second block lies the other way round.</param>
sealed class Way(BlockPlan[] road, bool mirrored)
{
    const int ChangeLength = 7, JumpLength = 18, SlideLength = 22;

    /// <summary>Between two moves.</summary>
    const int Breath = 5;

    readonly (float Z, char Sign, int Lane)[] things =
    [
        .. road.SelectMany((plan, i) => plan.Rows.SelectMany(row => row.Lanes.Select((sign, lane) =>
            (row.Z + i * TownBuilder.Length, char.ToLower(sign), mirrored && i % 2 == 1 ? 3 - lane : lane)))),
    ];

    readonly HashSet<(int, int)> dead = [];

    /// <summary>Where the last way ended, counted from the second block.</summary>
    public float Furthest { get; private set; }

    public bool Leads(int lane, int z = 0)
    {
        Furthest = MathF.Max(Furthest, z - TownBuilder.Length);
        if (z >= road.Length * TownBuilder.Length - 15) return true;
        if (dead.Contains((z, lane))) return false;
        var isOpen = (IsFree(lane, z, z + 1) && Leads(lane, z + 1))
            || (CanJump(lane, z) && Leads(lane, z + JumpLength + Breath))
            || (CanSlide(lane, z) && Leads(lane, z + SlideLength + Breath))
            || (CanChange(lane, lane - 1, z) && Leads(lane - 1, z + ChangeLength + Breath))
            || (CanChange(lane, lane + 1, z) && Leads(lane + 1, z + ChangeLength + Breath));
        if (!isOpen) dead.Add((z, lane));
        return isOpen;
    }

    bool CanChange(int from, int to, int z) =>
        to is >= 0 and < 4 && IsFree(from, z, z + ChangeLength + Breath) && IsFree(to, z, z + ChangeLength + Breath)
        && !IsRoof(from, z) && !IsRoof(to, z, ChangeLength);

    /// <summary>It has to be above a low thing, and everything else out of the way.</summary>
    bool CanJump(int lane, int z) => Between(lane, z, z + JumpLength + Breath)
        .All(thing => thing.Sign is 'h' or 't' or 'm' or 'x' && thing.Z > z + 3 && thing.Z < z + 14);

    bool CanSlide(int lane, int z) => Between(lane, z, z + SlideLength + Breath)
        .All(thing => thing.Sign is 'b' or 's' or 'x' && thing.Z > z + 1 && thing.Z < z + 20);

    bool IsFree(int lane, int from, int to) => !Between(lane, from, to).Any();

    bool IsRoof(int lane, int from, int length = 0) =>
        things.Any(thing => thing.Lane == lane && thing.Sign == 'r' && thing.Z < from + length && thing.Z + 18 > from);

    /// <summary>What stands in the way; a car comes towards the player.</summary>
    IEnumerable<(float Z, char Sign, int Lane)> Between(int lane, int from, int to) => things.Where(thing => thing.Lane == lane && thing.Sign switch
    {
        'h' or 'b' or 's' or 'x' or 't' or 'm' => thing.Z > from - 1 && thing.Z < to + 1,
        'p' => thing.Z > from - 4 && thing.Z < to + 4,
        'c' => thing.Z > from - 3 && thing.Z - 20 < to,
        _ => false,
    });
}
