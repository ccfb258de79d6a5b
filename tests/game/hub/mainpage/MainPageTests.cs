/*
 * Plays the scene Page_Main through a simulated Player and checks how the baby moves, sounds and
 * reacts to touch, speech and buttons. A test opens its own player, steps it by updates or
 * seconds, and then reads the Animator's State and NextState or the flags of RudozevBehaviours.
 * Waiting goes through Until, whose number bounds the seconds a change may take, so the tests
 * check ranges and not exact moments. Sound is judged by IsHeard, which looks at the samples last
 * mixed.
 */
using Playhouse.Engine.Animation;
using Playhouse.Game.Hub;
using Playhouse.Stage.Play;

namespace Playhouse.Tests.Hub;

public sealed class MainPageTests
{
    /// <summary>
    /// Added to by one second where rest is measured in updates: (8 + 1) * 60 = 540 updates is the
    /// bound there.
    /// </summary>
    const int LongestPause = 8; // seconds

    /// <summary>
    /// The heights count from the top of the window, so 0.4 meets the face and 0.68 the body. The
    /// two other shapes of window place the baby differently and need their own heights.
    /// </summary>
    [Theory]
    [InlineData(540, 960, 0.4f, "face")]
    [InlineData(540, 960, 0.68f, "body")]
    [InlineData(1920, 1080, 0.42f, "face")]
    [InlineData(1024, 768, 0.74f, "body")]
    public void A_touch_is_answered_in_the_next_update(int width, int height, float y, string part)
    {
        // The finger goes down and is not lifted, so the answer has to come from the press itself.
        // One update later the baby must already be squashed (Scale.Y is no longer 1) and a move
        // for the touched part must be on its way; sound gets three more updates.
        using var player = new Player("Page_Main", new() { Width = width, Height = height });
        player.Seconds(1);
        var baby = player.Object("Baby");
        player.Press(0.5f, y);
        player.Update();
        Assert.NotEqual(1, baby.Scale.Y);
        Assert.StartsWith(part, baby.Get<Animator>().NextState);
        player.Updates(3);
        Assert.True(IsHeard(player));
    }

    [Fact]
    public void Left_alone_it_has_ideas_and_at_rest_it_is_silent_and_costs_nothing()
    {
        using var player = new Player("Page_Main");
        // Starting rests at 1 lets a move in the very first update count as an idea.
        var (ideas, rests, longestRest, moves) = (0, 1, 0, player.Object("Baby").Get<Animator>());
        for (var i = 0; i < 60 * 60; i++)
        {
            player.Update();
            // A move that is still being blended in counts as movement, which is why NextState
            // must be null too.
            var isIdle = moves.State == BabyMoves.Idle && moves.NextState == null;
            // Counts the change from rest to movement, not the moving updates: idle, idle, moving,
            // moving, idle gives one idea, because rests is back at 0 by the second moving update.
            if (!isIdle && rests > 0) ideas++;
            rests = isIdle ? rests + 1 : 0;
            longestRest = Math.Max(longestRest, rests);
        }
        Assert.True(ideas >= 7, $"only {ideas} ideas in a minute");
        Assert.True(longestRest < (LongestPause + 1) * 60, $"it stood still for {longestRest / 60} s");

        // With no actions left to choose from, eight seconds let the current move and its sound
        // run out. The report restarts after that, so its median covers resting updates and
        // nothing from the busy minute before.
        player.The<RudozevBehaviours>().actionsAnimationsNumber = 0;
        player.Seconds(8);
        Assert.False(IsHeard(player));
        player.Report.Restart();
        player.Seconds(5);
        Assert.Contains("bytes per update median: 0", player.Report.Lines());
    }

    [Fact]
    public void It_holds_its_hand_to_its_ear_until_somebody_has_spoken_to_it()
    {
        // Without speech the invitation has to come, end within 4 seconds and come again. Once
        // speech was heard, isRudozev must go on and off again, and the laugh must begin between
        // 2.9 and 5.4 seconds later. The last loop looks at every update of 40 seconds, so even a
        // brief invitation would fail it.
        using var player = new Player("Page_Main");
        var (baby, ears) = (player.The<RudozevBehaviours>(), player.The<Zelvora_RudozevScript>());
        player.Until(() => baby.IsInviting, 60, "the invitation");
        player.Seconds(1);
        Assert.True(player.Object("Sign").Scale.X > 0.5f, "the microphone sign shows");
        player.Until(() => !baby.IsInviting, 4);
        player.Until(() => baby.IsInviting, 90, "the next invitation");
        player.Until(() => !baby.IsInviting, 4);

        player.Run.Microphone.Hear(TalkBackTests.Speech);
        player.Until(() => ears.isRudozev, 6);
        player.Until(() => !ears.isRudozev, 6);
        var moves = player.Object("Baby").Get<Animator>();
        player.Seconds(2.9);
        Assert.Equal(BabyMoves.Idle, moves.State);
        player.Until(() => moves.State == "action_14", 2.5, "a laugh about what it said");
        for (var i = 0; i < 40 * 60; i++)
        {
            player.Update();
            Assert.False(baby.IsInviting);
        }
    }

