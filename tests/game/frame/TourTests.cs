using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Game.Frame;
using Playhouse.Game.Hub;

namespace Playhouse.Tests.Game.Frame;

/// <summary>Goes into every game that the hub offers and out again.</summary>
public sealed class TourTests
{
    const int MostStepsBack = 5;

    public static TheoryData<string> Games =>
        [.. GameTable.All.Select(static g => g.Scene).Where(static s => Playhouse.Game.Scenes.All.Find(s) != null && HubPages.Number(s) == null)];

    [Theory]
    [MemberData(nameof(Games))]
    public void Key_and_buttons_lead_out_to_the_page_that_the_player_came_from(string game)
    {
        using var run = new Run(new() { Scenes = Playhouse.Game.Scenes.All });
        run.Scenes.Load("Page_Main");
        run.Play(0.5);
        ScreenLOader.Ensure().GoTo("Page_Dancing");
        run.Play(2);
        var gravity = run.Physics.Gravity;

        foreach (var stepBack in (Action<Run>[])[PressKey, TouchButton])
        {
            ZelvoraLoadLevel.Ensure().LoadLevelWithInterstitialNotInstant(game);
            run.Play(4);
            Assert.Null(HubPages.Current);
            for (var step = 0; step < MostStepsBack && HubPages.Current == null; step++)
            {
                stepBack(run);
                run.Play(3.5);
            }
            Assert.Equal(("Page_Dancing", 1f, gravity), (run.At(), run.Time.Scale, run.Physics.Gravity));
        }
        Assert.Empty(run.Log.Errors);
    }

    static void PressKey(Run run)
    {
        run.Input.PressKey(Key.Escape);
        run.Input.ReleaseKey(Key.Escape);
    }

    static void TouchButton(Run run)
    {
        var way = (run.Scenes.Find("Home") ?? run.Scenes.Find("Back"))?.Get<Button>();
        Assert.True(way != null && run.Interface.Reaches(way), $"\"{run.At()}\" shows no button \"Home\" or \"Back\".");
        way.Push();
    }
}
