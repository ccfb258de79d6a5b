/*
 * Feeds presses, moves and keys into a run by hand and checks what a game gets to see of them.
 * Input given between updates is gathered and becomes visible with the next update, so the tests
 * act first, then update, then compare. Watcher counts for updates and physics steps apart,
 * because the two do not come at the same rate. The later tests follow single fingers: their
 * numbers, which of them leads, and the swipes they make.
 */
using System.Numerics;
using Playhouse.Engine;
using Playhouse.Engine.Input;
using Playhouse.Engine.Interface;
using Playhouse.Engine.Scenes;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Input;

public class ControlsTests
{
    /// <summary>
    /// The ids under which touches are reported; the game sees small numbers counted from 0
    /// instead.
    /// </summary>
    const long LeftHand = 7, RightHand = 9;

    /// <summary>Counts what it sees, as games do, in updates and in physics steps.</summary>
    sealed class Watcher : Component
    {
        /// <summary>
        /// Presses and releases seen in updates, then presses and releases seen in physics steps.
        /// </summary>
        public readonly int[] Seen = new int[4];

        protected internal override void Update() => Count(0);
        protected internal override void PhysicsUpdate() => Count(2);

        /// <summary>
        /// Pointer and space bar count separately, so a press of both adds 2 to a slot when it is
        /// seen once.
        /// </summary>
        void Count(int at)
        {
            if (Run.Input.Pressed) Seen[at]++;
            if (Run.Input.Down(Key.Space)) Seen[at]++;
            if (Run.Input.Released) Seen[at + 1]++;
            if (Run.Input.Up(Key.Space)) Seen[at + 1]++;
        }
    }

    [Fact]
    public void Every_press_and_release_is_seen_once_in_updates_and_in_physics_steps()
    {
        var watcher = new Watcher();
        using var run = TestRun.Of(new SceneObject("Watcher") { Components = { watcher } });
        run.Updates(2);
        for (var press = 1; press <= 12; press++)
        {
            // Press and release both arrive before the next update, and neither may swallow the
            // other.
            run.Input.Press(Controls.Mouse, run.Screen.At(0.5f, 0.5f));
            run.Input.PressKey(Key.Space);
            run.Input.Release(Controls.Mouse);
            run.Input.ReleaseKey(Key.Space);
            // Waiting 4, 5 or 6 updates in turn lets the presses fall differently against the
            // physics steps.
            run.Updates(4 + press % 3);
            Assert.Equal([2 * press, 2 * press, 2 * press, 2 * press], watcher.Seen);
        }
    }

    [Fact]
    public void A_press_in_the_pause_menu_is_no_move_in_the_game_behind_it()
    {
        var watcher = new Watcher();
        using var run = TestRun.Of(new SceneObject("Watcher") { Components = { watcher } });
        run.Time.Scale = 0;
        run.Input.Press(Controls.Mouse, run.Screen.At(0.5f, 0.5f));
        run.Updates(2);
        run.Time.Scale = 1;
        // While time stood still the press was seen by an update only. The physics steps that
        // follow must not catch up on it, so the third count stays 0.
        run.Updates(5);
        Assert.Equal([1, 0, 0, 0], watcher.Seen);
    }

    [Fact]
    public void Nothing_pressed_on_a_cover_reaches_the_game_behind_it()
    {
        // The lower depth lies in front, so the ad covers the button behind it, and both fill the
        // screen.
        var (watcher, ad, behind) = (new Watcher(), new GuiButton { Depth = -5 }, new GuiButton { Depth = 0 });
        using var run = TestRun.Of(new SceneObject("Watcher") { Components = { watcher } }, new SceneObject("Gui") { Components = { behind, ad } });
        run.Updates(2);
        Hold();
        run.Updates(2);
        Assert.Equal([2, 0, 2, 0], watcher.Seen);

        // What is drawn at -5 or in front of it can still be pressed, while the game loses sight
        // of finger and key without being told of a release.
        run.Input.CoveredUpTo = -5;
        run.Updates(2);
        Assert.Equal(0, run.Input.Fingers.Length);
        LetGo();
        run.Updates(2);
        // With the ad gone the press falls on covered ground, and the button behind must not get
        // it.
        ad.Enabled = false;
        Hold();
        run.Updates(2);
        LetGo();
        run.Updates(2);
        ad.Enabled = true;
        run.Updates(2);
        Hold();
        run.Updates(2);
        // The ad counts the first hold and the latest one. The latest is not let go yet, so it is
        // the press that counts.
        Assert.Equal((2, 0), (ad.Presses, behind.Presses));

        // The cover goes while finger and key are still down. That hold and its end stay unseen,
        // and only a fresh press raises the counts.
        run.Input.CoveredUpTo = null;
        run.Updates(3);
        LetGo();
        run.Updates(3);
        Assert.Equal([2, 0, 2, 0], watcher.Seen);
        Hold();
        run.Updates(3);
        Assert.Equal([4, 0, 4, 0], watcher.Seen);

        void Hold()
        {
            run.Input.Press(Controls.Mouse, run.Screen.At(0.5f, 0.5f));
            run.Input.PressKey(Key.Space);
        }

        void LetGo()
        {
            run.Input.Release(Controls.Mouse);
            run.Input.ReleaseKey(Key.Space);
        }
    }

    sealed class GuiButton : Component
    {
        public int Depth, Presses;

        protected internal override void DrawGui()
        {
            // Set before the button is drawn, since it decides which of two overlapping buttons
            // gets the press.
            Gui.Depth = Depth;
            if (Gui.HiddenButton(new(0, 0, Gui.Width, Gui.Height))) Presses++;
        }
    }

