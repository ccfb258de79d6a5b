/*
 * Tests the way from a game back to the hub: where the back key leads, and what a visit leaves
 * behind. ZelvoraLoadLevel.LoadLevel begins a visit and keeps the old gravity, scene and
 * orientation in the preferences; ZelvoraController ends it by exit or the back key and puts
 * gravity back. A scene loaded directly through run.Scenes stays within the same visit.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Scenes;
using Playhouse.Game.Frame;

namespace Playhouse.Tests.Frame;

public sealed class WayBackTests
{
    static void PressBack(Run run, double after = 4)
    {
        run.Input.PressKey(Key.Escape);
        run.Input.ReleaseKey(Key.Escape);
        run.Play(after);
    }

    /// <summary>
    /// From a game the stored page decides: 2 leads to Page_Dancing, no value counts as 0, and 4,
    /// -1 or 99 fall back to Page_Main, stored as 1. Page_Dancing and Page_SBoard lead to
    /// Page_Main, and that to Page_Games. Page_Games itself goes to Page_Main for -1 but stays
    /// where it is for 3.
    /// </summary>
    [Theory]
    [InlineData("Pairs", 0, "Page_Games", 0)]
    [InlineData("Pairs", null, "Page_Games", 0)]
    [InlineData("Pairs", 2, "Page_Dancing", 2)]
    [InlineData("Pairs", 3, "Page_SoundBoard", 3)]
    [InlineData("Pairs", 4, "Page_Main", 1)]
    [InlineData("Pairs", -1, "Page_Main", 1)]
    [InlineData("Pairs", 99, "Page_Main", 1)]
    [InlineData("Page_Dancing", 3, "Page_Main", 1)]
    [InlineData("Page_SBoard", 0, "Page_Main", 1)]
    [InlineData("Page_Main", 2, "Page_Games", 0)]
    [InlineData("Page_Games", -1, "Page_Main", 1)]
    [InlineData("Page_Games", 3, "Page_Games", 3)]
    public void The_back_key_leads_one_level_up(string from, int? stored, string to, int storedThen)
    {
        using var run = House.Open(from);
        if (stored is { } page) run.Prefs.SetInt(HubPages.LastPage, page);
        PressBack(run);
        Assert.Equal((to, storedThen), (run.At(), run.Prefs.GetInt(HubPages.LastPage)));
        Assert.Empty(run.Log.Errors);
    }

    [Fact]
    public void A_visit_keeps_its_points_and_gives_gravity_back()
    {
        using var run = House.Open("Pairs");
        run.Physics.Gravity = new(0, -20, 0);
        ZelvoraController.addPoints(7);
        ZelvoraController.addPoints(5);
        run.Scenes.Load("2048"); // another scene of the same visit
        run.Play(0.1);
        Assert.Equal(12, Points.Value);

        run.Scenes.Load("Pairs");
        run.Play(0.1);
        // LoadLevel opens a new visit, so the points fall from 12 to 0 and gravity becomes plain,
        // while the old -20 is kept for the way out.
        ZelvoraLoadLevel.Ensure().LoadLevel("2048");
        run.Play(1);
        Assert.Equal((0, new Vector3(0, -9.81f, 0)), (Points.Value, run.Physics.Gravity));
        Assert.Equal(("Pairs", "portrait"), (run.Prefs.GetText("zvgp_originalLevel"), run.Prefs.GetText("zvgp_originalOrientation")));

        // The way out must work with game time at a standstill, and set the pace back to 1.
        run.Time.Scale = 0;
        PressBack(run);
        Assert.Equal(("Page_Games", new Vector3(0, -20, 0), 1f), (run.At(), run.Physics.Gravity, run.Time.Pace));
    }

    [Fact]
    public void The_hub_hands_over_plain_gravity_and_a_damaged_one_is_not_taken_back()
    {
        using var player = new Stage.Play.Player("Page_Games");
        var run = player.Run;
        run.Physics.Gravity = new(0, -20, 0);
        ZelvoraLoadLevel.Ensure().LoadLevel("2048");
        player.UntilScene("2048");
        Assert.Equal(new(0, -9.81f, 0), run.Physics.Gravity);

        // A stored value beyond reason is refused, and the plain -9.81 stays instead of the -20
        // from before the visit.
        run.Prefs.SetFloat("zvgp_physicsgravityy", float.MaxValue);
        player.The<ZelvoraController>().exit();
        player.UntilScene("Page_Games");
        Assert.Equal(new(0, -9.81f, 0), run.Physics.Gravity);
        Assert.Empty(run.Log.Errors);
    }

    [Fact]
    public void Leaving_twice_leaves_once_and_a_failed_way_out_can_be_tried_again()
    {
        var player = new AdPlayer();
        using var run = House.Open("Pairs", AdPlayer.Make(player));
        var controller = run.Scenes.Get<ZelvoraController>();
        PressBack(run, 0.2);
        controller.exit();
        PressBack(run, 0.2);
        // The open request blocks exit and a second key press alike; another one is made only
        // after Answer.
        Assert.Equal(["instant"], player.Requests);
        player.AnswersAtOnce = true;
        player.Answer();
        controller.exit();
        run.Play(4);
        Assert.Equal("Page_Games", run.At());
        Assert.Equal(["instant", "ordinary"], player.Requests);
    }

    [Fact]
    public void The_rating_prompt_keeps_the_back_key()
    {
        using var run = House.Open("Pairs", new SceneObject("Rate It Automatic") { Children = { new("Panel") } });
        PressBack(run);
        Assert.Equal("Pairs", run.At());
        run.Scenes.Get("Panel").Active = false;
        PressBack(run);
        Assert.Equal("Page_Games", run.At());
    }
}
