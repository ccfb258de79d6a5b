/*
 * Checks who hears the answer to an advertisement request, and that the wait ends even when no
 * answer comes. AdBreak.Ask passes the request to the AdPlayer in the scene, which remembers only
 * the latest asker. The answers gather in one list through the whole test, so each check slices
 * off those already seen.
 */
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Tests.Frame;

public sealed class AdBreakTests
{
    sealed class Asker : Component;

    [Fact]
    public void Only_the_own_answer_counts_and_nobody_waits_for_ever()
    {
        var (player, answers) = (new AdPlayer(), new List<string>());
        using var run = House.Open();
        var (first, second) = (new Asker(), new Asker());
        run.Scenes.Place(new("First") { Components = { first } });
        run.Scenes.Place(new("Second") { Components = { second } });

        AdBreak.Ask(first, seen => answers.Add("nobody there " + seen));
        run.Scenes.Place(AdPlayer.Make(player));
        player.AnswersAtOnce = true;
        AdBreak.Ask(first, seen => answers.Add("at once " + seen));
        Assert.Equal(["nobody there False", "at once False"], answers);

        player.AnswersAtOnce = false;
        AdBreak.Ask(first, seen => answers.Add("first " + seen));
        AdBreak.Ask(second, seen => answers.Add("second " + seen)); // the player now answers only this one
        // Sent past the player, this must not count as an answer, so the list stays at two.
        first.Object.Send("ZelvoraVideoAdFinished", true);
        Assert.Equal(2, answers.Count);
        player.Answer();
        player.Answer();
        Assert.Equal(["first True", "second True"], answers[2..]);

        // An asker that is removed must never be called: "gone" is missing from the list checked
        // below.
        AdBreak.Ask(first, seen => answers.Add("gone " + seen));
        first.Object.RemoveNow();
        run.Update();
        Assert.True(run.Time.Stands); // the advertisement is still there
        AdBreak.Ask(second, seen => answers.Add("player left " + seen));
        player.Object.RemoveNow();
        run.Update();
        run.Update();
        Assert.Equal(["player left False"], answers[4..]);

        run.Scenes.Place(AdPlayer.Make(new()));
        AdBreak.Ask(second, seen => answers.Add("no answer " + seen));
        run.Play(150);
        // Gives the wait new time: it still runs 300 seconds after Ask, and is over at 351, which
        // is 201 after this call.
        AdBreak.WaitForPlayer();
        run.Play(150);
        Assert.True(AdBreak.IsUnderWay);
        run.Play(51);
        Assert.Equal(["no answer False"], answers[5..]);
        Assert.False(AdBreak.IsUnderWay);
    }
}
