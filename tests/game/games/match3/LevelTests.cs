/*
 * Reads the match-three level files of both skins and plays their levels with seeded trials, then
 * feeds damaged entries to the reader to see that a usable board and one logged error come back.
 */
using Playhouse.Game.Games.Match3;
using Playhouse.Stage.Match3;

namespace Playhouse.Tests.Games.Match3;

public sealed class LevelTests
{
    [Theory]
    [InlineData("fruit", 60)]
    [InlineData("gems", 30)]
    public void Every_level_begins_without_a_match_fits_beside_the_counters_and_is_won_by_careful_play(string skin, int count)
    {
        var entries = LevelText.Entries(File.ReadAllText(Path.Combine(Playhouse.Engine.Content.ContentFolder.Default, $"levels/match3/{skin}.txt")));
        Assert.Equal(count, entries.Length);
        Assert.All(entries, static entry =>
        {
            var level = LevelText.Read(entry);
            // Whole-number division: a level 9 high may be at most 12 wide.
            Assert.InRange(level.width, 1, level.height * 4 / 3);
            Assert.Empty(new Session(level, new(1)).FindSolutions());
            // Evaluated lazily, so seeds 101 and 102 are played only if the game before them was
            // lost or did not pass the first star's score.
            var trials = Enumerable.Range(100, 3).Select(seed => Trial.Play(level, isCareful: true, seed));
            Assert.True(trials.Any(trial => trial.IsWon && trial.Score > level.firstStarScore), "Three careful games earned no star.");
        });
    }

    [Theory]
    [InlineData("score\n...\n..")]
    [InlineData("score\n..?")]
    [InlineData("score colours=7\n...")]
    [InlineData("score stars=0,0,0\n...")]
    [InlineData("score moves=x\n...")]
    [InlineData("score\n.>..")]
    [InlineData("score\n|...")]
    [InlineData("score")]
    public void A_damaged_level_is_reported_and_becomes_a_plain_board(string entry)
    {
        using var player = new Playhouse.Stage.Play.Player("Zeru Zozer");
        // The index counts from 0, so 4 is reported as level 5.
        var level = Skin.Gems.ReadLevel(entry, 4);
        Assert.Equal((9, FieldTarget.Score), (level.width, level.target));
        Assert.Contains("level 5", Assert.Single(player.Run.Log.Errors));
    }
}
