/*
 * Searches the plans of all towns for blocks that shut a lane off and for rows of coins that run
 * into something, gathering each failure as a line of text so that one run names them all.
 */
using Playhouse.Game.Games.Runner;

namespace Playhouse.Tests.Games.Runner;

/// <summary>The plans of the streets, with every point filled, at the highest speed.</summary>
public sealed class PlanTests
{
    [Fact]
    public void Every_block_has_a_way_through_from_every_lane()
    {
        // A block marked OnlyAfter is tried behind the block whose Next names it, any other behind
        // the town's first block, which also follows as the way out.
        var shut =
            from town in Town.All()
            from plan in town.Blocks
            let first = town.Blocks.FirstOrDefault(other => plan.OnlyAfter && other.Next == plan.Name) ?? town.Blocks[0]
            from lane in Enumerable.Range(0, 4)
            from mirrored in new[] { false, true }
            let way = new Way([first, plan, town.Blocks[0]], mirrored)
            where !way.Leads(lane)
            select $"{town.Name}_{plan.Name} from lane {lane} at {way.Furthest}{(mirrored ? " mirrored" : "")}";
        Assert.False(shut.Any(), string.Join("\n", shut));
    }

    [Fact]
    public void Rows_of_coins_run_past_whatever_stands_on_the_road()
    {
        // A '$' at 10 reaches to 34, so nothing solid may stand in its lane from 9 up to 34.
        var crossed =
            from town in Town.All()
            from plan in town.Blocks
            from row in plan.Rows
            from lane in Enumerable.Range(0, 4)
            let end = row.Z + row.Lanes[lane] switch { '$' => 24, '*' => 14, _ => 0 }
            where end > TownBuilder.Length + 2
                || plan.Rows.Any(other => other.Lanes[lane] is not ('.' or '^' or '$' or '*') && other.Z >= row.Z - 1 && other.Z < end)
            where end > row.Z
            select $"{town.Name}_{plan.Name} at {row.Z} in lane {lane}";
        Assert.False(crossed.Any(), string.Join("\n", crossed));
    }
}
