/*
 * Leaves each game through its controller while the AdPlayer holds back its answer, and checks
 * that neither scene nor game time moves meanwhile. A Monkey keeps acting through the wait, and
 * the answer then lets the doors shut and the hub appear.
 */
using Playhouse.Engine.Input;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Frame;

/// <summary>On the way home from each game, an advertisement that is answered only after half a minute.</summary>
public sealed class LongBreakTests
{
    const int Long = 30; // seconds

    public static TheoryData<string> Games => TourTests.Games;

    [Theory]
    [MemberData(nameof(Games))]
    public void A_game_that_is_left_stands_still_and_feels_nothing_until_the_doors_are_shut(string game)
    {
        using var player = new Player(game);
        var ads = AdPlayer.In(player);
        ads.AnswersAtOnce = true;
        player.Seconds(2);
        foreach (var x in (float[])[0.5f, 0.6f, 0.4f]) player.Tap(x, 0.6f);
        player.Seconds(5);
        // A way still under way could add a request of its own, so the list is emptied only after
        // it has ended.
        player.Until(() => !Way.IsTaken);
        (ads.AnswersAtOnce, ads.Requests) = (false, []);

        player.The<ZelvoraController>().exit();
        player.Update();
        var (scene, now, monkey) = (player.Scene, player.Run.Time.Now, new Monkey(player, seed: 2));
        // Counts frames, 30 * 60 = 1800, because the game's own time stands still during the
        // break.
        for (var end = player.Run.Time.Frame + Long * 60; player.Run.Time.Frame < end;) monkey.Act();
        Assert.Equal((scene, now, 1), (player.Scene, player.Run.Time.Now, ads.Requests.Count));

        player.Run.Input.PressKey(Key.Space);
        player.Run.Input.PressKey(Key.Return);
        player.Update();
        ads.AnswersAtOnce = true;
        ads.Answer();
        player.Until(() => ScreenLOader.Instance is { isDoorClosing: true });
        Assert.Equal((scene, now), (player.Scene, player.Run.Time.Now));
        player.Until(() => HubPages.Current != null);
        Assert.Empty(player.Run.Log.Errors);
    }
}
