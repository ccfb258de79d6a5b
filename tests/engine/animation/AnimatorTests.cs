/*
 * Checks Animator and ClipPlayer by the position, state and events they give a figure. The
 * animator tests share one StateMachine, which holds the rules, while xUnit builds a new figure,
 * animator and ear for each test. Time passes in updates of a sixtieth of a second, so the update
 * counts follow from clip lengths, fades and exit times and must change with them.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Animation;

public class AnimatorTests
{
    /// <summary>
    /// Clip events name these methods as text, so a rename must be made in the clips as well.
    /// </summary>
    sealed class Ear : Component
    {
        public readonly List<string> Heard = [];

        void Step(int foot) => Heard.Add("step " + foot);
        void Landed() => Heard.Add("landed");
    }

    /// <summary>
    /// Holds Y at 1 while the figure rests at 3, so Y shows how far Up is blended in: 2 is half
    /// way.
    /// </summary>
    static readonly MotionClip Up = new("Up") { Curves = { { Property.Y, (0, 1), (1, 1) } }, Events = { { 0, "Step", 1 }, { 0.5f, "Step", 2 } } };

    /// <summary>
    /// Up leads back to Idle while "up" is off, so a test that wants to stay there must set it
    /// first.
    /// </summary>
    static readonly StateMachine Machine = new()
    {
        States =
        {
            new("Idle", new MotionClip("Idle") { Length = 1 }),
            new("Up", Up),
            new("Jump", new MotionClip("Jump") { Length = 0.5f, Events = { { 0.5f, "Landed" } } }) { Loops = false },
        },
        Transitions =
        {
            new("Idle", "Up", If.Above("speed", 0.5f), If.Above("speed", 2)) { Fade = 0.5f },
            new("Up", "Idle", If.Off("up")) { Fade = 0, ExitTime = 0.5f },
            new(StateMachine.Any, "Jump", If.Triggered("Jump")) { Fade = 0.1f },
            new("Jump", "Idle") { Fade = 0 },
        },
    };

    readonly Ear ear = new();
    readonly Animator animator = new(Machine);
    readonly SceneObject figure;

    public AnimatorTests() => figure = new("Figure") { Position = new(5, 3, 0), Components = { animator, ear } };

    [Fact]
    public void A_trigger_waits_for_its_transition_and_is_then_gone()
    {
        using var run = TestRun.Of(figure);
        animator.Set("speed", 0.6f);
        animator.Set("speed", 3);
        run.Update();
        Assert.Equal(("Idle", "Up"), (animator.State, animator.NextState));

        animator.Trigger("Jump");
        // The fade to Up takes 30 updates; after 15 the figure is half way down and the trigger is
        // still waiting.
        run.Updates(15);
        Assert.True(animator.IsSet("Jump"));
        Assert.Equal(2, figure.Position.Y, 0.05f);
        // Keeps Up from leading to Idle, so that Jump is what follows.
        animator.Set("up", true);
        run.Updates(25);
        Assert.Equal("Jump", animator.State);
        Assert.False(animator.IsSet("Jump"));
        Assert.Equal(3, figure.Position.Y);
        animator.Set("speed", 0);
        run.Updates(28);
        Assert.Equal("Idle", animator.State);
        // The event lies at the very end of Jump and must be heard although the state is left
        // there.
        Assert.Equal("landed", ear.Heard[^1]);
    }

    [Fact]
    public void Events_of_every_round_arrive_however_fast_it_plays()
    {
        using var run = TestRun.Of(figure);
        animator.Set("up", true);
        animator.Speed = 150; // two and a half rounds in every update
        animator.Enter("Up");
        run.Updates(2);
        // Two updates cover times 0 to 5: step 1 falls on 0, 1, 2, 3, 4 and 5, step 2 on the five
        // halves between.
        Assert.Equal("step 1,step 2,step 1,step 2,step 1,step 2,step 1,step 2,step 1,step 2,step 1", string.Join(",", ear.Heard));
    }

    [Fact]
    public void Switching_the_object_off_starts_it_anew_and_the_component_holds_still()
    {
        using var run = TestRun.Of(figure);
        animator.Set("up", true);
        animator.Enter("Up");
        run.Updates(10);
        animator.Enabled = false;
        run.Updates(10);
        Assert.Equal(("Up", 1f), (animator.State, figure.Position.Y));
        figure.Active = false;
        animator.Enabled = true;
        figure.Active = true;
        // No update lies between: the switch itself resets state, pose and parameters.
        Assert.Equal(("Idle", 3f), (animator.State, figure.Position.Y));
        Assert.False(animator.IsSet("up"));

        animator.Enter("Up");
        run.Updates(2);
        figure.Active = false;
        // The object is still inactive here: the reset comes with switching off, not with
        // switching on again.
        Assert.Equal(("Idle", 3f), (animator.State, figure.Position.Y));
    }

    sealed class EarlyBird : Component
    {
        protected internal override void Wake()
        {
            Get<Animator>().Set("up", true);
            Get<Animator>().Enter("Up");
        }
    }

    [Fact]
    public void A_state_entered_while_the_object_wakes_holds()
    {
        var early = new Animator(Machine);
        using var run = TestRun.Of(new SceneObject("Figure") { Components = { new EarlyBird(), early } });
        run.Updates(5);
        Assert.Equal("Up", early.State);
    }

    [Fact]
    public void A_looping_state_is_left_only_at_its_exit_time()
    {
        using var run = TestRun.Of(figure);
        animator.Set("up", true);
        animator.Enter("Up");
        run.Updates(40);
        animator.Set("up", false);
        // "up" goes off after 40 updates, past the exit time of 0.5 in the first round. 85 updates
        // are 1.42 rounds and 95 are 1.58, so the state is left at 1.5.
        run.Updates(45);
        Assert.Equal("Up", animator.State);
        run.Updates(10);
        Assert.Equal("Idle", animator.State);
        Assert.Equal(new Vector3(5, 3, 0), figure.Position);
    }

    [Fact]
    public void Clips_play_one_after_the_other_and_leave_the_place_where_they_end()
    {
        var player = new ClipPlayer { Speed = 2 };
        var box = new SceneObject("Box") { Components = { player } };
        using var run = TestRun.Of(box);
        var rise = new MotionClip("Rise") { Curves = { { Property.Y, (0, 0), (1, 4, Ease.Linear) } } };
        Assert.Equal(1, rise.Length); // rules wait for it
        player.Play(rise);
        player.Queue(new MotionClip("Widen") { Curves = { { Property.Scale, (0, Vector3.One), (1, new Vector3(3)) } } });
        // At double speed each clip lasts 30 updates: 15 are half of Rise, 35 are in Widen, and 65
        // are past both.
        run.Updates(15);
        Assert.Equal(("Rise", 2f), (player.Playing, MathF.Round(box.Position.Y, 2)));
        run.Updates(20);
        Assert.Equal("Widen", player.Playing);
        run.Updates(30);
        Assert.False(player.IsPlaying);
        Assert.Equal((4f, 3f), (box.Position.Y, box.Scale.X));
    }

    [Fact]
    public void A_figure_in_motion_allocates_nothing()
    {
        using var run = TestRun.Of(figure);
        figure.ScaleTo(1.1f, 0.3f).PingPong().Repeat();
        animator.Set("up", true);
        // A fade of 10 seconds outlasts all 200 updates, so blending is measured too.
        animator.Enter("Up", fade: 10);
        // Its strings and list would allocate.
        ear.Remove();
        // Lets one-time allocations happen before the measurement.
        run.Updates(100);
        var before = GC.GetAllocatedBytesForCurrentThread();
        run.Updates(100);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
