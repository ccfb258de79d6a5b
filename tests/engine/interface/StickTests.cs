/*
 * Checks that a thumb stick, a look pad and the keys all drive the axes a game reads. xUnit makes
 * a new instance for each test, so stick, pad, knob and run are fresh every time and Dispose ends
 * the run.
 */
using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Interface;

public sealed class StickTests : IDisposable
{
    readonly Stick stick = new();
    readonly LookPad pad = new();
    readonly SceneObject knob = new("Knob");
    readonly Run run;

    public StickTests() => run = TestRun.Of(new SceneObject("Controls")
    {
        Components = { new Canvas(), pad },
        Children = { new("Stick") { Components = { Place.At(0.25f, 0.75f, 300, 300), stick }, Children = { knob } } },
    });

    public void Dispose() => run.Dispose();

    [Fact]
    public void One_thumb_walks_while_another_looks_round()
    {
        run.Input.Press(1, run.Screen.At(0.25f, 0.75f));
        run.Input.Press(2, run.Screen.At(0.6f, 0.3f));
        run.Updates(2);
        Assert.Equal((0, 0), (run.Input.Axis("Vertical"), run.Input.Axis("LookHorizontal")));
        // A finger that has not moved yet could still be a tap, so the pad does not claim it.
        Assert.False(pad.Took(run.Input.Fingers[1]));

        for (var i = 1; i <= 10; i++)
        {
            run.Input.Move(1, run.Screen.At(0.25f, 0.75f - i * 0.03f));
            run.Input.Move(2, run.Screen.At(0.6f + i * 0.02f, 0.3f));
            run.Update();
        }
        Assert.Equal(1, run.Input.Axis("Vertical"), 3);
        Assert.InRange(run.Input.Axis("LookHorizontal"), 0.4f, 0.7f);
        Assert.Equal(0, run.Input.Axis("LookVertical"), 3);

        run.Input.Release(2);
        run.Update();
        // The lifted finger is still listed for this update, so a game can ask whether the pad had
        // used it.
        Assert.True(pad.Took(run.Input.Fingers[1]), "the end of a look is no tap");
        // Thumb 1 is still down, yet the axis must fall back to 0 once its stick is gone.
        stick.Object.Active = false;
        run.Updates(20);
        Assert.Equal((0, 0), (run.Input.Axis("Vertical"), run.Input.Axis("LookHorizontal")));
    }

    [Fact]
    public void Keys_drive_the_same_axes_and_the_knob_shows_it()
    {
        run.Input.PressKey(Key.D);
        run.Input.PressKey(Key.I);
        run.Updates(20);
        // Brings the knob's place up to date with the axes before it is read.
        run.Interface.ArrangeAll();
        Assert.Equal((1, 1), (run.Input.Axis("Horizontal"), run.Input.Axis("LookVertical")));
        Assert.True(knob.Position is { X: > 50, Y: 0 });
    }
}
