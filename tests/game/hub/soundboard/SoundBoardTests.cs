/*
 * Plays both sound board pages through a Player and judges the baby by its Animator state and by
 * the samples mixed last. One test pushes the page's pictures in turn and waits for rest before
 * the next push; the other taps at random places and then asks for rest and silence. Both use
 * IsHeard and end with an error count of zero.
 */
using Playhouse.Engine.Animation;
using Playhouse.Engine.Interface;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Hub;

public sealed class SoundBoardTests
{
    [Theory]
    [InlineData("Page_SoundBoard", "talk_")]
    [InlineData("Page_SBoard", "action_")]
    public void Every_pad_is_answered_and_the_baby_rests_afterwards(string page, string answer)
    {
        using var player = new Player(page);
        player.Seconds(1.5);
        var moves = player.Object("Baby").Get<Animator>();
        foreach (var (picture, _) in page == "Page_SBoard" ? SoundBoardPage.Acts : SoundBoardPage.Sounds)
        {
            player.Object(picture).Get<Button>().Push();
            // A pending NextState already counts as the answer, so the half second measures the
            // reaction and not the change of state.
            player.Until(() => (moves.NextState ?? moves.State).StartsWith(answer), 0.5, $"{answer} for {picture}");
            player.Until(() => IsHeard(player), 2, "a sound of " + picture);
            player.Until(() => moves.State == BabyMoves.Idle && moves.NextState == null, 8, "rest after " + picture);
        }
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    [Theory]
    [InlineData("Page_SoundBoard", 1)]
    [InlineData("Page_SBoard", 2)]
    public void A_hundred_wild_taps_leave_a_calm_baby(string page, int seed)
    {
        using var player = new Player(page, new() { Seed = seed });
        player.Seconds(0.5);
        // Switched off where found, or a random tap could lead away from the page and its Baby.
        foreach (var way in new[] { "Home", "Next", "Previous" })
            if (player.Run.Scenes.Find(way) is { } button) button.Active = false;
        var random = new Random(seed);
        for (var i = 0; i < 100; i++)
        {
            player.Tap(random.NextSingle(), random.NextSingle());
            player.Updates(random.Next(30));
        }
        player.Until(() => player.Object("Baby").Get<Animator>().State == BabyMoves.Idle && !IsHeard(player), 10, "rest");
        Assert.Equal(0, player.Run.Log.ErrorCount);
    }

    static bool IsHeard(Player player)
    {
        // One nonzero value among 800 samples counts as sound.
        var last = new float[800];
        player.Run.Sound.LastSamples(last);
        return last.AsSpan().ContainsAnyExcept(0);
    }
}
