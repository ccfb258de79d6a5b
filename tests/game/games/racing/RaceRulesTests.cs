/*
 * Checks the rules of the kart race that need no scene: reading the stage text, counting
 * checkpoints and laps, ranking the racers, and the curve of a wiggle. Standings keeps its state
 * between calls, so the Reach helper feeds it checkpoints in order and the tests build on what
 * came before.
 */
using System.Numerics;
using Playhouse.Game.Games.Racing.Karts;

namespace Playhouse.Tests.Games.Racing;

public sealed class RaceRulesTests
{
    const int Player = 0, Rival = 1;

    static readonly Vector3[] checkpoints = [new(0, 0, 100), new(100, 0, 100), new(0, 0, 0)];

    /// <summary>
    /// Stages count from 1, and the first field of a line is no obstacle: "1,1,0,1" gives 101. A
    /// field must be exactly 1, so " 1" and "1" with a carriage return count as absent.
    /// </summary>
    [Theory]
    [InlineData("1,1,0,1\n2", 1, "101")]
    [InlineData("1,1,0,1\n2", 2, "000")]
    [InlineData("7, 1,1\r,0", 1, "000")]
    [InlineData("", 1, "000")]
    public void A_stage_has_the_obstacles_whose_fields_are_1(string text, int stage, string expected) =>
        Assert.Equal(expected, string.Concat(Enumerable.Range(0, 3).Select(i => new StageText(text).Has(stage, i) ? '1' : '0')));

    [Theory]
    [InlineData("1\n2\n3", 3)]
    [InlineData("1\n2\n3\n", 4)]
    public void A_line_feed_at_the_end_begins_an_empty_stage(string text, int count) => Assert.Equal(count, new StageText(text).Count);

    [Fact]
    public void Only_checkpoints_in_turn_count_and_the_last_one_completes_a_lap()
    {
        var race = new Standings(2, checkpoints);
        Assert.Equal([Reached.Nothing, Reached.Nothing, Reached.Checkpoint, Reached.Nothing, Reached.Checkpoint, Reached.Lap],
            Reach(race, Player, 2, 1, 0, 0, 1, 2));
        // The same race goes on: this is the second lap of two, so it ends with End, and after
        // that nothing counts.
        Assert.Equal([Reached.Checkpoint, Reached.Checkpoint, Reached.End, Reached.Nothing], Reach(race, Player, 0, 1, 2, 0));
    }

    [Fact]
    public void Who_has_finished_stays_ahead_of_those_who_drive_on_and_who_came_further_ahead_of_the_rest()
    {
        var race = new Standings(3, checkpoints);
        // The rival finishes both laps, the player lacks one checkpoint, and racer 2 has merely
        // moved towards the first.
        Reach(race, Rival, 0, 1, 2, 0, 1, 2);
        Reach(race, Player, 0, 1, 2, 0, 1);
        race.Follow(Player, new(1, 0, 1));
        race.Follow(2, new(0, 0, 10));
        race.Rank();
        Assert.Equal([2, 1, 3], race.places);
        Reach(race, Player, 2);
        race.Rank();
        // Indexed by racer; 0 marks the one who has not finished.
        Assert.Equal([2, 1, 0], race.endPlaces);
        Assert.Equal([2, 1, 3], race.places);
        race.Begin();
        Assert.Equal([1, 2, 3], race.places);
    }

    [Fact]
    public void More_checkpoints_than_a_lap_can_count_are_refused() => Assert.Throws<ArgumentException>(static () => new Standings(2, new Vector3[11]));

    [Fact]
    public void A_wiggle_begins_and_ends_straight()
    {
        Assert.Equal([0, -0.84375f, 0], ((float[])[0, 0.25f, 1]).Select(static t => MathF.Round(KartController.WiggleCurve(t), 5)));
    }

    /// <summary>
    /// Passes the checkpoints one after the other, with two laps to win, and collects each answer.
    /// </summary>
    static Reached[] Reach(Standings race, int racer, params int[] passed) =>
        [.. passed.Select(checkpoint => race.Reach(racer, checkpoint, totalLapsToWin: 2))];
}
