/*
 * Lets a robot play one game for each seed from 1 to players, in parallel, and asserts that the
 * number of wins lies from atLeast to atMost, both included.
 */
using Playhouse.Tests.Game.TapGame;

namespace Playhouse.Tests.Game.BoxTap;

public sealed class FairnessTests
{
    /// <summary>None of them uses a power-up.</summary>
    [Theory]
    [InlineData(20, true, 4, 3, 4)]
    [InlineData(200, true, 8, 1, 6)]
    [InlineData(40, false, 4, 0, 0)]
    public void Who_looks_for_neighbours_wins_and_who_taps_anywhere_does_not(int level, bool isClever, int players, int atLeast, int atMost) =>
        Assert.InRange(Enumerable.Range(1, players).AsParallel().Count(seed => Robot.Wins(level, seed, isClever, game: "PokeCrate")), atLeast, atMost);
}