    [Fact]
    public void Fingers_keep_their_numbers_and_places()
    {
        using var run = TestRun.Of();
        run.Screen.Resize(1000, 960);
        run.Input.Press(LeftHand, run.Screen.At(0, 1));
        run.Input.Press(RightHand, run.Screen.At(0.5f, 0.25f));
        run.Input.Press(Controls.Mouse, new(5, 5));
        run.Update();
        Assert.Equal([0, 1], Numbers(run));
        Assert.Equal(Vector2.Zero, run.Input.Fingers[0].Position);
        // Positions run upwards from the lower left of a picture 540 wide, while Screen.At counts
        // down from the top: (1 - 0.25) × 960 = 720.
        Assert.Equal(new Vector2(270, 720), run.Input.Fingers[1].Position);

        run.Input.Release(LeftHand);
        run.Input.Move(RightHand, run.Screen.At(0.5f, 0.5f));
        run.Update();
        // A lifted finger stays in the list for one more update, so that its end can be seen.
        Assert.Equal(FingerPhase.Ended, run.Input.Fingers[0].Phase);
        Assert.Equal(new Vector2(0, -240), run.Input.Fingers[1].Delta);

        run.Input.Press(LeftHand, run.Screen.At(0.1f, 0.1f));
        run.Update();
        // The new touch takes the free number 0 but joins at the end, so a place in the list is
        // not a finger's number.
        Assert.Equal([1, 0], Numbers(run));
        Assert.Equal(FingerPhase.Still, run.Input.Fingers[0].Phase);

        run.Input.ReleaseAll();
        run.Updates(2);
        Assert.Equal(0, run.Input.Fingers.Length);
    }

    [Fact]
    public void A_palm_on_the_glass_gives_way_but_a_finger_that_drags_or_holds_a_button_does_not()
    {
        using var run = TestRun.Of(new SceneObject("Page")
        {
            Components = { new Canvas() },
            Children = { new("Button") { Components = { new Place(Anchor.Bottom, 200, 200), new Button() } } },
        });
        var (first, second, button) = (run.Screen.At(0.1f, 0.1f), run.Screen.At(0.6f, 0.4f), run.Screen.At(0.5f, 0.98f));
        run.Input.Press(LeftHand, first);
        run.Updates(60);
        run.Input.Press(RightHand, button);
        run.Update();
        Assert.Equal(0, run.Input.Lead?.Number); // who steers may shoot with the other hand
        run.Input.Release(RightHand);
        run.Updates(240);

        // The first finger has now rested for 300 updates and passes for a palm, so a new touch
        // takes the lead from it.
        Tap(second);
        Assert.True(run.Input.Pressed);
        Assert.False(run.Interface.IsTouched);
        // A tremble of a few pixels does not win the lead back: the pointer stays with the second
        // finger.
        run.Input.Move(LeftHand, first + new Vector2(3, 1));
        run.Update();
        Assert.Equal((true, run.Screen.FromWindow(second)), (run.Input.Holding, run.Input.MousePosition));
        run.Input.Release(RightHand);
        run.Update();
        Assert.True(run.Input.Released);
        run.Update();
        Assert.False(run.Input.Holding);

        run.Input.ReleaseAll();
        run.Updates(2);
        run.Input.Press(LeftHand, first);
        for (var i = 0; i < 60; i++)
        {
            // Two pixels an update keep this finger at work, so the same tap now changes nothing.
            run.Input.Move(LeftHand, first + new Vector2(i * 2, 0));
            run.Update();
        }
        Tap(second);
        Assert.Equal((0, false), (run.Input.Lead?.Number, run.Input.Pressed));

        void Tap(Vector2 at)
        {
            run.Input.Press(RightHand, at);
            run.Update();
        }
    }

    [Fact]
    public void A_finger_that_holds_still_is_followed_again_after_one_stray_touch_but_not_after_two()
    {
        using var run = TestRun.Of();
        run.Input.Press(LeftHand, run.Screen.At(0.1f, 0.1f));
        run.Updates(60);
        // After the first stray touch the lead returns to finger 0; after the second nobody leads,
        // though that finger is still down.
        foreach (var after in (int?[])[0, null])
        {
            run.Input.Press(RightHand, run.Screen.At(0.6f, 0.4f));
            run.Updates(3);
            Assert.Equal(1, run.Input.Lead?.Number);
            run.Input.Release(RightHand);
            run.Updates(2);
            Assert.Equal(after, run.Input.Lead?.Number);
        }
    }

    [Theory]
    [InlineData(0.8f, 0.55f, SwipeDirection.Right)]
    [InlineData(0.2f, 0.5f, SwipeDirection.Left)]
    [InlineData(0.45f, 0.2f, SwipeDirection.Up)]
    [InlineData(0.5f, 0.9f, SwipeDirection.Down)]
    [InlineData(0.52f, 0.5f, SwipeDirection.None)]
    public void A_stroke_is_one_swipe(float x, float y, SwipeDirection expected)
    {
        using var run = TestRun.Of();
        // A set, because the direction is read after every part of the stroke: it may begin as
        // None and then show one direction, but not two.
        var swipes = new HashSet<SwipeDirection>();
        run.Input.Press(Controls.Mouse, run.Screen.At(0.5f, 0.5f));
        for (var part = 0f; part <= 1; part += 0.1f)
        {
            run.Input.Move(Controls.Mouse, Vector2.Lerp(run.Screen.At(0.5f, 0.5f), run.Screen.At(x, y), part));
            run.Update();
            swipes.Add(run.Input.Fingers[0].Swipe);
        }
        Assert.Equal(expected == SwipeDirection.None ? [SwipeDirection.None] : [SwipeDirection.None, expected], swipes);
    }

    static int[] Numbers(Run run) => [.. run.Input.Fingers.ToArray().Select(f => f.Number)];
}
