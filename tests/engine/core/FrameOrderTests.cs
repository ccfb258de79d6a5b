/*
 * Pins down the order of callbacks and routines within a frame, and the frame in which a callback
 * falls. Components write into a list or count their starts, and each test opens a scene with
 * TestRun.Of, steps frames and compares. That opening wakes the active objects but starts none, so
 * the first update a test makes is the one that brings Start. Sixty updates make one second.
 */
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;

namespace Playhouse.Tests.Core;

public class FrameOrderTests
{
    readonly List<string> lines = [];

    sealed class WithRoutines(List<string> lines) : Diary(lines)
    {
        /// <summary>
        /// Each routine runs at once up to its first wait, so none notes anything during Start;
        /// from then on it notes once whenever its kind of wait is over.
        /// </summary>
        protected internal override void Start()
        {
            base.Start();
            Begin(Steps(Wait.Frame, "routine"));
            Begin(Steps(Wait.EndOfFrame, "end of frame"));
            Begin(Steps(Wait.PhysicsStep, "after step"));
        }

        IEnumerator<Wait> Steps(Wait wait, string note)
        {
            for (; ; )
            {
                yield return wait;
                Note(note);
            }
        }
    }

    [Fact]
    public void A_frame_runs_its_phases_in_order()
    {
        using var run = TestRun.Of(new SceneObject("Thing") { Components = { new WithRoutines(lines) } });
        Assert.Equal(["wake", "on"], lines);
        run.Updates(2);
        // Drops the lines from waking and starting, so that a settled frame is compared.
        lines.Clear();
        run.Update();
        Assert.Equal(["physics", "after step", "update", "routine", "animate", "late", "end of frame"], lines);
    }

    [Fact]
    public void All_wake_before_any_starts_and_order_decides_among_them()
    {
        using var run = TestRun.Of(
            new SceneObject("A") { Components = { new Diary(lines, "a ") } },
            new SceneObject("B") { Components = { new Diary(lines, "b ") { Order = -1 } } });
        run.Update();
        // The animate and late lines pass the filter, but they come after both starts, so taking
        // six cuts them off.
        Assert.Equal(["b wake", "b on", "a wake", "a on", "b start", "a start"], lines.Where(l => !l.Contains("update") && !l.Contains("physics")).Take(6));
    }

    [Fact]
    public void What_wakes_during_play_starts_in_the_next_frame_and_only_once()
    {
        var sleeper = new SceneObject("Sleeper") { Active = false, Components = { new Diary(lines) } };
        using var run = TestRun.Of(sleeper);
        run.Update();
        Assert.Empty(lines);
        sleeper.Active = true;
        Assert.Equal(["wake", "on"], lines);
        run.Update();
        Assert.Contains("start", lines);
        sleeper.Active = false;
        sleeper.Active = true;
        run.Updates(2);
        Assert.Single(lines, "start");
        Assert.Single(lines, "wake");
    }

    /// <summary>The rule that a tap game's score rests on: neighbours count themselves before the tap's short wait is over.</summary>
    sealed class Piece : Component
    {
        public List<Piece> Neighbours = [];
        /// <summary>
        /// An array of one element, so that pieces given the same array count in one place.
        /// </summary>
        public int[] Count = [0];
        public int Seen = -1;

        protected internal override void Start()
        {
            Count[0]++;
            foreach (var piece in Neighbours) piece.Enabled = true;
        }

        public void Tap()
        {
            Enabled = true;
            Begin(Score());
        }

        IEnumerator<Wait> Score()
        {
            Count[0]++;
            foreach (var piece in Neighbours) piece.Enabled = true;
            yield return Wait.Seconds(0.001f);
            Seen = Count[0];
        }
    }

    [Fact]
    public void Checks_switched_on_by_a_tap_start_before_a_short_wait_is_over()
    {
        int[] count = [0];
        var far = new Piece { Enabled = false, Count = count };
        var near = new Piece { Enabled = false, Count = count, Neighbours = [far] };
        var tapped = new Piece { Enabled = false, Count = count, Neighbours = [near] };
        using var run = TestRun.Of(
            new SceneObject("1") { Components = { far } },
            new SceneObject("2") { Components = { near } },
            new SceneObject("3") { Components = { tapped } });
        run.Update();
        // Near is disabled, yet its routine runs because its object is active. The tap comes in
        // the next frame's routine phase, after that frame's starts: Score makes the count 1 and
        // enables near. One frame later tapped and near start, which makes 3, and then Score reads
        // it. Far, enabled by near's start, follows in the frame after that and makes 4.
        near.Begin(TapIn(tapped));
        run.Update();
        Assert.Equal(-1, tapped.Seen);
        run.Update();
        Assert.Equal(3, tapped.Seen);
        run.Update();
        Assert.Equal(4, count[0]);
    }

    static IEnumerator<Wait> TapIn(Piece piece)
    {
        yield return Wait.Frame;
        piece.Tap();
    }

    [Fact]
    public void Physics_steps_every_50th_of_a_second_and_stands_still_with_time()
    {
        using var run = TestRun.Of(new SceneObject("Thing") { Components = { new Diary(lines) } });
        run.Update();
        lines.Clear();
        run.Updates(60);
        // Sixty updates are one second and hold 50 steps, so some frames have no physics step.
        Assert.Equal(50, lines.Count(l => l == "physics"));
        run.Time.Scale = 0;
        lines.Clear();
        run.Updates(60);
        Assert.DoesNotContain("physics", lines);
        Assert.Equal(60, lines.Count(l => l == "update"));
    }

    [Fact]
    public void An_error_in_one_component_is_logged_with_its_place_and_the_frame_goes_on()
    {
        using var run = TestRun.Of(
            new SceneObject("Bad") { Components = { new Thrower() } },
            new SceneObject("Good") { Components = { new Diary(lines) } });
        run.Updates(2);
        Assert.Contains("update", lines);
        // Two frames run, yet the log must hold a single error.
        var error = Assert.Single(run.Log.Errors);
        Assert.Contains("\"Bad\" in scene \"Test\"", error);
    }

    sealed class Thrower : Component
    {
        protected internal override void Update() => throw new InvalidOperationException("oops");
    }
}