    [Fact]
    public void After_every_action_it_comes_to_rest_and_has_ideas_again()
    {
        // Takes the actions one after another in the same run, so an action that leaves the
        // animator stuck also spoils the round after it. A round is complete when the asked action
        // has ended, an idea has followed and that idea has ended too.
        using var player = new Player("Page_Main");
        var (baby, moves) = (player.The<RudozevBehaviours>(), player.Object("Baby").Get<Animator>());
        player.Seconds(0.1);
        for (var action = 0; action < BabyActs.All.Length; action++)
        {
            // The idea awaited at the end of the round before may have been an invitation;
            // clearing its flag keeps it from competing with the action under test.
            moves.Set(BabyMoves.Invite, false);
            baby.DoRandomAction(action.ToString());
            player.Until(() => moves.NextState == "action_" + action, 1);
            player.Until(() => moves.State == BabyMoves.Idle, 6);
            player.Until(() => moves.State != BabyMoves.Idle, 7);
            player.Until(() => moves.State == BabyMoves.Idle, 7);
        }
    }

    /// <summary>
    /// The second name is the button that leaves the mode again: "actions" ends the dance, "Back"
    /// the dressing room.
    /// </summary>
    [Theory]
    [InlineData("music", "actions")]
    [InlineData("dress", "Back")]
    public void A_dance_or_the_dressing_room_may_begin_in_the_middle_of_a_phrase(string button, string ends)
    {
        using var player = new Player("Page_Main");
        var moves = player.Object("Baby").Get<Animator>();
        // Phrases come by themselves, hence the long limit of 200 seconds. The button is tapped
        // while the flag is still set, and the flag must be gone three seconds later, or the baby
        // would not find its way back to ideas.
        player.Until(() => moves.IsSet("IsRudozev"), 200, "a phrase");
        player.Tap(player.Object(button));
        player.Seconds(3);
        Assert.False(moves.IsSet("IsRudozev"));
        player.Tap(player.Object(ends));
        player.Until(() => moves.State == BabyMoves.Idle, 7);
        player.Until(() => moves.State != BabyMoves.Idle, LongestPause, "an idea of its own");
    }

    [Fact]
    public void The_music_button_begins_a_dance_of_many_steps_and_another_action_ends_it()
    {
        using var player = new Player("Page_Main");
        var (baby, moves, steps) = (player.The<RudozevBehaviours>(), player.Object("Baby").Get<Animator>(), new HashSet<string>());
        player.Seconds(2);
        player.Tap(player.Object("music"));
        player.Seconds(0.5);
        // Half a second after the tap the music must be near its start, yet already running.
        Assert.InRange(baby._AudioPlay!.audio!.Time, 0.1f, 1);
        // Samples the state every two seconds for twelve seconds; the set drops repeats, so a
        // count above 1 proves that the dance changes its step.
        for (var i = 0; i < 6; i++)
        {
            player.Seconds(2);
            steps.Add(moves.State);
        }
        Assert.All(steps, static step => Assert.StartsWith("dance_", step));
        Assert.True(steps.Count > 1);

        // More than twelve seconds of music have passed by now, so a time below 1 shows that a
        // second tap starts the music anew and does not end the dance.
        player.Tap(player.Object("music"));
        player.Seconds(0.5);
        Assert.Equal((true, true), (baby.IsDancing, baby._AudioPlay.audio.Time < 1));
        player.Tap(player.Object("actions"));
        player.Seconds(0.5);
        Assert.Equal((false, false), (baby.IsDancing, baby._AudioPlay.isPLaying()));
    }

    [Fact]
    public void A_touch_in_the_middle_of_the_toss_leaves_no_coin_behind()
    {
        using var player = new Player("Page_Main");
        player.Seconds(0.2);
        player.The<RudozevBehaviours>().DoAction(BabyActs.CoinToss);
        // Waits for the coin to exist, so that the tap falls inside the toss. The coin must be
        // gone as soon as the tap returns, with no further updates granted.
        player.Until(() => player.Run.Scenes.Find("Coin") != null, 1);
        player.Tap(0.5f, 0.4f);
        Assert.Null(player.Run.Scenes.Find("Coin"));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_hundred_wild_taps_leave_a_happy_baby(int seed)
    {
        // The seed feeds both the player and the taps, so a failing row can be played again
        // exactly.
        var log = new List<string>();
        using var player = new Player("Page_Main", new() { Seed = seed, LogOutput = log.Add });
        var (random, moves) = (new Random(seed), player.Object("Baby").Get<Animator>());
        // These buttons lead to other pages; a random tap on one would end the visit to the baby.
        foreach (var way in new[] { "Next", "bedtime", "games" }) player.Object(way).Active = false;
        for (var i = 0; i < 100; i++)
        {
            player.Tap(random.NextSingle(), random.NextSingle());
            player.Updates(random.Next(30));
        }
        var baby = player.The<RudozevBehaviours>();
        // A dance and the dressing room last until they are left, so whichever the taps ended in
        // is closed before the baby is expected to rest, have an idea and fall silent.
        if (baby.IsDancing) baby.DoAction(0);
        if (baby.IsCustomizing) baby.exitDressingRoom();
        player.Until(() => moves.State == BabyMoves.Idle, 7);
        player.Until(() => moves.State != BabyMoves.Idle, LongestPause, "an idea of its own");
        player.Until(() => moves.State == BabyMoves.Idle && !IsHeard(player), 7);
        Assert.Empty(log);
    }

    /// <summary>
    /// True if at least one of the last 800 samples differs from 0, so even the faintest tail of a
    /// sound counts as heard.
    /// </summary>
    static bool IsHeard(Player player)
    {
        var last = new float[800];
        player.Run.Sound.LastSamples(last);
        return last.AsSpan().ContainsAnyExcept(0);
    }
}
