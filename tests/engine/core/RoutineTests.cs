/*
 * Checks how routines, named timers and held time behave over frames. Steps writes one line when
 * it begins and another when its waits are over, Worker counts timer calls, and the tests step
 * frames of a 60th of a second and look at both. Routines and timers differ in what ends them:
 * switching the object off ends a routine, while a timer goes on.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Core;

public class RoutineTests
{
    readonly List<string> lines = [];

    sealed class Worker : Component
    {
        public int Ticks;
        public void Tick() => Ticks++;
    }

    IEnumerator<Wait> Steps(string name, params Wait[] waits)
    {
        lines.Add(name + " begins");
        foreach (var wait in waits) yield return wait;
        lines.Add(name + " ends");
    }

    [Fact]
    public void A_routine_runs_at_once_to_its_first_wait_and_outer_goes_on_with_the_end_of_inner()
    {
        var worker = new Worker();
        using var run = TestRun.Of(new SceneObject("Worker") { Components = { worker } });
        var inner = worker.Begin(Steps("inner", Wait.Seconds(0.05f)));
        worker.Begin(Steps("outer", inner));
        Assert.Equal(["inner begins", "outer begins"], lines);
        // 0.05 seconds are three frames, so two are not enough. In the third inner ends, and
        // outer, which waits for the routine itself, follows in the same frame.
        run.Updates(2);
        Assert.Equal(2, lines.Count);
        run.Update();
        Assert.Equal(["inner ends", "outer ends"], lines[2..]);
    }

    [Fact]
    public void Waiting_for_a_scene_that_does_not_exist_is_soon_over()
    {
        var worker = new Worker();
        using var run = TestRun.Of(new SceneObject("Worker") { Components = { worker } });
        // A load that fails counts as over, so a routine waiting for it does not hang.
        worker.Begin(Steps("visit", run.Scenes.Load("Nowhere")!));
        run.Update();
        Assert.Contains("visit ends", lines);
    }

    [Fact]
    public void A_routine_ends_with_its_object_but_not_with_its_component()
    {
        var worker = new Worker();
        var thing = new SceneObject("Worker") { Components = { worker } };
        using var run = TestRun.Of(thing);
        worker.Begin(Steps("kept", Wait.Frame));
        worker.Enabled = false;
        run.Update();
        Assert.Contains("kept ends", lines);
        worker.Begin(Steps("lost", Wait.Frame));
        // Switching off and on again between two frames is enough to lose the routine.
        thing.Active = false;
        thing.Active = true;
        run.Updates(3);
        Assert.DoesNotContain("lost ends", lines);
    }

    [Fact]
    public void After_a_suspended_laptop_the_game_goes_on_where_it_was()
    {
        var worker = new Worker();
        using var run = TestRun.Of(new SceneObject("Worker") { Components = { worker } });
        worker.SetTimer("Tick", 0.1f, 0.1f);
        worker.Begin(Steps("real", Wait.RealSeconds(5), Wait.RealSeconds(5)));
        worker.Begin(Steps("game", Wait.Seconds(1)));
        run.Time.SkipReal(3600);
        run.Updates(10);
        // Ten frames are about 0.17 seconds: the timer has ticked once and the two opening lines
        // are all there is. The skipped hour counts neither for the timer nor for either wait, not
        // even the real one.
        Assert.Equal((1, 2), (worker.Ticks, lines.Count));
    }

    [Fact]
    public void Real_waits_go_on_while_time_stands_still()
    {
        var worker = new Worker();
        using var run = TestRun.Of(new SceneObject("Worker") { Components = { worker } });
        run.Time.Scale = 0;
        worker.Begin(Steps("game", Wait.Seconds(0.01f)));
        worker.Begin(Steps("real", Wait.RealSeconds(0.1f)));
        run.Updates(10);
        Assert.Contains("real ends", lines);
        Assert.DoesNotContain("game ends", lines);
    }

    [Fact]
    public void Game_time_stands_while_somebody_holds_it_and_a_hold_goes_with_its_object()
    {
        var (page, tip, lost) = (new HoldsTime(), new Worker(), new Worker());
        using var run = TestRun.Of(
            new SceneObject("Page") { Components = { page } },
            new SceneObject("Tip") { Components = { tip } },
            new SceneObject("Lost") { Active = false, Components = { lost } });
        run.Time.Scale = 0.5f;
        run.Time.Hold(tip);
        run.Time.Hold(tip);
        run.Time.Hold(lost);
        Assert.Equal((true, 0, 0.5f), (run.Time.Stands, run.Time.Pace, run.Time.Scale));
        // One release undoes both holds of tip. Page still holds time, while the hold on lost
        // never counted because its object was inactive.
        run.Time.Release(tip);
        Assert.True(run.Time.Stands);
        page.Object.Active = false;
        lost.Object.Active = true; // nor does it hold time now
        Assert.Equal(0.5f, run.Time.Pace);

        tip.SetTimer("Tick", 0.1f, 0.1f);
        page.Object.Active = true;
        run.Updates(60);
        Assert.Equal(0, tip.Ticks);
        page.Object.RemoveNow();
        run.Time.Hold(tip);
        tip.Object.Active = false;
        tip.Object.Active = true; // that it was held once does not come back
        run.Updates(66);
        // 66 frames are 1.1 seconds, at half pace 0.55 seconds of game time, which makes five
        // ticks.
        Assert.Equal(5, tip.Ticks);

        run.Time.Scale = 0;
        run.Time.Hold(tip);
        run.Scenes.Load("Other");
        run.Update();
        // The load removes tip together with its hold and also sets the scale back to 1.
        Assert.Equal(1, run.Time.Pace);
    }

    [Fact]
    public void Named_timers_catch_up_and_reach_a_switched_off_object()
    {
        var worker = new Worker();
        var thing = new SceneObject("Worker") { Components = { worker } };
        using var run = TestRun.Of(thing);
        worker.SetTimer("Tick", 0.005f, 0.005f);
        thing.Active = false;
        run.Updates(6);
        // One tick per 0.005 seconds makes 20 in the 0.1 seconds of six frames, so several fall
        // into one frame.
        Assert.Equal(20, worker.Ticks);
        worker.StopTimer();
        run.Updates(6);
        Assert.Equal(20, worker.Ticks);
    }
}
