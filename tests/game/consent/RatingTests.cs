/*
 * Checks the two prompts that ask for a rating: RateItAutomatic, which opens by itself or when the
 * player quits, and the star panel. Open enters a page without the gate and stores the start time
 * that decides whether a prompt is due. Relaunch begins a new session in the same player, with the
 * stored answers kept. The path through the automatic prompt is read from Reports, the waiting
 * times from checks just before and just after the moment.
 */
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Sound;
using Playhouse.Game.Ads;
using Playhouse.Game.Consent;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;
using Playhouse.Stage;
using Playhouse.Stage.Play;
using Playhouse.Stage.Server;

namespace Playhouse.Tests.Consent;

public sealed class RatingTests : IDisposable
{
    const string StorePage = "/store/apps/details?id=com.zelv.playhouse";

    /// <summary>
    /// xUnit builds a new instance for each test, so reports of different tests do not mix. Players
    /// within one test share it.
    /// </summary>
    readonly StandInServer server = new();

    /// <summary>
    /// The third word of a line is the button, so "ratingAutomatic_v2 button yes" gives "yes". The
    /// order is that of arrival.
    /// </summary>
    string[] Reports => [.. server.Analytics.Where(static line => line.StartsWith("ratingAutomatic_v2 button ")).Select(static line => line.Split(' ')[2])];

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData("Cancel", "ratecancel")]
    [InlineData("Send", "ratequit")]
    public void Quitting_asks_first_and_leaves_two_seconds_after_the_feedback(string button, string report)
    {
        using var player = Open("Page_Games");
        player.ChooseQuit();
        // Escape must not close the prompt, as the tap on No still has to find its button.
        player.Key(Key.Escape);
        player.TapOn("No");
        Assert.Equal((0, false, false), (player.Stored(RatingKeys.Tries), player.The<quitMenu>().quitActive, player.Shows("Social Networks")));
        // The text holds & and =, which would break a form that is not encoded, and letters of
        // several scripts. Return adds a line break.
        player.Run.Input.Type("Привет & 你好=1");
        player.Update();
        player.Key(Key.Return);
        player.Run.Input.Type("مرحبا🙂");
        player.Update();
        // The last sign takes two chars, and one Backspace has to remove both. Half of it would
        // spoil the feedback.
        player.Key(Key.Backspace);
        player.TapOn(button);
        // 1.8 seconds are too early and 2.1 are enough, which pins the wait to about two seconds.
        player.Seconds(1.8);
        Assert.Equal((false, false, true), (player.Run.Scenes.IsLoading, player.Run.Input.TakesText, player.Shows("Social Networks")));
        player.Seconds(0.3);
        Assert.True(player.Run.Scenes.IsLoading);
        player.UntilScene("PrePostAd");
        Assert.Equal(["quit_rate_start", report], Reports);
        var sent = server.To("rating.pl").Select(static post => (post["feedback"], post["stars"], post["ratetries"]));
        // Cancel sends nothing. Send posts once, with 0 stars because none were given, and as the
        // first try.
        Assert.Equal(button == "Send" ? [("Привет & 你好=1\nمرحبا", "0", "1")] : [], sent);
    }

    [Fact]
    public void A_yes_leads_to_the_store_is_asked_again_and_after_already_done_never_more()
    {
        using var player = Open("Page_Games");
        player.ChooseQuit();
        player.TapOn("Yes");
        player.TapOn("Rate");
        player.Seconds(3);
        // After Rate the game stays on its page and does not go on quitting.
        Assert.Equal(("Page_Games", StorePage), (player.Scene, Assert.Single(player.Opened())));

        foreach (var button in (string[])["Rate", "Close", "Already done"])
        {
            Relaunch(player);
            player.ChooseQuit();
            player.TapOn(button);
            // Rate leads to the store and keeps the game open, while the other two answers quit at
            // once, without the wait that follows a feedback.
            Assert.Equal(button != "Rate", player.Run.Scenes.IsLoading);
            var putOff = long.Parse(player.Run.Prefs.GetText(RatingKeys.StartTime)) > DateTime.Now.AddHours(21).Ticks;
            // The next time may lie more than 21 hours ahead only where more than 3 tries are
            // stored.
            Assert.Equal(player.Stored(RatingKeys.Tries) > 3, putOff);
            player.Seconds(2);
        }
        Relaunch(player);
        player.ChooseQuit();
        // The scene is loading although no button was tapped, so this time the prompt did not
        // open. The four tries are those of the four quits before.
        Assert.Equal((10, 4, true), (player.Stored(RatingKeys.Stars), player.Stored(RatingKeys.Tries), player.Run.Scenes.IsLoading));
        Assert.Equal(["yes", "rate", "rate_ask_again_screen", "exit_ask_again_screen", "alreadydone"], Reports.Where(static line => line != "quit_rate_start"));
    }

    [Fact]
    public void Without_a_store_there_is_still_somebody_to_hear_a_complaint_and_a_yes_is_enough()
    {
        // Starts in a blank scene, so that the empty store page is in place before the game page
        // loads.
        using var player = new Player(Workbench.Blank, new() { Server = server, Age = 30 });
        Servers.Current = Servers.Current with { StorePage = "" };
        player.Run.Scenes.Load("Page_Games");
        player.Reach("Page_Games");
        player.ChooseQuit();
        player.TapOn("No");
        player.TapOn("Send");
        player.Seconds(1);
        Assert.Single(server.To("rating.pl"));

        Relaunch(player);
        player.ChooseQuit();
        player.TapOn("Yes");
        // With no store to go to, Yes alone stores 10 and quits, without the step with Rate.
        Assert.Equal((10, true), (player.Stored(RatingKeys.Stars), player.Run.Scenes.IsLoading));
    }

    /// <summary>
    /// An empty or unreadable start time counts as not yet due and is replaced by a new one. "0" is
    /// long past, so the prompt is due.
    /// </summary>
    [Theory]
    [InlineData("", false)]
    [InlineData("no time", false)]
    [InlineData("0", true)]
    public void It_opens_by_itself_only_after_its_time_and_two_minutes_of_play(string startTime, bool opens)
    {
        using var player = Open("Page_Main", startTime);
        player.The<RateItAutomatic>().waitAfterStartSeconds = 12;
        // One second less than the wait set above, so not even a due prompt may have opened.
        player.Seconds(11);
        Assert.Empty(Reports);
        if (opens)
        {
            player.Until(() => player.Shows("Start screen"), atMost: 100);
            player.TapOn("Close");
        }
        // For the rows that are not due this makes 32 seconds, well beyond the 12. For the due one
        // it shows that the prompt does not open again.
        player.Seconds(21);
        Assert.Equal(opens ? ["standard_rate_start", "exit_start_screen"] : [], Reports);
        // Parsing also proves that the unreadable text was replaced by a number. Only the rows
        // that did not open have been put off by more than nine minutes.
        Assert.Equal(("Page_Main", !opens), (player.Scene, long.Parse(player.Run.Prefs.GetText(RatingKeys.StartTime)) > DateTime.Now.AddMinutes(9).Ticks));
    }

    [Fact]
    public void Opened_twice_it_still_gives_back_what_it_hid()
    {
        using var player = Open("Page_Games", "0");
        var prompt = player.The<RateItAutomatic>();
        // Begins the delayed start by hand. The call after the wait then opens the prompt a second
        // time.
        prompt.Begin(prompt.instantStart());
        player.Seconds(3.1);
        prompt.activateRating();
        player.TapOn("Close");
        Assert.Equal(["standard_rate_start", "exit_start_screen"], Reports);
        // If the second opening noted the icon as hidden already, closing would leave it hidden.
        Assert.True(player.Shows("Social Networks"));
    }

    [Fact]
    public void Banner_and_spots_make_way_for_both_prompts_and_come_back()
    {
        using var player = new Player("PrePostAd", new() { Server = server });
        player.Consent(1990);
        player.Reach("Page_Main");
        var prompt = player.The<RateItAutomatic>();
        prompt.test = true;
        foreach (var open in (Action[])[prompt.activateRating, player.The<RateItNow>().activateRating])
        {
            // In the second round this also proves that closing the first prompt brought
            // everything back.
            player.Until(() => Advertised() == (true, true, true), atMost: 5, "every advertisement");
            open();
            player.Seconds(0.2);
            Assert.Equal((false, false, false), Advertised());
            player.TapOn("Close");
        }
        // Does the same for the second prompt, which no further round would check.
        player.Until(() => Advertised() == (true, true, true), atMost: 5, "every advertisement");

        (bool, bool, bool) Advertised() => (player.The<ZelvoraBanner>().showBanner, player.Shows("App Spot Android"), player.Shows("Shop Spot Android"));
    }

    [Fact]
    public void Behind_a_page_the_baby_neither_dances_nor_listens_and_afterwards_it_does_again()
    {
        using var player = Open("Page_Main", "0");
        var baby = player.The<RudozevBehaviours>();
        player.TapOn("music");
        // The baby has to be dancing first, or the check below would prove nothing about stopping
        // it.
        player.Until(() => baby.IsDancing);
        player.TapOn("Rate us icon");
        player.Seconds(20);
        Assert.Equal((false, false), (baby.IsDancing, player.Run.Microphone.IsListening));
        // AllAny is used so that sources on hidden objects are looked at too.
        Assert.DoesNotContain(player.Run.Scenes.AllAny<AudioSource>(), static source => source.IsPlaying);

        player.TapOn("Close");
        player.Until(() => player.Run.Microphone.IsListening, atMost: 1);
        Assert.Null(player.Run.Sound.Music.Clip);
        player.TapOn("music");
        player.Until(() => baby.IsDancing);
    }

    [Fact]
    public void The_star_panel_comes_behind_its_button_when_due_and_offers_the_store_for_five_stars()
    {
        // With an empty start time the panel is not due. This player is disposed before the next
        // one opens.
        using (var early = Open("Page_Main")) Assert.False(early.Shows("Rate us"));
        using var player = Open("Page_Main", "0");
        player.TapOn("Rate us icon");
        // Going from five down to three and up again shows that stars are also dimmed and that
        // Rate and OK change places both ways.
        foreach (var stars in (int[])[5, 3, 5])
        {
            player.TapOn($"Star {stars}");
            Assert.Equal((stars, stars == 5, stars < 5), (player.Stored(RatingKeys.Stars), player.Shows("Rate"), player.Shows("OK")));
            // A star counts as lit when its tint is fully opaque.
            Assert.Equal(stars, player.The<ZVStars>().starImages.Count(static star => star.Get<Image>().Tint.A == 1));
            Assert.True(player.Shows($"text{stars}"));
        }
        player.TapOn("Rate");
        player.Seconds(2);
        Assert.Equal((StorePage, false, false), (Assert.Single(player.Opened()), player.Shows("Rate us"), player.Run.QuitRequested));
    }

    [Fact]
    public void The_star_panel_opens_once_in_the_quit_scene_and_ends_the_game_a_second_after_its_answer()
    {
        using var player = new Player("PrePostAd", new() { Server = server });
        player.Consent(1990);
        player.Reach("Page_Main");
        Way.To("PrePostAd", withBreak: true);
        player.Reach("PrePostAd");
        player.Seconds(3);
        // With the game standing still, the second before the end must be counted in real time.
        player.Run.Time.Scale = 0;
        player.TapOn("Star 2");
        player.TapOn("OK");
        // The end has to come between 0.8 and 1.1 seconds after the answer.
        player.Seconds(0.8);
        Assert.False(player.Run.QuitRequested);
        player.Seconds(0.3);
        Assert.True(player.Run.QuitRequested);

        player.Run.Scenes.Load("PrePostAd");
        player.Seconds(0.5);
        // On the second visit the panel stays away and the page PreAd is shown instead.
        Assert.Equal((false, true), (player.Shows("Rate It Now"), player.Shows("PreAd")));
    }

    Player Open(string page, string startTime = "")
    {
        var player = new Player(page, new() { Server = server, Age = 30 });
        // The page is entered without the gate, so the shared GlobalVariables are put in by hand.
        // Keep lets them outlive the scene changes of a test.
        player.Run.Scenes.Place(new(GlobalVariables.ObjectName) { Components = { new GlobalVariables() } });
        player.Object(GlobalVariables.ObjectName).Keep();
        // Stored before the first frames run, because the prompt must find it when it starts.
        player.Run.Prefs.SetText(RatingKeys.StartTime, startTime);
        player.Seconds(0.5);
        return player;
    }

    static void Relaunch(Player player)
    {
        // Lifts the lock that holds for one session, while stars, tries and start time stay as a
        // restart would find them.
        player.Run.Prefs.SetInt(RatingKeys.NoMoreThisSession, 0);
        player.Run.Scenes.Load("Page_Games");
        // Reach only compares the scene's name, and the old scene may bear the same one. The
        // update lets the load begin first.
        player.Update();
        player.Reach("Page_Games");
    }
}
