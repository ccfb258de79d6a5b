/*
 * Checks the eases as plain functions, and the tweens on a box that a test run moves on by
 * sixtieths of a second. Values are compared after a counted number of updates, so each count
 * depends on the durations in the same test. xUnit makes a new box for every test.
 */
using System.Numerics;
using Playhouse.Engine.Animation;
using Playhouse.Engine.Routines;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Animation;

public class TweenTests
{
    readonly SceneObject box = new("Box");

    [Fact]
    public void Every_ease_leads_from_start_to_end_and_meets_in_the_middle()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Assert.Equal((0f, ease == Ease.Kick ? 0 : 1f), (ease.At(0), ease.At(1)));
            if (ease is Ease.Hold or Ease.Kick) continue;
            // Just inside the ends, to catch a curve that meets 0 and 1 only at the exact points.
            Assert.Equal(0, ease.At(0.0001f), 0.02f);
            Assert.Equal(1, ease.At(0.9999f), 0.02f);
            if (ease.ToString().StartsWith("InOut")) Assert.Equal(0.5f, ease.At(0.5f), 0.001f);
        }
        Assert.True(Ease.OutBack.At(0.6f) > 1.05f && Ease.InBack.At(0.4f) < -0.05f);
        Assert.Equal(1, Ease.Kick.At(0.3f), 0.001f);
        Assert.Equal(0.5f, Ease.Kick.At(0.65f), 0.001f);
        Assert.Equal(0.75f, Ease.OutQuad.At(0.5f));
        Assert.Equal(0.25f, Ease.InQuad.At(0.5f));
    }

    [Fact]
    public void Parts_of_a_sequence_follow_each_other_and_repeat_as_one()
    {
        using var run = TestRun.Of(box);
        var calls = 0;
        // One round lasts 0.3 seconds or 18 updates: 6 for the move, 6 of delay and 6 for the
        // scale, with the turn beside the last two.
        var whole = box.MoveTo(new(6, 0, 0), 0.1f, Ease.Linear).WhenDone(() => calls++)
            .Then(box.ScaleTo(2, 0.1f, Ease.Linear).After(0.1f)).With(box.TurnBy(new(0, 0, 720), 0.2f, Ease.Linear)).Repeat(2);
        run.Updates(3);
        Assert.Equal((3f, 1f), (MathF.Round(box.Position.X, 3), box.Scale.X));
        run.Updates(12);
        Assert.Equal((6f, 1.5f), (box.Position.X, MathF.Round(box.Scale.X, 3)));
        run.Updates(6);
        // Update 21 is 3 into the second round: the scale is back at its start, and the callback
        // has run once.
        Assert.Equal((3f, 1f, 1), (MathF.Round(box.Position.X, 3), box.Scale.X, calls));
        run.Updates(15);
        Assert.Equal((6f, 2f, 2, true, 0), (box.Position.X, box.Scale.X, calls, whole.Done, run.Tweens.Count));
    }

    [Fact]
    public void The_newer_tween_has_the_property_and_shakes_come_back()
    {
        using var run = TestRun.Of(box);
        box.ScaleTo(5, 1);
        run.Updates(10);
        box.ScaleTo(1, 0.1f);
        box.MoveTo(new(1, 1, 0), 0.5f);
        box.Shake(0.5f, 0.3f);
        // Long enough for the first scale tween to reach 5, had it not been replaced.
        run.Updates(60);
        Assert.Equal(Vector3.One, box.Scale);
        Assert.Equal(0, Vector3.Distance(new(1, 1, 0), box.Position), 0.0001f);
    }

    [Fact]
    public void Tweens_end_with_their_object_and_rest_with_game_time()
    {
        using var run = TestRun.Of(box, new SceneObject("Other") { Components = { new Waiter() } });
        run.Time.Scale = 0;
        box.MoveTo(new(1, 0, 0), 0.1f);
        box.ScaleTo(2, 0.1f).RealTime();
        run.Updates(10);
        // With game time stopped, only the RealTime tween gets on.
        Assert.Equal((0f, 2f), (box.Position.X, box.Scale.X));
        run.Time.Scale = 1;
        var called = false;
        box.After(0.05f, () => called = true);
        box.RemoveNow();
        run.Updates(10);
        Assert.False(called);
        Assert.Equal("moved", run.Scenes.GetAny("Other").Name = run.Scenes.GetAny<Waiter>().Object.Tag);
    }

    sealed class Waiter : Component
    {
        protected internal override void Start() => Begin(Go());

        IEnumerator<Wait> Go()
        {
            yield return Object.MoveTo(new(1, 0, 0), 0.05f);
            // "early" would show that the routine went on before the tween had set its last value.
            Object.Tag = Object.Position.X == 1 ? "moved" : "early";
        }
    }
}
