using Playhouse.Tests.Game.TapGame;

namespace Playhouse.Tests.Game.BoxTap;

public sealed class FairnessTests
{
    /// <summary>Of eight players who use no power-up.</summary>
    [Theory]
    [InlineData(2, true, 7, 8)]
    [InlineData(13, true, 7, 8)]
    [InlineData(20, true, 7, 8)]
    [InlineData(200, true, 1, 7)]
    [InlineData(50, false, 0, 1)]
    public void Who_looks_for_neighbours_wins_and_who_taps_anywhere_does_not(int level, bool isClever, int atLeast, int atMost) =>
        Assert.InRange(Enumerable.Range(1, 8).AsParallel().Count(seed => Robot.Wins(level, seed, isClever, game: "PokeCrate")), atLeast, atMost);
}
