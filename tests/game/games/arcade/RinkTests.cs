/*
 * Checks the physics of the air hockey rink without a scene, by calling Move for both paddles and
 * then Step once per update. One test throws seeded random strokes at it and tests the limits
 * after each step; another replays one tight spot in which the puck could get stuck. The last
 * checks BorderReflect by itself with known directions.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Game.Games.Arcade.ZelvoraAirHockey_InApp;

namespace Playhouse.Tests.Games.Arcade;

public sealed class RinkTests
{
    /// <summary>
    /// Reach is the distance between the centres of puck and paddle at which the two just touch.
    /// </summary>
    const float Update = 1 / 60f, Reach = Rink.PuckRadius + Rink.PaddleRadius;

    /// <summary>Two fingers tear at the paddles as fast as those can go, from anywhere to anywhere, and often at the puck in a corner.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void In_ten_thousand_wild_strokes_the_puck_stays_on_the_table_and_no_paddle_passes_through_it(int seed)
    {
        var (random, rink) = (new Random(seed), new Rink());
        // Gives y = -10 for paddle 0 and y = 10 for paddle 1, so each starts in its own half.
        for (var i = 0; i < 2; i++) rink.Put(i, new(0, i * 20 - 10));
        var (farthest, stillFor, longestStill) = (0f, 0, 0);
        Vector2[] goals = [new(0, -10), new(0, 10)];
        for (var stroke = 0; stroke < 10_000; stroke++)
        {
            // About one stroke in three aims at the puck itself; the others go anywhere, even
            // outside the table, and InZone brings them back into the paddle's half.
            for (var i = 0; i < 2; i++) goals[i] = random.Next(3) == 0 ? InZone(i, rink.Puck) : InZone(i, new(random.Between(-9, 9), random.Between(-15, 15)));
            for (var update = random.Next(1, 8); update > 0; update--)
            {
                var before = rink.Puck;
                for (var i = 0; i < 2; i++)
                {
                    // Limits the way to 4.25 on each axis, so a far goal is reached over several
                    // updates.
                    var way = Vector2.Clamp(goals[i] - rink.Paddles[i], new(-4.25f), new(4.25f));
                    rink.Move(i, rink.Paddles[i] + way, 5000 * way.Length());
                }
                rink.Step(Update);
                Assert.True(Vector2.Distance(rink.Puck, rink.Paddles[0]) > Reach - 0.01f, $"in paddle 0 after stroke {stroke}");
                Assert.True(Vector2.Distance(rink.Puck, rink.Paddles[1]) > Reach - 0.01f, $"in paddle 1 after stroke {stroke}");
                var (x, y) = (Math.Abs(rink.Puck.X), Math.Abs(rink.Puck.Y));
                // Beyond the end edge the puck may only be where the mouth of the goal is; the
                // side edges hold everywhere.
                Assert.True(x < Rink.Edge.X + 0.01f && (y < Rink.Edge.Y + 0.01f || x < Rink.Mouth + 0.01f), $"{rink.Puck} lies off the table");
                farthest = Math.Max(farthest, Vector2.Distance(before, rink.Puck));
                // Counts updates in a row in which the puck has a velocity and yet hardly moves,
                // which means it is stuck. A puck that rests with zero velocity sets the count
                // back to 0.
                stillFor = Vector2.Distance(before, rink.Puck) < 0.001f && rink.Velocity != Vector2.Zero ? stillFor + 1 : 0;
                longestStill = Math.Max(longestStill, stillFor);
                // After a goal everything returns to the start. The jump to the centre does not
                // count as a distance, because before is read anew in the next update.
                if (rink.InGoal == 0) continue;
                (rink.Puck, rink.Velocity) = (Vector2.Zero, Vector2.Zero);
                for (var i = 0; i < 2; i++) rink.Put(i, new(0, i * 20 - 10));
            }
        }
        // The lower bound proves that the puck was really struck, the upper one that it never
        // leapt in a single update. The 30 updates below are half a second.
        Assert.InRange(farthest, 0.5f, 8);
        Assert.InRange(longestStill, 0, 30);
    }

    /// <summary>A finger and the computer both wait for it beside the edge.</summary>
    [Fact]
    public void A_puck_that_trembles_between_two_paddles_and_the_edge_gets_free()
    {
        var start = new Vector2(9.32f, 0.997f);
        var rink = new Rink { Puck = start, Velocity = new(-0.25f, 17.15f) };
        rink.Put(0, new(8.4f, -3));
        rink.Put(1, new(6.877f, 4.296f));
        // Ends as soon as the puck is 3 away from its start, or after 180 updates, which are three
        // seconds.
        for (var update = 0; update < 180 && Vector2.Distance(rink.Puck, start) < 3; update++)
        {
            rink.Move(0, new(8.4f, -3), 12.5f);
            rink.Move(1, new(6.76f, 4.179f), 837);
            rink.Step(Update);
        }
        Assert.True(Vector2.Distance(rink.Puck, start) >= 3, $"It is still at {rink.Puck}.");
    }

    /// <summary>
    /// In the last row the puck moves against a slanted normal: the dot product of (-3, 4) and
    /// (0.707, -0.707) is about -4.95, and taking away twice that along the normal gives (4, -3).
    /// Rounding removes what the short decimals leave over.
    /// </summary>
    [Theory]
    [InlineData(3, -4, 1, 0, 3, -4)] // already leaving
    [InlineData(-3, -4, 1, 0, 3, -4)]
    [InlineData(3, 4, 0, -1, 3, -4)]
    [InlineData(-3, 4, 0.7071068f, -0.7071068f, 4, -3)]
    public void Edges_send_the_puck_to_the_side_where_their_normal_points(float x, float y, float nx, float ny, float toX, float toY) =>
        Assert.Equal(new Vector2(toX, toY), Vector2.Round(BorderReflect.Reflect(new(x, y), new(nx, ny))));

    /// <summary>
    /// Multiplying by side folds both halves onto positive y, where one clamp serves for both, and
    /// then back. For paddle 0 side is -1, so y = 5 becomes -5, is clamped to 2.6 and returns as
    /// -2.6.
    /// </summary>
    static Vector2 InZone(int paddle, Vector2 at)
    {
        var side = paddle * 2 - 1;
        return new(Math.Clamp(at.X, -8.4f, 8.4f), side * Math.Clamp(at.Y * side, 2.6f, 14.3f));
    }
}
