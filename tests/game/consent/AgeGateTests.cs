using Playhouse.Engine.Graphics;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Consent;
using Playhouse.Game.Frame;
using Playhouse.Stage.Play;
using Playhouse.Stage.Server;
using static Playhouse.Tests.Consent.Parent;

namespace Playhouse.Tests.Consent;

public sealed class AgeGateTests
{
    /// <summary>
    /// Names of scene objects for Shows: the page with the list of years, and the consent dialog
    /// that follows it from sixteen on.
    /// </summary>
    const string Years = "Zelvora Age Verification", Dialog = "Zelvora GDPR";

    [Fact]
    public void Sixteen_is_asked_for_consent_and_fifteen_goes_straight_on_and_has_nothing_to_withdraw()
    {
        using var server = new StandInServer();
        using var player = new Player("PrePostAd", new() { Server = server, Width = 1280, Height = 800 });
        player.Seconds(1);
        var list = player.The<AgeModule>();
        Assert.Equal((BornAgo(0), 1901, 1280), (list.cells[0].year, list.cells[^1].year, player.Run.Screen.Width));
        // The scroll position is checked as a share of the whole way. With 125 years in the list
        // it is 100 / 125 = 0.8, so the list opens a fifth of the way down.
        Assert.Equal(100f / (BornAgo(0) - 1900), 1 - list.List.Offset / list.List.Most, 3);
        Assert.False(player.Shows("Play"));

        player.PickYear(BornAgo(16));
        player.TapOn("Play");
        player.TapOn("Confirm"); // not ticked
        // Confirm without Accept must do nothing, so the dialog is still open and the list has not
        // come back.
        Assert.Equal((true, false), (player.Shows(Dialog), player.Shows(Years)));
        Assert.NotNull(player.Run.Sound.Music.Clip);
        player.Key(Key.Escape);
        // Going back from the dialog keeps the pick alone. Birth year and decision still read 0,
        // so the gate does not count as passed.
        Assert.Equal((BornAgo(16), 0, 0), (player.Stored(AgeKeys.Pick), player.Stored(AgeKeys.BirthYear), player.Stored(AgeKeys.Decision)));
        Assert.Equal([BornAgo(16)], Highlighted(list));

        player.PickYear(BornAgo(15));
        // Highlighted returns every lit year, so this also proves that the earlier pick of sixteen
        // has gone dark.
        Assert.Equal([BornAgo(15)], Highlighted(list));
        player.TapOn("Play");
        player.GoToGames();
        Assert.Equal((BornAgo(15), 2), (player.Stored(AgeKeys.BirthYear), player.Stored(AgeKeys.Decision)));
        // Single also shows that the attempt with sixteen, broken off in the dialog, sent nothing.
        var log = Assert.Single(server.To("age_gate.pl"));
        Assert.Equal(("y", $"{BornAgo(15)}", null, "playhouse"), (log.Form.Keys[0], log["y"], log["own_apps"], log["app_name"]));

        player.TapOn("Settings icon");
        Assert.Equal((true, false), (player.Shows("Privacy entry"), player.Shows("Withdraw entry")));
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_baby_keeps_its_head_when_the_mouse_moves_before_its_page_was_first_drawn()
    {
        using var player = new Player("PrePostAd");
        // No time has passed for the player yet, so the pointer moves before the first frame.
        player.Move(0.3f, 0.3f);
        player.Seconds(0.5);
        // A rotation computed from a page without a size could hold NaN or infinity, and W is
        // enough to reveal it.
        Assert.All(player.Object("Greeter's baby").Get<Model>().Pose.Rotations, static turn => Assert.True(float.IsFinite(turn.W)));
    }

    /// <summary>
    /// Two keys suffice where no consent is asked, which leaves decision 2. The longer row has to
    /// get through the dialog as well and ends with 1.
    /// </summary>
    [Theory]
    [InlineData(2, Key.Home, Key.Return)]
    [InlineData(1, Key.Down, Key.Right, Key.Return, Key.Space, Key.Return)]
    public void Keys_alone_pass_the_gate(int decision, params Key[] keys)
    {
        using var player = new Player("PrePostAd");
        foreach (var key in keys)
        {
            player.Seconds(0.6);
            player.Key(key);
        }
        player.Reach("Page_Main");
        // The pick in the preferences and the year the running game reads from GlobalVariables
        // must agree.
        Assert.Equal((decision, player.Stored(AgeKeys.Pick)), (player.Stored(AgeKeys.Decision), GlobalVariables.Find()!.ageVerifYear));
    }

    [Fact]
    public void A_gate_that_was_left_before_the_consent_starts_over_and_its_back_key_ends_the_game()
    {
        // A pick without a decision is what a player leaves behind who quits between the list and
        // the consent.
        using var player = new Player("PrePostAd", new() { Preferences = { [AgeKeys.Pick] = "1990" } });
        player.Seconds(1);
        Assert.Equal((true, false, false), (player.Shows(Years), player.Shows("Play"), player.Shows("Privacy policy")));
        Assert.Empty(Highlighted(player.The<AgeModule>()));
        // The list is the first page, so there is nothing to go back to and Escape asks to quit.
        player.Key(Key.Escape);
        Assert.True(player.Run.QuitRequested);
    }

    /// <summary>
    /// 1900 lies just below the oldest year of the list, 1901, and stands for a player who is not
    /// asked for a year. 1980 is an ordinary year.
    /// </summary>
    [Theory]
    [InlineData(1900)]
    [InlineData(1980)]
    public void A_consent_without_a_pick_goes_on_only_where_no_year_is_asked_for(int storedYear)
    {
        using var player = new Player("PrePostAd");
        player.Seconds(1);
        player.Run.Prefs.SetInt(AgeKeys.BirthYear, storedYear);
        // Opens the dialog directly, so that Accept and Confirm come without any pick in the list.
        player.Object("PreAd").Send("ageVerif");
        player.TapOn("Accept");
        player.TapOn("Confirm");
        Assert.Equal(storedYear != 1900, player.Shows(Years));
        // With 1980 the list has come back after Confirm, and the whole gate has to be passed once
        // more with a pick.
        if (storedYear != 1900) player.Consent(storedYear);
        player.Reach("Page_Main");
        Assert.Equal((storedYear, 1), (player.Stored(AgeKeys.BirthYear), player.Stored(AgeKeys.Decision)));
    }

    [Fact]
    public void Withdrawing_leads_to_the_gate_and_into_a_working_hub_three_times_in_a_row()
    {
        using var server = new StandInServer();
        using var player = new Player("PrePostAd", new() { Server = server });
        for (var round = 0; round < 3; round++)
        {
            // The years run 1990, 1989, 1988, so a year left over from the round before would fail
            // the check below.
            player.Consent(1990 - round);
            player.GoToGames();
            Assert.Equal(1990 - round, GlobalVariables.Find()!.ageVerifYear);
            foreach (var button in (string[])["Settings icon", "Withdraw entry", "Withdraw"]) player.TapOn(button);
            player.Seconds(1);
            Assert.True(player.Shows(Years));
            // The keys must be gone altogether. Stored could not tell a missing key from a stored
            // 0.
            Assert.DoesNotContain((string[])[AgeKeys.Pick, AgeKeys.Decision, AgeKeys.BirthYear], player.Run.Prefs.Has);
        }
        Assert.Equal(3, server.To("age_gate.pl").Length);
        Assert.Empty(player.Run.Log.Errors);
    }

    [Fact]
    public void The_settings_take_the_screen_step_back_by_the_back_key_and_give_everything_back()
    {
        using var server = new StandInServer();
        using var player = new Player("PrePostAd", new() { Server = server });
        player.Consent(1990);
        player.GoToGames();
        // Kept to prove at the end that closing the settings gives the camera back the same
        // layers.
        var layers = Camera.GetMain().Layers;
        player.TapOn("Settings icon");
        Assert.Equal((false, false), (player.Shows("Quit Menu"), player.Shows("Social Networks")));
        // The width is 1.78, 0.75 and 0.56 times the height. One update after each change a single
        // layout may be left, since Single fails on two as well as on none.
        foreach (var (width, height, layout) in (List<(int, int, string)>)[(1920, 1080, "Landscape"), (1536, 2048, "Cube"), (1080, 1920, "Portrait")])
        {
            player.Run.Screen.Resize(width, height);
            player.Update();
            Assert.Equal(layout, Assert.Single(player.Run.Scenes.All<PageLayout>()).Object.Name);
        }

        player.TapOn("Withdraw entry");
        // Each Escape goes back one step: first from the withdraw page to the settings menu, then
        // out of the settings. The second must not open the quit menu as well.
        player.Key(Key.Escape);
        Assert.True(player.Shows("Settings menu"));
        player.Key(Key.Escape);
        Assert.Equal((false, true, layers), (player.The<quitMenu>().quitActive, player.Shows("Social Networks"), Camera.GetMain().Layers));

        foreach (var button in (string[])["Settings icon", "Privacy entry", "Read"]) player.TapOn(button);
        Assert.Equal(["/pages/privacy"], player.Opened());
        Assert.False(player.Shows("Settings page"));
    }

    [Theory]
    [InlineData("ch.zelv.playhouse", "/pages/privacy", "Zelvora GmbH")]
    [InlineData("com.glimmer.playhouse", "/pages/partner-privacy", "Glimmer Games AG")]
    [InlineData("org.other.playhouse", "/pages/partner-privacy", "Zelvora GmbH")]
    [InlineData("org.other.playhouse", "/pages/partner-privacy", "Sunny Games", "Sunny Games")]
    public void The_identifier_and_the_settings_decide_on_company_and_privacy_page(string id, string page, string company, string ownName = "")
    {
        using var server = new StandInServer();
        using var player = new Player("PrePostAd", new() { Server = server });
        // Set after the player is built and before TapOn lets time pass, so the first page shown
        // already uses it.
        Publisher.Current = Publisher.Current with { AppId = id, Company = ownName };
        player.TapOn("Privacy policy");
        // Only the company of the second row begins with G, so only there the partner is shown.
        Assert.Equal(company.StartsWith('G'), player.Shows("Partner"));
        player.PickYear(2000);
        player.TapOn("Play");
        player.TapOn("Policy board");
        // The link beside the list and the policy board in the dialog must lead to the same page.
        Assert.Equal([page, page], player.Opened());
        Assert.Contains(company + "'s disclosure", player.Says("bubbleText"));
    }

    /// <summary>
    /// A cell counts as lit when the red of its label is exactly 1. The years come in the order of
    /// the cells, and the array is empty when nothing is picked.
    /// </summary>
    static int[] Highlighted(AgeModule list) =>
        [.. list.cells.Where(static cell => cell.Object.GetBelow<Label>(true).Tint.R == 1).Select(static cell => cell.year)];
}
