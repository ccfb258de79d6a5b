/*
 * Checks the shooter's rules on plain objects: when asteroids and enemies come, how difficulty and
 * score grow, how the field wraps and what a pickup turns out to be. No player or scene is opened;
 * the tests set the counters themselves and pass in the lots that would otherwise be drawn, so
 * each result is exact. Waves reads its limits from a LevelPlan and is asked with Next before an
 * asteroid is counted with CountAsteroid.
 */
using System.Numerics;
using Playhouse.Game.Games.Arcade.Shooter;

namespace Playhouse.Tests.Games.Arcade;

/// <summary>The rules of the space shooter without its scenes.</summary>
public sealed class ShooterRuleTests
{
    /// <summary>
    /// Shared by the tests; one that needs other numbers makes a copy using with, so this one stays
    /// as it is.
    /// </summary>
    static readonly LevelPlan plan = new() { Scene = "", CurrentLevel = 1 };

    [Fact]
    public void A_level_is_complete_when_all_was_sent_and_nothing_is_left()
    {
        var waves = new Waves(plan);
        for (var sent = 0; sent < 5; sent++)
        {
            Assert.Equal(NextAsteroid.Comes, waves.Next());
            waves.CountAsteroid();
            // After the third asteroid three are on the field, which is too many; with two the
            // next may come again.
            waves.AsteroidCounter = sent == 2 ? 3 : 1;
            if (sent != 2) continue;
            Assert.Equal(NextAsteroid.TooMany, waves.Next());
            waves.AsteroidCounter = 2;
        }
        // All five are sent, but one asteroid is left. Below, a single enemy holds up the end of
        // the level just the same.
        Assert.Equal(NextAsteroid.None, waves.Next());
        (waves.AsteroidCounter, waves.EnemyCounter) = (0, 1);
        Assert.Equal(NextAsteroid.None, waves.Next());
        waves.EnemyCounter = 0;
        Assert.Equal(NextAsteroid.LevelIsComplete, waves.Next());
    }

    [Fact]
    public void Difficulty_grows_with_every_few_asteroids_up_to_its_limit()
    {
        // With -1 as the amount the level does not run out of asteroids, so a hundred can be
        // counted.
        var waves = new Waves(plan with { SpawnAsteroidAmount = -1, DifficultyIncreaseAsteroidCount = 2 });
        waves.EnemyCounter = 1;
        for (var sent = 1; sent <= 100; sent++)
        {
            // An enemy holds them back until it is hard enough.
            if (sent is <= 30 or > 36) Assert.Equal(sent > 30 ? NextAsteroid.Comes : NextAsteroid.None, waves.Next());
            waves.CountAsteroid();
            // Three asteroids hold one full pair, so there was one step, from 1 to 1.1. If every
            // pair up to 100 added as much, the result would be 6; the range below shows that
            // growth stops at about 3.
            if (sent == 3) Assert.Equal(1.1f, waves.DifficultyMultiplier, 4);
        }
        Assert.InRange(waves.DifficultyMultiplier, 3, 3.1f);
        var steady = new Waves(plan);
        for (var sent = 0; sent < 50; sent++) steady.CountAsteroid();
        Assert.Equal(1, steady.DifficultyMultiplier);
    }

    /// <summary>
    /// Each row that expects false breaks one condition of the second row: too few asteroids, too
    /// high a lot, or an enemy that is already there.
    /// </summary>
    [Theory]
    [InlineData(2, 0, 0, false)]
    [InlineData(3, 0, 0, true)]
    [InlineData(3, 0.11f, 0, false)]
    [InlineData(3, 0, 1, false)]
    public void Enemies_come_by_chance_when_enough_asteroids_are_there(int asteroids, float lot, int enemies, bool comes) =>
        Assert.Equal(comes, new Waves(plan) { AsteroidCounter = asteroids, EnemyCounter = enemies }.EnemyComes(lot));

    [Fact]
    public void The_score_that_is_shown_runs_after_what_was_earned()
    {
        var score = new Score();
        score.AddMultiplier(1);
        score.AddPoints(500);
        var shown = new List<int>();
        for (var i = 0; i < 100; i++)
        {
            score.Count();
            shown.Add(score.Shown);
        }
        // The multiplier is 2 by now, so 500 points count as 1000. Each count adds a tenth of what
        // is missing: 100, then 90 of 900, then 81 of 810.
        Assert.Equal([100, 190, 271], shown[..3]);
        // The last steps must not get stuck just below the goal, where a tenth of the rest is less
        // than one point.
        Assert.Equal(1000, shown[^1]);
        for (var i = 0; i < 200; i++) score.AddMultiplier(1);
        Assert.Equal(100, score.Multiplier);
    }

    [Fact]
    public void What_leaves_the_field_comes_back_on_the_other_side()
    {
        var field = new Playfield(10, 6);
        // The field reaches from -10 to 10 in X and from -6 to 6 in Z. What is beyond is set on
        // the opposite edge, Y stays, and a point exactly on the edge is left alone. Clamp with a
        // margin of 1 stops at 9 and -5.
        Assert.Equal(new Vector3(-10, 1, 6), field.Wrap(new(10.1f, 1, -6.1f)));
        Assert.Equal(new Vector3(10, 1, 6), field.Wrap(new(10, 1, 6)));
        Assert.Equal(new Vector3(9, 0, -5), field.Clamp(new(12, 0, -7), 1));
    }

    /// <summary>
    /// A low lot means a life, but if none is lacking it becomes a bomb, and if the weapon cannot
    /// grow either, a point. At 0.09 the share of the life is already passed, so lacking one does
    /// not help.
    /// </summary>
    [Theory]
    [InlineData(0.04f, true, true, PickupType.Life)]
    [InlineData(0.04f, false, true, PickupType.Bomb)]
    [InlineData(0.04f, false, false, PickupType.Point)]
    [InlineData(0.09f, true, true, PickupType.Bomb)]
    [InlineData(0.2f, true, true, PickupType.Point)]
    public void A_pickup_is_something_that_the_ship_can_use(float lot, bool lacksLife, bool mayUpgrade, PickupType expected) =>
        Assert.Equal(expected, Pickup.Draw(lot, plan, lacksLife, mayUpgrade));
}
